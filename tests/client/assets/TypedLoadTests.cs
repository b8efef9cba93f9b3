/*
 * Writes two pictures and a text table into a temporary folder, makes that folder the source of
 * the static Files, and loads from it by path, by label and through the atlas map. BundleHost
 * stands for the server of newer assets and also drives the steps on which unfinished loads
 * depend. Files.Source is static, so each test's constructor has to set it anew.
 */
using System.Text;

namespace Client.Tests.Assets;

public sealed class TypedLoadTests : IDisposable
{
    private readonly BundleHost _host = new();
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("assets");

    public TypedLoadTests()
    {
        // The table has "road" twice on purpose, for the test of the last line.
        foreach (var (name, bytes) in new[] { ("UI/dot.png", Dot), ("UI/Deep/dot.png", Dot), ("Text/AtalsDataMap.bytes", "Name@Sheets\nroad@a@b\nquarry@a\nroad@c"u8.ToArray()) })
        {
            string path = Path.Combine(_folder.FullName, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        }

        Files.Source = new UpdatedFiles(new FolderFiles(_folder.FullName));
    }

    private static byte[] Dot { get; } = Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==");

    public void Dispose()
    {
        _host.Dispose();
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void An_asset_comes_at_once_and_only_as_what_it_is()
    {
        var picture = NManagerAssets.LoadLocalAsset<Texture>("UI/dot.png");
        Assert.Equal(1, picture?.Width);
        // Two loads of one path give two objects, so a caller can't count on sharing the texture.
        Assert.NotSame(picture, NManagerAssets.LoadLocalAsset<Texture>("UI/dot.png"));
        // The file exists but holds no picture, so asking for a Texture gives null and doesn't
        // throw.
        Assert.Null(NManagerAssets.LoadLocalAsset<Texture>("Text/AtalsDataMap"));
        Assert.Null(NManagerAssets.LoadLocalAsset<byte[]>("../outside"));

        _host.Offer("UI/dot", "new");
        _host.Check();
        Assert.True(_host.Download());
        Assert.Equal("new", Encoding.UTF8.GetString(NManagerAssets.LoadLocalAsset<byte[]>("UI/dot.png")!));
        // The download replaces what LoadLocalAsset finds, while LoadStreamingAsset still reads
        // the folder's own bytes.
        Assert.Equal(Dot, NManagerAssets.LoadStreamingAsset<byte[]>("UI/dot"));
    }

    [Fact]
    public void A_label_brings_all_that_lies_under_it()
    {
        var all = AssetManager.Preload("UI");
        // Asking again for the same label gives the very same task, not a second load.
        Assert.Same(all, AssetManager.Preload("UI"));
        _host.Run(() => all.IsCompleted);
        // Ordinal order puts "UI/Deep/dot" first, since a capital D sorts before a small d. The
        // names carry no extension.
        Assert.Equal(["UI/Deep/dot", "UI/dot"], all.Result.Cast<Texture>().Select(static picture => picture.Name).Order(StringComparer.Ordinal));
        AssetManager.ReleasePreloads();
        Assert.False(AssetManager.IsPreload("UI"));
    }

    [Fact]
    public void The_last_line_of_a_level_names_its_sheets()
    {
        bool done = false;
        NAtalsDataMapLoader.SetAtalsDataMap(() => done = true);
        _host.Run(() => done);
        // "road@a@b" is replaced as a whole by the later "road@c", so road has only c, while
        // quarry keeps a.
        Assert.Equal(["c", "a"], new[] { "road", "quarry" }.SelectMany(static level => NAtalsDataMapLoader.levelName2Atla[level].LevelAtlas));
    }
}
