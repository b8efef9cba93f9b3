/*
 * Measures scrolling and opening on a stage built from templates, and returns 0 only if both keep
 * their limits. OwnTemplates has to be the file source before the first template is created, since
 * it serves the two measured panels from memory and leaves other addresses to the content folder.
 * Data and Cell are the table's rows, named in the list's template, which is why their assembly is
 * registered first.
 */
using System.Diagnostics;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;
using Client.Ui;
using Engine;

namespace Benchmark;

/// <summary>
/// Scrolls through a table of 10,000 rows, which should need no more cells than are seen plus two and allocate nothing that
/// recurs, and opens a panel of 200 nodes for the second time, which should take less than 2 ms.
/// </summary>
internal static class UiBenchmark
{
    private const int Rows = 10_000;
    private const int Openings = 200;

    public static int Run()
    {
        Files.Source = new OwnTemplates();
        InterfaceWords.Register();
        Classes.Add(typeof(Cell).Assembly);
        Log.Write = (level, text) => { };
        var loop = new Loop();
        var stage = Templates.Create("Frame/Interface")!;
        var views = stage.Add(new NViewContainerBase { _panelParent = stage.Child("middle")! });
        views.RegisterViewBaseByPerfabPath("UIList", "UI/UIList");
        views.RegisterViewBaseByPerfabPath("UIMany", "UI/UIMany");

        // A single & runs both measures, so the second is still printed when the first fails.
        bool good = Scroll() & Open();
        return good ? 0 : 1;

        bool Scroll()
        {
            views.OverLayerView("UIList");
            loop.Step(0.03);
            var table = views.ViewByNameSyn("UIList")!.Node.GetBelow<NTableView>()!;
            // A row takes 100, so a clip area 700 high fits 7 rows and allows 9 cells.
            int seen = (int)MathF.Ceiling(table.m_panel.ClipArea.Height / 100);
            // Warms up first, so that cells and buffers made once don't count as recurring.
            Run(600);

            long before = GC.GetAllocatedBytesForCurrentThread();
            double worst = Run(6000);
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            int cells = table.Node.GetAllBelow<Cell>(alsoInactive: true).Count;
            Console.WriteLine($"{Rows} rows: {cells} cells for {seen} that fit, {bytes} bytes in 6000 frames, slowest frame {worst:0.000} ms");
            // One object a frame would be far over 6000 bytes in 6000 frames, while a few single
            // allocations still pass.
            return cells <= seen + 2 && bytes < 6000;

            double Run(int frames)
            {
                double slowest = 0;
                for (int i = 0; i < frames; i++)
                {
                    long start = Stopwatch.GetTimestamp();
                    // At 100 a row, all 6,600 frames together move 244,200, about 2,442 rows, so
                    // the table's end isn't reached.
                    table.m_scrollView.MoveRelative(new Vector3(0, 37, 0));
                    loop.Step(1 / 30.0);
                    slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                }

                return slowest;
            }
        }

        bool Open()
        {
            var times = new List<double>();
            // Makes 201 openings: the first is cold, the second is judged, and the 200 after the
            // first give the median. Closing is outside the measured time.
            for (int i = 0; i <= Openings; i++)
            {
                long start = Stopwatch.GetTimestamp();
                views.OverLayerView("UIMany");
                loop.Step(1 / 30.0);
                times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                views.BackView();
                loop.Step(1 / 30.0);
            }

            Console.WriteLine($"panel of 200 nodes: first opening {times[0]:0.00} ms, second {times[1]:0.00} ms, later {times.Skip(1).Order().ElementAt(Openings / 2):0.00} ms");
            return times[1] < 2;
        }
    }
}

/// <summary>The game's templates, and two for the measures.</summary>
internal sealed class OwnTemplates : IFiles
{
    private const string List = """
        UIList NViewBase
          list    table y 100 600x700 ^10 data=Data cell=Cell
            item  600x96 hit
              frame sprite card sliced 600x96
              name  label 20 200x30
        """;

    private static readonly FolderFiles Folder = new(Path.GetFullPath("../../../content/ui", Here()));

    public Stream? Open(string address) => address switch
    {
        "UI/UIList.ui" => Stream(List),
        "UI/UIMany.ui" => Stream("UIMany NViewBase\n" + string.Concat(Enumerable.Range(0, 50).Select(Group))),
        _ => Folder.Open(address),
    };

    /// <summary>
    /// Each group has four nodes, so 50 groups make the 200. The empty last line ends the text with
    /// a line break, without which the next group would run into it.
    /// </summary>
    private static string Group(int i) => $"""
          g{i} node 0,{i * 10}
            back{i} button card sliced 200x40
            name{i} label "Line {i}" 20
              + NEventLabel key=_name
            mark{i} sprite dot_red 20x20

        """;

    private static MemoryStream Stream(string text) => new(Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// The compiler fills in this source file's path, so the content folder is found from any
    /// working directory.
    /// </summary>
    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}

internal sealed class Data : NTableData
{
    public override int CellCount() => 10_000;
}

internal sealed class Cell : NTableCell2
{
    private static readonly string[] Names = [.. Enumerable.Range(0, 100).Select(static i => $"Row {i}")];

    [Authored] public Label name { get; set; } = null!;

    /// <summary>
    /// The texts are made beforehand, as building one here would count as an allocation of the
    /// scrolling. Row 250 shows "Row 50".
    /// </summary>
    public override void DrawCell(int index, object? data) => name.Text = Names[index % Names.Length];
}
