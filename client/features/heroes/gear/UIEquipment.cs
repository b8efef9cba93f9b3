namespace Client.Features;

/// <summary>Tells what belongs into one of a hero's slots, and lets it be put on, made or looked for.</summary>
public sealed class UIEquipment : NViewBase
{
    private const int NeedsLevel = 2107;
    private const string Worn = "_closeView";
    private const int HeartsOfSweep = 6;
    private const int LastLevelOfHelp = 20;

    private EquipType _type;
    private int m_actorId;
    private int _index;
    private NSysItemInfo? _itemInfo;

    /// <summary>The lower sheet is open.</summary>
    private bool isClickBtm;

    [Authored] public Button m_ButtomCompose { get; set; } = null!;
    [Authored] public Button m_ButtomOK { get; set; } = null!;
    [Authored] public Button m_ButtomRule { get; set; } = null!;
    [Authored] public Button m_ButtonGetToWay { get; set; } = null!;

    /// <summary>The level that the hero needs for the thing. Its parts, which show in its place, ask for none.</summary>
    [Authored] public Node need { get; set; } = null!;

    /// <summary>Holds the recipe and the places where a thing is found, of which one shows.</summary>
    [Authored] public Node m_ComposePanel { get; set; } = null!;

    /// <summary>The player has seen the film about where things are found.</summary>
    public bool IsFirstEnterEquip
    {
        get => Preferences.GetInt(FilmKey) == 1;
        set => Preferences.Set(FilmKey, value ? 1 : 0);
    }

    private static string FilmKey => "FirstEnterEquip" + NGlobal.MGame.UserID.AsText();

    private OwnedCardInfo? Card => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(m_actorId);

    private bool HasItem => _itemInfo != null && NGlobal.MGame.StuffInfoPackage.IsExistItem(_itemInfo.ID);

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
        if (_itemInfo is null)
            return;

        TreeRoot!.Follow([_itemInfo.ID]);
        Push("_canEquipLabel", NIntent.With(
            ("EquipmentRankLimitData", _itemInfo.RankLimit),
            ("EquipmentTypeData", _type),
            ("EquipmentCardLevel", Card?.Level ?? 0)));
        ShowButtons();
    }

    /// <summary>The player may have found the item meanwhile. Whoever looked for a part comes back to what it is for.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NGlobal.MGame.ComposeItemId = 0;
        if (TreeRoot!.Trail() is not { Count: > 0 } trail)
            return;

        if (trail.Count > 1 && NGlobal.SysItemInfoList[trail[^1]]?.HasComposeFormula() == false)
            Push("EquipmentReturnToUpper");
        else
            TreeRoot!.Follow(trail);
    }

    /// <summary>Whoever lacks a thing may want a pack that has it.</summary>
    public override void ClosePanel()
    {
        base.ClosePanel();
        if (_itemInfo != null && _type is EquipType.EquipType_0 or EquipType.EquipType_6 or EquipType.EquipType_7)
            NContainerLobby.Instance?.CallScript("RequestLimitRibbonPackage", 1, _itemInfo.ID);
    }

    /// <summary>What is missing could be swept for: there are hearts for it, and its first level was won well enough.</summary>
    public bool isOpenGetWay()
    {
        var game = NGlobal.MGame;
        if (!m_ButtonGetToWay.Node.ActiveSelf || !m_ButtonGetToWay.IsEnabled || game.syncHeart.Heart < HeartsOfSweep)
            return false;

        int level = GetEquipLevelId();
        return level == 0 || game.LevelDataByLevelId(level)?.Star >= 3;
    }

    /// <summary>The first level that gives the thing, or 0.</summary>
    public int GetEquipLevelId() => _itemInfo?.DropIdList.FirstOrDefault() ?? 0;

    public void OnComposeRule() => OpenSheet();

    public void OnGetToWay()
    {
        OpenSheet();
        Push("_openViewAnimation", 0.5f);
        if (IsFirstEnterEquip || NGlobal.MGame.playerInfo.Level > LastLevelOfHelp)
            return;

        NViewContainerBase.Instance?.ShowFilm("21", new(245, -195, 0), new(640, 480, 1), true, null);
        IsFirstEnterEquip = true;
    }

    public void OnEquip()
    {
        if (Card is not { } card || _itemInfo is null)
            return;

        if (card.Level < _itemInfo.RankLimit)
            Views.Say(NManagerLanguage.TextByKeyAndValue(NeedsLevel, _itemInfo.RankLimit));
        else
            NRequest.RequestEquipItem(card.Id, _index, () => Push(Worn));
    }

    public void OnOK() => Views.Back();

    protected override void Awake()
    {
        base.Awake();
        TreeRoot!.AddListener("_infoData", (_, item) =>
        {
            need.SetActive(item.AsInt() == _itemInfo?.ID);
            ShowButtons();
        });
        TreeRoot.AddListener(Worn, (_, _) => OnOK());
    }

    private void OpenSheet()
    {
        isClickBtm = true;
        m_ComposePanel.SetActive(true);
        Push("_changePosition", 1);
        ShowButtons();
    }

    /// <summary>Something that is missing can be made or looked for; when that is done, it can be put on.</summary>
    private void ShowButtons()
    {
        bool worn = _type == EquipType.EquipType_5;
        bool missing = !worn && !isClickBtm && !HasItem;
        bool hasRecipe = _itemInfo?.HasComposeFormula() ?? false;
        m_ButtomOK.Node.SetActive(worn);
        m_ButtomRule.Node.SetActive(missing && hasRecipe);
        m_ButtonGetToWay.Node.SetActive(missing && !hasRecipe);
        m_ButtomCompose.Node.SetActive(!worn && !missing);
        m_ButtomCompose.IsEnabled = HasItem && Card?.Level >= _itemInfo?.RankLimit;
    }
}
