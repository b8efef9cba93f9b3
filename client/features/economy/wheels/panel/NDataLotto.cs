/*
 * Fills the wheel panel by pushing values under string keys. TreeData copies the package's current
 * type into m_lottoType, refreshes everything and starts a countdown that ticks once a second.
 * UpdateLottoAwardInfo is the full refresh and ends with UpdatePriceIcon and UpdatePriceInfo,
 * which read the same field and can also be called alone. The countdown asks the package for the
 * type at each tick and calls the full refresh once a wait it has seen is over.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Fills the open tab of the gacha's panel, and again when its free draw has come.</summary>
public sealed partial class NDataLotto : NTreeLeaf
{
    /// <summary>What stands in the place of a free draw's price.</summary>
    private const string FreeDraw = "2005";

    /// <summary>
    /// Any other SaleCoefficient shows the sale corner.
    /// </summary>
    private const int NoSale = 10;

    private LottoType m_lottoType = LottoType.LottoGold;

    /// <summary>The tab had to wait for its free draw a second ago.</summary>
    private bool _waiting;

    [Authored] public AwardItem m_vipAwardIteml { get; set; } = null!;
    [Authored] public ShowGoldTimeContent m_goldTimeContent { get; set; } = null!;

    private static NDataLottoPackage Package => NGlobal.MGame.LottoPackage;

    public static string FormatTimer(int seconds) => NUtils.FullClock(seconds);

    public void UpdateLottoAwardInfo()
    {
        if (Looks.TryGetValue(m_lottoType, out var look))
        {
            Push("stuff_icon", NManagerGame.StuffIconResource(look.Ticket));
            Push("stuff_quality", look.Frame);
            Push("btn_sprite", look.Button);
        }

        Push("title", Title());
        Push("treasure_item_getcount", m_lottoType == LottoType.LottoTreasure ? TreasurePromise() : "");
        // The open tab belongs to neither side: at place 2 of 5 the left point covers 0 and 1, the
        // right one 3 and 4.
        int place = Package.GetIndexByLottoType(m_lottoType);
        Push("left_point", HasFree(0, place));
        Push("right_point", HasFree(place + 1, Package.LottoTypeCount));
        UpdatePriceIcon();
        UpdatePriceInfo();
    }

    public void UpdatePriceIcon()
    {
        bool vip = m_lottoType == LottoType.LottoVIP;
        Push("control_3", !vip);
        Push("control_4", !vip);
        Push("control_5", vip);
        int many = LottoKinds.Many(m_lottoType);
        string caption = m_lottoType == LottoType.LottoTreasure ? "TreasureDraw_1" : "lottogame_buy";
        Push("lotto_buy1", Text(caption, 1));
        Push("lotto_buyall", Text(caption, many));
        if (vip)
            return;

        // A free draw passes 0, so that Icon shows the currency even if tickets are at hand.
        bool free = Package.RemainTime(m_lottoType) < 1;
        Push("one_time_icon", NEventSetPriceIcon.Icon(m_lottoType, free ? 0 : 1));
        Push("ten_time_icon", NEventSetPriceIcon.Icon(m_lottoType, many));
    }

    public void UpdatePriceInfo()
    {
        // Without award data for the type, prices, corners and the tip are not pushed at all.
        if (Package.GetLottoAwardsByType(m_lottoType) is not { } tab)
            return;

        bool gold = m_lottoType == LottoType.LottoGold, vip = m_lottoType == LottoType.LottoVIP;
        int tickets = Package.Tickets(m_lottoType), many = LottoKinds.Many(m_lottoType);
        bool free = Package.IsFreeByType(m_lottoType);
        int freeGold = Package.GetGoldFreeCount();

        m_goldTimeContent.Node.SetActive(gold);
        if (gold)
            m_goldTimeContent.SetTimeAndCount(freeGold > 0 && !free, freeGold, tab.MaxFreeCount);
        // Gold has its own timer in m_goldTimeContent, and VIP has none.
        Push("rmb_timer_active", !gold && !vip && !free);
        Push("free_coner", free);
        if (vip)
            m_vipAwardIteml.SetAward((int)CommonAwardType.RMB, tab.SinglePrice, false);
        else
            Push("one_time_price", free ? NManagerLanguage.TextByKeyAndValue(FreeDraw) : tickets < 1 ? $"x{tab.SinglePrice}" : $"{tickets}/1");
        // Tickets are shown only if they pay for the whole bundle: 12 tickets for 10 draws read
        // 12/10.
        Push("ten_time_price", Package.PaysWithTickets(m_lottoType, many) ? $"{tickets}/{many}" : $"x{tab.TenPrice}");
        CheckTips();
        Push("sale_coner", tab.SaleCoefficient != NoSale);
        // This is the part still to be paid: 8 is pushed as 8 where tenths are counted and as 20%
        // elsewhere.
        int tenths = Package.GetTenLottoOffByType(m_lottoType);
        Push("lotto_off", CountsTenths ? tenths : $"{100 - tenths * 10}%");
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        m_lottoType = Package.LottoType;
        UpdateLottoAwardInfo();
        _waiting = false;
        Push("rmb_tip", LottoSkies.TenDraws(Package));
        Push("gold_bg", LottoSkies.Gold);
        Push("zuanshi_bg", LottoSkies.Rmb);
        Push("rmb_bg", LottoSkies.Vip);
        Push("weapon_bg", LottoSkies.Weapon);
        Push("treasue_bg", LottoSkies.Treasure);
        // Without this, each TreeData would add one more loop that pushes the timers.
        StopRoutines();
        StartRoutine(CountdownTimer());
    }

    /// <summary>
    /// The range includes from but not to, so the first tab, with 0 and 0, has nothing to its left
    /// and gets false.
    /// </summary>
    private static bool HasFree(int from, int to)
    {
        for (int i = from; i < to; i++)
        {
            if (Package.IsFreeByType(Package.GetLottoTypeByIndex(i)))
                return true;
        }

        return false;
    }

    private IEnumerator CountdownTimer()
    {
        while (true)
        {
            var tab = Package.LottoType;
            int left = Package.RemainTime(tab);
            if (tab != LottoType.LottoVIP && left > 0 && (tab != LottoType.LottoGold || Package.IsExistGoldFree()))
            {
                Push(tab == LottoType.LottoGold ? "gold_timer" : "rmb_timer", FormatTimer(left));
                // Set once and kept: with 3, 2, 1 and then 0 seconds left, the tick at 0 falls to
                // the branch below, refreshes once and clears it.
                _waiting |= left > 1;
            }
            else if (_waiting)
            {
                UpdateLottoAwardInfo();
                _waiting = false;
            }

            yield return 1f;
        }
    }
}
