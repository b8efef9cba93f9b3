namespace Client.Game;

/// <summary>Bits of the player's settings.</summary>
public static class PlayerSetting
{
    public const int Sound = 0x8000;
    public const int Music = 0x10000;

    /// <summary>The line that shows where a hero would fly.</summary>
    public const int GuideLine = 0x20000;

    /// <summary>The ring under the finger that aims.</summary>
    public const int AimControl = 0x40000;
}
