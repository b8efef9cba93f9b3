using System.Numerics;

namespace Engine;

/// <summary>Shows a picture of the interface by its name. An empty or unknown name shows nothing.</summary>
public sealed class Sprite : Widget
{
    private string _spriteName = "";
    private SpriteArt? _art;
    private string _felt = "";

    [Authored]
    public string SpriteName
    {
        get => _spriteName;
        set
        {
            if (value == _spriteName)
                return;

            _spriteName = value ?? "";
            _art = null;
        }
    }

    [Authored] public SpriteType Type { get; set; }

    /// <summary>From 0 to 1; only counts with <see cref="SpriteType.Filled"/>.</summary>
    [Authored] public float FillAmount { get; set; } = 1;

    [Authored] public FillDirection FillDirection { get; set; }

    /// <summary>Fills from the other end.</summary>
    [Authored] public bool FillInverted { get; set; }

    [Authored] public Flip Flip { get; set; }

    /// <summary>Only a simple sprite: as large as fits into the widget without changing its proportions.</summary>
    [Authored] public bool KeepsShape { get; set; }

    /// <summary>What the name stands for; null when there is no such sprite.</summary>
    public SpriteArt? Art
    {
        get
        {
            if (_spriteName.Length == 0 || _art != null && _felt == Felt)
                return _art;

            _felt = Felt;
            return _art = Sprites.Find(_spriteName, _felt);
        }
    }

    public override bool IsBlank => base.IsBlank || _spriteName.Length == 0 || Art is null && !Sprites.ShowMissing;

    public override void MakePixelPerfect()
    {
        base.MakePixelPerfect();
        if (Art is { } art && Type is SpriteType.Simple or SpriteType.Filled)
            Resize((int)MathF.Round(art.Size.X), (int)MathF.Round(art.Size.Y));
    }

    public override void Draw(ICanvas canvas)
    {
        if (Art is not { } art)
        {
            MissingSprite.Draw(canvas, this);
            return;
        }

        var area = VisibleArea;
        var quads = QuadBuilder.Start(Node).Mirror(area, Flip);
        switch (Type)
        {
            case SpriteType.Sliced when art.Border != Vector4.Zero:
                SpriteShapes.Slice(quads, area, art, FinalColor);
                break;
            case SpriteType.Tiled:
                SpriteShapes.Tile(quads, area, art, FinalColor);
                break;
            case SpriteType.Filled:
                SpriteShapes.Fill(quads, area, art, FinalColor, FillDirection, Math.Clamp(FillAmount, 0, 1), FillInverted);
                break;
            default:
                quads.Add(KeepsShape ? area.Fit(art.Size) : area, art.Uv with { Width = art.Uv.Width * VisibleShare }, FinalColor);
                break;
        }

        quads.Draw(canvas, art.Material);
    }
}
