/*
 * Finds the places for a caret and picks the one nearest to a position. PrintCharacterPositions
 * lays the text out with a Pen and adds to both lists in step; GetClosestCharacter gives the index
 * of a point, and the entry of the other list at that index leads to the character. The points of
 * a line get their alignment only when the pen ends that line or finishes.
 */
using System.Numerics;

namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Adds a point at each place where a caret can stand, and the index of the character behind it.</summary>
    public static void PrintCharacterPositions(string? text, List<Vector3> verts, List<int> indices)
    {
        if (string.IsNullOrEmpty(text))
            text = " ";

        float half = fontScale * fontSize * 0.5f;
        var pen = new Pen(verts, null);
        char prev = '\0';
        for (int i = 0; i < text.Length; i++)
        {
            char ch = text[i];
            Add(pen, i);
            if (ch == '\n')
            {
                pen.EndLine();
                prev = '\0';
                continue;
            }

            if (!TakesRoom(text, ref i, ref prev, out float width, out var symbol))
                continue;

            if (MathF.Round(pen.X + width + finalSpacingX) > rectWidth)
            {
                if (pen.X == 0)
                    return;

                pen.EndLine();
            }

            pen.X += width + finalSpacingX;
            int first = i;
            prev = ch;
            if (symbol != null)
            {
                pen.Extra = MathF.Max(pen.Extra, symbol.height - fontSize);
                i += symbol.length - 1;
                prev = '\0';
            }

            // For a symbol of three characters at 4 this point gets 5, and the loop goes on at 7.
            Add(pen, first + 1);
        }

        pen.Finish();

        void Add(in Pen at, int index)
        {
            verts.Add(new(at.X, -at.Y - half, 0));
            indices.Add(index);
        }
    }

    /// <summary>The index of the point nearest to a place; the row counts before the column.</summary>
    public static int GetClosestCharacter(List<Vector3> verts, Vector2 pos)
    {
        int best = 0;
        var least = (Row: float.MaxValue, Column: float.MaxValue);
        for (int i = 0; i < verts.Count; i++)
        {
            var distance = (Row: MathF.Abs(pos.Y - verts[i].Y), Column: MathF.Abs(pos.X - verts[i].X));
            // All points of a line share one height, so equal rows can be compared exactly. Of
            // equally near points the first wins, and an empty list gives 0.
            if (distance.Row < least.Row || distance.Row == least.Row && distance.Column < least.Column)
                (best, least) = (i, distance);
        }

        return best;
    }
}
