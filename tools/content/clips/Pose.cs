using System.Numerics;

namespace Content;

/// <summary>How far the bones are from rest at one moment of a clip. Bones that a figure lacks are left out later.</summary>
public sealed class Pose
{
    public readonly record struct Offset(Vector3 Move, Vector3 Turn, Vector3 Size);

    private static readonly Offset _rest = new(Vector3.Zero, Vector3.Zero, Vector3.One);

    public Dictionary<string, Offset> Bones { get; } = [];

    /// <summary>Turns by degrees in the parent's space: x bows forward, y turns to the figure's left, z tips to its right.</summary>
    public void Turn(string bone, float x, float y = 0, float z = 0) => Change(bone, o => o with { Turn = o.Turn + new Vector3(x, y, z) });

    /// <summary>Turns both sides of a pair alike, as in a mirror.</summary>
    public void TurnBoth(string pair, float x, float y = 0, float z = 0)
    {
        Turn(pair + "_r", x, y, z);
        Turn(pair + "_l", x, -y, -z);
    }

    public void Move(string bone, float x, float y, float z = 0) => Change(bone, o => o with { Move = o.Move + new Vector3(x, y, z) });

    /// <summary>Makes a bone flatter (above 0) or longer, wider as it gets flatter.</summary>
    public void Squash(string bone, float amount) => Change(bone, o => o with { Size = o.Size * new Vector3(1 + amount * 0.6f, 1 - amount, 1 + amount * 0.6f) });

    public void Size(string bone, float size) => Change(bone, o => o with { Size = o.Size * size });

    /// <summary>Where a bone is in its parent's space.</summary>
    public Matrix4x4 Place(Bone bone)
    {
        var (at, turn, size) = Of(bone);
        return Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(at);
    }

    public (Vector3 At, Quaternion Turn, Vector3 Size) Of(Bone bone)
    {
        if (!Bones.TryGetValue(bone.Name, out var offset))
            return (bone.At, bone.Turn, Vector3.One);

        var radians = offset.Turn * (MathF.PI / 180);
        return (bone.At + offset.Move, Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z) * bone.Turn, offset.Size);
    }

    private void Change(string bone, Func<Offset, Offset> change) => Bones[bone] = change(Bones.GetValueOrDefault(bone, _rest));
}
