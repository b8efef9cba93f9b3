using System.Text;

namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    /// <summary>Makes bytes unreadable, in place, and those that are so readable again.</summary>
    public byte[] DecodeOrvel(byte[] codes)
    {
        byte[] key = Encoding.UTF8.GetBytes(NGameConfig.OrvelKey);
        for (int i = 0; i < codes.Length; i++)
            codes[i] ^= key[i % key.Length];
        return codes;
    }
}
