/*
 * Builds each sound from the lines below its recipe. Layers turns a line into one or more timed
 * runs of samples, and Play picks what makes them: noise, a sweep, a struck body or an instrument.
 * Make mixes all of them into one recording, adds the room and only then sets the level, so that
 * the level counts for the whole sound.
 */
namespace Content;

/// <summary>Makes the short sounds: each is a few layers of hits, air and notes.</summary>
public static class SoundMaker
{
    public static IEnumerable<Job> Jobs(Art art) => art.Files("sounds", "*.snd").Select(file => new Job(art.Short(file), [file], output =>
    {
        foreach (var sound in LineReader.Read(file, art.Short(file)))
            output.Write(sound.Name + ".wav", sound.Make(Make));
    }));

    private static byte[] Make(Line sound)
    {
        // Layers is lazy and its result is used three times, so the list keeps the samples from
        // being made anew.
        var layers = sound.Children.SelectMany(Layers).ToList();
        if (layers.Count == 0)
            throw sound.Fault($"{sound.Name} is silent");

        var room = sound.Get("room", 0.12f);
        // The length reaches to the end of the latest layer, plus a little rest and the room. A
        // layer at 0.1 that lasts 0.3 seconds makes 0.54 with the usual room.
        var recording = new Recording(layers.Max(layer => layer.At + layer.Samples.Length / (float)Recording.Rate) + 0.02f + room);
        foreach (var (samples, at, volume) in layers)
            recording.Mix(samples, at, volume);

        Room.Fill(recording, room, loop: false);
        recording.Level(sound.Get("level", 0.7f));
        return recording.Wave(stereo: false);
    }

    /// <summary>A layer, more than once if it says so, each time a little higher or by chance elsewhere.</summary>
    private static IEnumerable<(float[] Samples, float At, float Volume)> Layers(Line line)
    {
        // Seeded by the line's number, so every run strays alike; moving the line within its file
        // changes the chances.
        var chance = new Random(line.Number);
        var (rise, loose) = (1f, line.Get("loose", 0f));
        for (var i = 0; i < line.Get("times", 1f); i++)
        {
            // With loose=0.1 this lies between 0.9 and 1.1. It bends the pitch and the delay
            // together, but the first repeat keeps its start because i is 0.
            var stray = 1 + loose * (chance.NextSingle() * 2 - 1);
            var at = line.Get("at", 0f) + line.Get("every", 0.1f) * i * stray;
            // Volume 0.5 with fade=0.5 gives 0.5, 0.25, 0.125. The seed differs for each repeat.
            yield return (Play(line, rise * stray, line.Number * 31 + i), at, line.Get("volume", 0.5f) * MathF.Pow(line.Get("fade", 1f), i));
            rise *= line.Get("rise", 1f);
        }
    }

    private static float[] Play(Line line, float higher, int seed)
    {
        // A single pitch is both first and last, so air and sweep then stay level. Bodies and
        // instruments take only the first.
        var pitches = line.Word(1).Split('>').Select(text => Pitch.Of(text, line) * higher).ToArray();
        var seconds = line.ToNumber(line.Word(2));
        if (line.Name == "air")
            return Noise.Blow(pitches[0], pitches[^1], seconds, line.Get("width", 0.6f), line.Get("attack", 0.005f), seed);

        if (line.Name == "sweep")
            return Sweep(pitches[0], pitches[^1], seconds, line.Get("attack", 0.005f));

        // Bodies are asked before instruments, so a name known to both sounds as a body.
        if (Body.Knows(line.Name))
            return Body.Hit(line.Name, pitches[0], seconds);

        return Instruments.All.TryGetValue(line.Name, out var instrument) ? instrument(pitches[0], seconds) : throw line.Fault($"nothing sounds like '{line.Name}'");
    }

    /// <summary>A round tone that glides.</summary>
    private static float[] Sweep(float from, float to, float seconds, float attack)
    {
        var samples = new float[(int)(seconds * Recording.Rate)];
        float phase = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var time = i / (float)samples.Length;
            // The pitch glides by ratio: from 400 to 100 it is 200 halfway. Adding up the phase
            // keeps the wave unbroken while the pitch changes, and the wrap at 1 can't be heard
            // since both sines fit whole turns into it.
            phase = (phase + from * MathF.Pow(to / from, time) / Recording.Rate) % 1;
            // The tone rises evenly during the attack and falls with the square of the time left,
            // to a quarter at half time.
            samples[i] = (MathF.Sin(phase * MathF.Tau) + 0.15f * MathF.Sin(phase * 2 * MathF.Tau)) * MathF.Min(1, time * seconds / attack) * (1 - time) * (1 - time);
        }

        return samples;
    }
}
