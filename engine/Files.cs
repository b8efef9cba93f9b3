namespace Engine;

/// <summary>Where textures, models, sounds, fonts and templates come from. An address is a path without the file's ending.</summary>
public interface IFiles
{
    Stream? Open(string address);

    /// <summary>The addresses of all files in a folder and below it.</summary>
    IEnumerable<string> List(string folder) => [];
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
        return stream is null ? null : ReadAll(stream);
    }

    public static byte[] ReadAll(Stream stream)
    {
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
