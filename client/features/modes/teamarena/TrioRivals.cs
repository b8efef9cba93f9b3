/*
 * Spreads the package's rivals over a fixed set of rows; rows beyond the count are hidden, and
 * rivals beyond the rows are not shown.
 */
namespace Client.Features;

/// <summary>The players whom three teams can challenge.</summary>
public sealed class TrioRivals : NTreeLeaf
{
    [Authored] public TrioRival[] rows { get; set; } = [];

    /// <summary>Seen when there is nobody.</summary>
    [Authored] public Label nobody { get; set; } = null!;

    [Authored] public ArenaCounter counter { get; set; } = null!;
    [Authored] public TrioInfo info { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var rivals = NGlobal.MGame.APvpPackage.Competitors;
        // The window's fight callback belongs to a row that may get another rival below, so it
        // closes first.
        info.Node.SetActive(false);
        nobody.Node.SetActive(rivals.Count == 0);
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Node.SetActive(i < rivals.Count);
            if (i < rivals.Count)
                rows[i].Show(rivals[i], this);
        }
    }
}
