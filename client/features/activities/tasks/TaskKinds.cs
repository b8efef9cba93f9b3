/*
 * Says in one table how each kind of task finds its progress, when it is offered and where it
 * leads. An entry made with new is counted by NTask.DoTask unless it says otherwise. Read makes
 * one whose progress comes from the player's own data, and Card builds on Read for cards from the
 * shop. The manager makes one NTask for each entry of All, so a kind that is missing here can be
 * neither shown nor counted. The functions in the entries run only when asked, and so see the
 * player's state at that moment.
 */
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>The kinds of tasks that the client knows, in the order in which lists show them.</summary>
internal static class TaskKinds
{
    /// <summary>
    /// Keys for the text that stands in place of the progress.
    /// </summary>
    private const string DaysLeft = "269", NotBoughtYet = "268";

    /// <summary>
    /// Type must be unique, since searches stop at the first match. Without HasWay, only tasks of
    /// the day offer the way in Go. SELF_COMPETITION_COUNT and SELF_APVP_COUNT are counted, but
    /// show the target as reached once the player's state says so: at rank 1 a target of 5 gives 5,
    /// whatever was counted. CONSUME_RMB drops the count and reads the day's spending. Where
    /// Progress is a constant 0, a target above 0 is never reached. In an entry that ends in a with
    /// block, the block replaces what Read or Card has set.
    /// </summary>
    public static readonly TaskKind[] All =
    [
        new(LOGIN_COUNT) { CountsElsewhere = true },
        new(LEVEL_NUM),
        Read(USER_RANK, _ => Game.playerInfo.Level),
        Read(PLAYER_CARD_QUALITY_UP_NUM, task => Heroes.GetQualityCardCount(task.GoldId)) with
        {
            HasWay = true, Go = task => TaskWays.Script("Goto_TaskCardQuality", task.ID),
        },
        Read(SPECIFY_CARD, task => OneIf(Heroes.IsOwnedCard(task.GoldId))),
        Read(PLAYER_CARD_NUM, _ => Heroes.GetOwnedCardCount()),
        Read(ACTOR_SKIN_GET, _ => Heroes.GetSkinCount()),
        new(BUY_GOLD_COUNT) { Go = _ => Views.Over("UIRMBChangeGold") },
        new(ANY_LEVEL_COUNT) { Go = _ => TaskWays.Map(LevelType.ELTypeOrdinary) },
        new(ANY_ELITE_LEVEL_COUNT) { Go = _ => TaskWays.Map(LevelType.ELTypeElite) },
        new(ANY_NIGHTMARE_LEVEL_COUNT) { Go = _ => TaskWays.Map(LevelType.ELTypeNightmare) },
        new(SKILL_CONSUME_COUNT) { Go = _ => TaskWays.Script("GotoAnyCardSkillUp") },
        Read(GET_REWARD, task => OneIf(NTask.TaskInTimer(task))),
        Read(REACH_LEVEL_ID, task => OneIf(Game.LevelIsComplete(task.GoldId))) with
        {
            HasWay = true, Go = task => TaskWays.Level("Goto_TaskReachLevel", task.GoldId),
        },
        new(BUY_HEART) { Go = _ => NContainerLobby.Instance?.OnBuyNoHeart() },
        new(BUY_RMB) { Go = _ => TaskWays.Shop() },
        new(CONSUME_RMB) { Progress = (_, _) => Game.playerInfo.DayConsumeRmb, HasWay = false },
        Read(VERSION_NUM, _ => VersionNumber()) with { IsYesOrNo = true },
        Read(GOAL_STAR_CARD, task => Heroes.GetStarCardCount(task.GoldId)),
        new(ANY_SUPER_LEVEL_COUNT) { Go = _ => NContainerLobby.Instance?.OpenGodRoad() },
        new(TIME_LEVEL_COUNT) { Go = _ => TaskWays.Trial() },
        new(HERO_TRIAL_COUNT) { Go = _ => TaskWays.Trial() },
        new(TREASURE_PRACTICE_COUNT) { Go = _ => TaskWays.Trial() },
        new(SELF_COMPETITION_COUNT)
        {
            Progress = (task, counted) => Game.CompetionPackage.CompletionTaskComplete ? task.Target : counted, Go = _ => NRequest.ShowCompetitionRequest(null, isdirect: true),
        },
        new(LOTTO_COUNT) { Go = _ => TaskWays.Gacha(LottoType.LottoGold) },
        new(TREASURE_LOTTO) { Go = _ => TaskWays.Gacha(LottoType.LottoTreasure) },
        Read(SOCIETY_DISPATCH_HERO_COUNT, _ => Game.GuildPackage.TodayMercenaryCount) with { Go = task => TaskWays.Script("Goto_TaskSociety", task.ID) },
        Read(SEARCH_BOX_TREASURE_COUNT, _ => 0),
        Read(VIP_FREE_TICKET, task => OneIf(Game.Vip.VipLevel == task.GoldId)) with
        {
            IsOffered = task => Game.Vip.VipLevel >= task.GoldId && !IsInReview(),
        },
        new(ANY_BECOME_LEVEL_COUNT) { Go = _ => NContainerLobby.Instance?.OpenBecomeMap(nPDirect: true) },
        new(ANY_DEMON_TOWER_COUNT) { Go = _ => TaskWays.Script("OpenDemonTowerPanel") },
        new(GOAL_DEMON_TOWER_COUNT) { HasWay = true, Go = task => TaskWays.Script("Goto_TaskPata", task.ID) },
        new(TWICE_LEVEL_ID) { CountsWhileShown = true, HasWay = true, Go = task => TaskWays.Level("Goto_TaskTwiceLevelId", task.GoldId) },
        new(TWICE_ACTOR_QUALITY) { CountsWhileShown = true },
        Card(MONTH_AWARDS, () => Game.ProductPackage.MonthlyCardEffect()),
        Read(MONTH_RENEW, _ => 0) with
        {
            IsOffered = _ => false, Text = _ => NManagerLanguage.TextByKeyAndValue(DaysLeft, Game.ProductPackage.MonthlyLeftDay()), Go = _ => TaskWays.Shop(),
        },
        Card(LIFE_LONG_CARD, () => Game.ProductPackage.HasBoughtLifeCard()) with { Go = _ => TaskWays.Script("GotoLifeLong") },
        Card(WEEK_CARD, () => Game.ProductPackage.WeekCardInfoState() == NDataProductPackage.WeekCardRuns),
        new(CLOISTER_COUNT) { Go = _ => TaskWays.Script("GotoCloister") },
        new(START_JUNGLING) { Go = _ => TaskWays.Script("GotoAutoJunging") },
        new(ANY_CARD_QUALITY_UP_TIME) { Go = _ => TaskWays.Script("GotoAnyCardQualityUp") },
        new(ANY_CARD_LEVEL_UP_TIME) { Go = _ => TaskWays.Script("GotoAnyCardLevelUp") },
        Read(DEMON_TOWER_MAX_HISTORY_LAYER, _ => Game.playerInfo.HistoryMaxTowerLayer) with
        {
            HasWay = true, Go = _ => TaskWays.Script("OpenDemonTowerPanel"),
        },
        new(SELF_APVP_COUNT)
        {
            Progress = (task, counted) => Game.APvpPackage.CurRank == 1 ? task.Target : counted, HasWay = true, Go = _ => TaskWays.Script("GotoAPVP"),
        },
        new(DAILY_TALENT_TASK) { HasWay = true, Go = _ => TaskWays.Script("GotoTalent") },
        new(MINT_DAY_COUNT) { Go = _ => TaskWays.Open("UILuaWishingWell", direct: true) },
        new(ACTIVITY_DAY_COUNT),
        new(MPVE_NUM) { Go = _ => NRequest.MBecomeDailyRewardsStatue(() => TaskWays.Open("UIOnLine", direct: true)) },
        new(SIGN_IN) { Go = _ => NRequest.RequestSyncRankingAwards((int)RankingType.SUM_REGISTER, () => Views.Replace("UISignIn")), Visit = "Sign" },
        new(SHOP_BUY) { Go = _ => TaskWays.Script("OpenShopPanel", 1), Visit = "Shop" },
        new(SWEEP_LEVEL) { Go = _ => TaskWays.Map(LevelType.ELTypeOrdinary) },
        new(UPDATE_TEAM_NICK_NAME) { Go = _ => TaskWays.ChangeName() },
        new(JOIN_GUILD) { Go = _ => TaskWays.Script("OpenGuildPanel"), Visit = "Guild" },
        new(ACTIVATE_SHENGDIAN) { Go = _ => TaskWays.Open("UILuaTreasurePanel") },
        new(JOIN_SHENGDIAN_LOTTE) { Go = _ => TaskWays.Gacha(LottoType.LottoTreasure, over: true) },
        new(STRENHTHEN_FUWEN) { Go = _ => TaskWays.Script("GotoAnyCardRunePanel") },
        new(CRS_PVP_WIN) { Go = _ => TaskWays.Script("OpenCrossServerPVPPanel") },
        new(GET_SHENGLING) { Go = _ => TaskWays.Open("UILuaShenShouPanel") },
        new(DEMON_TOWER_AT_POINT) { Go = _ => TaskWays.Script("OpenDemonTowerPanel") },
        new(HOLY_WEAPON_STAR_UP) { Go = _ => TaskWays.Script("OpenUpdateWeapon", 100003, 1) },
        new(ANCIENT_LEVEL_COMPETITION_TIME) { Go = _ => TaskWays.Script("OpenAncientPanel") },
        Read(ANCIENT_LEVEL_TARGET_CHAPTER_DIFFICULT, AncientLevels) with { HasWay = true, Go = _ => TaskWays.Script("OpenAncientPanel") },
        new(REMAINS_CHALLENGE) { Go = _ => TaskWays.Script("OpenTessopRemainsPanel") },
    ];

