/*
 * Checks that a table reuses a few cells for many rows and keeps the right ones in use while it is
 * scrolled or refilled. The constructor opens a view from the template, where Rows supplies the
 * data and Row draws a cell. Fill pushes a row count to the view, which reaches Rows.InitData by
 * the key _rows, and Scroll moves the list and lets a frame pass. Shown then lists the texts of
 * the cells in use, by row.
 */
using System.Numerics;

namespace Client.Tests;

public class TableTests
{
    private const string Template = """
        UITestTable NViewBase
          list    table y 80 600x400 ^10 data=Rows cell=Row key=_rows
            item  600x76 hit
              name label 20
        """;

    private readonly Stage _stage = new(("UI/Test/UITestTable", Template));
    private readonly NTableView _table;

    public TableTests()
    {
        _stage.Container.RegisterViewBaseByPerfabPath("UITestTable", "UI/Test/UITestTable");
        _stage.Container.OverLayerView("UITestTable");
        _stage.Run(0.1);
        _table = _stage.Container.ViewByNameSyn("UITestTable")!.Node.GetBelow<NTableView>()!;
        _stage.Run(0.1);
    }

    private string Shown => string.Join(' ', _table.GetAllUseCell().OrderBy(c => c.Key).Select(c => ((Row)c.Value).Text));

    [Fact]
    public void A_table_shows_a_thousand_rows_with_the_cells_that_fit()
    {
        Fill(1000);
        int cells = _table.Node.Children.Count;
        // Rows are 80 high in a view of 400, so five fit, and one more is kept ready at each end
        // where there is one: 0 to 5 at the top, 0 to 6 one row further down.
        Assert.Equal("0 1 2 3 4 5", Shown);
        Scroll(80);
        Assert.Equal("0 1 2 3 4 5 6", Shown);
        Scroll(80);
        Assert.Equal("1 2 3 4 5 6 7", Shown);

        _table.ScrollViewToIndex(999);
        Assert.Equal("994 995 996 997 998 999", Shown);
        // Row 994 has a cell but is only the spare one above the view, so it doesn't count as
        // visible.
        Assert.True(_table.IsVisible(995) && _table.IsVisible(999) && !_table.IsVisible(994));
        _table.ScrollViewToIndex(990);
        Assert.Equal("989 990 991 992 993 994 995", Shown);
        _table.MoveTo(500);
        Assert.Equal("499 500 501 502 503 504 505", Shown);
        // Cells are taken over from rows that left, so moving through the table adds no nodes.
        Assert.Equal(cells, _table.Node.Children.Count);
    }

    [Fact]
    public void Rows_that_are_gone_give_their_cells_back_and_the_others_are_in_sight()
    {
        Fill(20);
        _table.ScrollViewToIndex(19);
        // The list still stands at row 19 and has to come back, or the three rows left would be
        // out of sight.
        Fill(3);
        Assert.Equal("0 1 2", Shown);
        Fill(0);
        Assert.Equal("", Shown);
        Fill(6);
        Assert.Equal("0 1 2 3 4 5", Shown);
    }

    [Fact]
    public void A_row_under_the_finger_stays_until_it_is_lifted()
    {
        Fill(50);
        // Without a window the screen is as large as the interface, and the list lies in its middle.
        Touches.Press(0, new(320, 640));
        _stage.Run(0.05);
        Assert.NotNull(Pointer.Pressed);
        Scroll(800);
        Assert.Contains("0 ", Shown);
        Touches.Release(0);
        _stage.Run(0.1);
        Scroll(1);
        // Scrolled by 801, the view begins in row 10, and 9 is the spare row above it.
        Assert.Equal("9 10 11 12 13 14 15", Shown);
    }

    private void Fill(int count)
    {
        _stage.Container.ViewByNameSyn("UITestTable")!.Push("_rows", count);
        _stage.Run(0.05);
    }

    private void Scroll(float by)
    {
        _table.m_scrollView.MoveRelative(new Vector3(0, by, 0));
        _stage.Run(0.05);
    }

    private sealed class Rows : NTableData
    {
        private int _count;

        public override int CellCount() => _count;

        public override object? CellData(int index) => index;

        public override void InitData(object? data)
        {
            // The count has to be set before TableChange, as the table asks for it by CellCount.
            // Without a number there are no rows.
            _count = data.AsInt() ?? 0;
            Get<NTableView>()!.TableChange();
        }
    }

    private sealed class Row : NTableCell2
    {
        [Authored] public Label name { get; set; } = null!;

        public string Text => name.Text;

        /// <summary>
        /// A cell is drawn again for other rows, so the text must be set each time.
        /// </summary>
        public override void DrawCell(int index, object? data) => name.Text = data.AsText();
    }
}
