namespace Client.Features;

/// <summary>
/// The card of a hero in the list. One that the player has shows what it wears and opens its page; one that he hasn't shows
/// the soul stones, and can be called when there are enough.
/// </summary>
public sealed class NUIWidgetOwnedCard : NUIWidgetCard
{
    private const int CallText = 44;
    private const int NoQuality = 1;

    private OwnedCardInfo? m_pOwnedCardInfo;
    private WantedCardInfo? m_pWantedCardInfo;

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
        if (m_pOwnedCardInfo != null)
            NRequest.RequestPlayerActorListOwnedCardAfter(() => NContainerLobby.Instance?.ReplaceView("UICardInfo", NIntent.With(("CardInfoData", ActorId))));
        else
            NContainerLobby.Instance?.OpenHero(ActorId);
    }

    private void Show(OwnedCardInfo hero)
    {
        m_pHeroInfo = NGlobal.HeroInfoList[NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero)];
        SetActorIcon(m_pHeroInfo?.UIIcon ?? "", hero.Quality, hero.Star, hero.Level, false);
        ShowGroups(owned: true, missing: false);
        SetItemsIcon(hero);
    }

    private void Show(WantedCardInfo hero)
    {
        bool missing = hero.StoneValue < 1;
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
