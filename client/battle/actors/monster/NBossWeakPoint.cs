namespace Client.Battle;

/// <summary>The ring of sixteen segments round a boss, some of them soft. They change with every turn.</summary>
public sealed class NBossWeakPoint
{
    private static readonly FP Segment = FP.FromFloat(22.5f);

    private readonly List<int> _touched = [];
    private int[][] _patterns = [];

    public List<NWeakCircle> Circles { get; } = [];

    /// <summary>Where the ring lies in this turn; it doesn't follow a boss that moves away.</summary>
    public TSVector2 Center { get; private set; }
    public FP Radius { get; private set; }

    /// <summary>Where the next hit on a soft side shows.</summary>
    public IReadOnlyList<TSVector2> Struck { get; private set; } = [];

    /// <summary>The one soft side that the last prediction strikes; none if it strikes several.</summary>
    public int? Aimed => _touched.Count == 1 ? _touched[0] : null;

    public void Init(int[][]? pWeakIndexs) => _patterns = pWeakIndexs ?? [];

    public void TurnReset(int turn, TSVector2 center, FP radius)
    {
        (Center, Radius) = (center, radius);
        Circles.Clear();
        _touched.Clear();
        if (_patterns.Length == 0)
            return;

        var pattern = _patterns[turn % _patterns.Length];
        for (int i = 0; i < pattern.Length;)
        {
            int first = pattern[i], last = first;
            while (++i < pattern.Length && pattern[i] == last + 1)
                last++;
            Circles.Add(Circle(first, last, center, radius));
        }
    }

    /// <summary>Forgets which soft sides a prediction has touched.</summary>
    public void ResetWeakCircle() => _touched.Clear();

    public bool IsWillHitWeakCircle(TSVector2 vPoint, FP fRadius)
    {
        bool hit = false;
        for (int i = 0; i < Circles.Count; i++)
        {
            if (!Circles[i].Touches(vPoint, fRadius))
                continue;

            hit = true;
            if (!_touched.Contains(i))
                _touched.Add(i);
        }

        return hit;
    }

    public void WeakNow(TSVector2 vPoint) => Struck = [vPoint];

    /// <summary>The next hit shows at every soft side that the prediction has touched.</summary>
    public void WeakNow() => Struck = [.. _touched.Order().Select(i => Circles[i].Center)];

    private static NWeakCircle Circle(int first, int last, TSVector2 center, FP radius)
    {
        var up = new TSVector2(FP.Zero, radius);
        var from = center + up.Rotated(-Segment * last);
        var to = center + up.Rotated(Segment - Segment * first);
        return new(first, last, (from + to) * FP.Half, TSVector2.Distance(from, to) / 2);
    }
}
