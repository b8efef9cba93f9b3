namespace Server.Tests;

public sealed class SharedServerTests : IDisposable
{
    private readonly GameServerOptions _options = new()
    {
        DataFolder = Directory.CreateTempSubdirectory("server-test").FullName, ContentFolder = TestServer.Content, Log = static _ => { },
    };

    public void Dispose() => Directory.Delete(_options.DataFolder, recursive: true);

    [Fact]
    public async Task Games_wait_for_a_server_that_stands_alone_and_it_waits_for_one_that_has_begun_without_it()
    {
        var alone = _options with { StandsAlone = true };
        using var game = new SharedServer(_options);
        for (int start = 0; start < 2; start++)
        {
            using var server = new SharedServer(alone);
            var place = server.Join();
            Assert.True(server.IsOwn);
            Assert.Equal(place, start == 0 ? game.Join() : place);
        }

        await Task.Delay(TimeSpan.FromSeconds(1));
        Assert.False(game.IsOwn);
        using var late = new SharedServer(alone);
        using (var next = new SharedServer(_options))
        {
            next.Join();
            Assert.True(next.IsOwn);
            late.Join();
            Assert.False(late.IsOwn);
        }

        Assert.True(SpinWait.SpinUntil(() => late.IsOwn, TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public void Programs_on_one_machine_share_a_server_and_the_next_goes_on_when_the_first_ends()
    {
        using var second = new SharedServer(_options);
        int lobby;
        MessageHeaderInfo identity;
        using (var first = new SharedServer(_options))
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
    }
}
