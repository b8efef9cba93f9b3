namespace Client.Features;

/// <summary>The campaign's map: the chapters of one ladder side by side, of which one is in sight.</summary>
public sealed partial class UILevelMap : NViewBase
{
    private const int ChapterTexts = 200;

    private readonly Dictionary<LevelType, int> dictLevel = [];

    /// <summary>The chapters of the present ladder that the player has come to.</summary>
    private int chaptercount = 1;

    /// <summary>The page in sight, from 0.</summary>
    private int curchapter;

    private int curLevelId;

    /// <summary>Set while the panel was opened to show a certain level.</summary>
    private bool istrace;
    private int traceId = -1;

    [Authored] public NUIWidgetLevelMap widgetLevelMap { get; set; } = null!;
    [Authored] public NChangeTextAnimation titleName { get; set; } = null!;
    [Authored] public Sprite titleLeft { get; set; } = null!;
    [Authored] public Sprite titleRight { get; set; } = null!;
    [Authored] public Label totalLimitTimesLabel { get; set; } = null!;

    /// <summary>The way to the game that a level has led to, and the time that is left for it.</summary>
    [Authored] public Node SmallGameTimeObj { get; set; } = null!;
    [Authored] public NUICommonCountdown countdownCp { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    private static NMapInfo? OrdinaryLevel => NGlobal.MapInfoList[Game.GetCurLevelId((int)LevelType.ELTypeOrdinary)];

    private static bool OrdinaryIsDone => Game.LevelIsComplete(Game.GetLastOrdinaryId());

    private LevelType Ladder => widgetLevelMap.CurrentType;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        dictLevel.Clear();
        widgetLevelMap.Forget();
        _titleFades = false;

        istrace = data?.Value<bool>("PreLevelTrace") ?? false;
        int wanted = data?.Value<int>("PreLevelId") ?? -1;
        var ladder = data?.Value<LevelType>("PreLevelType") ?? LevelType.ELTypeOrdinary;
        traceId = istrace ? wanted = Reachable(wanted, ladder) : -1;
        widgetLevelMap.Remember(ladder, wanted);
        widgetLevelMap.CurrentType = ladder;
        OfferSmallGame();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        foreach (var page in chapterItems)
            page.ResetBoxAnimation();
        GetItem(curchapter)?.ResetLevelChapter();
        if (Ladder == LevelType.ELTypeNightmare)
            SetTotalLimitTimesLabel(true);
        Celebrate();
        OfferSmallGame();
    }

    public void OpenSmallGame()
    {
        if (Game.SmallGameIsOpen())
            Views.Over("UIFindSmallGamePanel");
        else
            CloseSmallGameTimeObj();
    }

    /// <summary>The time for it is over.</summary>
    public void CloseSmallGameTimeObj()
    {
        Game.canPlay = false;
        SmallGameTimeObj.SetActive(false);
    }

    public void OnReturn() => Views.Back();

    /// <summary>The nightmare ladder has one number of plays for all its levels.</summary>
    public void SetTotalLimitTimesLabel(bool visible_)
    {
        totalLimitTimesLabel.Node.SetActive(visible_);
        int left = NGlobal.SysConfig.GetIntConfigValue("level_limit_times_nightmare") - Game.LevelNightmarePackage.NightmareDailyCount;
        totalLimitTimesLabel.Text = NManagerLanguage.TextByKeyAndValue("level_limit_total_times", left);
    }

    /// <summary>Shows the present ladder at the chapter that the player will look for.</summary>
    public void InitLevelMap()
    {
        var ladder = Ladder;
        titleLeft.SpriteName = titleRight.SpriteName = ladder == LevelType.ELTypeOrdinary ? "c3bg71" : "c3bg72";
        SetTotalLimitTimesLabel(ladder == LevelType.ELTypeNightmare);
        curLevelId = Game.GetCurLevelId((int)ladder);
        if (NGlobal.MapInfoList[curLevelId] is not { } current)
            return;

        chaptercount = current.chapter;
        _passed = UnrewardedChapter(ladder, current.chapter);
        curchapter = ChooseChapter(ladder, current, _passed);
        dictLevel[ladder] = curchapter;
        ShowTitle();
        ShowStars();

        widgetLevelMap.Forget();
        Game.ResetLastAddId((int)ladder);
        ShowOnly(curchapter);
        istrace = false;
        Celebrate();
    }

    protected override void OnDestroy() => chapterItems.Clear();

    /// <summary>A level beyond the present one can't be shown yet.</summary>
    private static int Reachable(int level, LevelType ladder)
    {
        int current = Game.GetCurLevelId((int)ladder);
        return NGlobal.MapInfoList[current] is { } at && NGlobal.MapInfoList[level] is { } wanted
            && (at.chapter, at.level).CompareTo((wanted.chapter, wanted.level)) < 0 ? current : level;
    }

    /// <summary>The last level of a chapter that was won but hasn't given its reward.</summary>
    private static NMapInfo? UnrewardedChapter(LevelType ladder, int chapters)
    {
        for (int chapter = 1; chapter <= chapters; chapter++)
        {
            if (NGlobal.MapInfoList.GetLastMapByChapter((int)ladder, chapter) is not { } last || Game.LevelDataByLevelId(last.ID) is not { } record)
                return null;
            if (!record.RewardedChapter && record.Star > 0 && NGlobal.SysChapterAward.HaveAward(last.ID))
                return last;
        }

        return null;
    }

    private int ChooseChapter(LevelType ladder, NMapInfo current, NMapInfo? passed)
    {
        if (passed != null)
            return passed.chapter - 1;

        int wanted = widgetLevelMap.Prelevelid;
        bool plain = wanted == -1 || wanted == Game.GetLastAddId((int)ladder) && traceId == -1;
        if (plain && dictLevel.TryGetValue(ladder, out int shown))
            return shown;
        if (istrace && NGlobal.MapInfoList[wanted] is { } traced)
            return traced.chapter - 1;

        bool opens = Game.playerInfo.Level >= current.rankLimit || current.chapter == 1;
        bool follows = ladder == LevelType.ELTypeOrdinary || current.chapter < OrdinaryLevel?.chapter || OrdinaryIsDone;
        return Math.Max(0, opens && follows ? current.chapter - 1 : current.chapter - 2);
    }

    private void OfferSmallGame()
    {
        bool open = Game.SmallGameIsOpen();
        SmallGameTimeObj.SetActive(open);
        if (!open)
            return;

        countdownCp.StartCountdown(Game.canPlayTime);
        Game.ShowSmallGame();
    }

    private void ShowStars() => Push("_starBoxData", NIntent.With(("_chapter", curchapter + 1), ("_pveType", (int)Ladder)));
}
