namespace Client.Features;

/// <summary>Lets the guide point at a widget of the panel.</summary>
public class NEventIntroHand : NEventIntro
{
    [Authored(Optional = true)] public Node? m_eventObject { get; set; }

    protected override void OpenIntro(int introId) => NViewContainerBase.Instance?.OpenIntro(introId, m_eventObject);
}
