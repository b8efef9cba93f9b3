using System.Globalization;
using System.Numerics;

namespace Content;

/// <summary>One line of a recipe with the lines indented below it. It remembers what it was asked for, since the rest is misspelt.</summary>
public sealed class Line(string file, int number, string[] words, Dictionary<string, string> values)
{
    /// <summary>Words by their place, values by their key. Several jobs may read a line at once.</summary>
    private readonly HashSet<object> _unread = [.. Enumerable.Range(0, words.Length), .. values.Keys];
    private readonly List<Line> _children = [];

    public string File { get; } = file;
    public int Number { get; } = number;

    /// <summary>The bare words, in order; the first one says what the line is. Whoever takes them all reads them all.</summary>
    public string[] Words => Read(words, static part => part is int);

    /// <summary>The <c>key=value</c> pairs. Whoever takes them all reads them all.</summary>
    public Dictionary<string, string> Values => Read(values, static part => part is string or 0);

    public List<Line> Children => Read(_children, static part => part is 0);

    public string Name => words[0];

    public void Add(params IEnumerable<Line> children) => _children.AddRange(children);

    public bool Has(string word) => Array.IndexOf(words, word, 1) is var place && Read(place > 0, part => part is 0 || part.Equals(place));

    public bool Sets(string key) => Read(values.ContainsKey(key), part => part is 0 || part.Equals(key));

    public string Word(int index) => Read(index < words.Length, part => part is 0 || part.Equals(index)) ? words[index] : throw Fault($"'{Name}' needs {index} more words");

    public float ToNumber(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Fault($"'{text}' is no number");

    public float Get(string key, float missing) => Sets(key) ? ToNumber(values[key]) : missing;

    public string Get(string key, string missing) => Sets(key) ? values[key] : missing;

    public float[] Numbers(string text) => [.. text.Split(',').Select(ToNumber)];

    /// <summary>Three numbers, or one for all three.</summary>
    public Vector3 Get(string key, Vector3 missing)
    {
        if (!Sets(key))
            return missing;

        var n = Numbers(values[key]);
        return n.Length switch
        {
            1 => new Vector3(n[0]),
            3 => new Vector3(n[0], n[1], n[2]),
            _ => throw Fault($"{key} takes one or three numbers"),
        };
    }

    public RecipeException Fault(string message) => new($"{File}:{Number} {message}");

    /// <summary>Makes something of the line and those below. Whatever goes wrong names the line, and so does what nobody has asked for.</summary>
    public T Make<T>(Func<Line, T> make)
    {
        T made;
        try
        {
            made = make(this);
        }
        catch (Exception fault) when (fault is not (RecipeException or IOException))
        {
            throw Fault(fault.Message);
        }

        RecipeException.ThrowAny(Unread());
        return made;
    }

    /// <summary>A line that nobody has looked at has a wrong name, and what it says doesn't matter.</summary>
    private IEnumerable<string> Unread()
    {
        return _unread.Contains(0) ? [Fault($"'{Name}' means nothing here").Message]
            : _unread.Select(part => Fault($"'{Name}' doesn't know '{(part is int place ? words[place] : part + "=")}'").Message).Concat(_children.SelectMany(static line => line.Unread()));
    }

    /// <summary>Notes what was asked for on the way to a result. Whoever asks for anything has looked at the line's name, which has place 0.</summary>
    private T Read<T>(T result, Predicate<object> parts)
    {
        lock (_unread)
            _unread.RemoveWhere(parts);
        return result;
    }
}
