/*
 * Tweens its node's colour through a channel; without one, Value reads white and writing does
 * nothing.
 */
using System.Numerics;

namespace Engine;

public sealed class ColorTween : ValueTween<Color>
{
    private Channel? _color;

    public ColorTween() => From = To = Color.White;

    public override Color Value
    {
        get => Tint is { } tint ? (Color)tint.Value : Color.White;
        set
        {
            if (Tint is { } tint)
                tint.Value = value;
        }
    }

    /// <summary>
    /// A miss isn't remembered, so the search is repeated at the next access until a channel is
    /// found.
    /// </summary>
    private Channel? Tint => _color ??= Channels.Find(Node, "", "color");

    /// <inheritdoc cref="PositionTween.Begin"/>
    public static ColorTween Begin(Node node, float seconds, Color to) => Begin<ColorTween>(node, seconds, to);

    protected override Color Mix(Color from, Color to, float part) => Color.Lerp(from, to, part);
}
