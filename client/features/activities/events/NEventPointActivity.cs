namespace Client.Features;

/// <summary>A red point for as long as something of some event can be taken.</summary>
public sealed class NEventPointActivity : NTreeLeaf
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var events = NGlobal.MGame.ActivityPackage;
        m_point.SetActive(events.GetAllPlayerEvent().Exists(events.HasPoint));
    }
}
