/*
 * Turns a pitch in swings a second and a length in seconds into samples for one channel. The table
 * binds names to settings: Bowed dulls a saw wave, Flute adds sine waves and breath, Plucked sends
 * noise round a buffer, and Body.Hit serves the struck instruments. The result need not last
 * exactly the seconds asked for, as some add a release and others have a least or fixed length.
 * The random seeds are fixed, so equal arguments give equal samples.
 */
namespace Content;

/// <summary>Plays one note.</summary>
public delegate float[] Instrument(float pitch, float seconds);

/// <summary>Everything that plays notes, for tunes and for sounds.</summary>
public static class Instruments
{
    public static readonly Dictionary<string, Instrument> All = new()
    {
        ["fiddle"] = (pitch, seconds) => Bowed(pitch, seconds, attack: 0.06f, bright: 7, vibrato: 0.006f),
        ["strings"] = (pitch, seconds) => Bowed(pitch, seconds, attack: 0.35f, bright: 4, vibrato: 0.004f),
        ["horn"] = (pitch, seconds) => Bowed(pitch, seconds, attack: 0.09f, bright: 3.2f, vibrato: 0.002f),
        ["flute"] = Flute,
        ["soft"] = (pitch, seconds) => Bowed(pitch, seconds, attack: 0.02f, bright: 1.2f, vibrato: 0),
        ["harp"] = (pitch, seconds) => Plucked(pitch, MathF.Max(seconds, 1.6f), 0.996f, 0.5f),
        ["lute"] = (pitch, seconds) => Plucked(pitch, MathF.Max(seconds, 0.8f), 0.99f, 0.25f),
        ["bass"] = (pitch, seconds) => Plucked(pitch, seconds + 0.15f, 0.994f, 0.7f),
        ["chime"] = (pitch, seconds) => Body.Hit("chime", pitch, MathF.Max(seconds, 1.2f)),
        ["bell"] = (pitch, seconds) => Body.Hit("bell", pitch, MathF.Max(seconds, 2.5f)),
        ["marimba"] = (pitch, _) => Body.Hit("wood", pitch, 0.5f),
    };

    /// <summary>A string under a bow or air in a horn: many overtones, dulled above a multiple of the pitch.</summary>
    private static float[] Bowed(float pitch, float seconds, float attack, float bright, float vibrato)
    {
        const float release = 0.12f;
        var samples = new float[(int)((seconds + release) * Recording.Rate)];
        float phase = 0, dull = 0, duller = 0;
        // The part of the gap that a filter step closes, for a cut-off at pitch * bright but at
        // most 9000 Hz. A fiddle at 440 has its cut-off at 3080 Hz, which gives about 0.36.
        var open = 1 - MathF.Exp(-MathF.Tau * MathF.Min(pitch * bright, 9000) / Recording.Rate);
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / (float)Recording.Rate;
            // The vibrato grows in over a third of a second and sways about 5.4 times a second,
            // which is 34 / tau.
            var sway = 1 + vibrato * MathF.Min(1, time * 3) * MathF.Sin(time * 34);
            var step = pitch * sway / Recording.Rate;
            phase = (phase + step) % 1;
            // Two equal filters in a row make the overtones above the cut-off fall away twice as
            // steeply as one would.
            dull += open * (Saw(phase, step) - dull);
            duller += open * (dull - duller);
            // The release starts only after the asked length, so a note rings on into the next
            // instead of breaking off.
            samples[i] = duller * MathF.Min(1, time / attack) * Math.Clamp((seconds + release - time) / release, 0, 1);
        }

        return samples;
    }

    /// <summary>A saw with its corner rounded off, which keeps high notes clean.</summary>
    private static float Saw(float phase, float step)
    {
        var value = 2 * phase - 1;
        if (phase < step)
        {
            // Just after the jump x runs from 0 to 1. At phase 0 the value is -1 + 1 = 0, halfway
            // between the ends of the saw.
            var x = phase / step;
            return value - (2 * x - x * x - 1);
        }

        if (phase <= 1 - step)
            return value;

        // Just before the jump y runs from -1 to 0 and bends the value from near 1 down to 0,
        // where it meets the branch above.
        var y = (phase - 1) / step;
        return value - (y * y + 2 * y + 1);
    }

    private static float[] Flute(float pitch, float seconds)
    {
        const float release = 0.08f;
        var chance = new Random(1);
        var samples = new float[(int)((seconds + release) * Recording.Rate)];
        float phase = 0, air = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / (float)Recording.Rate;
            phase = (phase + pitch * (1 + 0.004f * MathF.Min(1, time * 2) * MathF.Sin(time * 31)) / Recording.Rate) % 1;
            // Each step closes a fifth of the gap to a new random value, which takes the hiss out
            // of the noise.
            air += 0.2f * (chance.NextSingle() * 2 - 1 - air);
            var tone = MathF.Sin(phase * MathF.Tau) + 0.22f * MathF.Sin(phase * 2 * MathF.Tau) + 0.08f * MathF.Sin(phase * 3 * MathF.Tau);
            samples[i] = (tone * 0.8f + air * 0.12f) * MathF.Min(1, time / 0.05f) * Math.Clamp((seconds + release - time) / release, 0, 1);
        }

        return samples;
    }

    /// <summary>A burst that runs round a string and loses its edge with every turn.</summary>
    private static float[] Plucked(float pitch, float seconds, float keep, float soft)
    {
        var chance = new Random(7);
        // Together with share below, this tunes the string to fractions of a sample. A pitch of
        // 440 gives 100.23 - 0.5 = 99.73, so a buffer of 100 and a share of 0.73.
        var length = Recording.Rate / pitch - 0.5f;
        var text = new float[(int)length + 1];
        float last = 0;
        for (var i = 0; i < text.Length; i++)
            text[i] = last += (1 - soft) * (chance.NextSingle() * 2 - 1 - last);

        // what doesn't swing would stay in the string for long
        var middle = text.Average();
        for (var i = 0; i < text.Length; i++)
            text[i] -= middle;

        var samples = new float[(int)(seconds * Recording.Rate)];
        var share = length - (int)length;
        float before = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var at = i % text.Length;
            var now = text[at];
            var next = text[(at + 1) % text.Length];
            // The last 1500 samples, about 34 milliseconds, fade out so that the cut makes no
            // click.
            samples[i] = now * 1.6f * MathF.Min(1, (samples.Length - i) / 1500f);
            var turned = keep * 0.5f * (now + next);
            // Averaging with the next sample shortens a turn by half a sample, and blending in the
            // previous result lengthens it by share. At 440 that makes 100 - 0.5 + 0.73 = 100.23
            // samples, the wanted length.
            text[at] = (1 - share) * turned + share * before;
            before = turned;
        }

        return samples;
    }
}
