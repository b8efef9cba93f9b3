namespace Engine;

/// <summary>A value over time through given points: smooth, and never beyond its neighbours.</summary>
public sealed class Curve
{
    private readonly (float Time, float Value)[] _points;
    private readonly float[] _slopes;

    public Curve(params (float Time, float Value)[] points)
    {
        if (points.Length == 0)
            throw new ArgumentException("A curve needs a point.", nameof(points));

        _points = points;
        _slopes = new float[points.Length];
        for (int i = 0; i < points.Length; i++)
            _slopes[i] = Slope(i);
    }

    /// <summary>Before the first and after the last point the value stays.</summary>
    public float At(float time)
    {
        int next = 0;
        while (next < _points.Length && _points[next].Time <= time)
            next++;
        if (next == 0)
            return _points[0].Value;
        if (next == _points.Length)
            return _points[^1].Value;

        var (start, from) = _points[next - 1];
        var (end, to) = _points[next];
        float span = end - start, t = (time - start) / span, back = 1 - t;
        return back * back * ((1 + 2 * t) * from + t * span * _slopes[next - 1])
            + t * t * ((1 + 2 * back) * to - back * span * _slopes[next]);
    }

    private float Slope(int i)
    {
        float before = Rise(i - 1), after = Rise(i);
        if (i == 0)
            return after;
        if (i == _points.Length - 1)
            return before;

        // The harmonic mean is flat enough for the curve to keep between its points; a turning point is level.
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    private float Rise(int i)
    {
        if (i < 0 || i + 1 >= _points.Length)
            return 0;

        float span = _points[i + 1].Time - _points[i].Time;
        return span > 0 ? (_points[i + 1].Value - _points[i].Value) / span : 0;
    }
}
