/*
 * Passes a table's PlayerRow to its view; other data, null included, changes nothing.
 */
namespace Client.Features;

public sealed class PlayerRowCell : NTableCell
{
    [Authored] public PlayerRowView row { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        if (data is PlayerRow player)
            row.Show(player);
    }
}
