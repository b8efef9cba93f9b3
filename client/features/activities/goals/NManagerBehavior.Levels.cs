/*
 * Turns battles into counted kinds of behaviour. A won battle and a mopped-up level meet in
 * CompleteLevel, which picks the kinds by the level's type in MapInfoList; modes with rules of
 * their own have their own methods. Task, Items, Ceremony and Done receive the kinds, so which of
 * them is called decides where an action counts.
 */
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>Battles of all kinds.</summary>
public sealed partial class NManagerBehavior
{
    /// <summary>A battle begins. Only those for the guild count already; the others do when they are won.</summary>
    public void StartLevel(int levelId)
    {
        if (TypeOf(levelId) != LevelType.ELTYPEGUILDLEVEL)
            return;

        Ceremony(NEXT_WEEK_CEREMONY_GUILD_LEVEL);
        Items(GUILD_LEVEL_COUNT);
    }

    public void EndLevel(int levelId, bool success)
    {
        NManagerAnalytics.Instance.EndLevel(levelId, success);
        if (success)
            CompleteLevel(levelId, 1);
        if (TypeOf(levelId) == LevelType.ELTYPE_DEMON)
        {
            // Counts for lost battles too. DemonTowerLevel gives the same kind to Task when the
            // storey begins, so only Items is told here.
            Items(ANY_DEMON_TOWER_COUNT);
            if (success)
                NManagerGameCenter.Instance.PataLevel(NGlobal.MGame.PataPackage.curLayer + 1);
        }
    }

    /// <summary>The server has played a level for the player.</summary>
    public void MopUpLevel(int levelId, int count)
    {
        // Counts as so many wins first, then by what is special to the type. Five sweeps of an
        // elite level add 5 to the level and elite kinds, and 5 to SWEEP_LEVEL.
        CompleteLevel(levelId, count);
        switch (TypeOf(levelId))
        {
            // CompleteLevel has no case for practice, so its own kinds are counted here.
            case LevelType.ELTypePractice: PracticeLevel(levelId, count); break;
            case LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare: SweepLevel(count); break;
        }
    }

    public void SweepLevel(int count) => Task(SWEEP_LEVEL, count);

    public void PracticeLevel(int levelId, int count)
    {
        if (NGlobal.MapInfoList[levelId] is { } level)
        {
            // The chapter decides what kind of practice it was. Chapters 3 and 4 reach only Task
            // and chapter 6 only Items, while 5 reaches both; a chapter not named here counts as a
            // plain hero trial.
            switch (level.chapter)
            {
                case 1: Trial(count, ACTIVITY_PRACTICE_WU_ZHUANG); break;
                case 2: Trial(count, ACTIVITY_PRACTICE_MO_ZHUANG); break;
                case 3 or 4: Task(TIME_LEVEL_COUNT, count); break;
                case 5:
                    Task(TREASURE_PRACTICE_COUNT, count);
                    Items(TREASURE_PRACTICE_COUNT, count);
                    break;
                case 6: Items(ACTIVITY_PRACTICE_SHEN_SHOU, count); break;
                default: Trial(count); break;
            }
        }

        // Stands outside the check, so a level missing from the table still counts as practice.
        Done(PRACTICE_COUNT, count);
    }

    /// <summary>A storey of the tower begins.</summary>
    public void DemonTowerLevel() => Task(ANY_DEMON_TOWER_COUNT);

    public void PataSkipLevel() => Done(ANY_DEMON_TOWER_COUNT);

    /// <summary>
    /// ActivityItemInfo takes this progress from playerInfo.HistoryMaxTowerLayer and ignores the
    /// count, so that value must be up to date before the call.
    /// </summary>
    public void PataMaxLayer() => Items(DEMON_TOWER_MAX_HISTORY_LAYER);

    /// <param name="count">By how much the points of the tower changed; they can fall.</param>
    public void DemonPoint(int count) => Task(DEMON_TOWER_AT_POINT, count);

