/*
 * Sends a team of heroes on timed expeditions and follows the state of a place from READY through
 * JUNGLING and NOT_REWARDED back to READY. A team has to be saved before a place can be started,
 * and the clock has to reach the end time before the reward can be taken. Both tests share this
 * order through Team, which builds the request for a team, and State, which asks the server
 * afresh.
 */
namespace Server.Tests;

public sealed class ExpeditionTests : IDisposable
{
    /// <summary>
    /// At level 17 the Bridge is open, while the Quarry and the Pasture are not.
    /// </summary>
    private const int Bridge = 1, Quarry = 2, Pasture = 3;
    private const int Ore = 1300001;

    private readonly TestServer _server = new(startLevel: 17);
    private readonly TestClient _player;

    public ExpeditionTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Four_heroes_go_and_bring_something_back_when_their_time_is_over()
    {
        var go = new StartJunglingRequest { JunglingId = Bridge };
        // No heroes have been put into the team yet, so there is nobody to send.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.StartJungling, go));
        _player.Ask(Rpcs.UpdatePlayerTeamList, Team(PlayerTeamIndex.PlayerTeam_Auto_Jungling_1, "1;2;3;4;"));
        var gone = _player.Ask(Rpcs.StartJungling, go);

        // They can neither be called back nor sent elsewhere.
        _player.Ask(Rpcs.UpdatePlayerTeamList, Team(PlayerTeamIndex.PlayerTeam_Auto_Jungling_1, ""));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UpdatePlayerTeamList, Team(PlayerTeamIndex.PlayerTeam_Auto_Jungling_2, "1;2;3;4;")));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.StartJungling, go));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RewardJunglingAward, new() { JunglingId = Bridge }));
        Assert.Equal(JunglingStatus.JUNGLING, State(Bridge).JunglingStatus);

        // Passes exactly the announced duration: the expedition counts as over at its end second.
        // The team is still "1;2;3;4;", so emptying it on the way had no effect.
        _server.Clock.Pass(TimeSpan.FromSeconds(gone.JunglingEndTime - gone.JunglingStartTime));
        Assert.Equal((JunglingStatus.NOT_REWARDED, "1;2;3;4;"), (State(Bridge).JunglingStatus, State(Bridge).PlayerTeamResponse.PlayerCardIds));
        var brought = _player.Ask(Rpcs.RewardJunglingAward, new() { JunglingId = Bridge });
        Assert.True(brought.Res.OwnedStuffInfo.Single(stack => stack.ItemId == Ore).Count > 50);
        // Taking the reward frees the place, and so a second claim finds nothing to take.
        Assert.Equal(JunglingStatus.READY, State(Bridge).JunglingStatus);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RewardJunglingAward, new() { JunglingId = Bridge }));
    }

    [Fact]
    public void Far_places_wait_for_higher_levels()
    {
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, _player.Refusal(Rpcs.UpdatePlayerTeamList, Team(PlayerTeamIndex.PlayerTeam_Auto_Jungling_3, "1;2;3;4;")));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.StartJungling, new() { JunglingId = Pasture }));
        Assert.Equal(JunglingStatus.NOT_READY, State(Quarry).JunglingStatus);
    }

    private static UpdatePlayerTeamListRequest Team(PlayerTeamIndex index, string heroes) =>
        new() { PlayerTeamList = { new UpdatePlayerTeamRequest { TeamId = (int)index, PlayerCardIds = heroes } } };

    private JunglingTeamResponse State(int place) =>
        _player.Ask(Rpcs.SyncJunglingPlayerTeam, new()).JunglingTeamResponse.Single(team => team.JunglingId == place);
}
