namespace Client.Features;

/// <summary>The heroes that a team can be made of.</summary>
public sealed class NUIWidgetSelectActor : NUIWidgetToggle
{
    private const int Guests = 2;

    [Authored] public NSelectActorTableData actorTableView { get; set; } = null!;

    /// <summary>What the first tab shows, and the second.</summary>
    [Authored] public Node heroList { get; set; } = null!;
    [Authored] public Node additions { get; set; } = null!;

    /// <summary>The player's, and whoever was hired.</summary>
    public List<OwnedCardInfo> Heroes { get; private set; } = [];

    /// <summary>Heroes whom the player could use here, and doesn't have.</summary>
    private static IEnumerable<OwnedCardInfo> Offered => NGlobal.NDataPushHeroToMallList.GetHeroIdListByCondition().Select(static offer => new OwnedCardInfo
    {
        Id = offer.HeroID, ActorId = offer.HeroID, UserId = offer.ID, Star = 5, Quality = 50,
    }).Reverse();

    private UISelectActor Picker => field ??= Node.GetAbove<UISelectActor>()!;

    public override void InitItem()
    {
        var guests = Picker.Guests;
        Heroes = [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards(), .. guests.Where(static guest => guest.HaveMercenary)];
        Picker.guestsTab.SetActive(guests.Count > 0);
    }

    protected override void TabChanged(int iCurrentTab)
    {
        heroList.SetActive(iCurrentTab != 1);
        additions.SetActive(iCurrentTab == 1);
        if (iCurrentTab != 1)
            Node.GetAbove<NTreeRoot>()?.Push("_selectActorInit", PageOf(iCurrentTab));
    }

    private SelectActorTableInfo PageOf(int tab) => tab == Guests
        ? new() { cardList = Picker.Guests, columnNumber = 3, heigh = 184 }
        : new() { cardList = [.. Offered, .. Heroes.Where(static hero => !hero.IsMercenary)], heigh = 118 };
}
