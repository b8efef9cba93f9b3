namespace Client.Platform;

/// <summary>The game's own counting on a device, beside the service of <see cref="IAnalytics"/>.</summary>
public interface NAnalytics
{
    void Init(string appId, string changel, bool debug);
    void SetUser(string userId, string userName, int level, int userType, string serverName);
    void SetLevel(int level);
    void LevelStart(string levelId, string levelType);
    void LevelFinish(string levelId);
    void LevelFail(string levelId, string reason);
    void OnCreateRole(string roleName);
    void FirebaseEvent(string eventType, IReadOnlyDictionary<string, string> eventValues);
}
