using System.Numerics;

namespace Engine;

/// <summary>How one property changes during a clip. Single numbers use X; turns are quaternions.</summary>
/// <param name="path">The node, from the player's node downwards; empty for that node itself.</param>
/// <param name="property">position, rotation, turn, scale, active, or a component's property such as alpha.</param>
public abstract class Track(string path, string property)
{
    public string Path => path;
    public string Property => property;

    public abstract Vector4 At(float time);
}
