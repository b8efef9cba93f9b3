using System.Buffers.Binary;

namespace Engine;

/// <summary>A sound as its .wav file holds it. Its length is known without a device.</summary>
public sealed class AudioClip
{
    private AudioClip(string name, byte[] file, float length)
    {
        Name = name;
        File = file;
        Length = length;
    }

    public string Name { get; }
    public byte[] File { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>What the device made of this sound.</summary>
    public IDisposable? Uploaded { get; set; }

    /// <summary>Finds a sound by its address; one that isn't there or is broken is reported once and null.</summary>
    public static AudioClip? Load(string address)
    {
        var known = Loop.Current.Part<Dictionary<string, AudioClip?>>();
        return known.TryGetValue(address, out var clip) ? clip : known[address] = ReadFile(address);
    }

    public static AudioClip? Read(string name, byte[] file)
    {
        if (LengthOf(file) is { } length)
            return new(name, file, length);

        Log.Error($"The sound '{name}' isn't a .wav file.");
        return null;
    }

    private static AudioClip? ReadFile(string address)
    {
        using var stream = Files.Open(address);
        if (stream is null)
        {
            Log.Error($"There is no sound '{address}'.");
            return null;
        }

        using var copy = new MemoryStream();
        stream.CopyTo(copy);
        return Read(address[(address.LastIndexOf('/') + 1)..], copy.ToArray());
    }

    private static float? LengthOf(ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file.StartsWith("RIFF"u8) || !file[8..].StartsWith("WAVE"u8))
            return null;

        uint perSecond = 0;
        for (long at = 12; at + 8 <= file.Length;)
        {
            var part = file[(int)at..];
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(part[4..]);
            if (part.StartsWith("fmt "u8) && part.Length >= 20)
                perSecond = BinaryPrimitives.ReadUInt32LittleEndian(part[16..]);
            if (part.StartsWith("data"u8))
                return perSecond == 0 ? null : Math.Min(size, part.Length - 8) / (float)perSecond;
            at += 8 + (long)size + size % 2;
        }

        return null;
    }
}
