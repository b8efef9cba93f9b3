/*
 * Keeps the guild's boss levels as the server reports them and works out from the map table which
 * chapters are open, how each level stands and how many tries are left. RequestGuildLevel fills
 * the state and has to come first; RequestPublish and RequestBuyLevelCount then update the entry
 * of today's level. A level is passed when its Star is above 0. Whether its boss is dead is a
 * separate question, answered by BossBloodPercent for today's level and by the crossed set for the
 * others.
 */
namespace Client.Features;

/// <summary>
/// The place of a level in the chain: beaten, next to be fought, or behind one that is not beaten
/// yet. GetLevelType hands it out as an int, so callers depend on the numbers.
/// </summary>
public enum EGuildLevelType { EGLT_Passed = 1, EGLT_New, EGLT_Lock }

/// <summary>
/// How a level stands today: Publish is today's boss while it lives, Death one with nothing left,
/// Lock one behind an unbeaten level, and UnPublish the rest.
/// </summary>
public enum EGuildLevelStatus { EGLS_UnPublish = 1, EGLS_Publish, EGLS_Lock, EGLS_Death }

/// <summary>The bosses that the guild fights together, chapter by chapter. Once a day one of them is published.</summary>
public sealed class NDataGuildLevelPackage : NDataPackage
{
    private const int Type = (int)LevelType.ELTYPEGUILDLEVEL;

    /// <summary>The kind under which further tries are priced.</summary>
    private const int TryPurchase = 20;

    private readonly Dictionary<int, LevelData> _levels = [];
    /// <summary>
    /// Ids from CrossLevelId in the server's replies. They matter only for levels that are passed
    /// and not today's.
    /// </summary>
    private readonly HashSet<int> _crossed = [];

    /// <summary>
    /// Is 0 until RequestGuildLevel has been answered, and BuyLevelIsMax then already holds at a
    /// count of 0.
    /// </summary>
    public int MaxBuyLevelCount { get; private set; }

    /// <summary>Today's level, or 0.</summary>
    public int PublishLevel { get; set; }
    public int GuildRankingRewardMailId { get; private set; }

    /// <summary>The level whose tries are counted.</summary>
    public int DataLevelId { get; private set; }

    /// <summary>What is left of today's boss, of 100.</summary>
    public double BossBloodPercent { get; private set; }

    private static NMapInfoList Maps => NGlobal.MapInfoList;

    public LevelData? GetLevelData(int levelId) => _levels.GetValueOrDefault(levelId);

    public void UpdateLevelData(LevelData levelData) => _levels[levelData.LevelId] = levelData;

    /// <summary>
    /// A level that the server has not sent gives null, and null &gt; 0 is false, so it counts as
    /// not passed.
    /// </summary>
    public bool IsPassLevel(int levelId) => GetLevelData(levelId)?.Star > 0;

    public int GetLevelKillBossScore(int levelId) => Maps[levelId]?.GuildScore ?? 0;

    public int GetRecommendFightNumber(int levelId) => Maps[levelId]?.Recommemd_fight_num ?? 0;

    public int GetTotalChapterCount() => Maps.GetMapChatperByType(Type);

    public List<NMapInfo> GetChapterMaps(int chapter) => [.. (Maps.GetMapListByTypeAndChatper(Type, chapter) ?? []).OrderBy(map => map.level)];

    /// <summary>
    /// The last map stands for the whole chapter, as each level opens only after the one before. A
    /// chapter without maps counts as cleared.
    /// </summary>
    public bool GetChapterIsAllClear(int chapter) => Maps.GetLastMapByChapter(Type, chapter) is not { } last || IsPassLevel(last.ID);

    /// <summary>The guild's level that opens a chapter.</summary>
    public int GetLimitGuildLevelByChapter(int chapter) =>
        GetChapterMaps(chapter) is [var first, ..] ? NGlobal.SysGuildRankList.GetRankLimitByGuildLevel(first.ID) : 0;

