/*
 * Follows a player through signing in with another service, with the device's own account or as a
 * guest, and through what the login server replies. Friends or Device answers for the account
 * service, and a local HttpListener takes the place of the login server. Answer ties them
 * together: it starts the login, replies to the request that results and updates _line until an
 * outcome shows. Much of the state lives in statics such as NFacebook, NGlobal and
 * NManagerChannel.Instance, so the constructor and the tests set what they depend on first.
 */
using System.Net;
using System.Text;
using Client.Tests.Net;

namespace Client.Tests.Platform;

public sealed class AccountTests : IDisposable
{
    private readonly Line _line = new();
    private readonly HttpListener _loginServer;
    private readonly Friends _friends = new();
    /// <summary>
    /// Null means that no outcome is known yet; Answer waits for that to change unless told
    /// otherwise.
    /// </summary>
    private bool? _signedIn;

    public AccountTests()
    {
        _loginServer = WebServer.Start(out string address);
        NGameConfig.LoginServer = address;
        NFacebook.Service = _friends;
        NFacebook.IsGuestLoggedIn = false;
    }

    public void Dispose()
    {
        (NFacebook.Service, NGlobal.signInWithApple) = (new NoFacebook(), null);
        _loginServer.Close();
        _line.Dispose();
    }

    [Fact]
    public void An_account_of_another_service_signs_in_until_it_is_left()
    {
        NFacebook.FBInit();
        _friends.LogIn([], _ => { });
        string asked = Answer("code=0&ext=ticket", () => NManagerChannel.Instance.Login(success => _signedIn = success));
        // The token's ampersand arrives as %26; unescaped it would cut the token short and start
        // another parameter.
        Assert.Equal("/login/facebook/facebooklogin?accessToken=a%26b&channel=999999", asked);
        Assert.Equal((true, "ann", "ticket", false), (_signedIn, NManagerChannel.Instance.UserId, NManagerChannel.Instance.Ext, NFacebook.IsGuestLoggedIn));

        NManagerChannel.Instance.Logout();
        Assert.False(_friends.IsLoggedIn || NManagerChannel.Instance.IsLogined());
    }

    [Fact]
    public void The_server_hears_once_who_has_invited_the_player_last()
    {
        var told = new List<string>();
        _line.Peer.Answer = (request, payload) =>
        {
            var invitation = Wire.Decode<SaveInvitationRequest>(payload[0]);
            told.Add($"{invitation.InviteeFrom} {invitation.Invitee}");
            return Envelope.Reply(request, 0, new SaveInvitationResponse());
        };
        NGlobal.SysConfig = new("is_open_invite:true");
        (NGlobal.isFirstSendFBInvite, NGlobal.GuestLogin) = (true, false);
        // The third entry names no sender, so the last usable invitation is the one from cas. All
        // three are removed nonetheless, from the last to the first.
        _friends.Invitations = """{"data":[{"id":"1","from":{"id":"ben"},"to":{"id":"ann"}},{"id":"2","from":{"id":"cas"},"to":{"id":"ann"}},{"id":"3"}]}""";

        // A failed query must remove nothing and leave the next call free to try.
        _friends.Result = new("offline", false, "");
        var lobby = new NContainerLobby();
        lobby.SaveInvitation();
        Assert.Empty(_friends.Counted);

        _friends.Result = new("", false, "");
        lobby.SaveInvitation();
        // A repeated call must neither tell the server again nor remove anything twice.
        lobby.SaveInvitation();
        _line.Until(() => told.Count > 0);
        Assert.Equal(["cas ann"], told);
        Assert.Equal(["gone 3", "gone 2", "gone 1"], _friends.Counted);
    }

    /// <summary>A device that knows its owner, or can't say.</summary>
    private sealed class Device(string error, ECredentialState state = ECredentialState.Authorized) : ISignInWithApple
    {
        public void Login(Callback<AppleAccount> callback) => callback(new(error, "bea", "proof"));

        /// <summary>
        /// The given state applies to bea, and another id gives NotFound. Both methods call back
        /// before they return, so the refusals tested below need no waiting.
        /// </summary>
        public void GetCredentialState(string userId, Callback<ECredentialState, string> callback) => callback(userId == "bea" ? state : ECredentialState.NotFound, "");
    }

    [Fact]
    public void Whoever_came_with_the_devices_own_account_comes_back_with_new_proof()
    {
        NGlobal.signInWithApple = new Device("");
        for (int visit = 0; visit < 2; visit++)
        {
            // Forgets the last visit's result; otherwise Answer would stop waiting at once.
            _signedIn = null;
            string asked = Answer("code=0&ext=ticket", () =>
            {
                NManagerChannel.Instance.Login(success => _signedIn = success);
                // On the first visit AppleLogin picks the account. On the second, Login alone has
                // to find it and fetch the proof.
                if (visit == 0)
                    NFacebook.AppleLogin();
            });
            Assert.Equal("/login/apple/applelogin?userId=bea&channel=999999&identityToken=proof", asked);
            Assert.Equal((true, "bea"), (_signedIn, NManagerChannel.Instance.UserId));
        }

        // The first device still vouches for the user but fails to log in, and its own error is
        // shown. The second reports the account as revoked, which gives the general text. Either
        // way the remembered login is dropped.
        foreach (var (device, notice) in new[] { (new Device("Not now"), "Not now"),
            (new Device("", ECredentialState.Revoked), NManagerLanguage.TextByKeyAndValue("login_failed")) })
        {
            (NGlobal.signInWithApple, NFacebook.IsAppleLoggedIn) = (device, true);
            NManagerChannel.Instance.Login(success => _signedIn = success);
            Assert.Equal((false, false, notice), (_signedIn, NFacebook.IsAppleLoggedIn, _line.Notice));
        }
    }

