namespace Client.Features;

/// <summary>Tells what belongs into one of a hero's slots, and lets it be put on or looked for.</summary>
public sealed class UIEquipment : NViewBase
{
    private const int NeedsLevel = 2107;

    private EquipType _type;
    private int m_actorId;
    private int _index;
    private NSysItemInfo? _itemInfo;

    /// <summary>The list of places where the item can be had is open.</summary>
    private bool isClickBtm;

    [Authored] public Button m_ButtomCompose { get; set; } = null!;
    [Authored] public Button m_ButtomOK { get; set; } = null!;
    [Authored] public Button m_ButtonGetToWay { get; set; } = null!;

    /// <summary>Holds that list.</summary>
    [Authored] public Node m_ComposePanel { get; set; } = null!;

    private OwnedCardInfo? Card => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(m_actorId);

    private bool CanWear => Card?.Level >= _itemInfo?.RankLimit && NGlobal.MGame.StuffInfoPackage.IsExistItem(_itemInfo.ID);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _type = data?.Value<EquipType>("EquipmentTypeData") ?? EquipType.EquipType_0;
        m_actorId = data?.Value<int>("_cardId") ?? 0;
        _index = data?.Value<int>("EquipmentIndexData") ?? 0;
        _itemInfo = Card is { } card ? NGlobal.SysItemInfoList[NGlobal.ActorItemConfigList.ActorEquipConfig(m_actorId, card.Quality, _index)] : null;
        isClickBtm = false;
        m_ComposePanel.SetActive(false);
        Push("_changePosition", 0);
        ShowItem();
        ShowButtons();
    }

    /// <summary>The player may have found the item meanwhile.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NGlobal.MGame.ComposeItemId = 0;
        ShowItem();
        ShowButtons();
    }

    public void OnGetToWay()
    {
        if (isClickBtm || _itemInfo is null)
            return;

        isClickBtm = true;
        m_ComposePanel.SetActive(true);
        Push("_changePosition", 1);
        Push("_itemId", _itemInfo.ID);
        ShowButtons();
    }

    public void OnEquip()
    {
        if (Card is not { } card || _itemInfo is null)
            return;

        if (card.Level < _itemInfo.RankLimit)
            NViewContainerBase.Instance?.OpenTips(NManagerLanguage.TextByKeyAndValue(NeedsLevel, _itemInfo.RankLimit));
        else
            NRequest.RequestEquipItem(card.Id, _index, OnOK);
    }

    public void OnOK() => NViewContainerBase.Instance?.BackView();

    private void ShowItem()
    {
        if (_itemInfo is null)
            return;

        Push("_infoData", _itemInfo.ID);
        Push("_fillMainStuffData", _itemInfo.ID);
        Push("_itemName", _itemInfo.Name);
        Push("_itemDesc", _itemInfo.Desc());
        Push("_itemCount", $"x{NGlobal.MGame.StuffInfoPackage.ItemCount(_itemInfo.ID)}");
        Push("_canEquipLabel", NIntent.With(
            ("EquipmentRankLimitData", _itemInfo.RankLimit),
            ("EquipmentTypeData", _type),
            ("EquipmentCardLevel", Card?.Level ?? 0)));
    }

    /// <summary>Something that is missing can be looked for; when that is done, it can be put on.</summary>
    private void ShowButtons()
    {
        bool worn = _type == EquipType.EquipType_5;
        bool missing = !worn && !isClickBtm && !NGlobal.MGame.StuffInfoPackage.IsExistItem(_itemInfo?.ID ?? 0);
        m_ButtomOK.Node.SetActive(worn);
        m_ButtonGetToWay.Node.SetActive(missing);
        m_ButtomCompose.Node.SetActive(!worn && !missing);
        m_ButtomCompose.IsEnabled = CanWear;
    }
}
