namespace Engine;

/// <summary>Where opened films come from.</summary>
public static class Films
{
    /// <summary>Opens a film's file beside the frames; null for one that can't be played. Without it no film can.</summary>
    public static Func<string, Task<IFilm?>>? Opener { get; set; }

    /// <param name="name">An address, or the path of a file that lies elsewhere.</param>
    internal static Task<IFilm?> Open(string name)
    {
        if (Opener is null || PathOf(name) is not { } path)
        {
            Log.Warning($"The film '{name}' can't be played.");
            return Task.FromResult<IFilm?>(null);
        }

        return Opener(path);
    }

    private static string? PathOf(string name)
    {
        if (Path.IsPathRooted(name))
            return File.Exists(name) ? name : null;

        using var stream = Files.Open(name);
        return (stream as FileStream)?.Name;
    }
}
