/*
 * Plays touches and keys into the engine and checks which messages reach the nodes, in which
 * order. Helpers put a touch or key in place and run the loop a frame of 0.03 s, in which the
 * pointer looks for the hitbox on top and sends messages to its node. Recorder components turn
 * these into words such as "high press" in the shared list _notices, which Notices() reads and
 * empties, so each check covers what came since the last reading. Buttons and text inputs are
 * tested on the same footing, partly by sending them messages directly.
 */
using System.Numerics;

namespace Engine.Tests;

public class PointerTests
{
    private readonly Loop _loop = new();
    private readonly Node _root = new("interface");
    private readonly List<string> _notices = [];

    /// <summary>
    /// An OrthoSize of 480 is half the height, so the view is 960 units high and one unit is one
    /// pixel on the 640 by 960 screen that Place reckons with. Near is -1 so that nodes at z 0,
    /// level with the camera, are seen.
    /// </summary>
    public PointerTests() => new Node("camera").Add(new Camera { Orthographic = true, OrthoSize = 480, Near = -1 });

    [Fact]
    public void A_tap_presses_selects_and_then_clicks_what_lies_on_top()
    {
        Add("low", 0, 0, depth: 1);
        Add("high", 0, 0, depth: 2);
        Tap(0, 0);
        Assert.Equal("high press, high select, high release, high click", Notices());

        // Nothing lies at (300, 300), yet the tap still takes the selection away from the node
        // that had it.
        Tap(300, 300);
        Assert.Equal("high deselect", Notices());
    }

    [Fact]
    public void A_drag_ends_before_the_release_and_clicks_nothing()
    {
        Add("list", 0, 0);
        Add("other", 0, 200);
        Touch(0, 0);
        MoveTo(0, 8);
        MoveTo(0, 200);
        // The drag notice holds the last move alone, 200 - 8 = 192; the first 8 units appear in no
        // notice. The node under the finger hears "over" before the dragged one hears of the move.
        Assert.Equal("list press, list select, list drag start, other over, list drag (0, 192)", Notices());

        Touches.Release(0);
        Step();
        Assert.Equal("other out, list drag end, list release", Notices());
        // The touch can still be read in the frame of its release and is gone one frame later,
        // which is why Tap steps twice after letting go.
        Assert.NotNull(Pointer.Touch);
        Step();
        Assert.Null(Pointer.Touch);
    }

    [Fact]
    public void What_is_faded_out_cut_off_or_off_takes_no_touches()
    {
        // The three hitboxes below would each lie over this one: by the depth 9 of their panel or
        // by their own. The clip region is given by its centre, so it spans x 275 to 325 and
        // leaves out the touch at 0.
        Add("behind", 0, 0, depth: 0);
        var hidden = new Node("hidden", _root).Add(new Panel { Alpha = 0, Depth = 9 });
        Add("in a hidden panel", 0, 0, parent: hidden.Node);
        var cut = new Node("cut", _root).Add(new Panel { ClipRegion = new(300, 0, 50, 50), Depth = 9 });
        Add("cut off", 0, 0, parent: cut.Node);
        Add("off", 0, 0, depth: 9).Enabled = false;
        Tap(0, 0);
        Assert.StartsWith("behind press", Notices());
    }

    [Fact]
    public void A_button_within_a_cell_wins_over_the_cell_and_a_catcher_lies_where_its_depth_says()
    {
        var cell = new Node("cell", _root);
        // This hitbox has no widget to be fitted to, so its size is set by hand. It reaches 150
        // units each way, and the tap at (100, 100) meets it beside the button.
        Listen(cell).Size = new(300, 300);
        Add("button", 0, 0, depth: 5, parent: cell);
        Tap(0, 0);
        Assert.StartsWith("button press", Notices());
        Tap(100, 100);
        Assert.StartsWith("cell press", Notices());

        var catcher = Listen(new Node("catcher", _root));
        (catcher.Size, catcher.Depth) = (new(640, 960), 50);
        Tap(0, 0);
        Assert.StartsWith("catcher press", Notices());
    }

    [Fact]
    public void Two_quick_clicks_are_a_double_one_as_well()
    {
        // Added after the Recorder, so its "twice" stands behind "cell click" in the list.
        Add("cell", 0, 0).Node.Add(new DoubleClicks(_notices));
        Add("other", 200, 0);
        Tap(0, 0);
        Tap(200, 0);
        Tap(0, 0);
        // A click on another node in between breaks the pair, however quick the taps are.
        Assert.DoesNotContain("twice", Notices());
        Tap(0, 0);
        Assert.EndsWith("cell click, twice", Notices());
        // A third quick click does not pair with the second: the count begins anew after a double
        // click.
        Tap(0, 0);
        Assert.EndsWith("cell click", Notices());
    }

