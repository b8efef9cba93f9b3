/*
 * Draws a text as quads from the glyph atlas, placed by the node's matrix. Each Draw builds the
 * corners anew in a list it keeps: Add runs once for the outline and once for the letters, and
 * both go to the canvas in one call.
 */
using System.Numerics;

namespace Engine;

/// <summary>A line of text that stands in the world, centred on its node and facing against the node's z.</summary>
public sealed class TextMesh : Renderer
{
    /// <summary>Letters are drawn at this size and scaled from there.</summary>
    private const int FontSize = 40;
    private const float OutlineWidth = 3;

    private static readonly Color Outline = new(0x23, 0x12, 0x1F);

    private readonly List<Vertex> _corners = [];

    [Authored] public string Text { get; set; } = "";
    [Authored] public Font Font { get; set; } = Fonts.Find("title");
    [Authored] public Color Color { get; set; } = Color.White;

    /// <summary>The height of a line in the node's own space.</summary>
    [Authored] public float Size { get; set; } = 0.5f;

    public override bool IsBlank => Text.Length == 0 || Color.A == 0;

    public override void Draw(ICanvas canvas)
    {
        _corners.Clear();
        // The outline goes in first so that the letters lie over it, and it takes the text's alpha
        // so that both fade together.
        Add(OutlineWidth, Outline.WithAlpha(Color.A / 255f));
        Add(0, Color);
        canvas.Quads(GlyphAtlas.Current.Material, System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_corners));
    }

    private void Add(float spread, Color color)
    {
        // The whole width must be known before the first letter is placed, or the line couldn't be
        // centred.
        float width = 0;
        foreach (var letter in Text.EnumerateRunes())
        {
            if (Font.Measure(letter.Value, FontSize, out var info))
                width += info.Advance;
        }

        float scale = Size / FontSize;
        // The pen starts half the width to the left, and the letters' base lies 14 units below the
        // node.
        float pen = -width / 2, below = -FontSize * 0.35f;
        foreach (var letter in Text.EnumerateRunes())
        {
            if (!Font.Draw(letter.Value, FontSize, FontStyle.Normal, spread, out var info))
                continue;

            var (box, uv) = (info.Vertices, info.Uv);
            // Top and bottom of the uv are swapped against the box.
            Corner(box.X, box.Y, uv.X, uv.Top);
            Corner(box.X, box.Top, uv.X, uv.Y);
            Corner(box.Right, box.Top, uv.Right, uv.Y);
            Corner(box.Right, box.Y, uv.Right, uv.Top);
            pen += info.Advance;
        }

        // Reads the pen as it stands, so a letter's corners must be added before the pen moves on.
        void Corner(float x, float y, float u, float v) =>
            _corners.Add(new(Vector3.Transform(new Vector3((pen + x) * scale, (below + y) * scale, 0), Node.Matrix), new(u, v), color));
    }
}
