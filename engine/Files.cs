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

    /// <summary>Writes a file of this device anew. A program that ends halfway leaves the old one whole.</summary>
    /// <param name="write">Writes to the path that it is given.</param>
    public static void Replace(string path, Action<string> write)
    {
        string beside = path + ".new";
        write(beside);
        File.Move(beside, path, overwrite: true);
    }
}
