using System.Text.RegularExpressions;
using Server;

namespace Content;

/// <summary>Puts what only the server reads beside the tables, so that it finds all in one folder.</summary>
public static class ServerMaker
{
    public static Job Job(Art art)
    {
        var content = Path.GetFullPath(art.Find(".."));
        string[] files = [.. Directory.GetFiles(content, "*.json").Concat(Directory.GetFiles(Path.Combine(content, "notice"))).Order(StringComparer.Ordinal)];
        return new Job("Server", files, output =>
        {
            // The server begins with these and would refuse to start.
            RulesFile.Read<Economy>("server.json", File.ReadAllText(Path.Combine(content, "server.json")));
            RulesFile.Read<CalendarEvent[]>("events.json", File.ReadAllText(Path.Combine(content, "events.json")));
            RecipeException.ThrowAny(Twice(Path.Combine(content, "events.json")));
            foreach (var file in files)
                output.Write(Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes(file));
        });
    }

    /// <summary>Of two events or steps with one id, players would see one and pay for the other.</summary>
    private static IEnumerable<string> Twice(string file)
    {
        var seen = new Dictionary<string, int>();
        return from line in File.ReadLines(file).Index()
               from id in Regex.Matches(line.Item, "(?<!//.*)\"id\": *(\\d+)").Select(static match => match.Groups[1].Value)
               where !seen.TryAdd(id, line.Index + 1)
               select $"{Path.GetFileName(file)}:{line.Index + 1} the id '{id}' is there already, in line {seen[id]}";
    }
}
