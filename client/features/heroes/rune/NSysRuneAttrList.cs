/*
 * Groups the loaded growth rows by rune item and answers from them which rank an amount of
 * experience reaches and what a rank gives. Load must run before the lookups, and running it again
 * replaces all that was there. An unknown item gives null, -1 or 0, depending on the method.
 */
namespace Client.Features;

/// <summary>The growth of all runes, by their items.</summary>
public sealed class NSysRuneAttrList : NData<OneRankRuneInfo>
{
    private readonly Dictionary<int, NSysRuneAttr> m_runeAttr = [];

    public override void Load(string text)
    {
        base.Load(text);
        m_runeAttr.Clear();
        foreach (var row in ElementList)
        {
            // The first row of an item makes its group and later rows join it. Two rows with the
            // same item and rank make Add throw, so the table must not repeat them.
            if (!m_runeAttr.TryGetValue(row.ID, out var rune))
                AddRuneAttr(row.ID, rune = new());
            rune.AddOneRankRuneInfo(row.Rank, row);
        }
    }

    public void AddRuneAttr(int itemId, NSysRuneAttr runeAttr) => m_runeAttr.Add(itemId, runeAttr);

    public NSysRuneAttr? GetRuneAttrByItemId(int itemId) => m_runeAttr.GetValueOrDefault(itemId);

    /// <summary>The level that so much experience reaches; -1 for what is no rune.</summary>
    public int GetRuneRankByTotalExp(int itemId, int totalExp)
    {
        if (GetRuneAttrByItemId(itemId) is not { } rune)
        {
            Log.Error($"The itemId is not exist, itemId = {itemId}");
            return -1;
        }

        int rank = 0;
        // Climbs while the next rank's row is within reach. Past the last rank the row is null,
        // the comparison is false and the loop ends. With rows at 0, 100 and 300, an experience of
        // 150 gives 2; less than the first row's gives 0. A gap in the ranks would stop the climb
        // early.
        while (rune.GetOneRankRuneAttr(rank + 1)?.Exp <= totalExp)
            rank++;
        return rank;
    }

    /// <summary>What the rune adds to the attribute that runes of its kind are for.</summary>
    public FP GetAttrValueBySubType(int itemId, int rank, int subType) => GetRuneAttrByItemId(itemId)?.GetOneRankRuneAttr(rank) is not { } row ? 0 : (ERuneSubType)subType switch
    {
        ERuneSubType.PhysicalAttack => row.PhysicsAttack,
        ERuneSubType.PhysicalCrit => row.PhysicsCrit,
        ERuneSubType.PhysicalDefence => row.PhysicsDefend,
        ERuneSubType.MagicAttack => row.MagicAttack,
        ERuneSubType.MagicCrit => row.MagicCrit,
        ERuneSubType.MagicDefence => row.MagicDefend,
        ERuneSubType.Blood => row.Blood,
        _ => 0,
    };
}
