namespace Client.Features;

/// <summary>A hero tells something, and may point. Any touch goes on; one beside everything else goes to what the hand points at.</summary>
public sealed class NIntroWeakHand : NIntroBase
{
    /// <summary>How far what is said keeps from the middle of what the hand points at.</summary>
    private const double Clearance = 125;

    private Double3 _place;

    /// <summary>Catches the touches beside everything else.</summary>
    [Authored] public Node m_weakObject { get; set; } = null!;
    [Authored] public NIntroHand m_introHand { get; set; } = null!;

    /// <summary>Who speaks, and what is said.</summary>
    [Authored] public Node speech { get; set; } = null!;
    [Authored] public NActorIconName m_Actor { get; set; } = null!;
    [Authored] public Label m_contentText { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        var step = Step(introId);
        speech.LocalPosition = _place;
        if (step.IntroShowType == EIntroShowType.PictureAndText && eventObject != null)
        {
            m_introHand.Open(introId, eventObject, openHandTips: false);
            KeepOff(eventObject);
        }
        else
        {
            m_introHand.DisableObject();
        }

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

    protected override void Awake() => _place = speech.LocalPosition;

    /// <summary>Moves up from what the hand points at, if it would lie on it.</summary>
    private void KeepOff(Node target)
    {
        double y = Node.ToLocal(target.Position).Y;
        if (Math.Abs(y - _place.Y) < Clearance)
            speech.LocalPosition = _place with { Y = y + Clearance };
    }
}
