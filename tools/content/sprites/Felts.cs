using System.Text.RegularExpressions;

namespace Content;

/// <summary>The drawings of cards, wells and windows, once in the colours of each part of the game.</summary>
public sealed partial class Felts(Art art)
{
    private readonly string _colours = art.Find("felt/colours.txt");

    private readonly string[] _drawings = art.Files("felt", "*.svg");

    public string[] Files => [.. _drawings, _colours];

    /// <summary>The name of each sprite, that of the drawing whose borders it has, and what is to be drawn.</summary>
    public IEnumerable<(string Name, string Drawing, string Svg)> Paint()
    {
        var table = LineReader.Read(_colours, art.Short(_colours));
        for (var column = 1; column < table[0].Words.Length; column++)
        {
            var colours = table.Skip(1).ToDictionary(line => line.Name, line => Digits(line, column));
            foreach (var file in _drawings)
            {
                var drawing = Path.GetFileNameWithoutExtension(file);
                var svg = Name().Replace(File.ReadAllText(file), name => colours.TryGetValue(name.Value, out var colour)
                    ? colour : throw new RecipeException($"{art.Short(file)}: {art.Short(_colours)} has no colour '{name.Value}'"));
                yield return (column == 1 ? drawing : $"{drawing}_{table[0].Word(column)}", drawing, svg);
            }
        }
    }

    private static string Digits(Line line, int column)
    {
        var digits = line.Word(column).TrimStart('#');
        _ = new Colours().Find("#" + digits, line);
        return digits;
    }

    /// <summary>What stands in place of a colour's digits.</summary>
    [GeneratedRegex("(?<=\"#)[a-z]+(_[a-z]+)*(?=\")")]
    private static partial Regex Name();
}
