namespace Client.Battle;

/// <summary>The time limit of a battle, in real seconds whatever the battle's speed. Slow pictures and pauses don't stretch it.</summary>
public abstract partial class NBattleFieldState
{
    private Routine? _timer;
    private bool _timeIsUp;

    /// <summary>The second up to which the time is counted.</summary>
    private int _counted;

    /// <summary>In seconds; 0 for none.</summary>
    public FP TimeLimit { get; set; }
    public FP ElapsedTime
    {
        get;
        set => (field, _counted) = (value, NSyncTimer.GetLocalTime());
    }

    public void BeginCheckTimer()
    {
        _counted = NSyncTimer.GetLocalTime();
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
            ElapsedTime += NSyncTimer.GetLocalTime() - _counted;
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
