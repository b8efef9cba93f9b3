using System.IO.Compression;
using System.Text;

namespace Protocol;

/// <summary>
/// One state of the content, in a single file: what games may fetch, and what only the server reads. The content's build puts another
/// file in its place when something has changed, so whoever has opened it goes on with the state that it began with.
/// </summary>
public sealed class ContentPack : IDisposable
{
    /// <summary>Where the build puts it.</summary>
    public const string Folder = "Bundles", FileName = "content.zip";

    /// <summary>How the names of those files begin and end that games may fetch.</summary>
    public const string Bundles = "Bundles/", BundleEnding = ".assetbundle";

    /// <summary>The list of them, which has no such ending.</summary>
    public const string BundleList = "NBundleInfos.bytes";

    private readonly ZipArchive _files;

    /// <param name="folder">What the content's build has made.</param>
    /// <exception cref="IOException">It isn't there, or it is damaged.</exception>
    public ContentPack(string folder)
    {
        string path = Path.Combine(folder, Folder, FileName);
        try
        {
            _files = new ZipArchive(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete));
            Names = [.. _files.Entries.Select(static file => file.FullName)];
        }
        catch (InvalidDataException fault)
        {
            throw new IOException($"{path} is damaged; the content's build makes it anew.", fault);
        }
    }

    public IReadOnlyList<string> Names { get; }

    /// <summary>Null if there is no such file.</summary>
    public byte[]? Read(string name)
    {
        // All files are read through one stream.
        lock (_files)
        {
            if (_files.GetEntry(name) is not { } file)
                return null;

            var bytes = new byte[file.Length];
            using var stream = file.Open();
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    /// <exception cref="FileNotFoundException"/>
    public string ReadText(string name)
    {
        using var reader = new StreamReader(new MemoryStream(Read(name) ?? throw new FileNotFoundException($"The content has no {name}.")), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    public void Dispose() => _files.Dispose();
}
