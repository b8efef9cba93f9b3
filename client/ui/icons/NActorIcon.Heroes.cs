namespace Client.Ui;

/// <summary>Ways to show a hero by its id, with what the player has made of it.</summary>
public partial class NActorIcon
{
    private static NDataCardPackage Cards => NGlobal.MGame.CardInfoPackage;

    /// <summary>As the player has the hero, or as it is first got.</summary>
    public void SetActorInfo(int actorId)
    {
        int hero = NManagerGame.BaseActorId(actorId);
        if ((Cards.GetOwnedCardInfo(actorId) ?? Cards.GetOwnedCardInfo(hero)) is { } owned)
        {
            SetActorInfo(owned);
            ShowQualification(actorId);
            SetInspireQuality(owned.InspireQuality);
        }
        else if (Cards.GetWantedCardInfo(actorId) is { } wanted)
        {
            SetActorInfo(Portrait(wanted.ActorId), FirstQuality, wanted.Star, 0, 0);
            ShowQualification(actorId);
        }
        else
        {
            SetHeroListActorInfo(actorId);
        }
    }

    public void SetActorInfo(OwnedCardInfo card) =>
        SetActorInfo(Portrait(Cards.GetThisActorSkinIdByCardInfo(card)), card.Quality, card.Star, card.Level, card.Avatar);

    /// <param name="Id">The number of the player's own card, not that of the hero.</param>
    public void SetActorInfoById(int Id)
    {
        if (Cards.GetOwnedCardInfoById(Id) is { } card)
            SetActorInfo(card);
    }

    /// <summary>Shows a hero as one first gets him.</summary>
    public void SetHeroListActorInfo(int actorId) =>
        SetActorInfo(Portrait(actorId), FirstQuality, NGlobal.SysActorList[NManagerGame.BaseActorId(actorId)]?.DefaultStar ?? 0, 0, 0);

    public void GetActorInfoByCustom(int actorId, int quality, int star, int lv) =>
        SetActorInfo(Portrait(actorId), quality, star, lv, 0);

    /// <summary>Another player's hero, in what it wears.</summary>
    public void SetActorInfo(CompetitorActor hero) =>
        GetActorInfoByCustom(hero.SkinId != 0 ? hero.SkinId : hero.ActorId, hero.Quality, hero.Star, hero.Level);

    /// <summary>Without a level, and grey if the player doesn't have the hero.</summary>
    public void SetInspireActorInfo(int actorId)
    {
        var owned = Cards.GetOwnedCardInfo(NManagerGame.BaseActorId(actorId));
        if (owned != null)
            SetActorInfo(Portrait(Cards.GetThisActorSkinIdByCardInfo(owned)), owned.Quality, owned.Star, 0, 0);
        else
            SetActorInfo(Portrait(actorId), 1, 0, 0, 0);

        IsGray = owned is null;
        ShowQualification(actorId);
    }

    public void SetActorSkinInfo(int skinId, int quality)
    {
        ShowPortrait(Portrait(skinId));
        iconQuality.SpriteName = NManagerGame.QualityNameByInt(quality);
        level?.Text = "";
        level?.Alpha = 0;
        statusSprite?.SpriteName = "";
        foreach (var star in stars)
            star.SetActive(false);
    }

    private static string Portrait(int actorId) => NGlobal.HeroInfoList[actorId]?.UIIcon ?? "";

    private void ShowQualification(int actorId)
    {
        if (NGlobal.SysActorList[actorId] is { } hero)
            SetActoSstatus(hero.DefaultQualification);
    }
}
