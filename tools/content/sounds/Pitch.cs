namespace Content;

/// <summary>Notes such as <c>f#4</c>, or a number of swings a second.</summary>
public static class Pitch
{
    private const string Names = "c d ef g a b";

    public static float Of(string text, Line line)
    {
        var step = text.Length > 1 ? Names.IndexOf(text[0]) : -1;
        if (step < 0 || text[0] == ' ')
            return line.ToNumber(text);

        var sharp = text[1] == '#' ? 1 : text[1] == 'b' && text.Length > 2 ? -1 : 0;
        return OfStep(step + sharp + 12 * (int)line.ToNumber(text[(sharp == 0 ? 1 : 2)..]));
    }

    /// <summary>Half steps counted from the c of octave 0.</summary>
    private static float OfStep(float step) => 440 * MathF.Pow(2, (step - 57) / 12);
}
