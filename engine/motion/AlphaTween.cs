/*
 * Tweens the alpha of its own node through a channel; without one, Value reads 1 and writing does
 * nothing.
 */
using System.Numerics;

namespace Engine;

public sealed class AlphaTween : ValueTween<float>
{
    private Channel? _alpha;

    public AlphaTween() => From = To = 1;

    public override float Value
    {
        get => Alpha?.Value.X ?? 1;
        set
        {
            if (Alpha is { } alpha)
                alpha.Value = new(value, 0, 0, 0);
        }
    }

    /// <summary>
    /// Only a found channel is kept; after a miss the next access searches again.
    /// </summary>
    private Channel? Alpha => _alpha ??= Channels.Find(Node, "", "alpha");

    /// <inheritdoc cref="PositionTween.Begin"/>
    public static AlphaTween Begin(Node node, float seconds, float to) => Begin<AlphaTween>(node, seconds, to);

    protected override float Mix(float from, float to, float part) => float.Lerp(from, to, part);
}
