namespace Client.Features;

/// <summary>
/// The card of a hero in the list. One that the player has shows what it wears and opens its page; one that he hasn't shows
/// the soul stones, and can be called when there are enough.
/// </summary>
public sealed class NUIWidgetOwnedCard : NUIWidgetCard
{
    private const int CallText = 44;
    private const int PriceQuestion = 2018;
    private const int NoQuality = 1;

    private OwnedCardInfo? m_pOwnedCardInfo;
    private WantedCardInfo? m_pWantedCardInfo;
    private CardPackageData.DataType type;

    /// <summary>The hero can grow, or be called.</summary>
    [Authored] public Node point { get; set; } = null!;

    [Authored] public Node cardItemsGroup { get; set; } = null!;
    [Authored] public Node cardFragmentGroup { get; set; } = null!;

    /// <summary>The usual ground, and that of a hero who is still missing.</summary>
    [Authored] public Node[] m_bg { get; set; } = [];

    /// <summary>The soul stones.</summary>
    [Authored] public Bar slider { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;

    public int ActorId => m_pOwnedCardInfo?.ActorId ?? m_pWantedCardInfo?.ActorId ?? 0;

    private NCardItem[] carditems => field ??= [.. Node.GetAllBelow<NCardItem>(alsoInactive: true)];

    /// <param name="pData">The record of a hero whom the player has, or of one whom he wants.</param>
    public override void SetData(params object?[] pData)
    {
        base.SetData(pData);
        (m_pOwnedCardInfo, m_pWantedCardInfo) = (pData[0] as OwnedCardInfo, pData[0] as WantedCardInfo);
        if (m_pOwnedCardInfo is { } owned)
            Show(owned);
        else if (m_pWantedCardInfo is { } wanted)
            Show(wanted);
    }

    protected internal override void OnClick()
    {
        switch (type)
        {
            case CardPackageData.DataType.DT_HAVE:
                NRequest.RequestPlayerActorListOwnedCardAfter(() => NContainerLobby.Instance?.ReplaceView("UICardInfo", NIntent.With(("CardInfoData", ActorId))));
                break;
            case CardPackageData.DataType.DT_NOHAVE:
                var way = NIntent.With(("ActorId", ActorId), ("IsShenShou", false));
                Views.Over("UIGetHeroWay", way);
                break;
            case CardPackageData.DataType.DT_CANCALL:
                AskForCall(m_pWantedCardInfo!);
                break;
        }
    }

    private static void AskForCall(WantedCardInfo hero)
    {
        int price = NGlobal.MGame.StarByHero(hero.Star);
        Views.Ask(NManagerLanguage.TextByKeyAndValue(PriceQuestion, price), EMessageType.EMT_TWOBTN, () =>
        {
            if (NGlobal.MGame.playerInfo.Gold < price)
                NContainerLobby.Instance?.GoldLack();
            else
                NRequest.RequestCallCard(hero.Id, null);
        });
    }

    private void Show(OwnedCardInfo hero)
    {
        type = CardPackageData.DataType.DT_HAVE;
        m_pHeroInfo = NGlobal.HeroInfoList[NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero)];
        SetActorIcon(m_pHeroInfo?.UIIcon ?? "", hero.Quality, hero.Star, hero.Level, false);
        ShowGroups(owned: true, missing: false);
        SetItemsIcon(hero);
    }

    private void Show(WantedCardInfo hero)
    {
        bool missing = hero.StoneValue < 1;
        type = missing ? CardPackageData.DataType.DT_NOHAVE : CardPackageData.DataType.DT_CANCALL;
        m_pHeroInfo = NGlobal.HeroInfoList[hero.ActorId];
        SetActorIcon(m_pHeroInfo?.UIIcon ?? "", NoQuality, 0, 0, true);
        ShowGroups(owned: false, missing);
        point.SetActive(!missing);
        count.Text = missing ? $"{hero.HaveStone} / {hero.GhostStone}" : NManagerLanguage.TextByKeyAndValue(CallText);
        slider.Value = hero.StoneValue;
    }

    private void ShowGroups(bool owned, bool missing)
    {
        SetActoSstatus(ActorId);
        SetCardType(ActorId);
        m_bg[0].SetActive(!missing);
        m_bg[1].SetActive(missing);
        cardItemsGroup.SetActive(owned);
        cardFragmentGroup.SetActive(!owned);
    }

    private void SetItemsIcon(OwnedCardInfo hero)
    {
        var slots = new NEquipDataInfo();
        if (!slots.CheckData(hero))
            return;

        for (int i = 0; i < carditems.Length; i++)
            carditems[i].Show(slots.equipType[i], slots.signText[i], slots.spriteIcon[i]);
        point.SetActive(slots.equipType.Exists(static slot => slot is EquipType.EquipType_3 or EquipType.EquipType_4)
            || slots.IsCanQualityUp() && hero.Quality != NGlobal.SysConfig.GetIntConfigValue("cardItem_max_quality")
            || NGlobal.MGame.CardInfoPackage.CardCanStarUp(hero.ActorId)
            || NGlobal.MGame.WeaponPackage.HasPoint(hero.ActorId));
    }
}
