/*
 * Pins fixed-point numbers to exact raw values, in which 65536 stands for one. A table of
 * operations fixes how they round, and further tests cover unit vectors, sines and cosines, very
 * long and very short lengths, and text. A change of a single raw unit makes the table fail.
 */
using Client.Core;

namespace Client.Tests;

public class FixedPointTests
{
    /// <summary>
    /// Quotients round to the nearest unit, halves upwards: 5 / 2 gives 3 and -5 / 2 gives -2.
    /// Products round down, and FromFloat cuts 6553.6 to 6553 where division gives 6554.
    /// </summary>
    public static TheoryData<string, FP, long> Sums => new()
    {
        { "a third", (FP)1 / 3, 21845 },
        { "two thirds", (FP)2 / 3, 43691 },
        { "half a bit goes up", FP.FromRaw(5) / 2, 3 },
        { "also below zero", FP.FromRaw(-5) / 2, -2 },
        { "divided by zero", (FP)7 / 0, -65536 },
        { "a large quotient", FP.FromRaw(1L << 50) / 3, 375299968947541 },
        { "products round down", FP.FromRaw(-1) * FP.FromRaw(1), -1 },
        { "a tenth from a float", FP.FromFloat(0.1f), 6553 },
        { "a tenth by division", (FP)1 / 10, 6554 },
        { "the root of two", TSMath.Sqrt(2), 92681 },
        { "ceiling", TSMath.Ceiling(FP.FromRaw(65537)), 131072 },
        { "floor below zero", TSMath.Floor(FP.FromRaw(-1)), -65536 },
        { "sine of 30", TSMath.Sin(30), 32768 },
        { "cosine of 60", TSMath.Cos(60), 32768 },
        { "sine of -90", TSMath.Sin(-90), -65536 },
        { "cosine of 450", TSMath.Cos(450), 0 },
    };

    [Theory, MemberData(nameof(Sums))]
    public void Numbers_come_out_to_the_bit(string what, FP value, long raw) =>
        Assert.True(value.Raw == raw, $"{what}: {value.Raw} instead of {raw}");

    /// <summary>
    /// 3 / 5 is 39321.6 raw units and becomes 39322; the zero vector stays zero although it has no
    /// direction.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 39322, 52429)]
    [InlineData(1, 1, 46341, 46341)]
    [InlineData(0, 0, 0, 0)]
    public void Directions_have_length_one(int x, int y, long unitX, long unitY) =>
        Assert.Equal(new TSVector2(FP.FromRaw(unitX), FP.FromRaw(unitY)), new TSVector2(x, y).Normalized);

    [Fact]
    public void Sine_and_cosine_are_within_one_bit_of_the_truth()
    {
        for (long raw = -400L << 16; raw < 400L << 16; raw += 12345)
        {
            double angle = raw / 65536.0 * Math.PI / 180;
            var (sin, cos) = TSMath.SinCos(FP.FromRaw(raw));
            Assert.True(Math.Abs(sin.Raw - Math.Sin(angle) * 65536) <= 1 && Math.Abs(cos.Raw - Math.Cos(angle) * 65536) <= 1, $"{raw}");
        }
    }

    [Fact]
    public void Lengths_hold_for_vectors_that_are_very_long()
    {
        // 300000 is about 2 * 10^10 raw units, whose square doesn't fit into 64 bits. The squares
        // of 3 and 4 units below would vanish if they were rounded to 16 binary places.
        Assert.Equal((FP)500000, new TSVector2(300000, 400000).Length);
        Assert.Equal(FP.FromRaw(5), new TSVector2(FP.FromRaw(3), FP.FromRaw(4)).Length);
    }

    [Theory]
    [InlineData(6553, "0.09999084")]
    [InlineData(65536000, "1000")]
    public void Text_has_seven_digits(long raw, string text)
    {
        Assert.Equal(text, FP.FromRaw(raw).ToString());
        // Seven digits may miss the raw value slightly, so one unit of difference is allowed.
        Assert.Equal(raw, FP.Parse(text).Raw, 1.0);
    }
}
