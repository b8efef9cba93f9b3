namespace Server.Tests;

public class SharedServerTests
{
    [Fact]
    public void Programs_on_one_machine_share_a_server_and_the_next_goes_on_when_the_first_ends()
    {
        string folder = Directory.CreateTempSubdirectory("server-test").FullName;
        var options = new GameServerOptions { DataFolder = folder, ContentFolder = TestServer.Content, Log = _ => { } };
        using var second = new SharedServer(options);
        int lobby;
        MessageHeaderInfo identity;
        using (var first = new SharedServer(options))
        {
            var place = first.Join();
            Assert.Equal((place, true, false), (second.Join(), first.IsOwn, second.IsOwn));
            lobby = place.Lobby;
            using var player = new TestClient(lobby);
            var login = player.Ask(Rpcs.GuestLogin, new() { Uuid = "guest" });
            identity = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
        }

        Assert.True(SpinWait.SpinUntil(() => second.IsOwn, TimeSpan.FromSeconds(10)));
        using var again = new TestClient(lobby) { Identity = identity };
        again.Ask(Rpcs.SyncHeart, new());
        second.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
