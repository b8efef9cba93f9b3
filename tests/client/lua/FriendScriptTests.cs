using Client.Tests.Platform;

namespace Client.Tests.Lua;

public sealed class FriendScriptTests : IDisposable
{
    private readonly Friends _service = new();

    public FriendScriptTests() => NFacebook.Service = _service;

    public void Dispose() => NFacebook.Service = new NoFacebook();

    [Fact]
    public void Scripts_learn_of_friends_elsewhere_only_what_the_service_tells()
    {
        int refused = 0;
        _service.Result = new("not now", false, "");
        NToLuaInterface.GetFBFriendList(() => refused++);
        NToLuaInterface.GetFBUserLike(bag => Assert.Null(bag.Value<string>("FacebookUserLike")));
        Assert.Equal((1, 2), (refused, _service.Reads));

        _service.Result = new("", false, "");
        NToLuaInterface.GetFBUserLike(bag => Assert.Contains("me?fields=likes", bag.Value<string>("FacebookUserLike")));
        NToLuaInterface.GetFBFriendList(() => refused++);
        NToLuaInterface.GetFBFriendList(() => refused++);
        Assert.Equal((1, 4), (refused, _service.Reads));

        bool? posted = null;
        NToLuaInterface.ShareFBLink("https://example.org", "Rebound", "", done => posted = done);
        Assert.True(posted);
        NFacebook.Service = new NoFacebook();
        NToLuaInterface.ShareFBLink("https://example.org", "Rebound", "", done => posted = done);
        Assert.False(posted);
    }
}
