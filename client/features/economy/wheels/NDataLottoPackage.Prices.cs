/*
 * Works out what a draw costs, in tickets when enough are held and otherwise in money, from the
 * tab that the server sent last and the player's items. The named methods are shortcuts to Tickets
 * and PaysWithTickets, which GetLottoPriceByType uses too. Savings are told in whole tenths with
 * the rest cut off: 100 for one draw and 950 for ten give 9.
 */
namespace Client.Features;

/// <summary>What draws cost. Enough tickets go before money.</summary>
public sealed partial class NDataLottoPackage
{
    public int GetLottoGoldItemCount() => Tickets(LottoType.LottoGold);

    public int GetLottoRMBItemCount() => Tickets(LottoType.LottoRMB);

    public int GetLottoWeaponItemCount() => Tickets(LottoType.LottoHolyWeapon);

    public int GetLottoTreasureItemCount() => Tickets(LottoType.LottoTreasure);

    public bool CanUseLottoGoldItemOne() => PaysWithTickets(LottoType.LottoGold, 1);

    public bool CanUseLottoRMBItemOne() => PaysWithTickets(LottoType.LottoRMB, 1);

    public bool CanUseLottoWeaponOne() => PaysWithTickets(LottoType.LottoHolyWeapon, 1);

    public bool CanUseLottoTreasureOne() => PaysWithTickets(LottoType.LottoTreasure, 1);

    public bool CanUseLottoGoldItemTen() => PaysWithTickets(LottoType.LottoGold, LottoKinds.Ten);

    public bool CanUseLottoRMBItemTen() => PaysWithTickets(LottoType.LottoRMB, LottoKinds.Ten);

    public bool CanUseLottoWeaponTen() => PaysWithTickets(LottoType.LottoHolyWeapon, LottoKinds.Ten);

    /// <summary>
    /// Five and not ten, because PaysWithTickets refuses any number but one and the tab's own Many.
    /// </summary>
    public bool CanUseLottoTreasureFive() => PaysWithTickets(LottoType.LottoTreasure, LottoKinds.Five);

    /// <summary>Whether the tickets reach for one draw or for all of the big button's.</summary>
    public bool PaysWithTickets(LottoType type, int draws) =>
        type != LottoType.LottoVIP && (draws == 1 || draws == LottoKinds.Many(type)) && Tickets(type) >= draws;

    /// <summary>
    /// Gold and diamond tickets have fixed ids, while the other two are 0 until CheckInterval has
    /// found them in the item table.
    /// </summary>
    public int Tickets(LottoType type) => Game.StuffInfoPackage.ItemCount(type switch
    {
        LottoType.LottoGold => LottoKinds.GoldTicket,
        LottoType.LottoRMB => LottoKinds.RmbTicket,
        LottoType.LottoHolyWeapon => m_weaponLottoItemId,
        LottoType.LottoTreasure => m_treasureLottoItemId,
        _ => 0,
    });

    /// <summary>Money, or tickets if they reach.</summary>
    public int GetLottoPriceByType(LottoType type, bool isSingle)
    {
        if (GetLottoAwardsByType(type) is not { } tab)
            return 0;

        int draws = isSingle ? 1 : LottoKinds.Many(type);
        // With 7 gold tickets a single draw costs 1 ticket, but the big button gives TenPrice in
        // money; with 12 it gives 10 tickets. The number doesn't tell which it is, so ask
        // PaysWithTickets with the same draws.
        return PaysWithTickets(type, draws) ? draws : isSingle ? tab.SinglePrice : tab.TenPrice;
    }

    /// <summary>
    /// An index past the last tab gives the gold tab's price, as GetLottoTypeByIndex falls back to
    /// gold.
    /// </summary>
    public int GetLottoPriceByIndex(int index, bool isSingle) => GetLottoPriceByType(GetLottoTypeByIndex(index), isSingle);

    /// <summary>How many tenths of their single prices many draws cost.</summary>
    public int GetTenLottoOffByType(LottoType type) => GetLottoAwardsByType(type) switch
    {
        null => 0,
        var tab when type == LottoType.LottoTreasure => tab.SaleCoefficient,
        { SinglePrice: 0 } => 0,
        var tab => tab.TenPrice * 10 / (tab.SinglePrice * 10),
    };
}
