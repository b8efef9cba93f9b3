namespace Client.Features;

/// <summary>A part of the map's pages. Drags that begin on it turn the page.</summary>
public class MapDrag : Component
{
    private float? touchPos;

    internal void OnDragStart() => touchPos ??= Pointer.Touch?.Position.X;

    internal void OnDragEnd()
    {
        if (touchPos is { } start && Pointer.Touch is { } touch)
            Node.GetAbove<NTreeRoot>()?.Push("_mapMove", start - touch.Position.X);
        touchPos = null;
    }
}
