using System.Collections.Concurrent;

namespace Content;

/// <summary>All recipes of figures by name. A file that can't be read fails those who ask for it.</summary>
public sealed class Recipes
{
    private readonly ConcurrentDictionary<string, Line> _known = new();
    private readonly ConcurrentDictionary<string, object> _files = new();

    public Recipes(IEnumerable<string> files, Func<string, string> shownAs)
    {
        Parallel.ForEach(files, file =>
        {
            var name = shownAs(file);
            try
            {
                var lines = LineReader.Read(file, name);
                _files[name] = lines;
                if (lines.Find(line => !_known.TryAdd(line.Name, line)) is { } twin)
                    _files[name] = twin.Fault($"'{twin.Name}' exists already in {_known[twin.Name].File}");
            }
            catch (RecipeException e)
            {
                _files[name] = e;
            }
        });
    }

    /// <summary>The recipes of one file.</summary>
    public List<Line> In(string file) => _files[file] as List<Line> ?? throw (RecipeException)_files[file];

    public Line Find(string name, Line asker) => _known.GetValueOrDefault(name) ?? throw asker.Fault($"there is no recipe '{name}'");
}
