namespace Client.Platform;

/// <summary>Counts on a phone's Java side.</summary>
public sealed class NAndroidAnalytics : NAnalytics
{
    private const string Counter = "com.vop.game.NAnalytics";

    public void Init(string appId, string changel, bool debug) => NUtils.CallAndroidInstanceFunc(Counter, "init", appId, changel, debug);

    public void SetUser(string userId, string userName, int level, int userType, string serverName) =>
        NUtils.CallAndroidInstanceFunc(Counter, "setUser", userId, userName, level, userType, serverName);

    public void SetLevel(int level) => NUtils.CallAndroidInstanceFunc(Counter, "setLevel", level);

    public void LevelStart(string levelId, string levelType) => NUtils.CallAndroidInstanceFunc(Counter, "levelStart", levelId, levelType);

    public void LevelFinish(string levelId) => NUtils.CallAndroidInstanceFunc(Counter, "levelFinish", levelId);

    public void LevelFail(string levelId, string reason) => NUtils.CallAndroidInstanceFunc(Counter, "levelFail", levelId, reason);

    /// <summary>The Java side learns of new players by <see cref="SetUser"/>.</summary>
    public void OnCreateRole(string roleName)
    {
    }

    /// <summary>Java gets the values as one text with a line for each.</summary>
    public void FirebaseEvent(string eventType, IReadOnlyDictionary<string, string> eventValues) =>
        NUtils.CallAndroidInstanceFunc(Counter, "firebaseEvent", eventType, string.Concat(eventValues.Select(static pair => $"{pair.Key}={pair.Value}\n")));
}
