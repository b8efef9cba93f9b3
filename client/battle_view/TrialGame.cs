namespace Client.BattleView;

/// <summary>Battles one after the other, without a lobby: a won level leads to the next one.</summary>
public static class TrialGame
{
    public const int FirstLevel = 300101;

    /// <param name="team">Heroes by their numbers, who begin with charged skills; null for the first ones of the table.</param>
    public static void Open(int level, EGameType type, int[]? team) => GameStart.Begin(() =>
    {
        Prepare(team);
        Play(level, type, team);
    }, online: false);

    /// <summary>What the battle's scene plays for a developer who opened nothing else.</summary>
    public static LevelSceneData First()
    {
        Prepare(team: null);
        return Choose(FirstLevel, EGameType.EGT_PVE, team: null);
    }

    private static void Prepare(int[]? team)
    {
        BattleScene.Ended = (record, result) => Play(result?.result == true ? After(record.levelid) : record.levelid, record.gameType, team);
        // Whoever tries levels out has won them all.
        var won = new LevelDataResponse();
        won.MapData.AddRange(NGlobal.MapInfoList.GetMapListByType((int)LevelType.ELTypeOrdinary)!.Select(static map => new LevelData { LevelId = map.ID, Star = 3 }));
        NGlobal.MGame.LevelInfoPackage.SetData(won);
    }

    private static void Play(int level, EGameType type, int[]? team) => NGlobal.MScene.OpenGameScene(Choose(level, type, team));

    private static LevelSceneData Choose(int level, EGameType type, int[]? team)
    {
        (NGlobal.MGame.SelectLevelID, NGlobal.MGame.SelectLevelType) = (level, LevelType.ELTypeOrdinary);
        return TrialBattle.Of(level, type, team);
    }

    private static int After(int level)
    {
        var levels = NGlobal.MapInfoList.GetMapListByType((int)LevelType.ELTypeOrdinary) ?? [];
        int next = levels.FindIndex(map => map.ID == level) + 1;
        return next > 0 && next < levels.Count ? levels[next].ID : FirstLevel;
    }
}
