using System.Globalization;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>
/// Repeats what is said of every hero: a row of a table, or the line of a picture, that has words in braces is there once for each
/// hero who has all of these words, "{id}@{name}". They can be reckoned with and rounded, "{speed/150:2}". What stands in brackets
/// is a list of the heroes, and its last character only stands between them, "[{id},]".
/// </summary>
public sealed partial class Heroes(Art art)
{
    private readonly Dictionary<string, string>[] _looks = [.. Lines(art).SelectMany(hero => hero.Make(hero => new HeroWords(art).Of(hero).ToArray()))];

    /// <summary>What a file says, each line as often as there are heroes for it.</summary>
    public static string Read(Art art, string file)
    {
        var text = File.ReadAllText(file);
        return Braces().IsMatch(text) ? string.Join('\n', art.Heroes.Fill(text.Split('\n'), Path.GetRelativePath(art.Find(".."), file))) : text;
    }

    /// <summary>Whether a row is there for each hero.</summary>
    public static bool Repeats(string row) => Braces().IsMatch(Brackets().Replace(row, ""));

    private static List<Line> Lines(Art art)
    {
        var heroes = LineReader.Read(art.Find("../heroes.txt"), "heroes.txt");
        RecipeException.ThrowTwice(heroes);
        return heroes;
    }

    /// <summary>Rows that follow each other belong together: a hero has all of them before the next hero comes.</summary>
    private IEnumerable<string> Fill(string[] rows, string shownAs)
    {
        var together = new List<string>();
        foreach (var (i, row) in rows.Select(row => Brackets().Replace(row, List)).Index())
        {
            if (Braces().IsMatch(row))
            {
                if (!Array.Exists(_looks, look => Has(look, row)))
                    throw new RecipeException($"{shownAs}:{i + 1} no hero of heroes.txt has all words in braces: {row}");

                together.Add(row);
                continue;
            }

            foreach (var filled in ForEach(together))
                yield return filled;
            together.Clear();
            yield return row;
        }

        foreach (var filled in ForEach(together))
            yield return filled;
    }

    private IEnumerable<string> ForEach(List<string> rows) => from look in _looks from row in rows where Has(look, row) select Filled(look, row);

    private string List(Match list)
    {
        var piece = list.Groups["piece"].Value;
        return string.Join(list.Groups["between"].Value, _looks.Where(look => Has(look, piece)).Select(look => Filled(look, piece)));
    }

    private static bool Has(Dictionary<string, string> look, string row) =>
        Braces().Matches(row).SelectMany(static braces => Words().Matches(braces.Groups["sum"].Value)).All(word => look.ContainsKey(word.Value));

    private static string Filled(Dictionary<string, string> look, string row) => Braces().Replace(row, braces =>
    {
        var sum = braces.Groups["sum"].Value;
        if (look.TryGetValue(sum, out var word))
            return word;

        var places = braces.Groups["places"] is { Success: true } digits ? int.Parse(digits.Value) : 0;
        var result = Math.Round(sum.Split('+').Sum(product => Product(look, product)), places);
        return result == 0 ? "" : result.ToString(CultureInfo.InvariantCulture);
    });

    private static double Product(Dictionary<string, string> look, string product) => Factors().Matches(product).Aggregate(1.0, (result, factor) =>
    {
        var text = factor.Groups["value"].Value;
        if (!double.TryParse(look.GetValueOrDefault(text, text), CultureInfo.InvariantCulture, out var value))
            throw new RecipeException($"the word '{text}' in {{{product}}} is no number");

        return factor.Groups["sign"].Value == "/" ? result / value : result * value;
    });

    [GeneratedRegex(@"\{(?<sum>[A-Za-z][^{}:]*)(:(?<places>\d))?\}")]
    private static partial Regex Braces();

    [GeneratedRegex(@"\[(?<piece>[^\]]*\{[A-Za-z][^\]]*)(?<between>.)\]")]
    private static partial Regex Brackets();

    [GeneratedRegex(@"[A-Za-z][\w.]*")]
    private static partial Regex Words();

    [GeneratedRegex(@"(?<sign>[*/]?)(?<value>[\w.]+)")]
    private static partial Regex Factors();
}
