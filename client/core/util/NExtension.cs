/*
 * Turns short texts into vectors, colours, lists and dictionaries, and some of these back into
 * text, through extension methods that keep no state. CellFormats does the parsing; the separator,
 * the reader for each piece and the treatment of empty pieces are chosen here. List readers such
 * as ToFs and ToIs share Values, which skips empty pieces, while ToV4 and ToD ask for strict ones.
 */
using System.Numerics;

namespace Client.Core;

/// <summary>Values as short texts, as tables, messages and stored records carry them: "1,2" and "1,2;3,4" and "a:1;b:2".</summary>
public static class NExtension
{
    public static TSVector2 ToV2(this string text) => CellFormats.ReadTSVector2(text);

    public static TSVector ToV3(this string text) => CellFormats.ReadTSVector(text);

    /// <summary>
    /// The pattern needs at least four numbers and ignores further ones: "1,2,3,4,5" gives (1, 2,
    /// 3, 4), and "1,2,3" throws.
    /// </summary>
    public static Vector4 ToV4(this string text) => CellFormats.ReadArray(text, ',', Pieces.Strict, CellFormats.ReadSingle) is [var x, var y, var z, var w, ..]
        ? new(x, y, z, w)
        : throw new FormatException($"\"{text}\" needs 4 numbers");

    public static Quaternion ToQ4(this string text) => text.ToV4().AsQuaternion();

    public static TSVector2[] ToV2s(this string text) => Values(text, ';', CellFormats.ReadTSVector2);

    public static FP[] ToF2(this string text)
    {
        var pair = text.ToV2();
        return [pair.x, pair.y];
    }

    /// <summary>
    /// Empty groups are dropped before ToF2 reads the rest as pairs: with ';' as split, "1,2;;3,4"
    /// gives [[1, 2], [3, 4]]. A comma as split would cut the pairs apart.
    /// </summary>
    public static FP[][] ToF2Array(this string text, char split) => [.. text.Split(split, StringSplitOptions.RemoveEmptyEntries).Select(ToF2)];

    public static FP[] ToFs(this string text, char split = ',') => Values(text, split, CellFormats.ReadFP);

    public static int[] ToIs(this string text, char split = ',') => Values(text, split, CellFormats.ReadInt32);

    public static List<int> ToListInt(this string text) => [.. text.ToIs()];

    public static string[] ToSs(this string text) => Values(text, ',', CellFormats.ReadString);

    public static Color ToColor4(this string text) => CellFormats.ReadColorWithAlpha(text);

    public static Color ToColor3(this string text) => CellFormats.ReadColor(text);

    public static bool[] ToBools(this string text) => Values(text, ';', CellFormats.ReadBoolean);

    /// <summary>
    /// Each value is cut at commas in turn, so "a:1,2;b:3" gives two texts for a and one for b.
    /// </summary>
    public static Dictionary<string, string[]> ToD(this string text) => CellFormats.ReadDictionary(
        text, Pieces.Strict, CellFormats.ReadString, static piece => CellFormats.ReadArray(piece, ',', Pieces.Strict, CellFormats.ReadString));

    public static string ToS(this TSVector2 value) => CellFormats.Text(value);

    public static string ToS(this TSVector value) => CellFormats.Text(value);

    public static string ToS(this IEnumerable<int>? values) => CellFormats.Text(values);

    public static string ToS<T>(this Dictionary<string, T[]> values) => CellFormats.Text(values);

    private static T[] Values<T>(string text, char split, CellParser<T> read) => CellFormats.ReadArray(text, split, Pieces.SkipEmpty, read);
}