    [Fact]
    public void Quick_taps_mean_what_was_there_at_the_first()
    {
        var feed = Add("feed", 0, 0).Node.Add(new Button());
        var word = new Node("word", feed.Node).Add(new Label { Text = "Feed 3" });
        int clicks = 0;
        feed.Click.Add(() => clicks++);
        Tap(0, 0);
        // Another number in the label leaves the button the same to a reader, so the second quick
        // tap still clicks.
        word.Text = "Feed 2";
        Tap(0, 0);
        Assert.Equal(2, clicks);

        // Other words mean another action. A quick tap on them must not click, and clicks stays at
        // 2.
        word.Text = "Raise for 2000";
        Tap(0, 0);
        Add("buy", 0, 0, depth: 1);
        Notices();
        Tap(0, 0);
        // The new button gets press and release but no click, since it was not there when the
        // quick taps began.
        Assert.Equal((2, "buy press, feed deselect, buy select, buy release"), (clicks, Notices()));

        // Nobody can read while the picture stands still.
        _loop.Step(2);
        // One step of 2 s is a single frame, so it does not count as a pause. There is no "select"
        // here because the button already is selected.
        Tap(0, 0);
        Assert.Equal("buy press, buy release", Notices());

        // Twenty frames make 0.6 s, enough of a pause for the next tap to count.
        for (int i = 0; i < 20; i++)
            Step();
        Tap(0, 0);
        Assert.Equal("buy press, buy release, buy click", Notices());
    }

    [Fact]
    public void A_long_press_leaves_no_less_time_to_see_what_it_brought()
    {
        Add("close", 0, 0);
        Touch(0, 0);
        // The finger rests for 1.2 s. Were the time reckoned from the press, the pause would be
        // over before "close" is even clicked, and the tap on "buy" would go through.
        for (int i = 0; i < 40; i++)
            Step();
        Touches.Release(0);
        Step();
        Assert.EndsWith("close click", Notices());

        Add("buy", 0, 0, depth: 1);
        Tap(0, 0);
        Assert.EndsWith("buy release", Notices());
    }

    [Fact]
    public void A_series_that_was_ended_counts_again_only_after_a_pause()
    {
        Add("pay", 0, 0);
        Tap(0, 0);
        // Ends the series by hand. The button is the same and the tap quick, which would count
        // otherwise, as the second tap on "feed" does above.
        Pointer.IgnoreHurriedTaps();
        Notices();
        Tap(0, 0);
        Assert.Equal("pay press, pay release", Notices());

        for (int i = 0; i < 20; i++)
            Step();
        Tap(0, 0);
        Assert.EndsWith("pay click", Notices());
    }

    [Fact]
    public void What_comes_after_a_wait_leaves_as_much_time_to_see_it()
    {
        Add("pay", 0, 0);
        Tap(0, 0);
        Pointer.TouchEnabled = false;
        // The last tap is 1.2 s ago when touches come back, longer than the 0.6 s that suffice
        // elsewhere. The tap is refused all the same, so time spent waiting with touches off does
        // not count as a pause.
        for (int i = 0; i < 40; i++)
            Step();

        Pointer.TouchEnabled = true;
        Pointer.IgnoreHurriedTaps();
        Notices();
        Tap(0, 0);
        Assert.Equal("pay press, pay release", Notices());
    }

    [Fact]
    public void Touches_stay_off_only_until_the_scene_changes()
    {
        Add("button", 0, 0);
        Touch(300, 300);
        // Held over empty ground the touch belongs to nobody. Once touches are off, the next step
        // marks even this one as taken, so other code leaves it alone.
        Assert.False(Touches.All[0].Taken);
        Pointer.TouchEnabled = false;
        Step();
        Assert.True(Touches.All[0].Taken);
        Touches.Release(0);
        Step();
        Tap(0, 0);
        Assert.Equal("", Notices());

        // Loading goes on frame by frame within the loop, so the test has to step until it is
        // done.
        var load = Scenes.Load("next");
        while (!load.Done)
            Step();
        Assert.True(Pointer.TouchEnabled);
    }

    [Fact]
    public void A_disabled_button_lets_touches_through()
    {
        int clicks = 0;
        var button = Add("button", 0, 0, depth: 1).Node.Add(new Button());
        button.Click.Add(() => clicks++);
        Add("behind", 0, 0);
        Tap(0, 0);
        Assert.Equal(1, clicks);

        // Disabling the button also takes it out of the way, so the tap falls to the node beneath.
        button.IsEnabled = false;
        Notices();
        Tap(0, 0);
        Assert.Equal(1, clicks);
        Assert.StartsWith("behind press", Notices());
    }

