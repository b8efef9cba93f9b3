/*
 * Checks that panels turn table rows and pushed values into the right texts, icons and visible
 * nodes. The tests build their nodes or open a registered view, run the stage briefly, and read
 * the labels and active flags. Values reach the event components through an NTreeRoot on the same
 * panel, under the key each component names in treeEventKey.
 */
namespace Client.Tests;

public class InfoTests
{
    /// <summary>
    /// Set in the constructor and not here, because a field initialiser would run before
    /// GameData.Load.
    /// </summary>
    private readonly Stage _stage;

    public InfoTests()
    {
        GameData.Load();
        _stage = new();
    }

    /// <summary>Attributes belong to the foes in their order, the last one to the boss.</summary>
    [Theory]
    [InlineData("120001;120002", "120101", "5;0;9", "+ 0 - +")]
    [InlineData("120001;120002", "120101", "0;7;0", "0 + - 0")]
    [InlineData("120001", "", "", "0 - - -")]
    public void A_level_shows_who_waits_in_it(string foes, string boss, string attributes, string shown)
    {
        // The first line names the columns and the second is the only row, with ID 1. For
        // attributes "5;0;9" the first foe has a mark, the second has none, the third slot is
        // hidden for want of a foe, and the boss takes the last value, 9.
        NGlobal.MapInfoList = GameData.Table<NMapInfoList>($"ID@MONSTER_INFO@MONSTER_BOSS@MONSTERADNBOSS_ATTRIBUTE\n1@{foes}@{boss}@{attributes}");
        var panel = new Node("panel", _stage.Interface);
        var root = panel.Add<NTreeRoot>();
        var entries = Enumerable.Range(0, 4).Select(_ => Entry(panel)).ToArray();
        // The first three entries are for foes, the fourth is the boss's, which is also the order
        // of the expected string.
        panel.Add(new NEventActorContainer { treeEventKey = "level", actors = entries[..3], actorBoss = entries[3] });
        _stage.Run(0.05);
        var level = new NIntent();
        level.Push("LevelInfoId", "1");
        root.Push("level", level);

        Assert.Equal(shown, string.Join(' ', entries.Select(Look)));
        // Besides filling the entries, pushing the level must leave an empty string under this key
        // on the same root.
        Assert.Equal("", root.Value("_autoPosition"));
    }

    [Fact]
    public void Small_pieces_show_a_number()
    {
        var panel = new Node("panel", _stage.Interface);
        var corner = new Node("corner", panel).Add<Label>();
        var price = new Node("price", panel).Add<Label>();
        var stars = Enumerable.Range(0, 3).Select(i => new Node($"{i}", panel).Add<Sprite>()).ToArray();
        var root = panel.Add<NTreeRoot>();
        panel.Add(new NEventMultiplyingPower { treeEventKey = "times", doubleLabel = [corner] });
        // Nothing is pushed for this piece: its text comes from Key and Count alone once the stage
        // has run.
        panel.Add(new NEventBuyDes { Labels = [price], Key = "template2_desc3", Count = 5 });
        var group = panel.Add(new NActorStarGroupNoGrid { m_starts = stars });
        _stage.Run(0.05);
        root.Push("times", 1);
        // A multiplier of 1 hides the corner label; 7 brings it back with a text of its own.
        Assert.False(corner.Node.ActiveSelf);
        root.Push("times", 7);
        group.SetStartCount(2);
        // There are only three stars, so 4 is out of range and must leave the two lit before as
        // they are. Clamping it would light the third.
        group.SetStartCount(4);
        Assert.Equal((true, NManagerLanguage.TextByKeyAndValue("corner_more")), (corner.Node.ActiveSelf, corner.Text));
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("template2_desc3", 5), price.Text);
        Assert.Equal([1, 1, 0], stars.Select(static star => star.Alpha));
    }

    [Theory]
    [InlineData(21, "Remains_MainRules")]
    [InlineData("21", "Remains_MainRules")]
    [InlineData(1, "589")]
    [InlineData(40, "")]
    [InlineData(null, "")]
    public void The_rules_of_a_feature_are_shown(object? kind, string key)
    {
        var data = new NIntent();
        // For null the key is left out of the intent altogether, which must give an empty text
        // just as the unknown kind 40 does.
        if (kind != null)
            data.Push("_commonStateType", kind);
        _stage.Container.RegisterViewBaseByPerfabPath("UICommonRule", "UI/Lobby/UICommonRule");
        _stage.Container.OverLayerView("UICommonRule", data);
        _stage.Run(0.05);
        string text = key.Length > 0 ? NManagerLanguage.TextByKeyAndValue(key) : "";
        Assert.Equal(text, _stage.Container.ViewByNameSyn("UICommonRule")!.Node.Descendant("text")!.Get<Label>()!.Text);
    }

    /// <summary>
    /// The node's own state is asked first, so a hidden entry reads "-" whatever its attribute
    /// sprite says.
    /// </summary>
    private static string Look(NEventActor entry) =>
        !entry.Node.ActiveSelf ? "-" : entry.m_attributeSprite.Node.ActiveSelf ? "+" : "0";

    private static NEventActor Entry(Node panel)
    {
        var node = new Node("entry", panel);
        return node.Add(new NEventActor
        {
            actor = Templates.Create("Frame/ActorIcon", node)!.Get<NActorIcon>()!,
            m_attributeSprite = new Node("attribute", node).Add<Picture>(),
        });
    }
}
