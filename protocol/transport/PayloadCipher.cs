using System.Security.Cryptography;
using System.Text;

namespace Protocol;

/// <summary>Hides the payload parts of every message, in both directions, each part on its own.</summary>
public static class PayloadCipher
{
    /// <summary>Names the environment variable that replaces the built-in key. Client and server need the same one.</summary>
    public const string KeySetting = "GAME_PAYLOAD_KEY";

    private const string DefaultKey = "b3f1d07a5c6e2f8b9d1a4c7e0f3b5d26";
    private const int BlockSize = 8;

    private static readonly byte[] Key;
    private static readonly byte[] InitialVector;

    static PayloadCipher()
    {
        var key = Environment.GetEnvironmentVariable(KeySetting) ?? DefaultKey;
        if (key.Length != DefaultKey.Length || !key.All(char.IsAsciiHexDigit))
            throw new InvalidOperationException($"{KeySetting} must have {DefaultKey.Length} hexadecimal digits.");

        Key = Encoding.UTF8.GetBytes(key[..8]);
        InitialVector = Encoding.UTF8.GetBytes(key[24..]);
    }

    [field: ThreadStatic]
    private static DES Cipher => field ??= CreateCipher();

    public static byte[] Encrypt(ReadOnlySpan<byte> plain) => Cipher.EncryptCbc(plain, InitialVector);

    /// <summary>The plain bytes, or null when these were never enciphered with this key.</summary>
    public static byte[]? Decrypt(ReadOnlySpan<byte> secret)
    {
        if (secret.Length == 0 || secret.Length % BlockSize != 0)
            return null;

        // The padding is checked here, since the library would throw, which is slow when somebody sends rubbish.
        var padded = Cipher.DecryptCbc(secret, InitialVector, PaddingMode.None);
        var padding = padded[^1];
        return padding is > 0 and <= BlockSize && !padded.AsSpan(^padding..).ContainsAnyExcept(padding)
            ? padded[..^padding]
            : null;
    }

    private static DES CreateCipher()
    {
        var cipher = DES.Create();
        cipher.Key = Key;
        return cipher;
    }
}
