/*
 * Sets the content folder and the canvas, builds the scene, steps the loop until it is warm and
 * then measures 600 steps on this thread. The exit code is 0 only if the median step stays under
 * the limit and the steps allocate nothing; the slowest step and the corners drawn are just
 * printed.
 */
using System.Diagnostics;
using Engine;

// A full lobby screen and a full battle at once: what one frame costs the main thread, drawing calls aside.
const int Panels = 20, WidgetsInEach = 100, Figures = 30;
const int WarmUp = 300, Frames = 600;
const double Limit = 4;

string root = AppContext.BaseDirectory;
// Climbs from the program's folder to the first one that holds artifacts/content, so the working
// directory doesn't matter; above the root GetDirectoryName gives null and the search throws.
while (!Directory.Exists(Path.Combine(root, "artifacts", "content")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("artifacts/content; run tools/content first");
Files.Source = new FolderFiles(Path.Combine(root, "artifacts", "content"));

var loop = new Loop();
var canvas = new NoCanvas();
Screen.Canvas = canvas;
MakeInterface();
MakeFigures();
for (int i = 0; i < WarmUp; i++)
    loop.Step(1 / 30.0);

var times = new double[Frames];
int corners = canvas.Corners;
long before = GC.GetAllocatedBytesForCurrentThread();
for (int i = 0; i < Frames; i++)
{
    long start = Stopwatch.GetTimestamp();
    loop.Step(1 / 30.0);
    times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
}

// Taken before sorting and printing, which may allocate. The division cuts off, so fewer than 600
// bytes over the whole run count as 0.
long allocated = (GC.GetAllocatedBytesForCurrentThread() - before) / Frames;
Array.Sort(times);
Console.WriteLine($"{Panels * WidgetsInEach} widgets, {Figures} figures: {times[Frames / 2]:0.00} ms a frame, at worst {times[^1]:0.00}; {allocated} bytes allocated and {(canvas.Corners - corners) / Frames} corners drawn in each");
return times[Frames / 2] < Limit && allocated == 0 ? 0 : 1;

static void MakeInterface()
{
    int layer = Layers.Of("UI");
    new Node("uiCamera") { LocalPosition = new(0, 0, -5) }.Add(new Camera { Orthographic = true, OrthoSize = 1, Order = 10, Mask = 1 << layer });
    var ui = new Node("interface") { LocalScale = new(2 / 960f) };
    for (int p = 0; p < Panels; p++)
    {
        var panel = new Node("panel" + p, ui).Add(new Panel { Depth = p, StartingRenderQueue = 3000 + p });
        for (int i = 0; i < WidgetsInEach; i++)
        {
            var node = new Node("widget" + i, panel.Node) { LocalPosition = new(i % 10 * 60 - 270, i / 10 * 90 - 400, 0) };
            Widget widget = i % 3 == 0
                ? node.Add(new Label { Text = "Turn " + i, FontSize = 20 })
                : node.Add(new Sprite { SpriteName = "btn_primary" });
            (widget.Width, widget.Height, widget.Depth) = (56, 40, i % 7);
        }
    }

    ui.SetLayer(layer);
}

static void MakeFigures()
{
    var eye = new Node("camera") { LocalPosition = new(0, 28.6, -16.65) };
    eye.LookAt(Double3.Zero);
    eye.Add(new Camera { FieldOfView = 20, Mask = 1 << Layers.Of("Default") });
    for (int i = 0; i < Figures; i++)
    {
        var figure = ModelAsset.Load("Figure/" + (i % 2 == 0 ? "corin" : "puffcap")).Create();
        figure.SetParent(null);
        // Six in a row and five rows, centred on the point the camera looks at: x from -2.5 to
        // 2.5, z from -2 to 2.
        figure.LocalPosition = new(i % 6 - 2.5, 0, i / 6 - 2);
        var player = figure.Get<ClipPlayer>()!;
        player["Run"]!.Layer = 1;
        player.Play("Idle");
        // Warm-up and measurement make 900 steps or 30 seconds, so a fade of 100 is still under
        // way in the last measured frame.
        player.CrossFade("Run", seconds: 100);
    }
}
