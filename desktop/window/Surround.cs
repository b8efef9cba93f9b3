/*
 * Paints the felt over the whole window and a wooden rail on either side of the game's picture.
 * Draw sets up pixel coordinates, then has DrawSide lay out each side from the picture's edge
 * outwards, through Strip. GameWindow calls it before the game's step, in frames that aren't
 * paused.
 */
using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>The table that the game's picture lies on; it shows at the sides of a wide window.</summary>
internal static class Surround
{
    /// <summary>
    /// Sizes count in units, 960 to the window's height: at 1440 pixels high, a unit is 1.5 pixels.
    /// </summary>
    private const float Unit = 1 / 960f;
    private const float Rail = 44;
    private const float Square = 96;
    private const float Sights = 160;

    private static readonly Raylib_cs.Color Outline = new(0x23, 0x12, 0x1F);
    private static readonly Raylib_cs.Color FeltTop = new(0x17, 0x48, 0x51);
    private static readonly Raylib_cs.Color FeltBottom = new(0x0D, 0x2C, 0x35);
    private static readonly Raylib_cs.Color FeltSquare = new(0xFF, 0xF6, 0xE4, 8);
    private static readonly Raylib_cs.Color WoodLight = new(0x8A, 0x4B, 0x3C);
    private static readonly Raylib_cs.Color WoodDark = new(0x5F, 0x30, 0x2C);
    private static readonly Raylib_cs.Color Brass = new(0xF0, 0xB6, 0x50);

    /// <param name="left">Where the game's picture begins.</param>
    /// <param name="right">Where it ends.</param>
    public static void Draw(int width, int height, int left, int right)
    {
        if (left <= 0)
            return;

        Rlgl.Viewport(0, 0, width, height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, width, height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);

        Raylib.DrawRectangleGradientV(0, 0, width, height, FeltTop, FeltBottom);
        float unit = height * Unit;
        // A negative unit mirrors the left side, as the same offsets then run leftwards.
        DrawSide(left, -unit, left, height);
        DrawSide(right, unit, width - right, height);
        // Sends what is still batched while this projection and blending hold.
        Rlgl.DrawRenderBatchActive();
    }

    /// <param name="edge">Where the game's picture meets this side.</param>
    /// <param name="unit">An interface unit in pixels, away from the picture.</param>
    private static void DrawSide(float edge, float unit, float room, float height)
    {
        float size = MathF.Abs(unit), square = Square * size;
        for (int column = 0; column * square < room; column++)
        {
            // Odd columns begin one row lower and rows go by two, which makes a chequerboard.
            for (int row = column % 2; row * square < height; row += 2)
                Strip(edge + column * Square * unit, Square * unit, FeltSquare, row * square, square);
        }

        // Later strips cover earlier ones: the outline spans 0 to 50 units and the wood 3 to 47,
        // so 3 units of outline show at both edges.
        Strip(edge, (Rail + 6) * unit, Outline, 0, height);
        Strip(edge + 3 * unit, Rail * unit, WoodDark, 0, height);
        Strip(edge + 3 * unit, Rail * 0.7f * unit, WoodLight, 0, height);
        Strip(edge + 6 * unit, 3 * unit, Brass, 0, height);
        for (float y = Sights / 2 * size; y < height; y += Sights * size)
            Raylib.DrawPoly(new(edge + (3 + Rail / 2) * unit, y), 4, 8 * size, 0, Brass);
    }

    /// <summary>
    /// A negative width reaches leftwards: from 100 with -30 gives a rectangle at 70, 30 wide.
    /// </summary>
    private static void Strip(float from, float wide, Raylib_cs.Color color, float top, float height) =>
        Raylib.DrawRectangleV(new Vector2(MathF.Min(from, from + wide), top), new Vector2(MathF.Abs(wide), height), color);
}
