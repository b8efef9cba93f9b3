namespace Client.Game;

/// <summary>Where the services are, and which client this is.</summary>
public static partial class NGameConfig
{
    private const string Local = "http://127.0.0.1";

    private static string m_noticeUrl = "";

    public static string Version { get; set; } = GameVersion.Current;

    /// <summary>The notice's page. Each language has its own, so "notice.html" becomes "notice_English.html".</summary>
    public static string kNoticeUrl
    {
        get => m_noticeUrl;
        set => m_noticeUrl = value.Replace(".html", $"_{Language}.html");
    }

    /// <summary>Where the player is sent for a newer client.</summary>
    public static string UpdateUrl { get; set; } = "";

    public static string BundleServerPath { get; set; } = Local + ":8080";
    public static string OBBBundleServerPath { get; set; } = Local + ":8080";
    public static string VideoServerPath { get; set; } = Local + ":8080/video";

    /// <summary>The services that list the servers and sign players in.</summary>
    public static string ServerIpConfig { get; set; } = Local + ":8080";
    public static string LoginServer { get; set; } = Local + ":9050";
    public static string PublisherServer { get; set; } = Local + ":9100";

    /// <summary>The publisher's list of accounts. The build's configuration may name another service than the login server.</summary>
    public static string AccountServer =>
        NGlobal.SysConfig.GetStringValue("hwAccountsURL") is { Length: > 0 } address ? address : LoginServer;

    /// <summary>A text that only client and publisher know; it goes into the digest of an account.</summary>
    public static string AccountSalt { get; set; } = Environment.GetEnvironmentVariable("GAME_ACCOUNT_SALT") ?? "";

    /// <summary>With it scripts make data unreadable to those who look into the game's files. It keeps no secrets.</summary>
    public static string OrvelKey { get; set; } = Environment.GetEnvironmentVariable("GAME_ORVEL_KEY") ?? "hero-scroll";

    /// <summary>The publisher's service at its other address.</summary>
    public static string OtherPublisherServer { get; set; } = Local + ":9100";

    /// <summary>Answers the client's public address.</summary>
    public static string MyIpUrl { get; set; } = Local + ":1053/myip";

    /// <summary>Count the failures of the game's servers and of the publisher's login. While a count is odd, the other address is tried.</summary>
    public static int GFHost { get; set; }
    public static int GFAuth { get; set; }

    /// <summary>How often the list of servers didn't come.</summary>
    public static int GFServerlist { get; set; }

    /// <summary>The lobby server as "host:port".</summary>
    public static string HostAndPort { get; set; } = "";

    /// <summary>A text that keeps all players out while it is there.</summary>
    public static string UrgencyNoticeUrl => ServerIpConfig + "/notice.txt";

    /// <summary>The list of servers for this client.</summary>
    public static string ServerUrl
    {
        get
        {
            string url = $"{ServerInfoUrl}?channel={Escape(Channel)}&platform={(int)NManagerGame.DeviceType}&version={Escape(Version)}&timezone={NUtils.GetTimeZoneHour()}";
            Log.Info($"url : {url}");
            return url;
        }
    }

    public static string ServerInfoUrl => ServerIpConfig + "/serverlist/api/queryList";
    public static string ServerCheckUrl => ServerIpConfig + "/serverlist/api/checkServerStatus";
    public static string AnySDKOauthLoginServer => (GFAuth % 2 == 0 ? PublisherServer : OtherPublisherServer) + "/login/zorq/zorqlogin";

    /// <summary>Has a hole for the account and one for the channel.</summary>
    public static string CheckExtUrl => LoginServer + "/login/check/getExt?zorqId={0}&channelId={1}";

    /// <summary>Signs in the player who has logged in at the friends' service.</summary>
    public static string ThirdOauthLoginUrl =>
        $"{LoginServer}/login/facebook/facebooklogin?accessToken={Escape(NFacebook.Service.AccessToken)}&channel={Escape(Channel)}";

    /// <summary>Signs in a player without an account, by this installation's own number.</summary>
    public static string ThirdOauthGuestLoginUrl =>
        $"{LoginServer}/login/guest/guestlogin?guest={Escape(NManagerPlatform.Instance.GetUUId())}&channel={Escape(Channel)}";

    private static string Channel => NManagerPlatform.Instance.ChannelId();

    public static string AppleLoginUrl(AppleAccount account) =>
        $"{LoginServer}/login/apple/applelogin?userId={Escape(account.UserId)}&channel={Escape(Channel)}&identityToken={Escape(account.IdentityToken)}";

    public static string GetServerIP() => HostAndPort.Split(':')[0];

    /// <summary>One address for all services, as a local server has it.</summary>
    public static void UseServer(string address)
    {
        BundleServerPath = OBBBundleServerPath = ServerIpConfig = LoginServer = PublisherServer = OtherPublisherServer = address;
        VideoServerPath = address + "/video";
        MyIpUrl = address + "/myip";
    }

    private static string Escape(string value) => Uri.EscapeDataString(value);
}
