using System.IO.Enumeration;
using System.Text.RegularExpressions;
using Client.Game;
using Protocol;
using static Content.WordFinders;

namespace Content;

/// <summary>Finds words and ids that lead nowhere, wherever people write.</summary>
public static class WordCheck
{
    /// <summary>Has more experience in it than ids.</summary>
    private const string Amounts = "DataShenShouRankConsume";

    /// <param name="Files">Where the words stand; a space is between several.</param>
    /// <param name="What">What a word should be that isn't known.</param>
    private sealed record Rule(string Files, WordFinder Find, HashSet<string> Known, string What);

    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        var rules = Rules(content, built);
        return from file in Directory.GetFiles(content, "*", SearchOption.AllDirectories)
               let name = Path.GetRelativePath(content, file)
               where !name.StartsWith("art", StringComparison.Ordinal) && !name.StartsWith("notice", StringComparison.Ordinal) && !name.Contains(Amounts)
               let own = Array.FindAll(rules, rule => rule.Files.Split(' ').Any(files => FileSystemName.MatchesSimpleExpression(files, Path.GetFileName(name))))
               where own.Length > 0
               from line in File.ReadLines(file).Index()
               let said = name.EndsWith(".bytes", StringComparison.Ordinal) ? line.Item : Regex.Replace(line.Item, @"(?<=^|\s)(//|--).*", "")
               from rule in own
               from word in rule.Find(said).Distinct()
               where !rule.Known.Contains(word)
               select $"{name}:{line.Index + 1} there is no {rule.What} '{word}'";
    }

    private static Rule[] Rules(string content, string built)
    {
        var ids = Column(0, Directory.GetFiles(Path.Combine(built, "Text"), "*.bytes", SearchOption.AllDirectories));
        var texts = Column(0, "Text/English.bytes", "Text/English_Activity.bytes");
        var sprites = Column(0, "Sprites/index.txt");
        var templates = Directory.GetFiles(Path.Combine(content, "ui"), "*.ui", SearchOption.AllDirectories);
        var lines = templates.SelectMany(File.ReadLines).ToArray();
        var nodes = lines.SelectMany(Nodes).ToHashSet();
        var lua = Path.Combine(content, "Lua");
        var scripts = Directory.GetFiles(lua, "*.lua", SearchOption.AllDirectories).Select(file => Path.ChangeExtension(Path.GetRelativePath(lua, file), null).Replace(Path.DirectorySeparatorChar, '.'));
        var counted = Enum.GetValues<ActivityType>().Where(type => texts.Contains($"goal_{(int)type}")).Select(static type => $"{type}");

        return
        [
            new("*.txt *.json *.lua *.bytes", IdsLike(ids), ids, "row"),

            // Only marks are below zero: a shop that asks for less than nothing pays whoever buys.
            new("Data*.bytes N*.bytes Scene*.bytes", MisspeltNumbers, [], "number"),
            new("config.bytes", MisspeltAmounts, [], "amount"),
            new("config.bytes", MisspeltSettings, [], "number"),
            new("*.txt", BelowZero, [], "amount"),
            new("*.json", BelowZeroInJson, [], "amount"),

            // Levels. One without a place can't be played, and stops whoever gets there for good.
            new("*.txt", After("scene="), Column(0, "Text/NLevelInfos.bytes"), "row of NLevelInfos"),
            new("*.txt", In(IsCampaign, After("level ")), [.. lines.SelectMany(After("levelId=").Invoke)], "place in ChapterItem….ui for the level"),
            new("*.ui", After("levelId="), ids, "level"),
            new("*.ui", After("m_levelID="), Column(1, "Text/Data/DataChapterAward.bytes"), "row of DataChapterAward for the chest of level"),

            // Gifts for signing in.
            new("calendar.txt", After("item "), ids, "row"),
            new("calendar.txt", In(static line => line.StartsWith("feature", StringComparison.Ordinal), Numbers), ids, "row"),

            // What the server knows.
            new("*.json", Keys, ids, "row"),
            new("*.json", ValueOf("hero", "ticket"), ids, "row"),
            new("*.json", ListOf("promised", "heroes"), ids, "row"),
            new("*.json", ListOf("entries"), Column(0, "Text/Data/DataGrowthFoundation.bytes"), "row of DataGrowthFoundation"),
            new("*.json", Mails, ["0", .. Column(0, "Text/Data/DataStaticMail.bytes")], "row of DataStaticMail"),
            new("*.json", ValueOf("product"), Column(1, "Text/Data/DataProductList.bytes"), "product"),
            new("*.json", ValueOf("icon"), [.. sprites, .. Names(Path.Combine(built, "UITexture"), "*.png")], "picture"),
            new("*.json", ValueOf("text"), texts, "text"),
            new("*.json", Deeds, [.. counted], "text goal_… for"),
            new("events.json", In(static line => IsEvent(line) && !line.Contains("\"Notice\""), ValueOf("text")), Before("_tab"), "text …_tab for"),
            new("events.json", In(IsEvent, ValueOf("text")), Before("_words"), "text …_words for"),

            // Templates and texts.
            new("*.ui", WrongIndents, [], "indent of two spaces before"),
            new("*.ui", After("$"), texts, "text"),
            new("*.ui", ShownBy("sprite", "button"), sprites, "sprite"),
            new("*.ui", After("Felt colour="), [.. File.ReadLines(Path.Combine(content, "art/felt/colours.txt")).First(static line => line.StartsWith("felt", StringComparison.Ordinal)).Split(' ')], "felt"),
            // Whoever got to one that leads nowhere couldn't choose any other.
            new("*.bytes", After("next_language,"), [.. NGameConfig.Supported.Select(static language => $"{language}").Where(LeadsOn)], "language with a next_language of its own,"),

            // Scripts.
            new("*.lua", HandedTo("require"), [.. scripts, "cjson", "lpeg", "pb", "struct"], "script"),
            new("*.lua", HandedTo("text", "tip"), texts, "text"),
            new("*.lua", HandedTo("figure", "figures", "GetIntConfigValue", "GetIntArrayValue"), Column(0, "Text/config.bytes"), "setting"),
            new("*.lua", Panels, [.. nodes, .. Names(Path.Combine(content, "ui"), "*.ui")], "panel"),
            new("*.lua", After("nodes."), nodes, "node"),
            new("*.lua", Ways, nodes, "node"),
        ];

        // In tables "@" stands between columns, elsewhere the first word is the key.
        HashSet<string> Column(int place, params string[] files) =>
            [.. files.SelectMany(file => File.ReadLines(Path.Combine(built, file))).Select(line => line.Split('@', ',', ':', ' ').ElementAtOrDefault(place) ?? "")];

        bool LeadsOn(string language) => File.Exists(Path.Combine(built, $"Text/{language}.bytes")) && Column(0, $"Text/{language}.bytes").Contains("next_language");

        HashSet<string> Before(string ending) => [.. texts.Where(text => text.EndsWith(ending, StringComparison.Ordinal)).Select(text => text[..^ending.Length])];
    }

    private static IEnumerable<string> Names(string folder, string files) =>
        Directory.GetFiles(folder, files, SearchOption.AllDirectories).Select(static file => Path.GetFileNameWithoutExtension(file));

    /// <summary>Whatever could be the name of a node. One line can stand for several: row*3 for row0 to row2.</summary>
    private static IEnumerable<string> Nodes(string line) =>
        Regex.Matches(line, @"\w+").Select(static word => word.Value)
            .Concat(Regex.Matches(line, @"(\w+)\*(\d+)").SelectMany(static row => Enumerable.Range(0, int.Parse(row.Groups[2].Value)).Select(i => row.Groups[1].Value + i)));

    /// <summary>Levels of other modes have a TYPE of their own.</summary>
    private static bool IsCampaign(string line) => Regex.Match(line, @" TYPE=(\d+)") is not { Success: true } type || type.Groups[1].Value is "1" or "2" or "17";

    /// <summary>A draw for heroes has no page among the events.</summary>
    private static bool IsEvent(string line) => line.Contains("\"kind\"") && !line.Contains("\"HeroDraw\"");
}
