namespace Client.Features;

/// <summary>Shows nothing and waits for a touch on its target.</summary>
public sealed class NIntroVirtual : NIntroBase
{
    [Authored] public NEventBindClick m_bindClick { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        if (eventObject != null)
            m_bindClick.Bind(eventObject, notify: true, CompleteStep);
    }
}
