/*
 * Rewrites the label from syncCourage, for example as "3 / 10", at every call of TreeData,
 * whatever the key or data.
 */
namespace Client.Scene;

/// <summary>Shows the player's courage.</summary>
public sealed class NEventShowCouragePoint : NTreeLeaf
{
    [Authored] public Label labelCouragePoint { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var courage = NGlobal.MGame.syncCourage;
        labelCouragePoint.Text = $"{courage.CouragePoint} / {courage.MaxCourage}";
    }
}
