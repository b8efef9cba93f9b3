/*
 * Shows one chapter on one difficulty and leads from it into battles, sweeps and the record of a
 * level. The server's reply is kept in _progress, while the chapter and difficulty live in the
 * AncientPackage and so outlast the panel. Every change of these ends in ShowChapter, which
 * redraws the stops, the locks and the chosen level. Fight goes through ChooseTeam to the team
 * request, and after the battle Arrive either shows the winnings, goes on to the second battle or
 * just returns to the chapter.
 */
namespace Client.Features;

/// <summary>A chapter of the ancient dungeon: its levels on their way down, and what waits in the chosen one.</summary>
public sealed class UILuaAncientCheckPoint : NViewBase
{
    private const int First = 1, Second = 2;
    private const string NoSweepTickets = "2106";

    /// <summary>
    /// Empty until the server has answered; Info then gives a blank chapter for any id.
    /// </summary>
    private EnterAncientResponse _progress = new();
    /// <summary>
    /// Null lets ShowChapter pick a level. It must be cleared whenever chapter or difficulty
    /// changes, or a level of the old one would stay chosen.
    /// </summary>
    private NSysAncientLevel? _chosen;

    [Authored] public AncientTabs tabs { get; set; } = null!;

    /// <summary>The levels of the chapter.</summary>
    [Authored] public AncientStop[] level { get; set; } = [];
    [Authored] public Node hardLock { get; set; } = null!;
    [Authored] public Node hellLock { get; set; } = null!;
    [Authored] public Node before { get; set; } = null!;
    [Authored] public Node after { get; set; } = null!;

    /// <summary>What is special about the chosen level.</summary>
    [Authored] public Node fog { get; set; } = null!;
    [Authored] public Node revive { get; set; } = null!;
    [Authored] public Node between { get; set; } = null!;
    [Authored] public AncientBattle[] battles { get; set; } = [];
    [Authored] public NCommonObject[] awards { get; set; } = [];
    [Authored] public Button battle { get; set; } = null!;
    [Authored] public Node sweep { get; set; } = null!;
    [Authored] public AncientThrough through { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataAncientPackage Ancient => Game.AncientPackage;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    private AncientLevelInfo Chapter => Info(Ancient.chapterId);

    /// <summary>After a battle: the second one of a level follows the first, and the last one shows what was won.</summary>
    public static void Arrive(LevelEndData? end)
    {
        // Three ways lead on: a finished level shows its winnings, a won battle that doesn't
        // finish the level goes on to the second, and a lost or missing result only returns to the
        // chapter.
        if (end is { result: true, levelEnd: true })
        {
            Ancient.times = First;
            Views.Replace("UIAncientProfit", NIntent.With(("AncientProfitData", end)));
            Game.CeremonyPackage.DoCeremony((int)ActivityType.NEXT_WEEK_CEREMONY_ANCIENT_LEVEL, 1);
            return;
        }

        Return();
        if (end is not { result: true } || NGlobal.SysAncientLevel[Ancient.levelid] is not { } level)
            return;

        // Reads the level's second battle, so a win that leaves the level unfinished must come
        // from a level with two.
        ChooseTeam(level, Second);
        Views.Tip("ancient_tip");
    }

    /// <summary>Scripts lead from a battle back to its chapter.</summary>
    public static void Return() => Lobby?.CallScript("OpenAncientPanelFromBattleOver", Ancient.chapterId, Ancient.difficult);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _chosen = null;
        through.Close();
        NRequest.RequestEnterAncient(progress =>
        {
            _progress = progress;
            ShowChapter();
        });
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        // Before the first reply there is no chapter to draw.
        if (_progress.AncientLevelInfo.Count > 0)
            ShowChapter();
    }

