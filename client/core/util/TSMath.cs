namespace Client.Core;

/// <summary>Functions over <see cref="FP"/> that give the same bits everywhere.</summary>
public static class TSMath
{
    private const int Fine = 40;
    private const long FineOne = 1L << Fine;

    /// <summary>A degree in radians, with 56 bits behind the point.</summary>
    private const long Degree = 1257638861963187;

    public static FP Abs(FP a) => a.Raw < 0 ? -a : a;
    public static FP Min(FP a, FP b) => a < b ? a : b;
    public static FP Max(FP a, FP b) => a > b ? a : b;
    public static FP Clamp(FP a, FP low, FP high) => a < low ? low : a > high ? high : a;
    public static FP Floor(FP a) => FP.FromRaw(a.Raw & ~0xffffL);
    public static FP Ceiling(FP a) => FP.FromRaw((a.Raw + 0xffff) & ~0xffffL);
    public static FP Lerp(FP a, FP b, FP part) => a + (b - a) * Clamp(part, FP.Zero, FP.One);

    public static FP Sqrt(FP a) => a.Raw <= 0 ? FP.Zero : FP.FromRaw((long)Root((UInt128)a.Raw << 16));

    /// <summary>The square root of a whole number, rounded down.</summary>
    public static ulong Root(UInt128 square)
    {
        if (square <= ulong.MaxValue)
            return Root((ulong)square);

        var root = (UInt128)(ulong)Math.Min(Math.Sqrt((double)square), ulong.MaxValue);
        while (root * root > square)
            root--;
        while (root < ulong.MaxValue && (root + 1) * (root + 1) <= square)
            root++;
        return (ulong)root;
    }

    public static ulong Root(ulong square)
    {
        ulong root = Math.Min((ulong)Math.Sqrt(square), uint.MaxValue);
        while (root * root > square)
            root--;
        while (root < uint.MaxValue && (root + 1) * (root + 1) <= square)
            root++;
        return root;
    }

    public static FP Sin(FP degrees) => SinCos(degrees).Sin;

    public static FP Cos(FP degrees) => SinCos(degrees).Cos;

    /// <summary>Exact at every quarter of a right angle that has an exact value, elsewhere within the last bit.</summary>
    public static (FP Sin, FP Cos) SinCos(FP degrees)
    {
        const long quarter = 90L << 16;
        long turn = degrees.Raw % (4 * quarter);
        if (turn < 0)
            turn += 4 * quarter;
        int quadrant = (int)(turn / quarter);
        long rest = turn % quarter;

        // The series are short only up to half a quarter; beyond it the other one serves.
        bool mirrored = rest > quarter / 2;
        var (sin, cos) = Series(mirrored ? quarter - rest : rest);
        if (mirrored)
            (sin, cos) = (cos, sin);
        return quadrant switch
        {
            0 => (sin, cos),
            1 => (cos, -sin),
            2 => (-sin, -cos),
            _ => (-cos, sin),
        };
    }

    private static (FP Sin, FP Cos) Series(long rawDegrees)
    {
        long x = (long)(((Int128)rawDegrees * Degree) >> (56 + 16 - Fine));
        long square = Product(x, x);
        long sin = Product(x, FineOne - Product(square, FineOne - Product(square, FineOne - square / 42) / 20) / 6);
        long cos = FineOne - Product(square, FineOne - Product(square, FineOne - Product(square, FineOne - square / 56) / 30) / 12) / 2;
        return (Short(sin), Short(cos));
    }

    private static long Product(long a, long b) => (long)(((Int128)a * b) >> Fine);

    private static FP Short(long fine) => FP.FromRaw((fine + (1L << (Fine - 17))) >> (Fine - 16));
}