    /// <summary>A stop of the road was won; for the tasks it counts as a level.</summary>
    public void GodRoadWon() => Ceremony(NEXT_WEEK_CEREMONY_GOD_ROAD_SUCCESS);

    public void GodRoadSkipLevel(int count)
    {
        Task(ANY_SUPER_LEVEL_COUNT, count);
        Ceremony(NEXT_WEEK_CEREMONY_GOD_ROAD_SUCCESS, count);
        // Goals of this kind advance only when the number equals their own, so each level is
        // reported by itself. With a count of 3, levels 1, 2 and 3 are reported, and a goal for
        // level 2 gains 1.
        for (int level = 1; level <= count; level++)
            Items(GODROAD_COMPLETED, 1, level);
    }

    public void CompetitionLevel() => Done(SELF_COMPETITION_COUNT);

    public void APVPLevel() => Done(SELF_APVP_COUNT);

    public void MPVPLevel() => Done(MPVE_NUM);

    public void CloisterOver() => Done(CLOISTER_COUNT);

    /// <summary>
    /// Must match exactly as well: a goal for level 4 doesn't advance when level 5 is passed.
    /// </summary>
    public void CloisterPassed(int level) => Items(CLOISTER_COMPLETED, 1, level);

    /// <summary>The gate of a map was found for the first time.</summary>
    public void RemainsCrossed() => Done(REMAINS_CHALLENGE);

    public void MasterGameOver() => Items(ACTIVITY_CROSS_SERVER_CSPVP_SCORE);

    public void CrsPvpWin(int count) => Task(CRS_PVP_WIN, count);

    public void ReportChapterData(int levelId) => NManagerGameCenter.Instance.ReportChapterData(levelId);

    /// <summary>
    /// A level that isn't in the table has type 0.
    /// </summary>
    private static LevelType TypeOf(int levelId) => (LevelType)(NGlobal.MapInfoList[levelId]?.type ?? 0);

    private void CompleteLevel(int levelId, int count)
    {
        Task(LEVEL_NUM, count, levelId);
        Task(TWICE_LEVEL_ID, count, levelId);
        // Ordinary, elite and nightmare levels share ANY_LEVEL_COUNT; the harder two add a kind of
        // their own on top.
        switch (TypeOf(levelId))
        {
            case LevelType.ELTypeOrdinary:
                Done(ANY_LEVEL_COUNT, count);
                break;
            case LevelType.ELTypeElite:
                Done(ANY_LEVEL_COUNT, count);
                Done(ANY_ELITE_LEVEL_COUNT, count);
                break;
            case LevelType.ELTypeNightmare:
                Done(ANY_LEVEL_COUNT, count);
                Task(ANY_NIGHTMARE_LEVEL_COUNT, count);
                Items(ACTIVITY_NIGHTMARE, count);
                break;
            case LevelType.ELTypeGodRoad:
                Done(ANY_SUPER_LEVEL_COUNT, count);
                Items(GODROAD_COMPLETED, count, levelId);
                break;
            case LevelType.ELTypeBecome:
                Done(ANY_BECOME_LEVEL_COUNT, count);
                break;
            case LevelType.ELTypeAncientOrdinary or LevelType.ELTypeAncientElite or LevelType.ELTypeAncientNightmare:
                Done(ANCIENT_LEVEL_COMPETITION_TIME, count);
                break;
        }

        // Follows the switch, so levels of types without a case are reported too.
        Task(REACH_LEVEL_ID, count, levelId);
        ReportChapterData(levelId);
    }

    /// <summary>
    /// Counts a hero trial for tasks and activities; a chapter's own kind, if given, goes to the
    /// activities alone.
    /// </summary>
    private void Trial(int count, ActivityType? ofChapter = null)
    {
        Task(HERO_TRIAL_COUNT, count);
        Items(HERO_TRIAL_COUNT, count);
        if (ofChapter is { } kind)
            Items(kind, count);
    }
}
