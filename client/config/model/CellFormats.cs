/*
 * Turns the text of table cells into typed values and, through Text, values into text again.
 * ReadInt32 and its like take a whole piece; ReadArray, ReadFirst and ReadDictionary cut a cell
 * and hand the pieces to a CellParser. Bad text is reported by FormatException, and in ReadArray
 * the Pieces mode decides whether it fails the cell, is skipped or counts as zero. Numbers are
 * parsed in the invariant culture, so the machine's settings don't matter.
 */
using System.Collections;
using System.Globalization;

namespace Client.Config;

/// <summary>
/// A parser has to report bad text by FormatException; ReadArray lets other exceptions through
/// whatever the mode.
/// </summary>
public delegate T CellParser<out T>(ReadOnlySpan<char> cell);

/// <summary>How the text of a cell becomes a value of each type that a row may hold, and back.</summary>
public static class CellFormats
{
    public static string ReadString(ReadOnlySpan<char> cell) => cell.ToString();

    /// <summary>
    /// Empty text and numbers beyond the range of int throw as well.
    /// </summary>
    public static int ReadInt32(ReadOnlySpan<char> cell) =>
        int.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new FormatException($"\"{cell}\" isn't a whole number");

    /// <summary>
    /// TryParse accepts "NaN" and turns "1e99" into infinity; the check for finite values refuses
    /// both.
    /// </summary>
    public static float ReadSingle(ReadOnlySpan<char> cell) =>
        float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value
            : throw new FormatException($"\"{cell}\" isn't a number");

    public static FP ReadFP(ReadOnlySpan<char> cell) => FP.FromFloat(ReadSingle(cell));

    /// <summary>
    /// Never throws: whatever isn't exactly "1", even "true" or an empty cell, is false.
    /// </summary>
    public static bool ReadBoolean(ReadOnlySpan<char> cell) => cell is "1";

    /// <summary>Reads the name or the number of a member.</summary>
    public static T ReadMember<T>(ReadOnlySpan<char> cell) where T : struct, Enum =>
        !cell.Contains(',') && Enum.TryParse(typeof(T), cell, out var member)
            ? (T)member
            : throw new FormatException($"\"{cell}\" is no {typeof(T).Name}: {string.Join(", ", Enum.GetNames<T>())}");

    public static TSVector2 ReadTSVector2(ReadOnlySpan<char> cell)
    {
        var numbers = ReadFirst(cell, 2, ReadFP);
        return new TSVector2(numbers[0], numbers[1]);
    }

