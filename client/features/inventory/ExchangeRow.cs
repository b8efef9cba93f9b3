/*
 * Shows one exchange offer with its cost and gain, and sends it when the player swaps. Show must
 * come first, as Swap works on the offer kept there and does nothing without one.
 */
namespace Client.Features;

/// <summary>An offer to exchange one thing for another.</summary>
public sealed class ExchangeRow : Component
{
    private NSysItemExchange? _offer;
    private Callback _exchanged = () => { };

    [Authored] public PriceThing cost { get; set; } = null!;
    [Authored] public NUIWidgetStuff gain { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Button swap { get; set; } = null!;

    /// <param name="exchanged">Looks at the bag again.</param>
    public void Show(NSysItemExchange? offer, Callback exchanged)
    {
        (_offer, _exchanged) = (offer, exchanged);
        Node.SetActive(offer != null);
        if (offer is null)
            return;

        // Just the first thing given is shown, so the list must not be empty.
        var given = offer.ItemGetArrayList[0];
        PriceThing.Show([cost], offer.ItemCostArrayList);
        gain.SetItemId(given.AwardId, given.AwardCount);
        title.Text = NGlobal.SysItemInfoList[given.AwardId]?.Name ?? "";
        swap.ShowReady(PriceThing.Missing(offer.ItemCostArrayList) is null);
    }

    public void Swap()
    {
        // When ShowWayTo returns true, nothing is sent. The reply calls whichever callback the
        // latest Show has set.
        if (_offer != null && !PriceThing.ShowWayTo(_offer.ItemCostArrayList))
            NGlobal.MGame.WeaponPackage.RequestItemExchange(_offer.Type, _offer.ID, 1, _ => _exchanged());
    }
}
