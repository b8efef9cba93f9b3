/*
 * Describes one row of a table of timed battles and the list type for such rows. The window is
 * loaded as text, and StartTime and EndTime convert it anew at each read.
 */
namespace Client.Battle;

/// <summary>A battle that is open for a time.</summary>
[Keys("ID", "ID")]
public sealed class NSysBecomeConfig : NDataElement
{
    [Column("SORT_LINE")] public int SortLine { get; init; }
    [Column("TYPE")] public int Type { get; init; }
    [Column("SUB_TYPE")] public int SubType { get; init; }
    /// <summary>
    /// The cell separates its ids by semicolons: "101;102" becomes 101 and 102.
    /// </summary>
    [Column("SYS_LEVEL_ID", Split = ";")] public int[] SysLevelId { get; init; } = [];
    [Column("DAILY_COUNT")] public int DailyCount { get; init; }

    /// <summary>The window in server time.</summary>
    public int StartTime => NUtils.DateToLocalTime(StartText);
    public int EndTime => NUtils.DateToLocalTime(EndText);

    [Column("START_TIME")] private string StartText { get; init; } = "";
    [Column("END_TIME")] private string EndText { get; init; } = "";
}

public sealed class NSysBecomeConfigList : NData<NSysBecomeConfig>;
