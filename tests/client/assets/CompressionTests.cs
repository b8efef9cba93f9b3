/*
 * Round-trips byte arrays through N7ZIP, checks the header of the packed form, and feeds the
 * unpacker one stream without a length and three damaged ones.
 */
using System.Text;

namespace Client.Tests.Assets;

public class CompressionTests
{
    /// <summary>Made by the xz program, which doesn't know the length beforehand.</summary>
    private const string WithoutLength = "5D00008000FFFFFFFFFFFFFFFF00341949EE8DE94F7F35C5A3FFFF78A40000";

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(1_000_000)]
    public void Packed_bytes_come_back(int length)
    {
        var data = new byte[length];
        // The second half stays zero, so the input mixes bytes that hardly shrink with bytes that
        // pack well. A length of 1 gives 1 / 2 = 0 random bytes.
        new Random(5).NextBytes(data.AsSpan(0, length / 2));
        var packed = N7ZIP.CompressData(data);
        // Thirteen header bytes: five fixed ones, then the unpacked length in eight.
        Assert.Equal([0x5D, 0, 0, 0x40, 0, .. BitConverter.GetBytes((long)length)], packed[..13]);
        Assert.Equal(data, N7ZIP.DecompressData(packed));
    }

    [Fact]
    public void Data_without_a_length_ends_where_it_says() =>
        Assert.Equal("hello hello hello", Encoding.ASCII.GetString(N7ZIP.DecompressData(Convert.FromHexString(WithoutLength))));

    [Fact]
    public void Broken_data_is_refused()
    {
        var packed = N7ZIP.CompressData(new byte[5000]);
        // Cut inside the header, cut three bytes before the end, and given another first byte.
        foreach (var broken in new[] { packed[..12], packed[..^3], [0xE1, .. packed[1..]] })
            Assert.Throws<InvalidDataException>(() => N7ZIP.DecompressData(broken));
    }
}
