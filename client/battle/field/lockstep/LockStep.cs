namespace Client.Battle;

/// <summary>Lets the launches of a fair match through one by one: the next one only when this end is ready for it.</summary>
public sealed class LockStep(NBattleFieldState mode)
{
    private const double Tick = 0.02;

    private float mLogicTempTime;
    private int mFastForwardSpeed;

    /// <summary>Allows so many ticks in a frame; 0 holds everything back until the next call.</summary>
    public void SetFaseForward(int tValue) => mFastForwardSpeed = tValue;

    public void UpdateLogic(float elapseSeconds)
    {
        mLogicTempTime += elapseSeconds;
        if (mLogicTempTime <= Tick)
            return;

        for (int done = 0; done < mFastForwardSpeed; done++)
        {
            GameTurn();
            mLogicTempTime = 0;
        }
    }

    private void GameTurn()
    {
        if (!mode.LockFrameTurn(out var launch))
            return;

        mFastForwardSpeed = 0;
        mode.MsgHandle(launch);
    }
}
