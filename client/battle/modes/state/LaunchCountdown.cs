namespace Client.Battle;

/// <summary>The time that a player has for a launch while others wait for it. The hero whose turn it is shows it.</summary>
internal sealed class LaunchCountdown
{
    private const int Seconds = 15;

    /// <summary>By the device's clock, which also counts what slow pictures take. Those who wait go by theirs.</summary>
    private DateTime? _end;
    private int _shown;

    public void Begin(NActor? hero)
    {
        // The last second is shown as 0.
        _end = Time.UtcNow.AddSeconds(Seconds + 1);
        _shown = Seconds + 1;
        (hero as NActorHero)?.RefreshUIState(EMulitiPlayerState.E_Countdown);
    }

    public void Stop() => _end = null;

    /// <returns>The seconds that are left, negative once the time is over; null while none is running.</returns>
    public int? Show()
    {
        if (_end is not { } end || NGlobal.MPhase.ActiveActor is not NActorHero hero)
            return null;

        int left = (int)Math.Floor((end - Time.UtcNow).TotalSeconds);
        if (Math.Max(0, left) is var shown && shown < _shown)
            hero.RefreshUICountdown(_shown = shown);
        return left;
    }
}
