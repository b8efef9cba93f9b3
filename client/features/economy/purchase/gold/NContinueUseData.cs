/*
 * Fills the question before a run of exchanges with figures that UIRMBChangeGold has already
 * worked out; nothing is calculated here.
 */
namespace Client.Features;

/// <summary>Tells what several exchanges in a row cost and bring.</summary>
public sealed class NContinueUseData : Component
{
    private const int ExchangesInARow = 345;

    [Authored] public AwardItem m_costValue { get; set; } = null!;
    [Authored] public AwardItem m_getGoldValue { get; set; } = null!;
    [Authored] public Label m_useCountLabel { get; set; } = null!;

    /// <summary>
    /// Both amounts are totals for the whole run, not the price and gold of one exchange.
    /// </summary>
    public void SetContinueData(int cost, int getGold, int count)
    {
        m_useCountLabel.Text = NManagerLanguage.TextByKeyAndValue(ExchangesInARow, count);
        m_costValue.SetAward((int)CommonAwardType.RMB, cost, false);
        m_getGoldValue.SetAward((int)CommonAwardType.GOLD, getGold, false);
    }
}