    public void ChooseDifficulty(int difficulty)
    {
        // ShowChapter itself moves the tabs; should that come back here through TabChanged, it
        // ends at this check.
        if (difficulty == Ancient.difficult)
            return;

        if (!IsOpen(Chapter, difficulty))
        {
            Views.Tip("ancient_difficulty_locked");
            // The tapped tab is locked, so drawing again puts the tabs back on the difficulty that
            // still holds.
            ShowChapter();
            return;
        }

        Ancient.difficult = difficulty;
        _chosen = null;
        ShowChapter();
    }

    public void Choose(int number)
    {
        var level = LevelAt(number);
        if (level is null)
            return;

        // With 3 levels won, 4 can be chosen; 5 is refused with a tip that names level 4.
        if (number > Won(Chapter, Ancient.difficult) + 1)
        {
            Views.Tip("ancient_level_locked", number - 1);
            return;
        }

        _chosen = level;
        ShowChapter();
    }

    public void ChapterBefore() => Turn(-1);

    public void ChapterAfter() => Turn(1);

    public void Fight()
    {
        if (_chosen is { } level)
            ChooseTeam(level, First);
    }

    public void Sweep()
    {
        if (NGlobal.MGame.StuffInfoPackage.SDCount() < 1)
            Views.Tip(NoSweepTickets);
        else if (_chosen is { } level)
            NRequest.RequestMopUpAncient(level.ID, reply =>
            {
                // Marks the level as paid without asking the server again, so the redraw hides the
                // sweep and announces tomorrow's rewards.
                _progress = _progress.With(progress => progress.PaidToday.Add(level.ID));
                ShowChapter();
                // What is shown comes from the level's daily awards, what is taken from the reply,
                // and only when the reward window calls back.
                Lobby?.OpenRewardInfo(level.DailyAwardList, ERewardTip.GetRewards, () => NRequest.Take(reply.Rewards));
            });
    }

    public void ShowThrough()
    {
        if (_chosen is { } level)
            NRequest.RequestAncientThrough(level.ID, record =>
            {
                if (record.PlayerInfo is null)
                    Views.Tip("arena_no_record");
                else
                    through.Show(record);
            });
    }

    /// <summary>
    /// Holds if the level exists, its difficulty is open in its chapter and it is at most one
    /// beyond those won. The "is var" always matches and only names the chapter.
    /// </summary>
    public bool IsLevelOpen(int levelID) =>
        NGlobal.SysAncientLevel[levelID] is { } level && Info(level.Chapter) is var chapter
        && IsOpen(chapter, level.Difficulty) && level.Level <= Won(chapter, level.Difficulty) + 1;

    /// <summary>The chapter has levels beyond the ordinary ones now.</summary>
    public bool IsLevelOfChapterOpen(int chapterID) => IsOpen(Info(chapterID), Second);

    /// <summary>
    /// Sets all that the later requests read: SelectPointID becomes the level's id and
    /// SelectLevelID the row of the battle, sent as LevelId and BattleId. The battle counts from 1,
    /// so 2 reads Battles[1].
    /// </summary>
    private static void ChooseTeam(NSysAncientLevel level, int battle)
    {
        Ancient.Choose(level, battle);
        Game.SelectLevelType = LevelType.ELTypeAncientOrdinary + level.Difficulty - 1;
        (Game.SelectPointID, Game.SelectLevelID) = (level.ID, level.Battles[battle - 1]);
        NRequest.RequestPlayerTeam((int)(battle == First ? PlayerTeamIndex.PlayerTeam_Ancient_team1 : PlayerTeamIndex.PlayerTeam_Ancient_team2), isRoomer: false);
    }

    /// <summary>
    /// Any difficulty but 1 and 2 is read as the third, here and in Won.
    /// </summary>
    private static bool IsOpen(AncientLevelInfo chapter, int difficulty) =>
        (difficulty switch { 1 => chapter.NormalActivate, 2 => chapter.DifficultActivate, _ => chapter.HellActivate }) != 0;