    [Fact]
    public void A_hitbox_that_is_switched_off_under_the_finger_stays_off()
    {
        int clicks = 0;
        var cover = Add("cover", 0, 0, depth: 1);
        cover.Node.Add(new Button());
        Add("behind", 0, 0).Node.Add(new Button()).Click.Add(() => clicks++);
        // The messages are sent straight to the node, without a touch, so that the hitbox can go
        // off exactly between press and release. Had the release turned it on again, the cover
        // would catch the tap and clicks would stay 0.
        cover.Node.Send("OnPress", true);
        cover.Enabled = false;
        cover.Node.Send("OnPress", false);
        Tap(0, 0);
        Assert.Equal(1, clicks);
    }

    [Theory]
    [InlineData("lifted")]
    [InlineData("pressed again")]
    [InlineData("hidden")]
    [InlineData("disabled")]
    public void A_button_shrinks_under_the_finger_and_always_comes_back(string end)
    {
        var button = Add("button", 0, 0).Node.Add(new Button());
        button.Node.LocalScale = new(2);
        button.Node.Send("OnPress", true);
        _loop.Step(0.1);
        // Pressed, a button goes to 0.95 of its own scale: 2 * 0.95 = 1.9. Starting from 2 shows
        // that it does not simply return to 1.
        Assert.Equal(1.9f, button.Node.LocalScale.X);

        // The second press comes when the button may still be growing back. If it took the scale
        // of that moment as the one to return to, the button would end below 2.
        if (end == "pressed again")
        {
            button.Node.Send("OnPress", false);
            _loop.Step(0.1);
            button.Node.Send("OnPress", true);
            _loop.Step(0.1);
        }

        if (end is "lifted" or "pressed again")
            button.Node.Send("OnPress", false);
        else if (end == "hidden")
            button.Node.SetActive(false);
        else
            button.IsEnabled = false;
        _loop.Step(0.1);
        _loop.Step(0.1);
        Assert.Equal(2, button.Node.LocalScale.X);
    }

    [Fact]
    public void A_button_that_shrinks_away_from_the_finger_is_clicked_all_the_same()
    {
        Add("button", 0, 0).Node.Add(new Button());
        // The finger is near the right edge. As the button shrinks to 0.95, an edge at 50 moves in
        // to 47.5 and leaves 49 outside, but the release must still click the node that was
        // pressed.
        Touch(49, 0);
        _loop.Step(0.1);
        Touches.Release(0);
        Step();
        Assert.EndsWith("button click", Notices());
    }

    [Fact]
    public void Typed_text_goes_to_the_selected_input_and_enter_ends_it()
    {
        Files.Source = new InstalledFonts();
        var input = Add("name", 0, 0).Node.Add(new Input { CharacterLimit = 4, Validation = InputValidation.Alphanumeric });
        new Node("text", input.Node).Add(new Label { Width = 100 });
        int sent = 0;
        input.Submitted.Add(() => sent++);
        Tap(0, 0);
        // "!" is not alphanumeric and the limit is 4, so "abcd" remains. Left puts the caret
        // before d, Backspace takes c, and g goes in its place: "abgd". Text and keys therefore
        // have to be worked off in the order they came.
        Keys.Type("a!bcdef");
        Keys.Press(Key.Left);
        Keys.Press(Key.Backspace);
        Keys.Type("g");
        for (int i = 0; i < 3; i++)
            Step();
        Assert.Equal("abgd", input.Value);

        Keys.Press(Key.Enter);
        Step();
        Assert.Equal((1, false), (sent, input.IsSelected));

        Tap(0, 0);
        Keys.Press(Key.End);
        Step();
        Keys.Press(Key.Backspace);
        Step();
        // A slow frame brings the last letter and a tap elsewhere at once.
        Keys.Type("e");
        Tap(300, 300);
        // The letter has to reach the input before the tap takes the selection away, or the value
        // would be "abg".
        Assert.Equal(("abge", false), (input.Value, input.IsSelected));
    }

