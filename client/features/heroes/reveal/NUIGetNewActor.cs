namespace Client.Features;

/// <summary>Presents a hero whom the player has just got, or the stones that came in the place of one known already.</summary>
public sealed class NUIGetNewActor : RevealView
{
    private const int NewHero = 529, KnownHero = 4401;

    /// <summary>Looks have ids of their own, ten to a hero.</summary>
    private const int FirstLook = 1_000_000;
    private const int LooksEach = 10;

    [Authored] public Sprite m_attackTypeSprite { get; set; } = null!;
    [Authored] public NEventHeroProperty m_heroProperty { get; set; } = null!;

    protected override EAnimState Pose => EAnimState.EAS_Win;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var card = data?.Value<ShowNewCard>("ActorIdData") ?? new();
        int known = NGlobal.SysActorList[card.ActorId]?.DefaultStar ?? 0;
        starGroup.SetStarCount(data?.Value<OwnedCardInfo>("ActorOwnedCardData")?.Star ?? known);
        Push("Authorization", card.ActorId);
        Push("_cardId", card.ActorId);
        bool real = card.StoneValue < 1;
        m_isRealCard.Text = real ? NManagerLanguage.TextByKeyAndValue(NewHero) : NManagerLanguage.TextByKeyAndValue(KnownHero, known, card.StoneValue);
        m_heroProperty.Event(card.ActorId);
        m_attackTypeSprite.SpriteName = NManagerGame.GetActorMoveType(card.ActorId);
        Present(card.ActorId, NManagerGame.HeroName(card.ActorId), real);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        int hero = actorId >= FirstLook ? actorId / LooksEach : actorId;
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (!NGlobal.MGame.HasInspire)
        {
            heroes.NewCardIds.Remove(hero);
        }
        else if (heroes.NewCardIds.Contains(hero) && heroes.GetOwnedCardInfo(hero)?.Star <= NGlobal.SysActorList[hero]?.DefaultStar
            && NGlobal.SysInspireList.GetCanInspires(hero).Count > 0)
        {
            NContainerLobby.Instance?.ShowInspireActivatePanel(hero);
        }
    }

    protected override void Greet() => NManagerSoundEffect.Instance?.PlayerHeroSound($"{actorId}b");
}
