/*
 * Sends a companion to a room that nobody is in and checks that it still waits 40 seconds after
 * signing in but has given up after 70.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class CompanionTests
{
    [Fact]
    public void Who_finds_nobody_left_in_the_room_goes_again()
    {
        using var home = new HomeServer(startLevel: 20);
        GameData.Load();
        var companion = new Node("companion").Add(new Companion { Guest = "helper", Room = "versus-gone" });
        home.Line.Live(() => NGlobal.MGame.IsSignedIn && home.Line.Notice.Length > 0);
        home.Line.Pass(40);
        Assert.False(companion.HasEnded);
        home.Line.Pass(30);
        Assert.True(companion.HasEnded);
    }
}
