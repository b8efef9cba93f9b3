namespace Client.Features;

/// <summary>The tabs above the list of heroes: all of them, then one tab for each way to move.</summary>
public sealed class NUIWidgetCardPackage : NUIWidgetToggle
{
    private List<CardPackageData> m_pCardPackage = [];

    public UICardPackage? cardPackage { get; set; }

    /// <summary>Lists first whom the player can call, then whom he has, then whom he collects stones for.</summary>
    public void SetData(List<OwnedCardInfo> pOwnedCardInfoList, List<WantedCardInfo> pWantedCardInfoList)
    {
        m_pCardPackage =
        [
            .. pWantedCardInfoList.Where(static hero => hero.StoneValue >= 1)
                .Select(static hero => new CardPackageData { wantedInfo = hero, type = CardPackageData.DataType.DT_CANCALL }),
            .. pOwnedCardInfoList.Select(static hero => new CardPackageData { ownedInfo = hero, type = CardPackageData.DataType.DT_HAVE }),
            .. pWantedCardInfoList.Where(static hero => hero.StoneValue < 1 && hero.IsShow)
                .Select(static hero => new CardPackageData { wantedInfo = hero, type = CardPackageData.DataType.DT_NOHAVE }),
        ];
        ChangTab(0);
    }

    public override void UpdateData(object? data)
    {
        base.UpdateData(data);
        cardPackage?.DirtyData();
    }

    public override void TabChanged(int iCurrentTab)
    {
        base.TabChanged(iCurrentTab);
        cardPackage?.Push("_cardPackageInit", m_pCardPackage.FindAll(hero => iCurrentTab == 0 || MoveType(hero.ActorId) == iCurrentTab));
    }

    /// <summary>Always nothing: <see cref="NCardPackageTableData"/> knows where heroes are shown.</summary>
    public Node? GetCardPackageObjectByActorId(int actorid) => null;

    /// <inheritdoc cref="GetCardPackageObjectByActorId"/>
    public Node? GetCallCardObject() => null;

    private static int MoveType(int actorId) =>
        NGlobal.HeroInfoList[actorId] is { } hero && NGlobal.MoveInfoList[hero.MoveID] is { } move ? (int)move.MoveType : 0;
}
