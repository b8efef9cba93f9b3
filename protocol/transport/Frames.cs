namespace Protocol;

/// <summary>
/// A message on the stream: each part as its length and its bytes, then a zero. Lengths are one more than they say,
/// so that only the end of a message reads as zero.
/// </summary>
public static class Frames
{
    /// <summary>Far more than any real message needs. What claims more would only fill the memory.</summary>
    public const int LongestMessage = 4 * 1024 * 1024;
    public const int MostParts = 64;

    private const int MoreBytes = 0x80;

    public static byte[] Write(params ReadOnlySpan<byte[]> parts)
    {
        var size = 1;
        foreach (var part in parts)
            size += LengthOfPrefix(part.Length + 1) + part.Length;

        var frame = new byte[size];
        var at = 0;
        foreach (var part in parts)
        {
            var left = part.Length + 1;
            for (; left >= MoreBytes; left >>= 7)
                frame[at++] = (byte)(left | MoreBytes);
            frame[at++] = (byte)left;
            part.CopyTo(frame, at);
            at += part.Length;
        }

        return frame;
    }

    /// <summary>Reads the number in front of a part; false while some of its bytes are still to come.</summary>
    internal static bool TryReadPrefix(ReadOnlySpan<byte> bytes, out int value, out int length)
    {
        long sum = 0;
        for (length = 0; length < bytes.Length;)
        {
            var next = bytes[length];
            sum |= (long)(next & ~MoreBytes) << (7 * length++);
            if (next < MoreBytes)
            {
                value = sum <= int.MaxValue ? (int)sum : throw new MalformedMessageException("Frame", "a length is out of range");
                return true;
            }

            if (length == 5)
                throw new MalformedMessageException("Frame", "a length has no end");
        }

        value = 0;
        return false;
    }

    private static int LengthOfPrefix(int value)
    {
        var length = 1;
        for (; value >= MoreBytes; value >>= 7)
            length++;
        return length;
    }
}
