/*
 * Checks how rewards are drawn: shortened amounts, slots that change their kind, frames for
 * pieces, and cells that are marked or grey. The constructor loads the game data before the stage
 * is made and adds a Scripts component to the interface. Each test builds its widget from a
 * template with Make, feeds it ids and counts, and reads sprites, labels and active flags.
 */
namespace Client.Tests;

public class RewardTests
{
    private const int Gold = (int)CommonAwardType.GOLD;
    private const int Item = (int)CommonAwardType.ITEM;
    private const int Exp = (int)CommonAwardType.EXP;

    private readonly Stage _stage;

    public RewardTests()
    {
        GameData.Load();
        _stage = new();
        _stage.Interface.Add<Scripts>();
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(99_999, "x99999")]
    [InlineData(100_000, "x100.0K")]
    [InlineData(2_500_000, "x2.50M")]
    [InlineData(1_000_000_000, "x1.00B")]
    public void Large_amounts_are_shortened(int count, string text)
    {
        var currency = Make<NUICurrencyItem>("Frame/Currency");
        // Amounts are written out up to 99999. From 100000 they end in K with one decimal, then in
        // M and B with two, so 2500000 gives 2.50M.
        currency.SetCurrencyIcon(Gold, count);
        // A hidden label counts as empty text, which is how zero is meant to look.
        Assert.Equal(text, currency.m_countLabel.Node.ActiveSelf ? currency.m_countLabel.Text : "");
    }

    [Fact]
    public void A_slot_shows_one_kind_of_reward_at_a_time_and_makes_only_what_it_needs()
    {
        var slot = Make<NCommonObject>("Frame/Award");
        // Counted before the slot is filled, so that the nodes made later can be told from those
        // of the template.
        int templates = slot.Node.Children.Count;
        int item = NGlobal.SysItemInfoList.ElementList[0].ID;
        Assert.Equal(NGlobal.SysItemInfoList[item]!.Name, slot.CommonObject(Item, item, 5));
        Assert.Equal("GetCurrencyNameByType", slot.CommonObject(Gold, 0, 100));
        // For the same experience reward CommonObject returns no name, while ShowReward does.
        Assert.Equal("", slot.CommonObject(Exp, 0, 100));
        Assert.Equal("GetCurrencyNameByType", slot.ShowReward(Exp, 0, 100));

        var made = slot.Node.Children.Skip(templates).ToArray();
        // Four calls made just two nodes: the item's, now hidden, and one for currency that gold
        // and experience share.
        Assert.Equal([false, true], made.Select(n => n.ActiveSelf));
        Assert.NotNull(made[1].Get<NUICurrencyItem>());
    }

    /// <summary>"q" is the frame's number; marks are those of stones and chips.</summary>
    [Theory]
    [InlineData(EItemType.EST_Equipment, "c2bgq43", PictureMode.Normal, "")]
    [InlineData(EItemType.EST_Chip, "c2bgq4", PictureMode.Fragment, "chip")]
    [InlineData(EItemType.EST_GhostStone, "c2bgq4", PictureMode.Fragment, "c2bg37")]
    [InlineData(EItemType.EST_ShenShouStone, "c2bgq4", PictureMode.Fragment, "c2bg38")]
    public void Pieces_of_things_look_like_pieces(EItemType type, string frame, PictureMode mode, string mark)
    {
        // Puts a single item of quality 43 into the global table. Equipment uses the whole number
        // for its frame, q43, while chips and stones drop the last digit and use q4.
        NGlobal.SysItemInfoList = GameData.Table<NSysItemInfoList>($"ID@TYPE@QUALITY@RESOURCE_NAME\n1@{(int)type}@43@110001");
        var stuff = Make<NUIWidgetStuff>("Frame/Stuff");
        stuff.SetItemId(1, 1);

        Assert.Equal((frame, mode, "x1"), (stuff.m_pQuality.SpriteName, stuff.m_pIcon.Mode, stuff.m_pCount.Text));
        Assert.Equal(mark, stuff.m_ChipIcon.ActiveSelf ? "chip" : stuff.m_FlagIcon.ActiveSelf ? stuff.m_FlagIcon.Child("Sprite")!.Get<Sprite>()!.SpriteName : "");
    }

    [Theory]
    [InlineData(0, false, true, false)]
    [InlineData(1, true, true, false)]
    [InlineData(1, false, false, false)]
    [InlineData(2, true, false, true)]
    public void A_reward_that_can_be_taken_is_marked_and_one_that_is_gone_is_grey(int state, bool accepts, bool marked, bool gray)
    {
        var slot = Make<NCommonObject>("Frame/Award");
        var corner = new Node("corner", _stage.Interface);
        var cell = new Node("cell", _stage.Interface).Add(new NAwardGridCell { m_commonObject = slot, m_corner = corner });
        // The cell is drawn twice, so the state under test must also replace what an earlier
        // drawing left behind.
        cell.DrawAwardCell("2,0,50", 0, false);
        cell.DrawAwardCell("2,0,50", state, accepts);
        // State 0 is marked even when it doesn't accept, state 1 only when it does, and state 2 is
        // grey and unmarked either way it is asked here. The cell's node starts without children,
        // so its first one is the marker.
        Assert.Equal((marked, gray), (cell.Node.Children[0].ActiveSelf, slot.Node.GetBelow<NUICurrencyItem>()!.m_shader!.IsGray));
    }

    /// <summary>
    /// Builds the template under the interface and takes the component from its top node; if either
    /// is missing, the test ends with an exception.
    /// </summary>
    private T Make<T>(string address) where T : Component => Templates.Create(address, _stage.Interface)!.Get<T>()!;
}
