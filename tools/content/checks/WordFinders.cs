using System.Text.RegularExpressions;

namespace Content;

/// <summary>Finds words in a line.</summary>
internal delegate IEnumerable<string> WordFinder(string line);

/// <summary>The places where words stand that <see cref="WordCheck"/> looks up. Each pattern has brackets around the word.</summary>
internal static class WordFinders
{
    /// <summary>What begins as a number and goes on as a word: 35O.</summary>
    public static WordFinder MisspeltNumbers { get; } = Pattern(@"(?<=[@;,])-?(\d+[A-Za-z]\w*)(?=[@;,]|$)");

    /// <summary>Settings of heroes, exchanges and wheels that aren't whole numbers: hero_star_gold:500,1O00.</summary>
    public static WordFinder MisspeltAmounts { get; } = Pattern(@"^(?:hero_|gold_exchange_|\w*Lotto)\w*:(?!\d+(?:,\d+)*$)(.*)");

    /// <summary>Any other setting that begins as a number and goes on as something else.</summary>
    public static WordFinder MisspeltSettings { get; } = Pattern(@"^(?!hero_|gold_exchange_|\w*Lotto)\w+:(?!-?\d+(?:\.\d+)?(?:,-?\d+(?:\.\d+)?)*$)(-?\d.*)");

    /// <summary>What is set to less than zero: GOLD=-900.</summary>
    public static WordFinder BelowZero { get; } = Pattern(@"(?<=\w=)(-\d[\d.]*)");

    /// <summary>Numbers below zero in JSON, such as "single": -1000. In quotes they are words.</summary>
    public static WordFinder BelowZeroInJson { get; } = Pattern(@"(?<=^(?:[^""]*""[^""]*"")*[^""]*)(-\d[\d.]*)");

    /// <summary>The numbers of a list with spaces: feature 110005 230003.</summary>
    public static WordFinder Numbers { get; } = Pattern(@"(?<= )(\d+)(?= |$)");

    /// <summary>Ids in JSON that something belongs to: "230001": 3.</summary>
    public static WordFinder Keys { get; } = Pattern(@"""(\d{5,8})"":");

    /// <summary>The mails in JSON: "winMail": 121, "mails": { "300101": 2 } or "mails": [[10, 131], [50, 132]].</summary>
    public static WordFinder Mails { get; } = Pattern(@"(?<=""\w*[mM]ail"": |""(?:mails|codes)"": .*[:,] )(\d+)(?![\d""])");

    /// <summary>What players are to do, in JSON: "does": "SHOP_BUY", "target": 5 or "type": "SHOP_BUY", "times": 2.</summary>
    public static WordFinder Deeds { get; } = Pattern(@"""(?:does|type)"": ""(\w+)"", ""t");

    /// <summary>What isn't indented by two spaces or by twice as many and so on.</summary>
    public static WordFinder WrongIndents { get; } = Pattern(@"^(?:  )*(?: (?! )|\t)\s*(?!//)(\S+)");

    /// <summary>Panels in scripts: 'UIBag'.</summary>
    public static WordFinder Panels { get; } = Pattern(@"'(UI[A-Z]\w+)'");

    /// <summary>Nodes on a way in scripts, "row" and "name" in page:Child 'row/name' and in say(page, 'row/name', 5).</summary>
    public static WordFinder Ways { get; } = Pattern(@"(?<=:(?:Child|Node)\s*\(?'(?:\w+/)*|\bsay\([\w.:]+, ?'(?:\w+/)*)(\w+)(?=/|'(?! ?\.\.))");

    /// <summary>Numbers of six or seven digits that begin as an id does. Round ones are amounts, and 999999 is "never".</summary>
    public static WordFinder IdsLike(HashSet<string> ids)
    {
        var beginnings = ids.Where(static id => id.Length is 6 or 7 && id.All(char.IsAsciiDigit)).Select(static id => (id.Length, id[..3])).ToHashSet();
        var numbers = Pattern(@"(?<![\w.#}-])(\d{6,7})(?![\w.{])");
        return line => numbers(line).Where(number =>
            beginnings.Contains((number.Length, number[..3])) && !number.EndsWith("00", StringComparison.Ordinal) && number != "999999");
    }

    /// <summary>What follows a text: After("colour=") finds "night" in "+ Felt colour=night".</summary>
    public static WordFinder After(string text) => Pattern($@"(?<!\w){Regex.Escape(text)}(\w+)");

    /// <summary>The value of one of these keys in JSON: "icon": "gem" or "ticket": 888051.</summary>
    public static WordFinder ValueOf(params string[] keys) => Pattern($@"""(?:{AnyOf(keys)})"": ""?(\w+)");

    /// <summary>The numbers of a list in JSON: "entries": [1, 2].</summary>
    public static WordFinder ListOf(params string[] keys) => Pattern($@"(?<=""(?:{AnyOf(keys)})"": \[[^\]]*)\b(\d+)");

    /// <summary>What nodes of these kinds show: okButton sprite btn_primary.</summary>
    public static WordFinder ShownBy(params string[] kinds) => Pattern($@"^\s*\S+\s+(?:{AnyOf(kinds)}) ([a-z]\w*)(?![\w=,])");

    /// <summary>What scripts hand to one of these functions: text 'yes' or text('yes', 5), but not text('goal_' .. 3).</summary>
    public static WordFinder HandedTo(params string[] functions) => Pattern($@"\b(?:{AnyOf(functions)})\s*\(?'([\w.]+)'(?!\s*\.\.)");

    /// <summary>Looks at some lines only.</summary>
    public static WordFinder In(Predicate<string> lines, WordFinder find) => line => lines(line) ? find(line) : [];

    private static WordFinder Pattern(string pattern)
    {
        var regex = new Regex(pattern);
        return line => regex.Matches(line).Select(static word => word.Groups[1].Value);
    }

    private static string AnyOf(string[] words) => string.Join('|', words);
}
