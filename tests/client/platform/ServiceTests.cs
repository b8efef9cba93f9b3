namespace Client.Tests.Platform;

public sealed class ServiceTests : IDisposable
{
    /// <summary>An earlier test may have chosen what to hear of.</summary>
    public ServiceTests() => Preferences.Open(null);

    public void Dispose()
    {
        (NManagerAnalytics.Service, NManagerPush.Service) = (null, null);
        Preferences.Open(null);
    }

    private sealed class Counter : IAnalytics
    {
        public List<string> Sent { get; } = [];
        public bool IsReady { get; set; }

        public void Send(string eventType, IReadOnlyDictionary<string, string> eventValue) => Sent.Add(eventType);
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
