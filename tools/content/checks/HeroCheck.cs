/*
 * Compares the built tables, texts and voices with the start and diamond wheel sections of
 * server.json and returns one line per gap. Heroes come first, then what newcomers start with,
 * then looks and their offers, and last the wheel against its notices. Rows turns a table into
 * dictionaries by column name, so a column that is missing from a table throws instead of being
 * reported.
 */
using System.Text.Json;

namespace Content;

/// <summary>Finds what heroes and their looks lack that heroes.txt can't give: texts, voices, an offer, and a word on the wheel that brings them.</summary>
public static class HeroCheck
{
    /// <summary>
    /// Cells are compared as text, so these are strings: the first with LOTTO_TYPE, the second with
    /// the first part of an award.
    /// </summary>
    private const string DiamondWheel = "2", Hero = "11";
    private const int LookDigits = 7;

    /// <summary>
    /// Kind goes in front of the hero's id to form the key: hero 123456 needs the texts 1123456,
    /// 2123456 and 3123456.
    /// </summary>
    private static readonly (string Kind, string What)[] Texts = [("1", "name"), ("2", "story"), ("3", "way to fight")];

    /// <summary>Two for whoever is put into a team, and one for the skill.</summary>
    private static readonly string[] Voices = ["b", "c", "d"];

    /// <param name="built">What the build has made.</param>
    public static IEnumerable<string> Faults(string built)
    {
        // The elements read below belong to this document and can't be read once it is disposed,
        // so the faults are gathered in a list before the method returns.
        using var rules = JsonDocument.Parse(
            File.ReadAllText(Path.Combine(built, "server.json")), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var texts = File.ReadLines(Path.Combine(built, "Text/English.bytes")).Select(line => line.Split(',')[0]).ToHashSet();
        var faults = new List<string>();
        foreach (var id in Rows("DataActor").Select(hero => hero["ID"]))
        {
            foreach (var (kind, what) in Texts)
                Need(texts.Contains(kind + id), $"a {what}: the text {kind}{id}");
            foreach (var voice in Voices)
                Need(File.Exists(Path.Combine(built, $"Audio/Game/{id}{voice}.wav")), $"the voice {id}{voice} in voices.snd");

            void Need(bool met, string what)
            {
                if (!met)
                    faults.Add($"hero {id} lacks {what}");
            }
        }

        // Both sides are compared as text: a quality 3 in server.json becomes "3" and has to equal
        // a QUALITY cell exactly.
        var qualities = Rows("DataPlayerActorItemConfig").Select(row => row["QUALITY"]).ToHashSet();
        var first = rules.RootElement.GetProperty("start").GetProperty("heroes").EnumerateObject().ToArray();
        faults.AddRange(first.Where(hero => !qualities.Contains($"{hero.Value}")).Select(static hero => $"server.json starts hero {hero.Name} with the quality {hero.Value}, which isn't there"));
        if (first.Length == 0)
            faults.Add("server.json gives newcomers no heroes under start, and nobody can fight without one");

        // A look without an offer can't be had, and the hero's page has no button to it.
        var sold = Rows("DataItemExchange").Select(row => row["ITEM_GET"]).ToArray();
        // The table lies one folder above Text/Data. Its heroes and looks share the ID column, and
        // only the length tells them apart.
        foreach (var id in Rows("../NHeroInfos").Select(look => look["ID"]).Where(id => id.Length == LookDigits))
        {
            faults.AddRange(((string[])["1" + id, "2" + id, "skinname_" + id]).Except(texts).Select(text => $"look {id} lacks the text {text}"));
            // The commas on both sides keep an id from matching inside a longer number:
            // "x,1234561,1" offers look 1234561, "x,12345617,1" doesn't.
            if (!Array.Exists(sold, gain => gain.Contains($",{id},")))
                faults.Add($"look {id} lacks an offer in DataItemExchange");
        }

        var wheel = rules.RootElement.GetProperty("wheels").GetProperty("diamond");
        var brought = Names(wheel.GetProperty("heroes"));
        if (wheel.TryGetProperty("promised", out var promised))
            faults.AddRange(promised.EnumerateArray().Select(static hero => $"{hero}").Except(brought).Select(id => $"the diamond wheel in server.json promises hero {id}, whom it doesn't bring"));
        // "11,123456,1;3,5,10" announces hero 123456 only. The id is read after the filter, so an
        // empty AWARD cell does no harm.
        var announced = Rows("../DataLottoAwardNotice").Where(row => row["LOTTO_TYPE"] == DiamondWheel)
            .SelectMany(row => row["AWARD"].Split(';')).Select(award => award.Split(',')).Where(award => award[0] == Hero).Select(award => award[1]).ToHashSet();
        // The wheel and its notices have to name the same heroes, hence the comparison in both
        // directions.
        faults.AddRange(brought.Except(announced).Select(id => $"the diamond wheel brings hero {id}, whom DataLottoAwardNotice doesn't announce"));
        faults.AddRange(announced.Except(brought).Select(id => $"DataLottoAwardNotice announces hero {id}, whom the diamond wheel in server.json doesn't bring"));
        return faults;

        static HashSet<string> Names(JsonElement list) => [.. list.EnumerateObject().Select(entry => entry.Name)];

        // Remarks stand between the columns and the rows.
        IEnumerable<Dictionary<string, string>> Rows(string table)
        {
            var lines = File.ReadLines(Path.Combine(built, "Text/Data", table + ".bytes")).Select(line => line.Split('@')).ToArray();
            // Only rows that begin with a whole number count. Zip stops at the shorter side, so a
            // short row has no entry for its last columns.
            return lines.Skip(1).Where(row => int.TryParse(row[0], out _)).Select(row => lines[0].Zip(row).ToDictionary(cell => cell.First, cell => cell.Second));
        }
    }
}
