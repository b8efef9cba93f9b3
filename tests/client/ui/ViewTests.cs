/*
 * Drives panels through a view container with short step scripts and checks which of them show, at
 * what depth, and how often the way back ended at the home page. The constructor registers the
 * panels A, B and C on one template and opens a tree that counts the event in _home. Take turns
 * each step into one container call, and the theories compare a one-line picture of the panels
 * with the expected text. xUnit makes a new instance for each case, so stage and counter start
 * afresh.
 */
namespace Client.Tests;

public class ViewTests
{
    /// <summary>
    /// Only UIDrawn gets a template here. UIPlain, on which A, B and C rest, has none, so these
    /// need no frame to load.
    /// </summary>
    private readonly Stage _stage = new(("UI/Test/UIDrawn", "UIDrawn NViewBase"));
    private readonly NForestTree _ear;
    private int _home;

    public ViewTests()
    {
        foreach (var name in (string[])["A", "B", "C"])
            Container.RegisterViewBaseByPerfabPath(name, "UI/Test/UIPlain");
        _ear = new Node("ear", _stage.Interface).Add<NForestTree>();
        _ear.AddListener("EventBackToHomePage", (_, _) => _home++);
        _ear.Open();
    }

    private NViewContainerBase Container => _stage.Container;

    /// <summary>Each step is a way to run a panel; "A3100 (B)" shows A at a depth and hides B.</summary>
    [Theory]
    [InlineData("over:A over:B", "A3100 B3200", 0)]
    [InlineData("over:A over:B back", "A3100 (B)", 0)]
    [InlineData("over:A tap:B", "(A) B3100", 0)]
    [InlineData("over:A tap:B back", "(A) (B)", 1)]
    [InlineData("over:A replace:B", "(A) B3200", 0)]
    [InlineData("over:A replace:B back", "A3100 (B)", 0)]
    [InlineData("over:A over:A", "A3100", 0)]
    [InlineData("over:A over:B over:A", "A3300 B3200", 0)]
    [InlineData("over:A over:B two", "(A) (B)", 1)]
    [InlineData("over:A over:B destroy", "A3100", 0)]
    [InlineData("over:A over:B home", "(A) (B)", 0)]
    [InlineData("over:A over:B over:C to:A", "A3100 (B) (C)", 0)]
    [InlineData("back", "", 1)]
    public void Panels_stack_and_give_way(string steps, string shown, int home)
    {
        // The mark is set while nothing is open, so "over:A over:B home" has to hide both panels,
        // and without the event: it expects 0.
        Container.SetHomePagePoint();
        foreach (var step in steps.Split(' '))
            Take(step);

        // Panels are listed in the fixed order A, B, C, and OfType drops those that the container
        // doesn't have: "destroy" leaves only "A3100". Their order on the screen is told by the
        // depth, as when asking for A again lifts it from 3100 to 3300, above B at 3200.
        Assert.Equal(shown, string.Join(' ', new[] { "A", "B", "C" }.Select(Container.ViewByNameSyn).OfType<NViewBase>()
            .Select(p => p.Node.ActiveSelf ? $"{p.Node.Name}{p.Depth}" : $"({p.Node.Name})")));
        Assert.Equal(home, _home);
    }

    /// <summary>What has a template takes a frame to load. Nobody waits for that: panels lie in the order in which they were asked for.</summary>
    [Theory]
    [InlineData("over:A over:B", "A3100 B3200")]
    [InlineData("over:A over:B back", "A3100 (B)")]
    [InlineData("over:A replace:B", "(A) B3200")]
    [InlineData("over:A tap:B", "(A) B3100")]
    [InlineData("over:A mark over:C", "A3100 C3200")]
    [InlineData("over:C replace:A over:B", "A3200 B3300 (C)")]
    [InlineData("over:C replace:A back", "(A) C3100")]
    [InlineData("over:A back over:C", "(A) C3100")]
    public void Panels_stack_in_the_same_way_while_they_load(string steps, string shown)
    {
        // C stays on the template of the constructor, so cases with C mix panels that load with
        // one that doesn't.
        foreach (var name in (string[])["A2", "B2"])
            Container.RegisterViewBaseByPerfabPath(name, "UI/Test/UIDrawn");
        Container.SetHomePagePoint();
        // Steps are written in small letters, so replacing the capitals touches only the names.
        foreach (var step in steps.Replace("A", "A2").Replace("B", "B2").Split(' '))
            Take(step);
        _stage.Run(0.2);

        Assert.Equal(shown, string.Join(' ', new[] { "A2", "B2", "C" }.Select(Container.ViewByNameSyn).OfType<NViewBase>()
            .Select(p => p.Node.ActiveSelf ? $"{p.Node.Name[0]}{p.Depth}" : $"({p.Node.Name[0]})")));
    }

    [Fact]
    public void Going_back_runs_the_panels_that_wait_behind_the_one_left()
    {
        var data = new NIntent();
        Container.OverLayerView("A");
        Container.OverLayerView("B", NViewContainerBase.AddNextViewData(data, Next("C", new())));
        // This entry is added after B has been opened and must still be run, so what waits may not
        // be fixed at opening. The way back is then C, B and at last A.
        NViewContainerBase.AddNextViewData(data, Next("B", new()));
        Container.BackView();
        Assert.Equal("C", Container.TopViewName());
        Container.BackView();
        Assert.Equal("B", Container.TopViewName());
        Container.BackView();
        Assert.Equal("A", Container.TopViewName());

        static NIntent Next(string name, NIntent record)
        {
            record.Push("PName", name);
            record.Push("PMode", EViewRunMode.EPRM_OverLayer);
            return record;
        }
    }

    [Fact]
    public void A_panel_can_be_left_although_a_part_of_it_fails()
    {
        _stage.Loop.Failed = static _ => { };
        Take("over:A");
        Take("over:B");
        var panel = Container.ViewByNameSyn("B")!;
        // Throws inside the listener once "3DControl" comes with anything but true. It is added
        // when B already stands, so that it meets what is sent on leaving.
        panel.TreeRoot!.AddListener("3DControl", static (_, shows) => Assert.True(shows is true));
        Take("back");
        Assert.Equal(("A", false), (Container.TopViewName(), panel.Node.ActiveSelf));
    }

    private void Take(string step)
    {
        // A step with a name splits into two parts, one without into a single part. What matches
        // no case does nothing, so a new step needs its case here.
        switch (step.Split(':'))
        {
            case ["over", var name]: Container.OverLayerView(name); break;
            case ["tap", var name]: Container.TapView(name); break;
            case ["replace", var name]: Container.ReplaceView(name); break;
            case ["to", var name]: Container.BackMoreView(name); break;
            case ["back"]: Container.BackView(); break;
            case ["two"]: Container.BackTwoView(); break;
            case ["destroy"]: Container.DestroyView(); break;
            case ["mark"]: Container.SetHomePagePoint(); break;
            case ["home"]: Container.ReturnHomePage(); break;
        }
    }
}
