using System.Text;

namespace Client.Tests.Core;

public sealed class GameStartTests : IDisposable
{
    private const string Table = "Text/Data/DataItem.bytes";

    private readonly Loop _loop = new();
    private readonly IFiles _files = Files.Source;

    public void Dispose() => Files.Source = _files;

    /// <summary>The game's files, one of them broken at first.</summary>
    private sealed class Mended : IFiles
    {
        private readonly FolderFiles _folders = new(GameData.Folder, Path.Combine(GameData.Folder, "ui"));
        private bool _broken = true;

        public Stream? Open(string address)
        {
            if (address != Table || !_broken)
                return _folders.Open(address);

            _broken = false;
            return new MemoryStream(Encoding.UTF8.GetBytes("ID@TYPE\nid@type\nint@int\n7@sword"));
        }
    }

    [Fact]
    public void A_broken_table_is_named_and_the_player_can_try_again()
    {
        Files.Source = new Mended();
        InterfaceWords.Register();
        GameStart.Begin();
        Run(() => NViewContainerBase.Instance?.IsMessageOpen() ?? false);
        var message = NViewContainerBase.Instance!._message!;
        Assert.Equal($"{Table}: line 4, column \"TYPE\": \"sword\" isn't a whole number", message.contentLabel.Text.Trim());
        Assert.Equal("SUpdate", Scenes.Active);

        message.ButtonOk();
        Run(() => Scenes.Active == "SLogin");
        Assert.NotEmpty(NGlobal.SysItemInfoList.ElementList);
    }

    private void Run(Func<bool> until)
    {
        for (int i = 0; i < 500 && !until(); i++)
        {
            _loop.Step(0.03);
            Thread.Sleep(10);
        }

        Assert.True(until());
    }
}
