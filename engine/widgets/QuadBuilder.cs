/*
 * Moves a widget's corners through its node's matrix and hands them to the canvas in one call.
 * Start empties the shared buffer and takes the axes, Mirror may flip them, Add and AddCorner
 * append, and Draw submits. A chain must reach Draw before the next Start, which would discard its
 * corners.
 */
using System.Numerics;

namespace Engine;

/// <summary>Collects the rectangles of one widget and sends them to the canvas. One serves all, as widgets draw one after the other.</summary>
internal sealed class QuadBuilder
{
    private static readonly QuadBuilder Shared = new();

    private Vertex[] _corners = new Vertex[64];
    private int _count;
    private Vector3 _origin;
    private Vector3 _right;
    private Vector3 _up;

    public static QuadBuilder Start(Node node)
    {
        ref readonly var place = ref node.Matrix;
        Shared._count = 0;
        Shared._origin = place.Translation;
        Shared._right = new(place.M11, place.M12, place.M13);
        Shared._up = new(place.M21, place.M22, place.M23);
        return Shared;
    }

    /// <summary>Turns what is added from now on over within an area.</summary>
    public QuadBuilder Mirror(Rect area, Flip flip)
    {
        if (flip is Flip.Horizontal or Flip.Both)
        {
            // A place x lands on 2 * centre - x: in an area from 10 to 30, 10 lands on 30. The
            // origin moves first, while the axis still has its old sign.
            _origin += _right * (2 * area.Center.X);
            _right = -_right;
        }

        if (flip is Flip.Vertical or Flip.Both)
        {
            _origin += _up * (2 * area.Center.Y);
            _up = -_up;
        }

        return this;
    }

    public QuadBuilder Add(Rect area, Rect uv, Color color)
    {
        AddCorner(new(area.X, area.Y), new(uv.X, uv.Y), color);
        AddCorner(new(area.X, area.Top), new(uv.X, uv.Top), color);
        AddCorner(new(area.Right, area.Top), new(uv.Right, uv.Top), color);
        AddCorner(new(area.Right, area.Y), new(uv.Right, uv.Y), color);
        return this;
    }

    /// <summary>Four make a quad.</summary>
    public void AddCorner(Vector2 place, Vector2 uv, Color color)
    {
        if (_count == _corners.Length)
            Array.Resize(ref _corners, _count * 2);
        _corners[_count++] = new(_origin + _right * place.X + _up * place.Y, uv, color);
    }

    public void Draw(ICanvas canvas, Material material)
    {
        // Slots past _count may hold corners of earlier widgets, so only the filled part goes out.
        if (_count > 0)
            canvas.Quads(material, _corners.AsSpan(0, _count));
    }
}
