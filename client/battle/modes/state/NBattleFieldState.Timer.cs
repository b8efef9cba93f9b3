namespace Client.Battle;

/// <summary>The time limit of a battle, in real seconds whatever the battle's speed.</summary>
public abstract partial class NBattleFieldState
{
    private Routine? _timer;
    private bool _timeIsUp;

    /// <summary>In seconds; 0 for none.</summary>
    public FP TimeLimit { get; set; }
    public FP ElapsedTime { get; set; }

    public void BeginCheckTimer()
    {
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
        double counted = Time.Unscaled;
        while (true)
        {
            yield return (float)Time.Scale;
            int seconds = (int)(Time.Unscaled - counted);
            counted += seconds;
            ElapsedTime += seconds;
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
