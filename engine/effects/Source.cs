namespace Engine;

/// <summary>Where particles start; they fly away from the middle, in a cone along the node's y.</summary>
public enum Source
{
    Point,
    /// <summary>The edge of a circle on the node's x and z.</summary>
    Ring,
    /// <summary>A ball.</summary>
    Ball,
    Cone,
    Box,
}
