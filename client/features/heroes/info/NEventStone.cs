namespace Client.Features;

/// <summary>Counts the soul stones of a hero or a guardian beast, and those that the next step takes.</summary>
public sealed class NEventStone : NTreeLeafData
{
    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        var game = NGlobal.MGame;
        var actorId = data?.Value<int>("ActorId") ?? 0;
        if (actorId == 0)
            return;

        bool isBeast = data!.Value<bool>("IsShenShou");
        if (isBeast)
            Push("_name", NManagerGame.QualityNameText(1, actorId));
        m_label.Text = isBeast ? $"{game.GetShenShouStoneByActorID(actorId)}/{game.ShenShouPackage.StonesNeeded(actorId)}"
            : actorId == UIGetHeroWay.AnyHero ? game.GetStoneByActorID(actorId).AsText()
            : $"{game.GetStoneByActorID(actorId)}/{game.CardInfoPackage.GhostStoneCountByActorId(actorId)}";
    }
}
