namespace Client.Ui;

/// <summary>Plays whenever its key is pushed, such as the one for the opening of a panel.</summary>
public sealed class NEventOpenAnimation : NTreeLeaf
{
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_animation.Play();
}
