/*
 * Holds one row of the table of tasks, and the table itself. Most columns are filled through their
 * attributes, while LoadData reads the awards by hand. Dates and hours stay as text and are
 * converted each time they are asked for; NTask compares them with the server's clock.
 */
namespace Client.Features;

/// <summary>A task or a daily activity.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysActivityList : NDataElement
{
    [Column("ICON")] public string UIIcon { get; init; } = "";

    /// <summary>Text keys.</summary>
    [Column("EVENT_NAME")] public string EventName { get; init; } = "";
    [Column("EVENT_DESCRIPTION")] public string EventDescription { get; init; } = "";
    [Column("FUNCTION_DESCRIPTION")] public string FuncionDescription { get; init; } = "";
    [Column("FUNCTION_TIPS")] public string FunctionTips { get; init; } = "";
    [Column("SORT_LINE")] public int SortLine { get; init; }

    /// <summary>The level, the player level and the activity that come first.</summary>
    [Column("PRE_SYS_LEVEL_ID")] public int PrvSysLevelId { get; init; }
    [Column("PRE_USER_RANK")] public int PreUserRank { get; init; }
    [Column("PRE_SYS_ACTIVITY_ID")] public int PreSysActivityID { get; init; }
    [Column("TYPE")] public int Type { get; init; }
    [Column("SUB_TYPE")] public int SubType { get; init; }

    /// <summary>What it is about and how much of it.</summary>
    [Column("GOAL_ID")] public int GoldId { get; init; }
    [Column("TARGET")] public int Target { get; init; }
    [Column("VIP_LIMIT")] public int VIPLimit { get; init; }

    /// <summary>The window in server time.</summary>
    public int StartTime => NUtils.DateToLocalTime(StartText);
    public int EndTime => NUtils.DateToLocalTime(EndText);

    /// <summary>The hours of each day, in seconds after midnight.</summary>
    public int DayStartTime => NUtils.GetTimestampsByString(DayStartText);
    public int DayEndTime => NUtils.GetTimestampsByString(DayEndText);

    /// <summary>
    /// Indexes count only the awards that LoadData keeps, not the places in the row.
    /// </summary>
    public List<NRewardItemData> AwardList { get; private set; } = [];

    /// <summary>Given in place of experience.</summary>
    public NRewardItemData? ReplaceExpReward { get; private set; }

    [Column("START_TIME")] private string StartText { get; init; } = "";
    [Column("END_TIME")] private string EndText { get; init; } = "";
    [Column("DAY_START_TIME")] private string DayStartText { get; init; } = "";
    [Column("DAY_END_TIME")] private string DayEndText { get; init; } = "";

    /// <summary>
    /// An index outside the list gives 0, since ElementAtOrDefault finds null there.
    /// </summary>
    public int AwardCountByIndex(int index) => AwardList.ElementAtOrDefault(index)?.AwardCount ?? 0;

    public bool HasAwardExp() => GetExpReward() != null;

    /// <summary>
    /// If there are several awards of experience, only the first is found; null means that there is
    /// none.
    /// </summary>
    public NRewardItemData? GetExpReward() => AwardList.Find(IsExp);

    public List<NRewardItemData> GetRewardExpectExp() => AwardList.FindAll(award => !IsExp(award));

    public override void LoadData(NCSVElement element)
    {
        // Type 0 marks an empty place in the row. Of awards with the types 3, 0 and 5 the list
        // keeps 3 and 5, so the last one has index 1.
        AwardList = [.. ReadAwards(element).Where(award => award.AwardType != 0)];

        // 0 is also the fallback given to Read, so ReplaceExpReward stays null unless the row
        // names a type.
        if (element.Read("AWARD_TYPE_REPLACE_EXP", 0) is not 0 and var type)
        {
            ReplaceExpReward = new NRewardItemData
            {
                AwardType = type,
                AwardId = element.Read("AWARD_ID_REPLACE_EXP", 0),
                AwardCount = element.Read("AWARD_COUNT_REPLACE_EXP", 0),
            };
        }
    }

    private static bool IsExp(NRewardItemData award) => award.AwardType == (int)CommonAwardType.EXP;
}

public sealed class NSysActivityInfoList : NData<NSysActivityList>
{
    /// <summary>
    /// Goes through the whole table on each call and keeps its order; a type without rows gives an
    /// empty list.
    /// </summary>
    public List<int> ActivityIdsByType(int type) => [.. ElementList.Where(row => row.Type == type).Select(row => row.ID)];
}
