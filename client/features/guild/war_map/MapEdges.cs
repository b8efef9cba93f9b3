using System.Numerics;

namespace Client.Features;

/// <summary>Keeps the guild war's map over the whole screen, however it is moved.</summary>
internal static class MapEdges
{
    /// <summary>The map's corners may end up this part of the screen outside it.</summary>
    private static readonly Vector3 TopLeft = new(-0.01f, 1.01f, 0), BottomRight = new(1.01f, -0.01f, 0), Middle = new(0.5f, 0.5f, 0);

    /// <summary>How far the map has to move for a point on it to come to the middle of the screen, or as close as it can.</summary>
    public static Double3 Offset(Double3 center, Node topLeftAnchor, Node bottomRightAnchor)
    {
        if (Camera.Main is not { } camera)
        {
            Log.Error("The map can't be moved without a camera.");
            return default;
        }

        var way = camera.ViewportToWorld(Middle) - center;
        var topLeft = camera.WorldToViewport(topLeftAnchor.Position + way);
        var bottomRight = camera.WorldToViewport(bottomRightAnchor.Position + way);
        var (x, y) = (way.X, way.Y);
        if (topLeft.X > 0)
            x = camera.ViewportToWorld(TopLeft).X - topLeftAnchor.Position.X;
        if (topLeft.Y < 1)
            y = camera.ViewportToWorld(TopLeft).Y - topLeftAnchor.Position.Y;
        if (bottomRight.X < 1)
            x = camera.ViewportToWorld(BottomRight).X - bottomRightAnchor.Position.X;
        if (bottomRight.Y > 0)
            y = camera.ViewportToWorld(BottomRight).Y - bottomRightAnchor.Position.Y;
        return new(x, y, 0);
    }

    /// <summary>What is left of a step once the ways are taken out that would uncover an edge.</summary>
    public static Double3 Allowed(Double3 step, Node topLeftAnchor, Node bottomRightAnchor)
    {
        if (Camera.Main is not { } camera)
            return default;

        var topLeft = camera.WorldToViewport(topLeftAnchor.Position + step);
        var bottomRight = camera.WorldToViewport(bottomRightAnchor.Position + step);
        return new(topLeft.X > 0 || bottomRight.X < 1 ? 0 : step.X, topLeft.Y < 1 || bottomRight.Y > 0 ? 0 : step.Y, 0);
    }
}
