/*
 * Plays the bird game in a lobby on a home server and checks how long a flight lasts and what it
 * pays. The constructor logs in and opens the lobby, and the test then steps time frame by frame,
 * tapping when the bird sinks below the next gap. What the panel has counted must equal the change
 * in the player's balances.
 */
using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class FlightTests : IDisposable
{
    private const float Frame = 0.04f;
    private const int Level = 300202;

    private readonly HomeServer _home = new(startLevel: 12);
    private readonly GameScripts _scripts;
    private readonly NContainerLobby _lobby;

    public FlightTests()
    {
        GameData.Load();
        _scripts = new(_home);
        _home.LogIn();
        _lobby = _home.OpenLobby();
        _home.Do(done => NRequest.LevelMopUp(Level, 10, () => done()));
    }

    public void Dispose()
    {
        _scripts.Dispose();
        _home.Dispose();
    }

    [Theory]
    [InlineData(true, 130, 119, 125)]
    [InlineData(true, 40, 40, 41)]
    [InlineData(false, 130, 0, 5)]
    public void Who_taps_in_time_flies_until_the_time_is_up_and_is_paid_for_all_that_was_collected(bool taps, double leavesAfter, double least, double most)
    {
        // Taken after the constructor's requests, so that the difference at the end is the
        // flight's alone.
        var (gold, diamonds) = (NGlobal.MGame.playerInfo.Gold, NGlobal.MGame.playerInfo.Rmb);
        _lobby.ReplaceView("UITapBirdPanel");
        _home.Line.Pass(0.5);
        var panel = _lobby.Node.GetBelow<UITapBirdPanel>()!;
        panel.Chance = new(1);
        Tap();

        double seconds = 0;
        // With 40 as the limit the loop stops at the first sum of frames that isn't below 40, so
        // 40 to 41 fits.
        for (; !panel.isEnd && seconds < leavesAfter; seconds += Frame)
        {
            if (taps && Touches.All.Count == 0 && panel.birdControl.Node.Position.Y < Gap(panel) - 0.2)
                Tap();
            _home.Line.Pass(Frame);
        }

        if (!panel.isEnd)
            panel.KeyBack();
        _home.Line.Until(() => panel.OverPanel.ActiveSelf);
        Assert.InRange(seconds, least, most);
        Assert.Equal(taps, panel.myGetGold > 200);
        Assert.InRange(panel.myGetGold, 0, NGlobal.MGame.smallgameGold);
        Assert.InRange(panel.myGetRmb, 0, NGlobal.MGame.smallgameDiamond);
        Assert.Equal((gold + panel.myGetGold, diamonds + panel.myGetRmb), (NGlobal.MGame.playerInfo.Gold, NGlobal.MGame.playerInfo.Rmb));
    }

    private static void Tap()
    {
        Touches.Press(0, new(320, 600));
        Touches.Release(0);
    }

    /// <summary>The height of the next gap.</summary>
    private static double Gap(UITapBirdPanel panel)
    {
        // Pipes up to 0.2 behind the bird still count, so it keeps to a gap until it is through.
        // Without a pipe the height is 0.
        var next = panel.Node.GetAllBelow<PipeCon>().Select(pipe => pipe.Node.Parent!.Position)
            .Where(place => place.X > panel.birdControl.Node.Position.X - 0.2 && place.Y < 100).OrderBy(place => place.X);
        return next.Select(place => place.Y).FirstOrDefault();
    }
}
