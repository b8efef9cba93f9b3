/*
 * Checks who gets in, under which name, and how long a login lasts. Clients sign in through the
 * server's helpers or send the login requests themselves where the request is what matters.
 * Identity holds the user and token that later requests are judged by, so some tests set it by
 * hand. Time moves only by the server's clock, which lets the tests step past short periods of
 * grace, an hour's limit or midnight.
 */
using System.Net;

namespace Server.Tests;

public sealed class LoginTests : IDisposable
{
    private readonly TestServer _server = new();

    [Fact]
    public void A_guest_takes_a_name_and_comes_back_as_the_same_player()
    {
        long id;
        // The block closes the first connection before the restart, so what comes back can only be
        // what was kept.
        using (var guest = _server.LogIn("somebody"))
        {
            Assert.Equal(0, guest.Profile.NickNameCount);
            // The blanks around the name are cut off, as the later login shows.
            var named = guest.Ask(Rpcs.UpdateNickName, new() { NickName = " Bo " });
            Assert.Equal((UpdateNickNameErrorCode.UpdateNickName_NONE, 1), (named.ErrorCode, named.PlayerINfo.NickNameCount));
            id = named.PlayerINfo.UserId;
        }

        _server.Restart();

        using var again = _server.LogIn("somebody");
        Assert.Equal((id, "Bo"), (again.Profile.UserId, again.Profile.NickName));
        using var other = _server.LogIn("somebody else");
        Assert.NotEqual(id, other.Profile.UserId);
    }

    [Fact]
    public void The_ways_in_lead_to_the_same_player()
    {
        using var named = _server.Connect();
        var first = named.Ask(Rpcs.Login, new() { NickName = "Bo", ZorqId = "somebody" }).PlayerInfo;
        Assert.Equal(("Bo", 1), (first.NickName, first.NickNameCount));
        // A name sent along with a login counts only for a new player. Bo is there already, so Ann
        // is ignored and the count stays at 1.
        Assert.Equal(first, named.Ask(Rpcs.Login, new() { NickName = "Ann", ZorqId = "somebody" }).PlayerInfo);
        Assert.Equal(first, named.Ask(Rpcs.GuestLogin, new() { Uuid = "somebody" }).PlayerInfo);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, named.Refusal(Rpcs.GuestLogin, new()));
        // An id that is far too long is refused just like a missing one.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, named.Refusal(Rpcs.GuestLogin, new() { Uuid = new('x', 1000) }));

