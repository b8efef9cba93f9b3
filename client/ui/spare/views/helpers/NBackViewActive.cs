namespace Client.Ui;

/// <summary>A click hides a node.</summary>
public sealed class NBackViewActive : Component
{
    [Authored] public Node obj { get; set; } = null!;

    internal void OnClick() => obj.SetActive(false);
}
