using System.Numerics;

namespace Engine;

/// <summary>The part of a node that can be touched, in the node's space.</summary>
public sealed class Hitbox : Component
{
    private Surroundings _around;

    [Authored] public Vector2 Center { get; set; }
    [Authored] public Vector2 Size { get; set; }

    /// <summary>Where it lies among the panel's widgets when its node has none; without it just under those that hang below it.</summary>
    [Authored] public int? Depth { get; set; }

    public Rect Area => Rect.Around(Center, Size);

    public Panel? Panel => _around.PanelOf(this);

    internal float AlphaAbove => _around.AlphaAbove(this);

    /// <summary>The point lies on it and isn't cut off by a panel.</summary>
    public bool Contains(Double3 worldPoint)
    {
        var local = Node.ToLocal(worldPoint);
        var place = new Vector2((float)local.X, (float)local.Y) * (Get<Button>()?.Shrinkage ?? Vector2.One);
        return Area.Contains(place) && (Panel?.IsVisible(worldPoint) ?? true);
    }

    public void FitTo(Widget widget)
    {
        var area = widget.Area;
        (Center, Size) = (area.Center, area.Size);
    }

    protected internal override void OnEnable()
    {
        // Whoever can be touched needs somebody who watches the fingers.
        Loop.Current.Part<PointerState>();
        Loop.Current.Part<Hitboxes>().Add(this);
    }

    protected internal override void OnDisable() => Loop.Current.Part<Hitboxes>().Remove(this);
}
