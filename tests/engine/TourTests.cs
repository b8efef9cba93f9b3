/*
 * Runs short scripts of steps through Tour against a small panel with a title and buttons, and
 * compares clicks, pictures and fault messages. Play drives the loop until the script is over and
 * turns a TourFault into its text, so null means that it went well. Clicks and shots go into one
 * log, which shows their order.
 */
namespace Engine.Tests;

public class TourTests
{
    private readonly Loop _loop = new();
    private readonly List<string> _log = [];
    private readonly Node _panel;

    public TourTests()
    {
        new Node("camera").Add(new Camera { Orthographic = true, OrthoSize = 480, Near = -1 });
        // Scripts call this node plain "Box", while fault messages give its full name.
        _panel = new Node("Box(Clone)");
        _panel.Add(new Panel());
        new Node("title", _panel).Add(new Label { Text = "Hello there" });
        Button("ok", -100, () => _log.Add("ok"));
        Button("close", 100, () => _panel.SetActive(false));
        var mask = Button("mask", 0, () => { });
        (mask.Width, mask.Height, mask.Depth) = (640, 960, 9);
        // Button has already fitted the hitbox to 80 by 40, so it must be fitted again after the
        // new size is set.
        mask.FitHitbox();
        mask.Node.SetActive(false);
    }

    [Fact]
    public void A_tour_taps_reads_drags_and_takes_pictures()
    {
        // On a picture of 640 by 960 the ok button, 100 left of and below the middle, is at
        // 220,380. The pull starts there and moves just 5, so letting go is the second "ok". It
        // comes after "shot held" because pull keeps the finger down until release.
        Assert.Null(Play("""
            # the box
            wait Box 1
            text Box/title "Hello there"
            tap Box/ok     # once
            shot done
            drag 100,100 200,100 0.2
            drag ok 0,50 0
            pull 220,380 225,380 0.2
            shot held
            release
            tap close
            gone Box 1
            """));
        Assert.Equal(["ok", "shot done", "shot held", "ok"], _log);
    }

    [Theory]
    [InlineData("wait nobody 0.5", "there is no such node")]
    [InlineData("wait mask 0", "it is hidden")]
    [InlineData("text title \"Hello\"", "it says \"Hello there\"")]
    [InlineData("gone title 0.1", "it is still there")]
    [InlineData("jump title", "there is no such step")]
    [InlineData("tap ok now", "'tap' takes 1, not 2; a text with spaces stands in quotes")]
    [InlineData("key any", "Requested value 'any' was not found.")]
    public void A_step_that_fails_is_named_with_its_line(string step, string fault) =>
        Assert.Equal($"test:2: {step}: {fault}", Play("wait ok 0\n" + step));

    [Fact]
    public void What_is_covered_cant_be_tapped()
    {
        _panel.Child("mask")!.SetActive(true);
        Assert.Equal("test:1: tap ok: Box(Clone).mask covers it", Play("tap ok"));
    }

    [Fact]
    public void Pictures_show_what_has_come_to_rest()
    {
        _panel.Add(new PositionTween()).Finished.Add(() => _log.Add("there"));
        _panel.Child("title")!.Add(new PositionTween { Wrap = Wrap.Loop });
        // Would last far longer than the 10 s Play allows, so a shot that waited for it, or for
        // the looping tween, would fail. The panel's own tween does end first.
        Move.To(_panel.Child("title")!, new(1, 0, 0), seconds: 60);
        Assert.Null(Play("shot done"));
        Assert.Equal(["there", "shot done"], _log);
        Assert.True(Stillness.Holds);
    }

    private Sprite Button(string name, float x, Action click)
    {
        var sprite = new Node(name, _panel) { LocalPosition = new(x, -100, 0) }.Add(new Sprite { Width = 80, Height = 40 });
        sprite.Node.Add(new Hitbox());
        sprite.FitHitbox();
        sprite.Node.Add(new Button()).Click.Add(click);
        return sprite;
    }

    /// <summary>The fault, if any.</summary>
    private string? Play(string steps)
    {
        try
        {
            var tour = new Tour("test", steps.Split('\n'), name =>
            {
                _log.Add("shot " + name);
                return Task.CompletedTask;
            }, static () => Stillness.Holds);
            var playing = tour.Play();
            // At most 300 frames, 10 s of game time, so that a script that hangs fails instead of
            // running forever.
            for (int i = 0; i < 300 && !playing.IsCompleted; i++)
                _loop.Step(1 / 30.0);
            Assert.True(playing.IsCompleted);
            // Throws the TourFault itself, where Wait would wrap it in an AggregateException and
            // the catch below would miss it.
            playing.GetAwaiter().GetResult();
            return null;
        }
        catch (TourFault fault)
        {
            return fault.Message;
        }
    }
}
