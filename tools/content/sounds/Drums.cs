/*
 * Builds the beats of a drum line from struck bodies and bursts of noise, each once for the whole
 * run. Beat looks a name up in the shared cache and builds the sound only on a miss, and Mixed
 * adds its layers together.
 */
using System.Collections.Concurrent;

namespace Content;

/// <summary>The beats that a tune's drum line may use.</summary>
public static class Drums
{
    /// <summary>
    /// Callers get the stored array itself, so they must only read it.
    /// </summary>
    private static readonly ConcurrentDictionary<string, float[]> _known = new();

    /// <summary>
    /// An unknown name throws before anything is stored, and the fault comes from the line that was
    /// passed in. Each noise layer has a fixed seed, so a beat comes out the same every time.
    /// </summary>
    public static float[] Beat(string name, Line line) => _known.GetOrAdd(name, _ => name switch
    {
        "low" => Mixed((Body.Hit("drum", 68, 0.5f), 1), (Noise.Blow(300, 120, 0.05f, 1, 0, 1), 0.6f)),
        "mid" => Mixed((Body.Hit("drum", 118, 0.32f), 1), (Noise.Blow(900, 400, 0.04f, 1, 0, 2), 0.5f)),
        "rim" => Mixed((Body.Hit("wood", 420, 0.09f), 0.6f), (Noise.Blow(1800, 1200, 0.05f, 1, 0, 3), 0.5f)),
        "snare" => Mixed((Body.Hit("drum", 190, 0.16f), 0.7f), (Noise.Blow(2600, 1800, 0.17f, 1.4f, 0, 4), 0.9f)),
        "shake" => Mixed((Noise.Blow(5200, 6400, 0.09f, 0.9f, 0.02f, 5), 0.7f)),
        "clap" => Mixed((Noise.Blow(1300, 1500, 0.12f, 0.7f, 0, 6), 1)),
        "hammer" => Mixed((Body.Hit("metal", 520, 0.5f), 0.5f), (Body.Hit("stone", 160, 0.12f), 0.8f)),
        "anvil" => Mixed((Body.Hit("metal", 830, 0.7f), 0.5f), (Noise.Blow(3000, 2000, 0.03f, 1, 0, 7), 0.5f)),
        "drip" => Mixed((Body.Hit("chime", 1250, 0.16f), 0.6f), (Body.Hit("chime", 1900, 0.1f), 0.3f)),
        "boom" => Mixed((Body.Hit("drum", 46, 0.9f), 1.2f), (Noise.Blow(180, 60, 0.2f, 1, 0, 8), 0.8f)),
        _ => throw line.Fault($"there is no drum '{name}'"),
    });

    private static float[] Mixed(params (float[] Samples, float Volume)[] layers)
    {
        // The longest layer sets the length: 'low' lasts 0.5 seconds although its noise stops
        // after 0.05.
        var sum = new float[layers.Max(layer => layer.Samples.Length)];
        foreach (var (samples, volume) in layers)
        {
            for (var i = 0; i < samples.Length; i++)
                sum[i] += samples[i] * volume;
        }

        return sum;
    }
}