    public static TSVector ReadTSVector(ReadOnlySpan<char> cell)
    {
        var numbers = ReadFirst(cell, 3, ReadFP);
        return new TSVector(numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>Red, green and blue, each up to 255.</summary>
    public static Color ReadColor(ReadOnlySpan<char> cell)
    {
        var shades = ReadShades(cell, 3);
        return new Color(shades[0], shades[1], shades[2]);
    }

    /// <summary>The same with alpha behind them.</summary>
    public static Color ReadColorWithAlpha(ReadOnlySpan<char> cell)
    {
        var shades = ReadShades(cell, 4);
        return new Color(shades[0], shades[1], shades[2], shades[3]);
    }

    public static NItemEquipData ReadNItemEquipData(ReadOnlySpan<char> cell)
    {
        var numbers = ReadFirst(cell, 2, ReadInt32);
        return new NItemEquipData(numbers[0], numbers[1]);
    }

    /// <summary>Rewards are all that rows have lists of; other values stand in arrays.</summary>
    public static List<NRewardItemData> ReadList(ReadOnlySpan<char> cell) => NDataElement.ParseAward(cell);

    /// <summary>
    /// BadIsZero is the one mode that makes a difference here; the others read alike.
    /// </summary>
    public static List<NRewardItemData> ReadList(ReadOnlySpan<char> cell, Pieces pieces) => NDataElement.ParseAward(cell, badIsZero: pieces == Pieces.BadIsZero);

    public static T[] ReadArray<T>(ReadOnlySpan<char> cell, char separator, Pieces pieces, CellParser<T> item)
    {
        // Drops a single separator at the end: "1,2," gives two pieces, while "1,2,," still ends
        // in an empty one.
        if (pieces == Pieces.StrictWithEnd && cell.EndsWith(separator))
            cell = cell[..^1];

        // The most values there can be; skipped pieces leave room at the end, which is cut off
        // below. An empty cell counts as one empty piece.
        var values = new T[cell.Count(separator) + 1];
        var count = 0;

        for (var more = true; more;)
        {
            int end = cell.IndexOf(separator);
            more = end >= 0;
            var piece = more ? cell[..end] : cell;
            cell = cell[(end + 1)..];
            // The test for emptiness holds for all three modes. In the others an empty piece goes
            // to the parser, which may refuse it.
            if (piece.IsEmpty && pieces is Pieces.SkipEmpty or Pieces.SkipBad or Pieces.SkipZero)
                continue;

            try
            {
                values[count] = item(piece);
                // A zero isn't counted, so the next value overwrites it: "3,0,x,5" gives 3 and 5
                // with SkipZero.
                if (pieces != Pieces.SkipZero || !EqualityComparer<T>.Default.Equals(values[count], default))
                    count++;
            }
            catch (FormatException) when (pieces is Pieces.SkipBad or Pieces.SkipZero) { }
            catch (FormatException) when (pieces == Pieces.BadIsZero)
            {
                // The slot was never written and holds the default, so later values keep their
                // places: "3,x,5" becomes 3, 0, 5.
                count++;
            }
        }

        return count == values.Length ? values : values[..count];
    }

    /// <summary>The first values of a cell; whatever follows them is left out.</summary>
    public static T[] ReadFirst<T>(ReadOnlySpan<char> cell, int count, CellParser<T> read, Pieces pieces = Pieces.Strict)
    {
        // The one range more than needed takes the whole remainder and so tells that there is one.
        // For "1,2,x" and a count of 2 the cell is cut to "1,2", and "x" is never parsed. The
        // count must be at least 1.
        Span<Range> parts = stackalloc Range[count + 1];
        var first = cell.Split(parts, ',') > count ? cell[..parts[count - 1].End] : cell;
        // The cut comes before any skipping, so a skipped piece isn't made up for by a later one,
        // and the cell fails.
        return Enough(ReadArray(first, ',', pieces, read), count, cell);
    }

    /// <summary>Reads "key:value;key:value".</summary>
    public static Dictionary<TKey, TValue> ReadDictionary<TKey, TValue>(
        ReadOnlySpan<char> cell, Pieces pieces, CellParser<TKey> readKey, CellParser<TValue> readValue) where TKey : notnull
    {
        var map = new Dictionary<TKey, TValue>();

        foreach (var range in cell.Split(';'))
        {
            var piece = cell[range];
            // Lets a cell end in ";". The mode matters for nothing else here: a bad key or value
            // throws in each.
            if (piece.IsEmpty && pieces != Pieces.Strict)
                continue;

            var colon = piece.IndexOf(':');
            if (colon < 0)
                throw new FormatException($"\"{piece}\" has no \":\"");

            // What follows a second ":" is left out.
            var value = piece[(colon + 1)..];
            if (value.IndexOf(':') is >= 0 and var end)
                value = value[..end];

            // Parsed keys are compared, not their text: with whole numbers, "1:2;01:3" is a
            // duplicate.
            if (!map.TryAdd(readKey(piece[..colon]), readValue(value)))
                throw new FormatException($"\"{piece[..colon]}\" stands there twice");
        }

        return map;
    }

    /// <summary>Writes a value so that it can be read again.</summary>
    /// <param name="split">What stands between the pieces of an array, then between those of its pieces; without it, commas.</param>
    public static string Text(object? value, string split = "") => value switch
    {
        null => "",
        bool flag => flag ? "1" : "0",
        TSVector2 v => $"{Text(v.x)},{Text(v.y)}",
        TSVector v => $"{Text(v.x)},{Text(v.y)},{Text(v.z)}",
        IDictionary map => string.Join(';', map.Keys.Cast<object>().Select(key => $"{Text(key)}:{Text(map[key], split)}")),
        string text => text,
        Array list => string.Join(split.Length > 0 ? split[0] : ',', list.Cast<object>().Select(item => Text(item, Rest(split)))),
        IEnumerable list => string.Join(',', list.Cast<object>().Select(static item => Text(item))),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    private static string Rest(string split) => split.Length > 0 ? split[1..] : "";

    /// <summary>
    /// Rounds and clamps before the cast, which couldn't hold 300; that becomes 255, and -5 becomes
    /// 0. Unlike in ReadFirst, surplus pieces are parsed too, so a bad one fails the cell.
    /// </summary>
    private static byte[] ReadShades(ReadOnlySpan<char> cell, int count) =>
        Enough(ReadArray(cell, ',', Pieces.SkipEmpty, static piece => (byte)Math.Clamp(MathF.Round(ReadSingle(piece)), 0, 255)), count, cell);

    private static T[] Enough<T>(T[] numbers, int count, ReadOnlySpan<char> cell) =>
        numbers.Length >= count ? numbers : throw new FormatException($"\"{cell}\" needs {count} numbers");
}
