/*
 * Checks what a press of the back key closes, and in which order. The constructor leaves the home
 * view "PInit" at the bottom, panel "A" above it and a two-button message on top, and each test
 * starts from there. The tests then vary whether touches count, whether the player is at home, the
 * kind of message and the player's level.
 */
namespace Client.Tests;

public class BackKeyTests
{
    private readonly Stage _stage = new();
    private readonly Views _views;

    public BackKeyTests()
    {
        _views = new Node("views", _stage.Interface).Add(new Views { _panelParent = _stage.Interface.Child("middle")! });
        NGlobal.MGame = new();
        // The name is bound to a prefab path first, so that OverLayerView can open the panel by
        // that name.
        _views.RegisterViewBaseByPerfabPath("A", "UI/Test/UIPlain");
        _views.OverLayerView("A");
        _views.CreateInfo("Leave?", EMessageType.EMT_TWOBTN);
    }

    [Fact]
    public void It_closes_the_message_first_and_then_the_panel_but_only_when_touches_count()
    {
        // While touches are off a press is ignored, so the message from the constructor is still
        // there afterwards.
        Pointer.TouchEnabled = false;
        BackKey.Press();
        Assert.True(_views.IsMessageOpen());
        Pointer.TouchEnabled = true;

        BackKey.Press();
        Assert.Equal((false, "A"), (_views.IsMessageOpen(), _views.TopViewName()));
        BackKey.Press();
        Assert.Equal("PInit", _views.TopViewName());
    }

    [Theory]
    [InlineData(false, "PInit")]
    [InlineData(true, "A")]
    public void What_is_open_and_small_closes_with_the_panel_and_at_home_by_itself(bool isHome, string panel)
    {
        _views.CloseMessage();
        _views.IsHome = isHome;
        var tip = new Node("tip", _stage.Interface);
        tip.Add(new Panel { StartingRenderQueue = 5000 });
        var around = new Node("around", tip) { Layer = _stage.Interface.Child("middle")!.Layer };
        around.Add(new Hitbox { Size = new(1400, 2000) });
        // The tip has no closing code but this click handler, so an inactive tip proves that the
        // press reached its button. One press closes both tip and panel; at home, where
        // CanKeyBackPanel refuses, the panel stays.
        around.Add<Button>().Click.Add(() => tip.SetActive(false));
        around.Add<Outside>();
        _stage.Run(0.1);

        BackKey.Press();
        Assert.Equal((false, false, panel), (tip.ActiveSelf, _views.IsMessageOpen(), _views.TopViewName()));
    }

    [Fact]
    public void A_message_that_only_tells_something_has_been_read()
    {
        bool read = false;
        _views.CreateInfo("A new day.", EMessageType.EMT_ONEBTN, () => read = true);
        BackKey.Press();
        Assert.Equal((true, false), (read, _views.IsMessageOpen()));
    }

    [Theory]
    [InlineData(3, "A")]
    [InlineData(4, "PInit")]
    public void Newcomers_are_not_led_back_but_asked_whether_to_leave(int level, string panel)
    {
        // The first press closes the message at both levels. The second asks again at level 3 and
        // leaves "A" open, while at level 4 it closes "A" without asking.
        NGlobal.MGame.playerInfo = new() { UserId = 1, Level = level };
        BackKey.Press();
        Assert.Equal((false, "A"), (_views.IsMessageOpen(), _views.TopViewName()));
        BackKey.Press();
        Assert.Equal((level < 4, panel), (_views.IsMessageOpen(), _views.TopViewName()));
    }

    private sealed class Views : NViewContainerBase
    {
        public bool IsHome { get; set; }

        public override bool CanKeyBackPanel(ref bool flag) => !IsHome;
    }
}
