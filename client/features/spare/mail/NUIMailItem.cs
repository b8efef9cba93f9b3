namespace Client.Features;

/// <summary>A currency and how much of it, for letters that show it in a row of its own.</summary>
public sealed class NUIMailItem : Component
{
    [Authored] public Sprite m_icon { get; set; } = null!;
    [Authored] public Label m_count { get; set; } = null!;

    public void GetCurrencyCount(int count) => m_count.Text = count.AsText();

    /// <param name="_type">A <see cref="CommonAwardType"/>.</param>
    public void GetCurrencyIcon(int _type) => m_icon.SpriteName = $"c2ic0{_type}";
}
