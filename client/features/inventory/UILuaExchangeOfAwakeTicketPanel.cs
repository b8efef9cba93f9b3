/*
 * Fills a fixed set of rows with the AwakeTicket offers; opening, refreshing and the callback
 * given to each row all run Show.
 */
namespace Client.Features;

/// <summary>The smith, who takes vouchers and gives what weapons need.</summary>
public sealed class UILuaExchangeOfAwakeTicketPanel : NViewBase
{
    [Authored] public ExchangeRow[] rows { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Show();
    }

    public override void RefreshPanel() => Show();

    private void Show()
    {
        if (!this.Alive())
            return;

        var offers = NGlobal.SysItemExchangeList.GetConfigsByType((int)ItemExchangeType.AwakeTicket) ?? [];
        // Rows beyond the last offer are given null, and offers beyond the last row aren't shown.
        for (int i = 0; i < rows.Length; i++)
            rows[i].Show(offers.ElementAtOrDefault(i), Show);
    }
}
