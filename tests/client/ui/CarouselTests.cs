/*
 * Drives a paged panel with simulated touches and with pushed values, and checks where the view
 * comes to rest. The template lays three pages of 400 units side by side, so page n rests at x =
 * -400 * n. The stage must run between touches, since dragging and springing both take time. The
 * page is checked twice: by the view's position and by the number reported to the notice.
 */
namespace Client.Tests;

public class CarouselTests
{
    private const string Template = """
        Pages NViewBase
          view     panel 400x200
            + ScrollView axis=x
            + Spring
            page*3 picture 400x200 step=400,0
          touch    node 400x200 hit
            + NClickAndScroll m_dragScrollView=view
            + NEventSpringPanelEx key=_page Panel=view SpringScript=view PosList=[0,0,0 -400,0,0 -800,0,0] noticeUpdate=notice
          notice   Notice
        """;

    private readonly Stage _stage = new(("Pages", Template));
    private readonly NTreeRoot _root;
    private readonly Node _view;

    public CarouselTests()
    {
        var pages = Templates.Create("Pages", _stage.Container._panelParent)!;
        (_root, _view) = (pages.Get<NTreeRoot>()!, pages.Child("view")!);
        _stage.Run(0.1);
        _root.Push("init_count", 3);
    }

    /// <summary>By so many units a finger drags in so many seconds.</summary>
    [Theory]
    [InlineData(-100, 0.2, 1)]
    [InlineData(-100, 1.5, 0)]
    [InlineData(-260, 1.5, 1)]
    [InlineData(-260, 0.2, 1)]
    [InlineData(100, 0.2, 0)]
    public void A_flick_turns_the_page_and_a_slow_drag_only_beyond_its_middle(float way, double seconds, int page)
    {
        Touches.Press(0, new(400, 480));
        _stage.Run(0.05);
        for (double time = 0; time < seconds; time += 0.05)
        {
            // Moves in even steps of 0.05 seconds, so the speed is steady: 100 units in 0.2
            // seconds are four steps of 25.
            Touches.Move(0, new(400 + way * (float)((time + 0.05) / seconds), 480));
            _stage.Run(0.05);
        }

        Touches.Release(0);
        _stage.Run(2);
        Assert.Equal(-400 * page, _view.LocalPosition.X, 0.5);
        Assert.Equal(page, NoticedPage);
    }

    [Fact]
    public void The_panel_can_spring_or_jump_to_a_page()
    {
        _root.Push("_page", 2);
        _stage.Run(0.1);
        // Still between the pages after 0.1 seconds, so this key springs.
        Assert.InRange(_view.LocalPosition.X, -799, -1);
        // This key jumps at once and must also end the spring under way, or the view would drift
        // on to -800 within the next second.
        _root.Push("move_panel", 1);
        Assert.Equal(-400, _view.LocalPosition.X);
        _stage.Run(1);
        Assert.Equal((-400, 1), (_view.LocalPosition.X, NoticedPage));
    }

    private int NoticedPage => _root.Node.GetBelow<Notice>()!.Page;

    private sealed class Notice : Component
    {
        public int Page { get; private set; }

        internal void ChangeIndex(int page) => Page = page;
    }
}
