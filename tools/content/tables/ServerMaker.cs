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
            foreach (var file in files)
                output.Write(Path.GetRelativePath(content, file).Replace('\\', '/'), File.ReadAllBytes(file));
        });
    }
}