    /// <summary>More levels than a chapter of the ancient dungeon has.</summary>
    private const int WholeChapter = 99;

    /// <summary>
    /// Read at each use and not kept, so the table can be built before there is a game manager; the
    /// entries touch it only inside their functions.
    /// </summary>
    private static NManagerGame Game => NGlobal.MGame;
    private static NDataCardPackage Heroes => Game.CardInfoPackage;

    /// <summary>
    /// Null for a kind that the table lacks. The manager then does nothing in GotoKind, and
    /// ProgressOf falls back to what was counted.
    /// </summary>
    public static TaskKind? Of(ActivityType type) => All.FirstOrDefault(kind => kind.Type == type);

    /// <summary>A kind whose progress is read from what the player has, so that nobody needs to count it.</summary>
    private static TaskKind Read(ActivityType type, Func<NSysActivityList, int> progress) =>
        new(type) { CountsElsewhere = true, Progress = (task, _) => progress(task) };

    /// <summary>A card from the shop, which players are told to buy until they have it.</summary>
    private static TaskKind Card(ActivityType type, Func<bool> has) => Read(type, _ => OneIf(has())) with
    {
        IsOffered = _ => !IsInReview(),
        Text = progress => progress != 0 ? "" : NManagerLanguage.TextByKeyAndValue(NotBoughtYet),
        Go = _ => TaskWays.Shop(),
    };

