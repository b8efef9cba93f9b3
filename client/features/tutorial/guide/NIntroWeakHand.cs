namespace Client.Features;

/// <summary>A hero tells something, and may point. Any touch goes on; one beside everything else goes to what the hand points at.</summary>
public sealed class NIntroWeakHand : NIntroBase
{
    /// <summary>Catches the touches beside everything else.</summary>
    [Authored] public Node m_weakObject { get; set; } = null!;
    [Authored] public NIntroHand m_introHand { get; set; } = null!;
    [Authored] public NActorIconName m_Actor { get; set; } = null!;
    [Authored] public Label m_contentText { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        var step = Step(introId);
        if (step.IntroShowType == EIntroShowType.PictureAndText && eventObject != null)
            m_introHand.Open(introId, eventObject, openHandTips: false);
        else
            m_introHand.DisableObject();

        m_Actor.Event(step.ActorId);
        m_contentText.Text = step.TextResource;
        // The same place may be touched for one step after the other.
        Pointer.Selected = null;
        StartRoutine(Watch(null, touched =>
        {
            if (touched is null)
            {
                Close(introId);
                return;
            }

            if (touched == m_weakObject)
                eventObject?.Send("OnClick");
            CompleteStep();
        }));
    }
}
