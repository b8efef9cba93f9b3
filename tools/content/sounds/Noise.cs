/*
 * Filters noise around a gliding pitch and shapes its loudness. Blow runs the filter sample by
 * sample and Shape gives the factor for each moment; the same seed and settings give the same
 * samples.
 */
namespace Content;

/// <summary>Air, fire and gravel: random swings around a pitch that may move.</summary>
public static class Noise
{
    public static float[] Blow(float from, float to, float seconds, float width, float attack, int seed)
    {
        var chance = new Random(seed);
        var samples = new float[(int)(seconds * Recording.Rate)];
        float low = 0, band = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / (float)samples.Length;
            // Glides by equal ratios, so both ends must be above zero: 400 to 100 passes 200
            // halfway.
            var pitch = from * MathF.Pow(to / from, time);
            var turn = 2 * MathF.Sin(MathF.PI * MathF.Min(pitch, 7000) / Recording.Rate);
            low += turn * band;
            // A larger width damps the band more, which lets a wider range of pitches through.
            band += turn * (chance.NextSingle() * 2 - 1 - low - width * band);
            samples[i] = band * Shape(time * seconds, seconds, attack);
        }

        return samples;
    }

    /// <summary>Up in the attack, then down to nothing.</summary>
    private static float Shape(float at, float seconds, float attack)
    {
        var rise = attack > 0 ? MathF.Min(1, at / attack) : 1;
        var fall = 1 - MathF.Max(0, at - attack) / (seconds - attack);
        return rise * fall * fall;
    }
}
