namespace Client.Platform;

/// <summary>The store's service that shows what a player has achieved.</summary>
public interface NGameCenter
{
    void InitGameCenter();
    void OpenGameCenter();
    void AddScoreById(string id, int value);

    /// <param name="value">Percent; from 100 on it is reached.</param>
    void AddAchievementById(string id, double value);

    /// <summary>The service's own name for an achievement; empty if it has none.</summary>
    string GetAchievementId(EAchievement achievement);
}
