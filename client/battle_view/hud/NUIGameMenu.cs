namespace Client.BattleView;

/// <summary>The battle's menu. The player opens it to leave; a defeat opens it to ask how to go on.</summary>
public sealed class NUIGameMenu : NViewBase
{
    private bool _openByMenu;

    [Authored] public Node btnContinue { get; set; } = null!;
    [Authored] public Node btnGiveUp { get; set; } = null!;
    [Authored] public Node btnAgain { get; set; } = null!;
    [Authored] public Node mask { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;

    /// <summary>Tells after a defeat what each of the two ways costs.</summary>
    [Authored] public Node lost { get; set; } = null!;

    /// <summary>Leads out of the battle, from where another try begins. In the midst of a fight that is a retreat.</summary>
    [Authored] public Label again { get; set; } = null!;

    /// <summary>Whoever watches a battle has nothing to give up.</summary>
    [Authored] public Label giveUp { get; set; } = null!;

    /// <summary>It is open, and the battle can go on.</summary>
    public bool CanContinue => Node.ActiveSelf && _openByMenu;

    private static NManagerBattleField Field => NGlobal.MBattleField;
    private static NBattleFieldState Mode => Field.BattleFieldState;

    public override void OpenPanel(NIntent? data)
    {
        PushOpening(data);
        Node.SetActive(true);
        mask.SetActive(true);
        _openByMenu = data?.Value<bool>("Menu") == true;
        title.Text = NManagerLanguage.TextByKeyAndValue(
            !_openByMenu ? "battle_lost" : Mode.BattleFieldStateConfig.CanPause ? "battle_menu" : "battle_menu_runs");
        lost.SetActive(!_openByMenu);
        again.Text = NManagerLanguage.TextByKeyAndValue(_openByMenu ? "battle_given_up" : "battle_again");
        giveUp.Text = NManagerLanguage.TextByKeyAndValue(Mode.IsReplay ? "battle_stop_watching" : "battle_give_up");
        // Only launches at a boss have a counter beside the heroes.
        treeRoot?.Push("_launch", _openByMenu && Mode.Kind.IsPVE && NGlobal.MapInfoList[Mode.Rules.LevelID] is { monsterBoss: [], fastClean: > 0 and var limit }
            ? NManagerLanguage.TextByKeyAndValue("battle_launch", Field.SumTurnCount + NGlobal.MPhase.TurnCount, limit) : "");
        if (_openByMenu)
        {
            (Mode.Kind.IsShowMenu ? btnAgain : btnGiveUp).SetActive(true);
            btnContinue.SetActive(true);
            // Everything stands still, in the midst of a launch as well.
            NGlobal.ManagerUpdate.Enabled = !Mode.BattleFieldStateConfig.CanPause;
            return;
        }

        btnGiveUp.LocalPosition = btnContinue.LocalPosition;
        btnContinue.SetActive(false);
        btnGiveUp.SetActive(true);
        btnAgain.SetActive(true);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        NGlobal.ManagerUpdate.Enabled = true;
    }

    public void OnContinue()
    {
        Close();
        NGlobal.MAudio?.BGMVolume(1);
    }

    public void OnQuit()
    {
        if (_openByMenu && Mode.Kind.IsAncient)
        {
            string question = NManagerLanguage.TextByKeyAndValue($"Ancient_PopupTips_{NGlobal.MGame.AncientPackage.times}");
            Views.Ask(question, EMessageType.EMT_TWOBTN, () => Leave(again: false), OnContinue);
        }
        else
        {
            Leave(again: false);
        }
    }

    public void OnAgain() => Leave(again: true);

    private void Close()
    {
        ClosePanel();
        Field.ClearControlState(EControlState.ECS_GAMEUI);
    }

    private void Leave(bool again)
    {
        Close();
        if (_openByMenu)
        {
            Field.QuitLevel(EBattleRes.EBR_Lose);
            return;
        }

        // The battle is lost already; who tries again doesn't want to see its result.
        NGlobal.BattleView.ChangeStageState(again ? EStageState.ESS_Quit : EStageState.ESS_Lose);
        if (again)
            Mode.QuitLevel(EBattleRes.EBR_Lose);
        else
            Mode.EndLevel(EBattleRes.EBR_Lose);
        Field.UnloadLevel();
    }
}
