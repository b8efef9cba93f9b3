/*
 * Runs bundle updates against a BundleHost: compare the lists, download what differs, then see
 * whether reading yields the new file or the installed one. A file that is cut short, wrong,
 * endless or badly named makes Download return false, but must not keep the others from coming.
 * Each test has a host of its own.
 */
namespace Client.Tests.Assets;

public sealed class BundleTests : IDisposable
{
    private const string Picture = BundleHost.Installed;

    private readonly BundleHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_the_server_has_anew_takes_the_place_of_what_came_with_the_game()
    {
        Assert.Equal((0, 0), _host.Check());

        _host.Offer(Picture, "new");
        _host.Offer("Lua/Game/Main", "print()");
        // "new" has 3 bytes and "print()" has 7. Until they are downloaded, reading still gives
        // the installed file.
        Assert.Equal((2, 10), _host.Check());
        Assert.Equal("installed", BundleHost.Read(Picture));
        Assert.True(_host.Download());
        Assert.Equal(("new", "print()"), (BundleHost.Read(Picture), BundleHost.Read("Lua/Game/Main.bytes")));
        Assert.Equal((0, 0), _host.Check());

        _host.Offer(Picture, "newer", "2");
        Assert.Equal((1, 5), _host.Check());
        Assert.True(_host.Download());
        Assert.Equal("newer", BundleHost.Read(Picture));

        _host.Withdraw(Picture);
        // Nothing is left to fetch, and once the list is cached again the installed file is back,
        // although a newer one had been downloaded.
        Assert.Equal((0, 0), _host.Check());
        NGlobal.MDownload2!.CacheLocalBundleInfo();
        Assert.Equal("installed", BundleHost.Read(Picture));
    }

    [Fact]
    public void After_a_cut_only_the_rest_is_fetched()
    {
        _host.Offer("a", "first");
        _host.Offer("b", "second");
        // Two cuts are made good by trying again; the three further down are too many for c, while
        // d still comes.
        _host.Cuts = 2;
        Assert.Equal(2, _host.Check().Count);
        Assert.True(_host.Download());

        _host.Offer("c", "third");
        _host.Offer("d", "fourth");
        _host.Cuts = 3;
        Assert.Equal(2, _host.Check().Count);
        Assert.False(_host.Download());
        Assert.Equal((null, "fourth"), (BundleHost.Read("c"), BundleHost.Read("d")));

        // Cleared so that only the requests after the failure are seen: the list and c, but not d,
        // which is already there.
        _host.Asked.Clear();
        Assert.Equal((1, 5), _host.Check());
        Assert.True(_host.Download());
        Assert.Equal(["NBundleInfos.bytes", "c.assetbundle"], _host.Asked);
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("UI/../../outside")]
    [InlineData("/tmp/outside")]
    [InlineData("UI//x")]
    [InlineData("C:\\outside")]
    public void A_name_that_leads_elsewhere_is_refused_and_the_others_come(string name)
    {
        _host.Offer(name, "evil");
        _host.Offer(Picture, "new");
        // The bad name is still counted here; it is the download that refuses it, before any
        // request for it goes out.
        Assert.Equal(2, _host.Check().Count);
        Assert.False(_host.Download());
        Assert.Equal("new", BundleHost.Read(Picture));
        Assert.DoesNotContain(_host.Asked, asked => asked.Contains("outside"));
    }

    [Fact]
    public void A_file_that_is_not_what_the_list_says_is_thrown_away()
    {
        // The size in the list is right, so only the digest can give the file away.
        _host.Offer(Picture, "other", hash: new string('0', 64));
        Assert.Equal(1, _host.Check().Count);
        Assert.False(_host.Download());
        Assert.Equal("installed", BundleHost.Read(Picture));

        _host.Offer(Picture, "new");
        Assert.Equal(1, _host.Check().Count);
        Assert.True(_host.Download());
        // Two bytes instead of three: reading falls back to the installed file at once, and the
        // next check wants the bundle again.
        File.WriteAllText(Path.Combine(_host.Folder, Picture + ".assetbundle"), "ne");
        Assert.Equal("installed", BundleHost.Read(Picture));
        Assert.Equal(1, _host.Check().Count);
    }

    [Fact]
    public void A_list_without_digests_is_held_to_its_sizes()
    {
        _host.Offer(Picture, "new", hash: "");
        _host.Offer("a", "first", hash: "");
        // Without a digest, a cut picture shows only by having 2 bytes where the list says 3.
        _host.Cuts = 3;
        Assert.Equal(2, _host.Check().Count);
        Assert.False(_host.Download());
        Assert.Equal(("installed", "first"), (BundleHost.Read(Picture), BundleHost.Read("a")));
    }

    [Fact]
    public void Answers_that_never_end_or_stop_halfway_are_given_up_and_the_others_come()
    {
        // These limits are static, so they are put back at the end. The endless answer comes in
        // parts of 1000 bytes and passes 100,000 after about a hundred; the stalled one outlasts
        // the 0.2 seconds, which lie well within the time that Run allows.
        var (largest, patience) = (BundleServer.Largest, BundleServer.Patience);
        (BundleServer.Largest, BundleServer.Patience) = (100_000, TimeSpan.FromSeconds(0.2));
        foreach (string name in (string[])["endless", "stalled", Picture])
            _host.Offer(name, "new");
        (_host.Endless, _host.Stalled) = ("endless", "stalled");
        Assert.Equal(3, _host.Check().Count);
        Assert.False(_host.Download());
        Assert.Equal((null, null, "new"), (BundleHost.Read("endless"), BundleHost.Read("stalled"), BundleHost.Read(Picture)));
        (BundleServer.Largest, BundleServer.Patience) = (largest, patience);
    }

    [Fact]
    public void A_broken_record_of_the_downloads_is_forgotten()
    {
        _host.Offer(Picture, "new");
        // The header names one column twice. Such a record must count as empty rather than make
        // the check fail.
        File.WriteAllText(_host.LocalList, "ID@ID\n1@2");
        Assert.Equal(1, _host.Check().Count);
    }

    [Theory]
    [InlineData("http://127.0.0.1:80/res", true)]
    [InlineData("http://192.168.1.5/res", true)]
    [InlineData("https://files.example.org/res", true)]
    [InlineData("http://files.example.org/res", false)]
    [InlineData("ftp://127.0.0.1/res", false)]
    [InlineData("", false)]
    public void Nothing_is_taken_from_a_server_that_anybody_could_pretend_to_be(string address, bool trusted)
    {
        string chosen = NGameConfig.ServerIpConfig;
        // The second address has this host but another port. Plain http is accepted there and for
        // this machine, but not for a foreign host, which needs https.
        NGameConfig.ServerIpConfig = "http://192.168.1.5:8080";
        Assert.Equal(trusted, BundleServer.IsTrusted(address));
        NGameConfig.ServerIpConfig = chosen;
    }
}
