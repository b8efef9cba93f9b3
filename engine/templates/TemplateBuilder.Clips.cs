/*
 * Reads a template's clip lines into clips on the node's ClipPlayer. AddClip takes the name,
 * length and modes from the line itself, and Track makes a CurveTrack from each line below it,
 * with Read turning a key's text into four numbers. A track that can't be read becomes a fault and
 * is left out, while the rest of the clip is kept.
 */
using System.Globalization;
using System.Numerics;

namespace Engine;

internal sealed partial class TemplateBuilder
{
    /// <summary>"clip Name seconds [loop] [auto]"; the node's first clip is its player's default.</summary>
    private void AddClip(TemplateLine line, Draft draft)
    {
        var words = line.Words;
        if (words.Count < 3 || !float.TryParse(words[2], CultureInfo.InvariantCulture, out float length))
        {
            faults.Add(line, "a clip needs a name and its seconds");
            return;
        }

        var player = draft.Node.GetOrAdd<ClipPlayer>();
        var wrap = Wrap.Once;
        foreach (var word in words.Skip(3))
        {
            if (word == "auto")
                player.PlayAutomatically = true;
            else if (Values.Enumerated(typeof(Wrap), word, exact: true) is Wrap mode)
                wrap = mode;
            else
                faults.Add(line, $"'{word}' says nothing about a clip");
        }

        var tracks = new List<Track>();
        foreach (var child in line.Children)
        {
            if (Track(child) is not { } track)
                continue;

            tracks.Add(track);
            // The clip line may stand above the lines of the nodes it moves, so the look-up is
            // left to the binder for when they are built.
            _binder.Later(() =>
            {
                if (Channels.Find(draft.Node, track.Path, track.Property) is null)
                    faults.Add(child, $"there is no '{child.Words[0]}' to move");
            });
        }

        player.Default ??= words[1];
        player.Clips = [.. player.Clips, new() { Name = words[1], Length = length, Wrap = wrap, Tracks = [.. tracks] }];
    }

    private CurveTrack? Track(TemplateLine line)
    {
        // The path may have slashes, the property a component's name and a dot in front.
        string what = line.Words[0];
        // The first dot after the last slash splits the word: "A/B.Sprite.Color" gives the path
        // "A/B" and the property "Sprite.Color". Without such a dot the path is empty.
        int dot = what.IndexOf('.', what.LastIndexOf('/') + 1);
        string property = what[(dot + 1)..];
        try
        {
            // The array reads the keys once, though four curves go through them.
            var keys = line.Words.Skip(1).Select(Values.Key).Select(k => (k.Time, Value: Read(property, k.Value))).ToArray();
            var curves = Enumerable.Range(0, 4).Select(i => new Curve([.. keys.Select(k => (k.Time, k.Value[i]))]));
            return new(dot < 0 ? "" : what[..dot], property == "rotation" ? "turn" : property, [.. curves]);
        }
        catch (Exception e) when (e is FormatException or ArgumentException)
        {
            faults.Add(line, e.Message);
            return null;
        }
    }

    private static Vector4 Read(string property, string text)
    {
        if (text[0] == '#')
            return Color.Parse(text);
        if (!Values.TryVector(text, out var value, out int count))
            throw new FormatException($"'{text}' isn't a row of numbers");

        // One number scales evenly or turns about Z: a turn of 90 becomes 0,0,90,0.
        return property switch
        {
            "scale" when count == 1 => new(value.X),
            "turn" or "rotation" when count == 1 => new(0, 0, value.X, 0),
            _ => value,
        };
    }
}
