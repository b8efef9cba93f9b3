using System.Numerics;

namespace Engine;

/// <summary>What is cleared before a camera draws.</summary>
public enum Wipe
{
    All,
    DepthOnly,
    Nothing,
}

/// <summary>Looks along its node's z. Screen places are in interface units from the lower left, viewport places from 0 to 1.</summary>
public sealed class Camera : Component
{
    private int _order;
    private Texture? _target;

    /// <summary>The first running camera that draws to the window.</summary>
    public static Camera? Main => Loop.Current.Part<Cameras>().Main;

    /// <summary>From the lowest to the highest visible point, in degrees.</summary>
    [Authored] public float FieldOfView { get; set; } = 60;

    /// <summary>Half the visible height; only counts with <see cref="Orthographic"/>.</summary>
    [Authored] public float OrthoSize { get; set; } = 5;

    [Authored] public bool Orthographic { get; set; }

    [Authored] public float Near { get; set; } = 0.3f;
    [Authored] public float Far { get; set; } = 1000;

    /// <summary>The layers it sees.</summary>
    [Authored] public LayerMask Mask { get; set; } = Layers.All;

    /// <summary>Cameras with a lower order draw first.</summary>
    [Authored]
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            Loop.Current.Part<Cameras>().Reorder(this);
        }
    }

    /// <summary>If set, it sees nothing but this node and what hangs below it, and no other camera sees those.</summary>
    public Node? Stage
    {
        get;
        set
        {
            field?.SeenOnlyBy = null;
            field = value;
            field?.SeenOnlyBy = this;
        }
    }

    /// <summary>A picture to draw into in place of the window.</summary>
    public Texture? Target
    {
        get => _target;
        set
        {
            _target = value;
            Loop.Current.Part<Cameras>().Reorder(this);
        }
    }

    internal List<ImageEffect> Effects { get; } = [];

    /// <summary>What the canvas draws into: the target, or a picture in between while there are effects to apply.</summary>
    public Texture? Surface { get; internal set; }

    [Authored] public Wipe Wipe { get; set; }
    [Authored] public Color Background { get; set; } = Color.Black;

    /// <summary>Points to the sun that lights what it sees: behind its left shoulder as long as it looks along z.</summary>
    public Vector3 Sun { get; set; } = Vector3.Normalize(new(-0.45f, 1, -0.62f));

    public float Width => _target?.Width ?? Screen.Width;
    public float Height => _target?.Height ?? Screen.Height;

    /// <summary>From the world to the camera, which looks along z.</summary>
    public Matrix4x4 View
    {
        get
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
            turn.Translation = Vector3.Transform(-(Vector3)Node.Position, turn);
            return turn;
        }
    }

    /// <summary>From the camera to clip space with x, y and depth from -1 to 1.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            float range = Far - Near;
            if (Orthographic)
            {
                return new(
                    Height / (Width * OrthoSize), 0, 0, 0,
                    0, 1 / OrthoSize, 0, 0,
                    0, 0, 2 / range, 0,
                    0, 0, -(Far + Near) / range, 1);
            }

            float zoom = 1 / HalfHeight(1);
            return new(
                zoom * Height / Width, 0, 0, 0,
                0, zoom, 0, 0,
                0, 0, (Far + Near) / range, 1,
                0, 0, -2 * Far * Near / range, 0);
        }
    }

    /// <summary>How far a point lies in front of the camera.</summary>
    public double Distance(Double3 point)
    {
        var away = point - Node.Position;
        var forward = Node.Forward;
        return away.X * forward.X + away.Y * forward.Y + away.Z * forward.Z;
    }

    /// <summary>x and y from 0 to 1 across the picture, z = distance in front of the camera.</summary>
    public Vector3 WorldToViewport(Double3 point)
    {
        var seen = Vector3.Transform((Vector3)(point - Node.Position), Quaternion.Conjugate(Node.Rotation));
        float half = HalfHeight(seen.Z);
        return half == 0
            ? new(0.5f, 0.5f, seen.Z)
            : new(0.5f + seen.X / (2 * half * Width / Height), 0.5f + seen.Y / (2 * half), seen.Z);
    }

    /// <summary>The point that shows at x and y, as far in front of the camera as z says.</summary>
    public Double3 ViewportToWorld(Vector3 place)
    {
        float half = HalfHeight(place.Z);
        var seen = new Vector3((place.X * 2 - 1) * half * Width / Height, (place.Y * 2 - 1) * half, place.Z);
        return Node.Position + (Double3)Vector3.Transform(seen, Node.Rotation);
    }

    public Vector3 WorldToScreen(Double3 point) => WorldToViewport(point) * new Vector3(Width, Height, 1);

    /// <summary>See <see cref="ViewportToWorld"/>; at depth 0 it is the camera's own place, or its plane when orthographic.</summary>
    public Double3 ScreenToWorld(Vector3 place) => ViewportToWorld(place / new Vector3(Width, Height, 1));

    public Ray ScreenRay(Vector2 place)
    {
        var near = ScreenToWorld(new(place, Near));
        var far = ScreenToWorld(new(place, Near + 1));
        return new(near, Vector3.Normalize((Vector3)(far - near)));
    }

    /// <summary>Draws at once, also when the camera isn't enabled.</summary>
    public void Render() => Loop.Current.Part<Cameras>().Draw(this);

    protected internal override void OnEnable() => Loop.Current.Part<Cameras>().Add(this);

    protected internal override void OnDisable() => Loop.Current.Part<Cameras>().All.Remove(this);

    private float HalfHeight(float distance) =>
        Orthographic ? OrthoSize : distance * MathF.Tan(float.DegreesToRadians(FieldOfView) / 2);
}
