namespace Client.Features;

/// <summary>The heroes that a team can be made of.</summary>
public sealed class NUIWidgetSelectActor : NUIWidgetToggle
{
    private const int RowHeight = 118;

    [Authored] public NSelectActorTableData actorTableView { get; set; } = null!;

    /// <summary>What the first tab shows, and the second.</summary>
    [Authored] public Node heroList { get; set; } = null!;
    [Authored] public Node additions { get; set; } = null!;

    public List<OwnedCardInfo> Heroes { get; private set; } = [];

    public override void InitItem() => Heroes = [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards()];

    protected override void TabChanged(int iCurrentTab)
    {
        heroList.SetActive(iCurrentTab == 0);
        additions.SetActive(iCurrentTab != 0);
        if (iCurrentTab == 0)
            Node.GetAbove<NTreeRoot>()?.Push("_selectActorInit", new SelectActorTableInfo { cardList = Heroes, heigh = RowHeight });
    }
}
