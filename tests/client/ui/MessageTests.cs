/*
 * Checks what the view container lays over the game: message boxes, the waiting sign and tips.
 * Time passes only through _stage.Run, so each test sets the moments at which something must have
 * appeared or gone. The callbacks of a message write into _answers, which shows both which of them
 * ran and how often. The container uses one message box and one tip again and again, so several
 * tests look for traces of an earlier use.
 */
namespace Client.Tests;

public class MessageTests
{
    private readonly Stage _stage = new();
    private readonly List<string> _answers = [];

    private NViewContainerBase Container => _stage.Container;

    [Theory]
    [InlineData(EMessageType.EMT_ONEBTN, "m_centerButton", "yes")]
    [InlineData(EMessageType.EMT_TWOBTN, "enterButton", "yes")]
    [InlineData(EMessageType.EMT_TWOBTN, "cancelButton", "no")]
    [InlineData(EMessageType.EMT_TIME, null, "no")]
    public void A_message_box_tells_which_button_was_pressed(EMessageType type, string? button, string answer)
    {
        Container.CreateInfo("Leave the match?", type, () => _answers.Add("yes"), () => _answers.Add("no"));
        _stage.Run(0.1);
        // The button is pressed by sending its node the click. The timed message has none, so it
        // is left to close by itself, which counts as "no".
        if (button != null)
            Box.Descendant(button)!.Send("OnClick");
        else
            _stage.Run(4);

        Assert.Equal([answer], _answers);
        Assert.False(Container.IsMessageOpen());
    }

    [Fact]
    public void A_message_that_closes_by_itself_leaves_the_next_one_alone()
    {
        Container.CreateInfo("Saved", EMessageType.EMT_TIME, null, () => _answers.Add("saved"));
        _stage.Run(2);
        Container.CreateCustomInfo("Really?", "Careful", "Do it", EMessageType.EMT_ONEBTN);
        // By now 5 s have passed since the first message, longer than a timed one stays, so its
        // timer has had every chance to close the second.
        _stage.Run(3);

        Assert.True(Container.IsMessageOpen());
        Assert.Equal("Careful", Box.Descendant("titleLabel")!.Get<Label>()!.Text);
        // Without a title of its own the box must return to text key 2000 and not keep "Careful".
        Container.CreateInfo("Done", EMessageType.EMT_ONEBTN);
        Assert.Equal("2000", Box.Descendant("titleLabel")!.Get<Label>()!.TextKey);
    }

    [Fact]
    public void Waiting_shows_after_a_while_each_time_and_goes_on_without_a_gap()
    {
        var seen = Container._uiWait!.uiObject;
        NViewContainerBase.StartWait();
        _stage.Run(0.4);
        NViewContainerBase.StartWait();
        // The sign is still hidden 1.1 s after the first call and 0.7 s after the second, and
        // appears within the next 0.2 s.
        _stage.Run(0.7);
        Assert.Equal((true, false), (Container.IsWaitting(), seen.ActiveInHierarchy));
        _stage.Run(0.2);
        Assert.True(seen.ActiveInHierarchy);

        // No time passes between stop and start, so the sign stays without a new delay. Calls are
        // not counted: one stop ends the wait although there were more starts than stops.
        NViewContainerBase.StopWait();
        NViewContainerBase.StartWait();
        Assert.True(seen.ActiveInHierarchy);

        NViewContainerBase.StopWait();
        Assert.False(Container.IsWaitting());
    }

    [Fact]
    public void A_tip_takes_the_place_of_the_one_before_and_stays_as_long_in_a_fast_battle()
    {
        Time.Scale = 2;
        var tips = Container.m_tips!;
        Container.OpenTips("First");
        _stage.Run(1);
        Container.OpenTips("Second");
        _stage.Run(1);
        Assert.Equal((true, "Second"), (tips.Node.ActiveSelf, tips.m_adaptive.m_label.Text));
        // The second tip is there 1 s after it opened and must be gone after 2.6 s, even at double
        // speed.
        _stage.Run(1.6);
        Assert.False(tips.Node.ActiveSelf);
    }

    [Fact]
    public void A_tip_that_a_held_button_repeats_can_be_read()
    {
        // The same tip is opened ten times, 0.05 s apart. If each call began a fade-in anew, it
        // would never reach full alpha.
        for (int picture = 0; picture < 10; picture++)
        {
            Container.OpenTips("None left");
            _stage.Run(0.05);
        }

        Assert.Equal(1, Container.m_tips!.Alpha);
    }

    private Node Box => Container._message!.Node;
}
