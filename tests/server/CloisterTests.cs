/*
 * Plays the cloister, a ladder of levels in which heroes rest after a fight, and checks what
 * midnight and Monday reset. Fight and Refusal first store the team by Choose, because
 * CloisterStart names only the level and the server takes the heroes from that team. The test
 * clock begins on a Wednesday at noon UTC, and the day counts in the tests build on that.
 */
using static Protocol.PlayerTeamIndex;
using static Protocol.RuneItemState;

namespace Server.Tests;

public sealed class CloisterTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 15);
    private readonly TestClient _player;

    public CloisterTests() => _player = _server.LogIn("player");

    /// <summary>
    /// Asks the server anew at each reading, so two readings in one assertion are two requests.
    /// </summary>
    private SyncCloisterResponse State => _player.Ask(Rpcs.SyncCloister, new());

    [Fact]
    public void Whoever_has_fought_rests_until_midnight_and_the_level_keeps_its_wounds()
    {
        Assert.Equal([RuneItemState_UnPass, RuneItemState_Lock], State.Items.Take(2).Select(item => item.State));
        // A text for the foes means a lost fight. Its first number for each foe is the share of
        // health left, which the level must keep.
        var lost = Fight(1, "1;2;", foes: "0.25,0;0.25,0;0.25,0;0.25,0;");
        Assert.All(lost.RuneItem.OwnedCardInfos, foe => Assert.Equal(0.25f, foe.OwnedCardInfoHpMp[2].Hp));
        // Hero 2 rests although the fight was lost.
        Assert.Equal(ErrorCode.CLOISTER_ACTOR_FREEZE, Refusal(1, "2;"));
        Assert.Equal(ErrorCode.CLOISTER_STATE_LOCK, Refusal(2, "3;"));

        int gold = _player.Profile.Gold;
        var won = Fight(1, "3;");
        Assert.Equal((RuneItemState_Pass, gold + 1500), (won.RuneItem.State, won.PlayerInfo.Gold));
        // Heroes 1, 2 and 3 have fought by now, and the win has opened level 2.
        Assert.Equal((RuneItemState_UnPass, 3), (State.Items[1].State, State.FreezePlayerCardIds.Count));

        Assert.Equal(CloisterErrorEnum.CloisterError_TIME_LESS, _player.Ask(Rpcs.CloisterFreezeActorBuyTime, new()).Result);
        Assert.Equal(1, _player.Ask(Rpcs.CloisterFreezeActor, new() { PlayerCardId = { 3 } }).ResetTime);
        Assert.Equal([1, 2], State.FreezePlayerCardIds.Order());

        // A day later the heroes and the count of releases are reset, but the level stays won.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal((0, 0, RuneItemState_Pass), (State.FreezePlayerCardIds.Count, State.ActorResetTime, State.Items[0].State));
    }

    [Fact]
    public void A_level_pays_again_when_somebody_new_moves_in_and_all_begins_anew_on_monday()
    {
        Fight(1, "1;");
        int diamonds = _player.Profile.Rmb;
        string before = State.Items[0].PlayerInfo.NickName;
        var reset = _player.Ask(Rpcs.ResetCloisterMessage, new() { Layer = 1 });
        Assert.Equal((RuneItemState_UnPass, 1, diamonds - 30), (reset.Item.State, reset.Item.ResetTime, reset.PlayerInfo.Rmb));
        Assert.NotEqual(before, reset.Item.PlayerInfo.NickName);
        Fight(1, "2;");
        // Level 1 has been won again, yet its one reset is used up.
        Assert.Equal(ErrorCode.CLOISTER_MAX_RESET_TIME, _player.Refusal(Rpcs.ResetCloisterMessage, new() { Layer = 1 }));

        Choose("3;");
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.CloisterMopUp, new() { Ranking = 2 }));

        // Wednesday noon plus five days is Monday noon. The ladder is new, while the list of
        // levels once passed stays.
        _server.Clock.Pass(TimeSpan.FromDays(5));
        Assert.Equal((RuneItemState_UnPass, 0), (State.Items[0].State, State.Items[0].ResetTime));
        Assert.Equal([1], State.CloisterLevelPassed);
    }

    [Fact]
    public void A_battle_that_ends_on_monday_still_pays_on_the_ladder_of_the_last_week()
    {
        // Four and a half days lead to Monday 0:00, so the fight starts at 23:59:50 on Sunday and
        // ends 30 seconds later, at 0:00:20.
        _server.Clock.Pass(TimeSpan.FromDays(4.5) - TimeSpan.FromSeconds(10));
        // The gold is read before the fight, since arguments are evaluated from left to right.
        Assert.Equal(_player.Profile.Gold + 1500, Fight(1, "1;").PlayerInfo.Gold);
        Assert.Equal((RuneItemState_UnPass, 0), (State.Items[0].State, State.FreezePlayerCardIds.Count));
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private void Choose(string heroes) => _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeam_Cloister, PlayerCardIds = heroes });

    private ErrorCode Refusal(int level, string heroes)
    {
        Choose(heroes);
        return _player.Refusal(Rpcs.CloisterStart, new() { Ranking = level });
    }

    /// <summary>
    /// Without foes the fight is won. Half a minute passes between start and end, so that the
    /// battle takes time on the server's clock.
    /// </summary>
    private CloisterClearResponse Fight(int level, string heroes, string? foes = null)
    {
        Choose(heroes);
        _player.Ask(Rpcs.CloisterStart, new() { Ranking = level });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.CloisterClear, new() { Result = foes == null, Enemyhpmp = foes ?? "" });
    }
}
