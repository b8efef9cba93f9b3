/*
 * Checks what scripts learn about friends, both those in the game and those of the Facebook
 * service. The service is a global, which the constructor sets to a double that counts its reads
 * and answers with Result; Dispose puts NoFacebook back.
 */
using Client.Tests.Platform;

namespace Client.Tests.Lua;

public sealed class FriendScriptTests : IDisposable
{
    private readonly Friends _service = new();

    public FriendScriptTests() => NFacebook.Service = _service;

    public void Dispose() => NFacebook.Service = new NoFacebook();

    [Fact]
    public void Scripts_find_friends_by_what_they_are()
    {
        NGlobal.MGame = new() { ZoneID = 3 };
        var friends = new NDataFriendsPackage();
        // Before any list has come, the package says that it is full and has no friends to give.
        Assert.True(friends.IsFriendFull());
        Assert.Null(friends.GetFriends());
        // All three cards have userId 7, so the zone tells them apart. "Ann again" shares zone 3
        // with Ann and is dropped, which leaves two of three places taken. A lastLogoutTime of 0
        // means online, so only Ben is.
        friends.SetFriends(new()
        {
            MaxFriendCount = 3,
            Friends = { Card("Ann", zone: 3, lastSeen: 9, tookHeart: "true"), Card("Ben", zone: 4, lastSeen: 0, tookHeart: "false"), Card("Ann again", zone: 3, lastSeen: 0, tookHeart: "true") },
        });
        Assert.Equal((false, "Ben", "Ann"), (friends.IsFriendFull(), Names(friends.GetOnLineFriends()!), Names(friends.GetSameZoneFriends2())));
        Assert.Equal((true, false, true), (friends.IsMySameZoneFriend("Ann"), friends.IsMySameZoneFriend("Ben"), friends.isHaveCanReceiveHeart()));

        static string Card(string name, int zone, int lastSeen, string tookHeart) => $$"""
            {"userName":"{{name}}","zoneId":{{zone}},"lastLogoutTime":{{lastSeen}},"isReceiveHeart":{{tookHeart}},
             "userId":7,"userLevel":1,"vipLevel":0,"allFightingNum":9,"icon":"","iconKuang":""}
            """;

        static string Names(List<ContentMsg> players) => string.Join(' ', players.Select(static player => player.userName));
    }

    [Fact]
    public void Scripts_learn_of_friends_elsewhere_only_what_the_service_tells()
    {
        int refused = 0;
        // With an error in the result, the friend list runs its callback and the likes come
        // without a value. Both calls have read from the service.
        _service.Result = new("not now", false, "");
        NToLuaInterface.GetFBFriendList(() => refused++);
        NToLuaInterface.GetFBUserLike(bag => Assert.Null(bag.Value<string>("FacebookUserLike")));
        Assert.Equal((1, 2), (refused, _service.Reads));

        _service.Result = new("", false, "");
        NToLuaInterface.GetFBUserLike(bag => Assert.Contains("me?fields=likes", bag.Value<string>("FacebookUserLike")));
        NToLuaInterface.GetFBFriendList(() => refused++);
        NToLuaInterface.GetFBFriendList(() => refused++);
        // Success leaves the callback of the friend list alone, so refused stays at 1. Three calls
        // made only two more reads: one was answered without the service.
        Assert.Equal((1, 4), (refused, _service.Reads));

        bool? posted = null;
        NToLuaInterface.ShareFBLink("https://example.org", "Rebound", "", done => posted = done);
        Assert.True(posted);
        NFacebook.Service = new NoFacebook();
        NToLuaInterface.ShareFBLink("https://example.org", "Rebound", "", done => posted = done);
        Assert.False(posted);
    }
}
