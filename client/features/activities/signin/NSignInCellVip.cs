namespace Client.Features;

/// <summary>Tells from which VIP level on a day's gift comes twice.</summary>
public sealed class NSignInCellVip : Component
{
    private const int DoubleForVip = 547;

    [Authored] public Label m_label { get; set; } = null!;

    /// <param name="vipLevel">0 for none.</param>
    public void Event(int vipLevel)
    {
        Node.SetActive(vipLevel != 0);
        m_label.Text = NManagerLanguage.TextByKeyAndValue(DoubleForVip, vipLevel);
    }
}
