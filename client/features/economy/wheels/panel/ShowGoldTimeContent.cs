namespace Client.Features;

/// <summary>How many free gold draws are left today, and when the next one comes.</summary>
public sealed class ShowGoldTimeContent : Component
{
    [Authored] public Label m_time { get; set; } = null!;
    [Authored] public Label m_count { get; set; } = null!;
    [Authored] public Label m_tip { get; set; } = null!;

    public void SetTimeAndCount(bool showtimer, int count, int maxCount)
    {
        m_time.Node.SetActive(showtimer);
        m_tip.Node.SetActive(count > 0);
        if (count > 0)
            m_count.Text = $"{count}/{maxCount}";
    }
}
