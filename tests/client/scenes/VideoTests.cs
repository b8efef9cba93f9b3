/*
 * Checks that the lobby's video button stays hidden until enough time has passed since the last
 * video, and that a click then reaches the video service.
 */
using Client.Tests.Net;

namespace Client.Tests;

public sealed class VideoTests
{
    [Fact]
    public void A_video_is_offered_when_the_pause_after_the_last_one_is_over()
    {
        GameData.Load();
        using var home = new HomeServer();
        using var scripts = new GameScripts(home);
        home.LogIn();
        var lobby = home.OpenLobby();
        var button = lobby.Node.Descendant("video")!;
        int shown = 0;
        NShowRewardedVideo.Service = _ => shown++;
        try
        {
            var game = NGlobal.MGame;
            // Server time is in seconds, the stored time in milliseconds. Starting 290 seconds
            // back, the button is still hidden at about 295 and shown at about 305.
            game.LastLookADTime = (game.ServerTime() - 290) * 1000L;
            lobby.SetADLastTimeRunning();
            home.Line.Pass(5);
            Assert.False(button.ActiveSelf);
            home.Line.Pass(10);
            Assert.True(button.ActiveSelf);
            button.Send("OnClick");
            Assert.Equal(1, shown);
        }
        finally
        {
            // The service is static and would otherwise outlive this test.
            NShowRewardedVideo.Service = null;
        }
    }
}
