namespace Client.BattleView;

/// <summary>Battles one after the other, without a lobby: a won level leads to the next one.</summary>
public static class TrialGame
{
    public const int FirstLevel = 300101;

    /// <summary>Loads the game's data and opens a level.</summary>
    public static async void Open(int level)
    {
        NLoadResource.Source = new FileTexts();
        NGameConfig.InitConfig();
        await NLoadResource.LoadAsync(static _ => { });
        BattleScene.Ended = static (record, result) =>
            BattleScene.Open(TrialBattle.Of(result?.result == true ? After(record.levelid) : record.levelid));
        BattleScene.Open(TrialBattle.Of(level));
    }

    private static int After(int level)
    {
        var levels = NGlobal.MapInfoList.GetMapListByType((int)LevelType.ELTypeOrdinary) ?? [];
        int next = levels.FindIndex(map => map.ID == level) + 1;
        return next > 0 && next < levels.Count ? levels[next].ID : FirstLevel;
    }
}
