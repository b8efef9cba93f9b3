namespace Client.Features;

/// <summary>Shows the face and the frame of one of the player's heroes. The value is the hero's id.</summary>
public class NEventCardIcon : NTreeLeaf
{
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Sprite m_quality { get; set; } = null!;

    protected virtual int FrameOf(OwnedCardInfo card) => card.Quality;

    protected override void TreeData(string? eventKey, object? data)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (data.AsInt() is not { } actorId || heroes.GetOwnedCardInfo(actorId) is not { } card)
            return;

        NManagerGame.LoadHeroIcon(NGlobal.HeroInfoList[heroes.GetThisActorSkinIdByCardInfo(card)]?.UIIcon ?? "", picture => m_icon.Texture = picture);
        m_quality.SpriteName = NManagerGame.QualityNameByInt(FrameOf(card));
    }
}
