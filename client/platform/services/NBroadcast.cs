namespace Client.Platform;

/// <summary>A service that shows others live what the player does.</summary>
public interface NBroadcast
{
    bool IsSupportRPBroadcast();
    bool IsBroadcasting();
    void ShowBrodacastView(float x, float y);
    void StartBroadcast();
    void PauseBroadcast();
    void ResumeBroadcast();
    void FinishBroadcast();
}
