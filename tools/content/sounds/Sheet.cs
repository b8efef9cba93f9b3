/*
 * Plays a written tune into a stereo WAV that loops. The constructor reads the tempo, the bar, the
 * order of sections and the chords; Play then sizes the recording, leads each voice through the
 * sections and mixes its notes in. Room and level come last because they work on the finished mix.
 * A voice without notes for a section rests there, but a section without chords is a fault.
 */
namespace Content;

/// <summary>A tune as it is written, and the band that plays it.</summary>
public sealed class Sheet
{
    private readonly Line _tune;
    /// <summary>
    /// Seconds in a beat: tempo 100 gives 0.6.
    /// </summary>
    private readonly float _beat;
    /// <summary>
    /// Counted in beats, so it takes _beat to turn it into seconds.
    /// </summary>
    private readonly float _bar;
    private readonly string[] _form;
    private readonly Dictionary<string, string[]> _chords;

    public Sheet(Line tune)
    {
        _tune = tune;
        _beat = 60 / tune.Get("tempo", 100f);
        _bar = tune.Get("beats", 4f);
        _form = tune.Get("form", "A").Split(',');
        _chords = Section(tune.Children.Find(line => line.Name == "chords") ?? throw tune.Fault("a tune needs chords"));
    }

    public byte[] Play()
    {
        // Each chord lasts one bar. A form of A,A,B with 4 chords in A and 2 in B has 10 bars,
        // which is 24 seconds at tempo 100 and 4 beats.
        var bars = _form.Sum(section => Chords(section).Length);
        var recording = new Recording(bars * _bar * _beat);
        foreach (var voice in _tune.Children.Where(line => line.Name != "chords"))
        {
            var sections = Section(voice);
            var at = 0f;
            foreach (var name in _form)
            {
                var chords = Chords(name);
                if (sections.TryGetValue(name, out var notes))
                    Play(recording, voice, notes, chords, at);

                // Time moves on even where the voice rests, so it comes in again at the right
                // place.
                at += chords.Length * _bar * _beat;
            }
        }

        Room.Fill(recording, _tune.Get("room", 0.3f), loop: true);
        recording.Level(_tune.Get("level", 0.62f));
        return recording.Wave(stereo: true);
    }

    private string[] Chords(string section) => _chords.GetValueOrDefault(section) ?? throw _tune.Fault($"section {section} has no chords");

    /// <summary>The words under each section's name; several lines of one name follow each other.</summary>
    private static Dictionary<string, string[]> Section(Line line) =>
        line.Children.GroupBy(child => child.Name).ToDictionary(group => group.Key, group => group.SelectMany(child => child.Words.Skip(1)).ToArray());

    /// <summary>Notes run on; a pattern of chord steps or beats starts anew with every bar.</summary>
    private void Play(Recording recording, Line voice, string[] notes, string[] chords, float start)
    {
        var volume = voice.Get("volume", 0.3f);
        var pan = voice.Get("pan", 0f);
        var drum = voice.Name == "drum";
        var pattern = drum || voice.Has("steps");
        // The fixed seed makes the small shifts in loudness and time repeat from run to run.
        var chance = new Random(voice.Number);
        var length = 1f;
        for (var bar = 0; bar < (pattern ? chords.Length : 1); bar++)
        {
            var at = start + bar * _bar * _beat;
            foreach (var text in notes)
            {
                var parts = text.Split(':');
                // A word without a length takes the last one given, even across a bar: in 'c4:2
                // d4' both notes last 2 beats.
                length = parts.Length > 1 ? voice.ToNumber(parts[1]) : length;
                if (parts[0] != "-")
                {
                    var loud = volume * (0.9f + 0.2f * chance.NextSingle());
                    var human = at + 0.006f * chance.NextSingle();
                    // A drum beat has its own length, so the number behind its colon only moves
                    // the next beat.
                    var note = drum ? Drums.Beat(parts[0], voice)
                        : Instrument(voice)(pattern ? Step(parts[0], chords[bar], voice) : Pitch.Of(parts[0], voice), length * _beat * 0.95f);
                    recording.Mix(note, human, loud, pan, loop: true);
                }

                at += length * _beat;
            }
        }
    }

    private static Instrument Instrument(Line voice) => Instruments.All.GetValueOrDefault(voice.Name) ?? throw voice.Fault($"nobody plays the '{voice.Name}'");

    /// <summary>A step of a chord: 1 is its root, 3 its third, great or small, 8 the root above.</summary>
    private static float Step(string step, string chord, Line voice)
    {
        var minor = chord.EndsWith('m');
        // The root is taken in octave 0 and raised below: 'Am' becomes 'a0', 27.5 swings a second.
        var root = Pitch.Of(chord.TrimEnd('m').ToLowerInvariant() + "0", voice);
        var number = (int)voice.ToNumber(step);
        // The seventh is the small one, 10 half steps, in both kinds of chord.
        var half = ((number - 1) % 7) switch { 0 => 0, 1 => 2, 2 => minor ? 3 : 4, 3 => 5, 4 => 7, 5 => 9, _ => 10 };
        // The division drops its remainder and counts whole octaves. Step 10 of 'Am' with octave 3
        // is 3 + 1 octaves and 3 half steps above a0, about 523 swings a second.
        return root * MathF.Pow(2, voice.Get("octave", 3f) + (number - 1) / 7 + half / 12f);
    }
}
