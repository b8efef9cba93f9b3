namespace Client.Features;

/// <summary>A place where an item can be had: a level of the campaign or, with an id below 1, whatever the scripts know by it.</summary>
public sealed class NWayTableCell : NTableCell
{
    private const int ChapterNames = 100;
    private const int Locked = 234;
    private const int WinOthersFirst = 235;
    private const int ShopOfTheEquipment = -14;
    private const int ShopOfTheItem = -17;

    private int levelId;
    private LevelType leveltype;
    private bool isClick;

    [Authored] public NTreeRoot treeRoot { get; set; } = null!;
    [Authored] public Label m_levelSection { get; set; } = null!;
    [Authored] public Label m_levelName { get; set; } = null!;

    /// <summary>How often it can still be played today, or that it is closed.</summary>
    [Authored] public Label m_levelCount { get; set; } = null!;
    [Authored] public Picture m_levelIcon { get; set; } = null!;
    [Authored] public Sprite m_bossQuality { get; set; } = null!;
    [Authored] public Label m_gotoShopLabel { get; set; } = null!;

    /// <summary>What shows for a level, and for another place.</summary>
    [Authored] public Node[] m_isShowGoto { get; set; } = [];

    private static NManagerGame Game => NGlobal.MGame;

    public override void DrawCell(int index, object? data)
    {
        levelId = data.AsInt() ?? 0;
        bool isLevel = levelId >= 1;
        m_isShowGoto[0].SetActive(isLevel);
        m_isShowGoto[1].SetActive(!isLevel);
        isClick = false;
        if (!isLevel)
            m_gotoShopLabel.Text = LuaScriptMgr.Instance?.CallLuaFunction<string>("GetGotoText", levelId, "") ?? "";
        else if (NGlobal.MapInfoList[levelId] is { } map)
            ShowLevel(map);
    }

    public void ClickGotoWay()
    {
        if (levelId < 1)
            Game.GetGotoShop(levelId, levelId == ShopOfTheEquipment ? Item("_fillMainStuffData") : 0, levelId == ShopOfTheItem ? Item("_saveItemId") : 0);
        else if (isClick)
            GoToLevel();
        else
            Views.Tip(WinOthersFirst);
    }

    /// <summary>How many free plays of the day an open level has left, if they are counted; null for a closed one.</summary>
    private static string? PlaysLeft(NMapInfo map)
    {
        var type = (LevelType)map.type;
        var record = Game.LevelDataByLevelId(map.ID);
        bool counted = type == LevelType.ELTypeElite;
        if (record is null && (Game.GetCurLevelId(map.type) != map.ID || counted && !IsLeftBehind(map.chapter)))
            return null;
        return counted ? $"{map.dailyFreeCount - (record?.DailyCount ?? 0)}/{map.dailyFreeCount}" : "";
    }

    /// <summary>Elite levels open when the ordinary ones of their chapter are won.</summary>
    private static bool IsLeftBehind(int chapter) =>
        Game.LevelIsComplete(Game.GetLastOrdinaryId()) || chapter < NGlobal.MapInfoList[Game.GetCurLevelId((int)LevelType.ELTypeOrdinary)]?.chapter;

    private void ShowLevel(NMapInfo map)
    {
        leveltype = (LevelType)map.type;
        m_bossQuality.SpriteName = NManagerGame.LittleQualityNameByInt(map.bossQuality);
        m_levelSection.Text = Game.GetChapterName(map.chapter, ChapterNames);
        m_levelName.Text = map.Name;
        var left = PlaysLeft(map);
        isClick = left != null;
        m_levelCount.Text = left ?? NManagerLanguage.TextByKeyAndValue(Locked);
        // Names with a "t" are those of things; all others are faces.
        if (map.LevelRes.Contains('t'))
            NManagerGame.LoadStuffIcon(map.LevelRes[1..], Show);
        else
            NManagerGame.LoadLevelIcon(map.LevelRes, Show);

        void Show(Texture? picture) => m_levelIcon.Texture = picture;
    }

    /// <summary>The map remembers which item the player is after.</summary>
    private void GoToLevel()
    {
        Game.SelectLevelType = leveltype;
        Game.SelectPowerType = MultiplyingPowerType.MPT_PVE;
        Views.Replace("UILevelMap", NIntent.With(
            ("PreLevelId", levelId),
            ("PreLevelType", leveltype),
            ("PreLevelTrace", true),
            (NViewContainerBase.DirectKey, "")));
        Game.ComposeItemId = Item("_saveItemId");
    }

    private int Item(string key) => treeRoot.Value<int>(key);
}
