using System.Numerics;

namespace Client.BattleView;

/// <summary>The player's side of the battle, and who aims.</summary>
public sealed partial class NUIPlayerControl : TeamPanel
{
    private const float SmallTitle = 0.72f;
    private static readonly Vector3 BelowHealth = new(-152, 411, 0), BelowCounters = new(213, 383, 0);

    /// <summary>The player has asked for the menu, which can't open yet.</summary>
    private bool _opensLater;

    [Authored] public Label m_phaseLabel { get; set; } = null!;

    /// <summary>Holds the level's title, which makes room for the health of a boss or an opponent.</summary>
    [Authored] public Node phase { get; set; } = null!;

    [Authored] public Node pauseButton { get; set; } = null!;

    /// <summary>Who fought a battle that is shown again.</summary>
    [Authored] public Node m_pVideoGO { get; set; } = null!;
    [Authored] public NVideoPlayerItem m_pVideoAttackInfo { get; set; } = null!;
    [Authored] public NVideoPlayerItem m_pVideoDefenceInfo { get; set; } = null!;

    /// <summary>Plays while the team recovers between two phases.</summary>
    [Authored] public ClipPlayer passPhaseAni { get; set; } = null!;

    protected override bool ClosesUp => true;

    /// <summary>The skills of a second boss take the place below the bosses' health.</summary>
    public void MakeRoom(int bosses)
    {
        phase.LocalPosition = bosses > 1 ? BelowCounters : BelowHealth;
        phase.LocalScale = new(SmallTitle);
    }

    public void PassPhase()
    {
        passPhaseAni.Stop();
        passPhaseAni.Play();
    }

    public void ShowPlayers(BattleReplay? replay)
    {
        if (replay is not { Attacker: { } attacker, Defender: { } defender })
            return;

        m_pVideoAttackInfo.Init(attacker);
        m_pVideoDefenceInfo.Init(defender);
        m_pVideoGO.SetActive(true);
    }

    /// <summary>
    /// Somebody has the turn and isn't aiming. Before the first turn only those may leave who wait for others, some of whom may
    /// never come.
    /// </summary>
    public static bool MayLeave => NGlobal.MPhase.ActiveActor is { } actor
        ? actor.CurState != EActorState.EAS_Aim : !NGlobal.MBattleField.BattleFieldState.PrepareAll;

    /// <summary>Shows or hides how far the first hero's skill is charged.</summary>
    public void ChangeCurrentGuideState(bool state) => Item(0)?.SetGuideState(state);

    /// <summary>A hero's place on the panel.</summary>
    public NPlayerItem? PlayerItemByActorId(int actorId) =>
        Item(NGlobal.MPhase.ActorGroup.AttackList.FindIndex(actor => NManagerGame.BaseActorId(actor.ActorInfo.ID) == actorId));

    /// <summary>Opens the menu, unless the game has something else to show. While somebody else aims, it opens with the launch.</summary>
    public void BCMenu()
    {
        const int Busy = EControlState.ECS_GAMEUI | EControlState.ECS_GAMEEND | EControlState.ECS_GAMEGUIDE;
        var field = NGlobal.MBattleField;
        _opensLater = false;
        if (field.IsControlState(Busy))
            return;

        if (MayLeave)
            NGlobal.BattleView.OpenMenu(withMenu: true);
        else
            _opensLater = field.IsControlState(EControlState.ECS_GAME);
    }

    protected override void Update()
    {
        if (_opensLater)
            BCMenu();
    }
}
