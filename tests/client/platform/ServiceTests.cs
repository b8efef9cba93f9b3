namespace Client.Tests.Platform;

public sealed class ServiceTests : IDisposable
{
    /// <summary>An earlier test may have chosen what to hear of.</summary>
    public ServiceTests() => Preferences.Open(null);

    public void Dispose()
    {
        (NManagerAnalytics.Service, NManagerPush.Service) = (null, null);
        NManagerPlatform.PlatformImpl = new NEditorPlatform();
        Preferences.Open(null);
    }

    private sealed class Counter : IAnalytics
    {
        public List<string> Sent { get; } = [];
        public bool IsReady { get; set; }

        public void SetUser(string accountId, bool registered, string name, string zone, int level) => Sent.Add($"{name} {level}");

        public void Send(string eventType, IReadOnlyDictionary<string, string> eventValue) => Sent.Add(eventType + string.Concat(eventValue.Values.Select(static value => " " + value)));
    }

    [Fact]
    public void An_event_for_once_is_sent_once_when_somebody_takes_it()
    {
        var counter = new Counter();
        NManagerAnalytics.Service = counter;
        NManagerAnalytics.Instance.EventAppsFlyer("first", limit: true);
        counter.IsReady = true;
        foreach (string name in (string[])["first", "first", "again", "again"])
            NManagerAnalytics.Instance.EventAppsFlyer(name, limit: name == "first");
        Assert.Equal(["first", "again", "again"], counter.Sent);
    }

    [Fact]
    public void The_service_hears_how_far_players_get_and_what_they_buy()
    {
        var counter = new Counter { IsReady = true };
        NManagerAnalytics.Service = counter;
        GameData.Load();
        _ = new Loop();
        (NGlobal.MBehavior, NGlobal.MGame) = (new(), new() { AppsflyerPayFactor = 0.5f });
        foreach (int level in (int[])[2, 3, 4])
            NGlobal.MGame.playerInfo = new() { NickName = "Ann", Level = level };
        var product = NGlobal.ProductList.ElementList[0];
        NManagerAnalytics.Instance.ChargeSuccess("order", product.ProductId);
        NManagerAnalytics.Instance.ChargeSuccess("order", "nothing");
        Assert.Equal(["Ann 3", "Ann 4", "af_level 4", $"af_purchase {product.RMB / 2} {product.ProductName} {product.ProductId} USD"], counter.Sent);
    }

    /// <summary>A phone that belongs to a store.</summary>
    private sealed class Phone : NPlatform
    {
        private readonly NEditorPlatform _computer = new();

        public int Questions { get; private set; }

        public string ChannelId() => _computer.ChannelId();
        public string ChannelName() => _computer.ChannelName();
        public string GetUUId() => _computer.GetUUId();
        public void ClearUUId() => _computer.ClearUUId();
        public string GetDeviceId() => _computer.GetDeviceId();
        public string GetLocalUserInfo() => _computer.GetLocalUserInfo();
        public void SetLocalUserInfo(string data) => _computer.SetLocalUserInfo(data);
        public string GetExt(string url) => "";
        public ESystemLanguage GetLocaleLanguage() => ESystemLanguage.English;
        public bool IsOnMobileData() => false;
        public bool GetPushStatus() => false;
        public void KeyBack() => Questions++;
        public bool CopyTextToDevice(string text) => false;
        public void RatedGame(string content, string leftDes, string rightDes) => Questions++;
        public string MD5(byte[] inputBytes) => _computer.MD5(inputBytes);
        public string MD5(string inputString) => _computer.MD5(inputString);
    }

    [Fact]
    public void Each_success_asks_for_a_rating_once_until_there_is_one()
    {
        var phone = new Phone();
        NManagerPlatform.PlatformImpl = phone;
        NGlobal.SysConfig = new("ratedGameOpenStatus:1,0,1");
        var platform = NManagerPlatform.Instance;
        foreach (var (occasion, index) in new[] { ("draw", 0), ("draw", 0), ("road", 1), ("far", 7) })
            platform.RatedGame(occasion, index);
        Assert.Equal(1, phone.Questions);
        platform.SaveRatedStatus();
        platform.RatedGame("days", 2);
        Assert.Equal(1, phone.Questions);
    }

    [Theory]
    [InlineData(1500, "t_11_10_512")]
    [InlineData(1900, "t_19_10_512")]
    [InlineData(7999, "t_61_10_512")]
    [InlineData(8000, "t_0_10_512")]
    public void News_come_to_those_who_want_them(int zone, string guildWar)
    {
        IReadOnlyList<string> groups = [];
        NManagerPush.Service = (tags, _) => groups = tags;
        NGlobal.MGame = new() { ZoneID = zone };
        NGameConfig.Language = ESystemLanguage.English;
        NManagerPush.Instance.SetPushData();
        Assert.Equal(["t_10_1", "t_10_2", "t_10_8", "t_10_32", "t_10_64", "t_10_128", guildWar], groups);
    }
}
