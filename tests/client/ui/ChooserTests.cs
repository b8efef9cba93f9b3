/*
 * Exercises two choosers and a settings button on a simulated stage. The Add helpers put each
 * component on a node of its own under the stage's interface, while the choosers share the label's
 * node. A test then drives the component through its own methods and compares what the player
 * would see with the expected values.
 */
namespace Client.Tests;

public class ChooserTests
{
    private readonly Stage _stage = new();
    private readonly Button _left;
    private readonly Button _right;
    private readonly Label _text;

    /// <summary>
    /// Add needs _stage, which its field initialiser has already set by the time this runs.
    /// </summary>
    public ChooserTests() => (_left, _right, _text) = (Add<Button>(), Add<Button>(), Add<Label>());

    [Theory]
    [InlineData("A B C", "", "A", false, true)]
    [InlineData("A B C", "right right", "C", true, false)]
    [InlineData("A B C", "right right right left", "B", true, true)]
    [InlineData("A", "right left", "A", false, false)]
    [InlineData("", "", "", false, false)]
    public void A_chooser_steps_through_its_texts(string texts, string steps, string shown, bool left, bool right)
    {
        // Stepping past an end changes nothing: with A B C, three rights stop at C, so one left
        // afterwards shows B with both buttons enabled.
        var chooser = _text.Node.Add(new NChooseBox { showText = _text, leftBtn = _left, rightBtn = _right });
        // Dropping empty entries turns "" into no texts at all, so the last case initialises an
        // empty chooser.
        foreach (var text in texts.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            chooser.AddText(text);
        chooser.InitList();
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            (step == "left" ? (Action)chooser.OnLeft : chooser.OnRight)();
        Assert.Equal((shown, left, right), (chooser.GetNowText(), _left.IsEnabled, _right.IsEnabled));
    }

    [Fact]
    public void A_chooser_of_numbers_tells_only_of_the_players_steps()
    {
        var heard = new List<object?>();
        var chooser = _text.Node.Add(new NChooseBoxEx { maxCount = 3, leftBtn = _left, rightBtn = _right });
        chooser.RegisterCallback(() => heard.Add("code"));
        chooser.RegisterLuaFunction("table", arguments =>
        {
            heard.AddRange(arguments);
            return null;
        });
        // Setting the index from code is silent. The first OnRight moves 1 to 2 and tells both
        // listeners once; the second finds index 2 already last for maxCount 3 and tells nobody.
        chooser.SetCurrentIndex(1);
        chooser.OnRight();
        chooser.OnRight();
        Assert.Equal(["code", "table"], heard);
        Assert.Equal((2, true, false), (chooser.GetNowIndex(), _left.Node.ActiveSelf, _right.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(0x10000, "")]
    [InlineData(4, "c1bt20h")]
    public void A_click_switches_a_setting_off(int setting, string sprite)
    {
        // The settings belong to a global object that outlives the test, so the value is set first
        // and put back and saved at the end.
        var game = NGlobal.MGame;
        game.PushSetValue(setting, true);
        var (cross, button) = (new Node("cross", _stage.Interface), Add<Button>());
        cross.SetActive(false);
        var state = Add(new NStateButton { jtype = setting, state = _text, closeIcon = cross, button = button });
        _stage.Run(0.05);
        (setting == 4 ? (Action)state.ChangePush : state.ChangeState)();

        Assert.Equal((false, NManagerLanguage.TextByKeyAndValue(534), sprite), (game.PopSetValue(setting), _text.Text, button.NormalSprite));
        // Setting 4 is shown by the button's sprite and leaves the cross hidden; the other one
        // shows the cross and leaves the sprite name empty.
        Assert.Equal(setting != 4, cross.ActiveSelf);
        game.PushSetValue(setting, true);
        game.SaveSetValue();
    }

    private T Add<T>() where T : Component, new() => Add(new T());

    private T Add<T>(T component) where T : Component => new Node(typeof(T).Name, _stage.Interface).Add(component);
}
