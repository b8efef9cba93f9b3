namespace Client.Tests.Platform;

public sealed class ServiceTests : IDisposable
{
    /// <summary>An earlier test may have chosen what to hear of.</summary>
    public ServiceTests() => Preferences.Open(null);

    public void Dispose()
    {
        (NManagerAnalytics.Service, NManagerPush.Service) = (null, null);
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (null, new NEditorPlatform());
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

    /// <summary>A phone's Java side. It knows some answers and notes the rest.</summary>
    private sealed class Phone : IJavaBridge
    {
        public List<string> Calls { get; } = [];

        public object? CallStatic(string javaClassName, string funName, object[] args) => Note($"{javaClassName}.{funName}", args);

        public object? CallInstance(string javaClassName, string funName, object[] args) => Note($"{javaClassName}.{funName}", args);

        public object? CallActivity(string funName, object[] args) => Note(funName, args);

        private object? Note(string call, object[] args)
        {
            Calls.Add(string.Join(' ', [call, .. args]));
            return call switch
            {
                "com.vop.util.NPlatform.GetLocaleLanguage" => 13,
                "getProductLocalePrice" => "2,99 €",
                "getUUId" => throw new IOException("Java has no such thing"),
                _ => null,
            };
        }
    }

    [Fact]
    public void A_phone_is_asked_by_way_of_its_Java_side()
    {
        var phone = new Phone();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (phone, new NAndroidPlatform());
        var platform = NManagerPlatform.Instance;
        Assert.Equal((ESystemLanguage.Finnish, "", false), (platform.GetLocaleLanguage(), platform.GetUUId(), platform.CopyTextToDevice("hello")));
        Assert.Equal("2,99 €", NDataProductPackage.GetFormatPriceByProductId("gems"));
        platform.KeyBack();
        Assert.Equal(["com.vop.util.NPlatform.CopyTextToDevice hello", "getProductLocalePrice gems", "showExitDialog"], phone.Calls[2..]);
    }

    [Fact]
    public void Each_success_asks_for_a_rating_once_until_there_is_one()
    {
        var phone = new Phone();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (phone, new NAndroidPlatform());
        NGlobal.SysConfig = new("ratedGameOpenStatus:1,0,1");
        var platform = NManagerPlatform.Instance;
        foreach (var (occasion, index) in new[] { ("draw", 0), ("draw", 0), ("road", 1), ("far", 7) })
            platform.RatedGame(occasion, index);
        Assert.Single(phone.Calls);
        platform.SaveRatedStatus();
        platform.RatedGame("days", 2);
        Assert.Single(phone.Calls);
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
