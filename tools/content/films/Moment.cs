/*
 * Freezes a film's recipe at one time, so that code which knows only plain recipes can paint it.
 * Of copies a line, turns each value into plain text through Value, and does the same for the
 * children. A line outside its show range gives null, and its parent then drops it with all below
 * it.
 */
using System.Globalization;

namespace Content;

/// <summary>A film's recipe as it stands at one moment: a picture's.</summary>
public static class Moment
{
    /// <summary>The line with all below it that shows then, or null.</summary>
    public static Line? Of(Line line, float time)
    {
        if (line.Values.TryGetValue("show", out var shown))
        {
            var moments = line.Numbers(shown);
            // The range is half open: with 2 and 5 the line shows at 2 and is gone at 5. Numbers
            // between the first and last don't matter.
            if (time < moments[0] || time >= moments[^1])
                return null;
        }

        var values = line.Values.Where(pair => pair.Key != "show").ToDictionary(pair => pair.Key, pair => Value(line, pair.Value, time));
        var then = new Line(line.File, line.Number, line.Words, values);
        then.Add(line.Children.Select(child => Of(child, time)).OfType<Line>());
        return then;
    }

    /// <summary>
    /// At 2.75, Run@2/0.5 becomes Run:0.5, as the remainder starts the clip again after each full
    /// turn.
    /// </summary>
    private static string Value(Line line, string text, float time)
    {
        // Run@2/0.5 is a clip that began at 2 and takes half a second.
        if (text.Contains('@') && text.Split('@', '/') is [var clip, var begin, var seconds])
            return string.Create(CultureInfo.InvariantCulture, $"{clip}:{(time - line.ToNumber(begin)) / line.ToNumber(seconds) % 1}");

        // Keys are time:numbers, parted by semicolons. At 1, "0:1,2;4:3,6" gives 1.5,3, a quarter
        // of the way.
        return text.Contains(';') ? Between(line, [.. text.Split(';').Select(key => key.Split(':'))], time) : text;
    }

    private static string Between(Line line, string[][] keys, float time)
    {
        var next = Array.FindIndex(keys, key => line.ToNumber(key[0]) > time);
        // Before the first key and from the last one on, the nearest key's text holds unchanged.
        if (next <= 0)
            return keys[next < 0 ? ^1 : 0][1];

        var (start, end) = (line.ToNumber(keys[next - 1][0]), line.ToNumber(keys[next][0]));
        var numbers = line.Numbers(keys[next - 1][1]).Zip(line.Numbers(keys[next][1]), (a, b) => a + (b - a) * (time - start) / (end - start));
        return string.Join(',', numbers.Select(number => number.ToString(CultureInfo.InvariantCulture)));
    }
}
