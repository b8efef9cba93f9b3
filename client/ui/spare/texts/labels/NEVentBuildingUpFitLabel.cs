namespace Client.Ui;

/// <summary>Leaves less of a text to see the more stands below it.</summary>
public sealed class NEVentBuildingUpFitLabel : NTreeLeaf
{
    private const int Width = 238;

    private static readonly (int Y, int Height)[] Regions = [(7, 204), (29, 160), (41, 136), (62, 94)];

    [Authored] public Panel panel { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var (y, height) = data.AsInt() is >= 0 and < 4 and var rows ? Regions[rows] : default;
        panel.ClipRegion = new(0, y, Width, height);
    }
}
