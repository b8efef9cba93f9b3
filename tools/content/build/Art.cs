namespace Content;

/// <summary>The folder with all recipes and drawings.</summary>
public sealed class Art
{
    private readonly string _folder;
    private readonly Lazy<Recipes> _recipes;
    private readonly Lazy<Heroes> _heroes;

    public Art(string folder)
    {
        _folder = Path.GetFullPath(folder);
        PartFiles = Files("parts", "*.fig");
        _recipes = new Lazy<Recipes>(() => new Recipes(PartFiles.Concat(Files("figures", "*.fig")), Short));
        _heroes = new Lazy<Heroes>(() => new Heroes(this));
    }

    /// <summary>The recipes that others use; when one changes, every figure is made again.</summary>
    public string[] PartFiles { get; }

    public Recipes Recipes => _recipes.Value;

    public Heroes Heroes => _heroes.Value;

    /// <summary>The files of one kind in a folder and below it, always in the same order.</summary>
    public string[] Files(string folder, string pattern)
    {
        var path = Path.Combine(_folder, folder);
        if (!Directory.Exists(path))
            return [];

        var files = Directory.GetFiles(path, pattern, SearchOption.AllDirectories);
        Array.Sort(files, StringComparer.Ordinal);
        return files;
    }

    public string Find(string file) => Path.Combine(_folder, file);

    /// <summary>The file of a drawing among sprites and icons.</summary>
    public string Svg(string name, Line asker) => Drawings(name).FirstOrDefault(File.Exists) ?? throw asker.Fault($"there is no drawing '{name}'");

    /// <summary>Where a drawing may be.</summary>
    public string[] Drawings(string name) => [Find($"icons/{name}.svg"), Find($"sprites/{name}.svg")];

    /// <summary>A path as messages show it.</summary>
    public string Short(string path) => Path.GetRelativePath(_folder, path).Replace('\\', '/');
}
