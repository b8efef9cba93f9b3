/*
 * Accepts each call and does nothing, so callers need no check for a device. NManagerAnalytics
 * chooses it when AnalyticsImpl is first read without a Java side, and keeps that choice from then
 * on.
 */
namespace Client.Platform;

/// <summary>On a computer nobody counts.</summary>
public sealed class NEditorAnalytics : NAnalytics
{
    public void Init(string appId, string changel, bool debug)
    {
    }

    public void SetUser(string userId, string userName, int level, int userType, string serverName)
    {
    }

    public void SetLevel(int level)
    {
    }

    public void LevelStart(string levelId, string levelType)
    {
    }

    public void LevelFinish(string levelId)
    {
    }

    public void LevelFail(string levelId, string reason)
    {
    }

    public void OnCreateRole(string roleName)
    {
    }

    public void FirebaseEvent(string eventType, IReadOnlyDictionary<string, string> eventValues)
    {
    }
}
