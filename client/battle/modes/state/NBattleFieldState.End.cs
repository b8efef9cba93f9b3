namespace Client.Battle;

/// <summary>How a battle ends, and what becomes of its result.</summary>
public abstract partial class NBattleFieldState
{
    /// <summary>What <see cref="Finale"/> shows besides the effects of those who fight.</summary>
    public virtual IEnumerable<string> FinaleEffects => [];

    /// <summary>May refuse the end of the level, or that the player leaves it.</summary>
    public virtual bool CanEndLevel(bool bEndLevel) => true;

    /// <summary>What happens between the last blow and the victory.</summary>
    public virtual System.Collections.IEnumerator Finale()
    {
        yield break;
    }

    /// <summary>The result as the player at this device sees it.</summary>
    public virtual EBattleRes OwnResult(EBattleRes eBR, bool bEndLevel) => eBR;

    public virtual void WinUI(EBattleRes eBR) => ShowEnd(EStageState.ESS_Win);

    /// <summary>True when the player decides in a menu how to go on.</summary>
    public virtual bool LoseUI(EBattleRes eBR)
    {
        if (BattleFieldStateConfig.IsShowMenu)
            return true;

        ShowEnd(EStageState.ESS_Lose);
        return false;
    }

    public virtual void QuitUI(EBattleRes eBR) =>
        ShowEnd(BattleFieldStateConfig.IsShowMenu ? EStageState.ESS_Quit : EStageState.ESS_Lose);

    /// <summary>The level is about to end, or to be left; false keeps it going.</summary>
    public virtual bool StateEndLevel()
    {
        BattleFieldStateConfig.StateEndLevel();
        return true;
    }

    public virtual bool StateQuitLevel()
    {
        BattleFieldStateConfig.StateQuitLevel();
        return true;
    }

    public void EndLevel(EBattleRes eBR)
    {
        View.Ended(eBR, quit: false);
        NGlobal.MBehavior.EndLevel(NGlobal.MGame.SelectLevelID, eBR == EBattleRes.EBR_Win);
        NGlobal.MIntro?.GameEndUpdateUserGuide(null);
        RequestEndLevel(eBR);
    }

    public void QuitLevel(EBattleRes eBR)
    {
        View.Ended(eBR, quit: true);
        if (!_timeIsUp)
            Video.RecordClear();
        NGlobal.MIntro?.GameEndUpdateUserGuide(null);
        RequestQuitLevel(eBR);
    }

    /// <summary>Shows what came of the battle, once that is known.</summary>
    public virtual void ExitLevel(LevelEndData? pLevelEndData) => View.ShowResult(pLevelEndData);

    protected virtual void RequestEndLevel(EBattleRes eBR) { }

    protected virtual void RequestQuitLevel(EBattleRes eBR) { }

    private void ShowEnd(EStageState state)
    {
        if (IsReplay)
            View.ReplayEnded();
        else
            View.ChangeStageState(state);
    }
}
