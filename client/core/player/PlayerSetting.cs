namespace Client.Core;

/// <summary>Bits of the player's settings.</summary>
public static class PlayerSetting
{
    public const int Sound = 0x8000;
    public const int Music = 0x10000;
}
