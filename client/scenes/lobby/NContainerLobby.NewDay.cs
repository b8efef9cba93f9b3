namespace Client.Scene;

/// <summary>When a new day begins at the server, the player signs in again.</summary>
public partial class NContainerLobby
{
    private const string NewDay = "over_night";
    private const float Pause = 0.1f;

    /// <summary>Waits for the server's next day.</summary>
    public void OverNight()
    {
        if (NGlobal.MGame.OverNightTimestamp is not 0 and var start)
            NGlobal.MTimerEvent?.AddEventListener(NewDay, start, int.MaxValue, _ => Invoke(OpenLoginScene, Pause));
    }

    public void OpenLoginScene() => CreateInfo(473, EMessageType.EMT_ONEBTN, NGlobal.MScene.OpenLoginScene);

    /// <summary>Who comes back to the game the next day needn't wait until the timer looks again.</summary>
    protected override void OnApplicationFocus(bool focused)
    {
        var game = NGlobal.MGame;
        if (focused && !IsMessageOpen() && game.OverNightTimestamp is not 0 and var start && game.ServerTime() >= start)
            Invoke(OpenLoginScene, Pause);
    }
}
