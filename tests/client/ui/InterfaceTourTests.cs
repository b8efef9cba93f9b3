/*
 * Plays one long route through the interface: scroll a list of 1000 rows, open a room from the
 * last one, answer a message, see the tip and go back. The two templates name the nested classes
 * as table data, cell and component, so the views are built from text. Tour carries out the
 * written steps while Play moves the stage's time forward. The row number travels from Door in an
 * NIntent, and the test reads it back from the current view's data.
 */
namespace Client.Tests;

/// <summary>Uses the interface as a player does, with a finger.</summary>
public class InterfaceTourTests
{
    private const string List = """
        UIList NViewBase
          list    table y 80 600x400 ^10 data=Doors cell=Door key=_rows
            item  600x76 hit
              name label 20
        """;

    private const string Room = """
        UIRoom NViewBase
          floor   sprite panel_window 640x960 hit
          ask     node 200x60 0,100 hit Question
          back    node 200x60 0,-100 hit NBackView
        """;

    [Fact]
    public void A_finger_finds_its_way_through_a_long_list_panels_a_message_and_a_tip()
    {
        var stage = new Stage(("UI/Test/UIList", List), ("UI/Test/UIRoom", Room));
        stage.Container.RegisterViewBaseByPerfabPath("UIList", "UI/Test/UIList");
        stage.Container.RegisterViewBaseByPerfabPath("UIRoom", "UI/Test/UIRoom");
        stage.Container.OverLayerView("UIList");
        stage.Run(0.1);
        var table = stage.Container.ViewByNameSyn("UIList")!.Node.GetBelow<NTableView>()!;

        Play(stage, "drag 320,500 320,700 0.1", "pause 1");
        Assert.False(table.IsVisible(0));
        table.ScrollViewToIndex(999);
        // The cell for row 999, the last of 1000, is fetched after scrolling to it, and its node's
        // name tells the tour where to tap.
        Play(stage, $"tap {table.UseCellByIndex(999)!.Node.Name}", "wait ask 1");
        Assert.Equal(999, stage.Container.CurrentViewData<int>("door"));

        // The order matters: the tip opens from the message's answer, so its text is looked for
        // after the box has gone.
        Play(stage, "tap ask", "wait enterButton 1", "tap enterButton", "gone UIMessageBox 1", "text text Yes", "tap back", "gone UIRoom 1", "gone UITips 3");
        Assert.Equal("UIList", stage.Container.TopViewName());
        // The list must come back where it was left, still scrolled to its end.
        Assert.True(table.IsVisible(999));
    }

    private static void Play(Stage stage, params string[] steps)
    {
        // The tour waits for the stage to move on, so the loop has to step it until the task is
        // completed.
        var tour = new Tour("tour", steps, static _ => Task.CompletedTask, static () => Stillness.Holds).Play();
        while (!tour.IsCompleted)
            stage.Run(0.03);
        // A failed tour counts as completed too; asking for the result throws its exception here.
        tour.GetAwaiter().GetResult();
    }

    private sealed class Doors : NTableData
    {
        public override int CellCount() => 1000;
    }

    private sealed class Door : NTableCell2
    {
        private int _index;

        /// <summary>
        /// Remembers the row drawn last, which OnClick then sends on.
        /// </summary>
        public override void DrawCell(int index, object? data) => _index = index;

        protected override void OnClick()
        {
            var data = new NIntent();
            data.Push("door", _index);
            NViewContainerBase.Instance!.OverLayerView("UIRoom", data);
        }
    }

    private sealed class Question : Component
    {
        internal void OnClick() => NViewContainerBase.Instance!.CreateInfo(
            "Is anybody in?", EMessageType.EMT_TWOBTN, static () => NViewContainerBase.Instance!.OpenTips("Yes"));
    }
}
