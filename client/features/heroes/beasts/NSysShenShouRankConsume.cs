namespace Client.Features;

/// <summary>The experience at which a beast reaches a level.</summary>
public sealed partial class NSysShenShouRankConsume : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("RANK")] public int Rank { get; init; }
    [Column("EXP")] public int Exp { get; init; }
}

public sealed class NSysShenShouRankConsumeList()
    : NKeyedData<NSysShenShouRankConsume, (int, int)>(row => (row.Solution_Id, row.Rank), "the weapon solution rank has add!")
{
    public int GetConfigByActorIdAndRank(int actorId, int rank) =>
        GetExpBySolutionIdAndRank(NGlobal.SysShenShouList[actorId]?.Rank_Comsume_Solution_Id ?? 0, rank);

    /// <summary>The experience at which a level begins.</summary>
    public int GetExpBySolutionIdAndRank(int Solution_Id, int rank) => Find((Solution_Id, rank))?.Exp ?? 0;

    /// <summary>The level that a total of experience gives.</summary>
    public int GetRankBySolutionIdAndExp(int actorId, int totalExp) =>
        ExperienceCurve.LevelAt(totalExp, NGlobal.ShenshouMaxLevel, rank => GetConfigByActorIdAndRank(actorId, rank));
}
