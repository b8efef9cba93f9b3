namespace Client.Features;

/// <summary>Counts the soul stones of a hero, and those that the next step takes.</summary>
public sealed class NEventStone : NTreeLeafData
{
    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data?.Value<int>("ActorId") is { } actorId and not 0)
            m_label.Text = $"{NGlobal.MGame.GetStoneByActorID(actorId)}/{NGlobal.MGame.CardInfoPackage.GhostStoneCountByActorId(actorId)}";
    }
}
