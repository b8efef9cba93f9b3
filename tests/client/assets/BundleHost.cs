/*
 * Plays both ends of a bundle download: a local web server that answers with what a test has
 * offered, and the game's settings pointed at it. A test calls Offer, then Check to compare the
 * lists, Download to fetch, and Read to see which file the game now opens. The server answers on
 * other threads while Run steps the game's loop until a callback has come. The settings are
 * static, so Dispose has to put them back.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using Client.Tests.Net;

namespace Client.Tests.Assets;

/// <summary>A server with bundles, and a game that has an installed file and an empty folder for what it downloads.</summary>
internal sealed class BundleHost : IFiles, IDisposable
{
    public const string Installed = "UITexture/login";

    private readonly HttpListener _web;
    private readonly Loop _loop = new();
    /// <summary>
    /// Field initializers run before the constructor's body, so this and the next field hold what
    /// was set before the host changed it.
    /// </summary>
    private readonly IFiles _files = Files.Source;
    private readonly string _downloads = NManagerPlatform.DataFolder;
    private readonly SortedDictionary<string, (byte[] Bytes, string Version, string Hash)> _bundles = new(StringComparer.Ordinal);

    public BundleHost()
    {
        _web = WebServer.Start(out string address);
        Address = address;
        _ = Serve();

        Log.Write = (_, _) => { };
        NGameConfig.BundleServerPath = Address;
        NManagerPlatform.DataFolder = Folder;
        Files.Source = new UpdatedFiles(this);
        NManagerDownload2.Initialize();
    }

    public string Address { get; }
    public string Folder { get; } = Directory.CreateTempSubdirectory("bundles").FullName;

    /// <summary>The names that were asked for, in order.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>So many answers are cut short.</summary>
    public int Cuts { get; set; }

    /// <summary>The file whose answer never ends, and the one of which nothing comes after the beginning.</summary>
    public string? Endless { get; set; }
    public string? Stalled { get; set; }

    public string LocalList => NGlobal.MDownload2!.LocalBundlePath();

    /// <summary>
    /// A hash is computed only for null, so an empty one goes into the list as it is. A name that
    /// is offered again replaces its old entry.
    /// </summary>
    public void Offer(string name, string content, string version = "1", string? hash = null)
    {
        var bytes = Encoding.UTF8.GetBytes(content);
        _bundles[name] = (bytes, version, hash ?? Convert.ToHexString(SHA256.HashData(bytes)));
    }

    public void Withdraw(string name) => _bundles.Remove(name);

    public (int Count, long Bytes) Check()
    {
        (int, long)? answer = null;
        NGlobal.MDownload2!.CheckDown((count, bytes) => answer = (count, bytes), NManagerDownload2.EDownloadType.CommonResource);
        Run(() => answer != null);
        return answer!.Value;
    }

    /// <summary>Whether all has come, which the game goes on with.</summary>
    public bool Download()
    {
        bool? done = null;
        NGlobal.MDownload2!.StartDown(_ => { }, success => done = success);
        Run(() => done != null);
        // Renews the list that reading goes by, even after a failed download, since some of the
        // files may have come.
        NGlobal.MDownload2.CacheLocalBundleInfo();
        return done!.Value;
    }

    public static string? Read(string address) => Files.Read(address) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    /// <summary>What came with the game.</summary>
    public Stream? Open(string address) => address == Installed ? new MemoryStream("installed"u8.ToArray()) : null;

    public void Dispose()
    {
        NGlobal.BundleInfoList = null;
        Files.Source = _files;
        NManagerPlatform.DataFolder = _downloads;
        _web.Close();
        Directory.Delete(Folder, recursive: true);
    }

    public void Run(Func<bool> until)
    {
        // At least a millisecond per step leaves about two seconds or more; after that the
        // assertion fails the test instead of letting it hang.
        for (int i = 0; i < 2000 && !until(); i++)
        {
            _loop.Step(0.001);
            Thread.Sleep(1);
        }

        Assert.True(until());
    }

    private async Task Serve()
    {
        try
        {
            while (true)
                Answer(await _web.GetContextAsync().ConfigureAwait(false));
        }
        catch (Exception end) when (end is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private void Answer(HttpListenerContext call)
    {
        // Two leading segments are dropped and the rest keeps its slashes: /x/y/UI/a.assetbundle
        // gives UI/a.assetbundle, whose bundle is then looked up as UI/a.
        string name = call.Request.Url!.AbsolutePath.Split('/', 4)[3];
        Asked.Add(name);
        byte[]? bytes = name == "NBundleInfos.bytes" ? List() : _bundles.GetValueOrDefault(Path.ChangeExtension(name, null)).Bytes;
        if (name == Endless + ".assetbundle" || name == Stalled + ".assetbundle")
        {
            // Not awaited, so that the server can take the next request while this answer hangs.
            _ = Drip(call.Response.OutputStream, name == Endless + ".assetbundle");
            return;
        }

        call.Response.StatusCode = bytes is null ? 404 : 200;
        // The list itself is spared. A cut answer lacks its last byte, "firs" for "first", while
        // the list still gives the size and hash of the whole.
        bool cut = Cuts > 0 && name != "NBundleInfos.bytes";
        if (cut)
            Cuts--;
        call.Response.Close(bytes is null ? [] : cut ? bytes[..^1] : bytes, willBlock: true);
    }

    /// <summary>
    /// Sends 1000 bytes, once or over and over, and leaves the answer open, so it is up to the game
    /// to give up.
    /// </summary>
    private static async Task Drip(Stream answer, bool goesOn)
    {
        try
        {
            do
                await answer.WriteAsync(new byte[1000]);
            while (goesOn);
        }
        catch (Exception gone) when (gone is HttpListenerException or ObjectDisposedException)
        {
            // The game has had enough.
        }
    }

    private byte[] List() => Encoding.UTF8.GetBytes("ID@ElementName@FileName@Version@Extension@FileBytes@Hash\r\n" +
        string.Concat(_bundles.Select(pair => $"-1@@{pair.Key}@{pair.Value.Version}@.assetbundle@{pair.Value.Bytes.Length}@{pair.Value.Hash}\r\n")));
}
