using Google.Protobuf;

namespace Server.Tests;

public sealed class FairMatchTests : IDisposable
{
    private readonly TestServer _server = new(startLevel: 10);

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Both_ends_hear_the_same_numbered_launches_and_the_one_that_goes_astray_is_told()
    {
        using var ann = Match("ann");
        using var ben = Match("ben");
        var start = Hear(ben, Pushes.FairBattleLevelStartPush);
        Assert.Equal((Id(ann), Id(ann)), (start.StartUserInfo.UserId, start.MatchUserInfo.UserId));
        Assert.Equal(start.PlayerMes[0].OwnedCardInfo[0].Blood, start.PlayerMes[1].OwnedCardInfo[0].Blood);
        ann.Ask(Rpcs.FairBattleLevelReady, new());
        ben.Ask(Rpcs.FairBattleLevelReady, new());

        Stand(ann, "A0|5|5");
        Assert.False(Launch(ann, 1));
        Stand(ben, "A0|5|5");
        Assert.False(Launch(ben, 1));
        Assert.True(Launch(ann, 1));
        Assert.Equal((1, Id(ann)), (Hear(ben, Pushes.ServerBattleMesPush).BattleMes.PlayNum, Hear(ann, Pushes.ServerBattleMesPush).BattleMes.AttckUserId));

        Stand(ann, "D0|5|4");
        Stand(ben, "D0|5|3");
        Assert.Equal("D0|5|4", Hear(ben, Pushes.GameData).Data);
        Assert.Contains(_server.Log, line => line.Contains("D0|5|4") && line.Contains("D0|5|3"));

        using var back = Join("ben");
        back.Ask(Rpcs.FairBattleLevelReady, new());
        Assert.Equal(1, Assert.Single(back.Ask(Rpcs.PlayerRequireBattleMesAgain, new() { StartPlayNum = 1 }).BattleMes).PlayNum);

        ann.Ask(Rpcs.FairBattleLevelEnd, new() { LevelEndRequest = new() { LevelClear = true }, IsGiveUp = true });
        Assert.True(Hear(ben, Pushes.FairBattleLevelEndPush).LevelEndResponse.Result);
    }

    private static long Id(TestClient client) => client.Identity.UserId;

    private static void Stand(TestClient client, string state)
    {
        client.Ask(Rpcs.GamePush, new() { Data = new() { DataType = EGameDataType.ESyncData, Data = state } });
        client.Ask(Rpcs.FairBattleLevelFattingFinished, new());
    }

    private static bool Launch(TestClient client, int number) => client.Ask(Rpcs.PlayerBattleMes, new() { BattleMes = new() { PlayNum = number, DirY = 1000 } }).Res;

    private static T Hear<T>(TestClient client, Push<T> push) where T : IMessage<T>, new()
    {
        while (true)
        {
            var (header, parts) = client.Receive()!.Value;
            if (header.Name == push.Name)
                return Wire.Decode<T>(parts[0]);
        }
    }

    private TestClient Match(string guest)
    {
        var game = Join(guest);
        game.Ask(Rpcs.MatchFairBattle, new() { PlayerActorIds = { 1, 2, 3, 4 } });
        return game;
    }

    private TestClient Join(string guest)
    {
        using var lobby = _server.LogIn(guest);
        var game = _server.Connect(Connection.Game);
        game.Identity = lobby.Identity;
        return game;
    }
}
