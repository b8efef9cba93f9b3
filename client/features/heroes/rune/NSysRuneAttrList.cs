namespace Client.Features;

/// <summary>The levels of all runes. A rune's levels count from 1 without gaps.</summary>
public sealed class NSysRuneAttrList : NData<OneRankRuneInfo>
{
    private Dictionary<(int Item, int Rank), OneRankRuneInfo> _ranks = [];

    public override void Load(string text)
    {
        base.Load(text);
        _ranks = [];
        foreach (var row in ElementList)
        {
            if (!_ranks.TryAdd((row.ID, row.Rank), row))
                throw new FormatException($"the rune {row.ID} has level {row.Rank} twice");
        }
    }

    public OneRankRuneInfo? GetOneRankRuneAttr(int itemId, int rank) => _ranks.GetValueOrDefault((itemId, rank));

    public int GetMaxRank(int itemId) => ElementList.Count(row => row.ID == itemId);

    /// <summary>The level that so much experience reaches; -1 for what is no rune.</summary>
    public int GetRuneRankByTotalExp(int itemId, int totalExp)
    {
        int highest = GetMaxRank(itemId);
        if (highest == 0)
        {
            Log.Error($"The itemId is not exist, itemId = {itemId}");
            return -1;
        }

        int rank = 0;
        while (rank < highest && GetOneRankRuneAttr(itemId, rank + 1)?.Exp <= totalExp)
            rank++;
        return rank;
    }

    /// <summary>What the rune adds to the attribute that runes of its kind are for.</summary>
    public FP GetAttrValueBySubType(int itemId, int rank, int subType) => GetOneRankRuneAttr(itemId, rank) is not { } row ? 0 : subType switch
    {
        1 => row.PhysicsAttack,
        2 => row.PhysicsCrit,
        3 => row.PhysicsDefend,
        4 => row.MagicAttack,
        5 => row.MagicCrit,
        6 => row.MagicDefend,
        7 => row.Blood,
        _ => 0,
    };
}
