namespace Client.Config;

/// <summary>Game data among the other files of the content.</summary>
public sealed class FileTexts : ITextSource
{
    public async Task<string> Load(string path)
    {
        using var stream = Files.Open(path) ?? throw new FileNotFoundException($"There is no file '{path}'.");
        using var reader = new StreamReader(stream);
        return await reader.ReadToEndAsync().ConfigureAwait(false);
    }
}
