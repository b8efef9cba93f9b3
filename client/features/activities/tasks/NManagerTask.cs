namespace Client.Features;

/// <summary>The player's tasks.</summary>
public sealed class NManagerTask : Component
{
    /// <summary>The points for today's tasks.</summary>
    public int TaskActivityCurrentState { get; set; }

    protected override void Awake() => NGlobal.MTask = this;
}
