using System.Text.RegularExpressions;
using Protocol;

namespace Content;

/// <summary>Finds words in the server's files that should be the name of a text, a picture or a product, but are not.</summary>
public static partial class WordCheck
{
    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        var texts = Names("Text/English.bytes", ',').Concat(Names("Text/English_Activity.bytes", ',')).ToHashSet();
        var pictures = Directory.GetFiles(Path.Combine(built, "UITexture"), "*.png", SearchOption.AllDirectories).Select(Path.GetFileNameWithoutExtension)
            .Concat(Names("Sprites/index.txt", ' ')).ToHashSet();
        var products = File.ReadLines(Path.Combine(built, "Text/Data/DataProductList.bytes")).SelectMany(static row => row.Split('@')).ToHashSet();

        return from file in Directory.GetFiles(content, "*.json")
               from line in File.ReadLines(file).Index()
               from named in Named().Matches(line.Item)
               let word = named.Groups["word"].Value
               from fault in Lacks(named.Groups["field"].Value, word, Kind().Match(line.Item).Groups["kind"].Value)
               select $"{Path.GetFileName(file)}:{line.Index + 1} {fault}";

        IEnumerable<string> Lacks(string field, string word, string kind) => field switch
        {
            "icon" => pictures.Contains(word) ? [] : [$"there is no picture '{word}'"],
            "product" => products.Contains(word) ? [] : [$"DataProductList has no '{word}'"],
            "text" => Said(kind).Select(part => word + part).Where(text => !texts.Contains(text)).Select(Lacking),
            _ => Enum.TryParse(word, out ActivityType task) && $"goal_{(int)task}" is var goal && !texts.Contains(goal) ? [$"'{word}' can't be a goal, {Lacking(goal)}"] : [],
        };

        IEnumerable<string> Names(string file, char end) => File.ReadLines(Path.Combine(built, file)).Select(line => line.Split(end)[0]);
    }

    /// <summary>What is said of an event of some kind: its name, its tab, what it is about.</summary>
    private static string[] Said(string kind) => kind switch { "" or "HeroDraw" => [""], "Notice" => ["", "_words"], _ => ["", "_tab", "_words"] };

    private static string Lacking(string text) => $"there is no text '{text}'";

    [GeneratedRegex("\"(?<field>icon|text|product|does|type)\": \"(?<word>\\w+)\"")]
    private static partial Regex Named();

    [GeneratedRegex("\"kind\": \"(?<kind>\\w+)\"")]
    private static partial Regex Kind();
}
