namespace Client.Features;

/// <summary>A row of a ranking's table: it looks like the player's own place below.</summary>
public sealed class RankedRow : NTableCell
{
    [Authored] public NRankingListTableCell player { get; set; } = null!;

    public override void DrawCell(int index, object? data) => player.DrawCell(index, data);
}
