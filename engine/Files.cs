namespace Engine;

/// <summary>Where textures, models, sounds, fonts and templates come from. An address is a path without the file's ending.</summary>
public interface IFiles
{
    Stream? Open(string address);
}

public static class Files
{
    /// <summary>Set once at start-up; without it nothing is found.</summary>
    public static IFiles Source { get; set; } = new FolderFiles();

    public static Stream? Open(string address) => Source.Open(address);

    /// <summary>A whole file, or null.</summary>
    public static byte[]? Read(string address)
    {
        using var stream = Open(address);
        if (stream is null)
            return null;

        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
