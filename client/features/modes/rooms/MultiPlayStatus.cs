namespace Client.Features;

/// <summary>How far a room is on the way to its battle.</summary>
public enum MultiPlayStatus
{
    MPS_NONE,
    MPS_READY,

    /// <summary>The owner has started, and collects everybody's heroes.</summary>
    MPS_START,
    MPS_GAME,
}
