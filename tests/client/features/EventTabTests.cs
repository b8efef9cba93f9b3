/*
 * Checks how a list of events becomes a row of tabs, and that a tap on a tab opens the page for
 * its type. A small view written as a template is registered on a stage, fed from ActivityPackage
 * and run for short moments so that its table can build the cells.
 */
namespace Client.Tests;

public sealed class EventTabTests
{
    /// <summary>
    /// The table reads its tabs under the key _tabs, and m_obj*4 makes four pages, of which one is
    /// lit at a time.
    /// </summary>
    private const string Template = """
        UITestTabs NViewBase
          pages      NEventTemplateData 0,0 key=_TemplateIdData
            m_obj*4  node
          list       table y 80 600x400 ^10 data=NActivityBtnTableData cell=NActivityBtnTabelCell key=_tabs
            item     600x76 hit
              m_btnBg        picture "" 600x76
              m_objectSelect sprite card 600x76
              m_btnName      label "" 20 500x40
        """;

    [Fact]
    public void Each_run_of_events_of_a_type_has_a_tab_that_opens_their_template()
    {
        GameData.Load();
        var stage = new Stage(("UI/Test/UITestTabs", Template));
        var events = NGlobal.MGame.ActivityPackage;
        // Only neighbours of one type share a tab: 701, 701, 201, 701 give the types 7, 7, 2, 7
        // and so three tabs, with 7 standing twice.
        events.SetData(new List<PlayerEvent> { Event(701), Event(701), Event(201), Event(701) });
        stage.Container.RegisterViewBaseByPerfabPath("UITestTabs", "UI/Test/UITestTabs");
        stage.Container.OverLayerView("UITestTabs");
        stage.Run(0.1);
        var panel = stage.Container.ViewByNameSyn("UITestTabs")!;
        panel.Push("_tabs", 7);
        stage.Run(0.1);
        // The cells are keyed by their place, so they are sorted by key before their types are
        // read.
        var tabs = panel.Node.GetBelow<NTableView>()!.GetAllUseCell();
        Assert.Equal("7 2 7", string.Join(' ', tabs.OrderBy(tab => tab.Key).Select(tab => ((NActivityBtnTabelCell)tab.Value).m_type)));
        Assert.Equal(2, events.TabIndex);

        tabs[1].Node.Send("OnClick");
        var leaf = panel.Node.GetBelow<NEventTemplateData>()!;
        // The middle tab is of type 2 and lights the second page alone.
        Assert.Equal([false, true, false, false], leaf.m_obj.Select(page => page.ActiveSelf));
        Assert.Equal(2, leaf.Value<int>("_template_2"));
    }

    /// <summary>
    /// The type is taken from the event's table row, so the tables must be loaded before this is
    /// called.
    /// </summary>
    private static PlayerEvent Event(int row) => new() { EventId = row, Type = NGlobal.SysEvent.GetItemById(row)!.type };
}
