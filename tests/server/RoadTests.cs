/*
 * Plays the road of successive battles through one logged-in client and checks what the server
 * carries from one battle to the next: wounds on both sides, chests, the daily reset and sweeps.
 * The test framework builds a new instance for each test, so no test sees another's server or
 * player. Fight runs a battle from start to reported end, and tests that need something to happen
 * in between send the two requests themselves. Time is the server's own clock, which moves when a
 * test passes time on it.
 */
using static Protocol.PlayerTeamIndex;

namespace Server.Tests;

public sealed class RoadTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 12);
    private readonly TestClient _player;

    public RoadTests() => _player = _server.LogIn("player");

    [Fact]
    public void The_road_keeps_wounds_opens_each_chest_once_and_begins_anew_once_a_day()
    {
        // A pair holds the hit points left, as a share, before the comma: "0.5,1" comes back as Hp
        // 0.5. The win moves CurrentItem from 1 to 2.
        var won = Fight(won: true, "0.5,1;0.5,0;0.5,0;0.5,0;", "0,0;0,0;0,0;0,0;");
        Assert.Equal((2, false, 0.5f), (won.Data.CurrentItem, won.Data.GetReward, won.OwnedCardInfo[0].OwnedCardInfoHpMp[1].Hp));
        Assert.Equal(1, won.PlayerInfo.GodRoadMaxLayers);
        int gold = _player.Profile.Gold + won.Data.RewardGoldNums[0];
        // The expected sum is fixed before the loop, so the second request must be answered too,
        // but add no gold.
        for (int time = 0; time < 2; time++)
            Assert.Equal(gold, _player.Ask(Rpcs.GodRoadBoxReward, new()).Rewards.PlayerInfo.Gold);

        var lost = Fight(won: false, "0,0;0,0;0,0;0,0;", "0.25,0;0.25,0;0.25,0;0.25,0;");
        Assert.All(lost.Data.PlayerCards, foe => Assert.Equal(0.25f, foe.OwnedCardInfoHpMp[1].Hp));
        Assert.Equal(0.25f, Assert.Single(lost.Data.EnemyShenShouInfo.HpRate).HpRate);
        // The loss reported 0 hit points for all four heroes, so a team of card 1 alone has nobody
        // who can fight.
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeam_GodRoad, PlayerCardIds = "1;" });
        Assert.Equal(ErrorCode.TEAM_ACTOR_NULL, _player.Refusal(Rpcs.GodRoadStart, new()));

        // The var pattern matches whatever comes back and only names the answer, so that two of
        // its fields fit into one comparison. No reset is left afterwards, hence the refusal that
        // follows.
        Assert.Equal((1, 0), _player.Ask(Rpcs.GodRoad, new() { Isreset = true }) is var anew ? (anew.CurrentItem, anew.RemainResetCount) : default);
        Assert.Equal(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, _player.Refusal(Rpcs.GodRoad, new() { Isreset = true }));
        // The sweep reaches as far as the highest stop won, which outlives the reset: that is 1
        // here, so 2 is refused and 1 leads on to stop 2.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.GodRoadMopUp, new() { MopUpToIndex = 2 }));
        Assert.Equal(2, _player.Ask(Rpcs.GodRoadMopUp, new() { MopUpToIndex = 1 }).Godroad.CurrentItem);
    }

    [Fact]
    public void A_road_that_nobody_has_fought_on_costs_no_reset() =>
        Assert.Equal(1, _player.Ask(Rpcs.GodRoad, new() { Isreset = true }).RemainResetCount);

    [Fact]
    public void Who_begins_anew_gets_what_was_left_in_chests()
    {
        // The gold is read before the battle, as the left operand comes first. The chest stays
        // shut, so the reset itself has to pay its gold.
        int gold = _player.Profile.Gold + Fight(won: true, "1,0;1,0;1,0;1,0;", "0,0;0,0;0,0;0,0;").Data.RewardGoldNums[0];
        Assert.Equal(gold, _player.Ask(Rpcs.GodRoad, new() { Isreset = true }).Rewards.PlayerInfo.Gold);
    }

    [Fact]
    public void A_battle_that_was_left_for_a_sweep_leads_nobody_beyond_the_end_of_the_road()
    {
        const int Last = 9;
        // The highest stop is written straight into the world, since a sweep to stop 9 would
        // otherwise need the battles before it to be won.
        _server.Look(static world =>
        {
            var player = world.Players.Find("player")!;
            player.HighestStop = Last;
            world.Players.Save(player);
        });
        // The battle must be open before the sweep passes it by; its late end is what has to be
        // refused.
        _player.Ask(Rpcs.GodRoadStart, new());
        _player.Ask(Rpcs.GodRoadMopUp, new() { MopUpToIndex = Last });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.GodRoadEnd, new() { LevelClear = true, UserActorHpMp = "1,0;1,0;1,0;1,0;" }));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_battle_that_lasts_past_midnight_leaves_the_new_day_untouched(bool won)
    {
        Assert.True(_player.Ask(Rpcs.GodRoadStart, new()).Result);
        // The clock starts at noon, so thirteen hours lead to one o'clock on the next day.
        _server.Clock.Pass(TimeSpan.FromHours(13));
        // Asking for the road first makes the late end meet the road of the new day, which must
        // stay at stop 1 with everybody at full hit points.
        _player.Ask(Rpcs.GodRoad, new());
        var end = _player.Ask(Rpcs.GodRoadEnd, new() { LevelClear = won, UserActorHpMp = won ? "0.5,0;0.5,0;0.5,0;0.5,0;" : "0,0;0,0;0,0;0,0;", EnemyHpMp = "0.25,0;" });
        Assert.Equal(1, end.Data.CurrentItem);
        Assert.All(end.OwnedCardInfo, static hero => Assert.Equal(1, hero.OwnedCardInfoHpMp[1].Hp));
        Assert.All(end.Data.PlayerCards, static foe => Assert.Equal(1, foe.OwnedCardInfoHpMp[1].Hp));
        // It was won all the same.
        if (won)
            Assert.Equal(2, _player.Ask(Rpcs.GodRoadMopUp, new() { MopUpToIndex = 1 }).Godroad.CurrentItem);
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private GodRoadEndResponse Fight(bool won, string heroes, string foes)
    {
        Assert.True(_player.Ask(Rpcs.GodRoadStart, new()).Result);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.GodRoadEnd, new() { LevelClear = won, UserActorHpMp = heroes, EnemyHpMp = foes });
    }
}
