/*
 * Keeps each node's place relative to its parent and works out the world place only when asked.
 * Setters for world values convert to local ones, and a changed local value marks the node and
 * those below it as old through Moved. Reading Position or Matrix, or converting a point, runs
 * Settle, which brings the ancestors up to date first. Positions stay in doubles, while turns and
 * scales use floats, so the offset is handled apart from the matrix.
 */
using System.Numerics;

namespace Engine;

/// <summary>Left-handed: x right, y up, z forward; turns to the right are positive seen from above.</summary>
public sealed partial class Node
{
    private Double3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Double3 _worldPosition;
    private Matrix4x4 _worldMatrix = Matrix4x4.Identity;
    /// <summary>
    /// When this is true, it is true for every node below as well; Moved relies on that, and Settle
    /// keeps it by settling parents first.
    /// </summary>
    private bool _worldIsOld = true;

    public Double3 LocalPosition
    {
        get => _localPosition;
        set
        {
            // An equal value returns early, which spares the whole subtree from being worked out
            // again.
            if (_localPosition == value)
                return;

            _localPosition = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;

            _localRotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;

            _localScale = value;
            Moved();
        }
    }

    /// <summary>Turns in degrees about x, y and z; applied z first, then x, then y.</summary>
    public Vector3 LocalEuler
    {
        get => Angles.Of(_localRotation);
        set => LocalRotation = Angles.Rotation(value);
    }

    public Double3 Position
    {
        get
        {
            Settle();
            return _worldPosition;
        }
        set => LocalPosition = _parent is null ? value : _parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        // The right-hand factor applies first: the own turn, then the parent's. Scales play no
        // part here.
        get => _parent is null ? _localRotation : _parent.Rotation * _localRotation;
        set => LocalRotation = _parent is null ? value : Quaternion.Inverse(_parent.Rotation) * value;
    }

    public Vector3 Euler
    {
        get => Angles.Of(Rotation);
        set => Rotation = Angles.Rotation(value);
    }

    /// <summary>The product of all scales from the top to here.</summary>
    public Vector3 Scale => _parent is null ? _localScale : _parent.Scale * _localScale;

    /// <summary>
    /// Scale multiplies axis by axis and ignores turns, so under a parent scaled (2, 1, 1) a child
    /// turned 90 degrees about y still reports x as 2, though Matrix stretches its z.
    /// </summary>
    public WorldPlace World => new(Position, Rotation, Scale);

    /// <summary>From this node's space to the world, for row vectors.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        // The reference leads to the node's own field, so copy the matrix if it must outlast a
        // later move.
        get
        {
            Settle();
            return ref _worldMatrix;
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Double3 ToWorld(Double3 local)
    {
        Settle();
        // Only the turn and scale part is used; the offset comes from the double position, as the
        // matrix holds it rounded to float.
        ref readonly var m = ref _worldMatrix;
        return _worldPosition + new Double3(
            local.X * m.M11 + local.Y * m.M21 + local.Z * m.M31,
            local.X * m.M12 + local.Y * m.M22 + local.Z * m.M32,
            local.X * m.M13 + local.Y * m.M23 + local.Z * m.M33);
    }

    public Double3 ToLocal(Double3 world)
    {
        Settle();
        // Subtracting in doubles first keeps the difference exact enough for the later cast to
        // float, even far from the origin.
        var away = world - _worldPosition;
        var turn = _worldMatrix with { M41 = 0, M42 = 0, M43 = 0 };
        // Without turn or scale the offset is already local, and returning it here avoids the
        // cast.
        if (turn.IsIdentity)
            return away;

        // A scale of 0 on an axis leaves no inverse, and the result is then the zero point.
        return Matrix4x4.Invert(turn, out var back)
            ? Vector3.Transform((Vector3)away, back)
            : Double3.Zero;
    }

    /// <summary>Turns about one of the node's own axes.</summary>
    public void Rotate(Vector3 axis, float degrees) =>
        LocalRotation = _localRotation * Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(degrees));

    public void LookAt(Double3 point)
    {
        var to = (Vector3)(point - Position);
        // A point closer than about 0.000001 gives no usable direction, so the node keeps its
        // turn.
        if (to.LengthSquared() > 1e-12f)
            Rotation = Angles.Towards(to);
    }

    /// <summary>
    /// Expects the new parent to be set already, since each world value is converted against it.
    /// </summary>
    private void PutAt(WorldPlace place)
    {
        Position = place.Position;
        Rotation = place.Rotation;
        var parent = _parent?.Scale ?? Vector3.One;
        LocalScale = new(Part(place.Scale.X, parent.X), Part(place.Scale.Y, parent.Y), Part(place.Scale.Z, parent.Z));

        // A world scale of 6 under a parent's 2 gives 3; a parent's 0 gives 0 instead of a
        // division by zero.
        static float Part(float whole, float parent) => parent == 0 ? 0 : whole / parent;
    }

    private void Moved()
    {
        // Whatever hangs below an old place is old itself, so the walk can end there.
        if (_worldIsOld)
            return;

        _worldIsOld = true;
        foreach (var child in _children)
            child.Moved();
    }

    private void Settle()
    {
        if (!_worldIsOld)
            return;

        var local = Matrix4x4.CreateScale(_localScale);
        if (!_localRotation.IsIdentity)
            local *= Matrix4x4.CreateFromQuaternion(_localRotation);
        if (_parent is null)
        {
            _worldPosition = _localPosition;
            _worldMatrix = local;
        }
        else
        {
            // ToWorld settles the parent, so this must run before the parent's matrix is read
            // below.
            _worldPosition = _parent.ToWorld(_localPosition);
            _worldMatrix = local * (_parent._worldMatrix with { M41 = 0, M42 = 0, M43 = 0 });
        }

        _worldMatrix.Translation = (Vector3)_worldPosition;
        _worldIsOld = false;
    }
}
