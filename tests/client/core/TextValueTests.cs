/*
 * Checks the short texts in which tables and messages carry numbers, lists, vectors and colours,
 * mostly by reading them and partly by writing them back. Empty entries in lists are skipped and
 * surplus values ignored, while too few values or a repeated key throw.
 */
using System.Numerics;

namespace Client.Tests.Core;

public class TextValueTests
{
    [Fact]
    public void Values_come_back_from_their_texts()
    {
        Assert.Equal((32768, -65536), ("0.5,-1".ToV2().x.Raw, "0.5,-1".ToV2().y.Raw));
        Assert.Equal([1, 2], "1;;2;".ToIs(';'));
        // Only "1" is true here; the word "true" isn't.
        Assert.Equal([true, false, false], "1;0;true".ToBools());
        Assert.Equal("a:1,2;b:", "a:1,2:9;b:".ToD().ToS());
        Assert.Equal("0.5,-1,2", "0.5,-1,2".ToV3().ToS());
        Assert.Equal(new Quaternion(0, 0.5f, -1, 2), "0,0.5,-1,2,9".ToQ4());
        Assert.Equal([3, 4], "3,,4".ToListInt());
        Assert.Equal([[1, 2], [3, -4]], "1,2;;3,-4".ToF2Array(';'));
        Assert.Equal((new Color(255, 128, 0, 7), new Color(0, 0, 255)), ("255,128,0,7".ToColor4(), "0,0,255".ToColor3()));
        Assert.Throws<FormatException>(() => "5".ToV2());
        Assert.Throws<FormatException>(() => "a:1;a:2".ToD());
        // Here an empty value must survive, since position gives the values their meaning.
        Assert.Equal(["7", "", "x"], NUtils.ParseStringValue(NUtils.FormatStringValue(7, "", "x")));
    }
}
