/*
 * Keeps the progress of the ceremony goals in a GoalProgress: counts by kind of goal, and taken
 * rewards by goal id. Methods that get an id look up its kind in SysCeremonyList first, so goals
 * of one kind share one count. What the player did by day comes separately, in m_ceremonyActivity.
 */
namespace Client.Features;

/// <summary>The goals of the player's first two weeks.</summary>
public sealed class NDataCeremonyPackage : NDataPackage
{
    private const int FirstWeek = 1;

    private readonly GoalProgress _goals = new();
    /// <summary>
    /// An id without an entry counts as not yet opened.
    /// </summary>
    private readonly Dictionary<int, bool> m_HalfPriceFirstOpen = [];

    public int CeremonyLastTime { get; set; }

    /// <summary>Which of the two weeks runs.</summary>
    public int curCeremonyType { get; set; } = FirstWeek;

    /// <summary>What the player did on each day; empty until the login has brought it.</summary>
    public CeremonyActivity m_ceremonyActivity { get; set; } = new();

    public void InitCeremonys(IEnumerable<CeremonyState> states) => _goals.Apply(states);

    public void InitCeremony(CeremonyState state) => _goals.Apply([state]);

    public void SetCeremonyAward(int ceremonyId) => _goals.Take(ceremonyId);

    public bool GetCeremonyAward(int ceremonyId)
    {
        var type = (ActivityType)(NGlobal.SysCeremonyList[ceremonyId]?.Type ?? 0);
        // Goals of these two kinds may be listed as achieved in m_ceremonyActivity, so that list
        // is asked as well as the taken marks. For other kinds only the marks count.
        bool byActivity = type is ActivityType.NEXT_WEEK_CEREMONY_ACTIVE_POINT or ActivityType.NEXT_WEEK_CEREMONY_EXCHANGE;
        return byActivity && IsGotForID(ceremonyId) || _goals.IsTaken(ceremonyId);
    }

    /// <summary>
    /// Compares whole numbers, so "3,12" holds 12 but not 1. Parts that aren't numbers are passed
    /// over.
    /// </summary>
    public bool IsGotForID(int ceremonyId) =>
        m_ceremonyActivity.AchieveActivityIds.Split(',').Any(part => int.TryParse(part, out int id) && id == ceremonyId);

    public int GetCeremonyStateByType(int type) => _goals[type];

    /// <summary>
    /// Replaces the count, where DoCeremony adds to it.
    /// </summary>
    public bool SetCeremonyStateByType(int type, int state)
    {
        _goals[type] = state;
        return true;
    }

    public int GetCeremonyState(int ceremonyId) => Find(ceremonyId) is { } goal ? _goals[goal.Type] : 0;

    /// <summary>
    /// False if the table lacks the id; then no count changes.
    /// </summary>
    public bool SetCeremonyState(int ceremonyId, int state) => Find(ceremonyId) is { } goal && SetCeremonyStateByType(goal.Type, state);

    public void SetHalfPriceIsFirstOpen(int id, bool isFirst) => m_HalfPriceFirstOpen[id] = isFirst;

    /// <summary>The player hasn't looked at an offer yet.</summary>
    public bool GetHalfPriceIsFirstOpen(int id) => m_HalfPriceFirstOpen.GetValueOrDefault(id, true);

    public void DoCeremony(int type, int count) => _goals[type] += count;

    public int GetRewardCount() => _goals.RewardCount;

    /// <summary>
    /// A day without a record has 0 points.
    /// </summary>
    public int GetPointByDay(int day) => m_ceremonyActivity.CeremonyActivePoint.FirstOrDefault(point => point.Day == day)?.Point ?? 0;

    public int GetCurDay() => m_ceremonyActivity.LoginDay;

    /// <summary>
    /// Logs an unknown id and returns null, which the callers turn into 0 or false.
    /// </summary>
    private static NSysCeremony? Find(int ceremonyId)
    {
        var goal = NGlobal.SysCeremonyList[ceremonyId];
        if (goal is null)
            Log.Error($"CeremonyId : {ceremonyId} not find!");
        return goal;
    }
}
