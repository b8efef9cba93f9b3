/*
 * Checks widgets that follow pushed values: times, rising tips, a counting number, tabs and a
 * quantity with its price. Open builds a stage from a template written in the test, lays its panel
 * over the empty container and lets it load. A test then pushes values under the keys that the
 * template names, runs the stage on where time matters, and reads the labels and nodes.
 */
using System.Globalization;

namespace Client.Tests;

/// <summary>Widgets that follow values, in panels as templates write them.</summary>
public sealed class WidgetTests : IDisposable
{
    /// <summary>
    /// The card package hangs on NGlobal and outlives the test instance, so it is emptied after
    /// each test, whether or not that one filled it.
    /// </summary>
    public void Dispose() => NGlobal.MGame.CardInfoPackage.SetData(null);

    /// <summary>
    /// 90000 seconds are 25 hours, yet "%0h" gives 01, since hours count within a day. The part
    /// between two # goes when its value is zero: 59 seconds give "0d 00m", but 3600 give "0d
    /// 1h00m". "%00h" leaves out zero hours in the same way.
    /// </summary>
    [Theory]
    [InlineData("%0h:%0m:%0s", 3725, "01:02:05")]
    [InlineData("%0h:%0m:%0s", 90000, "01:00:00")]
    [InlineData("%dd #%hh#%0mm", 59, "0d 00m")]
    [InlineData("%dd #%hh#%0mm", 3600, "0d 1h00m")]
    [InlineData("%00h%m", 60, "1")]
    public void Times_are_written_by_their_pattern(string pattern, int seconds, string text) =>
        Assert.Equal(text, new TimeFormat(pattern).Write(seconds));

    [Fact]
    public void Texts_rise_one_after_the_other_and_wait_for_a_free_tip()
    {
        var (stage, panel) = Open("""
            UITest NViewBase
              float NEventAddDamageValue key=_damage
                tip*2 NEventProperty m_label=[who much] off step=0,10
                  who label 20
                  much label 20
            """);
        // The tips start switched off, so they are found only with alsoInactive.
        var tips = panel.Node.GetAllBelow<NEventProperty>(alsoInactive: true);
        panel.Push("_damage", Damages(("Wren", 12), ("Pip", 7), ("Sable", 30)));
        Assert.Equal("Wren 12|", Shown());
        stage.Run(0.85);
        Assert.Equal("Wren 12|Pip 7", Shown());
        stage.Run(1);
        // The third had to wait for the first tip, which was still up when its turn came.
        Assert.Equal("|Pip 7", Shown());
        // The first tip is free again, and the text that has waited longest takes it: Sable 30
        // rises, not the newer Quill 5.
        panel.Push("_damage", Damages(("Quill", 5)));
        Assert.Equal("Sable 30|Pip 7", Shown());
        panel.Node.SetActive(false);
        Assert.All(tips, static t => Assert.False(t.Showing));

        // A tip at rest has empty labels, so "Wren 12|" means that the first is up and the second
        // isn't.
        string Shown() => string.Join('|', tips.Select(static t => string.Join(' ', t.m_label.Select(static l => l.Text)).Trim()));

        // Names and damages go in as two lists, in which the same index belongs to the same hit.
        static NIntent Damages(params (string Name, int Damage)[] all)
        {
            var bag = new NIntent();
            bag.Push("names", all.Select(static a => a.Name).ToList());
            bag.Push("damages", all.Select(static a => a.Damage).ToList());
            return bag;
        }
    }

    [Fact]
    public void A_heros_growth_is_told_by_property_and_that_of_a_skill_by_value()
    {
        const int corin = 110001;
        GameData.Load();
        var cards = NGlobal.MGame.CardInfoPackage;
        var before = new OwnedCardInfo { ActorId = corin, Skill1Level = 1, PhysicalAttack = 100, Speed = 1 };
        cards.SetData(new object[] { new List<OwnedCardInfo> { before }, new List<WantedCardInfo>() });
        // cacheOld keeps the card as it was, since growth is the difference of two cards:
        // PhysicalAttack goes from 100 to 112, which must be told as "+12.0".
        cards.ReplaceOwnedCardInfo(before.With(static hero => (hero.Skill1Level, hero.PhysicalAttack, hero.Speed) = (2, 112, 1.004f)), cacheOld: true);
        var (stage, panel) = Open("""
            UITest NViewBase
              float NEventAddPropValue key=_grown m_calActorKey=_skill
                tip*3 NEventProperty m_label=[what] off
                  what label 20
            """);

        panel.Push("_grown", corin);
        // A skill type alone doesn't tell whose skill it is, so the hero's id goes in before the
        // two skills.
        panel.Push("_cardId", corin);
        panel.Push("_skill", (int)ESkillType.FSkill);
        panel.Push("_skill", (int)ESkillType.ASkill);
        stage.Run(1);
        var told = panel.Node.GetAllBelow<Label>(alsoInactive: true).Select(static l => l.Text).ToList();
        Assert.EndsWith(" +12.0", told[0]);
        // The pattern wants some text and then a digit. An empty label fails it, so this also
        // shows that the two other tips were filled.
        Assert.All(told.Skip(1), static line => Assert.Matches(@"^\D+\d", line));
    }

