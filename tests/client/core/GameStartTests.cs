/*
 * Plays the start of the game from the first message to the typed name, against a local server.
 * Two failures come first, no server and then a table that can't be read, and confirming each
 * message begins another attempt. Run steps the loop until a condition holds, and NextMessage,
 * Confirm and the test itself wait through it. The file source and the view container are static,
 * so state is shared with other tests.
 */
using System.Text;

namespace Client.Tests.Core;

public sealed class GameStartTests : IDisposable
{
    private const string Table = "Text/Data/DataItem.bytes";

    private readonly Loop _loop = new();
    private readonly IFiles _files = Files.Source;
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();

    /// <summary>Of the test before, which may have left a message open.</summary>
    private readonly NViewContainerBase? _left = NViewContainerBase.Instance;

    /// <summary>
    /// The test's own server is disposed when the test method ends, before this runs, so the folder
    /// is deleted last.
    /// </summary>
    public void Dispose()
    {
        LuaScriptMgr.Instance?.Node.Destroy();
        _loop.Step(0.03);
        Files.Source = _files;
        _folder.Delete(recursive: true);
    }

    /// <summary>The game's files, one of them broken at first.</summary>
    private sealed class Mended : IFiles
    {
        private readonly GameFiles _files = new();
        private bool _broken = true;

        public Stream? Open(string address)
        {
            // The first opening of the table gets the broken text; later ones, like other
            // addresses, go to the real files.
            if (address != Table || !_broken)
                return _files.Open(address);

            _broken = false;
            // The fourth line has a word in the int column TYPE, which is what the expected
            // message names.
            return new MemoryStream(Encoding.UTF8.GetBytes("ID@TYPE\nid@type\nint@int\n7@sword"));
        }
    }

    [Fact]
    public void The_game_says_what_is_missing_and_then_leads_a_newcomer_to_a_name()
    {
        NGameConfig.Language = ESystemLanguage.English;
        Files.Source = new Mended();
        InterfaceWords.Register();
        NGameConfig.UseServer("http://127.0.0.1:1");
        GameStart.Begin();
        Assert.Equal("The servers don't answer. Shall we try again?", NextMessage());

        using var server = new Server.GameServer(new() { DataFolder = _folder.FullName, BundleFolder = _folder.FullName, Log = _ => { } });
        NGameConfig.UseServer(server.Start().Web);
        // The server answers now, so this attempt gets as far as the broken table.
        Confirm();
        Assert.Equal($"{Table}: line 4, column \"TYPE\": \"sword\" isn't a whole number", NextMessage());

        Confirm();
        Run(() => Scenes.Active == "SLogin");
        Assert.Contains("server_name", NDataGamePackage.ServerListData);
        Assert.NotEmpty(NGlobal.SysItemInfoList.ElementList);

        Run(() => Find("start") != null);
        Find("start")!.Send("OnClick");
        Run(() => NViewContainerBase.Instance!.TopViewName() == "UIInputName");
        Assert.Equal("The Road", NGlobal.MGame.ZoneName);

        // The proposed name gives way to what is typed.
        Run(() => Find("m_input")?.Get<Input>() is { IsSelected: true });
        Keys.Type("Mira");
        Run(() => Find("m_input")!.Get<Input>()!.Value == "Mira");
    }

    private static Node? Find(string button) => NViewContainerBase.Instance!.Node.Descendant(button);

    /// <summary>
    /// Waits for a container other than the one left by an earlier test, whose open message could
    /// otherwise be read as this game's.
    /// </summary>
    private string NextMessage()
    {
        Run(() => NViewContainerBase.Instance is { } views && views != _left && views.IsMessageOpen());
        return NViewContainerBase.Instance!._message!.contentLabel.Text.Trim();
    }

    private void Confirm()
    {
        var old = NViewContainerBase.Instance!;
        old._message!.ButtonOk();
        // Confirming leads to a new container. Without this wait the next NextMessage could read
        // the old message again.
        Run(() => NViewContainerBase.Instance != old);
    }

    private void Run(Func<bool> until)
    {
        // Gives up after 3000 steps, which are 90 seconds for the game and at least 30 real ones.
        // The sleep leaves time to the server's threads. The condition is asked once more at the
        // end, so it must be repeatable.
        for (int i = 0; i < 3000 && !until(); i++)
        {
            _loop.Step(0.03);
            Thread.Sleep(10);
        }

        Assert.True(until());
    }
}
