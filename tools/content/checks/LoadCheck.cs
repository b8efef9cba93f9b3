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
    public static IReadOnlyCollection<string> Faults(string content, string built)
    {
        var faults = new List<string>();
        var write = Log.Write;
        // What the game passes over, such as a price that is there twice, is a slip as well.
        Log.Write = (_, text) =>
        {
            lock (faults)
                faults.Add(text);
        };
        NLoadResource.Source = new TextFolder(built);
        try
        {
            NLoadResource.LoadAsync(static _ => { }).GetAwaiter().GetResult();
            var scenery = new NSceneAssemble();
            foreach (var level in NGlobal.LevelInfoList.ElementList)
                scenery.Init(level);
        }
        catch (InvalidDataException fault)
        {
            faults.Add(Place().Replace(fault.Message, place => WhereWritten(content, built, place.Groups["file"].Value, int.Parse(place.Groups["line"].Value))));
        }
        finally
        {
            Log.Write = write;
        }

        return faults;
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
