namespace Client.BattleView;

/// <summary>Who aims: the player, the computer, or the computer while time runs faster. The choice outlives the battle.</summary>
public sealed partial class NUIPlayerControl
{
    private const int NotHere = 484;
    private const int AutoLocked = 365;
    private const int SpeedLocked = 366;

    [Authored] public Button autoButton { get; set; } = null!;
    [Authored] public Label m_AutoLabel { get; set; } = null!;

    /// <summary>Turns while the computer plays.</summary>
    [Authored] public Node autoAttackTips { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NParameterInfo Parameters => NGlobal.ParameterInfo;
    private static BattleKind Kind => NGlobal.MBattleField.BattleFieldState.Kind;

    /// <summary>By hand, by itself, by itself and fast, by hand again.</summary>
    public void AutoAttack()
    {
        if (NGlobal.MPhase.ActiveActor?.CurState == EActorState.EAS_Aim || Kind.Replays != null)
            return;

        if (Kind.IsWatched)
            Tip(NotHere);
        else if (!Game.LevelIsComplete(Parameters.AutoAttackLevelID))
            Tip(AutoLocked, Parameters.AutoAttackChapter, Parameters.AutoAttackLevel);
        else if (!Game.AutoAttack)
            Choose(auto: true, fast: false);
        else if (Kind.IsForGuild)
            Choose(auto: false, fast: false);
        else
            ChangeSpeed();
    }

    /// <summary>Takes up what the player chose in an earlier battle. Nobody can leave the very first one.</summary>
    public void ShowAuto()
    {
        pauseButton.SetActive(!Kind.IsLesson);
        autoButton.Node.SetActive(Kind is { IsLesson: false, IsShared: false });
        if (autoButton.Node.ActiveSelf)
            NGlobal.MBattleField.SetAutoBattle(Game.AutoAttack);
        Draw(fast: Kind.IsWatched || Game.SpeedUp && !Kind.IsForGuild);
    }

    private static void Tip(int text, params object[] values) =>
        Views.Say(NManagerLanguage.TextByKeyAndValue(text, values));

    private static bool MayHurry()
    {
        bool may = Game.LevelIsComplete(Parameters.SpeedUpLevelID);
        if (!may)
            Tip(SpeedLocked, Parameters.SpeedUpChapter, Parameters.SpeedUpLevel);
        return may;
    }

    /// <summary>From automatic play on it goes faster, and from there back to the player's hand.</summary>
    private void ChangeSpeed()
    {
        Game.SpeedUp = !Game.SpeedUp && MayHurry();
        Choose(auto: Game.SpeedUp, fast: Game.SpeedUp);
        NGlobal.MBattleField.BattleFieldState.BattleFieldStateConfig.SetSpeed();
    }

    private void Choose(bool auto, bool fast)
    {
        Game.AutoAttack = auto;
        if (auto)
        {
            NGlobal.BattleView.StopControl();
            // Nobody hesitates any more.
            NContainerGame.Instance?.isShowWaiting = false;
        }

        // Switching it on lets a waiting hero go at once.
        if (NGlobal.MBattleField.AutoBattle != auto)
            NGlobal.MBattleField.AutoBattle = auto;
        Draw(fast);
    }

    private void Draw(bool fast)
    {
        bool auto = Kind.IsWatched || Game.AutoAttack;
        autoButton.NormalSprite = auto ? "pcbg002" : "pcbg001";
        m_AutoLabel.Text = NManagerLanguage.TextByKeyAndValue(!auto ? "playercontrol_manual" : fast ? "playercontrol_auto2" : "playercontrol_auto1");
        m_AutoLabel.Node.SetActive(autoButton.Node.ActiveSelf);
        autoAttackTips.SetActive(autoButton.Node.ActiveSelf && Game.AutoAttack);
    }
}
