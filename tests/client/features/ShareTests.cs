/*
 * Checks the weekly gift for sharing with friends: the event appears only once a friends service
 * is present, pays diamonds and is then marked as gained. The service is swapped through a static
 * property, while the local server supplies the events and the reward.
 */
using Client.Tests.Net;
using Client.Tests.Platform;

namespace Client.Tests.Features;

public sealed class ShareTests : IDisposable
{
    private const int Share = 11;

    private readonly HomeServer _home = new();

    public void Dispose()
    {
        // The service is static, so the one without friends is put back for later tests.
        NFacebook.Service = new NoFacebook();
        _home.Dispose();
    }

    [Fact]
    public void Who_tells_friends_gets_a_gift_once_a_week_and_only_where_there_are_any_to_tell()
    {
        _home.LogIn();
        _home.Load();
        var events = NGlobal.MGame.ActivityPackage;
        _home.Do(done => NRequest.RequestSyncEvent(() => done()));
        Assert.False(IsOn());
        NFacebook.Service = new Friends();
        // The new service alone isn't enough for the check below; it is initialised first.
        NFacebook.FBInit();
        Assert.True(IsOn());

        int diamonds = NGlobal.MGame.playerInfo.Rmb;
        _home.Do(done => events.ShareOnFacebook(() => done()));
        Assert.Equal(diamonds + events.GetFacebookRewardsList()[0].AwardCount, NGlobal.MGame.playerInfo.Rmb);
        // Asks for the events again, so that the gained mark comes from the server's answer.
        _home.Do(done => NRequest.RequestSyncEvent(() => done()));
        Assert.True(events.GetAllPlayerEvent().Find(static entry => entry.syncFacebookShareActivityResponse != null)!.syncFacebookShareActivityResponse!.IsGainThisWeek);

        // Scripts say whether something waits.
        events.IsSharedThisWeek = true;
        Assert.True(events.GetSeverEventPoint(Share, id: 0));

        bool IsOn() => events.GetAllPlayerEvent().Exists(static entry => entry.syncFacebookShareActivityResponse != null);
    }
}
