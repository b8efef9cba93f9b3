/*
 * Follows the task list from the lobby down to the local server: rewards being shown and
 * collected, progress counted on both sides, and the point in the menu that marks something to
 * collect. The constructor logs in and opens the lobby, since the views and the global task
 * manager are read from there. Tests act through requests or local reports and let time pass
 * before they look at the screen.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

/// <summary>The demo's tasks, with the lobby around them and the local server behind it.</summary>
public sealed class TaskListTests : IDisposable
{
    private const int BeHere = 1, WinThree = 4, GainLevels = 6, TurnWheel = 7;
    private const int GingerBeer = 230001, FirstLevel = 300101;

    private readonly HomeServer _home = new();
    private readonly NContainerLobby _lobby;

    private static NManagerTask Tasks => NGlobal.MTask!;

    public TaskListTests()
    {
        GameData.Load();
        _home.LogIn();
        _lobby = _home.OpenLobby();
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_reward_is_the_players_when_he_has_seen_it_and_its_task_leaves_the_list()
    {
        _lobby.ReplaceView("UIMession");
        _home.Line.Pass(0.5);
        int gold = NGlobal.MGame.playerInfo.Gold;
        Assert.True(Point.ActiveInHierarchy);
        _lobby.Node.GetAllBelow<NMessionTableData>()[0].CellByActivityId(BeHere)!.Send("OnClick");
        _home.Line.Until(() => _lobby.TopViewName() == "UILuaCommonReward");
        // The reward is on the screen but not yet in the purse; the view's callback, called by
        // hand below, adds the 500.
        Assert.Equal(gold, NGlobal.MGame.playerInfo.Gold);

        _lobby.CurrentViewData()!.Value<Callback>("_commonRewardCallback")!();
        _home.Line.Pass(0.5);
        Assert.Equal(gold + 500, NGlobal.MGame.playerInfo.Gold);
        Assert.True(Tasks.TaskIsGetAward(BeHere));
        Assert.DoesNotContain(BeHere, Tasks.ActivityTask());
        Assert.False(Point.ActiveInHierarchy);
    }

    [Fact]
    public void The_client_counts_along_as_the_server_does()
    {
        _home.Do(done => NGlobal.MGame.LottoPackage.RequestLotto(LottoRPCType.LottoRMBFree, false, false, () => done()));
        _home.Do(done => NRequest.RequestAddExp(GingerBeer, 3, 1, _ => done()));
        _home.Do(done => _home.Line.Net.Send(Rpcs.LevelStart, new() { LevelId = FirstLevel }, _ => done()));
        _home.Pass(TimeSpan.FromSeconds(30));
        _home.Do(done => _home.Line.Net.Send(Rpcs.LevelEnd, new() { LevelId = FirstLevel, LevelClear = true, TotalCount = 3 }, _ => done()));
        // The end of the level went straight over the line and not through NRequest, so the
        // client's own count has to be reported here.
        NGlobal.MBehavior.EndLevel(FirstLevel, success: true);

        var counted = Progress();
        Assert.Equal((1, 1, true), (counted[WinThree], counted[TurnWheel], counted[GainLevels] > 0));
        NRequest.RequestSyncUserRewardsList();
        // The sync above is given no callback, so this later request serves as the wait for it
        // before progress is read again.
        _home.Do(done => NRequest.ShowMailReq(() => done()));
        Assert.Equal(counted, Progress());
    }

    [Fact]
    public void Whatever_a_task_asks_for_has_its_point_at_once()
    {
        var places = _lobby.ViewByNameSyn("UILobbyMenu")!.Node.GetAllBelow<NEventPointTask>().Find(static point => point.m_subType == (int)ActivitySubType.TARGET_ACTIVITY)!;
        Assert.False(places.m_pointSprite.Node.ActiveInHierarchy);
        // Only the client is told, so the point has to light up from the local count without a
        // server's answer.
        NGlobal.MBehavior.WeaponStarUp(1);
        _home.Line.Pass(0.1);
        Assert.True(places.m_pointSprite.Node.ActiveInHierarchy);
    }

    private Node Point => _lobby.ViewByNameSyn("UILobbyMenu")!.Node.GetAllBelow<NEventPointTask>()[0].m_pointSprite.Node;

    /// <summary>
    /// A snapshot of the whole table, so that client and server counts compare in one step. Task
    /// IDs must be unique, as a duplicate key would throw.
    /// </summary>
    private Dictionary<int, int> Progress() => NGlobal.SysActivityList.ElementList.ToDictionary(task => task.ID, task => Tasks.TaskUICompleteState(task.ID));
}
