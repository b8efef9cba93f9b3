using System.Numerics;

namespace Content;

/// <summary>A figure as its recipe describes it: bones with painted faces, parents before children.</summary>
public sealed class Figure(Line recipe)
{
    public Line Recipe { get; } = recipe;
    public string Name => Recipe.Name;
    public List<Bone> Bones { get; } = [new Bone("root", null)];

    /// <summary>All faces at rest, in the figure's own space.</summary>
    public IEnumerable<Face> Faces => In(new Pose());

    /// <summary>All faces at one moment of a clip.</summary>
    public IEnumerable<Face> In(Pose pose)
    {
        var places = new Dictionary<Bone, Matrix4x4>();
        foreach (var bone in Bones)
        {
            var place = places[bone] = pose.Place(bone) * (bone.Parent is null ? Matrix4x4.Identity : places[bone.Parent]);
            foreach (var face in bone.Faces)
                yield return face.Placed(place);
        }
    }
}
