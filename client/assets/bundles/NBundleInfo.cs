namespace Client.Assets;

/// <summary>A file that can be had without a new program, as a list of such bundles names it.</summary>
public sealed partial class NBundleInfo : NDataElement
{
    /// <summary>The address of what it holds, without an ending.</summary>
    [Column] public string FileName { get; set; } = "";

    /// <summary>Compared as a text.</summary>
    [Column] public string Version { get; set; } = "";

    /// <summary>The file's ending, with its point.</summary>
    [Column("Extension")] public string FileExtension { get; set; } = "";

    [Column] public int FileBytes { get; set; }

    /// <summary>Its content's SHA-256 digest in hexadecimal digits. Where a list has none, the size has to do.</summary>
    [Column] public string Hash { get; set; } = "";

    public string CompareKey => FileName + FileExtension;

    /// <summary>Stays what it was when it was first asked for.</summary>
    public string CacheKey => field ??= CompareKey + Version;

    /// <summary>The same file in the same version, whatever its size.</summary>
    public bool Equals(NBundleInfo value) => CompareKey == value.CompareKey && Version == value.Version;
}
