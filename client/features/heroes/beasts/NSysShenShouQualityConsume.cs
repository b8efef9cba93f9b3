/*
 * Holds the price of raising a beast from the quality it has now, split into gold and items.
 * LoadData makes the split once for each row, and the list then answers the two halves separately.
 */
namespace Client.Features;

/// <summary>What raising the quality of a beast takes.</summary>
public sealed partial class NSysShenShouQualityConsume : NDataElement
{
    private const int Gold = 2;

    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("COMSUME")] public List<NRewardItemData> Comsume { get; init; } = [];

    /// <summary>The gold, which isn't among the items.</summary>
    public int Cost { get; private set; }

    public override void LoadData(NCSVElement element)
    {
        // Comsume must be filled by now. Only the first gold entry is moved into Cost; a row
        // without gold keeps a cost of 0.
        if (Comsume.Find(item => item.AwardType == Gold) is { } gold)
        {
            Cost = gold.AwardCount;
            Comsume.Remove(gold);
        }
    }
}

public sealed class NSysShenShouQualityConsumeList : NData<NSysShenShouQualityConsume>
{
    public List<NRewardItemData>? GetConsumeByActorIdAndQuality(int actorId, int quality) => Find(actorId, quality)?.Comsume;

    public int GetCostByItemIdAndQuality(int actorId, int quality) => Find(actorId, quality)?.Cost ?? 0;

    /// <summary>
    /// An unknown beast has no solution id, and null equals no number, so no row fits: the callers
    /// then get null items and a cost of 0.
    /// </summary>
    private NSysShenShouQualityConsume? Find(int beast, int quality) =>
        ElementList.Find(row => row.Solution_Id == NGlobal.SysShenShouList[beast]?.Quality_Comsume_Solution_Id && row.Quality == quality);
}
