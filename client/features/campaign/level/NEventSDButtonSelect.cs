namespace Client.Features;

/// <summary>The buttons for sweeps: one, all that are left, ten.</summary>
public sealed class NEventSDButtonSelect : Component
{
    [Authored] public Button[] m_selectButtons { get; set; } = [];

    /// <param name="count">3 or 10.</param>
    public void SetButtonsActivity(int count)
    {
        for (int i = 0; i < m_selectButtons.Length; i++)
            m_selectButtons[i].Node.SetActive(i == 0 || i == (count == 10 ? 2 : 1));
    }
}
