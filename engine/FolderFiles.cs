namespace Engine;

/// <summary>
/// Looks through folders in the order given. A file counts under its name, with its own, another or no ending; only for a
/// template no other file stands in.
/// </summary>
public sealed class FolderFiles(params string[] folders) : IFiles
{
    private readonly string[] _folders = [.. folders.Select(f => Path.GetFullPath(f) + Path.DirectorySeparatorChar)];

    public Stream? Open(string address) => Find(address) is { } path ? File.OpenRead(path) : null;

    public IEnumerable<string> List(string folder) => _folders
        .Select(top => (Top: top, Path: Path.GetFullPath(Path.Combine(top, folder))))
        .Where(static place => place.Path.StartsWith(place.Top, StringComparison.Ordinal) && Directory.Exists(place.Path))
        .SelectMany(static place => Directory.EnumerateFiles(place.Path, "*", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(place.Top, file), null).Replace(Path.DirectorySeparatorChar, '/')))
        .Distinct();

    public string? Find(string address)
    {
        foreach (var folder in _folders)
        {
            var path = Path.GetFullPath(Path.Combine(folder, address));
            // Addresses come from tables and downloads too; they mustn't lead out of the folder.
            if (!path.StartsWith(folder, StringComparison.Ordinal))
                continue;
            if (File.Exists(path))
                return path;
            if (!path.EndsWith(TemplateStore.Ending, StringComparison.Ordinal) && WithAnyEnding(path) is { } found)
                return found;
        }

        return null;
    }

    private static string? WithAnyEnding(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        if (!Directory.Exists(folder))
            return null;

        return First(Path.GetFileName(path)) ?? First(Path.GetFileNameWithoutExtension(path));

        string? First(string name) => name.Length == 0 || name.AsSpan().ContainsAny('*', '?')
            ? null
            : Directory.EnumerateFiles(folder, name + ".*")
                .Where(f => Path.GetFileNameWithoutExtension(f) == name)
                .Min(StringComparer.Ordinal);
    }
}
