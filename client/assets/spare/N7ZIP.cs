/*
 * Converts between plain bytes and LZMA data through the native liblzma library, which is called
 * without its own container formats, so the 13-byte header is written and read here. CompressData
 * fills in the header and lets the encoder write behind it. DecompressData checks the header,
 * picks an output size and calls Unpack, which turns the header back into coder settings. Library
 * answers other than zero become an InvalidDataException in Check, except a full buffer while the
 * length is unknown.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Client.Assets;

/// <summary>Packs bytes in memory as LZMA, behind a header that tells the coder's settings and the length.</summary>
public static unsafe partial class N7ZIP
{
    /// <summary>
    /// One byte of properties, four of dictionary size, then eight of length, with the numbers
    /// little-endian.
    /// </summary>
    private const int HeaderSize = 13;
    /// <summary>
    /// The properties byte is (position * 5 + literal position) * 9 + literal context, so 5 * 5 * 9
    /// = 225 is the first value that stands for nothing.
    /// </summary>
    private const int MostProperties = 225;
    private const int MostBytes = 1 << 30;

    /// <summary>Three literal context bits, two position bits.</summary>
    private const byte Properties = 0x5D;

    private const ulong Lzma = 0x4000000000000002;
    private const ulong NoFilter = ulong.MaxValue;
    private const int BufferFull = 10;

    public static byte[] CompressData(byte[] pData)
    {
        var settings = new Settings
        {
            Dictionary = 1 << 22, LiteralContext = 3, Position = 2, Mode = 2, NiceLength = 32, MatchFinder = 0x14,
        };
        // What can't be packed grows a little.
        var packed = new byte[HeaderSize + pData.Length + pData.Length / 3 + 128];
        packed[0] = Properties;
        BinaryPrimitives.WriteUInt32LittleEndian(packed.AsSpan(1), settings.Dictionary);
        BinaryPrimitives.WriteInt64LittleEndian(packed.AsSpan(5), pData.Length);

        // The encoder starts writing at this offset and moves it on, so afterwards it is the
        // length of header and data together.
        nuint end = HeaderSize;
        var filters = stackalloc Filter[] { new(Lzma, &settings), new(NoFilter, null) };
        fixed (byte* from = pData, to = packed)
            Check(lzma_raw_buffer_encode(filters, 0, from, (nuint)pData.Length, to, &end, (nuint)packed.Length));
        return packed[..(int)end];
    }

    /// <exception cref="InvalidDataException">That isn't packed data, or it ends early.</exception>
    public static byte[] DecompressData(byte[] pData)
    {
        if (pData.Length < HeaderSize || pData[0] >= MostProperties)
            throw new InvalidDataException("There is no LZMA header.");

        // Without a length the data itself tells where it ends.
        long length = BinaryPrimitives.ReadInt64LittleEndian(pData.AsSpan(5));
        // Only -1 stands for an unknown length; other negative numbers are refused below.
        bool known = length >= 0;
        if (length is < -1 or > MostBytes)
            throw new InvalidDataException($"{length} bytes are too many.");

        // A known length takes one pass, since Unpack then returns or throws. Otherwise each null
        // doubles the room: 1000 packed bytes start with 4096, then get 8192, for as long as that
        // stays within MostBytes.
        for (long room = known ? length : Math.Max(4096, pData.Length * 4L); room <= MostBytes; room *= 2)
        {
            if (Unpack(pData, (int)room, known) is { } data)
                return data;
        }

        throw new InvalidDataException("The data never ends.");
    }

    /// <summary>Null if it takes more room.</summary>
    private static byte[]? Unpack(byte[] packed, int room, bool isLength)
    {
        // For 0x5D, which is 93: 93 % 9 = 3 literal context bits, 93 / 9 % 5 = 0 literal position
        // bits and 93 / 45 = 2 position bits.
        int properties = packed[0];
        var settings = new Settings
        {
            Dictionary = BinaryPrimitives.ReadUInt32LittleEndian(packed.AsSpan(1)),
            LiteralContext = (uint)(properties % 9), LiteralPosition = (uint)(properties / 9 % 5), Position = (uint)(properties / 45),
            EndMarkAllowed = isLength ? 1u : 0,
            SizeLow = isLength ? (uint)room : uint.MaxValue, SizeHigh = isLength ? 0 : uint.MaxValue,
        };
        // An empty array has no address.
        var data = new byte[Math.Max(1, room)];
        nuint read = HeaderSize, written = 0;
        // The library reads filters up to the NoFilter entry. It gets a pointer to the local
        // settings, which is valid only while this method runs.
        var filters = stackalloc Filter[] { new(Lzma, &settings), new(NoFilter, null) };
        int result;
        fixed (byte* from = packed, to = data)
            result = lzma_raw_buffer_decode(filters, 0, from, &read, (nuint)packed.Length, to, &written, (nuint)room);
        // Only a guessed room may be retried with more; with a known length the same answer
        // reaches Check and throws.
        if (result == BufferFull && !isLength)
            return null;

        Check(result);
        return isLength && written != (nuint)room ? throw new InvalidDataException("The data ends early.") : data[..(int)written];
    }

    private static void Check(int result)
    {
        if (result != 0)
            throw new InvalidDataException($"The LZMA library answers {result}.");
    }

    [LibraryImport("liblzma.so.5")]
    private static partial int lzma_raw_buffer_encode(Filter* filters, nint allocator, byte* from, nuint size, byte* to, nuint* end, nuint room);

    [LibraryImport("liblzma.so.5")]
    private static partial int lzma_raw_buffer_decode(Filter* filters, nint allocator, byte* from, nuint* read, nuint size, byte* to, nuint* written, nuint room);

    private readonly struct Filter(ulong id, Settings* settings)
    {
        public readonly ulong Id = id;
        public readonly Settings* Options = settings;
    }

    /// <summary>As the library lays them out; it reserves the rest.</summary>
    [StructLayout(System.Runtime.InteropServices.LayoutKind.Sequential, Size = 112)]
    private struct Settings
    {
        public uint Dictionary;
        public nint Preset;
        public uint PresetSize;
        public uint LiteralContext;
        public uint LiteralPosition;
        public uint Position;
        public int Mode;
        public uint NiceLength;
        public int MatchFinder;
        public uint Depth;
        public uint EndMarkAllowed;

        /// <summary>All bits are set when the size is unknown.</summary>
        public uint SizeLow;
        /// <summary>
        /// Upper half of a 64-bit size; zero for a known length, which is at most 1 &lt;&lt; 30.
        /// </summary>
        public uint SizeHigh;
    }
}
