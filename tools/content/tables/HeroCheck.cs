/*
 * Gathers ids from server.json, the texts and the tables, then holds each row of DataActor against
 * them and against the voice files. Whatever is missing becomes a sentence in a list, so one run
 * tells of all heroes at once. Afterwards the heroes of the diamond wheel are compared with those
 * announced for it. Only the voices are looked for in what is built; the rest is read from what
 * authors write.
 */
using System.Text.Json;

namespace Content;

/// <summary>Finds what a hero lacks: every row of DataActor needs more elsewhere, which the game looks for by the hero's number.</summary>
public static class HeroCheck
{
    private const string SoulStone = "3", DiamondWheel = "2", Hero = "11";

    /// <summary>
    /// The kind goes before the hero's number to make the key of a text: kind 2 and hero 1207 give
    /// 21207.
    /// </summary>
    private static readonly (string Kind, string What)[] Texts = [("1", "name"), ("2", "story"), ("3", "way to fight")];

    /// <summary>Two for whoever is put into a team, and one for the skill.</summary>
    private static readonly string[] Voices = ["b", "c", "d"];

    /// <param name="content">What authors write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        using var rules = JsonDocument.Parse(
            File.ReadAllText(Path.Combine(content, "server.json")), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var strengths = Names(rules.RootElement.GetProperty("heroes"));
        var texts = File.ReadLines(Path.Combine(content, "Text/English.bytes")).Select(line => line.Split(',')[0]).ToHashSet();
        var stones = Rows("DataItem").Where(item => item["TYPE"] == SoulStone).Select(item => item["COMPOSE_TO"]).ToHashSet();
        // A lookup answers an unknown hero with nothing instead of throwing, so a hero without
        // clothes is reported once for each quality.
        var clothes = Rows("DataPlayerActorItemConfig").ToLookup(row => row["ACTOR_ID"], row => row["QUALITY"]);
        // A quality that one hero has is asked of all, so the first row with a new one makes the
        // others lack it.
        string[] qualities = [.. clothes.SelectMany(hero => hero).Distinct()];

        var faults = new List<string>();
        foreach (var id in Rows("DataActor").Select(hero => hero["ID"]))
        {
            Need(strengths.Contains(id), "strengths in \"heroes\" of server.json");
            Need(stones.Contains(id), $"a soul stone in DataItem: TYPE {SoulStone}, COMPOSE_TO {id}");
            foreach (var quality in qualities)
                Need(clothes[id].Contains(quality), $"clothes of quality {quality} in DataPlayerActorItemConfig");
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

        var brought = Names(rules.RootElement.GetProperty("wheels").GetProperty("diamond").GetProperty("heroes"));
        // An AWARD of 11,1207,1;3,5,2 splits into two awards, and only the first begins with the
        // number for heroes, so 1207 is kept.
        var announced = Rows("../DataLottoAwardNotice").Where(row => row["LOTTO_TYPE"] == DiamondWheel)
            .SelectMany(row => row["AWARD"].Split(';')).Select(award => award.Split(',')).Where(award => award[0] == Hero).Select(award => award[1]).ToHashSet();
        faults.AddRange(brought.Except(announced).Select(id => $"the diamond wheel brings hero {id}, whom DataLottoAwardNotice doesn't announce"));
        faults.AddRange(announced.Except(brought).Select(id => $"DataLottoAwardNotice announces hero {id}, whom the diamond wheel doesn't bring"));
        return faults;

        static HashSet<string> Names(JsonElement list) => [.. list.EnumerateObject().Select(entry => entry.Name)];

        // Remarks stand between the columns and the rows.
        IEnumerable<Dictionary<string, string>> Rows(string table)
        {
            // The first line names the columns. A row shorter than it has no entry for the columns
            // it lacks.
            var lines = File.ReadLines(Path.Combine(content, "Text/Data", table + ".bytes")).Select(line => line.Split('@')).ToArray();
            return lines.Skip(1).Where(row => int.TryParse(row[0], out _)).Select(row => lines[0].Zip(row).ToDictionary(cell => cell.First, cell => cell.Second));
        }
    }
}
