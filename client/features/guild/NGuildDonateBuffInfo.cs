/*
 * Describes the rows of the table of donation steps and finds one by its STEP column, which is a
 * separate value from the row's id.
 */
namespace Client.Features;

/// <summary>What all donations together unlock.</summary>
public sealed partial class NGuildDonateBuffInfo : NDataElement
{
    [Column("STEP")] public int Step { get; init; }
    [Column("DONATE_EXP_PERCENT")] public int DonateExpPercent { get; init; }
    [Column("REWARDS")] public List<NRewardItemData> Rewards { get; init; } = [];
    [Column("ADD_ACTIVENESS")] public int AddActiveness { get; init; }
}

public sealed class NGuildDonateBuffInfoList : NData<NGuildDonateBuffInfo>
{
    /// <summary>
    /// The first row with this step wins; null when there is none.
    /// </summary>
    public NGuildDonateBuffInfo? GetItemByStep(int step) => ElementList.Find(row => row.Step == step);
}
