namespace Client.Platform;

/// <summary>The service of a phone's store. Whatever comes before the player is signed in there is told again after the next login.</summary>
public sealed class NAndroidGameCenter(IGameService service) : NGameCenter
{
    private bool _authenticateSuccess;

    public void InitGameCenter() => service.Authenticate(success =>
    {
        Log.Info($"Play Games Services Authenticate {success}");
        _authenticateSuccess = success;
    });

    public void OpenGameCenter()
    {
        if (_authenticateSuccess)
            service.ShowAchievements();
    }

    public void AddScoreById(string id, int value)
    {
        if (_authenticateSuccess)
            service.ReportScore(id, value);
    }

    public void AddAchievementById(string id, double value)
    {
        if (_authenticateSuccess && id.Length > 0)
            service.ReportProgress(id, value);
    }

    /// <summary>The store gives each game names of its own for them.</summary>
    public string GetAchievementId(EAchievement achievement) =>
        NGlobal.SysConfig.GetStringArrayValue("achievementIds")?.ElementAtOrDefault((int)achievement) ?? "";
}
