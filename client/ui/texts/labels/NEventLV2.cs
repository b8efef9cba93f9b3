namespace Client.Ui;

/// <summary>Shows a level in the words of the language.</summary>
public sealed class NEventLV2 : Component
{
    private const int LevelText = 19;

    [Authored] public Label m_label { get; set; } = null!;

    public void Event(int level) => m_label.Text = NManagerLanguage.TextByKeyAndValue(LevelText, level);
}
