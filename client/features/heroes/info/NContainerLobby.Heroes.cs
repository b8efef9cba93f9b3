namespace Client.Scene;

/// <summary>A hero's page, and what the tutorial wants to know of it. Its script answers while it is on top.</summary>
public partial class NContainerLobby
{
    private const string HeroPage = "UICardInfo";
    private const int PriceQuestion = 2018;

    /// <summary>
    /// Opens a hero's page. There is one page for all, so whatever is open goes first, and comes back when he is left.
    /// A hero whom the player doesn't have can be called if there are stones enough; otherwise it tells how to get him.
    /// </summary>
    public void OpenHero(int actorId)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (heroes.CanCallCard(actorId))
        {
            AskForCall(heroes.GetWantedCardInfo(actorId)!);
            return;
        }

        if (!heroes.IsOwnedCard(actorId))
        {
            OverLayerView("UIGetHeroWay", NIntent.With(("ActorId", actorId), ("IsShenShou", false)));
            return;
        }

        var way = Records;
        ReturnHomePage();
        ReplaceView(HeroPage, LeadThrough(way, NIntent.With(("CardInfoData", actorId))));
    }

    /// <summary>0 for the clothes, 2 for the skills; -1 while another panel is on top.</summary>
    public int CardInfoOpenTabIndex() => Top<NLuaViewBase>(HeroPage) is { } page ? Ask<int>(page, "TabOpenIndex") : -1;

    public bool CardCanAddSkillSlot(int skillType) => AskHeroPage<bool>("CardCanAddSkillSlot", skillType);

    public bool CardCanQualityUp() => AskHeroPage<bool>("CardCanQualityUp");

    public bool CardCanStarUp() => AskHeroPage<bool>("CardCanStarUp");

    public bool CardCanEquip() => AskHeroPage<bool>("CardCanEquip");

    public bool CardEquipTab() => AskHeroPage<bool>("EquipTabIsOpen");

    public bool CardSkillTab() => AskHeroPage<bool>("SkillTabIsOpen");

    private void AskForCall(WantedCardInfo hero)
    {
        int price = NGlobal.MGame.StarByHero(hero.Star);
        Views.Ask(NManagerLanguage.TextByKeyAndValue(PriceQuestion, price), EMessageType.EMT_TWOBTN, () =>
        {
            if (NGlobal.MGame.playerInfo.Gold < price)
                GoldLack();
            else
                NRequest.RequestCallCard(hero.Id, null);
        });
    }

    private T? AskHeroPage<T>(string function, params object?[] args) => Ask<T>(Top<NLuaViewBase>(HeroPage), function, args);
}
