using System.Buffers.Binary;

namespace Client.Core;

public static partial class NUtils
{
    private const char Joint = '$';

    /// <summary>What this client calls itself towards the servers.</summary>
    public static string Platform() => "android";

    public static string MD5(byte[] inputBytes) => NManagerPlatform.Instance.MD5(inputBytes);

    public static string MD5(string content) => NManagerPlatform.Instance.MD5(content);

    public static int NumberDigit(int number)
    {
        int digits = 1;
        for (int rest = number; rest >= 10; rest /= 10)
            digits++;
        return digits;
    }

    /// <summary>
    /// What to add to a number to write a digit in front of it: 20000 for 1203 and 2.
    /// Texts of table rows are keyed so: digit 1 is the name, 2 the description.
    /// </summary>
    public static int NumberOffset(int number, int factor)
    {
        var offset = factor * 10;
        for (var rest = number; rest >= 10; rest /= 10)
            offset *= 10;
        return offset;
    }

    /// <summary>Joins the parts of a compound id, such as those of rooms: "a$b$c".</summary>
    public static string FormatStringValue(params object[] values) => string.Join(Joint, values);

    public static string[] ParseStringValue(string value) => value.Split(Joint);

    /// <summary>The least significant byte first.</summary>
    public static byte[] ConvertIntToByteArray(int num)
    {
        var bytes = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, num);
        return bytes;
    }

    /// <summary>A file's path as an address; addresses stay.</summary>
    public static string PathForWWW(string path) => path.Contains("//") ? path : "file://" + path;

    /// <summary>A picture that couldn't be loaded comes as one of 8 by 8 dots.</summary>
    public static bool TextureIsOk(Texture? texture) => texture is not { Width: 8, Height: 8 };
}
