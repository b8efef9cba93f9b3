using System.Numerics;

namespace Engine;

public partial class Label
{
    public override void Draw(ICanvas canvas)
    {
        Settle();
        var glyphs = GlyphAtlas.Current;
        _mesh ??= new();
        // A full glyph texture starts anew in the middle of a text; the second attempt then finds room.
        for (int attempt = 0; attempt < 2 && _mesh.GlyphVersion != glyphs.Version; attempt++)
            Print(_mesh, glyphs);

        var quads = QuadBuilder.Start(Node);
        var effect = Color.White.WithAlpha(FinalAlpha);
        var text = FinalColor;
        var (places, uvs, colors) = (_mesh.Places, _mesh.Uvs, _mesh.Colors);
        for (int i = 0; i < places.Count; i++)
            quads.AddCorner(new(places[i].X, places[i].Y), uvs[i], colors[i] * (i < _mesh.EffectEnd ? effect : text));
        quads.Draw(canvas, BitmapFont?.Material ?? glyphs.Material);
    }

    private void Print(LabelMesh mesh, GlyphAtlas glyphs)
    {
        mesh.Clear();
        mesh.GlyphVersion = glyphs.Version;
        Prepare(PrintedFontSize);
        if (Effect != LabelEffect.None)
            PrintEffect(mesh);
        mesh.EffectEnd = mesh.Places.Count;
        QuillRichText.Print(ProcessedText, mesh.Places, mesh.Uvs, mesh.Colors, null);
        MoveByOffset(mesh.Places, 0);
    }

    private void PrintEffect(LabelMesh mesh)
    {
        var reach = EffectDistance;
        if (Effect == LabelEffect.Outline)
            QuillRichText.spread = MathF.Abs(reach.X);
        QuillRichText.Print(ProcessedText, mesh.Places, mesh.Uvs, mesh.Colors, null);
        QuillRichText.spread = 0;

        var colors = mesh.Colors;
        for (int i = 0; i < colors.Count; i++)
            colors[i] = EffectColor with { A = (byte)(EffectColor.A * colors[i].A / 255) };
        if (Effect == LabelEffect.Shadow)
            Move(mesh, new(reach.X, -reach.Y));
        else if (reach.Y > reach.X)
            mesh.Repeat(0, new(0, reach.X - reach.Y));
    }

    private static void Move(LabelMesh mesh, Vector2 by)
    {
        for (int i = 0; i < mesh.Places.Count; i++)
            mesh.Places[i] += new Vector3(by, 0);
    }

    /// <summary>From the text's upper left corner to the node.</summary>
    protected Vector2 Offset()
    {
        var pivot = Pivot.Offset();
        return new(MathF.Round(-base.Size.Width * pivot.X), MathF.Round(Rise(1 - pivot.Y)));
    }

    /// <summary>How high above the node the first line begins.</summary>
    /// <param name="share">0 for a text that hangs from the node, 1 for one that stands on it.</param>
    protected virtual float Rise(float share)
    {
        float rise = MathF.Max(_printedSize.Y - SpacingY, PrintedFontSize) * share;
        // In the middle the eye looks at capitals, not at the line.
        return share == 0.5f && BitmapFont is null ? rise - (Font?.CapitalLift ?? 0) * PrintedFontSize : rise;
    }
}
