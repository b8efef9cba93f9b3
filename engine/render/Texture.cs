using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// A picture. It holds pixels or an encoded file until a canvas has taken them to the graphics card,
/// where (0, 0) is the lower left corner for all of them, targets included.
/// </summary>
public sealed class Texture
{
    private static readonly byte[] PngStart = [0x89, 0x50, 0x4E, 0x47];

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

    /// <summary>A .png file as it is.</summary>
    public byte[]? File { get; private init; }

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

    public static Texture FromPixels(string name, int width, int height, byte[] pixels) =>
        pixels.Length == width * height * 4 || pixels.Length == width * height
            ? new(name, width, height) { Pixels = pixels }
            : throw new ArgumentException($"{width} x {height} pixels don't take {pixels.Length} bytes.");

    public static Texture Target(string name, int width, int height) =>
        new(name, width, height) { IsTarget = true };

    /// <summary>Reads a .png; one that can't be read is reported and becomes <see cref="Missing"/>.</summary>
    public static Texture Read(string name, byte[] file)
    {
        if (file.Length < 24 || !file.AsSpan().StartsWith(PngStart))
        {
            Log.Error($"{name} isn't a .png picture.");
            return Missing;
        }

        int width = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(16));
        int height = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(20));
        return new(name, width, height) { File = file };
    }

    /// <summary>Finds a picture by its address and reads it once; one that isn't there is reported and becomes <see cref="Missing"/>.</summary>
    public static Texture Load(string address)
    {
        var known = Loop.Current.Part<Dictionary<string, Texture>>();
        return known.TryGetValue(address, out var texture) ? texture : known[address] = ReadFile(address);
    }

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

    private static Texture ReadFile(string address)
    {
        if (Files.Read(address) is { } file)
            return Read(address, file);

        Log.Error($"There is no picture '{address}'.");
        return Missing;
    }
}
