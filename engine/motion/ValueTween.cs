/*
 * Gives Tween a typed start and goal, turning the part it hands to Show into a Value.
 */
namespace Engine;

public abstract class ValueTween<T> : Tween where T : struct
{
    [Authored] public T From { get; set; }
    [Authored] public T To { get; set; }

    /// <summary>What the tween changes, as it is now.</summary>
    public abstract T Value { get; set; }

    protected static TTween Begin<TTween>(Node node, float seconds, T to) where TTween : ValueTween<T>, new()
    {
        var tween = node.GetOrAdd<TTween>();
        (tween.From, tween.To) = (tween.Value, to);
        // Must follow the reading of Value, because it shows From at once.
        tween.Restart(seconds);
        return tween;
    }

    /// <summary>
    /// The ends are exact; parts beyond them, which curves may give, go to Mix.
    /// </summary>
    protected sealed override void Show(float part) => Value = part switch
    {
        0 => From,
        1 => To,
        _ => Mix(From, To, part),
    };

    protected abstract T Mix(T from, T to, float part);
}
