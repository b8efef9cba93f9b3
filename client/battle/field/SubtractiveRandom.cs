namespace Client.Battle;

/// <summary>
/// The generator behind every stream of a battle. It is our own because the platform's may change,
/// and both ends of a battle must draw the same numbers from the same seed.
/// </summary>
public sealed class SubtractiveRandom
{
    private const int Last = 55;
    private readonly int[] _seeds = new int[Last + 1];
    private int _next;
    private int _nextBehind = 21;

    public SubtractiveRandom(int seed)
    {
        int current = 161_803_398 - (seed == int.MinValue ? int.MaxValue : Math.Abs(seed));
        int mix = 1;
        _seeds[Last] = current;
        for (int i = 1; i < Last; i++)
        {
            int place = 21 * i % Last;
            _seeds[place] = mix;
            mix = Wrapped(current - mix);
            current = _seeds[place];
        }

        for (int round = 0; round < 4; round++)
        {
            for (int i = 1; i <= Last; i++)
                _seeds[i] = Wrapped(_seeds[i] - _seeds[1 + (i + 30) % Last]);
        }
    }

    /// <summary>How many numbers were drawn.</summary>
    public int Draws { get; private set; }

    public int Next()
    {
        Draws++;
        _next = _next == Last ? 1 : _next + 1;
        _nextBehind = _nextBehind == Last ? 1 : _nextBehind + 1;

        int sample = _seeds[_next] - _seeds[_nextBehind];
        if (sample == int.MaxValue)
            sample--;
        return _seeds[_next] = Wrapped(sample);
    }

    /// <summary>From 0 up to, but not including, 1.</summary>
    public double NextDouble() => Next() * (1.0 / int.MaxValue);

    private static int Wrapped(int value) => value < 0 ? value + int.MaxValue : value;
}
