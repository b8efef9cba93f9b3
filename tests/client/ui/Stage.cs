namespace Client.Tests;

/// <summary>A scene's interface without a window, with the templates of the game.</summary>
internal sealed class Stage
{
    public Stage()
    {
        Files.Source = new FolderFiles(Path.Combine(GameData.Folder, "ui"));
        InterfaceWords.Register();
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

    public void Run(double seconds)
    {
        for (double left = seconds; left > 0.001; left -= 0.05)
            Loop.Step(Math.Min(left, 0.05));
    }
}
