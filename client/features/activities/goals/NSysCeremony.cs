/*
 * One row of the goal table, which NSysCeremonyList filters by day, tab and type.
 */
namespace Client.Features;

/// <summary>A goal of the days after a player began.</summary>
[Keys("ID", "")]
public sealed partial class NSysCeremony : NDataElement
{
    [Column("SORT_LINE")] public int SortLine { get; init; }
    [Column("DAY_OPEN")] public int DayOpen { get; init; }
    /// <summary>
    /// An ActivityType as a number; CEREMONY_OVER_NUM and NEXT_WEEK_CEREMONY_SCORE mark end
    /// rewards, which GetCeremonys leaves out.
    /// </summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("GOAL_ID")] public int GoalId { get; init; }
    /// <summary>
    /// Among the CEREMONY_OVER_NUM rows the highest comes first, so GetMaxEndReward returns that
    /// one.
    /// </summary>
    [Column("TARGET")] public int Target { get; init; }

    /// <summary>The tab of the day.</summary>
    [Column("INDEX")] public int Index { get; init; }
    [Column("CEREMONY_TYPE")] public int CeremonyType { get; init; }
    [Column("ORIGINAL_PRICE")] public int OrgPrice { get; init; }
    [Column("CURRENT_PRICE")] public int CurPrice { get; init; }
    [Column("SCORE")] public int Score { get; init; }
    [Column("AWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
}
