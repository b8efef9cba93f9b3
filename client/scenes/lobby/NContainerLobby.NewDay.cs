namespace Client.Scene;

/// <summary>When a new day begins at the server, the player signs in again.</summary>
public partial class NContainerLobby
{
    private const string NewDay = "over_night";
    private const int DayHasBegun = 473;

    /// <summary>Results and rewards follow one another after a short while.</summary>
    private const float Pause = 0.5f;

    private bool _dayIsOver;

    /// <summary>Nothing is on the screen that the player would miss, and nobody waits for the player.</summary>
    private bool MayInterrupt => LoadFinish && !IsMessageOpen() && !IsWaitting() && !TellsResult
        && !NGlobal.MGame.IsInRoom && TopViewName() != nameof(UILuaFairPVP);

    /// <summary>Waits for the server's next day.</summary>
    public void OverNight()
    {
        if (NGlobal.MGame.OverNightTimestamp is not 0 and var start)
            NGlobal.MTimerEvent?.AddEventListener(NewDay, start, int.MaxValue, _ => EndDay());
    }

    public void OpenLoginScene() => CreateInfo(DayHasBegun, EMessageType.EMT_ONEBTN, SignInAgain);

    /// <summary>Who comes back to the game the next day needn't wait until the timer looks again.</summary>
    protected override void OnApplicationFocus(bool focused)
    {
        var game = NGlobal.MGame;
        if (focused && game.OverNightTimestamp is not 0 and var start && game.ServerTime() >= start)
            EndDay();
    }

    /// <summary>
    /// An answer that was still under way may have brought rewards, which lie below the message. Potions that the player has just given
    /// may still be held back, and would be forgotten with the player.
    /// </summary>
    private async void SignInAgain()
    {
        NGlobal.MNetCache.SendCache();
        await Settled(() => !TellsResult && !IsWaitting());
        NGlobal.MScene.OpenLoginScene();
    }

    private async void EndDay()
    {
        if (_dayIsOver)
            return;

        _dayIsOver = true;
        await Settled(() => MayInterrupt);
        OpenLoginScene();
    }

    /// <summary>Waits until something holds, and still does after a pause: a higher level is told only once the rewards are closed.</summary>
    private async Task Settled(Func<bool> holds)
    {
        do
        {
            await Wait.Until(holds, Node);
            await Wait.Real(Pause, Node);
        }
        while (!holds());
    }
}
