/*
 * Checks the framing of messages on a byte stream, the envelope around them and the cipher for
 * their parts. Frames are built with Frames and Envelope, fed to a FrameReader whole, cut up or
 * damaged, then opened and decoded as a receiver would. TryRead returns false until a whole
 * message is there and throws MalformedMessageException when the stream cannot be followed.
 */
namespace Protocol.Tests;

public class TransportTests
{
    /// <summary>
    /// The prefix is the length plus one in groups of 7 bits, lowest first, with the top bit set
    /// while more follow. 300 gives 301 = 2 * 128 + 45, so AD 02. Adding one leaves 0 free to mark
    /// the end of a message.
    /// </summary>
    [Theory]
    [InlineData(0, "01")]
    [InlineData(126, "7F")]
    [InlineData(127, "8001")]
    [InlineData(300, "AD02")]
    [InlineData(16383, "808001")]
    public void A_part_has_its_length_plus_one_in_front(int length, string prefix)
    {
        var frame = Frames.Write(new byte[length]);
        // Cuts off the part and the closing zero, leaving the prefix.
        Assert.Equal(prefix, Convert.ToHexString(frame.AsSpan(..^(length + 1))));
        Assert.Equal(0, frame[^1]);
    }

    [Fact]
    public void Messages_survive_however_the_stream_is_cut()
    {
        var request = new LevelStartRequest { LevelId = 300101 };
        byte[] stream =
        [
            .. Envelope.Request("LevelStart", new MessageHeaderInfo { UserId = 1001 }, "token", [Wire.Encode(request), new byte[20_000]]),
            .. Envelope.HeartBeat,
        ];

        // From single bytes up to the whole stream. The part of 20,000 bytes is longer than 14336,
        // so it spans pieces in all cases but the last, where one Append brings both messages and
        // the inner loop must read twice.
        foreach (var piece in new[] { 1, 7, 129, 14336, stream.Length })
        {
            var reader = new FrameReader();
            var received = new List<List<byte[]>>();
            foreach (var bytes in stream.Chunk(piece))
            {
                reader.Append(bytes);
                while (reader.TryRead(out var message))
                    received.Add(message);
            }

            Assert.Equal(2, received.Count);
            var header = Envelope.Open<MessageHeaderRequest>(received[0]);
            Assert.Equal(("LevelStart", "token", 1001), (header.Name, header.RequestToken, header.UserInfo.UserId));
            // Once Open has dealt with the header, the parts stand at 0 and 1 in the order they
            // were passed to Request.
            Assert.Equal(request, Wire.Decode<LevelStartRequest>(received[0][0]));
            Assert.Equal(20_000, received[0][1].Length);
            Assert.Equal(Envelope.HeartBeatName, Envelope.Open<MessageHeaderRequest>(received[1]).Name);
        }
    }

    /// <summary>
    /// The first has five bytes that each promise another. The second ends in time but needs 35
    /// bits. The third is 2147483647, which fits an int but is far too long for a message; it is
    /// refused on the length alone, before any content has come.
    /// </summary>
    [Theory]
    [InlineData("FFFFFFFFFF01", "a length has no end")]
    [InlineData("FFFFFFFF7F", "a length is out of range")]
    [InlineData("FFFFFFFF07", "the message is too long")]
    public void A_stream_that_cannot_be_followed_says_why(string bytes, string reason)
    {
        var reader = new FrameReader();
        reader.Append(Convert.FromHexString(bytes));
        Assert.Contains(reason, Assert.Throws<MalformedMessageException>(() => reader.TryRead(out _)).Message);
    }

    [Fact]
    public void Parts_are_enciphered_the_same_at_both_ends_and_rubbish_is_refused()
    {
        // Worked out with another program: single DES in CBC mode with padding, key "b3f1d07a", first vector "0f3b5d26".
        Assert.Equal("51A380283CD8C418", Convert.ToHexString(PayloadCipher.Encrypt("hero"u8)));
        // Padding adds a whole block when there is nothing to encipher. When deciphering, 7 bytes
        // are no whole block, and 8 are one whose content does not hold up; both give null, not an
        // exception.
        Assert.Equal(8, PayloadCipher.Encrypt([]).Length);
        Assert.Null(PayloadCipher.Decrypt(new byte[7]));
        Assert.Null(PayloadCipher.Decrypt(new byte[8]));
    }

    [Fact]
    public void Mutated_frames_are_read_or_refused_and_leave_nothing_behind()
    {
        // A fixed seed makes a failure repeatable.
        var random = new Random(11);
        var whole = Envelope.Request("LevelStart", new MessageHeaderInfo { UserId = 1001 }, "token", [Wire.Encode(new LevelStartRequest { LevelId = 300101 })]);
        int refused = 0;
        long before = GC.GetTotalMemory(forceFullCollection: true);
        for (int i = 0; i < 20_000; i++)
        {
            var frame = whole.ToArray();
            // One to three bytes change, as the upper bound is left out.
            for (int changes = random.Next(1, 4); changes > 0; changes--)
                frame[random.Next(frame.Length)] = (byte)random.Next(256);
            try
            {
                var reader = new FrameReader();
                reader.Append(frame);
                while (reader.TryRead(out var message))
                {
                    Envelope.Open<MessageHeaderRequest>(message);
                    Wire.Decode<LevelStartRequest>(message.FirstOrDefault());
                }
            }
            catch (MalformedMessageException)
            {
                refused++;
            }
        }

        // Makes sure that the damage really reaches the checks. Memory is measured after a full
        // collection both times, so the limit applies to what 20,000 readers leave reachable.
        Assert.True(refused > 1000);
        Assert.True(GC.GetTotalMemory(forceFullCollection: true) - before < 1_000_000);
    }
}
