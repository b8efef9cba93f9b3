namespace Client.Features;

/// <summary>A list in the panel of rankings.</summary>
/// <param name="Type">Its number, by which the server knows it.</param>
/// <param name="Icon">Stands beside what counts.</param>
/// <param name="Value">What counts; null where it is the place itself.</param>
/// <param name="Awards">What reaching a rank brings, if it does, and the panel that shows it.</param>
internal sealed record RankKind(int Type, string Icon, Func<Competitor, int?> Value, (RankingType Ranking, string Panel)? Awards = null)
{
    /// <summary>In the order of the tabs.</summary>
    public static readonly RankKind[] All =
    [
        new(1, "equip_weapon", static one => one.FightingNum),
        new(2, "cur_exp", static one => one.UserLevel),
        new(3, "", static _ => null, (RankingType.COMPETITION_RANKING, "UICompetitionRankAwards")),
        new(7, "", static _ => null, (RankingType.APVP_RANKING, "UIAPVPRankAwards")),
        new(4, "lobby_tower", static one => one.Tower?.BestDemonTowerNode ?? 0, (RankingType.ALL_DEMON_TOWER, "UIDemonTowerRankAwards")),
        new(9, "ui_trophy", static _ => 0),
    ];

    public static RankKind Of(int type) => Array.Find(All, kind => kind.Type == type) ?? All[0];
}
