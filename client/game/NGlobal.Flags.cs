namespace Client.Game;

/// <summary>What steers the login and the loading of assets.</summary>
public sealed partial class NGlobal
{
    public static bool DevVersion { get; set; } = true;

    /// <summary>Whether downloaded assets come before built-in ones.</summary>
    public static bool RunBundle { get; set; } = true;

    /// <summary>What was downloaded; empty until the game's data loads.</summary>
    public static NBundleInfoList? BundleInfoList { get; set; }

    public static bool RunIntro { get; set; }

    public static bool GuestLogin { get; set; }

    /// <summary>The account at the channel that signed the player in.</summary>
    public static string LoginUID { get; set; } = "";

    public static bool isFirstSendFBInvite { get; set; } = true;

    /// <summary>The highest level that weapons and guardian beasts can reach.</summary>
    public static int WeaponMaxLevel { get; set; } = 80;
    public static int ShenshouMaxLevel { get; set; } = 80;
}
