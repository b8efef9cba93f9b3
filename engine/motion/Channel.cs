using System.Numerics;

namespace Engine;

/// <summary>The way to one property of one node or component.</summary>
public abstract class Channel
{
    /// <summary>Values are quaternions, which need care when they are mixed.</summary>
    public virtual bool IsTurn => false;

    public abstract Vector4 Value { get; set; }
}
