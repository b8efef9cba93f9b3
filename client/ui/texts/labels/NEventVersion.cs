namespace Client.Ui;

/// <summary>Shows the version of the program.</summary>
public sealed class NEventVersion : Component
{
    [Authored] public Label m_label { get; set; } = null!;

    protected override void Start() => m_label.Text = NGameConfig.Version;
}
