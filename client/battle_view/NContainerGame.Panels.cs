/*
 * Opens the views around the fights: the score panels of three-team battles, the analysis of a
 * finished battle and the closing view of a replay. Start calls RegisterPanels, which registers or
 * loads them, and the other methods open them by name later. When a battle is over, Ended notes
 * whether the player quit; ShowResult reads that after a delay and either opens the figures or
 * goes straight on to Finished.
 */
namespace Client.BattleView;

/// <summary>The panels that open before, between and after fights.</summary>
public sealed partial class NContainerGame
{
    private const string Folder = "UI/inGame/";
    private const string BeginPhase = "UIAPVPBeginPhase", EndPhase = "UIAPVPEndPhase", VideoResult = "UIVideoResult", Analysis = "UIAnylizeData";
    private const int FightDepth = 9600, AnalysisDepth = 9700;

    /// <summary>The end stays to be seen for a moment.</summary>
    private const float EndSeconds = 1;

    /// <summary>Stand before and after each fight of three teams.</summary>
    public NUIAPVPPerPhase? uiAPVPBeginPhase { get; set; }
    public NUIAPVPPerPhase? uiAPVPEndPhase { get; set; }

    public void Ended(EBattleRes result, bool quit) => _left = quit;

    /// <summary>Whoever leaves before the first blow has no figures to look at, but perhaps a message that an opponent has left.</summary>
    public void ShowResult(LevelEndData? result)
    {
        SoftenMusic();
        // A replay gets the softer music but neither figures nor Finished; ReplayEnded opens its
        // own view.
        if (NGlobal.MBattleField.LevelSceneData.Replay != null)
            return;

        Invoke(async () =>
        {
            // Checked after the delay. Quitting without figures leads to the wait below, while
            // quitting with figures still opens the analysis, which then takes the result along.
            if (!_left || NGlobal.MData.HasFigures)
            {
                OverLayerView(Analysis, NIntent.With(("LevelEndData", result)));
                return;
            }

            await Wait.Until(() => !IsMessageOpen(), Node);
            Finished?.Invoke(result);
        }, EndSeconds);
    }

    public void ReplayEnded()
    {
        LeaveMenu();
        uiAPVPBeginPhase?.CloseScore();
        OverLayerView(VideoResult);
    }

    public async void ShowTrioFight(NIntent fight, bool decided)
    {
        uiAPVPBeginPhase?.CloseScore();
        await OpenViewByName(decided ? EndPhase : BeginPhase, fight);
    }

    public void InitTurn() => panelCombo.InitTurn();

    public void UpdateTurnCount(int turns) => panelCombo.UpdateTurnCount(turns);

    public void PassPhaseShow() => playerControl.PassPhase();

    public bool ShowInspire(IReadOnlyList<string> lines) => playerControl.ShowInspire(lines);
    public bool ShowTreasure(IReadOnlyList<string> lines) => playerControl.ShowTreasure(lines);

    /// <summary>
    /// The cast drops the fraction, so 9.8 seconds are passed on as 9.
    /// </summary>
    public void InitPVPTimer(FP limit) => panelCombo.InitPvpTimer((int)limit.AsFloat());
    public void ShowPVPTimerLabel(FP left) => panelCombo.SetPvpTimer((int)left.AsFloat());
    public void ClosePVPTimer() => panelCombo.ClosePvpTimer();

    private async void RegisterPanels()
    {
        RegisterViewBaseByPerfabPath(VideoResult, Folder + VideoResult);
        RegisterViewBaseByPerfabPath(Analysis, Folder + Analysis, settled_depth: AnalysisDepth);
        // Both properties stay null until their load is done, or if the loaded panel has another
        // type, so CloseScore is called with a null check.
        uiAPVPBeginPhase = await LoadPanel(Folder + BeginPhase, FightDepth) as NUIAPVPPerPhase;
        uiAPVPEndPhase = await LoadPanel(Folder + EndPhase, FightDepth) as NUIAPVPPerPhase;
    }
}
