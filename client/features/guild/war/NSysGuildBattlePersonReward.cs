/*
 * Tells what a player's score earns in the guild war, by won or lost, and which scores bound a
 * step. The score lookup takes the first match in table order, so needScore has to rise from row
 * to row.
 */
namespace Client.Features;

/// <summary>What a score of the player is worth in the guild war.</summary>
public sealed partial class NSysGuildBattlePersonReward : NDataElement
{
    [Column("STEP")] public int step { get; init; }
    [Column("NEED_SCORE")] public int needScore { get; init; }
    [Column("GUILD_WIN_REWARDS")] public List<NRewardItemData> GuildWinRewardList { get; init; } = [];
    [Column("GUILD_LOSE_REWARDS")] public List<NRewardItemData> GuildLoseRewardList { get; init; } = [];
}

public sealed class NSysGuildBattlePersonRewardList : NData<NSysGuildBattlePersonReward>
{
    /// <summary>A band reaches up to its score, the last one further.</summary>
    public NSysGuildBattlePersonReward? GetListByScore(int score) => ElementList.Find(row => row.needScore >= score) ?? ElementList.LastOrDefault();

    public List<NRewardItemData>? GetRewardsByIsWin(bool isWin, int score) =>
        GetListByScore(score) is { } band ? isWin ? band.GuildWinRewardList : band.GuildLoseRewardList : null;

    public int GetCurrentScoreByStep(int step) => ElementList.Find(row => row.step == step)?.needScore ?? 0;

    public int GetMinScoreByStep(int step) => GetCurrentScoreByStep(step);

    /// <summary>
    /// With 100, 200 and 300 for steps 1 to 3, step 1 ends at 200 - 1 = 199, while step 3 has no
    /// successor and gives its own 300.
    /// </summary>
    public int GetMaxScoreByStep(int step) => step == GetMaxStep() ? GetCurrentScoreByStep(step) : GetCurrentScoreByStep(step + 1) - 1;

    /// <summary>
    /// The row count serves as the highest step, which holds while steps run from 1 without gaps.
    /// </summary>
    public int GetMaxStep() => ElementList.Count;
}
