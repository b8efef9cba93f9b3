/*
 * Runs the managers for analytics, game center, platform and push against small doubles that write
 * down each call as text, and compares those notes with what is expected. The managers find their
 * services in static fields, so a test puts its double there before it calls the manager, and
 * Dispose puts the defaults back. Phone plays the Java side, which the Android platform and the
 * Android analytics call by class and method name.
 */
namespace Client.Tests.Platform;

public sealed class ServiceTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test and disposes it afterwards, so a double in one of
    /// these static fields doesn't reach the next test.
    /// </summary>
    public void Dispose()
    {
        (NManagerAnalytics.Service, NManagerPush.Service, NFacebook.Service) = (null, null, new NoFacebook());
        NManagerGameCenter.GameCenterImpl = new NEditorGameCenter();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (null, new NEditorPlatform());
    }

    private sealed class Counter : IAnalytics
    {
        public List<string> Sent { get; } = [];
        public bool IsReady { get; set; }

        /// <summary>
        /// A pair prints as "[key, value]", which is where the brackets in the expected text come
        /// from.
        /// </summary>
        public void Open(string eventId, IReadOnlyDictionary<string, string> about) => Sent.Add($"open {eventId} {string.Join(' ', about)}");

        public void SetUser(string accountId, bool registered, string name, string zone, int level) => Sent.Add($"{name} {level}");

        public void Send(string eventType, IReadOnlyDictionary<string, string> eventValue) =>
            Sent.Add(eventType + string.Concat(eventValue.Values.Select(static value => " " + value)));
    }

    [Fact]
    public void An_event_for_once_is_sent_once_when_somebody_takes_it()
    {
        var counter = new Counter();
        NManagerAnalytics.Service = counter;
        // The service isn't ready yet, so this call must neither be sent nor use up the one time
        // that the limit allows. Of the two later "first" only one goes out, while "again" has no
        // limit and goes out twice.
        NManagerAnalytics.Instance.EventAppsFlyer("first", limit: true);
        counter.IsReady = true;
        foreach (string name in (string[])["first", "first", "again", "again"])
            NManagerAnalytics.Instance.EventAppsFlyer(name, limit: name == "first");
        // The list is read as keys and values in turn: place is guild and room is 3. The fifth
        // entry has no partner and is dropped, so the values come out as "guild 3".
        NManagerAnalytics.Instance.EventAppsFlyer("shared", ["place", "guild", "room", 3, "odd"], limit: true);
        Assert.Equal(["first", "again", "again", "shared guild 3"], counter.Sent);
    }

    [Fact]
    public void The_service_hears_which_page_a_player_opens()
    {
        var counter = new Counter { IsReady = true };
        NManagerAnalytics.Service = counter;
        _ = new Loop();
        var node = new Node("button");
        node.Add(new NAnalyticsClickEvent { EventId = "Shop" });
        NGlobal.MGame = new() { ZoneID = 12 };
        // Without player data a click reports nothing, so only the second click gives an "open"
        // entry. Its id joins the zone and the user, 12 and 7, to "12_7".
        node.Send("OnClick");
        NGlobal.MGame.playerInfo = new() { UserId = 7, Level = 3 };
        node.Send("OnClick");
        Assert.Equal("open Shop [level, 3] [userId, 7] [id, 12_7]", Assert.Single(counter.Sent, static told => told.StartsWith("open", StringComparison.Ordinal)));
    }

    [Fact]
    public void The_service_hears_how_far_players_get_and_what_they_buy()
    {
        var counter = new Counter { IsReady = true };
        var friends = new Friends();
        friends.Init();
        (NManagerAnalytics.Service, NFacebook.Service) = (counter, friends);
        GameData.Load();
        // The factor of 0.5 is why the expected purchases show half of the product's price.
        _ = new Loop();
        (NGlobal.MBehavior, NGlobal.MGame) = (new(), new() { AppsflyerPayFactor = 0.5f });
        // Level 2 leaves no entry, level 3 only the user's data, and level 4 adds a level event
        // that also goes to Facebook.
        foreach (int level in (int[])[2, 3, 4])
            NGlobal.MGame.playerInfo = new() { NickName = "Ann", Level = level };
        var product = NGlobal.ProductList.ElementList[0];
        NManagerAnalytics.Instance.ChargeSuccess("order", product.ProductId);
        // A product id that isn't in the list leaves no entry with either service.
        NManagerAnalytics.Instance.ChargeSuccess("order", "nothing");
        var late = NGlobal.MapInfoList.ElementList.First(static level => level.chapter == 2);
        // The intro level is reported to the analytics service alone, under a name of its own. The
        // level from chapter 2 is reported to both services.
        foreach (int level in (int[])[NConstValue.PVEIntroLevelID, late.ID])
            NManagerAnalytics.Instance.EndLevel(level, success: true);
        string place = $"{late.type} 2 {late.level}";
        Assert.Equal(
            ["Ann 3", "Ann 4", "af_level 4", $"af_purchase {product.RMB / 2} {product.ProductName} {product.ProductId} USD", "ComplateDream True", $"af_chapter {place}"],
            counter.Sent);
        Assert.Equal(["fb_mobile_level 4 4", $"{product.RMB / 2} USD", $"fb_mobile_chapter 2 {place}"], friends.Counted);
    }

    private sealed class Achievements : IGameService
    {
        public List<string> Reached { get; } = [];

        public void Authenticate(Callback<bool> callback) => callback(true);

        public void ShowAchievements()
        {
        }

        public void ReportScore(string id, int value)
        {
        }

        /// <summary>
        /// The percentage is rounded to a whole number, so the expected values are exact only to
        /// that.
        /// </summary>
        public void ReportProgress(string id, double percent) => Reached.Add($"{id} {percent:0}");
    }

    [Fact]
    public void The_store_shows_how_far_a_player_is_with_each_achievement()
    {
        var store = new Achievements();
        NManagerGameCenter.GameCenterImpl = new NAndroidGameCenter(store);
        GameData.Load();
        // The place in the list decides which achievement an id belongs to, so the empty entries
        // must stay: they keep TeamLevel40 at index 10. An empty id gets no report.
        NGlobal.SysConfig = new("achievementIds:NormalChapter,EliteChapter,TeamLevel,,,,,,,,TeamLevel40");
        _ = new Loop();
        (NGlobal.MBehavior, NGlobal.MGame) = (new(), new());
        // Levels 18 and 19 come before InitGameCenter and leave no report. Level 20 comes after it
        // and gives 25 percent for TeamLevel and 50 for TeamLevel40.
        NGlobal.MGame.playerInfo = new() { Level = 18 };
        NGlobal.MGame.playerInfo = new() { Level = 19 };
        NManagerGameCenter.Instance.InitGameCenter();
        NGlobal.MGame.playerInfo = new() { Level = 20 };
        var last = NGlobal.MapInfoList.GetLastMapByChapter((int)LevelType.ELTypeElite, 1)!;
        // This map has the same type and chapter as the last one, so the two wins differ only in
        // how far they lie in the chapter: the early one reports 0 percent, the last one 8.
        var early = NGlobal.MapInfoList.ElementList.First(level => (level.type, level.chapter) == (last.type, 1));
        foreach (int won in (int[])[early.ID, last.ID])
            NManagerGameCenter.Instance.ReportChapterData(won);
        Assert.Equal(["TeamLevel 25", "TeamLevel40 50", "EliteChapter 0", "EliteChapter 8"], store.Reached);
    }

    /// <summary>A phone's Java side. It knows some answers and notes the rest.</summary>
    private sealed class Phone : IJavaBridge
    {
        public List<string> Calls { get; } = [];

        public object? CallStatic(string javaClassName, string funName, object[] args) => Note($"{javaClassName}.{funName}", args);

        public object? CallInstance(string javaClassName, string funName, object[] args) => Note($"{javaClassName}.{funName}", args);

        public object? CallActivity(string funName, object[] args) => Note(funName, args);

        /// <summary>
        /// A dictionary plays the Java map. Call treats any method on it as a put, with the key in
        /// args[0] and the value in args[1], and neither of the two is noted in Calls.
        /// </summary>
        public object? Create(string javaClassName) => new Dictionary<object, object>();

        public object? Call(object target, string funName, string signature, object[] args) => ((Dictionary<object, object>)target)[args[0]] = args[1];

        private object? Note(string call, object[] args)
        {
            // The call is noted before the answer is chosen, so one that ends in an exception is
            // in the list too.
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
        // The configuration is set up before the phone is put in place, so whatever that asks for
        // can't get into phone.Calls.
        NGameConfig.InitConfig();
        var phone = new Phone();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (phone, new NAndroidPlatform());
        var platform = NManagerPlatform.Instance;
        // Three kinds of answer are covered: the number 13 becomes Finnish, an exception from Java
        // becomes an empty id, and null becomes false.
        Assert.Equal(((int)ESystemLanguage.Finnish, "", false), (platform.GetLocaleLanguage(), platform.GetUUId(), platform.CopyTextToDevice("hello")));
        Assert.Equal("2,99 €", NDataProductPackage.GetFormatPriceByProductId("gems"));
        platform.KeyBack();
        // The first two notes are the questions for language and id, whose answers were checked
        // above.
        Assert.Equal(["com.vop.util.NPlatform.CopyTextToDevice hello", "getProductLocalePrice gems", "showExitDialog"], phone.Calls[2..]);
    }

    [Fact]
    public void A_phones_Java_side_counts_too()
    {
        var phone = new Phone();
        NUtils.Java = phone;
        var counter = new NManagerAnalytics().AnalyticsImpl;
        counter.SetUser("7", "Ann", 12, 1, "Home");
        counter.LevelFail("300101", "time");
        counter.FirebaseEvent("shared", new Dictionary<string, string> { ["place"] = "guild", ["room"] = "3" });
        const string Counter = "com.vop.game.NAnalytics.";
        // ConvertHashMap fills its map through the phone's Create and Call, so the result is the
        // dictionary made there and can be compared directly.
        Assert.Equal(new Dictionary<object, object> { ["place"] = "guild" }, NAndroidAnalytics.ConvertHashMap(new Dictionary<string, string> { ["place"] = "guild" }));
        // The Firebase parameters cross over as a single string, with one "key=value" for each
        // entry and a line break after each, the last one included.
        Assert.Equal([Counter + "setUser 7 Ann 12 1 Home", Counter + "levelFail 300101 time", Counter + "firebaseEvent shared place=guild\nroom=3\n"], phone.Calls);
    }

    [Fact]
    public void What_was_made_unreadable_can_be_read_again()
    {
        byte[] text = [.. "a text longer than its key"u8];
        // The same method hides and restores, so applying it twice must give back the text. It
        // gets a copy, which keeps text intact for the comparison even if the method writes into
        // its argument.
        var hidden = NManagerPlatform.Instance.DecodeOrvel([.. text]);
        // Each byte must differ from the one at the same place in the text, also beyond the length
        // of the key.
        Assert.DoesNotContain(hidden.Zip(text), static pair => pair.First == pair.Second);
        Assert.Equal(text, NManagerPlatform.Instance.DecodeOrvel(hidden));
    }

    [Fact]
    public void One_page_at_a_time_lies_over_a_phones_game()
    {
        var phone = new Phone();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (phone, new NAndroidPlatform());
        _ = new Loop();
        Screen.Fit(1080, 1920);
        var platform = NManagerPlatform.Instance;
        // The second page is asked for while the first is still open and makes no call to Java.
        foreach (string page in (string[])["one", "two"])
            platform.OpenWebView(page, 20, 100, 600, 800);
        platform.CloseWebView();
        // Place and size are scaled to the screen's pixels by 1080 / 640 = 1.6875 and the fraction
        // is cut off: 20 becomes 33, 100 becomes 168, 600 becomes 1012 and 800 becomes 1350. The
        // size of the screen follows.
        Assert.Equal(["openWebView one 33 168 1012 1350 1080 1920", "closeWebView"], phone.Calls);
    }

    [Fact]
    public async Task Pictures_of_the_game_stay_among_the_players_pictures()
    {
        var pictures = Directory.CreateTempSubdirectory("pictures");
        Screenshot.Taker = file => File.WriteAllBytesAsync(file, [1, 2]);
        NManagerPlatform.PlatformImpl = new NEditorPlatform { Pictures = pictures.FullName };
        try
        {
            // Only the last part of each name counts, so the picture lands in "up/far.png" below
            // the pictures folder and not above it.
            Assert.True(NManagerPlatform.Instance.SaveToDCIM("../up", "../../far.png", [3]));
            Assert.Equal([3], File.ReadAllBytes(Path.Combine(pictures.FullName, "up", "far.png")));
            await NManagerPlatform.Instance.RecordFrame();
            // Part of the file's name varies, so the test looks for a pattern and demands exactly
            // one match.
            Assert.Equal([1, 2], File.ReadAllBytes(Assert.Single(Directory.GetFiles(Path.Combine(pictures.FullName, "MyScreenshots"), "Starvane*.png"))));
        }
        finally
        {
            // Dispose doesn't reset the taker, so it is cleared here, even when an assertion has
            // failed.
            Screenshot.Taker = null;
            pictures.Delete(recursive: true);
        }
    }

    [Fact]
    public void Each_success_asks_for_a_rating_once_until_there_is_one()
    {
        var phone = new Phone();
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (phone, new NAndroidPlatform());
        // Each number switches one occasion on or off by its index: 0 and 2 are on, 1 is off.
        NGlobal.SysConfig = new("ratedGameOpenStatus:1,0,1");
        var platform = NManagerPlatform.Instance;
        // Only the first entry leads to a call. The second repeats it, the third is switched off,
        // and index 7 lies beyond the list.
        foreach (var (occasion, index) in new[] { ("draw", 0), ("draw", 0), ("road", 1), ("far", 7) })
            platform.RatedGame(occasion, index);
        Assert.Single(phone.Calls);
        platform.SaveRatedStatus();
        // Index 2 is switched on and hasn't been used, so it is the saved rating alone that
        // prevents a second call.
        platform.RatedGame("days", 2);
        Assert.Single(phone.Calls);
    }

    /// <summary>
    /// Only the last tag depends on the zone. The neighbours 7999 and 8000 mark a border: one gives
    /// 61, the other 0.
    /// </summary>
    [Theory]
    [InlineData(1500, "t_11_10_512")]
    [InlineData(1900, "t_19_10_512")]
    [InlineData(7999, "t_61_10_512")]
    [InlineData(8000, "t_0_10_512")]
    public void News_come_to_those_who_want_them(int zone, string guildWar)
    {
        IReadOnlyList<string> groups = [];
        // The service is a plain delegate, and the test keeps the tags from its first argument.
        NManagerPush.Service = (tags, _) => groups = tags;
        NGlobal.MGame = new() { ZoneID = zone };
        NGameConfig.Language = ESystemLanguage.English;
        NManagerPush.Instance.SetPushData();
        Assert.Equal(["t_10_1", "t_10_2", "t_10_8", "t_10_32", "t_10_64", "t_10_128", guildWar], groups);
    }
}
