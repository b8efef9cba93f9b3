/*
 * Checks the list of bundles without a server: parsing and saving it, comparing the server's with
 * the local one, and replacing entries. The rows are text under a header that has no hash column
 * here.
 */
namespace Client.Tests.Assets;

public class BundleListTests
{
    private const string Header = "ID@ElementName@FileName@Version@Extension@FileBytes\n";

    private static NBundleInfoList Load(string rows)
    {
        var list = new NBundleInfoList();
        list.Load(Header + rows);
        return list;
    }

    [Fact]
    public void A_list_comes_back_as_it_was_saved()
    {
        string path = Path.GetTempFileName();
        // The second row ends before its size, which reads as 0, and version 010 must keep its
        // leading zero.
        var list = Load("-1@@UI/a@3@.assetbundle@20480\n-1@@UI/b@010@.mp4\n");
        list.Save(path);
        var again = new NBundleInfoList();
        again.Load(File.ReadAllText(path));
        File.Delete(path);

        Assert.Equal([("UI/a", "3", 20480), ("UI/b", "010", 0)], again.ElementList.Select(bundle => (bundle.FileName, bundle.Version, bundle.FileBytes)));
        Assert.True(again.ElementList.Zip(list.ElementList).All(pair => pair.First.Equals(pair.Second)));
    }

    [Fact]
    public void Only_another_version_or_kind_of_file_is_missing()
    {
        var server = Load("0@@same@1@.a@1\n0@@larger@1@.a@9\n0@@newer@10@.a@1\n0@@kind@1@.mp4@1\n0@@new@1@.a@1\n");
        var local = Load("0@@same@1@.a@1\n0@@larger@1@.a@1\n0@@newer@010@.a@1\n0@@kind@1@.a@1\n0@@gone@1@.a@1\n");
        // Another size alone doesn't count, as "larger" shows, while 10 and 010 differ because
        // versions are compared as text.
        Assert.Equal(["newer", "kind", "new"], NManagerDownload2.CompareDownList(server, local).Select(bundle => bundle.FileName));
        Assert.Equal(["gone"], local.GetOldList(server).Select(bundle => bundle.FileName));
    }

    [Fact]
    public void A_bundle_takes_the_place_of_its_older_version()
    {
        var list = Load("0@@a@1@.a@1\n0@@b@1@.a@1\n");
        // The entry is in the list, but it can't be found by name until CacheLocalMap has run.
        Assert.Null(list.FindBundle("a"));
        Assert.False(list.UpdateBundle(null));
        foreach (var bundle in Load("0@@a@2@.a@1\n0@@a@1@.mp4@1\n").ElementList)
            Assert.True(list.UpdateBundle(bundle));

        // A key is name, extension and version, so a, .a and 2 give a.a2. The .mp4 row counts as
        // another file and goes to the end.
        Assert.Equal(["a.a2", "b.a1", "a.mp41"], list.ElementList.Select(bundle => bundle.CacheKey));
        list.CacheLocalMap();
        Assert.Equal("2", list.FindBundle("a")!.Version);
    }
}