    [Fact]
    public void A_number_that_stands_shortened_counts_on_from_its_whole_value()
    {
        var (stage, panel) = Open("""
            UITest NViewBase
              number label 20
                + NNumberAnimation lerpTime=0.4
                + NEventLabelAnimation key=_gold
            """);
        var number = panel.Node.GetBelow<Label>()!;
        panel.Push("_gold", 122_000);
        panel.Push("_gold", 124_000);
        // Half of lerpTime has passed, so the number must lie strictly between both values. It has
        // to be written in full on the way, as int.Parse would throw on a text like "123.0K"; only
        // the end value is shortened.
        stage.Run(0.2);
        Assert.InRange(int.Parse(number.Text, CultureInfo.InvariantCulture), 122_001, 123_999);
        stage.Run(0.4);
        Assert.Equal("124.0K", number.Text);
    }

    [Fact]
    public void One_tab_is_chosen_and_reports_the_value_that_it_stands_for()
    {
        var (_, panel) = Open("""
            UITest NViewBase
              tabs NEventWidgetToggle m_firstTab=tab0 m_eventSend=send
                tab0 NEventWidgetTab m_type=5 hit
                  m_pActive node off
                  m_pInactive node
                tab1 NEventWidgetTab m_type=7 hit
                  m_pActive node off
                  m_pInactive node
              send NEventSend2 m_sendEventKey=_page
            """);
        var tabs = panel.Node.GetBelow<NEventWidgetToggle>()!;
        var reports = new List<object?>();
        panel.TreeRoot!.AddListener("_page", (_, page) => reports.Add(page));

        // Opening reports 5 for m_firstTab, the first click 7, the second click nothing, as tab1
        // is chosen already. Opening again reports the chosen 7 and doesn't fall back to the first
        // tab.
        tabs.Open();
        Click("tab1");
        Click("tab1");
        tabs.Open();
        Assert.Equal([5, 7, 7], reports);
        Assert.Equal([false, true], tabs.m_pTabs.Select(static t => t.m_pActive.ActiveSelf));

        void Click(string name) => panel.Node.Descendant(name)!.Send("OnClick");
    }

    [Fact]
    public void A_chosen_quantity_stays_in_its_range_and_changes_the_price()
    {
        var (_, panel) = Open("""
            UITest NViewBase
              count NEventControlNumberRange key=_open eventNumberChange=_count m_numberStep=3
                label label 20
              price label 20
                + NEventPrice key=_count
            """);
        // Range and price must be there before "_open" starts the widget.
        panel.Push("_minNumber", 1);
        panel.Push("_maxNumber", 10);
        panel.Push("_price", 50);
        panel.Push("_open");
        var count = panel.Node.GetBelow<NEventControlNumberRange>()!;
        // Five steps of 3 would add 15, more than the range holds, so the number stops at 10 and
        // the price at 10 * 50 = 500. On the way down 10 - 15 would be -5, and it stops at 1.
        for (int i = 0; i < 5; i++)
            count.ButtonAdd();
        Assert.Equal(("10 / 10", "500"), (count.label.Text, panel.Node.Child("price")!.Get<Label>()!.Text));
        for (int i = 0; i < 5; i++)
            count.ButtonSub();
        Assert.Equal(1, count.Number);
    }

    private static (Stage Stage, NViewBase Panel) Open(string template)
    {
        var stage = new Stage(("UI/Test/UITest", template));
        stage.Container.RegisterViewBaseByPerfabPath("UITest", "UI/Test/UITest");
        stage.Container.OverLayerView("UITest");
        // A template needs a frame to load, and the callers reach for the panel's nodes at once.
        stage.Run(0.05);
        return (stage, stage.Container.ViewByNameSyn("UITest")!);
    }
}
