using System.Collections;

namespace Client.Ui;

/// <summary>Puts the children of a layout in place, and once more when that has given them their sizes.</summary>
public sealed class NEventTableReposition : NTreeLeaf
{
    [Authored] public Layout table { get; set; } = null!;

    /// <summary>Starts what runs when the layout's node appears.</summary>
    public void Refresh()
    {
        table.Node.SetActive(false);
        table.Node.SetActive(true);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        Log.Info("EventTable Reposition");
        StartRoutine(Place());
    }

    private IEnumerator Place()
    {
        table.Reposition();
        while (table.Enabled)
            yield return null;
        table.RepositionNow();
    }
}
