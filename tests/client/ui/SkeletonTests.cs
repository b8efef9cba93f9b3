/*
 * Opens the lobby's panels one after the other, except those that are there at the start, and
 * leaves each again. Faults are gathered under the panel's name and asserted once at the end, so
 * one run names all the panels that fail. A panel passes if it shows itself and, where it has no
 * template, has a way back, or if it has opened a message instead.
 */
namespace Client.Tests;

public class SkeletonTests
{
    [Fact]
    public void Every_panel_of_the_lobby_opens_and_can_be_left_even_without_a_template()
    {
        GameData.Load();
        NGlobal.MGame = new();
        var stage = new Stage();
        var views = stage.Container;
        var faults = new List<string>();
        string name = "";
        // Both handlers read name when they are called, so a fault goes to the panel that is open
        // then. They are set after the stage is made, because its constructor silences the log.
        stage.Loop.Failed = e => faults.Add($"{name}: {e}");
        // A panel can have a button that nobody can press.
        Log.Write = (_, text) => faults.AddRange(text.Contains("lacks 'hit'") ? [$"{name}: {text}"] : []);
        foreach (var known in LobbyPanels.All.Where(panel => !panel.AtStart))
        {
            name = known.Name;
            views.RegisterViewBaseByPerfabPath(name, known.Address);
            views.OverLayerView(name);
            stage.Run(0.1);
            if (views.IsMessageOpen())
            {
                // It had nothing to show, has said so and is gone.
                views.CloseMessage();
                continue;
            }

            if (views.ViewByNameSyn(name) is not { Node.ActiveInHierarchy: true } panel)
                faults.Add($"{name} doesn't show");
            else if (!Templates.Exist(known.Address) && panel.Node.GetBelow<NBackView>() is null)
                faults.Add($"{name} has no way back");
            views.BackView();
        }

        Assert.Empty(faults);
    }
}
