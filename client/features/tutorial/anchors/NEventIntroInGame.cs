/*
 * Sets the guide's control state on the battlefield before the step opens; closing clears it
 * before telling the battle container that the step is complete.
 */
namespace Client.Features;

/// <summary>Holds the battle while the guide shows something.</summary>
public class NEventIntroInGame : NEventIntro
{
    protected override void OpenIntro(int introId)
    {
        NGlobal.MBattleField.SetControlState(EControlState.ECS_GAMEGUIDE);
        base.OpenIntro(introId);
    }

    protected override void CloseIntro(int introId)
    {
        NGlobal.MBattleField.ClearControlState(EControlState.ECS_GAMEGUIDE);
        NContainerGame.Instance?.CompleteIntro();
    }
}
