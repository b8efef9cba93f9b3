/*
 * Advances enabled tweens in the Animate phase; they add and remove themselves as they are
 * switched on and off.
 */
namespace Engine;

internal sealed class Tweens
{
    private readonly TickList _all = new(static t => ((Tween)t).Advance());

    public Tweens()
    {
        var loop = Loop.Current;
        loop.Every(Phase.Animate, () => _all.Run(loop));
    }

    public void Add(Tween tween) => _all.Add(tween);

    public void Remove(Tween tween) => _all.Remove(tween);
}
