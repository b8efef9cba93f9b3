namespace Client.Ui;

/// <summary>Gives a button one of two looks by the value; it can be pressed in both.</summary>
public sealed class NEventButtonEnable2 : NTreeLeaf
{
    [Authored] public Button button { get; set; } = null!;
    [Authored] public string normalSpriteName { get; set; } = "";
    [Authored] public string disabledSpriteName { get; set; } = "";

    protected override void TreeData(string? eventKey, object? data) =>
        button.NormalSprite = data.AsFlag() == true ? normalSpriteName : disabledSpriteName;
}
