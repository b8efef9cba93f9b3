using System.Collections;

namespace Client.Features;

/// <summary>The pages and the way from one to the next.</summary>
public sealed partial class UILevelMap
{
    private const string NormalLevelsFirst = "2129";
    private const string OpensAtLevel = "2130";

    /// <summary>In the order of their chapters; besides the one in sight only that which was just left.</summary>
    private readonly List<NChapterItem> chapterItems = [];

    private bool _titleFades;
    private bool startmove;
    private float curMoveTime;
    private float targetX;
    private float? touchPos;

    /// <summary>The last level of a chapter that has yet to give its reward.</summary>
    private NMapInfo? _passed;
    private Routine? _celebration;

    /// <summary>Holds the pages, and moves with them.</summary>
    [Authored] public Node parentObj { get; set; } = null!;

    [Authored] public float widthInterval { get; set; } = 640;
    [Authored] public float parentHight { get; set; } = 30;

    /// <summary>Seconds from one page to the next.</summary>
    [Authored] public float parentMoveTime { get; set; } = 0.25f;
    [Authored] public Curve parentCurve { get; set; } = new((0, 0), (0.5f, 0.5f), (1, 1));

    /// <summary>A shorter drag doesn't turn the page.</summary>
    [Authored] public float touchInterval { get; set; } = 25;

    /// <summary>To the next chapter, and back.</summary>
    [Authored] public Node leftBtn { get; set; } = null!;
    [Authored] public Node rightBtn { get; set; } = null!;

    /// <summary>What celebrates a chapter: two bursts of paper, and then a rain of it.</summary>
    [Authored] public Node caidai { get; set; } = null!;
    [Authored] public Node caipao { get; set; } = null!;

    public bool CanMove => !startmove;

    public bool CanLeft() => curchapter < chaptercount - 1;

    public bool CanRight() => curchapter > 0;

    public NChapterItem? GetItem(int chapterIndex) => chapterItems.Find(page => page.chapterIndex == chapterIndex);

    public bool HaveItem(int chapterIndex) => GetItem(chapterIndex) != null;

    /// <summary>To the next chapter, if the player may go there.</summary>
    public void OnLeftMove()
    {
        if (NGlobal.MapInfoList[curLevelId] is not { } current)
            return;

        int next = curchapter + 2;
        if (Ladder != LevelType.ELTypeOrdinary && next >= OrdinaryLevel?.chapter && !OrdinaryIsDone)
            Views.Tip(Ladder == LevelType.ELTypeNightmare ? "2129_e" : NormalLevelsFirst);
        else if (Game.playerInfo.Level < current.rankLimit && next >= current.chapter)
            Views.Tip(OpensAtLevel, current.rankLimit);
        else
            CalculateMove(2);
    }

    public void OnRightMove() => CalculateMove(1);

    /// <param name="dir">1 for the chapter before, 2 for the next.</param>
    public void CalculateMove(int dir)
    {
        if (startmove)
            return;

        if (dir == 1 && CanRight())
            MoveTo(curchapter - 1, widthInterval);
        else if (dir == 2 && CanLeft())
            MoveTo(curchapter + 1, -widthInterval);
        dictLevel[Ladder] = curchapter;
        ShowStars();
    }

    public void OnDragStart() => touchPos ??= Pointer.Touch?.Position.X;

    public void OnDragEnd()
    {
        if (touchPos is { } start && Pointer.Touch is { } touch)
            Swipe(start - touch.Position.X);
        touchPos = null;
    }

    /// <param name="way">What the finger went to the left.</param>
    public void Swipe(float way)
    {
        if (way >= touchInterval)
            OnLeftMove();
        else if (way <= -touchInterval)
            OnRightMove();
    }

    /// <summary>The node of a level, if its page is there.</summary>
    public Node? GetChapterItemById(int levelid) =>
        chapterItems.SelectMany(page => page.levelItems).FirstOrDefault(item => item.levelId == levelid.AsText())?.Node;

    protected override void FixedUpdate()
    {
        if (!startmove)
            return;

        curMoveTime += Time.FixedDelta;
        float share = Math.Min(1, curMoveTime / parentMoveTime);
        parentObj.LocalPosition = new(targetX * parentCurve.At(share), parentHight, 0);
        if (share < 1)
            return;

        startmove = false;
        chapterItems.RemoveAll(page => page.chapterIndex != curchapter && Discard(page));
        CalculateItemsPos();
    }

    private static bool Discard(NChapterItem page)
    {
        page.Node.Destroy();
        return true;
    }

    private void MoveTo(int chapter, float way)
    {
        if (!HaveItem(chapter))
            AddPage(chapter);
        CalculateItemsPos();
        (curchapter, targetX, curMoveTime, startmove) = (chapter, way, 0, true);
        ShowTitle();
    }

    private void ShowOnly(int chapter)
    {
        startmove = false;
        chapterItems.RemoveAll(Discard);
        AddPage(chapter);
        CalculateItemsPos();
    }

    private void AddPage(int chapter)
    {
        string ladder = Ladder switch
        {
            LevelType.ELTypeElite => "Lt",
            LevelType.ELTypeNightmare => "Nm",
            _ => "",
        };
        if (Templates.Create($"{NConstValue.chapterItemPath}{ladder}{chapter}", parentObj)?.Get<NChapterItem>() is not { } page)
            return;

        page.chapterIndex = chapter;
        page.EventCreate(curLevelId, istrace, traceId, Ladder);
        chapterItems.Add(page);
    }

    private void CalculateItemsPos()
    {
        parentObj.LocalPosition = new(0, parentHight, 0);
        foreach (var page in chapterItems)
            page.Node.LocalPosition = new(widthInterval * (page.chapterIndex - curchapter), 0, 0);
        leftBtn.SetActive(CanLeft());
        rightBtn.SetActive(CanRight());
    }

    private void ShowTitle()
    {
        string title = Game.GetChapterName(curchapter + 1, ChapterTexts);
        if (_titleFades)
            titleName.TargetText = title;
        else
            titleName.InitText = title;
        _titleFades = true;
    }

    /// <summary>Another page may have come before the reward, such as that of a hero who has helped. Then it begins anew when the player is back.</summary>
    private void Celebrate()
    {
        if (_passed is { } last && _celebration is not { Running: true })
            _celebration = StartRoutine(ShowPassChapter(last));
    }

    /// <summary>Celebrates a chapter, takes its reward, and goes on to the next.</summary>
    private IEnumerator ShowPassChapter(NMapInfo last)
    {
        while (IsHeldUp())
            yield return null;

        using (new TouchLock())
        {
            caipao.SetActive(true);
            NManagerSoundEffect.Instance?.PlaySound("cheers");
            yield return 0.75f;
            caidai.SetActive(true);
            yield return null;
        }

        // The guide comes up a few frames after the map.
        while (IsHeldUp())
            yield return null;

        _passed = null;
        ChapterReward.Take(last.ID, ERewardTip.GetChapterReward, 0, showsHeroes: true, () =>
        {
            caidai.SetActive(false);
            caipao.SetActive(false);
            OnLeftMove();
        });
    }

    /// <summary>The same battle may have brought a higher level, which is told first, and nobody could close the reward below the guide's hand.</summary>
    private bool IsHeldUp() => NEventLevelUp.IsWaiting || NContainerLobby.Instance is { } lobby && (!lobby.IsTopView(Node.Name) || lobby.IntroIsOpen());
}
