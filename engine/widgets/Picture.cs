using System.Numerics;

namespace Engine;

/// <summary>Shows a whole texture, or a part of it. Without one it shows nothing.</summary>
public sealed class Picture : Widget
{
    private Material _material = new(PlainShader);

    [Authored]
    public Texture? Texture
    {
        get;
        set => _material.MainTexture = field = value;
    }

    /// <summary>The part of the texture that shows.</summary>
    [Authored] public Rect UvRect { get; set; } = Rect.One;

    [Authored] public PictureMode Mode { get; set; }

    [Authored]
    public Shader Shader
    {
        get => _material.Shader;
        set => _material.Shader = value;
    }

    /// <summary>This picture's own; it shows the picture's texture whatever it brings along.</summary>
    public Material Material
    {
        get => _material;
        set
        {
            value.MainTexture = Texture;
            _material = value;
        }
    }

    public override bool IsBlank => base.IsBlank || Texture is null;

    public override void MakePixelPerfect()
    {
        base.MakePixelPerfect();
        if (Texture is { } texture)
            Resize(texture.Width, texture.Height);
    }

    public override void Draw(ICanvas canvas)
    {
        var area = Area;
        var quads = QuadBuilder.Start(Node);
        if (Mode == PictureMode.Fragment)
            AddHexagon(quads, area);
        else
            quads.Mirror(area, (Flip)Mode).Add(area, UvRect, FinalColor);
        quads.Draw(canvas, _material);
    }

    private void AddHexagon(QuadBuilder quads, Rect area)
    {
        float cut = MathF.Min(area.Width / 4, area.Height);
        var color = FinalColor;
        // Two quads side by side, each with one slanted edge.
        ReadOnlySpan<Vector2> corners =
        [
            new(area.X, area.Y), new(area.X, area.Top - cut), new(area.X + cut, area.Top), new(area.Right - cut, area.Y),
            new(area.Right - cut, area.Y), new(area.X + cut, area.Top), new(area.Right, area.Top), new(area.Right, area.Y + cut),
        ];
        foreach (var corner in corners)
        {
            var share = (corner - new Vector2(area.X, area.Y)) / area.Size;
            quads.AddCorner(corner, new Vector2(UvRect.X, UvRect.Y) + share * UvRect.Size, color);
        }
    }
}
