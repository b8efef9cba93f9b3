using Engine;

namespace Benchmark;

/// <summary>
/// A busy frame without a window: 2,000 widgets of which a tenth moves, and 30 figures that run. It should take less than
/// 4 ms, drawing aside, and allocate nothing that recurs. Needs the built content (./play or ./test makes it).
/// </summary>
internal static class FrameBenchmark
{
    private const int Widgets = 2000;
    private const int Figures = 30;

    public static int Run()
    {
        Files.Source = new FolderFiles("artifacts/content", "content", "content/ui");
        var loop = new Loop { Failed = static e => throw e };
        Screen.Canvas = new NoCanvas();

        var world = new Node("world");
        new Node("eye", world).Add(new Camera()).Node.Position = new(0, 10, -20);
        for (int i = 0; i < Figures; i++)
        {
            var figure = ModelAsset.Load("Figure/corin").Create();
            figure.SetParent(world);
            figure.Position = new(i % 6 * 2 - 5, 0, i / 6 * 2);
            var player = figure.Get<ClipPlayer>()!;
            player.Play(player.States[i % player.States.Count].Name);
        }

        var moving = new List<Node>();
        var panel = new Node("panel").Add(new Panel());
        for (int i = 0; i < Widgets; i++)
        {
            var node = new Node($"widget{i}", panel.Node) { LocalPosition = new(i % 40 * 12 - 240, i / 40 * 12 - 300, 0) };
            if (i % 2 == 0)
                node.Add(new Sprite { SpriteName = "card", Width = 40, Height = 12, Depth = i % 7 });
            else
                node.Add(new Label { Text = $"Line {i}", FontSize = 10, Width = 60, Height = 12, Depth = i % 7 });
            if (i % 10 == 0)
                moving.Add(node);
        }

        return FrameTimes.Measure(loop, $"{Widgets} widgets and {Figures} figures", frame =>
        {
            foreach (var node in moving)
                node.LocalPosition += new Double3(frame % 2 == 0 ? 1 : -1, 0, 0);
        }) ? 0 : 1;
    }
}
