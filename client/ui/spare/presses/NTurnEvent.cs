namespace Client.Ui;

/// <summary>Lets another node deal with the drags that begin on this one.</summary>
public sealed class NTurnEvent : Component
{
    [Authored] public Node eventParent { get; set; } = null!;

    internal void OnDragStart() => eventParent.Send(nameof(OnDragStart));

    internal void OnDragEnd() => eventParent.Send(nameof(OnDragEnd));
}
