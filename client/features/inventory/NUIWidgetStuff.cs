/*
 * Draws one item into the authored picture, frame, label and marks. SetItemId starts from an item
 * id and SetData from a stack of the bag; both look up the item's row, start loading its picture
 * and let Draw set the frame and marks, then write the amount. ShowPicture receives the texture
 * from the loader. The small setters adjust what is drawn already, so they belong after one of
 * those two calls.
 */
namespace Client.Features;

/// <summary>An item wherever one is shown: picture, frame and amount, with marks on stones, chips and runes.</summary>
public sealed class NUIWidgetStuff : NUIWidgetItem
{
    private const string StoneFrame = "c2bgq1_1";

    /// <summary>
    /// SetItemId sets both flags; SetQuality and SetActiveFlag read them later, as they are given
    /// no item themselves.
    /// </summary>
    private bool isstone;
    private bool isshenshoustone;
    private StuffInfo? m_pSStuffInfo;

    /// <summary>The list that the widget lies in.</summary>
    [Authored(Optional = true)] public ScrollView? m_dragScrollView { get; set; }

    [Authored] public Picture m_pIcon { get; set; } = null!;
    [Authored] public Sprite m_pQuality { get; set; } = null!;
    [Authored] public Label m_pCount { get; set; } = null!;

    /// <summary>The marks on soul stones and on chips.</summary>
    [Authored] public Node m_FlagIcon { get; set; } = null!;
    [Authored] public Node m_ChipIcon { get; set; } = null!;

    [Authored(Optional = true)] public Node[] runeStar { get; set; } = [];
    [Authored(Optional = true)] public Layout? starGrid { get; set; }

    /// <summary>How rare the hero of a soul stone is.</summary>
    [Authored(Optional = true)] public Sprite? m_status { get; set; }

    [Authored(Optional = true)] public NEventShader? m_shader { get; set; }

    /// <summary>The number of the stack that <see cref="SetData"/> showed last.</summary>
    public new int Id => m_pSStuffInfo?.Id ?? 0;

    public ScrollView? DragScrollView
    {
        get => m_dragScrollView;
        set => m_dragScrollView = value;
    }

    /// <summary>Shows an item without an amount.</summary>
    public void SetItemId(int itemid, bool isLittle)
    {
        // An id without a row returns before anything is drawn, so the widget keeps what it showed
        // before.
        if (NGlobal.SysItemInfoList[itemid] is not { } item)
            return;

        var type = (EItemType)item.Type;
        (isstone, isshenshoustone) = (type == EItemType.EST_GhostStone, type == EItemType.EST_ShenShouStone);
        if (isstone)
            NManagerGame.LoadHeroIcon(item.ResourceName, ShowPicture);
        else if (isshenshoustone)
            NManagerGame.LoadShenShouIcon(item.ResourceName, ShowPicture);
        else
            NManagerGame.LoadStuffIcon(item.ResourceName, ShowPicture);
        Draw(item);
        // This has to follow Draw, which writes a frame of its own and would overwrite the little
        // one.
        if (isLittle)
            m_pQuality.SpriteName = NManagerGame.LittleQualityNameByInt(item.Quality);
        m_pCount.Text = "";
    }

    public void SetItemId(int itemId, int cout)
    {
        SetItemId(itemId, false);
        // The amount comes last because the call above blanks the label.
        SetItemCount(cout);
    }

    public void SetItem(int itemid, bool isLittle) => SetItemId(itemid, isLittle);

    /// <summary>Shows a stack of the bag, the first of the values.</summary>
    public override void SetData(params object?[] pData)
    {
        m_pSStuffInfo = pData.ElementAtOrDefault(0) as StuffInfo;
        // Without a stack the id is 0, and the error below then names 0.
        int itemId = m_pSStuffInfo?.ItemId ?? 0;
        if (NGlobal.SysItemInfoList[itemId] is not { } item)
        {
            Log.Error($"StuffInfoList.SetData is wrong! {itemId} is null!");
            return;
        }

        NManagerGame.LoadStuffIcon(item.ResourceName, ShowPicture);
        Draw(item);
        SetItemCountText(m_pSStuffInfo!.Count);
    }

