/*
 * Describes the extra properties by icon, level limit and text keys, found by the row's id. The
 * getters cover a missing row with an empty text or a default limit, so callers needn't check for
 * null.
 */
namespace Client.Features;

/// <summary>An extra property that heroes can raise.</summary>
public sealed partial class NSysExtraPropertyInfo : NDataElement
{
    [Column("ICON")] public string ProIcon { get; init; } = "";
    [Column("RANK_LIMIT")] public int RankLimit { get; init; }

    /// <summary>Text keys of its description and name.</summary>
    [Column("DESCPRITION_CN")] public string Descprition_cn { get; init; } = "";
    [Column("DISPLAY_NAME_CN")] public string DisplayName_cn { get; init; } = "";
}

public sealed class NSysExtraPropertyInfoList : NData<NSysExtraPropertyInfo>
{
    /// <summary>
    /// Stands in when there is no row; a limit read from a row is used as it is, even 0.
    /// </summary>
    private const int NoLimit = 100;

    public int GetRankLimitById(int id) => this[id]?.RankLimit ?? NoLimit;
    public string GetDisPlayNameKeyById(int id) => this[id]?.DisplayName_cn ?? "";
    public string GetDescpritionKeyById(int id) => this[id]?.Descprition_cn ?? "";
    public string GetExtraPropertyIconById(int id) => this[id]?.ProIcon ?? "";
}
