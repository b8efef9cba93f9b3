namespace Client.Features;

/// <summary>The panel on which all steps of the tutorial show.</summary>
public sealed class UIGuide : NViewBase
{
    [Authored] public Node m_introForce { get; set; } = null!;
    [Authored] public Node m_introWeak { get; set; } = null!;
    [Authored] public Node m_introVirtual { get; set; } = null!;
    [Authored] public Node m_introVirtualHand { get; set; } = null!;
    [Authored] public Node m_functionOpen { get; set; } = null!;
    [Authored] public Node m_introGameWeak { get; set; } = null!;
    [Authored] public Node m_introWeakHand { get; set; } = null!;
    [Authored] public Node m_introWeakNotDis { get; set; } = null!;

    /// <summary>Whether a step is up that the player sees.</summary>
    public bool IntroIsOpen =>
        new[] { m_introForce, m_introWeak, m_introVirtual, m_introVirtualHand, m_functionOpen, m_introGameWeak, m_introWeakHand, m_introWeakNotDis }
            .Any(static n => n.ActiveInHierarchy);
}
