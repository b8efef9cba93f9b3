using System.Globalization;

namespace Client.Core;

/// <summary>
/// The battle's number: 64 bits, 16 of them behind the point. Every device gets the same bits from the same steps:
/// products round down, quotients to the nearest, and anything divided by zero is minus one.
/// </summary>
public readonly struct FP : IEquatable<FP>, IComparable<FP>
{
    private const int Shift = 16;
    private const long Unit = 1L << Shift;

    public static readonly FP Zero;
    public static readonly FP One = new(Unit);
    public static readonly FP Half = new(Unit / 2);
    public static readonly FP MinusOne = new(-Unit);
    public static readonly FP Epsilon = new(65);

    /// <summary>One fixed step of the battle, a fiftieth of a second.</summary>
    public static readonly FP DeltaTime = new(1311);

    public readonly long Raw;

    private FP(long raw) => Raw = raw;

    public static FP FromRaw(long raw) => new(raw);

    /// <summary>Cuts off what doesn't fit, so a tenth becomes 6,553 and not 6,554.</summary>
    public static FP FromFloat(float value) => new((long)(value * Unit));

    public static FP FromDouble(double value) => new((long)(value * Unit));

    /// <summary>Reads what <see cref="ToString"/> wrote; the way there and back may change the last bits.</summary>
    public static FP Parse(string text) => FromFloat(float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture));

    public static bool TryParse(ReadOnlySpan<char> text, out FP value)
    {
        bool read = float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number);
        value = read ? FromFloat(number) : Zero;
        return read;
    }

    public float AsFloat() => Raw / (float)Unit;

    public double AsDouble() => Raw / (double)Unit;

    /// <summary>The whole number below or at this one.</summary>
    public int AsInt() => (int)(Raw >> Shift);

    public override string ToString() => AsFloat().ToString("G7", CultureInfo.InvariantCulture);

    public static implicit operator FP(int value) => new((long)value << Shift);
    public static explicit operator float(FP value) => value.AsFloat();
    public static explicit operator double(FP value) => value.AsDouble();

    public static FP operator +(FP a, FP b) => new(a.Raw + b.Raw);
    public static FP operator -(FP a, FP b) => new(a.Raw - b.Raw);
    public static FP operator -(FP a) => new(-a.Raw);

    public static FP operator *(FP a, FP b)
    {
        long high = a.Raw >> Shift, low = a.Raw & (Unit - 1);
        return new(high * b.Raw + low * (b.Raw >> Shift) + ((low * (b.Raw & (Unit - 1))) >> Shift));
    }

    public static FP operator /(FP a, FP b)
    {
        if (b.Raw == 0)
            return MinusOne;

        long over = b.Raw < 0 ? -a.Raw : a.Raw, under = Math.Abs(b.Raw);
        if (Math.Abs(over) < 1L << 45 && under < 1L << 61)
            return new(FloorDivide((over << (Shift + 1)) + under, under << 1));

        var wide = ((Int128)over << (Shift + 1)) + under;
        var (quotient, rest) = Int128.DivRem(wide, (Int128)under << 1);
        return new((long)(rest < 0 ? quotient - 1 : quotient));
    }

    public static FP operator %(FP a, FP b) => b.Raw == 0 ? Zero : new(a.Raw % b.Raw);

    public static bool operator ==(FP a, FP b) => a.Raw == b.Raw;
    public static bool operator !=(FP a, FP b) => a.Raw != b.Raw;
    public static bool operator <(FP a, FP b) => a.Raw < b.Raw;
    public static bool operator >(FP a, FP b) => a.Raw > b.Raw;
    public static bool operator <=(FP a, FP b) => a.Raw <= b.Raw;
    public static bool operator >=(FP a, FP b) => a.Raw >= b.Raw;

    public bool Equals(FP other) => Raw == other.Raw;
    public override bool Equals(object? obj) => obj is FP other && Equals(other);
    public override int GetHashCode() => Raw.GetHashCode();
    public int CompareTo(FP other) => Raw.CompareTo(other.Raw);

    private static long FloorDivide(long a, long b)
    {
        long quotient = a / b;
        return a < 0 && quotient * b != a ? quotient - 1 : quotient;
    }
}
