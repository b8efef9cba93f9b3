/*
 * Ends fair matches for which no push arrives by itself, and checks that the player gets out all
 * the same. The test is the battle's view too, so ShowResult tells it through _left that the match
 * has been left. End closes the match and waits for the server's answer; only then do the tests
 * let time pass.
 */
using Client.Tests.Net;
using Protocol;

namespace Client.Tests;

/// <summary>A fair match whose server answers, but pushes nothing.</summary>
public sealed class FairMatchTests : IBattleView, IDisposable
{
    private readonly Line _line = new();
    private bool _left;

    public void Dispose() => _line.Dispose();

    void IBattleView.ShowResult(LevelEndData? result) => _left = true;

    [Theory]
    [InlineData(true, 6)]
    [InlineData(false, 151)]
    public void Nobody_stays_without_word_of_the_end(bool givesUp, double seconds)
    {
        End(givesUp);
        Assert.False(_left);
        // Looks shortly before and at the limit: after 4 and 6 seconds, or after 149 and 151.
        _line.Pass(seconds - 2);
        Assert.False(_left);
        _line.Pass(2);
        Assert.True(_left);
    }

    [Fact]
    public void A_match_that_nobody_wins_is_none_of_those_that_bring_a_reward_today()
    {
        int left = NGlobal.MGame.FPVPRewardNum;
        End(givesUp: false);
        // Pushed by hand, with an empty result that names no winner.
        _line.Net.PushNetEvent(Pushes.FairBattleLevelEndPush.Name, ENetType.Game, NRpcParams.CreateRpcParams(new FairBattleLevelEndPush { LevelEndResponse = new() }));
        Assert.Equal((left, true), (NGlobal.MGame.FPVPRewardNum, _left));
    }

    private void End(bool givesUp)
    {
        GameData.Load();
        _line.Peer.Answer = static (request, _) => Envelope.Reply(request, 0, new FairBattleLevelEndResponse());
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_Fair_PVP;
        var field = BattleWorld.Open(new Node("field"), this);
        field.Begin(record);
        if (givesUp)
            field.QuitLevelNow(EBattleRes.EBR_Lose);
        else
            field.EndLevelNow();
        // The request must have gone out and been answered, or the time that follows would count
        // from too early.
        _line.Until(() => _line.Peer.Names.Contains(Rpcs.FairBattleLevelEnd.Name) && _line.Net.NetMessageList[(int)ENetType.Game].Count == 0);
    }
}
