/*
 * Checks what happens when a button is tapped, held, dragged or hidden under the finger. Some
 * tests send OnPress, OnDrag and OnClick straight to a node, others press at a point on the screen
 * and need a Hitbox there. The component under test is added to _node or a child of it, the stage
 * runs for as long as the finger stays down, and counters or a list of names show what was called.
 */
using System.Numerics;

namespace Client.Tests;

public class PressTests
{
    private readonly Stage _stage = new();
    private readonly Node _node;

    public PressTests() => _node = new("button", _stage.Interface) { Layer = _stage.Interface.Layer };

    /// <summary>A held button calls in every frame, so the last case says only that there are many.</summary>
    [Theory]
    [InlineData(0.05, false, 1, 1)]
    [InlineData(0.05, true, 0, 0)]
    [InlineData(0.5, false, 5, 1)]
    public void A_button_that_is_held_goes_on_calling(double seconds, bool drags, int least, int ends)
    {
        int on = 0, off = 0;
        var press = _node.Add<NEventLongPress>();
        press.m_onCallback.Add(() => on++);
        press.m_offCallback.Add(() => off++);

        _node.Send("OnPress", true);
        _stage.Run(seconds);
        if (drags)
            _node.Send("OnDrag", new Vector2(20, 0));
        _stage.Run(0.01);
        _node.Send("OnPress", false);
        // A drag ends the press without a click, so neither callback may run in that case. A short
        // tap gives one call and one end.
        if (!drags)
            _node.Send("OnClick");
        // Taken at the release, so that any call in the 0.3 s afterwards shows up as a difference.
        int heard = on;
        _stage.Run(0.3);

        // The two short cases must match exactly; only the held one may lie anywhere from 5 to 10.
        Assert.InRange(on, least, least == 5 ? 10 : least);
        Assert.Equal((heard, ends), (on, off));
    }

    [Fact]
    public void Holding_a_button_clicks_another_until_the_finger_is_lifted_but_not_while_the_player_waits()
    {
        int clicks = 0;
        var target = new Node("target", _stage.Interface).Add<Button>();
        target.Click.Add(() => clicks++);
        var press = _node.Add(new NButtonLongPress { button = target });
        _node.Add(new Hitbox { Size = new(100, 50) });
        Touches.Press(0, new(320, 480));
        _stage.Run(0.6);
        Assert.Equal(2, clicks);

        // The finger stays down throughout. A whole second of waiting adds no click, and the next
        // one comes soon after the wait ends, without a new press.
        _stage.Container.RunWait();
        _stage.Run(1);
        Assert.Equal(2, clicks);
        _stage.Container.CloseWait();
        _stage.Run(0.1);
        Assert.Equal(3, clicks);

        // Lifted while it was switched off.
        press.Enabled = false;
        Touches.Release(0);
        _stage.Run(0.1);
        // The component was off when the finger lifted, so on its return it must see that nothing
        // is held and not go on clicking.
        press.Enabled = true;
        _stage.Run(1);
        Assert.Equal(3, clicks);
    }

    [Theory]
    [InlineData(0.05, 1)]
    [InlineData(0.5, 0)]
    public void A_tap_on_an_item_is_for_its_row_unless_it_was_held(double seconds, int clicks)
    {
        int heard = 0;
        _node.Add(new Hitbox { Size = new(100, 50) });
        _node.Add<Button>().Click.Add(() => heard++);
        var item = new Node("item", _node);
        item.Add(new Hitbox { Size = new(20, 20) });
        item.Add<NFormulaSelect>();
        item.Send("OnPress", true);
        _stage.Run(seconds);
        item.Send("OnPress", false);
        // The click is sent in both cases, so the item itself must judge by the length of the
        // press whether to pass it on to the button on its parent.
        item.Send("OnClick");
        Assert.Equal(clicks, heard);
    }

    [Fact]
    public void A_button_hidden_under_the_finger_comes_back_in_its_own_size()
    {
        _node.LocalScale = new(2);
        var (box, part) = (_node.Add(new Hitbox { Size = new(100, 50) }), new Node("part", _node));
        _node.Add<NEventButtonScale>();
        _node.Add(new NEventButtonScale2 { m_objects = [part] });
        _stage.Run(0.05);
        _node.Send("OnPress", true);
        _stage.Run(0.1);
        // Everything shrinks to 0.9 of its own size: 2 to 1.8, 1 to 0.9 and the box from 100x50 to
        // 90x45.
        Assert.Equal((1.8f, 0.9f, new Vector2(90, 45)), (_node.LocalScale.X, part.LocalScale.X, box.Size));

        // Hidden without a release, each node must come back at its own scale, not at 1 for both
        // and not still shrunk.
        _node.SetActive(false);
        _node.SetActive(true);
        Assert.Equal((2, 1), (_node.LocalScale.X, part.LocalScale.X));
    }

    [Theory]
    [InlineData(0.1, "OnGestureClick")]
    [InlineData(0.6, "OnGestureLongStart OnGestureLong OnGestureLong OnGestureLongEnd")]
    public void Scripts_hear_whether_a_widget_was_tapped_or_held(double seconds, string heard)
    {
        var scripts = _stage.Interface.Add<Scripts>();
        _node.Add(new Hitbox { Size = new(100, 50) });
        _node.Add(new NGestureLongPress { m_gesture = _node.Add<NLuaWidgetBase>() });
        // A hold of 0.6 s gives one start, two repeats and one end, and no click. A press of 0.1 s
        // gives the click alone.
        _stage.Hold(seconds);
        Assert.Equal(heard, string.Join(' ', scripts.Heard));
    }
}
