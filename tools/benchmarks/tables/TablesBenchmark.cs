using System.Diagnostics;
using System.Runtime.CompilerServices;
using Client.Config;
using Client.Game;
using nietras.SeparatedValues;

namespace Benchmark;

/// <summary>
/// Loads all tables of the game, the largest made longer, and reads the same texts into strings with a fast reader.
/// Says how the two compare; the tables should load at no less than 0.6 of its speed.
/// The first load is a player's only one. Publish this program to see it with compiled code, as the game has it.
/// The root object is there before: most of it is what the client knows of the player, which no table needs.
/// </summary>
internal static class TablesBenchmark
{
    private const int Rows = 50_000;
    private const int Settling = 40;
    private const int Rounds = 21;

    public static int Run(string[] args)
    {
        var texts = new MemoryTexts(args.Length > 0 ? args[0] : "artifacts/content", Rows);
        NLoadResource.Source = texts;
        RuntimeHelpers.RunClassConstructor(typeof(NGlobal).TypeHandle);

        var typed = new List<double>();
        var strings = new List<double>();
        for (var round = 0; round < Settling + Rounds; round++)
        {
            typed.Add(Time(() => NLoadResource.LoadAsync(_ => { }).Wait()));
            strings.Add(Time(texts.ReadIntoStrings));
        }

        var ours = Median(typed);
        var theirs = Median(strings);
        Console.WriteLine($"{texts.Length / 1e6:0.0} million characters, {Rows} rows in {texts.Largest}");
        Console.WriteLine($"typed rows {ours:0.0} ms, first time {typed[0]:0.0} ms; strings only {theirs:0.0} ms; {theirs / ours:0.00} of its speed");
        return theirs / ours >= 0.6 ? 0 : 1;
    }

    /// <summary>Both are compiled anew, and better, until they have run for a while.</summary>
    private static double Median(List<double> times) => times.Skip(Settling).Order().ElementAt(Rounds / 2);

    private static double Time(Action run)
    {
        GC.Collect();
        var watch = Stopwatch.StartNew();
        run();
        return watch.Elapsed.TotalMilliseconds;
    }
}

internal sealed class MemoryTexts : ITextSource
{
    private readonly Dictionary<string, string> _texts;

    public MemoryTexts(string folder, int rows)
    {
        _texts = Directory.GetFiles(Path.Combine(folder, "Text"), "*.bytes", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), File.ReadAllText);

        Largest = Tables.MaxBy(text => text.Value.Length).Key;
        // Rows only: the header and the notes below it stay where they are.
        var rest = _texts[Largest].Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Where(line => char.IsAsciiDigit(line[0]) && line.Contains('@')).Select(line => line[line.IndexOf('@')..]).ToArray();
        _texts[Largest] = _texts[Largest].TrimEnd() + string.Concat(Enumerable.Range(0, rows).Select(i => $"\n{1_000_000 + i}{rest[i % rest.Length]}"));
    }

    public string Largest { get; }

    /// <summary>Their first line names the columns. Others hold texts.</summary>
    private IEnumerable<KeyValuePair<string, string>> Tables => _texts.Where(text => text.Value.AsSpan(0, Math.Max(0, text.Value.IndexOf('\n'))).Contains('@'));

    public long Length => _texts.Values.Sum(text => (long)text.Length);

    public Task<string> Load(string path) => Task.FromResult(_texts[path]);

    public void ReadIntoStrings()
    {
        foreach (var text in Tables)
        {
            var rows = new List<string[]>();
            using var reader = Sep.New('@').Reader(options => options with { DisableColCountCheck = true }).FromText(text.Value);
            foreach (var row in reader)
            {
                var cells = new string[row.ColCount];
                for (var i = 0; i < cells.Length; i++)
                    cells[i] = row[i].ToString();
                rows.Add(cells);
            }
        }
    }
}
