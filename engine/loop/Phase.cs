namespace Engine;

/// <summary>The places in a frame where the engine's own parts do their work, in this order.</summary>
public enum Phase
{
    /// <summary>Touches and gestures reach the tree, before components update.</summary>
    Input,
    /// <summary>Tweens, moves and clips, after components and routines.</summary>
    Animate,
    /// <summary>Text wrapping and whatever else must be settled before drawing.</summary>
    Layout,
    Draw,
}
