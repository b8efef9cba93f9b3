/*
 * Turns a word of a template into an object of the type that a member wants. Parse tries its ways
 * in a fixed order: the table of readers, enumerations, callbacks, arrays and lists, references,
 * records in braces, and last the type's own Parse method. Lists and records call Parse again for
 * their parts and hand on the same resolve, so they can be nested. Text that doesn't fit ends in a
 * FormatException, which carries the message for whoever reads the template.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Reads the values that templates write.</summary>
public static class Values
{
    /// <summary>
    /// Looked up before all other ways, so a reader that is added here also wins over the handling
    /// of enumerations, lists or records. Adding one for a type that has one replaces it.
    /// </summary>
    private static readonly Dictionary<Type, Func<string, object?>> Readers = new()
    {
        [typeof(string)] = Words.Unquote,
        [typeof(object)] = Words.Unquote,
        [typeof(bool)] = static s => bool.TryParse(s, out bool b) ? b : throw new FormatException($"'{s}' is neither true nor false"),
        [typeof(Color)] = static s => Color.Parse(s),
        [typeof(Vector2)] = static s => Vector(s, 2).AsVector2(),
        [typeof(Vector3)] = static s => Vector(s, 3).AsVector3(),
        [typeof(Vector4)] = static s => Vector(s, 4),
        [typeof(Double3)] = static s => (Double3)Vector(s, 3).AsVector3(),
        [typeof(Rect)] = static s => Area(Vector(s, 4)),
        [typeof(Curve)] = static s => new Curve([.. Elements(s).Select(Key).Select(k => (k.Time, Vector(k.Value, 1).X))]),
        [typeof(Texture)] = static s => Texture.Load(s),
        [typeof(AudioClip)] = static s => AudioClip.Load(s),
        [typeof(Font)] = static s => Fonts.Find(Words.Unquote(s)),
        [typeof(Shader)] = static s => Shaders.Find(Words.Unquote(s)),
    };

    /// <summary>Tells how to read a type that can't parse itself.</summary>
    public static void Add<T>(Func<string, T> read) => Readers[typeof(T)] = s => read(s);

    /// <param name="resolve">Answers what a word means when a node, component or operation is wanted.</param>
    internal static object? Parse(Type type, string text, Func<Type, string, object>? resolve)
    {
        // The table and the checks below know only the plain type: an int? is read as an int.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (Readers.TryGetValue(type, out var read))
            return read(text);
        if (type.IsEnum)
            return Enumerated(type, text) ?? throw new FormatException($"'{text}' isn't one of {string.Join(", ", Enum.GetNames(type))}");
        if (type == typeof(CallbackList))
            return Calls(text, resolve!);
        // An array can't grow, so its elements are counted first; Fill then cuts the same text in
        // the same way.
        if (type.IsArray)
            return Fill(Array.CreateInstance(type.GetElementType()!, Elements(text).Count), type.GetElementType()!, text, resolve);
        if (NodeCopy.IsList(type))
            return Fill((IList)Activator.CreateInstance(type)!, type.GenericTypeArguments[0], text, resolve);
        // Nodes, components and interfaces have no text form of their own, so resolve must be
        // given wherever such a type can turn up, also deep within a list or record.
        if (IsReference(type))
            return resolve!(type, text);
        if (text is ['{', .., '}'] && NodeCopy.IsRecord(type))
            return Record(type, text[1..^1], resolve);

        // Numbers such as int and float end up here.
        return Parsable(type, text);
    }

    /// <summary>
    /// Interfaces count as references, except those of collections.
    /// </summary>
    internal static bool IsReference(Type type) =>
        type == typeof(Node) || typeof(Component).IsAssignableFrom(type) || type.IsInterface && !typeof(IEnumerable).IsAssignableFrom(type);

    /// <summary>The value of an enumeration by its name, number, or the one name that starts or ends so.</summary>
    internal static object? Enumerated(Type type, string text, bool exact = false)
    {
        // This also takes numbers, even ones that no name has. With exact, text that starts with a
        // digit is refused; text[0] exists, because empty text doesn't parse.
        if (Enum.TryParse(type, text, ignoreCase: true, out var value) && (!exact || !char.IsDigit(text[0])))
            return value;

        // For Alignment, "cent" finds Center, but "r" fits both Center and Right and so gives
        // null.
        var like = exact ? [] : Enum.GetNames(type).Where(n =>
            n.StartsWith(text, StringComparison.OrdinalIgnoreCase) || n.EndsWith(text, StringComparison.OrdinalIgnoreCase)).ToArray();
        return like.Length == 1 ? Enum.Parse(type, like[0]) : null;
    }

    /// <summary>Numbers with commas between them; one alone counts for all.</summary>
    internal static bool TryVector(ReadOnlySpan<char> text, out Vector4 value, out int count)
    {
        value = default;
        count = 0;
        foreach (var part in text.Split(','))
        {
            // The count is checked first, as a fifth number would have no place in the vector. On
            // false, value and count keep what was read so far: "1,2,x" leaves a count of 2.
            if (count == 4 || !float.TryParse(text[part], NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
                return false;

            value[count++] = number;
        }

        return count > 0;
    }

    /// <summary>"time:value", where the value may have several numbers.</summary>
    internal static (float Time, string Value) Key(string text) =>
        text.Split(':') is [var time, var value] && float.TryParse(time, CultureInfo.InvariantCulture, out float t)
            ? (t, value)
            : throw new FormatException($"'{text}' isn't time:value");

    /// <summary>
    /// Text without brackets is a list of one, so "a" and "[a]" mean the same, while "[]" has no
    /// elements.
    /// </summary>
    private static List<string> Elements(string text) => text is ['[', .., ']'] ? Words.Split(text.AsSpan(1, text.Length - 2)) : [text];

    private static Rect Area(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Refuses more numbers than size. For size 3, "2" gives 2,2,2, and "1,2" leaves the third at
    /// 0.
    /// </summary>
    private static Vector4 Vector(string text, int size)
    {
        if (!TryVector(text, out var value, out int count) || count > size)
            throw new FormatException($"'{text}' isn't {(size == 1 ? "a number" : $"{size} numbers like {string.Join(',', Enumerable.Range(1, size))}")}");

        return count == 1 ? new(value.X) : value;
    }

    /// <summary>
    /// Arrays are filled by index, because their Add throws; other lists grow. An element may be a
    /// list itself: "[[1 2] [3]]" has the two elements "[1 2]" and "[3]".
    /// </summary>
    private static IList Fill(IList list, Type type, string text, Func<Type, string, object>? resolve)
    {
        int i = 0;
        foreach (var element in Elements(text))
        {
            var value = Parse(type, element, resolve);
            if (list.IsFixedSize)
                list[i++] = value;
            else
                list.Add(value);
        }

        return list;
    }

    /// <summary>
    /// Asks resolve for a Delegate for each operation, in the order they are written; anything else
    /// it returns fails at the cast.
    /// </summary>
    private static CallbackList Calls(string text, Func<Type, string, object> resolve)
    {
        var calls = new CallbackList();
        foreach (var operation in Elements(text))
            calls.Add((Delegate)resolve(typeof(Delegate), operation));
        return calls;
    }

    /// <summary>
    /// Gets the text without its outer braces: "x=1 y=2" sets x and y. What isn't named stays as
    /// the constructor left it, and that constructor needs no parameters but may be private.
    /// </summary>
    private static object Record(Type type, string text, Func<Type, string, object>? resolve)
    {
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var word in Words.Split(text))
        {
            var (name, value) = Words.Pair(word);
            var member = name is null ? null : Members.Of(type).Find(name);
            if (member is null)
                throw new FormatException($"'{word}' isn't a property of {type.Name} with its value");

            member.Set(record, Parse(member.Type, value, resolve));
        }

        return record;
    }

    /// <summary>
    /// Finds a public Parse by reflection and reads with the invariant culture, so that 1.5 means
    /// the same on every machine.
    /// </summary>
    private static object Parsable(Type type, string text)
    {
        var parse = type.GetMethod("Parse", [typeof(string), typeof(IFormatProvider)])
            ?? throw new FormatException($"templates can't write a {type.Name}");
        try
        {
            return parse.Invoke(null, [text, CultureInfo.InvariantCulture])!;
        }
        catch (System.Reflection.TargetInvocationException e) when (e.InnerException is FormatException or OverflowException)
        {
            // Invoke wraps what Parse throws. Unwrapped here, "300" for a byte is reported like
            // any other text that can't be read.
            throw new FormatException($"'{text}' can't be read as {type.Name}");
        }
    }
}