    /// <summary>
    /// What is typed or deleted is worked out from a caret at the end of the text. The thumb with
    /// its skin tone and the a with its accent each go with one Backspace. With all marked, Left
    /// goes to the start, so Right then stands after "o". Shift applies to the key that follows it:
    /// Home marks "on", and "!" replaces it.
    /// </summary>
    [Theory]
    [InlineData("🙂a\u0301👍🏽", "🙂", Key.Backspace, Key.Backspace)]
    [InlineData("one", "!", Key.MarkAll)]
    [InlineData("one", "on!", Key.Left, Key.Delete)]
    [InlineData("one", "o!ne", Key.MarkAll, Key.Left, Key.Right)]
    [InlineData("one", "!e", Key.Left, Key.Shift, Key.Home)]
    public void Keys_step_over_whole_characters_and_typing_replaces_what_is_marked(string text, string left, params Key[] keys)
    {
        Files.Source = new InstalledFonts();
        var input = Add("name", 0, 0).Node.Add(new Input { Value = text });
        new Node("text", input.Node).Add(new Label { Width = 100 });
        // A tap near the right edge, behind the short text, puts the caret at its end.
        Tap(45, 0);
        foreach (var key in keys)
            Keys.Press(key);
        if (left.Contains('!'))
            Keys.Type("!");
        // At most three keys and one letter wait, and four steps leave a frame for each.
        for (int i = 0; i < 4; i++)
            Step();
        Assert.Equal(left, input.Value);
    }

    [Fact]
    public void A_field_says_what_belongs_there_until_something_is_typed()
    {
        Files.Source = new InstalledFonts();
        var input = Add("name", 0, 0).Node.Add(new Input { Placeholder = "Your name" });
        var label = new Node("text", input.Node).Add(new Label { Width = 100 });
        // Stands in for the tap: the letter typed below reaches the input although nobody touched
        // it.
        input.Offer();
        Step();
        Assert.Equal("Your name", label.Text);
        Keys.Type("a");
        Step();
        Assert.Equal("a", label.Text);
    }

    [Fact]
    public void What_comes_before_a_text_takes_nobody_who_types_there_away_from_its_place()
    {
        Files.Source = new InstalledFonts();
        var input = Add("name", 0, 0).Node.Add(new Input { Value = "one" });
        new Node("text", input.Node).Add(new Label { Width = 100 });
        Tap(45, 0);
        Keys.Press(Key.Left);
        Step();
        // The caret stood between n and e, at 2. Four characters come before it, so it must move
        // to 6 to keep its place.
        input.Value = "two one";
        Keys.Type("!");
        Step();
        Assert.Equal("two on!e", input.Value);
    }

    /// <summary>
    /// Puts a listening sprite at the given place and returns its hitbox, fitted to the sprite.
    /// Without a parent it goes under the shared root.
    /// </summary>
    private Hitbox Add(string name, float x, float y, int depth = 0, Node? parent = null)
    {
        var node = new Node(name, parent ?? _root) { LocalPosition = new(x, y, 0) };
        var widget = node.Add(new Sprite { Depth = depth });
        var hitbox = Listen(node);
        hitbox.FitTo(widget);
        return hitbox;
    }

    private Hitbox Listen(Node node)
    {
        node.Add(new Recorder(_notices));
        return node.Add(new Hitbox());
    }

    /// <summary>
    /// Takes three frames, 0.09 s in all, so taps that follow each other directly count as quick
    /// ones.
    /// </summary>
    private void Tap(float x, float y)
    {
        Touch(x, y);
        Touches.Release(0);
        Step();
        Step();
    }

    private void Touch(float x, float y)
    {
        Touches.Press(0, Place(x, y));
        Step();
    }

    private void MoveTo(float x, float y)
    {
        Touches.Move(0, Place(x, y));
        Step();
    }

    /// <summary>
    /// Turns units around the middle of the screen into touch coordinates: (0, 0) becomes (320,
    /// 480), and y grows upwards in both.
    /// </summary>
    private static Vector2 Place(float x, float y) => new(x + 320, y + 480);

    private void Step() => _loop.Step(0.03);

    private string Notices()
    {
        var text = string.Join(", ", _notices);
        _notices.Clear();
        return text;
    }

    private sealed class DoubleClicks(List<string> notices) : Component
    {
        private void OnDoubleClick() => notices.Add("twice");
    }

    /// <summary>
    /// The engine finds these private methods by name, as Send("OnPress", true) does, so renaming
    /// one silences it. Over and out are noted under the node that hears them, not under the
    /// dragged one.
    /// </summary>
    private sealed class Recorder(List<string> notices) : Component
    {
        private void OnPress(bool pressed) => Note(pressed ? "press" : "release");
        private void OnSelect(bool selected) => Note(selected ? "select" : "deselect");
        private void OnClick() => Note("click");
        private void OnDragStart() => Note("drag start");
        private void OnDrag(Vector2 delta) => Note($"drag ({delta.X}, {delta.Y})");
        private void OnDragEnd() => Note("drag end");
        private void OnDragOver(Node dragged) => Note("over");
        private void OnDragOut(Node dragged) => Note("out");
        private void Note(string what) => notices.Add($"{Node.Name} {what}");
    }
}
