namespace Client.Features;

/// <summary>Points at the button that lets the computer play; the battle goes on once the step is done.</summary>
public sealed class NEventIntroGameAuto : NEventIntroHand
{
    [Authored] public BattleView.NUIPlayerControl m_playerControl { get; set; } = null!;

    protected override void OpenIntro(int introId)
    {
        m_eventObject = m_playerControl.autoButton.Node;
        base.OpenIntro(introId);
    }

    protected override void CloseIntro(int introId) => NContainerGame.Instance?.CompleteIntro();
}
