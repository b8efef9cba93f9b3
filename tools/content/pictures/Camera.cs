using System.Numerics;

namespace Content;

/// <summary>Where a picture is taken from. A view angle of 0 makes it parallel, with a height in metres.</summary>
public sealed class Camera
{
    public Camera(Vector3 from, Vector3 to, float angle, float height = 0)
    {
        From = from;
        Ahead = Vector3.Normalize(to - from);
        Right = Vector3.Normalize(Vector3.Cross(Ahead, Vector3.UnitY));
        Up = Vector3.Cross(Right, Ahead);
        Parallel = angle == 0;
        Reach = Parallel ? height / 2 : MathF.Tan(angle * MathF.PI / 360);

        // the sun stands at the upper left of the viewer, whichever way the picture looks
        var level = Vector3.Normalize(Ahead with { Y = 0 });
        Sun = Vector3.Normalize(Right * -0.45f + Vector3.UnitY - level * 0.62f);
    }

    public Vector3 From { get; }
    public Vector3 Ahead { get; }
    public Vector3 Right { get; }
    public Vector3 Up { get; }
    public Vector3 Sun { get; }
    public bool Parallel { get; }

    /// <summary>Half the height of what is seen, for a parallel view in metres, else per metre of distance.</summary>
    public float Reach { get; }

    /// <summary>Screen place from -1 to 1 in height, and the distance.</summary>
    public Vector3 Project(Vector3 point)
    {
        var p = point - From;
        var depth = Vector3.Dot(p, Ahead);
        var scale = Parallel ? Reach : Reach * depth;
        return new Vector3(Vector3.Dot(p, Right) / scale, Vector3.Dot(p, Up) / scale, depth);
    }
}
