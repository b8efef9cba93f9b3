using System.Net;
using System.Net.Sockets;
using System.Text;
using Client.Tests.Net;

namespace Client.Tests.Platform;

public sealed class AccountTests : IDisposable
{
    private readonly Line _line = new();
    private readonly HttpListener _loginServer = new();
    private readonly Friends _friends = new();
    private bool? _signedIn;

    public AccountTests()
    {
        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        NGameConfig.LoginServer = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
        free.Stop();
        _loginServer.Prefixes.Add(NGameConfig.LoginServer + "/");
        _loginServer.Start();
        NFacebook.Service = _friends;
        NFacebook.IsGuestLoggedIn = false;
    }

    public void Dispose()
    {
        NFacebook.Service = new NoFacebook();
        Preferences.Open(null);
        _loginServer.Close();
        _line.Dispose();
    }

    [Fact]
    public void An_account_of_another_service_signs_in_until_it_is_left()
    {
        NFacebook.FBInit();
        _friends.LogIn([], _ => { });
        string asked = Answer("code=0&ext=ticket", () => NManagerChannel.Instance.Login(success => _signedIn = success));
        Assert.Equal("/login/facebook/facebooklogin?accessToken=a%26b&channel=999999", asked);
        Assert.Equal((true, "ann", "ticket", false), (_signedIn, NManagerChannel.Instance.UserId, NManagerChannel.Instance.Ext, NFacebook.IsGuestLoggedIn));

        NManagerChannel.Instance.Logout();
        Assert.False(_friends.IsLoggedIn || NManagerChannel.Instance.IsLogined());
    }

    [Theory]
    [InlineData("", true, "You were not signed in.")]
    [InlineData("User logged in as different Facebook user.", false, "Somebody else is signed in there.")]
    [InlineData("broken", false, "The account service has a problem.")]
    public void A_guest_who_is_refused_there_stays_a_guest(string error, bool cancelled, string tip)
    {
        NFacebook.FBInit();
        _friends.Result = new(error, cancelled, "");
        NToLuaInterface.BindingAcount(bound => _signedIn = bound);
        Assert.False(_signedIn);
        Assert.Equal(tip, _line.Notice);
    }

    /// <summary>Lets the login server give one answer, and tells what it was asked.</summary>
    private string Answer(string text, Action ask)
    {
        var call = _loginServer.GetContextAsync();
        ask();
        call.Result.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
        _line.Until(() => _signedIn != null);
        return call.Result.Request.Url!.PathAndQuery;
    }
}
