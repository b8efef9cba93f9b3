namespace Client.Ui;

/// <summary>What an item adds to one strength of a hero.</summary>
public sealed class NPropertyLabelItem : Component
{
    [Authored] public Label propertyName { get; set; } = null!;
    [Authored] public Label addValue { get; set; } = null!;

    public void SetProperyName(string name) => propertyName.Text = name;

    public void SetAddValue(int value) => addValue.Text = value.AsText();
}
