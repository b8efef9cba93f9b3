/*
 * Counts today's wishes for each currency and works out from which player level the well takes it.
 * SyncWishingWellInfo enters the server's counts, and AddTodayExchangeCount adds one after each
 * wish that succeeds. The levels aren't stored: each question goes through Currencies, which reads
 * the configuration anew.
 */
namespace Client.Features;

/// <summary>How often the player has changed diamonds into each other currency today.</summary>
public sealed class NDataWishingWellPackage : NDataPackage
{
    /// <summary>
    /// The opening level when the configuration pairs no currency with a function; it keeps the
    /// well shut for players below 999.
    /// </summary>
    private const int NeverOpen = 999;

    /// <summary>
    /// Wishes made today by currency type; a missing entry counts as none.
    /// </summary>
    private readonly Dictionary<int, int> exchangeCount = [];

    /// <summary>The player level from which the well takes a first currency.</summary>
    public int WishingWellOpenLevel => Currencies().Select(currency => currency.Level).DefaultIfEmpty(NeverOpen).Min();

    public bool IsOpenWishingWell() => NGlobal.MGame.playerInfo.Level >= WishingWellOpenLevel;

    /// <summary>Some currency is open and wasn't wished for today.</summary>
    public bool HasFreeCount() =>
        Currencies().Any(currency => exchangeCount.GetValueOrDefault(currency.Type) == 0 && NGlobal.MGame.playerInfo.Level >= currency.Level);

    public int GetOneCurrencyTypeOpenLevel(int type)
    {
        if (!IsOffered(type))
            Log.Warning($"Don't have the currency factory , currency type = {type}");
        return Currencies().FirstOrDefault(currency => currency.Type == type).Level;
    }

    /// <summary>-1 for a currency that the well doesn't have.</summary>
    public int GetTodayExchangeCount(int type)
    {
        // A failed lookup leaves count at 0, the right answer for an offered currency not yet
        // wished for.
        if (exchangeCount.TryGetValue(type, out int count) || IsOffered(type))
            return count;

        Log.Warning($"Wishing well does't have currency type:{type}");
        return -1;
    }

    public void AddTodayExchangeCount(int type)
    {
        // The -1 of an unknown currency doesn't match, so no entry is made for it.
        if (GetTodayExchangeCount(type) is >= 0 and var count)
            exchangeCount[type] = count + 1;
    }

    public void SyncWishingWellInfo(IEnumerable<OneWishingWellTodayUseCount> counts)
    {
        foreach (var count in counts)
            exchangeCount[(int)count.Type] = count.UseCount;
    }

    private static bool IsOffered(int type) => Currencies().Any(currency => currency.Type == type);

    private static IEnumerable<(int Type, int Level)> Currencies()
    {
        var types = NGlobal.SysConfig.GetIntArrayValue("wishing_well_open_type") ?? [];
        var functions = NGlobal.SysConfig.GetIntArrayValue("wishing_well_open_type_to_function_id") ?? [];
        // Pairs by position and stops at the shorter list: types [2, 3] with a single function
        // give only currency 2.
        return types.Zip(functions, (type, function) => (type, NGlobal.FunctionList.FunctionLevelById(function)));
    }
}
