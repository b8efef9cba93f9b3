using SkiaSharp;

namespace Content;

/// <summary>Where a job writes its files; an address is the path the game asks for, without its ending.</summary>
public sealed class Output(string folder)
{
    public string Folder { get; } = folder;

    /// <summary>The files written so far, relative to the folder.</summary>
    public List<string> Files { get; } = [];

    public void Write(string file, ReadOnlySpan<byte> bytes)
    {
        var path = Path.Combine(Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
        Files.Add(file);
    }

    public void Write(string file, string text) => Write(file, System.Text.Encoding.UTF8.GetBytes(text));

    public void Write(string file, SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 4)) ?? throw new IOException($"{file} can't be packed");
        Write(file, png.AsSpan());
    }
}
