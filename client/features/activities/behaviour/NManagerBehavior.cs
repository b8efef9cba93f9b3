/*
 * Passes on what happens to the player, such as a login, a battle's start or a new record, to the
 * packages, scene nodes and scripts that depend on it. Goals of BehaviorPackage advance through
 * Count, while StartLevel advances those of a ceremony or a returning player directly. The level
 * last seen links the calls: ReInit forgets it, and PlayInfo compares each new record with it
 * before storing the new level.
 */
using System.Globalization;
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>Hears what the player has just done and does all that depends on it.</summary>
public sealed partial class NManagerBehavior
{
    /// <summary>
    /// Stands for no record since the login, so that the first one only sets the level and isn't
    /// taken for a level-up.
    /// </summary>
    private const int NoLevel = -1;

    private int m_level = NoLevel;

    /// <summary>Begins a login: nothing of the player before remains.</summary>
    public void GameInit()
    {
        // Routines stop before the data they may use are reset.
        NGlobal.Instance?.StopRoutines();
        ReInit();
        NGlobal.MGame.InitDataPackage();
        NGlobal.MNetCache.ReInit();
        NGlobal.MNet.ReInit();
        NGlobal.ManagerCountdown?.RemoveAllCountdownEvent();
        // Comes last, so that the scripts' own GameInit finds the data already reset.
        LuaScriptMgr.Instance?.CallLuaFunction("GameInit");
    }

    public void ReInit() => m_level = NoLevel;

    /// <summary>A battle begins.</summary>
    public void StartLevel(int levelId)
    {
        var game = NGlobal.MGame;
        // A level that isn't in the list is treated as type 0, and types without a case advance
        // nothing.
        switch ((LevelType)(NGlobal.MapInfoList[levelId]?.type ?? 0))
        {
            case LevelType.ELTYPEGUILDLEVEL:
                game.CeremonyPackage.DoCeremony((int)NEXT_WEEK_CEREMONY_GUILD_LEVEL, 1);
                Count(GUILD_LEVEL_COUNT);
                break;
            case LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare:
                game.PlayerReturnPackage.DoPlayerReturn((int)ANY_LEVEL_COUNT, 1);
                Count(ANY_LEVEL_COUNT);
                break;
            case LevelType.ELTypeBecome:
                game.PlayerReturnPackage.DoPlayerReturn((int)ANY_BECOME_LEVEL_COUNT, 1);
                break;
        }
    }

    /// <summary>Skill points were spent.</summary>
    public void AddSkillPoint(int count) => Count(SKILL_CONSUME_COUNT, count);

    /// <summary>The player's record was replaced.</summary>
    public void PlayInfo()
    {
        NForestRoot.Broadcast("_playerInfoUpdate");
        var player = NGlobal.MGame.playerInfo;
        // With 7 stored, a record with level 8 runs LevelUp once; the next one with 8 doesn't.
        if (m_level != NoLevel && player.Level != m_level)
            LevelUp(player);
        m_level = player.Level;

        // Only growth counts: 30 now against 10 before passes on 20, while an equal or smaller
        // amount is skipped.
        if (player.DayConsumeRmb - NGlobal.MGame.DayConsumeRmbOld is >= 1 and var spent)
            Count(ACTIVITY_COMSUME_RMB_TARGET_TIME, spent);
    }

    private static void LevelUp(PlayerInfo player)
    {
        // Counts 1 for the change, however many levels it spans.
        Count(USER_RANK);
        NForestRoot.Broadcast("_functionOpen");
        NForestRoot.Broadcast("_isShowEventBtn", true);
        NForestRoot.Broadcast("_isShowSignInBtn", 1);
        NForestRoot.Broadcast("_dailyCheckPoint");
        NForestRoot.Broadcast("_growthFoundsIsShow", NGlobal.MGame.ActivityPackage.GetFoundsBtnShow());
        NForestRoot.Broadcast("previous_function");
        NGlobal.MGame.SaveLastLogin(
            NGlobal.MGame.ZoneID.ToString(CultureInfo.InvariantCulture), player.Icon, player.Level.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Advances the goals of the operation activities.</summary>
    private static void Count(ActivityType what, int count = 1)
    {
        var done = NIntent.Create();
        done.Push("count", count);
        NGlobal.MGame.BehaviorPackage.UpdateBehavior((int)what, done);
    }
}
