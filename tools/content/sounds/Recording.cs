/*
 * Collects sound in two channels of equal length and writes it out as a WAV file in memory. Mix
 * adds any number of layers, Level then scales the sum by its loudest sample, and Wave turns it
 * into 16-bit numbers. Wave doesn't limit what it gets, so Level has to come first, with a level
 * of at most 1.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Content;

/// <summary>Sound in two channels that layers are mixed into.</summary>
public sealed class Recording(float seconds)
{
    public const int Rate = 44100;

    public float[] Left { get; } = new float[(int)(seconds * Rate)];
    public float[] Right { get; } = new float[(int)(seconds * Rate)];

    /// <summary>Adds samples from a moment on; what runs over the end starts again at the beginning if the sound is a loop.</summary>
    public void Mix(ReadOnlySpan<float> samples, float at, float volume, float pan = 0, bool loop = false)
    {
        // In the middle both sides get the full volume, and pan only takes away from the far side:
        // 0.5 leaves half on the left and all on the right.
        var (left, right) = (volume * MathF.Min(1, 1 - pan), volume * MathF.Min(1, 1 + pan));
        var start = (int)(at * Rate);
        for (var i = 0; i < samples.Length; i++)
        {
            var to = start + i;
            if (to >= Left.Length)
            {
                if (!loop)
                    return;

                // The remainder also holds for a layer that goes round more than once.
                to %= Left.Length;
            }

            Left[to] += samples[i] * left;
            Right[to] += samples[i] * right;
        }
    }

    /// <summary>Brings the loudest moment to a level and rounds off what would be too loud.</summary>
    public void Level(float level)
    {
        var peak = MathF.Max(Peak(Left), Peak(Right));
        // Silence has no peak to divide by.
        if (peak == 0)
            return;

        foreach (var channel in new[] { Left, Right })
        {
            // The peak lands on the level itself, while quieter parts gain: a sample at half the
            // peak ends at about 0.65 of the level.
            for (var i = 0; i < channel.Length; i++)
                channel[i] = MathF.Tanh(channel[i] / peak * 1.25f) * level / MathF.Tanh(1.25f);
        }
    }

    public byte[] Wave(bool stereo)
    {
        var channels = stereo ? 2 : 1;
        var samples = new short[Left.Length * channels];
        for (var i = 0; i < Left.Length; i++)
        {
            // Stereo alternates left and right. Mono adds both at half scale, so two full channels
            // still fit.
            if (stereo)
                (samples[2 * i], samples[2 * i + 1]) = ((short)(Left[i] * 32767), (short)(Right[i] * 32767));
            else
                samples[i] = (short)((Left[i] + Right[i]) * 16383);
        }

        using var memory = new MemoryStream();
        using var writer = new BinaryWriter(memory);
        var size = samples.Length * sizeof(short);
        writer.Write(Encoding.ASCII.GetBytes("RIFF"));
        // Counts the bytes after this field: 4 for WAVE, 24 for the format chunk, 8 for the head
        // of the data chunk, then the samples.
        writer.Write(36 + size);
        writer.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(Rate);
        writer.Write(Rate * channels * sizeof(short));
        writer.Write((short)(channels * sizeof(short)));
        writer.Write((short)16);
        writer.Write(Encoding.ASCII.GetBytes("data"));
        writer.Write(size);
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        return memory.ToArray();
    }

    private static float Peak(float[] channel) => channel.Max(MathF.Abs);
}
