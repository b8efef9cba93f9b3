/*
 * Runs an NRpcNetwork against a scripted Peer on the loopback address. A test sets what the peer
 * answers and asks once; then Until and Pass drive the connection through Update, which supplies
 * its clock. Reply codes and push names land in _heard in order of arrival, and the assertions
 * compare that list.
 */
namespace Client.Tests.Net;

public sealed class PolledConnectionTests : IDisposable
{
    private readonly Peer _peer = new();
    private readonly NRpcNetwork _net;
    private readonly List<string> _heard = [];

    public PolledConnectionTests()
    {
        _net = new("127.0.0.1", _peer.Port);
        _net.InitPushCallBack((name, _) => _heard.Add(name));
        _net.UpdateUserInfo(new() { UserId = 1001 });
    }

    public void Dispose()
    {
        _net.Close(setStop: true);
        _peer.Dispose();
        // After a time-out the other address would be tried.
        NGameConfig.GFHost = 0;
    }

    [Fact]
    public void An_interrupted_request_is_sent_again_as_a_whole()
    {
        var requests = new List<(long User, int Length)>();
        _peer.Answer = (request, messages) =>
        {
            requests.Add((request.UserInfo.UserId, messages[0].Length));
            if (requests.Count > 1)
                return Envelope.Reply(request, 0, new SyncHeartResponse());

            _peer.Cut();
            return null;
        };

        Ask(new byte[300_000], 60);
        Until(() => _heard.Count == 2);
        // The cut is announced first, and the request's callback then runs once with code 0,
        // although the peer saw the request twice.
        Assert.Equal([NManagerNet.ClosePush, "0"], _heard);
        Assert.Equal([(1001, 300_000), (1001, 300_000)], requests);
    }

    [Fact]
    public void After_a_time_out_it_rests_until_it_is_told_to_go_on()
    {
        _peer.Answer = (request, _) => _peer.Names.Count == 1 ? null : Envelope.Reply(request, 0, new SyncHeartResponse());
        Ask([], 1);
        // A busy machine may take longer to send it than the second that it has.
        Until(() => _peer.Names.Count == 1, step: 0);
        Until(() => _heard.Count == 2);
        Assert.Equal([$"{NRpcNetwork.TimedOut}", NManagerNet.ClosePush], _heard);
        Pass(5);
        Assert.Single(_peer.Names);

        _net.RenewRpc();
        // It connects again after half a second. The answer may take longer than what is left of its second.
        Pass(0.6);
        Until(() => _heard.Count == 3, step: 0);
        Assert.Equal("0", _heard[2]);
    }

    private void Ask(byte[] message, double time) => _net.RequestRpc("SyncHeart", time, (error, _) => _heard.Add($"{error}"), false, [message]);

    private void Pass(double seconds)
    {
        // Hands over simulated time in slices of 0.05, so 0.6 takes about twelve updates and no
        // sleeping.
        for (double left = seconds; left > 0; left -= 0.05)
            _net.Update(0.05);
    }

    /// <summary>
    /// Two clocks run here: the limit of 20,000 ms is real time, while each poll adds step to the
    /// connection's own. With step 0 data still moves, but no time-out comes nearer.
    /// </summary>
    private void Until(Func<bool> reached, double step = 0.01) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _net.Update(step);
        return reached();
    }, 20_000));
}
