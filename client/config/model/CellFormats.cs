using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Client.Config;

internal delegate T CellParser<out T>(ReadOnlySpan<char> cell);

/// <summary>How the text of a cell becomes a value of each type that a row may hold, and back.</summary>
internal static class CellFormats
{
    private static readonly Dictionary<Type, Delegate> Simple = new()
    {
        [typeof(string)] = (CellParser<string>)(cell => cell.ToString()),
        [typeof(int)] = (CellParser<int>)Int,
        [typeof(int?)] = (CellParser<int?>)(cell => Int(cell)),
        [typeof(byte)] = (CellParser<byte>)(cell => (byte)Math.Clamp(Int(cell), 0, 255)),
        [typeof(float)] = (CellParser<float>)Float,
        [typeof(FP)] = (CellParser<FP>)Fixed,
        [typeof(bool)] = (CellParser<bool>)(cell => cell is "1"),
        [typeof(TSVector2)] = (CellParser<TSVector2>)Vector2,
        [typeof(TSVector)] = (CellParser<TSVector>)Vector3,
        [typeof(Color)] = (CellParser<Color>)Colour,
        [typeof(NItemEquipData)] = (CellParser<NItemEquipData>)Wearer,
        [typeof(List<NRewardItemData>)] = (CellParser<List<NRewardItemData>>)(cell => NDataElement.ParseAward(cell)),
    };

    private static readonly ConcurrentDictionary<Format, Delegate> Known = new();

    public static CellParser<T> Parser<T>(string split = "", Pieces pieces = Pieces.SkipEmpty) =>
        (CellParser<T>)Known.GetOrAdd(new Format(typeof(T), split, pieces), Parser);

    /// <summary>Reads a text outside the columns of a row.</summary>
    public static T Read<T>(ReadOnlySpan<char> text, string split = "", Pieces pieces = Pieces.SkipEmpty) =>
        Parser<T>(split, pieces)(text);

    /// <summary>Writes a value so that a column with the same separators reads it again.</summary>
    public static string Text(object? value, string split = "") => value switch
    {
        null => "",
        bool flag => flag ? "1" : "0",
        TSVector2 v => $"{Text(v.x)},{Text(v.y)}",
        TSVector v => $"{Text(v.x)},{Text(v.y)},{Text(v.z)}",
        IDictionary map => string.Join(';', map.Keys.Cast<object>().Select(key => $"{Text(key)}:{Text(map[key], Rest(split))}")),
        string text => text,
        Array list => string.Join(Separator(list.GetType().GetElementType()!, split), list.Cast<object>().Select(item => Text(item, Rest(split)))),
        IEnumerable list => string.Join(',', list.Cast<object>().Select(static item => Text(item))),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    /// <summary>Reads the name or the number of a member, which becomes its number.</summary>
    public static CellParser<int> Member(Type enumeration)
    {
        var members = Enum.GetNames(enumeration).ToDictionary(name => name, name => (int)Enum.Parse(enumeration, name)).GetAlternateLookup<ReadOnlySpan<char>>();

        return cell =>
        {
            if (members.TryGetValue(cell, out var member))
                return member;

            return !cell.IsEmpty && char.IsAsciiDigit(cell[0]) && Enum.TryParse(enumeration, cell, out var value)
                ? (int)value
                : throw new FormatException($"\"{cell}\" is no {enumeration.Name}");
        };
    }

    private static Delegate Parser(Format format) => Parser(format.Type, format.Split, format.Pieces);

    private static Delegate Parser(Type type, string split, Pieces pieces)
    {
        if (Simple.TryGetValue(type, out var parser))
            return parser;

        if (type.IsEnum)
            return CellType.Of(type).Member(Member(type));

        if (type.IsArray)
        {
            var item = type.GetElementType()!;
            return CellType.Of(item).List(Parser(item, Rest(split), pieces), Separator(item, split), pieces);
        }

        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>))
        {
            var types = type.GetGenericArguments();
            return Make(nameof(Map), types, Parser(types[0], "", pieces), Parser(types[1], Rest(split), pieces), pieces);
        }

        throw new NotSupportedException($"A column can't hold {type}.");
    }

    private static char Separator(Type item, string split)
    {
        if (split.Length > 0)
            return split[0];

        bool plain = item.IsPrimitive || item.IsEnum || item == typeof(FP) || item == typeof(string);
        return plain ? ',' : ';';
    }

    private static string Rest(string split) => split.Length > 0 ? split[1..] : "";

    private static Delegate Make(string method, Type[] types, params object[] arguments) =>
        (Delegate)typeof(CellFormats).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(types).Invoke(null, arguments)!;

    private static int Int(ReadOnlySpan<char> cell) =>
        int.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new FormatException($"\"{cell}\" isn't a whole number");

    private static float Float(ReadOnlySpan<char> cell) =>
        float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value
            : throw new FormatException($"\"{cell}\" isn't a number");

    private static FP Fixed(ReadOnlySpan<char> cell) => FP.FromFloat(Float(cell));

    private static TSVector2 Vector2(ReadOnlySpan<char> cell)
    {
        var numbers = Numbers(cell, 2);
        return new TSVector2(numbers[0], numbers[1]);
    }

    private static TSVector Vector3(ReadOnlySpan<char> cell)
    {
        var numbers = Numbers(cell, 3);
        return new TSVector(numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>The first numbers of a cell; whatever follows them is left out.</summary>
    private static FP[] Numbers(ReadOnlySpan<char> cell, int count)
    {
        Span<Range> pieces = stackalloc Range[count + 1];
        var numbers = new FP[Math.Min(count, cell.Split(pieces, ','))];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = Fixed(cell[pieces[i]]);
        return Enough(numbers, count, cell);
    }

    private static NItemEquipData Wearer(ReadOnlySpan<char> cell)
    {
        var numbers = Enough(Read<int[]>(cell), 2, cell);
        return new NItemEquipData(numbers[0], numbers[1]);
    }

    /// <summary>Red, green, blue and perhaps alpha, each up to 255.</summary>
    private static Color Colour(ReadOnlySpan<char> cell)
    {
        var parts = Enough(Read<byte[]>(cell), 3, cell);
        return new Color(parts[0], parts[1], parts[2], parts.Length > 3 ? parts[3] : (byte)255);
    }

    private static T[] Enough<T>(T[] numbers, int count, ReadOnlySpan<char> cell) =>
        numbers.Length >= count ? numbers : throw new FormatException($"\"{cell}\" needs {count} numbers");

    private static CellParser<Dictionary<TKey, TValue>> Map<TKey, TValue>(
        CellParser<TKey> readKey, CellParser<TValue> readValue, Pieces pieces) where TKey : notnull => cell =>
    {
        var map = new Dictionary<TKey, TValue>();

        foreach (var range in cell.Split(';'))
        {
            var piece = cell[range];
            if (piece.IsEmpty && pieces != Pieces.Strict)
                continue;

            var colon = piece.IndexOf(':');
            if (colon < 0)
                throw new FormatException($"\"{piece}\" has no \":\"");

            if (!map.TryAdd(readKey(piece[..colon]), readValue(piece[(colon + 1)..])))
                throw new FormatException($"\"{piece[..colon]}\" stands there twice");
        }

        return map;
    };

    private sealed record Format(Type Type, string Split, Pieces Pieces);
}
