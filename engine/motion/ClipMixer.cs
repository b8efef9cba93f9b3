/*
 * Blends clips channel by channel, a channel being one pair of path and property. The constructor
 * finds the channels once and lays out each clip's tracks in an array with the same indices as
 * _channels, which Mix then reads. ClipPlayer drops its mixer when its clips are replaced, and the
 * next sample builds another.
 */
using System.Numerics;

namespace Engine;

/// <summary>Mixes the clips of one player and writes the result to what they move.</summary>
internal sealed class ClipMixer
{
    private readonly List<Channel> _channels = [];
    private readonly Track?[] _rest;

    public ClipMixer(Node root, List<ClipState> states, Clip? rest)
    {
        // Index into _channels, or -1 for a target that wasn't found, so that it is reported once
        // and then skipped.
        var places = new Dictionary<(string, string), int>();
        if (rest != null)
            Bind(rest);
        foreach (var state in states)
            Bind(state.Clip);
        // Needs a second pass: the arrays take their size from _channels, which is complete only
        // after all clips are bound.
        foreach (var state in states)
            state.Tracks = Arrange(state.Clip);
        _rest = Arrange(rest);

        void Bind(Clip clip)
        {
            foreach (var track in clip.Tracks)
            {
                if (places.ContainsKey((track.Path, track.Property)))
                    continue;

                var channel = Channels.Find(root, track.Path, track.Property);
                if (channel is null)
                    Log.Warning($"{root.FullPath}: the clip {clip.Name} moves '{track.Path}.{track.Property}', which isn't there.");
                else
                    _channels.Add(channel);
                places[(track.Path, track.Property)] = channel is null ? -1 : _channels.Count - 1;
            }
        }

        Track?[] Arrange(Clip? clip)
        {
            var tracks = new Track?[_channels.Count];
            foreach (var track in clip?.Tracks ?? [])
            {
                if (places[(track.Path, track.Property)] is >= 0 and var place)
                    tracks[place] = track;
            }

            return tracks;
        }
    }

    /// <param name="active">Sorted from the highest layer to the lowest.</param>
    public void Mix(List<ClipState> active)
    {
        for (int i = 0; i < _channels.Count; i++)
        {
            var channel = _channels[i];
            var sum = Vector4.Zero;
            // The part of the channel that higher layers have not covered yet.
            float left = 1;
            for (int first = 0; first < active.Count && left > 1e-4f;)
            {
                int end = first;
                float weights = 0;
                for (; end < active.Count && active[end].Layer == active[first].Layer; end++)
                {
                    if (active[end].Tracks[i] != null)
                        weights += active[end].Weight;
                }

                // With 0.3 on the upper layer, 0.7 is left; two clips of weight 1 below then get
                // 0.35 each. Clips without a track here don't count. ClipPlayer passes only
                // weights above 0, so weights is 0 only if the layer has no track, and nothing is
                // divided by it.
                float share = left * MathF.Min(1, weights);
                for (; first < end; first++)
                {
                    if (active[first].Tracks[i] is { } track)
                        Add(ref sum, track.At(active[first].Shown), share * active[first].Weight / weights, channel.IsTurn);
                }

                left -= share;
            }

            // The rest pose fills what is left, or else the channel's present value. A channel
            // that no clip touched and that has no rest track isn't written.
            if (left > 1e-4f)
            {
                if (_rest[i] is { } rest)
                    Add(ref sum, rest.At(0), left, channel.IsTurn);
                else if (left < 1)
                    Add(ref sum, channel.Value, left, channel.IsTurn);
                else
                    continue;
            }

            // A weighted sum of different unit quaternions is shorter than 1 and would distort the
            // node.
            channel.Value = channel.IsTurn ? Vector4.Normalize(sum) : sum;
        }
    }

    /// <summary>
    /// q and -q are the same turn but would cancel out in a sum, so a value on the far side is
    /// negated first.
    /// </summary>
    private static void Add(ref Vector4 sum, Vector4 value, float weight, bool isTurn) =>
        sum += isTurn && Vector4.Dot(sum, value) < 0 ? -value * weight : value * weight;
}
