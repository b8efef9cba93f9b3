using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>
/// Hears what the player has just done and counts it for all that depends on it: tasks, operation activities, the first
/// weeks and the weeks after a return. The server counts for itself; so the client needn't ask before it shows the progress.
/// </summary>
public sealed partial class NManagerBehavior
{
    private const int NoLevel = -1;

    /// <summary>The channels that want to hear of every level.</summary>
    private static readonly string[] CountingLevels = ["000255", "001208"];

    private int m_level = NoLevel;

    /// <summary>The red points of the tasks will be told in the next frame.</summary>
    private bool m_taskMark;

    /// <summary>Begins a login: nothing of the player before remains.</summary>
    public void GameInit()
    {
        NGlobal.Instance?.StopRoutines();
        ReInit();
        NGlobal.MGame.InitDataPackage();
        NEventLevelUp.Init();
        NGlobal.MNetCache.ReInit();
        NGlobal.MNet.ReInit();
        NGlobal.ManagerCountdown?.RemoveAllCountdownEvent();
        LuaScriptMgr.Instance?.CallLuaFunction("GameInit");
    }

    /// <summary>The player is in.</summary>
    public void Login()
    {
        Noted(NGlobal.MGame.playerInfo);
        NManagerPush.Instance.SetPushData();
        NGlobal.MGame.CardInfoPackage.InitSkillTag();
        if (NGlobal.MGame.playerInfo.NickNameCount == 0)
            CreateRole();
        NManagerChannel.Instance.SubmitLoginGameRole(NManagerChannel.HasComeIn);
        NManagerPlatform.Instance.QueryPurchased();
    }

    public void CreateRole() => NManagerAnalytics.Instance.RoleInfo();

    public void ReInit() => m_level = NoLevel;

    /// <summary>The player's record was replaced, or something in it.</summary>
    public void PlayInfo()
    {
        NForestRoot.Broadcast("_playerInfoUpdate");
        var player = NGlobal.MGame.playerInfo;
        if (m_level != NoLevel && player.Level != m_level)
            LevelUp(player);
        m_level = player.Level;
        NEventLevelUp.Event();

        int spent = player.DayConsumeRmb - NGlobal.MGame.DayConsumeRmbOld;
        NGlobal.MGame.DayConsumeRmbOld = player.DayConsumeRmb;
        if (spent > 0)
        {
            Items(ACTIVITY_COMSUME_RMB_TARGET_TIME, spent);
            NGlobal.MGame.ActivityPackage.CountSpentDiamonds(spent);
        }
    }

    private void LevelUp(PlayerInfo player)
    {
        // A guild's buffs can begin with a level, so the heroes are asked for again when they are next looked at.
        NGlobal.MGame.CardInfoPackage.isGetAllCardInfo = false;
        Done(USER_RANK);
        Noted(player);
        // Some events open with a level.
        NManagerNet.Instance.Look(static () => NToLuaInterface.RequestActivityEvent(isMainActivity: true, static () => { }));
        if (CountingLevels.Contains(NManagerChannel.ChannelId()))
            NManagerChannel.Instance.SubmitLoginGameRole(NManagerChannel.HasNewLevel);
        NManagerGameCenter.Instance.TeamLevel();
        NForestRoot.Broadcast("_functionOpen");
        if (NContainerLobby.Instance != null)
        {
            bool draws = NGlobal.MGame.ActivityPackage.IsOpenOperLimitTimeActivity2();
            NForestRoot.Broadcast("_isShowBtn2", draws);
            if (draws)
                NForestRoot.Broadcast("_limitTime2ActorId", NGlobal.MGame.ActivityPackage.GetActorIdByOperLimitTime2());
        }

        NForestRoot.Broadcast("_isShowEventBtn", true);
        NForestRoot.Broadcast("_isShowSignInBtn", 1);
        NForestRoot.Broadcast("_dailyCheckPoint");
        NForestRoot.Broadcast("_growthFoundsIsShow", NGlobal.MGame.ActivityPackage.GetFoundsBtnShow());
        NForestRoot.Broadcast("previous_function");
    }

    /// <summary>How far the player is, for the next login and for the statistics.</summary>
    private static void Noted(PlayerInfo player)
    {
        NGlobal.MGame.SaveLastLogin(NGlobal.MGame.ZoneID.AsText(), player.Icon, player.Level.AsText());
        NManagerAnalytics.Instance.RoleLevel();
    }

    /// <summary>Counts for the tasks and for the operation activities.</summary>
    private void Done(ActivityType what, int count = 1)
    {
        Task(what, count);
        Items(what, count);
    }

    /// <summary>The goals of the first weeks, and of the one after a long absence, can ask for whatever tasks ask for.</summary>
    private void Task(ActivityType what, int count = 1, int goldId = 0)
    {
        NGlobal.MTask?.DoTask(what, count, goldId);
        BroadTask();
        Ceremony(what, count);
        NGlobal.MGame.PlayerReturnPackage.DoPlayerReturn((int)what, count);
    }

    /// <summary>Advances the goals of the operation activities.</summary>
    private static void Items(ActivityType what, int count = 1, int goldId = 0) =>
        NGlobal.MGame.BehaviorPackage.UpdateBehavior((int)what, NIntent.With(("count", count), ("goldId", goldId)));

    private static void Ceremony(ActivityType what, int count = 1) => NGlobal.MGame.CeremonyPackage.DoCeremony((int)what, count);

    /// <summary>All red points look at their tasks anew, so they are told once a frame at most.</summary>
    private async void BroadTask()
    {
        if (m_taskMark)
            return;

        m_taskMark = true;
        await Wait.Frame();
        m_taskMark = false;
        NForestRoot.Broadcast("_taskPoint");
    }
}