    /// <summary>
    /// The count is checked because a chapter without maps has a limit of 0, which any guild level
    /// would meet.
    /// </summary>
    public bool GetChapterMeetLevelLimit(int chapter) =>
        GetChapterMaps(chapter).Count > 0 && NGlobal.MGame.GuildPackage.MyGuildInfo?.GuildLv >= GetLimitGuildLevelByChapter(chapter);

    /// <summary>Today's chapter, or else the highest one that is reached through beaten ones.</summary>
    public int OpenChapterCount()
    {
        if (PublishLevel != 0)
            return Maps[PublishLevel]?.chapter ?? 1;

        int open = 1;
        // Goes up one chapter at a time and stops at the first that is not cleared or whose
        // successor asks for a higher guild level. With 1 and 2 cleared, 3 not, and the levels for
        // 2 and 3 reached, the result is 3.
        while (open < GetTotalChapterCount() && GetChapterIsAllClear(open) && GetChapterMeetLevelLimit(open + 1))
            open++;
        return open;
    }

    /// <summary>
    /// The boss of a chapter is the first one listed on its last map; without a map or a boss the
    /// result is null.
    /// </summary>
    public NSysMonster? GetChapterBossInfo(int chapter) =>
        Maps.GetLastMapByChapter(Type, chapter)?.monsterBoss is [var boss, ..] ? NGlobal.SysMonsterList[boss] : null;

    public int GetChapterBossID(int chapter) => GetChapterBossInfo(chapter)?.ID ?? 0;

    public string GetChapterBossName(int chapter) => GetChapterBossInfo(chapter)?.Name ?? "";

    /// <summary>Whether it is the last level that the guild may fight by now.</summary>
    public bool IsLastLevel(int levelId) =>
        Maps.GetLastMapByChapter(Type, GetTotalChapterCount())?.ID == levelId
        || (Maps[levelId + 1] is { } next && next.chapter > Maps[levelId]?.chapter && !GetChapterMeetLevelLimit(next.chapter));

    /// <summary>
    /// Looks for the first level of the open chapter that is unbeaten while its forerunner is
    /// beaten; 0 if there is none.
    /// </summary>
    public int GetNewLevelIdInNewChapter() =>
        GetChapterMaps(OpenChapterCount()).Find(map => GetLevelType(map.ID) == (int)EGuildLevelType.EGLT_New)?.ID ?? 0;

    /// <summary>An <see cref="EGuildLevelType"/>.</summary>
    public int GetLevelType(int levelId) => (int)(
        IsPassLevel(levelId) ? EGuildLevelType.EGLT_Passed
        : Maps.GetBeforeMapByLevelId(levelId) is { } before && !IsPassLevel(before.ID) ? EGuildLevelType.EGLT_Lock
        : EGuildLevelType.EGLT_New);

    /// <summary>An <see cref="EGuildLevelStatus"/>.</summary>
    public int GetLevelStatus(int levelId) => (int)(
        levelId == PublishLevel ? GetLevelCompletePercent(levelId) == 0 ? EGuildLevelStatus.EGLS_Death : EGuildLevelStatus.EGLS_Publish
        : GetLevelType(levelId) == (int)EGuildLevelType.EGLT_Lock ? EGuildLevelStatus.EGLS_Lock
        : IsPassLevel(levelId) && ConfigCross(levelId) ? EGuildLevelStatus.EGLS_Death
        : EGuildLevelStatus.EGLS_UnPublish);

    public bool ConfigCross(int levelId) => _crossed.Contains(levelId);

    /// <summary>
    /// Levels other than today's know only two values: 0 when passed and crossed, otherwise 100.
    /// </summary>
    public double GetLevelCompletePercent(int levelId) =>
        levelId == PublishLevel ? BossBloodPercent : IsPassLevel(levelId) && ConfigCross(levelId) ? 0 : 100;

    /// <summary>
    /// True for each level that is not today's, beaten or not, so the answer tells something only
    /// about the published one.
    /// </summary>
    public bool IsBossDeath(int levelId) => levelId != PublishLevel || GetLevelCompletePercent(levelId) == 0;

