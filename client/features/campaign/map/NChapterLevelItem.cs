/*
 * Shows one level on the map according to whether it lies behind, at or beyond the player's
 * current level. SetLevelData has to come first: it finds the row for levelId, compares positions
 * and hands over to ShowSmall or ShowGreat by BossType. The row and the package that it stores
 * serve the later calls, which are clicks, the number of plays and OnEnable. Newly won stars are
 * played by a routine that goes from the package's oldLevel to the present record, and OnEnable
 * starts it again as long as oldLevel still names this level.
 */
using System.Collections;

namespace Client.Features;

/// <summary>A level on the campaign's map.</summary>
public sealed class NChapterLevelItem : MapDrag
{
    private const string LockedFrame = "c2bg72h";

    /// <summary>
    /// The frame's own sprite name, kept from before LockedFrame is first put on, so that an opened
    /// level can get it back.
    /// </summary>
    private string? oldResName;
    private NMapInfo? self;
    private NDataLevelPackage? selfPackage;
    /// <summary>
    /// IT_NONE until ShowGreat has decided, and SetHaveCount does nothing as long as it is.
    /// </summary>
    private ItemType haveCountType;

    /// <summary>What the number of plays does.</summary>
    public enum ItemType
    {
        IT_NONE,
        IT_PASS,
        IT_NOPASS,
    }

    [Authored] public string levelId { get; set; } = "";
    [Authored] public Sprite[] starSprites { get; set; } = [];

    /// <summary>The picture of a great fight, and the sign of a small one.</summary>
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite iconMonster { get; set; } = null!;

    [Authored(Optional = true)] public Sprite? kuang { get; set; }

    /// <summary>Shows on a level that wasn't won yet.</summary>
    [Authored(Optional = true)] public Node? bossShow { get; set; }

    /// <summary>Plays left today.</summary>
    [Authored(Optional = true)] public Label? haveCount { get; set; }

    public void SetLevelData(LevelData? data, int curid, NChapterItem item, bool istrace, NDataLevelPackage package)
    {
        selfPackage = package;
        haveCountType = ItemType.IT_NONE;
        // A levelId that isn't a number, or has no row, leaves self null and hides the node.
        // Nothing in this class shows the node again.
        self = int.TryParse(levelId, out int id) ? NGlobal.MapInfoList[id] : null;
        if (self is null)
        {
            Node.SetActive(false);
            return;
        }

        if (NGlobal.MapInfoList[curid] is not { } current)
            return;

        SetActiveByType(self.BossType);
        // Chapters are compared first, and levels only within the same chapter. With the player at
        // 3-5, level 3-2 gives a negative order, 3-5 gives 0, and 4-1 a positive one.
        int order = (self.chapter, self.level).CompareTo((current.chapter, current.level));
        if (self.BossType == (int)BossType.BT_SIMPLE)
            ShowSmall(order, self.chapter == current.chapter);
        else if (self.BossType == (int)BossType.BT_FIERCE)
            ShowGreat(data, order, self.chapter.CompareTo(current.chapter));
        // The arrows go to the current level unless the map was opened to trace one. A great fight
        // loses them once it has a star; a small one keeps them whatever its record says.
        if (!istrace && order == 0 && (data is not { Star: > 0 } || self.BossType == (int)BossType.BT_SIMPLE))
            item.SetArrows(Node.LocalPosition, self.BossType);
    }

    public void SetActiveByType(int type)
    {
        bool small = type == (int)BossType.BT_SIMPLE;
        iconMonster.Node.SetActive(small);
        icon.Node.SetActive(!small);
        // A small level has no stars at all. For a great one all of them light up here, until
        // ShowGreat sets the real count.
        ShowStars(small ? 0 : starSprites.Length);
    }

    /// <summary>
    /// The label's parent shows only on a passed level, and the text is the free plays minus those
    /// of today: 3 free and 1 used give "2/3". ShowGreat calls this last, because it depends on
    /// haveCountType.
    /// </summary>
    public void SetHaveCount()
    {
        if (haveCount is null || self is not { BossType: (int)BossType.BT_FIERCE } || haveCountType == ItemType.IT_NONE)
            return;

        haveCount.Node.Parent?.SetActive(haveCountType == ItemType.IT_PASS);
        // One that was added to a chapter behind the player has no record yet.
        if (haveCountType == ItemType.IT_PASS)
            haveCount.Text = $"{self.dailyFreeCount - (selfPackage?.GetLevelData(self.ID)?.DailyCount ?? 0)}/{self.dailyFreeCount}";
    }

    public void ShowPassChapterReward()
    {
        if (self != null)
            NChapterItemBox.ShowContent(self.ID);
    }

