namespace Client.Features;

/// <summary>The price of a weekly, a monthly or a lifelong card.</summary>
public sealed class NEventChargeItem : CardOffer
{
    [Authored] public Label m_chargePrice { get; set; } = null!;

    protected override int[] Cards => [NProductInfo.Weekly, NProductInfo.Monthly, NProductInfo.LifeLong];

    protected override void Tell(NProductInfo card, string price) => Say([m_chargePrice], "recharge_price", price);
}
