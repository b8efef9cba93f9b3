namespace Client.Features;

/// <summary>The experience at which a beast reaches a level.</summary>
public sealed class NSysShenShouRankConsume : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    [Column("EXP")] public int Exp { get; init; }
}

public sealed class NSysShenShouRankConsumeList : NData<NSysShenShouRankConsume>
{
    public int GetConfigByActorIdAndRank(int actorId, int rank) =>
        GetExpBySolutionIdAndRank(NGlobal.SysShenShouList[actorId]?.Rank_Comsume_Solution_Id ?? 0, rank);

    /// <summary>The experience at which a level begins.</summary>
    public int GetExpBySolutionIdAndRank(int Solution_Id, int rank) =>
        ElementList.Find(row => row.Solution_Id == Solution_Id && row.Rank == rank)?.Exp ?? 0;

    /// <summary>The level that a total of experience gives.</summary>
    public int GetRankBySolutionIdAndExp(int actorId, int totalExp) => ElementList
        .Where(row => row.Solution_Id == NGlobal.SysShenShouList[actorId]?.Rank_Comsume_Solution_Id && row.Exp <= totalExp && row.Rank <= NGlobal.ShenshouMaxLevel)
        .Select(row => row.Rank).DefaultIfEmpty().Max();
}
