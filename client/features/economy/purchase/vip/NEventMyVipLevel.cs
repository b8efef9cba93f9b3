/*
 * Compares what counts towards the player's VIP level with what the next level asks for. At the
 * highest level there is no next row, and the view falls back to a full bar and 0 missing.
 */
namespace Client.Features;

/// <summary>The player's VIP level, and what is missing for the next one.</summary>
public sealed class NEventMyVipLevel : NTreeLeaf
{
    private const int Highest = 528;

    [Authored] public Label m_LevelLabel { get; set; } = null!;
    [Authored] public Label m_canLevelUPLabel { get; set; } = null!;
    [Authored] public Label m_sliderLabel { get; set; } = null!;
    [Authored] public Label m_mustDiamondCount { get; set; } = null!;
    [Authored] public Bar m_myDiamondSlider { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var vip = NGlobal.MGame.Vip;
        var next = NGlobal.VipList.Vip(vip.VipLevel + 1);
        m_LevelLabel.Text = vip.VipLevel.AsText();
        m_canLevelUPLabel.Text = (next?.VipLevel ?? vip.VipLevel).AsText();
        m_sliderLabel.Text = next is null ? NManagerLanguage.TextByKeyAndValue(Highest) : $"{vip.VipRmb}/{next.RMB}";
        // With 300 of 500 the bar stands at 0.6 and 200 are missing. Without the cast, integer
        // division would give 0 until the level is reached.
        m_myDiamondSlider.Value = next is null ? 1 : (float)vip.VipRmb / next.RMB;
        m_mustDiamondCount.Text = next is null ? "0" : (next.RMB - vip.VipRmb).AsText();
    }
}
