/*
 * Draws one NBuyGoldData as a row of the table, with the diamonds spent, the gold gained and the
 * factor.
 */
namespace Client.Features;

/// <summary>An exchange: what it cost and brought, and by how much luck has multiplied that.</summary>
public sealed class NRmbChangeGoldTableCell : NTableCell2
{
    private const int TimesAsMuch = 351;

    [Authored] public AwardItem m_costPrice { get; set; } = null!;
    [Authored] public AwardItem m_getValue { get; set; } = null!;
    [Authored] public Label m_knockingLabel { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        // Other data, null included, leaves the cell with what it showed before.
        if (data is not NBuyGoldData exchange)
            return;

        m_costPrice.SetAward((int)CommonAwardType.RMB, exchange.costPrice, false);
        m_getValue.SetAward((int)CommonAwardType.GOLD, exchange.getGold, false);
        // A factor of 0 or 1 leaves a blank, while 3 is put into the text.
        m_knockingLabel.Text = exchange.comboNum < 2 ? " " : NManagerLanguage.TextByKeyAndValue(TimesAsMuch, exchange.comboNum);
    }
}
