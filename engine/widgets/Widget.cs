using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle of the interface that draws something. Sizes and places are in interface units. Disabling it hides
/// the widget itself, not what hangs below its node; its alpha fades both.
/// </summary>
public abstract class Widget : Drawable, IFades
{
    /// <summary>Shows a texture, tinted by the colour of the corners.</summary>
    public const string PlainShader = "Unlit/Transparent Colored";

    private int _width = 100;
    private int _height = 100;
    private Color _color = Color.White;
    private Surroundings _around;

    [Authored]
    public int Width
    {
        get => Size.Width;
        set => Resize(value, _height);
    }

    [Authored]
    public int Height
    {
        get => Size.Height;
        set => Resize(_width, value);
    }

    [Authored] public int MinWidth { get; set; }
    [Authored] public int MinHeight { get; set; }

    [Authored] public Pivot Pivot { get; set; } = Pivot.Center;

    /// <summary>Widgets of one panel are drawn from the lowest to the highest depth.</summary>
    [Authored] public int Depth { get; set; }

    [Authored]
    public Color Color
    {
        get => _color.WithAlpha(Alpha);
        set => (_color, Alpha) = (value, value.A / 255f);
    }

    [Authored] public float Alpha { get; set; } = 1;

    /// <summary>With the alpha of all widgets and panels above.</summary>
    public float FinalAlpha => Alpha * _around.AlphaAbove(this);

    public Panel? Panel => _around.PanelOf(this);

    /// <summary>The name of the nearest <see cref="Engine.Felt"/> above.</summary>
    protected string Felt => _around.FeltBelow(this);

    /// <summary>Keeps the hitbox on the same node as large as the widget.</summary>
    [Authored] public bool AutoResizeHitbox { get; set; }

    /// <summary>Laid over the colour by a button.</summary>
    internal Color Tint { get; set; } = Color.White;

    /// <summary>How much a bar leaves of it, from 0 to 1.</summary>
    internal float VisibleShare { get; set; } = 1;

    /// <summary>The rectangle that it covers, in its node's space.</summary>
    public Rect Area
    {
        get
        {
            var pivot = Pivot.Offset();
            var (width, height) = Size;
            return new(-pivot.X * width, -pivot.Y * height, width, height);
        }
    }

    public override int RenderQueue => Panel?.StartingRenderQueue ?? base.RenderQueue;

    public override bool IsBlank => FinalAlpha < 1 / 512f || VisibleShare <= 0 || Size is ( <= 0, _) or (_, <= 0);

    /// <summary>Width and height; a widget that takes its size from what it shows finds it out here.</summary>
    protected virtual (int Width, int Height) Size => (_width, _height);

    /// <summary>The colour as it shows.</summary>
    protected Color FinalColor => _color.WithAlpha(FinalAlpha) * Tint;

    /// <summary>What is left to see of the area, from the left.</summary>
    protected Rect VisibleArea
    {
        get
        {
            var area = Area;
            return area with { Width = area.Width * VisibleShare };
        }
    }

    /// <summary>The rectangle around all active widgets at and below a node, in that node's space or another one's.</summary>
    public static Rect Bounds(Node content, Node? space = null) => WidgetBounds.Of(content, space ?? content);

    public override DrawKey Key(Camera camera) =>
        Beside is null ? new(RenderQueue, Panel?.Depth ?? 0, Depth, 0, 0) : base.Key(camera);

    /// <summary>Takes the natural size of what it shows and moves to whole units.</summary>
    public virtual void MakePixelPerfect()
    {
        var place = Node.LocalPosition;
        Node.LocalPosition = new(Math.Round(place.X), Math.Round(place.Y), Math.Round(place.Z));
        Node.LocalScale = Vector3.One;
    }

    /// <summary>Shows changes that it can't know of, such as another font behind the same name.</summary>
    public virtual void Invalidate()
    {
    }

    public void FitHitbox() => Get<Hitbox>()?.FitTo(this);

    protected void Resize(int width, int height)
    {
        width = Math.Max(width, MinWidth);
        height = Math.Max(height, MinHeight);
        if (width == _width && height == _height)
            return;

        (_width, _height) = (width, height);
        if (AutoResizeHitbox)
            FitHitbox();
    }
}
