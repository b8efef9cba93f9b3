namespace Client.Features;

/// <summary>The heroes that a team can be made of.</summary>
public sealed class NUIWidgetSelectActor : NUIWidgetToggle
{
    public const int Beasts = 1;
    public const int Guests = 2;
    public const int GuestsInRow = 3;
    private const int Additions = 3;
    private const int TabWidth = 112;

    [Authored] public NSelectActorTableData actorTableView { get; set; } = null!;

    /// <summary>What the tabs show. Guests stand in the list of the heroes.</summary>
    [Authored] public Node heroList { get; set; } = null!;
    [Authored] public Node shenShouTableView { get; set; } = null!;
    [Authored] public Node additions { get; set; } = null!;

    /// <summary>Stands there while nobody lends a hero.</summary>
    [Authored(Optional = true)] public Node? noGuests { get; set; }

    /// <summary>Empty places behind the player's own heroes.</summary>
    [Authored] public Node places { get; set; } = null!;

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
        Heroes = [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards().Where(Picker.IsCandidate), .. Picker.Guests.Where(static guest => guest.HaveMercenary)];
        Picker.guestsTab.SetActive(Picker.isMercenary);
    }

    public override void OnClickTab(NUIWidget pWidget)
    {
        base.OnClickTab(pWidget);
        if (pWidget == GetItemsByIndex(Guests))
            Picker.RenewGuests();
    }

    /// <summary>Closes the gaps that hidden tabs leave behind that of the heroes. Guests come last.</summary>
    public void PlaceTabs()
    {
        int place = -1;
        foreach (var tab in new[] { Picker.beastsTab, Picker.additionsTab, Picker.guestsTab }.Where(static tab => tab.ActiveSelf))
            tab.LocalPosition = new(TabWidth * place++, 0, 0);
    }

    public override void TabChanged(int iCurrentTab)
    {
        heroList.SetActive(iCurrentTab is not (Beasts or Additions));
        shenShouTableView.SetActive(iCurrentTab == Beasts);
        additions.SetActive(iCurrentTab == Additions);
        places.SetActive(iCurrentTab == 0 && !Picker.KeepsHealth);
        noGuests?.SetActive(iCurrentTab == Guests && Picker.Guests.Count == 0);
        if (iCurrentTab == Beasts)
            Node.GetAbove<NTreeRoot>()?.Push("_selectShenShouInit");
        else if (iCurrentTab != Additions)
            Node.GetAbove<NTreeRoot>()?.Push("_selectActorInit", PageOf(iCurrentTab));
    }

    private SelectActorTableInfo PageOf(int tab) => tab == Guests
        ? new() { cardList = Picker.Guests, columnNumber = GuestsInRow, heigh = 200 }
        : new() { cardList = [.. Offered, .. Heroes.Where(static hero => !hero.IsMercenary)], heigh = Picker.KeepsHealth ? 142 : 118 };
}
