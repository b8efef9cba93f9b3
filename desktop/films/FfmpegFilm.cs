using System.Buffers.Binary;
using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;

namespace Desktop;

/// <summary>A film that the system's ffmpeg decodes in a process of its own, always to the same size and speed.</summary>
internal sealed class FfmpegFilm : IFilm
{
    private const int WaveHeader = 44;

    /// <summary>Films name no other files, here or elsewhere, that would be played in their place.</summary>
    private static readonly string[] OnlyThisFile = ["-v", "error", "-protocol_whitelist", "file,pipe"];

    private readonly string _path;
    private FilmPictures _pictures;

    private FfmpegFilm(string path, float length, AudioClip? sound)
    {
        _path = path;
        Length = length;
        Sound = sound;
        _pictures = Decode();
    }

    public int Width => 480;
    public int Height => 360;
    public float PicturesPerSecond => 24;
    public float Length { get; }
    public AudioClip? Sound { get; }
    public bool HasEnded => _pictures.HasEnded;

    /// <summary>Null if there is no ffmpeg, or the file is no film.</summary>
    public static Task<IFilm?> Open(string path) => Task.Run<IFilm?>(() =>
    {
        try
        {
            using var probe = Start("ffprobe", [.. OnlyThisFile, "-show_entries", "format=duration", "-of", "csv=p=0", "file:" + path]);
            if (float.TryParse(probe.StandardOutput.ReadToEnd(), CultureInfo.InvariantCulture, out float length))
                return new FfmpegFilm(path, length, ReadSound(path));

            Log.Error($"'{path}' is no film.");
        }
        catch (Win32Exception)
        {
            Log.Warning("Films need the program ffmpeg, which isn't installed.");
        }

        return null;
    });

    public bool Take(byte[] pixels) => _pictures.Take(pixels);

    public void Rewind()
    {
        _pictures.Dispose();
        _pictures = Decode();
    }

    public void Dispose()
    {
        _pictures.Dispose();
        Sound?.Unload();
    }

    private static Process Start(string program, string[] arguments) =>
        Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;

    /// <summary>Without -nostdin it would listen to the terminal that the game was started from: in the background that stops it for good.</summary>
    private static Process StartDecoder(string path, params string[] output) => Start("ffmpeg", ["-nostdin", .. OnlyThisFile, "-i", "file:" + path, .. output, "-"]);

    private static AudioClip? ReadSound(string path)
    {
        using var decoder = StartDecoder(path, "-map", "0:a:0?", "-ar", "44100", "-ac", "2", "-bitexact", "-f", "wav");
        using var wave = new MemoryStream();
        decoder.StandardOutput.BaseStream.CopyTo(wave);
        if (wave.Length <= WaveHeader)
            return null;

        // Whoever writes into a pipe can't go back to fill in the sizes.
        var file = wave.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), file.Length - 8);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(WaveHeader - 4), file.Length - WaveHeader);
        return AudioClip.Read(Path.GetFileName(path), file);
    }

    private FilmPictures Decode() => new(Width * Height * 4, StartDecoder(
        _path, "-an",
        "-vf", $"fps={PicturesPerSecond},scale={Width}:{Height}:force_original_aspect_ratio=decrease,pad={Width}:{Height}:-1:-1,vflip",
        "-pix_fmt", "rgba", "-f", "rawvideo"));
}
