/*
 * Looks up the hero's touch node when a step opens, and opens nothing without one. OpenIntro and
 * CloseIntro both ask Holds, so a GameWeakHand step neither sets nor clears the control state.
 */
namespace Client.Features;

/// <summary>Points at a hero's place on the battle's panel.</summary>
public sealed class NEventIntroIngameHand : NEventIntroHand
{
    private const int WhoseTurnItIs = -1;

    [Authored] public BattleView.NUIPlayerControl m_playerControl { get; set; } = null!;

    protected override void OpenIntro(int introId)
    {
        // A parameter of 12 is taken as the actor id itself; -1 asks the battle container for the
        // current actor, and stays -1 without a container.
        int actor = Step(introId).IntroPointParam is not WhoseTurnItIs and var given ? given : NContainerGame.Instance?.CurrentActorId() ?? WhoseTurnItIs;
        m_eventObject = m_playerControl.PlayerItemByActorId(actor)?.touch;
        if (m_eventObject is null)
            return;

        if (Holds(introId))
            NGlobal.MBattleField.SetControlState(EControlState.ECS_GAMEGUIDE);
        base.OpenIntro(introId);
    }

    protected override void CloseIntro(int introId)
    {
        if (Holds(introId))
            NGlobal.MBattleField.ClearControlState(EControlState.ECS_GAMEGUIDE);
        NContainerGame.Instance?.CompleteIntro();
    }

    private static bool Holds(int introId) => Step(introId).IntroShowType != EIntroShowType.GameWeakHand;
}
