namespace Client.Net;

/// <summary>The daily trials.</summary>
public static partial class NRequest
{
    /// <summary>Saves the team of this trial if the server has another one, then begins the chosen level.</summary>
    public static void PracticeLevelStart(string playerids, int teamid, int index, int shenShouId) =>
        WithAnyTeam(index, playerids, teamid, shenShouId, PracticeLevelStartMessage);

    /// <summary>Whatever the boss has left, the trial is passed.</summary>
    /// <param name="bossHealth">The share of its health that the boss has left.</param>
    /// <param name="barsLost">The health bars that it has lost.</param>
    public static void PracticeLevelEnd(string sMD5, FP bossHealth, int barsLost, Callback<LevelEndData> callback)
    {
        var game = NGlobal.MGame;
        var field = NGlobal.MBattleField;
        int round = field.CurrentRound, tenths = (int)Math.Ceiling((bossHealth * 10).AsDouble());
        var request = new PracticeLevelEndRequest
        {
            SysLevelId = game.SelectLevelID,
            LevelClear = true,
            ClearCount = round,
            TotalCount = field.SumTurnCount,
            UserData = sMD5,
            BossHPRatio = tenths * 10,
            BossHPCount = barsLost,
        };
        Report(Rpcs.PracticeLevelEnd, request, reply =>
        {
            TakeProgress(reply.LevelEndResponse?.MapData);
            var end = TakeLevelEnd(reply.LevelEndResponse ?? new());
            if (tenths == 0 && round <= NGlobal.MapInfoList[game.SelectLevelID]?.fastClean)
                game.LevelInfoPackage.AddLevel3Star(game.SelectLevelID);
            game.PracticeModifyCount(1);
            NGlobal.MBehavior.PracticeLevel(game.SelectLevelID, 1);
            end.practiceBossBlood = bossHealth;
            callback(end);
        });
    }

    private static void PracticeLevelStartMessage() => Send(Rpcs.PracticeLevelStart, new() { SysLevelId = NGlobal.MGame.SelectLevelID }, static reply =>
        StartLevel(EGameType.EGT_Practice, reply.LevelStartResponse ?? new()));
}
