/*
 * Describes the ways to donate to the guild, with their price and yield, and finds them by their
 * STEP column or hands out all of them.
 */
namespace Client.Features;

/// <summary>A way to donate to the guild.</summary>
public sealed partial class NGuildDonateInfo : NDataElement
{
    [Column("STEP")] public int Step { get; init; }
    [Column("ADD_GUILD_EXP")] public int AddGuildExp { get; init; }

    /// <summary>What it costs and how much.</summary>
    [Column("CONSUME_TYPE")] public int ConsumeType { get; init; }
    [Column("CONSUME_COUNT")] public int ConsumeCount { get; init; }
    [Column("REWARDS")] public List<NRewardItemData> Rewards { get; init; } = [];
    [Column("ADD_ACTIVENESS")] public int AddActiveness { get; init; }
}

public sealed class NGuildDonateInfoList : NData<NGuildDonateInfo>
{
    public NGuildDonateInfo? GetItemByStep(int step) => ElementList.Find(row => row.Step == step);

    /// <summary>
    /// A new list, so a caller may sort or filter it without disturbing the table; the rows in it
    /// are shared.
    /// </summary>
    public List<NGuildDonateInfo> GetGuildDonateList() => [.. ElementList];
}
