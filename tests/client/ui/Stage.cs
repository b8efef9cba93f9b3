using System.Text;

namespace Client.Tests;

/// <summary>A scene's interface without a window, with the templates of the game and those, or other files, that a test brings along.</summary>
internal sealed class Stage : IFiles
{
    private readonly FolderFiles _folder = new(Path.Combine(GameData.Folder, "ui"));
    private readonly Dictionary<string, string> _own;

    public Stage(params (string Address, string Text)[] own)
    {
        _own = own.ToDictionary(t => t.Address, t => t.Text);
        Files.Source = this;
        InterfaceWords.Register();
        Classes.Add(typeof(Stage).Assembly);
        // Templates come before some of the classes behind them, and panels of tests have none.
        Log.Write = (_, _) => { };
        Loop = new();
        Interface = Templates.Create("Frame/Interface")!;
        Container = Interface.Add(new NViewContainerBase { _panelParent = Interface.Child("middle")! });
        Run(0.03);
    }

    public Loop Loop { get; }
    public Node Interface { get; }
    public NViewContainerBase Container { get; }

    public Stream? Open(string address) =>
        _own.TryGetValue(Path.ChangeExtension(address, null), out var text) ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : _folder.Open(address);

    /// <summary>Lets frames pass until an operation has ended.</summary>
    public T Finish<T>(T work) where T : Task
    {
        for (int frames = 0; !work.IsCompleted && frames < 100; frames++)
            Run(0.05);
        Assert.True(work.IsCompletedSuccessfully);
        return work;
    }

    /// <summary>Rests a finger on what is in the middle of the screen.</summary>
    public void Hold(double seconds)
    {
        Touches.Press(0, new(320, 480));
        Run(seconds);
        Touches.Release(0);
        Run(0.05);
    }

    public void Run(double seconds)
    {
        for (double left = seconds; left > 0.001; left -= 0.05)
            Loop.Step(Math.Min(left, 0.05));
    }
}