    [Theory]
    [InlineData(false, "guest")]
    [InlineData(true, "choice")]
    public void A_newcomer_chooses_where_there_is_something_to_choose(bool other, string expected)
    {
        Preferences.Open(null);
        NFacebook.Service = other ? _friends : new NoFacebook();
        _line.Container.RegisterViewBaseByPerfabPath("UILoginChannel", "UI/Test/UIPlain");
        // While the choice is open no login request is expected, so Answer, which fails after 20
        // seconds without one, can't be used here.
        if (other)
            NManagerChannel.Instance.Login(null);
        else
            Assert.StartsWith("/login/guest/guestlogin", Answer("code=0&ext=ticket", () => NManagerChannel.Instance.Login(success => _signedIn = success)));
        Assert.Equal(expected, _line.Container.TopViewName() == "UILoginChannel" ? "choice" : "guest");
    }

    /// <summary>
    /// The rows cover three tips: one for a cancelled login, one for the text about a different
    /// user, and a general one for another error.
    /// </summary>
    [Theory]
    [InlineData("", true, "You were not logged in.")]
    [InlineData("User logged in as different Facebook user.", false, "Somebody else is logged in there.")]
    [InlineData("broken", false, "The account service has a problem.")]
    public void A_guest_who_is_refused_there_stays_a_guest(string error, bool cancelled, string tip)
    {
        NFacebook.FBInit();
        _friends.Result = new(error, cancelled, "");
        NToLuaInterface.BindingAcount(bound => _signedIn = bound);
        Assert.False(_signedIn);
        Assert.Equal(tip, _line.Notice);
    }

    /// <summary>
    /// In the second row the login server refuses, so no account is set and its text is shown, but
    /// the permission gained from the account service still holds.
    /// </summary>
    [Theory]
    [InlineData("code=0&ext=ticket", "ann", "")]
    [InlineData("code=-5&ext=Not now", "", "Not now")]
    public void Players_who_share_more_while_they_play_stay_in_the_game_whatever_comes_of_it(string answer, string account, string notice)
    {
        var activities = NGlobal.MGame.ActivityPackage;
        var wish = NIntent.With(("permission", new List<string> { "user_friends" }));
        (NManagerChannel.ChannelImpl, NGlobal.isFirstSendFBInvite) = (new NSoutheastSDKChannel(), false);
        NFacebook.FBInit();
        Assert.False(activities.CheckPermession(wish));
        // Both outcomes have to end the wait: an account in the first row, a notice in the second.
        Answer(answer, () => activities.FBLoginInGame(wish), () => NManagerChannel.Instance.IsLogined() || _line.Notice.Length > 0);
        Assert.Equal((true, account, notice), (activities.CheckPermession(wish), NManagerChannel.Instance.UserId, _line.Notice));
        // The login scene sets it.
        Assert.False(NGlobal.isFirstSendFBInvite);
    }

    [Theory]
    [InlineData("code=0&ext=E&uid=U&authoriz_state=1", "0 E U", true)]
    [InlineData("code=0&ext=E&uid=U&authoriz_state=0", "0 E U", false)]
    [InlineData("code=0&ext=E&uid=U&authoriz_state=yes", "-1", true)]
    public void The_login_server_knows_whose_name_is_proved(string answer, string expected, bool verified)
    {
        // Starting from true shows both that state 0 clears the flag and that "yes", which is
        // reported as code -1, leaves it as it was.
        NGlobal.MGame.IsVerified = true;
        string heard = "";
        Answer(answer, () => NManagerPlatform.Instance.OpenWWWEx(NGameConfig.LoginServer, (code, ext, uid) => heard = code < 0 ? $"{code}" : $"{code} {ext} {uid}"),
            () => heard != "");
        Assert.Equal((expected, verified), (heard, NGlobal.MGame.IsVerified));
    }

    [Fact]
    public void Each_account_goes_by_a_badge_of_its_own()
    {
        var device = new NEditorPlatform();
        string ann = $"{NGameConfig.LoginServer}/ann";
        // The answer has 20 digits, 32 dashes and "end"; the badge leaves out the 32 characters
        // after the first 20. GetExt returns an empty text until the answer is in, so it is
        // polled.
        Answer("01234567890123456789" + new string('-', 32) + "end", () => device.GetExt(ann), () => device.GetExt(ann).Length > 0);
        Assert.Equal(("01234567890123456789end", ""), (device.GetExt(ann), device.GetExt($"{NGameConfig.LoginServer}/ben")));
    }

    /// <summary>Lets the login server give one answer, and tells what it was asked.</summary>
    private string Answer(string text, Action ask, Func<bool>? until = null)
    {
        // Waiting for the request blocks this thread without updating _line, so what ask starts
        // must get sent without that. Once the answer is written, _line is updated until the
        // result has been taken in.
        var call = _loginServer.GetContextAsync();
        ask();
        Assert.True(call.Wait(TimeSpan.FromSeconds(20)), "Nobody has asked the login server.");
        call.Result.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
        _line.Until(until ?? (() => _signedIn != null));
        return call.Result.Request.Url!.PathAndQuery;
    }
}
