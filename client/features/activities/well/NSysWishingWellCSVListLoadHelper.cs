/*
 * Builds the wishing well's price list from its table, grouping the rows by currency and then by
 * purchase number. Each row also gets the VIP level that allows it, found through the function
 * configured for its currency.
 */
namespace Client.Features;

public static class NSysWishingWellCSVListLoadHelper
{
    /// <summary>Needs the client configuration and the VIP functions.</summary>
    public static Task<NSysWishingWellList> LoadCSV() => NSimpleCSVLoader.LoadCSV(NConstValue.SysWishingWell, Sort);

    private static NSysWishingWellList Sort(NSimpleCSVData table)
    {
        var types = NGlobal.SysConfig.GetIntArrayValue("wishing_well_open_type") ?? [];
        var functions = NGlobal.SysConfig.GetIntArrayValue("wishing_well_open_type_to_vip_function_id") ?? [];
        var list = new NSysWishingWellList();

        for (var i = 0; i < table.Data.Count; i++)
        {
            var type = table.GetData(i, "TYPE", -1);
            var count = table.GetData(i, "COUNT", -1);
            // The position of the currency in one list picks its function in the other, so both
            // must keep the same order.
            var place = Array.IndexOf(types, type);
            if (place < 0 || place >= functions.Length)
                throw new FormatException($"the configuration has no VIP function for the currency {type}");

            if (!list.Data.TryGetValue(type, out var currency))
                list.Data[type] = currency = new CurrencyExchangeInfo();
            // A later row with the same currency and count replaces the earlier one.
            currency.Data[count] = new CurrencyOnceExchangeInfo(
                count, table.GetData(i, "COST_DIAMOND", -1), NGlobal.SysVipFunctionData.GetOpenVipLvelForOneTypeAndCount(functions[place], count));
        }

        return list;
    }
}
