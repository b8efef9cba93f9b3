using Client.Tests.Net;

namespace Client.Tests.Features;

/// <summary>Videos that bring a reward, on a device that has some.</summary>
public sealed class RewardedVideoTests : IDisposable
{
    private const int Most = 3;

    private readonly Line _line = new();

    /// <summary>Has the panels and asks the server for nothing.</summary>
    private sealed class QuietLobby : NContainerLobby
    {
        protected override void Start()
        {
        }
    }

    private static NManagerGame Game => NGlobal.MGame;

    public void Dispose()
    {
        // The service is static and would otherwise stay in place for the tests that follow.
        NShowRewardedVideo.Service = null;
        _line.Dispose();
    }

    /// <summary>
    /// The needed pause lies between 290 and 310 seconds. The third case has waited long enough but
    /// has used up all its views.
    /// </summary>
    [Theory]
    [InlineData(290, 1, false)]
    [InlineData(310, 1, true)]
    [InlineData(310, Most, false)]
    public void A_video_is_offered_after_a_pause_and_pays_once_its_reward_was_seen(int secondsAgo, int watched, bool offered)
    {
        NGlobal.FunctionList = new();
        Game.syncHeart = new() { CurrentTime = 1_700_000_000 };
        Game.playerInfo = new() { UserId = 1, Rmb = 5 };
        // The server's clock counts seconds, the time of the last video milliseconds.
        long last = (Game.ServerTime() - secondsAgo) * 1000L;
        _line.Peer.Answer = (request, _) => request.Name switch
        {
            "AdInfo" => Envelope.Reply(request, 0, new AdInfoResponse { LastLookAdTime = last, HasLookCount = watched, TotalCanLookCount = Most }),
            "ReciveAdReward" => Envelope.Reply(request, 0,
                new ReciveAdRewardResponse { BoxItems = { new CommonReward { Type = 1, Count = 30 } }, PlayerInfo = new() { UserId = 1, Rmb = 35 } }),
            _ => null,
        };

        bool? open = null;
        Game.UpdateADInfoRequst(answer => open = answer);
        _line.Until(() => open != null);
        Assert.Equal((true, offered), (open, Game.IsActiveAD));
        if (!offered)
            return;

        // Sharing the container's panel parent lets the reward panel open in this lobby.
        var lobby = _line.Container.Node.Add(new QuietLobby { _panelParent = _line.Container._panelParent });
        _line.Pass(0.1);
        NShowRewardedVideo.Service = static watchedToItsEnd => watchedToItsEnd();
        NShowRewardedVideo.Instance.Show();
        _line.Until(() => lobby.TopViewName() == "UILuaCommonReward");
        // The reply already carries 35, but the player keeps 5 until the reward panel has been
        // seen.
        Assert.Equal(5, Game.playerInfo.Rmb);

        // Runs what closing the panel would run. The view is counted and the offer ends, since the
        // pause begins again.
        lobby.CurrentViewData()!.Value<Callback>("_commonRewardCallback")!();
        Assert.Equal((35, watched + 1, false), (Game.playerInfo.Rmb, Game.HasLookCount, Game.IsActiveAD));
    }
}
