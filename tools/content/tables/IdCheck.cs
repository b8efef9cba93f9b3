using System.Text.RegularExpressions;

namespace Content;

/// <summary>Finds ids that no table has, wherever people write: every number of six or seven digits is one, unless it is round.</summary>
public static partial class IdCheck
{
    /// <summary>Has more experience in it than ids.</summary>
    private const string Amounts = "DataShenShouRankConsume";

    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        var known = Files(built, "Text", "*.bytes").SelectMany(File.ReadLines).Select(static line => line.Split('@', ',')[0]).ToHashSet();
        return from file in (string[])[.. Files(content, "", "*.txt"), .. Files(content, "", "*.json"), .. Files(content, "Lua", "*.lua"), .. Files(content, "Text", "*.bytes")]
               where !file.Contains("/art/") && !file.Contains(Amounts)
               from line in File.ReadLines(file).Index()
               from id in Id().Matches(line.Item).Select(static id => id.Value).Distinct()
               where !known.Contains(id)
               select $"{Path.GetRelativePath(content, file)}:{line.Index + 1} no table has the id {id}";
    }

    private static string[] Files(string root, string folder, string pattern) => Directory.GetFiles(Path.Combine(root, folder), pattern, SearchOption.AllDirectories);

    /// <summary>Not part of a longer number or name, nor of an id that is made for each hero, nor a number that stands for "never".</summary>
    [GeneratedRegex(@"(?<![\w.#}-])(?!999999)\d{4,5}(?!00)\d\d(?![\w.{])")]
    private static partial Regex Id();
}
