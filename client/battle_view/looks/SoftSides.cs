/*
 * Keeps a stock of markers on the boss, which Show fills up, places and hides, but never destroys.
 * AimAt plays its effect on one of them, chosen by its index in the ring's circles, so Show must
 * have made that marker before.
 */
namespace Client.BattleView;

/// <summary>Shows where a boss is soft in this turn.</summary>
internal sealed class SoftSides(Node boss, EffectSet effects)
{
    private readonly List<SoftSide> _sides = [];
    private int? _aimed;

    public void Show(NBossWeakPoint ring, bool show)
    {
        int count = show ? ring.Circles.Count : 0;
        // Ends early if a marker can't be made; the circles left over are then not shown.
        while (_sides.Count < count && Templates.Create("Game/WeakPoint", boss)?.Get<SoftSide>() is { } side)
            _sides.Add(side);
        for (int i = 0; i < _sides.Count; i++)
        {
            _sides[i].Node.SetActive(i < count);
            if (i < count)
                _sides[i].Show(ring, ring.Circles[i]);
        }
    }

    public void Enhance(bool enhance)
    {
        foreach (var side in _sides)
            side.arc.Node.SetActive(enhance);
    }

    /// <summary>Marks the one that the present aim will strike, or none.</summary>
    public void AimAt(int? side)
    {
        // The same aim again must not restart the effect.
        if (side == _aimed)
            return;

        _aimed = side;
        effects.Stop("OnPreWeak");
        if (side is { } i && i < _sides.Count)
            effects.Play("OnPreWeak", on: _sides[i].Node);
    }
}
