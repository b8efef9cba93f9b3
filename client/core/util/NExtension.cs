namespace Client.Core;

/// <summary>Values as short texts, as tables, messages and stored records carry them: "1,2" and "1,2;3,4" and "a:1;b:2".</summary>
public static class NExtension
{
    public static TSVector2 ToV2(this string text) => CellFormats.Read<TSVector2>(text);

    public static TSVector ToV3(this string text) => CellFormats.Read<TSVector>(text);

    public static TSVector2[] ToV2s(this string text) => CellFormats.Read<TSVector2[]>(text);

    public static FP[] ToFs(this string text, char split = ',') => CellFormats.Read<FP[]>(text, split.ToString());

    public static int[] ToIs(this string text, char split = ',') => CellFormats.Read<int[]>(text, split.ToString());

    public static bool[] ToBools(this string text) => CellFormats.Read<bool[]>(text, ";");

    public static Dictionary<string, string[]> ToD(this string text) => CellFormats.Read<Dictionary<string, string[]>>(text, "", Pieces.Strict);

    public static string ToS(this TSVector2 value) => CellFormats.Text(value);

    public static string ToS(this TSVector value) => CellFormats.Text(value);

    public static string ToS(this IEnumerable<int>? values) => CellFormats.Text(values);

    public static string ToS<T>(this Dictionary<string, T[]> values) => CellFormats.Text(values);
}
