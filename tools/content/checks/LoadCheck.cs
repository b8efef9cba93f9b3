using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Client.Config;
using Client.Game;
using Client.Presentation;
using Engine;

namespace Content;

/// <summary>Loads all tables as the game does, which wouldn't start with one that it can't read.</summary>
public static partial class LoadCheck
{
    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    /// <param name="remarks">What the game reports but passes over, such as a price that is there twice. That is a slip as well, though others tell the place of most.</param>
    public static IEnumerable<string> Faults(string content, string built, out string[] remarks)
    {
        var logged = new ConcurrentQueue<string>();
        var write = Log.Write;
        Log.Write = (_, text) => logged.Enqueue(text);
        NLoadResource.Source = new TextFolder(built);
        try
        {
            NLoadResource.LoadAsync(static _ => { }).GetAwaiter().GetResult();
            var scenery = new NSceneAssemble();
            foreach (var level in NGlobal.LevelInfoList.ElementList)
                scenery.Init(level);
            return [];
        }
        catch (InvalidDataException fault)
        {
            return [.. logged, Place().Replace(fault.Message, place => WhereWritten(content, built, place.Groups["file"].Value, int.Parse(place.Groups["line"].Value)))];
        }
        finally
        {
            Log.Write = write;
            remarks = [.. logged];
        }
    }

    /// <summary>A row that is made, as those of heroes are, has no line of its own where people write, and is named by its id.</summary>
    private static string WhereWritten(string content, string built, string file, int line)
    {
        var row = File.ReadLines(Path.Combine(built, file)).ElementAt(line - 1);
        var written = Array.IndexOf(File.ReadAllLines(Path.Combine(content, file)), row);
        return written < 0 ? $"{file} row {row.Split('@')[0]}," : $"{file}:{written + 1}";
    }

    [GeneratedRegex(@"^(?<file>\S+): line (?<line>\d+),")]
    private static partial Regex Place();
}