    internal void OnClick()
    {
        if (self is null || NContainerLobby.Instance is not { } lobby)
            return;

        void Open() => lobby.OpenLevelInfo(self.ID);
        // A level without a star tells its story first and gets Open as what follows; a won one
        // opens at once.
        if (selfPackage?.GetLevelData(self.ID) is { Star: > 0 })
            Open();
        else
            lobby.TellStory(self.ID, StoryMoment.Before, Open);
    }

    protected override void Awake() => oldResName ??= kuang?.SpriteName;

    /// <summary>Another panel may have come before all stars were seen.</summary>
    protected override void OnEnable()
    {
        // The routine resets oldLevel only at its end, so a match here means that the stars
        // haven't all been played. Before SetLevelData self is null and nothing happens.
        if (self != null && selfPackage?.oldLevel.levelid == self.ID)
            ShowWonStars();
    }

    private void ShowSmall(int order, bool sameChapter)
    {
        // A small level in a later chapter keeps the sprite and the touch state it has. One
        // further on in the same chapter gets the sprite for levels ahead.
        if (order > 0 && !sameChapter)
            return;

        iconMonster.SpriteName = order switch
        {
            0 => "c2bg73_1",
            > 0 => "c2bg74",
            _ => "c2bg73",
        };
        SetTouchable(order == 0);
    }

    /// <summary>
    /// Open means at or behind the current level. Passed is wider than won: a level behind the
    /// player counts as passed even if it has no record.
    /// </summary>
    private void ShowGreat(LevelData? data, int order, int chapterOrder)
    {
        LoadPicture(self!.LevelRes);
        bool open = order <= 0, won = data is { Star: > 0 };
        SetTouchable(open);
        // Gray and frame change only up to the current chapter. With the player at 3-5, level 3-6
        // turns gray and gets LockedFrame, while 4-1 keeps its look and merely can't be touched.
        if (chapterOrder <= 0)
        {
            icon.Get<NEventShader>()?.IsGray = !open;
            // Awake may not have run yet, so the name is secured here too. Read after the next
            // line, it could be that of the locked frame.
            oldResName ??= kuang?.SpriteName;
            kuang?.SpriteName = open ? oldResName! : LockedFrame;
        }

        bool passed = order < 0 || won;
        bossShow?.SetActive(!passed);
        haveCountType = passed ? ItemType.IT_PASS : ItemType.IT_NOPASS;
        if (passed && chapterOrder == 0)
            ShowWonStars();
        else
            ShowStars(data?.Star ?? 0);
        SetHaveCount();
    }

    private void ShowWonStars()
    {
        // SetLevelData and OnEnable can both lead here, and two runs at once would each switch the
        // same stars.
        StopRoutines();
        StartRoutine(GetStarAnimation(selfPackage!.GetLevelData(self!.ID), selfPackage));
    }

    /// <summary>Stars that were just won come one after the other.</summary>
    private IEnumerator GetStarAnimation(LevelData? data, NDataLevelPackage package)
    {
        var old = package.oldLevel;
        // Only the level that oldLevel names has something to play. Any other shows its count at
        // once, or no stars without a record.
        if (data is null || data.LevelId != old.levelid)
        {
            ShowStars(data?.Star ?? 0);
            yield break;
        }

        using var untouched = new TouchLock();
        ShowStars(old.starcount);
        yield return 0.35f;
        // From 1 star to 3, the first shows at once, then indexes 1 and 2 follow with the clips
        // LevelGetStar1 and LevelGetStar2. The bounds keep a negative old count or too many stars
        // from leaving the array.
        for (int i = Math.Max(0, old.starcount); i < Math.Min(data.Star, starSprites.Length); i++)
        {
            starSprites[i].Node.SetActive(true);
            Get<ClipPlayer>()?.Play($"LevelGetStar{i}");
            yield return 0.15f;
        }

        // Comes after the last star, so that a run that was cut short can begin anew in OnEnable.
        old.Reset();
    }

    /// <summary>Names with a "t" are those of things; all others are faces.</summary>
    private void LoadPicture(string name)
    {
        // The first character is cut off for things, so "t105" asks for "105"; a face's name goes
        // on whole.
        if (name.Contains('t'))
            NManagerGame.LoadStuffIcon(name[1..], Show);
        else
            NManagerGame.LoadLevelIcon(name, Show);

        void Show(Texture? picture) => icon.Texture = picture;
    }

    private void ShowStars(int count)
    {
        // Lights the first stars and puts out the rest, so it also takes back what an earlier call
        // has shown. A count above the array's length lights them all.
        for (int i = 0; i < starSprites.Length; i++)
            starSprites[i].Node.SetActive(i < count);
    }

    private void SetTouchable(bool touchable) => Get<Hitbox>()?.Enabled = touchable;
}
