namespace Client.Battle;

/// <summary>The time limit of a battle, in real seconds whatever the battle's speed. Slow pictures and pauses don't stretch it.</summary>
public abstract partial class NBattleFieldState
{
    private Routine? _timer;
    private bool _timeIsUp;

    /// <summary>The date up to which the time is counted.</summary>
    private DateTime _counted;

    /// <summary>In seconds; 0 for none.</summary>
    public FP TimeLimit { get; set; }
    public FP ElapsedTime
    {
        get;
        set => (field, _counted) = (value, Time.UtcNow);
    }

    public void BeginCheckTimer()
    {
        _counted = Time.UtcNow;
        View.InitPVPTimer(TimeLimit);
        _timer = StartRoutine(CheckTimer());
    }

    public void EndCheckTimer()
    {
        ElapsedTime = FP.Zero;
        View.ClosePVPTimer();
        _timer?.Stop();
        _timer = null;
    }

    protected virtual void TimeUp()
    {
        _timeIsUp = true;
        Field.QuitLevel(EBattleRes.EBR_Lose);
        View.ShowTip("361_pvp");
    }

    private System.Collections.IEnumerator CheckTimer()
    {
        while (true)
        {
            yield return (float)Time.Scale;
            int seconds = (int)(Time.UtcNow - _counted).TotalSeconds;
            // The rest of a second counts with the next.
            (ElapsedTime, _counted) = (ElapsedTime + seconds, _counted.AddSeconds(seconds));
            bool over = TimeLimit > 0 && ElapsedTime > TimeLimit;
            if (over)
            {
                ElapsedTime = TimeLimit;
                TimeUp();
            }

            View.ShowPVPTimerLabel(TimeLimit - ElapsedTime);
            if (over)
                yield break;
        }
    }
}
