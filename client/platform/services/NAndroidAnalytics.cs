namespace Client.Platform;

/// <summary>Counts on a phone's Java side.</summary>
public sealed class NAndroidAnalytics : NAnalytics
{
    private const string Counter = "com.vop.game.NAnalytics";

    /// <summary>The same as a map of Java's; null without a Java side.</summary>
    public static object? ConvertHashMap(IReadOnlyDictionary<string, string> dict)
    {
        if (NUtils.CreateAndroidObject("java.util.HashMap") is not { } map)
            return null;

        foreach (var (key, value) in dict)
            NUtils.CallAndroidObjectFunc(map, "put", "(Ljava/lang/Object;Ljava/lang/Object;)Ljava/lang/Object;", key, value);
        return map;
    }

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
