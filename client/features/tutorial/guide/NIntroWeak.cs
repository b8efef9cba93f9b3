namespace Client.Features;

/// <summary>Points at something until the player turns to anything at all. The step isn't done by that and comes again.</summary>
public class NIntroWeak : NIntroBase
{
    /// <summary>A touch here doesn't send the hand away.</summary>
    [Authored] public Node m_weakObject { get; set; } = null!;
    [Authored] public NIntroHand m_introHand { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        Point(introId, eventObject);
        StartRoutine(Watch(m_weakObject, _ => Close(introId)));
    }

    protected void Point(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        if (eventObject != null)
            m_introHand.Open(introId, eventObject, openHandTips: false);
        else
            m_introHand.DisableObject();
    }
}