    private static int Won(AncientLevelInfo chapter, int difficulty) =>
        difficulty switch { 1 => chapter.Normal, 2 => chapter.Difficult, _ => chapter.Hell };

    private static NSysAncientLevel? LevelAt(int number) => NGlobal.SysAncientLevel.Find(Ancient.difficult, Ancient.chapterId, number);

    /// <summary>
    /// Never null: an unlisted chapter gives a blank info, which IsOpen takes for closed. That also
    /// stops Turn at both ends.
    /// </summary>
    private AncientLevelInfo Info(int chapter) => _progress.AncientLevelInfo.FirstOrDefault(info => info.ChapterId == chapter) ?? new();

    private void Turn(int by)
    {
        var chapter = Info(Ancient.chapterId + by);
        if (!IsOpen(chapter, First))
        {
            Views.Tip("ancient_chapter_locked");
            return;
        }

        // The new chapter may not have this difficulty yet; then it opens on the first.
        int difficulty = IsOpen(chapter, Ancient.difficult) ? Ancient.difficult : First;
        (Ancient.chapterId, Ancient.difficult, _chosen) = (Ancient.chapterId + by, difficulty, null);
        ShowChapter();
    }

    private void ShowChapter()
    {
        var chapter = Chapter;
        int won = Won(chapter, Ancient.difficult);
        tabs.GoToTab(tabs.m_pTabs[Ancient.difficult - 1]);
        // Without a choice, the next level to win is shown: 4 after 3 wins. Once all are won, the
        // cap keeps it at the last stop.
        _chosen ??= LevelAt(Math.Min(won + 1, level.Length));
        for (int i = 0; i < level.Length; i++)
            level[i].Show(LevelAt(i + 1), won, isChosen: _chosen?.Level == i + 1);

        hardLock.SetActive(!IsOpen(chapter, 2));
        hellLock.SetActive(!IsOpen(chapter, 3));
        before.SetActive(Ancient.chapterId > 1);
        // Compares an id with a count, so chapter ids must run from 1 without gaps.
        after.SetActive(Ancient.chapterId < _progress.AncientLevelInfo.Count);
        Push("_ancientChapter", $"{NManagerLanguage.TextByKeyAndValue($"ancient_chapter_{Ancient.chapterId}")}  {won}/{level.Length}");
        if (_chosen is { } shown)
            ShowLevel(shown, won);
    }

    private void ShowLevel(NSysAncientLevel shown, int won)
    {
        var map = NGlobal.MapInfoList[shown.Battles[0]];
        Push("_ancientLevel", NManagerLanguage.TextByKeyAndValue("ancient_level", shown.Level, map?.Name ?? ""));
        Push("_ancientText", map?.Description ?? "");
        fog.SetActive(shown.IsFoggy);
        revive.SetActive(shown.Revives);
        between.SetActive(shown.Battles.Length > 1);
        // Places beyond the level's battles get null, which hides them.
        for (int i = 0; i < battles.Length; i++)
            battles[i].Show(i < shown.Battles.Length ? NGlobal.MapInfoList[shown.Battles[i]] : null);

        // A level pays once a day, however often it is won.
        bool isWon = shown.Level <= won, isPaid = _progress.PaidToday.Contains(shown.ID);
        Push("_ancientRewards", NManagerLanguage.TextByKeyAndValue(isPaid ? "ancient_rewards_tomorrow" : "ancient_rewards"));
        // A level won before shows its daily awards, one still to be won those of the first time.
        var gains = isWon ? shown.DailyAwardList : shown.AwardList;
        for (int i = 0; i < awards.Length; i++)
        {
            awards[i].Node.SetActive(i < gains.Count);
            if (i < gains.Count)
                awards[i].ShowReward(gains[i].AwardType, gains[i].AwardId, gains[i].AwardCount);
        }

        // Only a level that was won and hasn't paid today can be swept.
        sweep.SetActive(isWon && !isPaid);
    }
}
