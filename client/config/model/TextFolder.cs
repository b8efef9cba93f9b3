namespace Client.Config;

/// <summary>Game data that lies in a folder.</summary>
public sealed class TextFolder(string folder) : ITextSource
{
    public Task<string> Load(string path) => File.ReadAllTextAsync(Path.Combine(folder, path));
}
