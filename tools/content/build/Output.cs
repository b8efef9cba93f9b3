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
        // Whoever reads the old file meanwhile has it to the end.
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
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
