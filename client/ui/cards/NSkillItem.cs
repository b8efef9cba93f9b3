namespace Client.Ui;

/// <summary>A skill with the rounds until it is ready.</summary>
public sealed class NSkillItem : Component
{
    [Authored] public Picture skillItem { get; set; } = null!;
    [Authored] public Label skillCd { get; set; } = null!;
}
