namespace Client.Features;

/// <summary>How a beast can grow now, by what the player has.</summary>
public sealed partial class NDataShenShouPackage
{
    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>Some beast can be called, raised or get nearer to a star. Food alone is no reason to come.</summary>
    public bool HasPoint() => NGlobal.SysShenShouList.ElementList.Exists(kind => CanGrow(kind.ID));

    public bool CanGrow(int beast) => GetOwnedShenShouInfoById(beast) is { } owned ? CanAddStep(owned) || CanRaise(owned) : CanCall(beast);

    public bool CanCall(int beast) => !IsHaveShenShou(beast) && Game.GetShenShouStoneByActorID(beast) >= NGlobal.SysShenShouList.GetActiveShenShouStar(beast);

    /// <summary>The stones that a beast's next step takes, or its call.</summary>
    public int StonesNeeded(int beast) => GetOwnedShenShouInfoById(beast) is { } owned
        ? NGlobal.SysShenShouStarConfigList.getUpNeedStar(owned.Star)
        : NGlobal.SysShenShouList.GetActiveShenShouStar(beast);

    public bool IsFull(OwnedShenShouInfo beast) =>
        beast.Level >= NGlobal.SysShenShouQualityLevelMaxList.GetMaxLevelByActorIdAndQuality(beast.ShenshouId, beast.Quality);

    public bool IsHighest(OwnedShenShouInfo beast) => NGlobal.SysShenShouQualityLevelMaxList.NextQuality(beast.ShenshouId, beast.Quality) == 0;

    public bool CanAddStep(OwnedShenShouInfo beast) => beast.Star < NSysShenShouStarConfigList.MostStars
        && Game.GetShenShouStoneByActorID(beast.ShenshouId) >= NGlobal.SysShenShouStarConfigList.getUpNeedStar(beast.Star);

    public bool CanRaise(OwnedShenShouInfo beast) => IsFull(beast) && !IsHighest(beast)
        && Game.playerInfo.Gold >= NGlobal.SysShenShouQualityConsumeList.GetCostByItemIdAndQuality(beast.ShenshouId, beast.Quality)
        && NGlobal.SysShenShouQualityConsumeList.GetConsumeByActorIdAndQuality(beast.ShenshouId, beast.Quality)?
            .TrueForAll(price => Game.StuffInfoPackage.ItemCount(price.AwardId) >= price.AwardCount) == true;
}
