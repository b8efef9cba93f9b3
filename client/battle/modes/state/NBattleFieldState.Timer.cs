namespace Client.Battle;

/// <summary>The time limit of a battle, in real seconds whatever the battle's speed. Slow pictures and pauses don't stretch it.</summary>
public abstract partial class NBattleFieldState
{
    /// <summary>Between two looks at the clock. Longer ones would go on at the usual speed when a battle that was hurrying has caught up.</summary>
    private const float LongestLook = 0.25f;

    private readonly NSyncTimer _sinceCounted = new();
    private Routine? _timer;
    private bool _timeIsUp;
    private FP _counted;

    /// <summary>In seconds; 0 for none.</summary>
    public FP TimeLimit { get; set; }

    /// <summary>In whole seconds. Each turn tells it and reads it back, which mustn't take a part of a second each time.</summary>
    public FP ElapsedTime
    {
        get => _timer is null ? _counted : _counted + _sinceCounted.FromSyncToNow();
        set
        {
            if (value == ElapsedTime)
                return;

            _counted = value;
            _sinceCounted.Start();
        }
    }

    public virtual void BeginCheckTimer()
    {
        _sinceCounted.Start();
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
            yield return Math.Min(LongestLook, (float)Time.Scale);
            bool over = TimeLimit > 0 && ElapsedTime > TimeLimit;
            if (over)
                ElapsedTime = TimeLimit;
            View.ShowPVPTimerLabel(TimeLimit - ElapsedTime);
            if (!over)
                continue;

            TimeUp();
            yield break;
        }
    }
}
