namespace Client.Features;

/// <summary>What a score of the player is worth in the guild war.</summary>
public sealed class NSysGuildBattlePersonReward : NDataElement
{
    [Column("STEP")] public int step { get; init; }
    [Column("NEED_SCORE")] public int needScore { get; init; }
    [Column("GUILD_WIN_REWARDS")] public List<NRewardItemData> GuildWinRewardList { get; init; } = [];
    [Column("GUILD_LOSE_REWARDS")] public List<NRewardItemData> GuildLoseRewardList { get; init; } = [];
}

public sealed class NSysGuildBattlePersonRewardList : NData<NSysGuildBattlePersonReward>;
