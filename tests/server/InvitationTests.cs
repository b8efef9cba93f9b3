/*
 * Follows an invitation from the guest who names a host to the gift the host takes for it. The
 * steps build on each other: the guest has to name the host before growing, and only a guest who
 * has grown lets the host claim. Names builds the request for a pair of clients, and the local
 * Refusal sends it where a refusal is expected.
 */
namespace Server.Tests;

public sealed class InvitationTests : IDisposable
{
    private readonly TestServer _server = new();
    private readonly TestClient _host;

    public InvitationTests() => _host = _server.LogIn("host");

    [Fact]
    public void Newcomers_name_a_host_once_and_each_brings_the_host_closer_to_a_gift()
    {
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _host.Refusal(Rpcs.GetInvitation, new() { SysInvitationId = 1 }));
        Assert.Equal(ErrorCode.FRIEND_NOT_EXIST, Refusal(_host, _host));

        using var guest = _server.LogIn("guest");
        Assert.True(guest.Ask(Rpcs.OpenInvitationPage, new()).AsksForHost);
        guest.Ask(Rpcs.SaveInvitation, Names(guest, _host));
        Assert.False(guest.Ask(Rpcs.OpenInvitationPage, new()).AsksForHost);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refusal(guest, _host));
        // The host cannot name the very guest who has just named him.
        Assert.Equal((ErrorCode)9010, Refusal(_host, guest));

        using var late = _server.LogIn("late");
        // This newcomer has named nobody yet, so it is the seven days that close the way.
        _server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refusal(late, _host));

        // Only who plays counts.
        Assert.Empty(_host.Ask(Rpcs.OpenInvitationPage, new()).InvitationInfo.SuccessInvitedFbIds);
        _server.Look(world =>
        {
            var grown = world.Players.Find(guest.Profile.UserId)!;
            // One point short of the mark: if EXP were 100, the guest would have 99, and the win
            // below carries him over it.
            grown.Experience = world.Rules.PlayerLevels[5].Number("EXP") - 1;
            world.Players.Save(grown);
        });
        guest.Win(300101);
        Assert.Single(_host.Ask(Rpcs.OpenInvitationPage, new()).InvitationInfo.SuccessInvitedFbIds);
        Assert.True(_host.Ask(Rpcs.GetInvitation, new() { SysInvitationId = 1 }).CommonRes.PlayerInfo.Rmb > _host.Profile.Rmb);
        // The same gift is refused with the same code before it is earned and after it is taken.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _host.Refusal(Rpcs.GetInvitation, new() { SysInvitationId = 1 }));
    }

    public void Dispose()
    {
        _host.Dispose();
        _server.Dispose();
    }

    private static SaveInvitationRequest Names(TestClient who, TestClient host) =>
        new() { Invitee = who.Profile.UserId.ToString(), InviteeFrom = host.Profile.UserId.ToString() };

    private static ErrorCode Refusal(TestClient who, TestClient host) => who.Refusal(Rpcs.SaveInvitation, Names(who, host));
}
