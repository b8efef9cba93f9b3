using System.Globalization;
using System.Numerics;

namespace Content;

/// <summary>One line of a recipe with the lines indented below it.</summary>
public sealed class Line(string file, int number, string[] words, Dictionary<string, string> values)
{
    public string File { get; } = file;
    public int Number { get; } = number;

    /// <summary>The bare words, in order; the first one says what the line is.</summary>
    public string[] Words { get; } = words;

    /// <summary>The <c>key=value</c> pairs.</summary>
    public Dictionary<string, string> Values { get; } = values;

    public List<Line> Children { get; } = [];

    public string Name => Words[0];

    public bool Has(string word) => Array.IndexOf(Words, word, 1) > 0;

    public string Word(int index) => index < Words.Length ? Words[index] : throw Fault($"'{Name}' needs {index} more words");

    public float ToNumber(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Fault($"'{text}' is no number");

    public float Get(string key, float missing) => Values.TryGetValue(key, out var text) ? ToNumber(text) : missing;

    public string Get(string key, string missing) => Values.GetValueOrDefault(key, missing);

    public float[] Numbers(string text) => [.. text.Split(',').Select(ToNumber)];

    /// <summary>Three numbers, or one for all three.</summary>
    public Vector3 Get(string key, Vector3 missing)
    {
        if (!Values.TryGetValue(key, out var text))
            return missing;

        var n = Numbers(text);
        return n.Length switch
        {
            1 => new Vector3(n[0]),
            3 => new Vector3(n[0], n[1], n[2]),
            _ => throw Fault($"{key} takes one or three numbers"),
        };
    }

    public RecipeException Fault(string message) => new($"{File}:{Number} {message}");
}
