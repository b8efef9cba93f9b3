namespace Server;

/// <summary>What opens with the player's level, and then stays open: a later table may ask for a higher one.</summary>
internal static class Features
{
    /// <summary>What has no row is open from the start.</summary>
    public static bool Has(this Call call, EFunctionType feature) =>
        call.Rules.Features.FirstOrDefault(row => row.Number("FUNCTION_ID") == (int)feature) is not { } row
        || call.Player.Level >= row.Number("RANK_LIMIT") || call.Keeps(row);

    public static void Need(this Call call, EFunctionType feature)
    {
        if (!call.Has(feature))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);
    }

    /// <summary>Remembers what is open at the player's level.</summary>
    public static void KeepOpen(this Call call) => call.Player.Features.UnionWith(
        from row in call.Rules.Features where row.Number("RANK_LIMIT") <= call.Player.Level select row.Number("FUNCTION_ID"));

    /// <summary>What is open although the player's level is too low for it now.</summary>
    public static IEnumerable<int> OpenEarly(this Call call) =>
        from row in call.Rules.Features where row.Number("RANK_LIMIT") > call.Player.Level && call.Keeps(row) select row.Number("FUNCTION_ID");

    /// <summary>A level that nobody reaches closes a feature to everybody.</summary>
    private static bool Keeps(this Call call, Row feature) =>
        call.Player.Features.Contains(feature.Number("FUNCTION_ID")) && feature.Number("RANK_LIMIT") <= call.Rules.PlayerLevels.Last().Id;
}
