using System.IO.Enumeration;
using System.Text.RegularExpressions;
using Client.Game;
using Protocol;

namespace Content;

/// <summary>Finds words and ids that lead nowhere, wherever people write.</summary>
public static class WordCheck
{
    /// <summary>Every number of six or seven digits that begins like one of that length is an id, unless it is round, means "never" or is made for each hero.</summary>
    private const string Id = @"(?<![\w.#}}-])(?!999999)((?:(?:{0})\d|(?:{1})\d\d)(?!00)\d\d)(?![\w.{{])";

    private const string Remark = @"(?<=^|\s)(//|--).*";

    /// <summary>Begins as a number and goes on as a word, such as 35O.</summary>
    private const string Misspelt = @"(?<=[@;,])-?(\d+[A-Za-z]\w*)(?=[@;,]|$)";

    /// <summary>Has more experience in it than ids.</summary>
    private const string Amounts = "DataShenShouRankConsume";

    /// <param name="Files">Those that name such things.</param>
    /// <param name="Named">What stands around the word.</param>
    private sealed record Rule(string Files, string Named, HashSet<string> Known, string What);

    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        var rules = Rules(content, built);
        return from file in Directory.GetFiles(content, "*", SearchOption.AllDirectories)
               let name = Path.GetRelativePath(content, file)
               where !name.StartsWith("art", StringComparison.Ordinal) && !name.StartsWith("notice", StringComparison.Ordinal) && !name.Contains(Amounts)
               let own = Array.FindAll(rules, rule => FileSystemName.MatchesSimpleExpression(rule.Files, Path.GetFileName(name)))
               where own.Length > 0
               from line in File.ReadLines(file).Index()
               let said = name.EndsWith(".bytes", StringComparison.Ordinal) ? line.Item : Regex.Replace(line.Item, Remark, "")
               from rule in own
               from word in Regex.Matches(said, rule.Named).Select(static word => word.Groups[1].Value).Distinct()
               where !rule.Known.Contains(word)
               select $"{name}:{line.Index + 1} there is no {rule.What} '{word}'";
    }

    private static Rule[] Rules(string content, string built)
    {
        var rows = Directory.GetFiles(Path.Combine(built, "Text"), "*.bytes", SearchOption.AllDirectories).SelectMany(File.ReadLines).ToArray();
        var ids = Words(rows, "^[^@,]+");
        var id = string.Format(Id, Beginnings(6), Beginnings(7));
        var texts = Words([.. Lines("Text/English.bytes"), .. Lines("Text/English_Activity.bytes")], "^[^,]+");
        var sprites = Words(Lines("Sprites/index.txt"), "^[^ ]+");
        var pictures = Directory.GetFiles(Path.Combine(built, "UITexture"), "*.png", SearchOption.AllDirectories).Select(static file => Path.GetFileNameWithoutExtension(file)).Concat(sprites);
        var templates = Directory.GetFiles(Path.Combine(content, "ui"), "*.ui", SearchOption.AllDirectories);
        var lua = Path.Combine(content, "Lua");
        var scripts = Directory.GetFiles(lua, "*.lua", SearchOption.AllDirectories).Select(file => Path.ChangeExtension(Path.GetRelativePath(lua, file), null).Replace(Path.DirectorySeparatorChar, '.'));
        var nodes = Words(templates.SelectMany(File.ReadLines), @"\w+");
        // One line can stand for several: row*3 for row0 to row2.
        nodes.UnionWith(templates.SelectMany(File.ReadLines).SelectMany(static line => Regex.Matches(line, @"(\w+)\*(\d+)"))
            .SelectMany(static row => Enumerable.Range(0, int.Parse(row.Groups[2].Value)).Select(i => row.Groups[1].Value + i)));
        var goals = Enum.GetValues<ActivityType>().Where(type => texts.Contains($"goal_{(int)type}")).Select(static type => $"{type}");

        return
        [
            // Ids, whatever names them.
            new("*.txt", id, ids, "row"), new("*.json", id, ids, "row"), new("*.lua", id, ids, "row"), new("*.bytes", id, ids, "row"),
            new("calendar.txt", @"(?<=^item |^feature\b[ \d]* )(\d+)", ids, "row"),

            // Numbers. Only marks are below zero: a shop that asks for less than nothing pays whoever buys.
            new("Data*.bytes", Misspelt, [], "number"), new("N*.bytes", Misspelt, [], "number"), new("Scene*.bytes", Misspelt, [], "number"),
            new("config.bytes", @"^(?:hero_|gold_exchange_|\w*Lotto)\w*:(?!\d+(?:,\d+)*$)(.*)", [], "amount"),
            new("config.bytes", @"^(?!hero_|gold_exchange_|\w*Lotto)\w+:(?!-?\d+(?:\.\d+)?(?:,-?\d+(?:\.\d+)?)*$)(-?\d.*)", [], "number"),
            new("*.json", @"(?<=^(?:[^""]*""[^""]*"")*[^""]*)(-\d[\d.]*)", [], "amount"),
            new("*.txt", @"(?<=\w=)(-\d[\d.]*)", [], "amount"),

            // Levels. One without a place can't be played, and stops whoever gets there for good.
            new("*.txt", @"^level .* scene=(\d+)", Words(Lines("Text/NLevelInfos.bytes"), @"^\d+"), "row of NLevelInfos"),
            new("*.txt", @"^level (\d+)\b(?!.* TYPE=(?!(?:1|2|17)\b))", Words(templates.SelectMany(File.ReadLines), @"(?i)(?<= levelId=)\d+"), "place in ChapterItem….ui for the level"),
            new("*.ui", @"(?i) levelId=(\d+)", ids, "level"),
            new("*.ui", @"(?i) m_levelID=(\d+)", Words(Lines("Text/Data/DataChapterAward.bytes"), @"(?<=^\d+@)\d+"), "row of DataChapterAward for the chest of level"),

            // What the server knows. It names items and heroes in other places than rewards, too.
            new("*.json", @"""(\d{5,8})"":", ids, "row"),
            new("*.json", @"""(?:hero|\w*[tT]icket)"": (\d+)", ids, "row"),
            new("*.json", @"(?<=""(?:promised|heroes)"": \[[^\]]*)\b(\d+)", ids, "row"),
            new("*.json", "\"icon\": \"(\\w+)\"", [.. pictures], "picture"),
            new("*.json", "\"product\": \"(\\w+)\"", Words(Lines("Text/Data/DataProductList.bytes"), "[^@]+"), "product"),
            new("*.json", @"(?<=""\w*[mM]ail"": |""(?:mails|codes)"": .*[:,] )(\d+)(?![\d""])", ["0", .. Words(Lines("Text/Data/DataStaticMail.bytes"), @"^\d+")], "row of DataStaticMail"),
            new("*.json", @"(?<=""entries"": \[[^\]]*)\b(\d+)", Words(Lines("Text/Data/DataGrowthFoundation.bytes"), @"^\d+"), "row of DataGrowthFoundation"),
            new("*.json", "\"text\": \"(\\w+)\"", texts, "text"),
            new("*.json", "\"(?:does|type)\": \"(\\w+)\", \"t", [.. goals], "text goal_… for"),
            new("events.json", "\"kind\": \"(?!Notice|HeroDraw).*\"text\": \"(\\w+)\"", Before("_tab"), "text …_tab for"),
            new("events.json", "\"kind\": \"(?!HeroDraw).*\"text\": \"(\\w+)\"", Before("_words"), "text …_words for"),

            // Templates.
            new("*.ui", @"^(?:  )*(?: (?! )|\t)\s*(?!//)(\S+)", [], "indent of two spaces before"),
            new("*.ui", @"(?<=[\s=])\$(\w+)", texts, "text"),
            new("*.bytes", @"^next_language,(\w+)", [.. Enum.GetNames<ESystemLanguage>()], "language"),
            new("*.ui", @"^\s*\S+\s+(?:sprite|button) ([a-z]\w*)(?![\w=,])", sprites, "sprite"),
            new("*.ui", @"\bFelt colour=(\w+)", Words(File.ReadLines(Path.Combine(content, "art/felt/colours.txt")).Where(static line => Regex.IsMatch(line, @"^felt\s")), @"\w+"), "felt"),

            // Scripts.
            new("*.lua", @"\brequire\s*\(?'(Game\.[\w.]+)'", [.. scripts], "script"),
            new("*.lua", @"\b(?:text|tip)\s*\(?'(\w+)'(?!\s*\.\.)", texts, "text"),
            new("*.lua", @"\b(?:figures?|GetInt(?:Config|Array)Value)\s*\(?'(\w+)'", Words(Lines("Text/config.bytes"), @"^\w+(?=:)"), "setting"),
            new("*.lua", @"'(UI[A-Z]\w+)'", [.. nodes, .. templates.Select(static file => Path.GetFileNameWithoutExtension(file))], "panel"),
            new("*.lua", @"\bnodes\.(\w+)", nodes, "node"),
            new("*.lua", @"(?<=:(?:Child|Node)\s*\(?'(?:\w+/)*|\bsay\([\w.:]+, ?'(?:\w+/)*)(\w+)(?=/|'(?! ?\.\.))", nodes, "node"),
        ];

        string Beginnings(int digits) => string.Join('|', ids.Where(id => id.Length == digits && id.All(char.IsAsciiDigit)).Select(static id => id[..3]).Distinct());

        IEnumerable<string> Lines(string file) => File.ReadLines(Path.Combine(built, file));

        HashSet<string> Before(string ending) => [.. texts.Where(text => text.EndsWith(ending, StringComparison.Ordinal)).Select(text => text[..^ending.Length])];
    }

    private static HashSet<string> Words(IEnumerable<string> lines, string pattern) => [.. lines.SelectMany(line => Regex.Matches(line, pattern)).Select(static word => word.Value)];
}
