/*
 * Previews what a rebirth gives back and carries it out when the player confirms. OpenPanel takes
 * hero, kind and price from the intent, draws an empty window and asks for the returns; the reply
 * fills the rows through Show. Begin sends the rebirth, then leaves the view and presents what
 * came back.
 */
namespace Client.Features;

/// <summary>Tells what comes back when a hero starts over, by what it was spent on. Only then does he do it.</summary>
public sealed class UIShowRebornStuff : NViewBase
{
    /// <summary>What a hero can give up, by the server's numbers.</summary>
    public const int Growth = 1, Stars = 2;

    private const int HeightOfRow = 94, HeightOfRest = 176;

    private int _hero;
    private int _kind;
    private int _price;

    /// <summary>The window is as high as its rows need; title and button keep to its edges.</summary>
    [Authored] public Sprite bg { get; set; } = null!;
    [Authored] public Node top { get; set; } = null!;
    [Authored] public Node foot { get; set; } = null!;

    [Authored] public ReturnedThings[] rows { get; set; } = [];
    [Authored] public Node none { get; set; } = null!;
    [Authored] public Button begin { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_hero, _kind, _price) = (data?.Value<int>("_cardId") ?? 0, data?.Value<int>("_kind") ?? 0, data?.Value<int>("_price") ?? 0);
        Push("_rebornPrice", _price);
        // Hides rows left from an earlier opening and keeps the button disabled until the reply
        // shows that something comes back.
        Show([]);
        NRequest.ShowCardRebornStuff(_hero, _kind, reply => Show(
        [
            ("hero_level", reply.RankStuffItems), ("hero_gear", reply.EquipmentStuffItems), ("function_name_7", reply.SkillStuffItems),
            ("function_name_44", reply.WeaponStuffItems), ("function_name_23", reply.RuneStuffItems), ("hero_stars", reply.StarStuffItems),
        ]));
    }

    public void Begin()
    {
        // The price is the one handed over by the intent, and having exactly that much is enough.
        if (NGlobal.MGame.playerInfo.Rmb < _price)
            NContainerLobby.Instance?.TipTopUp();
        else
            NRequest.EnterCardReborn(_hero, _kind, static back =>
            {
                Views.Back();
                NContainerLobby.Instance?.OpenRewardInfo(back, ERewardTip.Reborn_stuff);
                NManagerAnalytics.Instance.OpenEvent("ClickRebornSussic");
            });
    }

    /// <summary>
    /// An empty array means that the reply is still awaited; the reply itself passes all six
    /// groups, even those without items.
    /// </summary>
    private void Show((string Name, IEnumerable<CommonItem> Items)[] spent)
    {
        // Groups without items are dropped, so the others move up and leave no gap between rows.
        var back = Array.FindAll(spent, static part => part.Items.Any());
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Node.SetActive(i < back.Length);
            if (i < back.Length)
                rows[i].Show(back[i].Name, back[i].Items);
        }

        // Three groups give 176 + 94 * 3 = 458, with the edges at 229 and -229. With no group, one
        // row's height stays, giving 270.
        bg.Height = HeightOfRest + HeightOfRow * Math.Max(1, back.Length);
        (top.LocalPosition, foot.LocalPosition) = (new(0, bg.Height / 2, 0), new(0, -bg.Height / 2, 0));
        // Stays hidden while waiting, since only a reply without any items proves that nothing
        // comes back.
        none.SetActive(spent.Length > 0 && back.Length == 0);
        begin.IsEnabled = back.Length > 0;
    }
}
