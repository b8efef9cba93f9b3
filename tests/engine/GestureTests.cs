/*
 * Feeds made-up fingers to a pan and a tap gesture on one node and compares the notices they send.
 * The constructor wires both gestures to one list, so the order between them is checked too. The
 * tests give their input to Touches, then let Steps run the loop in frames of 1/30 s.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class GestureTests
{
    private readonly Loop _loop = new();
    private readonly List<string> _notices = [];
    private readonly PanGesture _pan;

    public GestureTests()
    {
        var node = new Node("field");
        _pan = node.Add<PanGesture>();
        _pan.Started += () => _notices.Add("start");
        _pan.Moved += () => _notices.Add($"move {_pan.ActiveTouches[0].Position.X}");
        _pan.Completed += () => _notices.Add("end");
        node.Add<TapGesture>().Tapped += at => _notices.Add($"tap {at.X}");
    }

    [Fact]
    public void A_press_and_release_within_one_frame_is_still_a_tap()
    {
        Touches.Press(0, new(5, 5));
        Touches.Release(0);
        Steps(3);
        Assert.Equal(["start", "end", "tap 5"], _notices);
    }

    [Fact]
    public void Taps_that_a_slow_picture_cannot_show_in_time_end_soon_after_the_finger()
    {
        // The seven taps come from one finger before the first frame. Of these, 2, 3 and 4 are
        // expected to drop out, while 1, 5, 100 and 200 remain.
        foreach (int x in (int[])[1, 2, 3, 4, 5, 100, 200])
        {
            Touches.Press(0, new(x, 5));
            Touches.Release(0);
        }

        Steps(20);
        Assert.Equal(["tap 1", "tap 5", "tap 100", "tap 200"], _notices.Where(notice => notice.StartsWith("tap")));
    }

    [Fact]
    public void A_pan_ends_with_its_last_finger_and_isnt_a_tap()
    {
        Touches.Press(0, new(0, 0));
        Steps(1);
        Touches.Move(0, new(20, 0));
        Touches.Move(0, new(40, 0));
        Touches.Press(1, new(7, 0));
        Steps(1);
        // Both moves fall into one frame and add up: 20 + 20 = 40.
        Assert.Equal(new Vector2(40, 0), Touches.All[0].Delta);
        Touches.Release(0);
        Steps(2);
        Touches.Release(1);
        Steps(1);
        // "move 7" comes once finger 0 is gone and finger 1 stands first in ActiveTouches. Finger
        // 1 stayed where it was pressed, so its release is a tap even though the pan has moved.
        Assert.Equal(["start", "move 40", "move 7", "end", "tap 7"], _notices);
    }

    [Fact]
    public void A_finished_pan_needs_a_new_press()
    {
        Touches.Press(0, new(0, 0));
        Steps(1);
        _pan.Finish();
        Touches.Move(0, new(50, 0));
        Steps(2);
        Assert.Equal(["start", "end"], _notices);
    }

    [Fact]
    public void What_a_widget_holds_is_no_gesture()
    {
        // The value is dropped; what counts is that Touches is used before the Input callback
        // below is registered.
        _ = Touches.All;
        _loop.Every(Phase.Input, () => Touches.All.ToList().ForEach(t => t.Taken = true));
        Touches.Press(0, new(0, 0));
        Steps(1);
        Touches.Release(0);
        Steps(1);
        Assert.Empty(_notices);
    }

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++)
            _loop.Step(1 / 30.0);
    }
}
