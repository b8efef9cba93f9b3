namespace Client.Platform;

/// <summary>Reports the player's progress to the store's service.</summary>
public sealed class NManagerGameCenter
{
    private const int White = 10;
    private const int Purple = 40;

    public static NManagerGameCenter Instance { get; } = new();

    public static NGameCenter GameCenterImpl { get; set; } = new NEditorGameCenter();

    public void InitGameCenter() => GameCenterImpl.InitGameCenter();

    public void OpenGameCenter() => GameCenterImpl.OpenGameCenter();

    public void AddScoreById(string id, int value) => GameCenterImpl.AddScoreById(id, value);

    public void AddAchievementById(EAchievement achievement, double value) =>
        GameCenterImpl.AddAchievementById(GameCenterImpl.GetAchievementId(achievement), value);

    /// <summary>Reports all that the player has reached so far.</summary>
    public void InitAchievement()
    {
        var game = NGlobal.MGame;
        var heroes = game.CardInfoPackage;
        Report(EAchievement.TeamLevel, game.playerInfo.Level, 80);
        Report(EAchievement.TeamLevel40, game.playerInfo.Level, 40);
        Report(EAchievement.WhiteCard20, heroes.GetQualityCardCount(White), 20);
        Report(EAchievement.WhiteCard10, heroes.GetQualityCardCount(White), 10);
        Report(EAchievement.PurpleCard12, heroes.GetQualityCardCount(Purple), 12);
        Report(EAchievement.PurpleCard6, heroes.GetQualityCardCount(Purple), 6);
        Report(EAchievement.PataLevel, game.PataPackage.curLayer, 80);
        if (game.playerInfo.GuildId >= 1)
            Report(EAchievement.JoinGuild, 1, 1);
        Report(EAchievement.Stars4Card12, heroes.GetStarCardCount(4), 12);
        Report(EAchievement.Stars4Card6, heroes.GetStarCardCount(4), 6);
        Report(EAchievement.Level50Card12, heroes.GetLevelCardCount(50), 12);
        Report(EAchievement.Level50Card6, heroes.GetLevelCardCount(50), 6);
    }

    private void Report(EAchievement achievement, int count, int target) => AddAchievementById(achievement, count * 100.0 / target);
}