    public void SetBossBloodPercent(double percent) => BossBloodPercent = percent;

    public bool IsPublishedToday() => PublishLevel > 0;

    public int GetLevelMaxCount() => Maps[DataLevelId]?.dailyFreeCount ?? 0;

    /// <summary>
    /// Free tries plus bought ones minus used ones: 2 free, 1 bought and 1 used leave 2. A level
    /// without an entry has just its free tries, and the result never drops below 0.
    /// </summary>
    public int GetLevelLeftCount() =>
        DataLevelId == 0 ? 0 : Math.Max(0, GetLevelMaxCount() + (GetLevelData(DataLevelId) is { } level ? level.DailyBuyCount - level.DailyCount : 0));

    public bool IsLevelRemainCount() => GetLevelLeftCount() > 0;

    /// <summary>
    /// Reads today's level, so before one is published this logs a warning and gives 0.
    /// </summary>
    public int BuyLevelCount()
    {
        if (GetLevelData(PublishLevel) is { } level)
            return level.DailyBuyCount;

        Log.Warning($"get level data == null : {PublishLevel}");
        return 0;
    }

    /// <summary>
    /// The price depends on which purchase it is, hence the 1 added: after two bought tries this is
    /// the price of the third.
    /// </summary>
    public int BuyLevelRMB() => NGlobal.SysPurchase.GetPurchase(TryPurchase, BuyLevelCount() + 1);

    public bool BuyLevelIsMax() => BuyLevelCount() >= MaxBuyLevelCount;

    public bool IsShowPoint() => NGlobal.MGame.GuildPackage.GuildLevelRedDot == 1;

    /// <summary>Places of guilds have no rewards. Scripts ask all the same.</summary>
    public static List<NRewardItemData>? GetGuildRankAwards(int rank) => null;

    public bool IsGuildRingTaskPoint() => NGlobal.MGame.GuildPackage.GuildTaskRedDot == 1;

    public void RequestGuildLevel(Callback callback) => NRequest.RequestGuildLevel(reply =>
    {
        MaxBuyLevelCount = NGlobal.SysConfig.GetIntConfigValue("guild_buy_level_max_count");
        PublishLevel = reply.PublishLevelId;
        BossBloodPercent = reply.GuildLevelBossBlood;
        // Emptied first, so that levels missing from the new reply don't linger.
        _levels.Clear();
        foreach (var level in reply.MapData)
        {
            // Each round overwrites it, so the last entry of MapData is the one whose tries are
            // counted. An empty reply leaves the old value.
            DataLevelId = level.LevelId;
            // Of two entries with the same id the first is kept and the second only logged.
            if (!_levels.TryAdd(level.LevelId, level))
                Log.Warning($"GuildLevel Init has the same levelId : {level.LevelId}");
        }

        _crossed.UnionWith(reply.CrossLevelId);
        GuildRankingRewardMailId = reply.MyArawdmailId;
        callback();
    });

    /// <summary>The callback gets false if today's level is chosen already.</summary>
    public void RequestPublish(int levelId, Callback<bool> callback)
    {
        if (IsPublishedToday())
        {
            callback(false);
            return;
        }

        NRequest.RequestPublishGuildLevel(levelId, reply =>
        {
            // Both ids move together, so the tries are counted for the new level, and the callback
            // already sees it as today's.
            PublishLevel = DataLevelId = levelId;
            UpdateLevelData(reply.PublishLevelData);
            callback(true);
        });
    }

    /// <summary>The callback gets false if there are no more for today.</summary>
    public void RequestBuyLevelCount(Callback<bool> callback)
    {
        if (BuyLevelIsMax())
        {
            callback(false);
            return;
        }

        NRequest.RequestBuyGuildLevel(reply =>
        {
            // Replaces the whole entry, so the new DailyBuyCount is in place for the count and the
            // next price when the callback runs.
            UpdateLevelData(reply.PublishLevelData);
            NRequest.Take(reply.CommonRes);
            callback(true);
        });
    }
}
