/*
 * Checks how a scroll view moves its content behind a fixed window, and how a layout places
 * children in a grid or table. The constructor builds a list of ten rows, each 100 high, in a
 * panel that shows 300. Scroll tests move it by direct calls or by a real touch, then run the loop
 * so that springs and flicks can play out. The node carries both panel and content, so its
 * position and the clip area have to change together.
 */
using System.Numerics;

namespace Engine.Tests;

public class ScrollTests
{
    private readonly Loop _loop = new();
    private readonly ScrollView _scroll;
    private readonly Panel _panel;

    public ScrollTests()
    {
        new Node("camera").Add(new Camera { Orthographic = true, OrthoSize = 480, Near = -1 });
        var node = new Node("list");
        _panel = node.Add(new Panel { ClipRegion = new(0, 0, 200, 300) });
        _scroll = node.Add(new ScrollView());
        for (int i = 0; i < 10; i++)
            new Node($"row{i}", node) { LocalPosition = new(0, -i * 100, 0) }.Add(new Sprite { Width = 200, Height = 100 });
    }

    [Fact]
    public void The_view_stays_where_it_is_while_the_content_moves()
    {
        _scroll.ResetPosition();
        // The first row reaches up to 50 and the window to 150, so the start lies at 150 - 50 =
        // 100. The clip area is measured in the moved node's own space and goes the other way:
        // -150 - 100 = -250.
        Assert.Equal(100, _scroll.Node.LocalPosition.Y);
        Assert.Equal(new Rect(-100, -250, 200, 300), _panel.ClipArea);

        int moves = 0;
        _panel.OnClipMove = _ => moves++;
        _scroll.MoveRelative(new(0, 40, 0));
        // After 40 more the node is at 140 and the top of the clip area at 10; their sum, the edge
        // on screen, is still 150.
        Assert.Equal(150, _panel.ClipArea.Top + _scroll.Node.LocalPosition.Y);
        _loop.Step(0.03);
        _loop.Step(0.03);
        // Two frames pass after one move, and the second must not report it again.
        Assert.Equal(1, moves);
    }

    [Fact]
    public void A_hidden_list_goes_back_to_its_start_too()
    {
        var page = new Node("page");
        _scroll.Node.SetParent(page);
        _scroll.MoveRelative(new(0, 400, 0));
        page.SetActive(false);
        _scroll.ResetPosition();
        Assert.Equal(100, _scroll.Node.LocalPosition.Y);
    }

    [Fact]
    public void A_drag_beyond_the_end_springs_back()
    {
        _scroll.ResetPosition();
        double start = _scroll.Node.LocalPosition.Y;
        bool? inside = null;
        _scroll.DragState += state => inside = state;
        _scroll.OnPress(true);
        _scroll.OnDrag(new(30, 50));
        Assert.True(inside);
        // The drags add up to 50 - 150 = -100, so the first row hangs 100 below the top of the
        // window. The list goes up and down, so the 30 to the side is dropped.
        _scroll.OnDrag(new(0, -150));
        Assert.False(inside);
        Assert.Equal(0, _scroll.Node.LocalPosition.X);

        _scroll.OnPress(false);
        // Sixty frames, 1.8 s, give the spring time to settle; hence the tolerance below.
        for (int i = 0; i < 60; i++)
            _loop.Step(0.03);
        Assert.Equal(start, _scroll.Node.LocalPosition.Y, 0.01);
    }

    [Fact]
    public void A_flick_runs_on_and_stops_under_the_finger()
    {
        _scroll.ResetPosition();
        _scroll.OnPress(true);
        // Each drag gets its own frame, so the list has a speed, 20 units in 0.03 s, when the
        // finger leaves.
        for (int i = 0; i < 5; i++)
        {
            _scroll.OnDrag(new(0, 20));
            _loop.Step(0.03);
        }

        double lifted = _scroll.Node.LocalPosition.Y;
        _scroll.OnPress(false);
        for (int i = 0; i < 5; i++)
            _loop.Step(0.03);
        Assert.True(_scroll.Node.LocalPosition.Y > lifted + 10);

        _scroll.OnPress(true);
        double held = _scroll.Node.LocalPosition.Y;
        _loop.Step(0.03);
        Assert.Equal(held, _scroll.Node.LocalPosition.Y);
    }

    [Fact]
    public void A_tap_leaves_the_margin_that_the_content_was_placed_with()
    {
        // Ten units short of the start at 100. A press and release without a drag must not pull
        // the list there.
        _scroll.MoveRelative(new(0, 90, 0));
        _scroll.OnPress(true);
        _scroll.OnPress(false);
        _loop.Step(0.03);
        Assert.Equal(90, _scroll.Node.LocalPosition.Y);
    }

    [Fact]
    public void A_list_follows_the_finger_also_when_the_touched_row_has_gone()
    {
        _scroll.ResetPosition();
        var row = new Node("touched", _scroll.Node);
        row.Add(new Hitbox { Size = new(200, 100) });
        row.Add(new ScrollForwarder { ScrollView = _scroll });
        Touches.Press(0, new(320, 580));
        _loop.Step(0.03);
        // The row that took the press goes while the finger is down. Neither that nor KeepInSight
        // may end the drag: 100 down on the screen still moves the list from 100 to 0.
        row.Destroy();
        _scroll.KeepInSight();
        Touches.Move(0, new(320, 480));
        _loop.Step(0.03);
        Assert.Equal(0, _scroll.Node.LocalPosition.Y);

        Touches.Release(0);
        for (int i = 0; i < 60; i++)
            _loop.Step(0.03);
        Assert.Equal(100, _scroll.Node.LocalPosition.Y, 0.01);
    }

    /// <summary>
    /// The second of four children is inactive and leaves no gap, so three are placed. With 0
    /// columns they share one row, centred at -50, 0 and 50. With one column around the centre they
    /// stand at 20, 0 and -20.
    /// </summary>
    [Theory]
    [InlineData(Pivot.TopLeft, 2, "0,0 50,0 0,-20")]
    [InlineData(Pivot.Top, 0, "-50,0 0,0 50,0")]
    [InlineData(Pivot.Center, 1, "0,20 0,0 0,-20")]
    public void A_grid_places_its_active_children(Pivot pivot, int columns, string places)
    {
        var grid = new Node("grid").Add(new Layout { CellWidth = 50, CellHeight = 20, Columns = columns, Pivot = pivot });
        var items = Enumerable.Range(0, 4).Select(i => new Node($"{i}", grid.Node)).ToList();
        items[1].SetActive(false);
        items.RemoveAt(1);
        _loop.Step(0.03);
        Assert.Equal(places, string.Join(' ', items.Select(i => $"{i.LocalPosition.X},{i.LocalPosition.Y}")));
        // The layout does its work in one step and then switches itself off.
        Assert.False(grid.Enabled);
    }

    [Fact]
    public void A_table_takes_the_room_that_its_children_need()
    {
        var table = new Node("table").Add(new Layout { Kind = LayoutKind.Table, Columns = 1, Padding = new(0, 5) });
        var items = new[] { 40, 100 }.Select(height => new Node("row", table.Node).Add(new Sprite { Width = 60, Height = height }).Node).ToArray();
        table.RepositionNow();
        // Each row takes its height plus 5 above and below. The first has its middle at -(5 + 20)
        // = -25 and fills 50, so the second lies at -(50 + 5 + 50) = -105. Half the width of 60
        // gives x 30.
        Assert.Equal([new(30, -25, 0), new(30, -105, 0)], items.Select(i => (Vector3)i.LocalPosition));
    }
}
