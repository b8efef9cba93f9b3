/*
 * Plays matches between two clients through the server, which pairs them, passes on launches and
 * decides the end. Match joins a guest and asks for an opponent, so the order of the Match calls
 * decides who waits and who is paired. After both are ready, each end reports its state with
 * Stand, and the server goes on or gives a victory where the reports agree. Hear reads a client's
 * pushes until the wanted one comes, and time limits are reached by moving the server's clock.
 */
using Google.Protobuf;

namespace Server.Tests;

public sealed class FairMatchTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 10);

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Both_ends_hear_the_same_numbered_launches_and_win_by_what_both_say()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        var start = Hear(ben, Pushes.FairBattleLevelStartPush);
        // Ann waited first, so she begins; to Ben she is also the opponent, which is why both ids
        // are hers.
        Assert.Equal((Id(ann), Id(ann)), (start.StartUserInfo.UserId, start.MatchUserInfo.UserId));
        Assert.Equal(start.PlayerMes[0].OwnedCardInfo[0].Blood, start.PlayerMes[1].OwnedCardInfo[0].Blood);
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        ben.Ask(Rpcs.FairBattleLevelReady, new());

        // A launch needs the same state from both ends. Ann alone is not enough, and once Ben has
        // reported, his own launch is turned down because the turn is Ann's.
        Stand(ann, "1|A0|5|5");
        Assert.False(Launch(ann, 1));
        Stand(ben, "1|A0|5|5");
        Assert.False(Launch(ben, 1));
        Assert.True(Launch(ann, 1));
        Assert.Equal((1, Id(ann)), (Hear(ben, Pushes.ServerBattleMesPush).BattleMes.PlayNum, Hear(ann, Pushes.ServerBattleMesPush).BattleMes.AttckUserId));

        // Joining again as the same guest, Ben can ask for the launches from number 1 on and gets
        // the one he may have missed.
        using var back = _server.JoinGame("ben");
        back.Ask(Rpcs.FairBattleLevelReady, new());
        Assert.Equal(1, Assert.Single(back.Ask(Rpcs.PlayerRequireBattleMesAgain, new() { StartPlayNum = 1 }).BattleMes).PlayNum);

        // One report does not end the match, as the check through Ben shows. It ends when Ben's
        // defeat agrees with Ann's victory.
        End(ann, won: true);
        Assert.True(ben.Ask(Rpcs.CheckPlayerFairBattleExist, new()).IsExist);
        End(ben, won: false);
        Assert.True(Hear(ann, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
    }

    /// <summary>
    /// Ben either reports another state than Ann, or declares the end, won or lost, while Ann has
    /// merely reported a state. Each of these leaves the match without a winner.
    /// </summary>
    [Theory]
    [InlineData("1|D0|9|9", null), InlineData(null, true), InlineData(null, false)]
    public void Nobody_wins_where_the_ends_differ(string? state, bool? won)
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        ben.Ask(Rpcs.FairBattleLevelReady, new());
        Stand(ann, "1|A0|5|5");
        if (state != null)
            Stand(ben, state);
        else
            End(ben, won!.Value);

        foreach (var player in new[] { ann, ben })
        {
            var end = Hear(player, Pushes.FairBattleLevelEndPush);
            Assert.Equal((0, false), (end.Result, end.LevelEndResponse.Result));
        }
    }

    [Fact]
    public void Who_starts_the_game_anew_waits_for_no_match_any_more()
    {
        using var before = Match("ann");
        // Logging in again has to remove Ann's earlier request. Otherwise Ben would be paired with
        // her and Cleo would find nobody waiting.
        using var ann = _server.LogIn("ann");
        using var ben = Match("ben");
        using var cleo = Match("cleo");
        Assert.Equal(Id(ben), Hear(cleo, Pushes.FairBattleLevelStartPush).MatchUserInfo.UserId);
    }

    [Fact]
    public void Whoever_keeps_the_other_waiting_has_given_up()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        // Ben has not said that he is ready, so after 70 seconds the match goes to Ann.
        _server.Clock.Pass(TimeSpan.FromSeconds(70));
        Assert.True(Hear(ann, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
        Assert.False(Hear(ben, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
    }

    [Fact]
    public void From_an_address_that_never_begins_its_matches_nobody_gets_between_two_others()
    {
        const string crowd = "127.0.0.2";
        using var first = Match("first", crowd);
        using var ann = Match("ann");
        using var second = Match("second", crowd);
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        _server.Clock.Pass(TimeSpan.FromSeconds(70));
        Assert.True(Hear(ann, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);

        // The second guest from the crowd's address has been waiting longer, but that address has
        // just missed a match. Ann is therefore not paired with that guest and is still free when
        // Ben comes.
        ann.Ask(Rpcs.MatchFairBattle, Team);
        using var ben = Match("ben");
        Assert.Equal(Id(ann), Hear(ben, Pushes.FairBattleLevelStartPush).MatchUserInfo.UserId);
        Assert.Equal(OwnError.MissedMatch, first.Refusal(Rpcs.MatchFairBattle, Team));

        // Who waits there already is met once that is over.
        using var cleo = Match("cleo");
        // After five minutes the address is met again, and Cleo and the second guest are paired
        // without either of them asking anew.
        _server.Clock.Pass(TimeSpan.FromMinutes(5));
        Assert.Equal(Id(second), Hear(cleo, Pushes.FairBattleLevelStartPush).MatchUserInfo.UserId);
    }

    /// <summary>
    /// Three given-up matches lead to a refusal if the rival was a stranger from another address.
    /// They do not if the rival is a companion player or shares the address; (ErrorCode)0 means
    /// that nothing was refused.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.3", false, OwnError.MissedMatch), InlineData("127.0.0.3", true, (ErrorCode)0), InlineData("127.0.0.2", false, (ErrorCode)0)]
    public void Whoever_gives_up_at_once_again_and_again_keeps_no_stranger_from_another_opponent(string rival, bool isCompanion, ErrorCode refusal)
    {
        using var stranger = _server.JoinGame("stranger", "127.0.0.2");
        using var ann = _server.JoinGame("ann", rival);
        if (isCompanion)
            _server.Look(world => world.CompanionPlayers.Add(Id(ann)));
        for (int match = 0; match < 3; match++)
        {
            stranger.Ask(Rpcs.MatchFairBattle, Team);
            ann.Ask(Rpcs.MatchFairBattle, Team);
            stranger.Ask(Rpcs.FairBattleLevelEnd, new() { LevelEndRequest = new(), IsGiveUp = true });
        }

        Assert.Equal(refusal, stranger.Refusal(Rpcs.MatchFairBattle, Team));
    }

    [Fact]
    public void A_stranger_who_disagrees_with_everybody_keeps_two_others_neither_from_meeting_nor_from_their_pay()
    {
        using var stranger = _server.JoinGame("stranger", "127.0.0.2");
        using var ann = _server.JoinGame("ann");
        using var ben = _server.JoinGame("ben", "127.0.0.3");
        // Spoils one match with each of the two others by reporting 9|9 against their 5|5, so both
        // end with Result 0.
        foreach (var honest in new[] { ann, ben })
        {
            stranger.Ask(Rpcs.MatchFairBattle, Team);
            honest.Ask(Rpcs.MatchFairBattle, Team);
            stranger.Ask(Rpcs.FairBattleLevelReady, new());
            honest.Ask(Rpcs.FairBattleLevelReady, new());
            Stand(stranger, "1|A0|9|9");
            Stand(honest, "1|A0|5|5");
            Assert.Equal(0, Hear(honest, Pushes.FairBattleLevelEndPush).Result);
        }

        // The stranger asks first and would be the nearest opponent for Ann. That Ben meets Ann
        // shows that the stranger was passed over, and the count of 0 that the spoiled match did
        // not use up one of Ben's.
        foreach (var player in new[] { stranger, ann, ben })
            player.Ask(Rpcs.MatchFairBattle, Team);
        Assert.Equal(Id(ann), Hear(ben, Pushes.FairBattleLevelStartPush).MatchUserInfo.UserId);
        Assert.Equal(0, ben.Ask(Rpcs.CommonUserData, new()).FairBattaleMes.FairBattaleUseCount);
    }

    [Fact]
    public void Whoever_has_more_health_left_wins_as_soon_as_the_time_is_over()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        Begin(ann, ben);
        // Both ends reported 5 for Ann and 7 for Ben, so Ben wins once 241 seconds are over.
        _server.Clock.Pass(TimeSpan.FromSeconds(241));
        Assert.False(Hear(ann, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
        Assert.True(Hear(ben, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
    }

    [Fact]
    public void The_launch_that_is_under_way_when_the_time_ends_is_the_last()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        Begin(ann, ben);
        // The server launches for whoever has let the turn run out.
        _server.Clock.Pass(TimeSpan.FromSeconds(239));
        Hear(ben, Pushes.ServerBattleMesPush);
        // Brings the sum to 241 seconds while the launch is still under way. The match waits for
        // both reports on it.
        _server.Clock.Pass(TimeSpan.FromSeconds(2));
        Stand(ann, "2|D0|5|7");
        Stand(ben, "2|D0|5|7");
        // Reads the next message directly, not through Hear, which would skip another launch and
        // hide it.
        Assert.Equal(Pushes.FairBattleLevelEndPush.Name, ben.Receive()!.Value.Header.Name);
    }

    [Fact]
    public void Whoever_stays_hears_that_the_other_is_gone_and_wins_in_the_end()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        Begin(ann, ben);
        ben.Dispose();
        Assert.Equal(Id(ben), Hear(ann, Pushes.ClientCloseConnectData).UserId);
        // Well before the match's time is over, Ann wins although Ben had more health left: his
        // absence decides.
        _server.Clock.Pass(TimeSpan.FromSeconds(95));
        Assert.True(Hear(ann, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
    }

    private static MatchFairBattleRequest Team => new() { PlayerActorIds = { 1, 2, 3, 4 } };

    private static long Id(TestClient client) => client.Identity.UserId;

    /// <summary>Both have loaded the match, and the first turn is open.</summary>
    private static void Begin(TestClient ann, TestClient ben)
    {
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        ben.Ask(Rpcs.FairBattleLevelReady, new());
        Stand(ann, "1|A0|5|7");
        Stand(ben, "1|A0|5|7");
    }

    /// <summary>
    /// The state has to be sent before the turn is reported as finished, since the second request
    /// carries no data of its own.
    /// </summary>
    private static void Stand(TestClient client, string state)
    {
        client.Ask(Rpcs.GamePush, new() { Data = new() { DataType = EGameDataType.ESyncData, Data = state } });
        client.Ask(Rpcs.FairBattleLevelFattingFinished, new());
    }

    private static void End(TestClient client, bool won) => client.Ask(Rpcs.FairBattleLevelEnd, new() { LevelEndRequest = new() { LevelClear = won } });

    private static bool Launch(TestClient client, int number) => client.Ask(Rpcs.PlayerBattleMes, new() { BattleMes = new() { PlayNum = number, DirY = 1000 } }).Res;

    /// <summary>
    /// Throws away each push that comes before the wanted one. Those are lost to later calls, so a
    /// test must listen in the order in which the server sends.
    /// </summary>
    private static T Hear<T>(TestClient client, Push<T> push) where T : IMessage<T>, new()
    {
        while (true)
        {
            var (header, parts) = client.Receive()!.Value;
            if (header.Name == push.Name)
                return Wire.Decode<T>(parts[0]);
        }
    }

    /// <summary>
    /// The address tells guests of different origin apart for the pairing rules. The caller owns
    /// the client and disposes it.
    /// </summary>
    private TestClient Match(string guest, string from = "127.0.0.1")
    {
        var game = _server.JoinGame(guest, from);
        game.Ask(Rpcs.MatchFairBattle, Team);
        return game;
    }
}
