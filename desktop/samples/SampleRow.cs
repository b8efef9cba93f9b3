namespace Desktop;

/// <summary>Opens a panel that tells which row was touched.</summary>
internal sealed class SampleRow : NTableCell2
{
    private const string Room = "UISampleRoom";

    [Authored] public Label text { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        text.Text = data.AsText();
        // Tours find nodes by their names.
        Node.Name = $"row{index + 1}";
    }

    protected override async void OnClick()
    {
        var views = NViewContainerBase.Instance!;
        views.RegisterViewBaseByPerfabPath(Room, "UI/Samples/" + Room);
        await views.RunView(EViewRunMode.EPRM_OverLayer, Room, null);
        views.ViewByNameSyn(Room)?.Push("_row", text.Text);
    }
}
