namespace Client.Features;

/// <summary>Shows a point while some hero can get a star, be called or put something on.</summary>
public sealed class NEventPointCard : NTreeLeaf
{
    [Authored] public Sprite m_pointSprite { get; set; } = null!;

    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        m_pointSprite.Enabled = heroes.GetOwnedCards().Exists(hero => heroes.CardCanStarUp(hero.ActorId) || heroes.CheckCardEquipItemPoint(hero))
            || heroes.CanCallCard();
    }
}
