namespace Client.BattleView;

/// <summary>What the tutorial wants to know of a battle.</summary>
public sealed partial class BattleView
{
    /// <summary>Where the tutorial can point.</summary>
    [Authored] public NForestTree lessons { get; set; } = null!;

    /// <summary>The battle that is on the screen.</summary>
    public static BattleView? Current => NGlobal.BattleView is BattleView view && view.Alive() ? view : null;

    public static bool IsBossPhase => NGlobal.MBattleField.IsBossPhase;

    /// <summary>Whose turn it is; -1 for nobody's.</summary>
    public static int CurrentActorId => NManagerGame.BaseActorId(NGlobal.MPhase.ActiveActor?.ActorInfo.ID ?? -1);

    public bool IsPlayersTurn => GameTurnState == PlayersTurn;

    /// <summary>Whether a hero's active skill is ready.</summary>
    public bool ActorSkillCdEmpty(int actorId) => playerControl.PlayerItemByActorId(actorId)?.heroOk.ActiveInHierarchy ?? false;
}
