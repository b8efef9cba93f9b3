using System.Numerics;

namespace Content;

/// <summary>A named joint of a figure in its resting place, with the faces that hang on it.</summary>
public sealed class Bone(string name, Bone? parent)
{
    public string Name { get; } = name;
    public Bone? Parent { get; } = parent;
    public Vector3 At { get; set; }
    public Quaternion Turn { get; set; } = Quaternion.Identity;
    public List<Face> Faces { get; } = [];

    /// <summary>From the bone's own space to the figure's.</summary>
    public Matrix4x4 Place
    {
        get
        {
            var own = Matrix4x4.CreateFromQuaternion(Turn) with { Translation = At };
            return Parent is null ? own : own * Parent.Place;
        }
    }
}
