namespace Client.Ui;

/// <summary>A click hides a panel.</summary>
public sealed class NEventClosePanel : Component
{
    [Authored] public Node m_panel { get; set; } = null!;

    internal void OnClick() => m_panel.SetActive(false);
}
