namespace Client.Platform;

/// <summary>The outside service behind <see cref="NAndroidGameCenter"/>.</summary>
public interface IGameService
{
    /// <summary>Signs the device's owner in; the callback learns whether that worked.</summary>
    void Authenticate(Callback<bool> callback);

    void ShowAchievements();
    void ReportScore(string id, int value);
    void ReportProgress(string id, double percent);
}
