namespace Server;

/// <summary>What opens with the player's level.</summary>
internal static class Features
{
    /// <summary>What has no row is open from the start.</summary>
    public static bool Has(this Call call, EFunctionType feature) =>
        call.Rules.Features.FirstOrDefault(row => row.Number("FUNCTION_ID") == (int)feature) is not { } row || call.Player.Level >= row.Number("RANK_LIMIT");

    public static void Need(this Call call, EFunctionType feature)
    {
        if (!call.Has(feature))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);
    }
}