    public string SetItemName(int itemId) => NGlobal.SysItemInfoList[itemId]?.Name ?? "";

    /// <summary>
    /// An amount below 1 leaves the label blank: 3 gives "x3", 0 gives nothing. SetItemCountText
    /// would write "x0".
    /// </summary>
    public void SetItemCount(int count) => m_pCount.Text = count < 1 ? "" : $"x{count}";

    public void SetItemCountText(int count) => m_pCount.Text = $"x{count}";

    public void SetCountColor(Color color) => m_pCount.Color = color;

    /// <summary>
    /// Only "c2bgq1" on a stone is swapped, for "c2bgq1_1"; other names, and that one on other
    /// items, pass unchanged.
    /// </summary>
    public void SetQuality(string name) =>
        m_pQuality.SpriteName = name == "c2bgq1" && (isstone || isshenshoustone) ? StoneFrame : name;

    public void SetIconShader(bool _isGray) => m_shader?.IsGray = _isGray;

    public void SetActive(bool bActive) => Node.SetActive(bActive);

    /// <summary>
    /// True can't put a mark on an item that isn't a stone, since the flags still have to agree.
    /// </summary>
    public void SetActiveFlag(bool isactive) => ShowStoneMark(isactive && isstone, isactive && isshenshoustone);

    /// <summary>
    /// Presses, drags and scrolls go on to the list, so it can still be moved by a gesture on the
    /// widget.
    /// </summary>
    protected override void OnPress(bool pressed) => m_dragScrollView?.OnPress(pressed);

    protected override void OnDrag(System.Numerics.Vector2 delta) => m_dragScrollView?.OnDrag(delta);

    protected override void OnScroll(float delta) => m_dragScrollView?.OnScroll(delta);

    private void ShowPicture(Texture? picture) => m_pIcon.Texture = picture;

    private void Draw(NSysItemInfo item)
    {
        // Drags are passed on here already.
        if (Get<NFormulaSelect>() is { } told)
            (told.itemId, told.m_pUIDragScrollView) = (item.ID, null);

        var type = (EItemType)item.Type;
        bool fragment = type is EItemType.EST_GhostStone or EItemType.EST_ShenShouStone or EItemType.EST_Chip;
        m_pIcon.Mode = fragment ? PictureMode.Fragment : PictureMode.Normal;
        m_pQuality.SpriteName = fragment
            ? NManagerGame.LittleQualityFragmentNameByInt(item.Quality)
            : NManagerGame.QualityNameByInt(item.Quality);
        ShowStoneMark(type == EItemType.EST_GhostStone, type == EItemType.EST_ShenShouStone);
        m_ChipIcon.SetActive(type == EItemType.EST_Chip);
        ShowStars(type == EItemType.EST_CheckupedRune ? item.RuneStar : 0);
        // A soul stone's resource name is read as the hero's id. For other types, or a name that
        // isn't a number, 0 hides the rarity.
        ShowRarity(type == EItemType.EST_GhostStone && int.TryParse(item.ResourceName, out int hero) ? hero : 0);
    }

    private void ShowStoneMark(bool hero, bool beast)
    {
        m_FlagIcon.SetActive(hero || beast);
        if (hero || beast)
            m_FlagIcon.Descendant("Sprite")?.Get<Sprite>()?.SpriteName = beast ? "c2bg38" : "c2bg37";
    }

    private void ShowStars(int count)
    {
        // Each star node is set either way, so stars of an earlier item go out: with 5 nodes and a
        // count of 3, the first 3 show, and a count of 0 hides them all.
        for (int i = 0; i < runeStar.Length; i++)
            runeStar[i].SetActive(i < count);
        if (count > 0)
            starGrid?.RepositionNow();
    }

    private void ShowRarity(int actorid)
    {
        if (m_status is null)
            return;

        // Id 0 skips the lookup, and a hero without a row also ends at 0. Ranks outside 1 to 4
        // hide the sprite.
        int rarity = actorid == 0 ? 0 : NGlobal.SysActorList[actorid]?.DefaultQualification ?? 0;
        m_status.Node.SetActive(rarity is >= 1 and <= 4);
        if (rarity is >= 1 and <= 4)
            m_status.SpriteName = NManagerGame.QualificationNameByInt(rarity);
    }
}
