using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the widgets below its node as one solid layer over or under other panels, fades them together and, with a
/// clip region, shows only what lies within. Scrolling moves its node and shifts <see cref="ClipOffset"/> the other way.
/// </summary>
[FoundAbove]
public sealed class Panel : Component, IClip, IFades
{
    private Surroundings _around;
    private Vector4 _clipRegion;
    private Vector2 _clipOffset;
    private bool _clipMoved;

    /// <summary>Panels of one queue are drawn from the lowest to the highest depth.</summary>
    [Authored] public int Depth { get; set; }

    [Authored] public int StartingRenderQueue { get; set; } = 3000;

    [Authored] public float Alpha { get; set; } = 1;

    public float FinalAlpha => Alpha * _around.AlphaAbove(this);

    /// <summary>Centre (x, y) and size (z, w) in the node's space; without a size nothing is cut off.</summary>
    [Authored]
    public Vector4 ClipRegion
    {
        get => _clipRegion;
        set
        {
            _clipMoved |= value != _clipRegion;
            _clipRegion = value;
        }
    }

    [Authored]
    public Vector2 ClipOffset
    {
        get => _clipOffset;
        set
        {
            _clipMoved |= value != _clipOffset;
            _clipOffset = value;
        }
    }

    public bool Clips => _clipRegion is { Z: > 0, W: > 0 };

    /// <summary>What stays visible, in the node's space.</summary>
    public Rect ClipArea => Rect.Around(new Vector2(_clipRegion.X, _clipRegion.Y) + _clipOffset, new(_clipRegion.Z, _clipRegion.W));

    /// <summary>Called before drawing when the clip region has moved over the content. It has one receiver.</summary>
    public Action<Panel>? OnClipMove { get; set; }

    /// <summary>The active widgets that this panel draws.</summary>
    public IEnumerable<Widget> Widgets => Node.GetAllBelow<Widget>().Where(w => w.Panel == this);

    public bool IsVisible(Double3 worldPoint)
    {
        var place = Node.ToLocal(worldPoint);
        return (!Clips || ClipArea.Contains(new((float)place.X, (float)place.Y)))
            && (_around.PanelOf(this)?.IsVisible(worldPoint) ?? true);
    }

    public Rect? Area(Camera camera)
    {
        if (!Clips)
            return null;

        var area = ClipArea;
        var low = camera.WorldToViewport(Node.ToWorld(new(area.X, area.Y, 0)));
        var high = camera.WorldToViewport(Node.ToWorld(new(area.Right, area.Top, 0)));
        return Rect.Between(new(low.X, low.Y), new(high.X, high.Y));
    }

    protected internal override void LateUpdate()
    {
        if (!_clipMoved)
            return;

        _clipMoved = false;
        OnClipMove?.Invoke(this);
    }
}
