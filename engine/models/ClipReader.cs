/*
 * Samples a model's animations at even steps and gives each moved node tracks for position,
 * rotation and scale. The two node arrays run in parallel: from[i] is the file's node, nodes[i]
 * the one converted by ModelReader. Read must come before Rest, because sampling fills _moved,
 * from which Rest takes its nodes.
 */
using System.Numerics;
using SharpGLTF.Schema2;

namespace Engine;

/// <summary>Turns a model's animations into clips with even steps.</summary>
internal sealed class ClipReader(SharpGLTF.Schema2.Node[] from, ModelNode[] nodes, IReadOnlyList<Animation> animations)
{
    private const int StepsPerSecond = 30;

    private readonly HashSet<int> _moved = [];

    public Clip[] Read() => [.. animations.Select(Read)];

    /// <summary>The rest pose of all nodes that any clip moves.</summary>
    public Clip? Rest() => _moved.Count == 0 ? null : new()
    {
        Name = "",
        Length = 0,
        Tracks = [.. _moved.Order().SelectMany(i => new[]
        {
            new SampledTrack(PathOf(i), "position", 0, [new(nodes[i].Position, 0)]),
            new SampledTrack(PathOf(i), "rotation", 0, [nodes[i].Rotation.AsVector4()]),
            new SampledTrack(PathOf(i), "scale", 0, [new(nodes[i].Scale, 0)]),
        })],
    };

    private Clip Read(Animation animation)
    {
        float length = animation.Duration;
        // The 0.01 absorbs rounding noise: 0.5 s gives 15 steps even if the product comes out
        // slightly above 15, while 0.51 s gives 16. A clip of length 0 still gets one step, so the
        // division by steps below holds.
        int steps = Math.Max(1, (int)MathF.Ceiling(length * StepsPerSecond - 0.01f));
        var tracks = new List<Track>();
        for (int i = 0; i < nodes.Length; i++)
        {
            var moves = animation.FindTranslationChannel(from[i])?.GetTranslationSampler().CreateCurveSampler();
            var turns = animation.FindRotationChannel(from[i])?.GetRotationSampler().CreateCurveSampler();
            var sizes = animation.FindScaleChannel(from[i])?.GetScaleSampler().CreateCurveSampler();
            if (moves != null)
                Add(i, "position", t => new(ModelReader.Mirrored(moves.GetPoint(t)), 0));
            if (turns != null)
                Add(i, "rotation", t => ModelReader.Mirrored(turns.GetPoint(t)).AsVector4());
            if (sizes != null)
                Add(i, "scale", t => new(sizes.GetPoint(t), 0));
        }

        return new() { Name = animation.Name, Length = length, Wrap = Wrap.Loop, Tracks = [.. tracks] };

        void Add(int node, string property, Func<float, Vector4> at)
        {
            var values = new Vector4[steps + 1];
            for (int step = 0; step <= steps; step++)
            {
                values[step] = at(length * step / steps);
                // Neighbours must lie on the same side, since they are mixed as plain numbers.
                if (property == "rotation" && step > 0 && Vector4.Dot(values[step - 1], values[step]) < 0)
                    values[step] = -values[step];
            }

            _moved.Add(node);
            // Compared after the signs were aligned, so a held rotation that flips between q and
            // -q counts as still too. Such a track shrinks to one value but stays in the clip.
            bool still = !values.AsSpan().ContainsAnyExcept(values[0]);
            tracks.Add(new SampledTrack(PathOf(node), property, length, still ? [values[0]] : values));
        }
    }

    /// <summary>
    /// Climbs to a node without a parent, so "hand" below "arm" gives "arm/hand". The instance's
    /// top node is left out, since Channels.Find starts its search there.
    /// </summary>
    private string PathOf(int node) =>
        nodes[node].Parent < 0 ? nodes[node].Name : PathOf(nodes[node].Parent) + "/" + nodes[node].Name;
}
