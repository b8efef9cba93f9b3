/*
 * Writes the level that the player sees and the price of the next one, which is looked up by the
 * uncorrected level.
 */
namespace Client.Features;

/// <summary>Shows a skill's level and what the next one costs.</summary>
public sealed class NEventSkillUpdate : NTreeLeaf
{
    [Authored] public NSkillInfoItem m_skillItem { get; set; } = null!;
    [Authored] public Label m_skillLevel { get; set; } = null!;
    [Authored] public Label m_skillGold { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        m_skillLevel.Text = $"LV.{m_skillItem.SkillUILevel}";
        // With SkillLevel 5 and m_AddLockLevel 1 the label says LV.4, but the price is that of
        // rank 5. Without a row both coin and price vanish.
        var next = NGlobal.SkillRankInfoList[m_skillItem.SkillLevel];
        m_skillItem.m_goldIcon.SetActive(next != null);
        m_skillGold.Text = next?.Gold.AsText() ?? "";
    }
}