    /// <summary>
    /// Turns a condition into a progress, so a target of 1 is reached exactly while the condition
    /// holds.
    /// </summary>
    private static int OneIf(bool condition) => condition ? 1 : 0;

    /// <summary>The stores' examiners don't see what costs money.</summary>
    private static bool IsInReview() => Game.ClientConfigState((int)ClientConfigType.APP_REVIEW);

    /// <summary>
    /// The task's goal is a chapter and its target a number of levels in it. For goal 3, a player
    /// in chapter 4 gets 99, which reaches any target up to 99; in chapter 3 he gets the levels
    /// done there, and in chapter 2 he gets 0.
    /// </summary>
    private static int AncientLevels(NSysActivityList task) => Game.AncientPackage.chapterNormalProgress.CompareTo(task.GoldId) switch
    {
        > 0 => WholeChapter,
        0 => Game.AncientPackage.LevelNormalProgress,
        _ => 0,
    };

    /// <summary>
    /// Makes one number of the version, so that it can be compared with a target written the same
    /// way. 1.12.3 becomes 1, then 1012, then 1012003. A part that isn't a number counts as 0. Each
    /// part after the first has to stay below 1000, since a larger one runs into the part before
    /// it: 1.1000 would equal 2.0.
    /// </summary>
    private static int VersionNumber() => NGameConfig.Version.Split('.').Aggregate(0, (number, part) =>
        number * 1000 + (part.AsInt() ?? 0));
}
