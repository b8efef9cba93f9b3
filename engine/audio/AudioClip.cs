using System.Buffers.Binary;

namespace Engine;

/// <summary>A sound as its .wav file holds it. Its length is known without a device.</summary>
public sealed class AudioClip
{
    /// <summary>Seconds; longer clips are read as they play.</summary>
    private const float LongestInMemory = 10;

    private AudioClip(string name, float length)
    {
        Name = name;
        Length = length;
    }

    public string Name { get; }

    /// <summary>The whole file; empty for a clip that is read as it plays.</summary>
    public byte[] File { get; private init; } = [];

    /// <summary>Where the file of a long clip lies.</summary>
    public string? Path { get; private init; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>What the device made of this sound.</summary>
    public IDisposable? Uploaded { get; set; }

    private static FileCache<Task<AudioClip?>> Known => Loop.Current.Part<FileCache<Task<AudioClip?>>>();

    /// <summary>Finds a sound by its address; one that isn't there or is broken is reported once and null.</summary>
    public static AudioClip? Load(string address) => Known.Get(address, static a => Task.FromResult(ReadFile(a))).GetAwaiter().GetResult();

    /// <summary>Begins to read a sound beside the frames, so that it is there when it is asked for.</summary>
    public static void Prepare(string address) => Known.Get(address, static a => Task.Run(() => ReadFile(a)));

    /// <summary>Frees the device's copy; playing the sound again brings it back.</summary>
    public void Unload()
    {
        Uploaded?.Dispose();
        Uploaded = null;
    }

    public static AudioClip? Read(string name, byte[] file)
    {
        using var stream = new MemoryStream(file);
        return Read(name, stream);
    }

    private static AudioClip? ReadFile(string address)
    {
        using var stream = Files.Open(address);
        if (stream is null)
        {
            Log.Error($"There is no sound '{address}'.");
            return null;
        }

        return Read(address[(address.LastIndexOf('/') + 1)..], stream);
    }

    private static AudioClip? Read(string name, Stream stream)
    {
        if (LengthOf(stream) is not { } length)
        {
            Log.Error($"The sound '{name}' isn't a .wav file.");
            return null;
        }

        if (length > LongestInMemory && stream is FileStream { Name: var path })
            return new(name, length) { Path = path };

        var file = new byte[stream.Length];
        stream.Position = 0;
        stream.ReadExactly(file);
        return new(name, length) { File = file };
    }

    private static float? LengthOf(Stream file)
    {
        Span<byte> start = stackalloc byte[12], part = stackalloc byte[8], format = stackalloc byte[12];
        if (!Fill(file, start) || !start.StartsWith("RIFF"u8) || !start[8..].StartsWith("WAVE"u8))
            return null;

        uint perSecond = 0;
        while (Fill(file, part))
        {
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(part[4..]);
            long next = file.Position + size + size % 2;
            if (part.StartsWith("data"u8))
                return perSecond == 0 ? null : Math.Min(size, file.Length - file.Position) / (float)perSecond;

            if (part.StartsWith("fmt "u8) && Fill(file, format))
                perSecond = BinaryPrimitives.ReadUInt32LittleEndian(format[8..]);
            file.Position = next;
        }

        return null;
    }

    private static bool Fill(Stream file, Span<byte> bytes) => file.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false) == bytes.Length;
}
