/*
 * Adds echoes to both channels in place, each from four delay lines that feed back into
 * themselves. The right channel gets delays 7 percent longer, so that the two sides differ.
 */
namespace Content;

/// <summary>Lets a sound echo softly from the walls of a room.</summary>
public static class Room
{
    private static readonly float[] _walls = [0.0297f, 0.0371f, 0.0411f, 0.0437f];

    public static void Fill(Recording sound, float amount, bool loop)
    {
        if (amount <= 0)
            return;

        Fill(sound.Left, amount, 1, loop);
        Fill(sound.Right, amount, 1.07f, loop);
    }

    private static void Fill(float[] channel, float amount, float size, bool loop)
    {
        // Echoes are gathered apart, so every wall hears the dry channel and not the echo of the
        // wall before.
        var echo = new float[channel.Length];
        foreach (var wall in _walls)
        {
            var line = new float[(int)(wall * size * Recording.Rate)];
            float dull = 0;
            // a loop has to begin with the echo of its own end
            for (var i = loop ? -Recording.Rate * 2 : 0; i < channel.Length; i++)
            {
                var at = (i + channel.Length) % channel.Length;
                var slot = (i + Recording.Rate * 2) % line.Length;
                var back = line[slot];
                dull += 0.45f * (back - dull);
                // The factor must stay below 1 for the echo to die away; dull takes some of its
                // edge on each pass.
                line[slot] = channel[at] + dull * 0.8f;
                if (i >= 0)
                    echo[i] += back;
            }
        }

        for (var i = 0; i < channel.Length; i++)
            channel[i] += echo[i] * amount / _walls.Length;
    }
}
