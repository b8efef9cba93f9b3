namespace Client.Features;

/// <summary>What a monthly or a lifelong card costs, and the diamonds that it brings.</summary>
public sealed class NEventRechargeDesc : CardOffer
{
    /// <summary>The price.</summary>
    [Authored(Optional = true)] public Label[] m_desc1 { get; set; } = [];

    /// <summary>The diamonds, in a line and as a reward.</summary>
    [Authored(Optional = true)] public Label[] m_desc2 { get; set; } = [];
    [Authored(Optional = true)] public Label? m_desc4 { get; set; }

    protected override int[] Cards => [NProductInfo.Monthly, NProductInfo.LifeLong];

    protected override void Tell(NProductInfo card, string price)
    {
        Say(m_desc1, "template2_desc1", price);
        Say(m_desc2, "template2_desc3", card.Diamond);
        if (m_desc4 != null)
            Say([m_desc4], "template2_buyRewards2", card.Diamond);
    }
}
