using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// A picture. It holds pixels or an encoded file until a canvas has taken them to the graphics card,
/// where (0, 0) is the lower left corner for all of them, targets included.
/// </summary>
public sealed class Texture
{
    private const int PngHeader = 24;

    private static readonly byte[] PngStart = [0x89, 0x50, 0x4E, 0x47];

    private byte[]? _file;
    private string? _address;

    private Texture(string name, int width, int height)
    {
        Name = name;
        Width = width;
        Height = height;
    }

    public static Texture White { get; } = FromPixels("white", 1, 1, [255, 255, 255, 255]);

    /// <summary>Stands in for what can't be found or read, plain to see.</summary>
    public static Texture Missing { get; } = FromPixels("missing", 2, 2,
        [255, 0, 200, 255, 30, 30, 30, 255, 30, 30, 30, 255, 255, 0, 200, 255]);

    public string Name { get; set; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>Rows from the lowest; a pixel has four bytes, red, green, blue and alpha, or only one.</summary>
    public byte[]? Pixels { get; private init; }

    public int BytesPerPixel => Pixels is null ? 4 : Pixels.Length / (Width * Height);

    /// <summary>A camera draws into it.</summary>
    public bool IsTarget { get; private init; }

    /// <summary>Without it single pixels show, as palettes want it.</summary>
    public bool Smooth { get; set; } = true;

    public bool Repeats { get; set; }

    /// <summary>Counts up when the pixels have changed.</summary>
    public int Version { get; private set; }

    /// <summary>The rows that the graphics card's copy lacks; a canvas that has taken them calls <see cref="Settled"/>.</summary>
    public Range ChangedRows { get; private set; }

    /// <summary>What the canvas made of this picture.</summary>
    public IDisposable? Uploaded { get; set; }

    /// <summary>The frame in which a canvas last wanted it.</summary>
    public long DrawnAt { get; set; }

    public static Texture FromPixels(string name, int width, int height, byte[] pixels) =>
        pixels.Length == width * height * 4 || pixels.Length == width * height
            ? new(name, width, height) { Pixels = pixels }
            : throw new ArgumentException($"{width} x {height} pixels don't take {pixels.Length} bytes.");

    public static Texture Target(string name, int width, int height) =>
        new(name, width, height) { IsTarget = true };

    /// <summary>Takes a .png; one that can't be read is reported and becomes <see cref="Missing"/>.</summary>
    public static Texture Read(string name, byte[] file)
    {
        if (Start(name, file) is not { } texture)
            return Missing;

        texture._file = file;
        return texture;
    }

    /// <summary>Finds a picture by its address, once; one that isn't there is reported and becomes <see cref="Missing"/>.</summary>
    public static Texture Load(string address)
    {
        var known = Loop.Current.Part<Dictionary<string, Texture>>();
        return known.TryGetValue(address, out var texture) ? texture : known[address] = Find(address);
    }

    /// <summary>The whole .png file. Only its beginning is read before somebody draws the picture.</summary>
    public byte[]? ReadFile() => _file ?? (_address is null ? null : Files.Read(_address));

    /// <summary>Tells that some rows of <see cref="Pixels"/> have other colours now.</summary>
    public void Changed(int firstRow, int endRow)
    {
        ChangedRows = ChangedRows.Equals(default)
            ? firstRow..endRow
            : Math.Min(firstRow, ChangedRows.Start.Value)..Math.Max(endRow, ChangedRows.End.Value);
        Version++;
    }

    public void Settled() => ChangedRows = default;

    /// <summary>Frees the graphics card's copy; drawing the picture again brings it back.</summary>
    public void Unload()
    {
        Uploaded?.Dispose();
        Uploaded = null;
    }

    private static Texture Find(string address)
    {
        using var stream = Files.Open(address);
        if (stream is null)
        {
            Log.Error($"There is no picture '{address}'.");
            return Missing;
        }

        var header = new byte[PngHeader];
        stream.ReadAtLeast(header, PngHeader, throwOnEndOfStream: false);
        if (Start(address, header) is not { } texture)
            return Missing;

        texture._address = address;
        return texture;
    }

    private static Texture? Start(string name, ReadOnlySpan<byte> file)
    {
        if (file.Length >= PngHeader && file.StartsWith(PngStart))
            return new(name, BinaryPrimitives.ReadInt32BigEndian(file[16..]), BinaryPrimitives.ReadInt32BigEndian(file[20..]));

        Log.Error($"{name} isn't a .png picture.");
        return null;
    }
}
