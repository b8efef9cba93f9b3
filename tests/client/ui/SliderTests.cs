/*
 * Checks how a bar is filled over time: by levels, by waiting requests, several times over and in
 * steps. Each test starts from a bar at 0.6 whose fillings take 0.5 seconds each, however far they
 * go. Say makes callbacks that write a word into _heard, so the tests can compare which were
 * called and in which order.
 */
namespace Client.Tests;

public class SliderTests
{
    private readonly Stage _stage = new(("Growth", """
        Growth NEventSlider m_timeInterval=0.5
          m_slider bar white 100x10
          steps NSliderTranform slider=m_slider timeTransform=0.5
          many  NMultitermSliderLoad sliderTransform=steps
        """));

    private readonly NEventSlider _slider;
    private readonly List<string> _heard = [];

    public SliderTests()
    {
        _slider = Templates.Create("Growth", _stage.Container._panelParent)!.Get<NEventSlider>()!;
        _slider.Value = 0.6f;
        _stage.Run(0.05);
    }

    [Fact]
    public void A_bar_fills_once_for_each_level_and_then_grows_to_the_rest()
    {
        _slider.Play(2, 0.3f, Say("full"), Say("over"));
        Assert.Equal(0.6f, _slider.Value);
        _stage.Run(0.25);
        // Half of the 0.5 seconds has passed, so the bar is halfway from 0.6 to 1. Two levels and
        // the rest take 1.5 seconds in all.
        Assert.Equal(0.8f, _slider.Value, 0.01f);
        _stage.Run(1);
        Assert.Equal(["full", "full"], _heard);
        _stage.Run(0.5);
        Assert.Equal(0.3f, _slider.Value);
        Assert.Equal(["full", "full", "over"], _heard);
    }

    [Fact]
    public void Requests_wait_for_their_turn_and_the_last_callbacks_count()
    {
        _slider.Play(0, 0.9f, null, Say("first"));
        // The callbacks of this request replace those of the first, so "first" is not heard. Its
        // own callback asks for one more level: four fillings of 0.5 seconds, done within 2.3.
        _slider.Play(0, 0.2f, null, () => _slider.Play(1, 0, Say("full"), Say("over")));
        _stage.Run(2.3);
        Assert.Equal(["full", "over"], _heard);
    }

    [Fact]
    public void After_it_was_hidden_a_bar_goes_on_with_the_next_request()
    {
        _slider.Play(1, 0.9f, null, Say("lost"));
        _slider.Node.SetActive(false);
        _slider.Node.SetActive(true);
        _slider.Play(0, 0.1f, Say("full"), Say("over"));
        // Had the hidden request been kept, 0.7 seconds would be too short for both. No level is
        // filled here, so "full" stays out.
        _stage.Run(0.7);
        Assert.Equal((0.1f, "over"), (_slider.Value, Assert.Single(_heard)));
    }

    [Fact]
    public void Several_fillings_follow_each_other_with_a_pause()
    {
        _slider.Node.GetBelow<NMultitermSliderLoad>()!.MultitermSliderStart(2, 0.2f, 0.7f);
        _stage.Run(0.25);
        // A frame of 0.05 moves a whole filling by 0.1, and the tolerance is just above that.
        Assert.Equal(0.5f, _slider.Value, 0.11f);
        _stage.Run(0.4);
        // At 0.65 seconds the filling of 0.5 is over and the bar still rests at 1: this is the
        // pause.
        Assert.Equal(1, _slider.Value);
        _stage.Run(0.1);
        Assert.Equal(0.2f, _slider.Value, 0.11f);
        _stage.Run(0.6);
        Assert.Equal(0.7f, _slider.Value);
    }

    [Fact]
    public void A_bar_that_moves_in_steps_ends_in_time_also_where_pictures_are_slow()
    {
        _slider.Node.GetBelow<NSliderTranform>()!.StartTransformSlider(0, 1);
        // The loop is stepped directly, because Stage.Run would cut 0.1 into frames of 0.05. Six
        // steps make 0.6 seconds, enough for a transform of 0.5.
        for (int i = 0; i < 6; i++)
            _stage.Loop.Step(0.1);
        Assert.Equal(1, _slider.Value);
    }

    private Callback Say(string word) => () => _heard.Add(word);
}
