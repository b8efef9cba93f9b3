namespace Client.Features;

/// <summary>A map of the remains among the others.</summary>
public sealed class RemainsMapCard : Component
{
    [Authored] public Label mapName { get; set; } = null!;
    [Authored] public Label power { get; set; } = null!;
    [Authored] public Node crossed { get; set; } = null!;
    [Authored] public Node closed { get; set; } = null!;
    [Authored] public Node open { get; set; } = null!;

    /// <param name="ahead">How many maps must be crossed before; less than 0 when this one is.</param>
    public void Show(NDataRemainsLevel level, int ahead)
    {
        mapName.Text = level.Name;
        power.Text = NManagerLanguage.TextByKeyAndValue("remains_power", level.LimitPower);
        crossed.SetActive(ahead < 0);
        closed.SetActive(ahead > 0);
        open.SetActive(ahead <= 0);
    }
}
