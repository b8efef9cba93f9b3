/*
 * Makes the sound of a struck thing by adding up fading sine waves, one for each row of its
 * material. Hit looks the material up and throws if it is missing, which Knows can tell
 * beforehand. The sum may rise above 1, so levelling is left to whoever mixes it.
 */
namespace Content;

/// <summary>Things that ring when they are hit: a few swings above each other that die away at different speeds.</summary>
public static class Body
{
    /// <summary>
    /// Ratio multiplies the pitch, Strength sets the starting height, and Lasts multiplies the time
    /// the swing takes to fade.
    /// </summary>
    private readonly record struct Swing(float Ratio, float Strength, float Lasts);

    private static readonly Dictionary<string, Swing[]> _materials = new()
    {
        ["wood"] = [new(1, 1, 1), new(2.57f, 0.5f, 0.55f), new(4.31f, 0.28f, 0.34f), new(6.7f, 0.14f, 0.2f)],
        ["stone"] = [new(1, 1, 1), new(1.83f, 0.8f, 0.8f), new(2.94f, 0.6f, 0.6f), new(4.62f, 0.45f, 0.45f), new(7.13f, 0.3f, 0.3f)],
        ["metal"] = [new(1, 1, 1), new(2.76f, 0.7f, 0.8f), new(5.4f, 0.5f, 0.55f), new(8.93f, 0.3f, 0.35f), new(13.3f, 0.15f, 0.2f)],
        ["tin"] = [new(1, 1, 1), new(1.52f, 0.8f, 0.7f), new(2.31f, 0.7f, 0.6f), new(3.14f, 0.5f, 0.45f), new(4.4f, 0.4f, 0.35f), new(5.93f, 0.25f, 0.25f)],
        ["glass"] = [new(1, 1, 1), new(2.32f, 0.6f, 0.7f), new(4.25f, 0.45f, 0.45f), new(6.63f, 0.3f, 0.3f), new(9.38f, 0.2f, 0.2f)],
        ["bell"] = [new(0.5f, 0.5f, 1.6f), new(1, 1, 1), new(1.19f, 0.55f, 0.8f), new(1.5f, 0.3f, 0.6f), new(2, 0.7f, 0.55f),
            new(2.67f, 0.35f, 0.4f), new(3.01f, 0.3f, 0.35f), new(4.17f, 0.2f, 0.25f)],
        ["chime"] = [new(1, 1, 1), new(2, 0.35f, 0.7f), new(3.01f, 0.18f, 0.45f), new(5.2f, 0.08f, 0.25f)],
        ["drum"] = [new(1, 1, 1), new(1.59f, 0.55f, 0.6f), new(2.14f, 0.35f, 0.45f), new(2.65f, 0.25f, 0.35f), new(3.5f, 0.15f, 0.25f)],
    };

    public static bool Knows(string material) => _materials.ContainsKey(material);

    /// <summary>One blow; the lowest swing has died away after the given time.</summary>
    public static float[] Hit(string material, float pitch, float seconds)
    {
        var samples = new float[(int)(seconds * Recording.Rate)];
        foreach (var swing in _materials[material])
        {
            var turn = MathF.Tau * pitch * swing.Ratio / Recording.Rate;
            // 2.8 radians a sample is about 19.7 kHz. Above half the sample rate a swing would
            // fold back as a false, lower pitch, so the highest ones are left out.
            if (turn > 2.8f)
                continue;

            // After seconds * Lasts the swing has shrunk to e^-6, about a quarter of a percent.
            var fade = MathF.Exp(-6f / (seconds * swing.Lasts * Recording.Rate));
            // Each sample follows from the two before it, which gives a fading sine without a call
            // to Sin for each sample.
            var (next, last) = (2 * MathF.Cos(turn) * fade, fade * fade);
            float before = 0, now = MathF.Sin(turn) * swing.Strength;
            for (var i = 0; i < samples.Length; i++)
            {
                samples[i] += now;
                (before, now) = (now, next * now - last * before);
            }
        }

        return samples;
    }
}
