namespace Client.Features;

/// <summary>The surprise levels of the day, and how often the player may still play them.</summary>
public sealed class NDataBecomePackage : NDataPackage
{
    private readonly List<Become> m_becomeList = [];
    private readonly List<int> m_tomorrowBecomeIds = [];
    private readonly Dictionary<int, BecomeDailyCount> m_becomeMap = [];
    private List<MBecomeTreasure> m_mpveBoxAwards = [];

    /// <summary>The entry that a week is known for, and its boss.</summary>
    public int YMBecomeId => Schedule.YMBecomeId;
    public int YMBossId => NSysBecomeConfigList.YMId;

    public bool IsPoint { get; set; }

    /// <summary>Those that were played with others today.</summary>
    public int TodayOnlineCount { get; set; }

    /// <summary>What the boxes hold that the last battle with others has brought.</summary>
    public List<MBecomeTreasure> MpveBoxAwards => m_mpveBoxAwards;

    private static NSysBecomeConfigList Schedule => NGlobal.SysconfigBecome;

    public void InitData(IEnumerable<BecomeDailyCount> counts)
    {
        m_becomeMap.Clear();
        foreach (var count in counts)
            UpdateBecomeDailyCount(count);
        InitData();
    }

    /// <summary>Reads the schedule anew, since days pass.</summary>
    public void InitData()
    {
        Schedule.InitDatas();
        m_becomeList.Clear();
        m_becomeList.AddRange(Schedule.GetTodayBecomeData().Select(static entry => new Become
        {
            SysLevelId = { entry.SysLevelId },
            SubType = (BecomeSubType)entry.SubType,
            StartMillSecs = entry.StartTime,
            EndMillSecs = entry.EndTime,
            DaliyCount = entry.DailyCount,
            BecomeId = entry.ID,
            Point = 0,
        }));
        m_tomorrowBecomeIds.Clear();
        m_tomorrowBecomeIds.AddRange(Schedule.GetTomorrowBecomeData().Select(static entry => entry.ID));
    }

    public void UpdateBecomeDailyCount(BecomeDailyCount count) => m_becomeMap[count.BecomeId] = count;

    /// <summary>Scripts may call it each second; the schedule needs no such look.</summary>
    public void CheckInterval() { }

    public BecomeDailyCount? GetBecomeDailyCount(int id) => m_becomeMap.GetValueOrDefault(id);

    public int GetBecomeDailyPlayedCount(int id) => GetBecomeDailyCount(id)?.BecomeDailyCount_ ?? 0;

    public Become? GetBecomeData(int id) => m_becomeList.Find(become => become.BecomeId == id);

    public NSysBecomeConfig? GetBecomeConfig(int id) => Schedule[id];

    public bool IsOpening(int id) => GetBecomeConfig(id)?.IsOpen() ?? false;

    /// <summary>One that comes and goes quickly can be played again and again.</summary>
    public int GetBecomeLeftCountById(int id) => GetBecomeData(id) switch
    {
        null => 0,
        { SubType: BecomeSubType.EMEGENT } => 1,
        var become => become.DaliyCount - GetBecomeDailyPlayedCount(id),
    };

    public int GetBecomeTotalCountById(int id) => GetBecomeData(id)?.DaliyCount ?? 0;

    public List<Become> GetListBecomeBySubType(BecomeSubType type) => m_becomeList.FindAll(become => become.SubType == type);

    public List<Become> GetBecomeDataBySubType(BecomeSubType type) => GetListBecomeBySubType(type);

    public List<int> GetAllBecomeIds() => m_becomeList.ConvertAll(static become => become.BecomeId);

    public List<int> GetBecomeIdsBySubType(BecomeSubType type) => GetListBecomeBySubType(type).ConvertAll(static become => become.BecomeId);

    public List<int> GetTomorrowBecomeIdsBySubType(BecomeSubType type) => m_tomorrowBecomeIds.FindAll(id => GetBecomeConfig(id)?.SubType == (int)type);

    public bool IsEmegentAllOver() => GetListBecomeBySubType(BecomeSubType.EMEGENT).TrueForAll(static become => Schedule[become.BecomeId]?.IsOver() == true);

    /// <summary>The next one that comes and goes quickly, today or else tomorrow; 0 for none.</summary>
    public int GetEmegentNextBecomeId() => (IsEmegentAllOver()
        ? Schedule.GetTomorrowBecomeData().Find(static entry => entry.IsEmegent)
        : Schedule.GetTodayBecomeData().Find(static entry => entry.IsEmegent && !entry.IsOver()))?.ID ?? 0;

    /// <summary>Whether this one comes at the same hour as the next.</summary>
    public bool IsFirstAdvance(int id) => GetBecomeConfig(GetEmegentNextBecomeId()) is { } next
        && GetBecomeConfig(id) is { IsEmegent: true } entry && next.StartHourAndMin() == entry.StartHourAndMin();

    public bool IsTodaySpecialBecome() => m_becomeList.Exists(static become => Schedule[become.BecomeId] is { IsZhuBo: true } entry && !entry.IsOver())
        && NGlobal.FunctionList.IsDisplayByFunctionType((int)EFunctionType.ComingLevel);

    /// <summary>What the next box holds that the player hasn't seen yet.</summary>
    public List<NRewardItemData>? TakeBox()
    {
        if (m_mpveBoxAwards.Count == 0)
            return null;

        var contents = GetBoxAwardsList(0);
        m_mpveBoxAwards.RemoveAt(0);
        return contents;
    }

    public void SetMpveBoxAwards(IEnumerable<MBecomeTreasure> boxes) => m_mpveBoxAwards = [.. boxes];

    public List<NRewardItemData> GetBoxAwardsList(int index) =>
        [.. (m_mpveBoxAwards.ElementAtOrDefault(index)?.CommonReward ?? []).Select(NRewardItemData.Of)];
}
