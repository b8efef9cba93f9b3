/*
 * Plays the result of a draw and then shows the buttons to repeat or leave. OpenPanel copies type,
 * count, price and prizes of the last draw from the package into fields and starts
 * WaitEffectsOver, which plays the prelude under a touch lock and calls ShowLottoAwardsList. A
 * single prize goes straight to its place, while several go through ContinuousItemsPlaying, which
 * sends them one by one and waits on NGlobal.MGame.IsBreak until the receiving place clears it.
 * BuyAgain pays by the same fields, so they must keep describing the draw on show.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Shows what a draw has brought, one thing after the other, and offers the same draw again.</summary>
public sealed partial class NUIGetLottoAwards : NViewBase
{
    /// <summary>
    /// Seconds for which the wheel's own object plays before the first prize; a repeated draw skips
    /// it.
    /// </summary>
    private const float Prelude = 1.25f;

    /// <summary>Seconds in which a finger that still taps "again" would pay for the next draw before this one has been seen.</summary>
    private const float FirstLook = 0.5f;

    /// <summary>
    /// All places share the key _lottoAwardData_ plus a number: the grid of ten starts at 0, the
    /// single place is 11 and VIP starts at 20. Overlapping numbers would fill a place in another
    /// grid as well.
    /// </summary>
    private const int FirstVipPlace = 20;
    private const int SinglePlace = 11;

    private List<LottoAwardsListData> m_lottoAwardsList = [];
    private int _curPrice;
    private int count;
    private LottoType m_lottoType;
    private LottoRPCType m_lottoRPCType;
    private bool m_isBuyAgain;

    /// <summary>The buttons that end it.</summary>
    [Authored] public Node m_overPanel { get; set; } = null!;
    [Authored] public NEventPlayAnimContiniu m_tenObj { get; set; } = null!;
    [Authored] public Node m_onceObj { get; set; } = null!;
    [Authored] public NEventPlayAnimContiniu m_vipObj { get; set; } = null!;
    [Authored] public Label[] m_buyNum { get; set; } = [];
    [Authored] public Label m_titleLabel { get; set; } = null!;

    /// <summary>Seconds between two things.</summary>
    [Authored] public float cdTime { get; set; } = 0.2f;

    protected override bool IsShow => true;

    private static NDataLottoPackage Package => NGlobal.MGame.LottoPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Opened without data it counts as a first draw, and the prelude plays.
        m_isBuyAgain = data?.Value<bool>("_isBuyAgain") ?? false;
        m_lottoType = Package.GetLottoType();
        m_lottoRPCType = Package.GetLottoRpcType();
        count = Package.GetLottoCountByType(m_lottoRPCType);
        _curPrice = Package.GetLottoPriceByType(m_lottoType, count == 1);
        m_lottoAwardsList = RandomSortList(Package.GetOneLottoStuffAndCard());

        HideAll();
        Push("mark_object", false);
        string caption = m_lottoType == LottoType.LottoTreasure ? "TreasureDraw_1" : "lottogame_againbuy";
        foreach (var label in m_buyNum)
            label.Text = NManagerLanguage.TextByKeyAndValue(caption, count);
        m_titleLabel.Text = NManagerLanguage.TextByKeyAndValue($"lottoGame_{(int)m_lottoType}");
        Push("_setPriceIcon", NIntent.With(("_lottoType", m_lottoType), ("_count", count)));
        Push("_buyPrice", $"x{_curPrice}");
        Push("rmb_tip", LottoSkies.TenDraws(Package));
        StartRoutine(WaitEffectsOver());
    }

    /// <summary>
    /// Shuffles a copy, so the list that the package handed out keeps its order.
    /// </summary>
    public static List<LottoAwardsListData> RandomSortList(List<LottoAwardsListData> data)
    {
        var sorted = data.ToArray();
        Random.Shared.Shuffle(sorted);
        return [.. sorted];
    }

    public void ShowLottoAwardsList()
    {
        HideAll();
        if (m_lottoAwardsList.Count > 1)
        {
            var grid = m_lottoType == LottoType.LottoVIP ? m_vipObj : m_tenObj;
            grid.Node.SetActive(true);
            grid.reStart();
            StartRoutine(ContinuousItemsPlaying(grid));
            return;
        }

        // An empty list shows neither grid nor single place, but still gets the buttons below.
        // KeyBack works only while those are active, so the player could not leave without them.
        m_onceObj.SetActive(m_lottoAwardsList.Count == 1);
        if (m_lottoAwardsList.Count == 1)
            Push($"_lottoAwardData_{SinglePlace}", m_lottoAwardsList[0]);
        m_overPanel.SetActive(true);
    }

    private void HideAll()
    {
        m_titleLabel.Node.SetActive(false);
        m_overPanel.SetActive(false);
        m_tenObj.Node.SetActive(false);
        m_onceObj.SetActive(false);
        m_vipObj.Node.SetActive(false);
    }

    /// <summary>The machine plays before its first gift.</summary>
    private IEnumerator WaitEffectsOver()
    {
        // Touches stay locked until the routine ends, which covers the prelude and, on a repeated
        // draw, the FirstLook pause.
        using var untouched = new TouchLock();
        // The treasure wheel shares the key weapon_bg with the holy weapon and differs only in the
        // sky it pushes. Types without a case get the VIP look.
        var (skyKey, sky, prelude) = m_lottoType switch
        {
            LottoType.LottoGold => ("gold_bg", LottoSkies.Gold, "gold_object"),
            LottoType.LottoTreasure => ("weapon_bg", LottoSkies.Treasure, "treasure_obj"),
            LottoType.LottoHolyWeapon => ("weapon_bg", LottoSkies.Weapon, "holy_weapon_obj"),
            LottoType.LottoRMB => ("rmb_bg", LottoSkies.Rmb, "rmb_object"),
            _ => ("vip_bg", LottoSkies.Vip, "vip_object"),
        };
        if (!m_isBuyAgain)
        {
            Push(skyKey, sky);
            // All five are pushed, so that a prelude left on by another wheel is switched off.
            foreach (string each in (string[])["gold_object", "rmb_object", "vip_object", "holy_weapon_obj", "treasure_obj"])
                Push(each, each == prelude);
            yield return Prelude;
            Push(prelude, false);
        }

        Push("mark_object", true);
        ShowLottoAwardsList();
        if (m_isBuyAgain)
            yield return FirstLook;
    }

    private IEnumerator ContinuousItemsPlaying(NEventPlayAnimContiniu grid)
    {
        int first = grid == m_vipObj ? FirstVipPlace : 0;
        // The smaller number rules, so neither the prizes nor the grid's places are read past
        // their end: 12 prizes in 10 places play 10.
        int places = Math.Min(m_lottoAwardsList.Count, grid.m_tenObj.Length);
        for (int i = 0; i < places; i++)
        {
            // Must come before the push, because an item clears the flag while it is being shown.
            // Set afterwards, it would undo that and the loop below would wait without end.
            NGlobal.MGame.IsBreak = true;
            grid.SetGridsPlay(i);
            Push($"_lottoAwardData_{first + i}", m_lottoAwardsList[i]);
            while (NGlobal.MGame.IsBreak)
                yield return null;

            // The buttons appear with the last prize, one pause before the title.
            if (i == places - 1)
                m_overPanel.SetActive(true);
            yield return cdTime;
        }

        m_titleLabel.Node.SetActive(true);
    }
}
