/*
 * Picks the heroes to offer while a team is being chosen, from rows that tie a hero to a place and
 * four ranges of progress. A row passes if IsHere matches the place, the hero isn't owned and
 * IsWithin accepts all four values. The selected level and team are read from NGlobal.MGame at
 * each call, so they must be set before.
 */
namespace Client.Features;

/// <summary>When a hero is offered to the player.</summary>
public sealed partial class NDataPushHeroToMallInfo : NDataElement
{
    [Column] public int HeroID { get; init; }

    /// <summary>1: in some levels, 2: in a mode.</summary>
    [Column] public int Type { get; init; }
    /// <summary>
    /// Level IDs for type 1; for type 2 only the first entry counts, and an empty list matches
    /// nothing.
    /// </summary>
    [Column(Split = ";")] public int[] SubType { get; init; } = [];
    [Column] public int OPEN_RANK_LIMIT { get; init; }
    [Column] public int OPEN_TOWER_LIMIT { get; init; }
    [Column] public int OPEN_GLORY_LIMIT { get; init; }
    /// <summary>
    /// The upper bound here, with OUT_ARENA_LIMIT the lower: 500 and 10 accept rankings 10 to 500.
    /// </summary>
    [Column] public int OPEN_ARENA_LIMIT { get; init; }
    [Column] public int OUT_RANK_LIMIT { get; init; }
    [Column] public int OUT_TOWER_LIMIT { get; init; }
    [Column] public int OUT_GLORY_LIMIT { get; init; }
    [Column] public int OUT_ARENA_LIMIT { get; init; }
}

public sealed class NDataPushHeroToMallList : NData<NDataPushHeroToMallInfo>
{
    private const int InLevels = 1;
    private const int InMode = 2;

    /// <summary>The heroes to be shown where the player is now choosing a team, once each.</summary>
    public List<NDataPushHeroToMallInfo> GetHeroIdListByCondition()
    {
        var (game, owned) = (NGlobal.MGame, NGlobal.MGame.CardInfoPackage.GetOwnedCardIdsBySort());
        var player = game.playerInfo;
        // If several rows of one hero pass, the first in ElementList stays.
        return [.. ElementList.Where(row => IsHere(row, game) && !owned.Contains(row.HeroID)
            && IsWithin(player.Level, row.OPEN_RANK_LIMIT, row.OUT_RANK_LIMIT)
            && IsWithin(player.HistoryMaxTowerLayer, row.OPEN_TOWER_LIMIT, row.OUT_TOWER_LIMIT)
            && IsWithin(player.GodRoadMaxLayers, row.OPEN_GLORY_LIMIT, row.OUT_GLORY_LIMIT)
            && IsWithin(player.CompetitionMaxRanking, row.OUT_ARENA_LIMIT, row.OPEN_ARENA_LIMIT)).DistinctBy(static row => row.HeroID)];
    }

    /// <summary>
    /// Both ends count, and 0 doesn't mean unlimited: with most at 0, a value of 1 fails.
    /// </summary>
    private static bool IsWithin(int value, int least, int most) => value >= least && value <= most;

    private static bool IsHere(NDataPushHeroToMallInfo row, NManagerGame game) => row.Type switch
    {
        InLevels => row.SubType.Contains(game.SelectLevelID),
        InMode => (row.SubType.FirstOrDefault(), game.nowPlayerTeam) is
            (1, PlayerTeamIndex.PlayerTeam_DEMON_TOWER) or (2, PlayerTeamIndex.PlayerTeam_GodRoad)
            or (3, PlayerTeamIndex.PlayerTeam_Pvp_Attack or PlayerTeamIndex.PlayerTeam_Pvp_Defend),
        _ => false,
    };
}