        using var guest = _server.LogIn("somebody");
        Assert.Equal(first, guest.Profile);
    }

    [Fact]
    public void Newcomers_from_one_address_keep_nobody_else_out()
    {
        // Both addresses are from a range reserved for documentation.
        var (home, elsewhere) = (IPAddress.Parse("192.0.2.1"), IPAddress.Parse("192.0.2.2"));
        for (int guest = 0; guest < Neighbours.Most; guest++)
            Begin($"friend {guest}", home);
        Assert.Equal(OwnError.NobodyNew, Assert.Throws<RefusedException>(() => Begin("one more", home)).Code);
        // The limit is for newcomers: a friend who is known already gets in from the full address,
        // and so does a new guest from another address or from none.
        Begin("friend 0", home);
        Begin("stranger", elsewhere);
        Begin("owner", null);
        _server.Clock.Pass(TimeSpan.FromHours(1));
        Begin("one more", home);

        // Calls the handler directly instead of over a connection, because only so can the test
        // choose the address. A refusal then arrives as an exception.
        void Begin(string guest, IPAddress? from) => _server.Look(world =>
            Requests.All()[Rpcs.GuestLogin.Name]!(new Call(world) { From = from }, Wire.Encode(new GuestLoginRequest { Uuid = guest })));
    }

    /// <summary>
    /// Bo and Ärger are taken, and case makes no difference, not even beyond ASCII. The escapes
    /// stand for a zero-width space, two Hangul fillers that look like nothing though Unicode
    /// counts them as letters, and accents piled on one letter. Blanks alone are cut down to an
    /// empty name, and the last name is too long with its 30 characters.
    /// </summary>
    [Theory]
    [InlineData("Bo", UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT)]
    [InlineData("bo", UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT)]
    [InlineData("ÄRGER", UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT)]
    [InlineData("B\u200Bo", UpdateNickNameErrorCode.UpdateNickName_NOT_LAW)]
    [InlineData("\u3164", UpdateNickNameErrorCode.UpdateNickName_NOT_LAW)]
    [InlineData("Bo\u115F", UpdateNickNameErrorCode.UpdateNickName_NOT_LAW)]
    [InlineData("a\u0301\u0301\u0301", UpdateNickNameErrorCode.UpdateNickName_NOT_LAW)]
    [InlineData("Ann\nBo", UpdateNickNameErrorCode.UpdateNickName_NOT_LAW)]
    [InlineData("  ", UpdateNickNameErrorCode.UpdateNickName_IS_EMPTY)]
    [InlineData("Somebody whose name never ends", UpdateNickNameErrorCode.UpdateNickName_IS_LARGE)]
    public void A_name_that_will_not_do_changes_nothing(string name, UpdateNickNameErrorCode refusal)
    {
        using var first = _server.LogIn("first");
        first.Ask(Rpcs.UpdateNickName, new() { NickName = "Bo" });
        using var other = _server.LogIn("other");
        other.Ask(Rpcs.UpdateNickName, new() { NickName = "Ärger" });

        using var second = _server.LogIn("second");
        var reply = second.Ask(Rpcs.UpdateNickName, new() { NickName = name });
        // The refusal comes inside a normal reply, which also shows that name and count are as
        // before.
        Assert.Equal((refusal, "", 0), (reply.ErrorCode, reply.PlayerINfo.NickName, reply.PlayerINfo.NickNameCount));
    }

    [Fact]
    public void Nobody_gets_in_with_somebody_elses_ticket_or_without_a_token()
    {
        using var owner = _server.LogIn("owner");
        using var stranger = _server.Connect();
        // The ticket is a proper one, but it was issued for another id.
        Assert.Equal(ErrorCode.ZORQLOGIN_EXT_NOT_RIGHT, stranger.Refusal(Rpcs.ZorqLogin, new() { ZorqId = "owner", Ext = _server.Ticket("stranger") }));

        // Knowing the id of a player is not enough; the token has to match as well.
        stranger.Identity = new() { UserId = owner.Profile.UserId, UserToken = "guessed" };
        Assert.Equal(ErrorCode.DEVICE_TOKEN_NOT_CORRECT, stranger.Refusal(Rpcs.ShowMail, new()));
    }

    [Fact]
    public void Whoever_signs_in_on_another_device_ends_what_goes_on_at_the_first()
    {
        using var first = _server.LogIn("owner");
        using var second = _server.Connect();
        second.LogIn("owner", _server.Ticket("owner"));
        // The same device may have asked for something just before it signed in again.
        first.Ask(Rpcs.ShowMail, new());
        // Ten seconds are more than the grace in which the old token still works.
        _server.Clock.Pass(TimeSpan.FromSeconds(10));
        Assert.Equal(ErrorCode.DEVICE_TOKEN_NOT_CORRECT, first.Refusal(Rpcs.ShowMail, new()));
        second.Ask(Rpcs.ShowMail, new());
    }

    [Fact]
    public void A_login_that_comes_again_by_another_connection_is_the_same()
    {
        using var first = _server.Connect();
        using var second = _server.Connect();
        var login = new ZorqLoginRequest { ZorqId = "guest", Ext = _server.Ticket("guest") };
        var heard = first.Ask(Rpcs.ZorqLogin, login, "login").LoginResponse;
        // The same token makes this a repetition and not a second sign-in. Otherwise it would end
        // the session that the first connection has heard of, which would show once the ten
        // seconds are over.
        second.Ask(Rpcs.ZorqLogin, login, "login");
        _server.Clock.Pass(TimeSpan.FromSeconds(10));
        first.Identity = new() { UserId = heard.PlayerInfo.UserId, UserToken = heard.Token };
        first.Ask(Rpcs.ShowMail, new());
    }

    [Fact]
    public void A_reply_is_repeated_only_to_whoever_has_got_it_and_for_the_same_request()
    {
        using var owner = _server.LogIn("owner");
        var secret = owner.Ask(Rpcs.ZorqLogin, new() { ZorqId = "owner", Ext = _server.Ticket("owner") }, token: "known");

        using var stranger = _server.LogIn("stranger");
        // Both used the same token, but replies are kept for each player apart, so the stranger
        // gets his own.
        Assert.NotEqual(secret, stranger.Ask(Rpcs.ZorqLogin, new() { ZorqId = "stranger", Ext = _server.Ticket("stranger") }, token: "known"));
        // That login gave the owner a new token, which later requests need.
        owner.Identity.UserToken = secret.LoginResponse.Token;
        // The same token with another kind of request gets a fresh answer and not the login kept
        // under it.
        Assert.True(owner.Ask(Rpcs.SyncHeart, new(), token: "known").SyncHeart.Heart > 0);
    }

    /// <summary>
    /// In New York the first login is at 00:30 on a day of 23 hours, the second at 00:30 on one of
    /// 25. Adding 24 hours to the last midnight would miss the next by an hour. In Cairo the clock
    /// jumps from 00:00 to 01:00, so that midnight does not exist and the day begins with the jump.
    /// </summary>
    [Theory]
    [InlineData("America/New_York", "2030-03-10T05:30Z", "2030-03-11T04:00Z", 1)]
    [InlineData("America/New_York", "2030-11-03T04:30Z", "2030-11-04T05:00Z", -1)]
    [InlineData("Africa/Cairo", "2030-04-25T21:30Z", "2030-04-25T22:00Z", 1)]
    public void The_next_day_begins_at_midnight_also_when_summer_time_comes_or_goes_before_it(string zone, string login, string midnight, int change)
    {
        // Zone and time have to be set before the login, whose reply already tells the next
        // midnight.
        _server.Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);
        _server.Clock.Set(DateTimeOffset.Parse(login));
        using var guest = _server.LogIn("guest");
        Assert.Equal(DateTimeOffset.Parse(midnight), DateTimeOffset.FromUnixTimeSeconds(guest.Login.OvernightSecs));

        // Whoever stays hears of it with the time.
        _server.Clock.Set(DateTimeOffset.Parse(midnight));
        // The offset is in seconds: summer time adds 3600, which gives 1, and its end takes them
        // away, which gives -1.
        int hour = guest.Ask(Rpcs.SyncHeart, new()).SyncHeart.ServerTimeZoneSeconds - guest.Login.ServerTimeZoneSeconds;
        Assert.Equal(change, hour / 3600);
    }

    [Fact]
    public void All_that_a_client_loads_before_and_in_the_lobby_is_answered()
    {
        using var guest = _server.LogIn("guest");
        var everything = guest.Ask(Rpcs.CommonUserData, new() { LevelType = LevelType.ELTypeOrdinary });
        Assert.Equal(4, everything.CardInfos.OwnedCardInfoBefore.Count);
        Assert.NotEmpty(everything.CardInfos.WantedCardInfo);
        Assert.NotEmpty(everything.StuffInfos.OwnedStuffInfo);
        Assert.All([LottoType.LottoGold, LottoType.LottoRMB], wheel => Assert.Contains(everything.ConfigInfos.SyncLottoTime.LottoAwards, awards => awards.LottoType == wheel));

        // For these it is enough that an answer comes at all.
        guest.Ask(Rpcs.OpenTreasurePage, new());
        guest.Ask(Rpcs.SyncRankingAward, new());
        guest.Ask(Rpcs.LevelData, new() { LevelType = LevelType.ELTypeElite });
        guest.Ask(Rpcs.LevelData, new() { LevelType = LevelType.ELTypeNightmare });
        guest.Ask(Rpcs.SyncEvent, new());
        guest.Ask(Rpcs.SyncOperActivity, new());
        guest.Ask(Rpcs.GetPlayerEvent, new());
        guest.Ask(Rpcs.GetMonthOperActivityDot, new());
        guest.Ask(Rpcs.ShowHeroPackage, new());
        Assert.All(guest.Ask(Rpcs.PlayerActorListOwnedCardAfter, new()).OwnedCardInfo, hero => Assert.True(hero.Blood > 0 && hero.FightNum > 0));
    }

    [Fact]
    public void What_rides_along_with_a_request_is_there_at_the_next_login()
    {
        // The guide travels beside a request that has nothing to do with it, and the connection is
        // closed before the next login reads it.
        using (var guest = _server.LogIn("guest"))
            guest.Ask(Rpcs.SyncHeart, new(), besides: new MessageUserData { UserGuide = "11,12," });

        using var again = _server.LogIn("guest");
        Assert.Equal("11,12,", again.Login.UserGuide);
    }

    public void Dispose() => _server.Dispose();
}
