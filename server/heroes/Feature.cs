namespace Server;

/// <summary>What opens with the player's level, by its number in the table.</summary>
internal enum Feature
{
    Runes = 23,
    Cloister = 24,
    Talents = 25,
    Remains = 26,
    QuickRunes = 38,
    QuickTalents = 39,
    Weapons = 44,
    WeaponWheel = 46,
    Rebirth = 50,
    Treasures = 52,
    Abroad = 54,
    Beasts = 55,
    TreasureWheel = 56,
    WishingBox = 61,
    Ancient = 65,
    Expeditions = 69,
}

internal static class Features
{
    /// <summary>What has no row is open from the start.</summary>
    public static bool Has(this Call call, Feature feature) =>
        call.Rules.Features.FirstOrDefault(row => row.Number("FUNCTION_ID") == (int)feature) is not { } row || call.Player.Level >= row.Number("RANK_LIMIT");

    public static void Need(this Call call, Feature feature)
    {
        if (!call.Has(feature))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);
    }
}
