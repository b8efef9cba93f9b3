/*
 * Builds a small WAV file in memory, field by field in the order that the format demands.
 */
namespace Client.Tests;

internal static class Silence
{
    /// <summary>
    /// One channel of one-byte samples makes this the sample rate, the byte rate and the data's
    /// length at once.
    /// </summary>
    private const int Second = 8000;

    /// <summary>A sound file of a second.</summary>
    public static byte[] File()
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(36 + Second);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(Second);
        writer.Write(Second);
        writer.Write((short)1);
        writer.Write((short)8);
        writer.Write("data"u8);
        writer.Write(Second);
        writer.Write(new byte[Second]);
        return file.ToArray();
    }
}
