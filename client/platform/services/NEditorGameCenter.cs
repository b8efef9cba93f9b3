/*
 * Ignores all progress; NManagerGameCenter starts with it, so its reports work before another
 * implementation is set.
 */
namespace Client.Platform;

/// <summary>A computer has no such service.</summary>
public sealed class NEditorGameCenter : NGameCenter
{
    public void InitGameCenter()
    {
    }

    public void OpenGameCenter()
    {
    }

    public void AddScoreById(string id, int value)
    {
    }

    public void AddAchievementById(string id, double value)
    {
    }

    public string GetAchievementId(EAchievement achievement) => "";
}
