using static Protocol.LottoRPCType;
using static Protocol.LottoType;

namespace Client.Features;

/// <summary>What the kinds of draws and the tabs differ in.</summary>
internal static class LottoKinds
{
    public const int Ten = 10;
    public const int Five = 5;

    /// <summary>The tickets of the gold tab and the diamond tab. The others' are found in the item table.</summary>
    public const int GoldTicket = 888051;
    public const int RmbTicket = 888052;

    public static int Draws(LottoRPCType kind) => kind switch
    {
        LottoGoldTen or LottoRMBTen or LottoVIPTen or LottoHolyWeaponTen => Ten,
        LottoTreasureFive => Five,
        _ => 1,
    };

    public static bool IsFree(LottoRPCType kind) => kind is LottoGoldFree or LottoRMBFree or LottoHolyWeaponFree or LottoTreasureFree;

    /// <summary>The kind of the same draw when it is made again. A free one is paid for then.</summary>
    public static LottoRPCType Again(LottoRPCType kind) => kind switch
    {
        LottoGoldFree => LottoGoldOne,
        LottoRMBFree => LottoRMBOne,
        LottoHolyWeaponFree => LottoHolyWeaponOne,
        LottoTreasureFree => LottoTreasureOne,
        _ => kind,
    };

    /// <summary>How many draws the tab's big button makes.</summary>
    public static int Many(LottoType tab) => tab == LottoTreasure ? Five : Ten;

    /// <summary>Counts a draw where the server would, until its next record comes.</summary>
    public static void Count(LottoAwards tab, LottoRPCType kind)
    {
        switch (tab.LottoType, kind)
        {
            case (LottoRMB, LottoRMBOne):
                tab.RmbOneCommonTime++;
                break;
            case (LottoRMB, LottoRMBFree):
                tab.RmbOneFreeTime++;
                break;
            case (LottoRMB, LottoRMBTen):
                tab.RmbTenCommonTime++;
                break;
            case (LottoHolyWeapon, LottoHolyWeaponOne or LottoHolyWeaponFree):
                tab.HolyWeaponOneCommonTime++;
                break;
            case (LottoHolyWeapon, LottoHolyWeaponTen):
                tab.HolyWeaponTenCommonTime++;
                break;
            case (LottoTreasure, LottoTreasureFree or LottoTreasureOne or LottoTreasureFive):
                tab.TreasureOneCommonTime += Draws(kind);
                break;
        }
    }
}
