/*
 * Turns a wrapped text into quads, with corners in the order lower left, upper left, upper right,
 * lower right; texture places and colours must follow it, four for each quad. Print walks the
 * text: codes change the style and the colour stack in mColors, while symbols and glyphs ask the
 * Pen for room and then go to PrintSymbol or PrintGlyph. When the Pen ends a line it calls Align,
 * so corners are final only then. Font, tint and alignment are static settings that must be set
 * before.
 */
using System.Numerics;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Bold text is printed once at each of these: x widens the slant, y moves the glyph.</summary>
    private static readonly Vector2[] mBoldOffset = [new(-0.5f, 0), new(0.5f, 0), new(0, -0.5f), new(0, 0.5f)];

    private static readonly Vector2[] NoOffset = [Vector2.Zero];

    private static Color s_c0;
    private static Color s_c1;

    /// <summary>Adds four corners for each glyph of a wrapped text, y down from 0, and a record for each symbol that is an object.</summary>
    public static void Print(string? text, List<Vector3> verts, List<Vector2>? uvs, List<Color>? cols, List<RichTextItem>? richItems)
    {
        if (string.IsNullOrEmpty(text))
            return;

        // The base that [-] can't take away, so mColors[^1] exists throughout the loop; Clear at
        // the end keeps it from piling up over calls.
        mColors.Add(Color.White);
        var pen = new Pen(verts, richItems);
        var style = default(TextStyle);
        var color = tint;
        var (gb, gt) = (tint * gradientBottom, tint * gradientTop);
        char prev = '\0';
        for (int i = 0; i < text.Length; i++)
        {
            char ch = text[i];
            if (ch == '\n')
            {
                pen.EndLine();
                prev = '\0';
                continue;
            }

            if (ch < ' ')
            {
                prev = ch;
                continue;
            }

            int afterTag = i;
            if (encoding && ch == '[' && ParseSymbol(text, ref afterTag, mColors, premultiply, ref style))
            {
                color = tint * mColors[^1];
                (gb, gt) = (gradientBottom * color, gradientTop * color);
                i = afterTag - 1;
                continue;
            }

            if (Symbols && GetSymbol(text, i, text.Length) is { } symbol)
            {
                // Room comes first, as it may end the line, which moves the pen and sets Extra
                // back to 0.
                if (!pen.MakeRoom(fontScale * symbol.advance))
                    break;

                PrintSymbol(symbol, ref pen, uvs, cols, color);
                i += symbol.length - 1;
                prev = '\0';
                continue;
            }

            if (GetGlyph(WholeCharacter(text, i), prev) is not { } placed)
                continue;
            if (!pen.MakeRoom(placed.advance))
                break;

            PrintGlyph(placed, ch, ref pen, uvs, cols, style, color, gb, gt);
            prev = ch;
        }

        // A stuck pen stands at the start of an empty line, and the lines before were aligned when
        // they ended.
        if (!pen.Stuck)
            pen.Finish();
        mColors.Clear();
    }

    /// <summary>Moves a finished line to where its alignment wants it, and down below symbols taller than the text.</summary>
    public static void Align(List<Vector3> verts, int indexOffset, float printedWidth, int richItemIndex, List<RichTextItem>? richItems, float addtionHeight)
    {
        float shift = 0;
        float free = rectWidth - printedWidth;
        if (alignment == Alignment.Center && free >= 0)
        {
            // With a width of 100 and 41 printed, free is 59 and odd, so 29.5 becomes 30 at a
            // scale of 1. A line that is too wide has free below 0 and isn't moved.
            shift = free * 0.5f;
            // Letters stay on whole units.
            if (((int)MathF.Round(free) & 1) != (rectWidth & 1))
                shift += 0.5f * fontScale;
        }
        else if (alignment == Alignment.Right && free >= 0)
        {
            shift = free;
        }

        // Corners count y upwards and records count it downwards, hence the opposite signs.
        for (int i = indexOffset; i < verts.Count; i++)
            verts[i] += new Vector3(shift, -addtionHeight, 0);
        for (int i = richItemIndex; i < richItems?.Count; i++)
        {
            var item = richItems[i];
            item.area = item.area with { X = item.area.X + shift, Y = item.area.Y + addtionHeight };
        }
    }

    private static void PrintSymbol(BMSymbol symbol, ref Pen pen, List<Vector2>? uvs, List<Color>? cols, Color color)
    {
        pen.Extra = MathF.Max(pen.Extra, symbol.height - fontSize);
        pen.RichItems?.Add(new()
        {
            area = new(pen.X + symbol.advance, pen.Y, symbol.width * fontScale, symbol.height * fontScale),
            scale = fontScale,
            sequence = symbol.sequence,
            spriteName = symbol.spriteName,
            baseLine = baseline,
            textLineHeight = finalLineHeight,
            type = symbol.type,
        });

        // The quad is made only when both lists are null or empty; the record above doesn't depend
        // on that.
        if (richTextPrefabs is not { Count: > 0 } && richTextEmotions is not { Count: > 0 })
        {
            // The upper right corner. At x 50 and y 0 and a scale of 1, a symbol of 20 by 16 with
            // offsets 0 and 2 spans (50, -18) to (70, -2).
            var high = new Vector2(pen.X + fontScale * (symbol.offsetX + symbol.width), -(pen.Y + fontScale * symbol.offsetY));
            var low = high - new Vector2(symbol.width, symbol.height) * fontScale;
            AddCorners(pen.Verts, low, high);
            var uv = symbol.uvRect;
            AddUvs(uvs, new(uv.X, uv.Y), new(uv.Right, uv.Top));
            AddColors(cols, symbolStyle == SymbolStyle.Colored ? color : Color.White with { A = color.A });
        }

        pen.X += finalSpacingX + fontScale * symbol.advance;
    }

    private static void PrintGlyph(
        GlyphInfo placed, char ch, ref Pen pen, List<Vector2>? uvs, List<Color>? cols, TextStyle style, Color color, Color gb, Color gt)
    {
        if (style.Script != Script.None)
        {
            // A font size of 20 at a scale of 1 moves subscript down by 8 and superscript up by 1,
            // after the glyph has shrunk to three quarters.
            float shift = fontScale * fontSize * (style.Script == Script.Sub ? -0.4f : 0.05f);
            placed.v0 = placed.v0 * 0.75f + new Vector2(0, shift);
            placed.v1 = placed.v1 * 0.75f + new Vector2(0, shift);
        }

        float start = pen.X;
        float advance = placed.advance + finalSpacingX;
        // The pen moves before anything is drawn, so a space that returns early still takes its
        // room, and PrintLine can reach from start to the new place.
        pen.X += style.Script == Script.None ? advance : advance * 0.75f;
        bool lined = style.Underline || style.Strike;
        if (ch == ' ' && !lined)
            return;

        var at = new Vector2(start, -pen.Y);
        var (low, high) = (at + placed.v0, at + placed.v1);
        var (u0, u1) = InTexture(placed);
        float sizePD = finalSize * pixelDensity;
        if (placed.channel is not (0 or 15))
        {
            s_c0 = s_c1 = InChannel(color, placed.channel);
        }
        else if (gradient)
        {
            // 1 stands for gt at the top of the line and 0 for gb: with sizePD 20 and a scale of
            // 1, a corner at -15 gets 0.25 and one at -5 gets 0.75.
            s_c0 = Color.Lerp(gb, gt, (sizePD + placed.v0.Y / fontScale) / sizePD);
            s_c1 = Color.Lerp(gb, gt, (sizePD + placed.v1.Y / fontScale) / sizePD);
        }
        else
        {
            s_c0 = s_c1 = color;
        }

        // A glyph 20 high has its lower corners moved 2 to the left and its upper ones 2 to the
        // right.
        float slant = style.Italic ? 0.1f * (high.Y - low.Y) : 0;
        foreach (var offset in style.Bold ? mBoldOffset : NoOffset)
        {
            var (a, b) = (offset.X, offset.Y);
            pen.Verts.Add(new(low.X - (a + slant), low.Y + b, 0));
            pen.Verts.Add(new(low.X + (a + slant), high.Y + b, 0));
            pen.Verts.Add(new(high.X + (a + slant), high.Y + b, 0));
            pen.Verts.Add(new(high.X - (a + slant), low.Y + b, 0));
            if (placed.rotatedUVs)
                AddRotatedUvs(uvs, u0, u1);
            else
                AddUvs(uvs, u0, u1);
            AddColors(cols, s_c0, s_c1);
        }

        if (lined)
            PrintLine(start, ch, ref pen, uvs, cols, style.Strike, color);
    }

    /// <summary>The line under or through a character, made of the middle of a dash.</summary>
    private static void PrintLine(float start, char ch, ref Pen pen, List<Vector2>? uvs, List<Color>? cols, bool strike, Color color)
    {
        if (GetGlyph(strike ? '-' : '_', ch) is not { } dash)
            return;

        AddCorners(pen.Verts, new(start, dash.v0.Y - pen.Y), new(pen.X, dash.v1.Y - pen.Y));
        var (u0, u1) = InTexture(dash);
        // All four corners take the dash's middle, so its ends aren't stretched along the line.
        var middle = (u0 + u1) / 2;
        AddUvs(uvs, middle, middle);
        var edge = strike ? new Color((byte)(color.R / 2), (byte)(color.G / 2), (byte)(color.B / 2), color.A) : color;
        // A strike through text of (200, 100, 50, 255) has a lower edge of (100, 50, 25, 191).
        AddColors(cols, edge with { A = (byte)(color.A * 3 / 4) }, color);
    }

    private static (Vector2 U0, Vector2 U1) InTexture(GlyphInfo placed)
    {
        if (bitmapFont is null)
            return (placed.u0, placed.u1);

        // Here glyph places are pixels from the top left of the font's area. If that area goes
        // from 0.5 to 1 both ways on a texture 256 wide and high, (64, 128) becomes (0.625, 0.75).
        var uv = bitmapFont.UvRect;
        var pixel = uv.Size / bitmapFont.TextureSize;
        return (new(uv.X + pixel.X * placed.u0.X, uv.Top - pixel.Y * placed.u0.Y), new(uv.X + pixel.X * placed.u1.X, uv.Top - pixel.Y * placed.u1.Y));
    }

    /// <summary>Tells the shader of a packed font in which channel the glyph lies.</summary>
    private static Color InChannel(Color color, int channel)
    {
        // With parts from 0 to 1, the marked channel ends at 0.51 or more and the others at 0.49
        // or less, so one value carries both the colour and the mark.
        var packed = (Vector4)color * 0.49f;
        switch (channel)
        {
            case 1: packed.Z += 0.51f; break;
            case 2: packed.Y += 0.51f; break;
            case 4: packed.X += 0.51f; break;
            case 8: packed.W += 0.51f; break;
        }

        return (Color)packed;
    }

    private static void AddCorners(List<Vector3> verts, Vector2 v0, Vector2 v1)
    {
        verts.Add(new(v0.X, v0.Y, 0));
        verts.Add(new(v0.X, v1.Y, 0));
        verts.Add(new(v1.X, v1.Y, 0));
        verts.Add(new(v1.X, v0.Y, 0));
    }

    private static void AddUvs(List<Vector2>? uvs, Vector2 u0, Vector2 u1)
    {
        uvs?.Add(u0);
        uvs?.Add(new(u0.X, u1.Y));
        uvs?.Add(u1);
        uvs?.Add(new(u1.X, u0.Y));
    }

    /// <summary>
    /// The second and fourth places are swapped against AddUvs, as the glyph lies turned in the
    /// texture.
    /// </summary>
    private static void AddRotatedUvs(List<Vector2>? uvs, Vector2 u0, Vector2 u1)
    {
        uvs?.Add(u0);
        uvs?.Add(new(u1.X, u0.Y));
        uvs?.Add(u1);
        uvs?.Add(new(u0.X, u1.Y));
    }

    private static void AddColors(List<Color>? cols, Color color) => AddColors(cols, color, color);

    private static void AddColors(List<Color>? cols, Color first, Color second)
    {
        cols?.Add(first);
        cols?.Add(second);
        cols?.Add(second);
        cols?.Add(first);
    }
}
