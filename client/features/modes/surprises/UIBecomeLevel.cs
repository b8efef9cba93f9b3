/*
 * Runs the page of the day's surprises. OpenPanel picks the one to show and starts Count, which
 * calls Draw once a second; Choose, called by the list's cells, changes the pick and draws at
 * once. Draw compares the present state with _wasOpen and _drawn to see whether the pick has
 * closed or the list needs drawing again. Fight checks the window once more and hands over to the
 * choice of difficulty.
 */
using System.Collections;

namespace Client.Features;

/// <summary>The surprise levels of the day: one on the stage above, and all of them in their order.</summary>
public sealed class UIBecomeLevel : NViewBase
{
    private int _chosen;

    /// <summary>
    /// Whether the chosen one was open when last drawn, which tells one that has just closed from
    /// one that was picked while closed.
    /// </summary>
    private bool _wasOpen;

    /// <summary>Which are open, as the list was drawn.</summary>
    private string _drawn = "";

    [Authored] public Picture boss { get; set; } = null!;
    [Authored] public Node open { get; set; } = null!;
    [Authored] public Label bossName { get; set; } = null!;
    [Authored] public Label left { get; set; } = null!;
    [Authored] public Label plays { get; set; } = null!;
    [Authored] public Label tomorrow { get; set; } = null!;
    [Authored] public Button battle { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataBecomePackage Surprises => Game.BecomePackage;

    private static List<NSysBecomeConfig> Today => NGlobal.SysconfigBecome.GetTodayBecomeData();

    /// <summary>
    /// The first open one, else the first still to come, else the first of the day though it is
    /// over; null on a day without surprises.
    /// </summary>
    private static NSysBecomeConfig? Next => Today.Find(static entry => entry.IsOpen()) ?? Today.Find(static entry => entry.IsComing()) ?? Today.FirstOrDefault();

    private NSysBecomeConfig? Chosen => Surprises.GetBecomeConfig(_chosen);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Surprises.InitData();
        int before = Game.SelectBecomeID;
        Game.SelectLevelType = LevelType.ELTypeBecome;
        // Coming back from a level, the player finds the same surprise again, unless it is over or
        // not in today's list.
        _chosen = (Today.Find(entry => entry.ID == before && !entry.IsOver()) ?? Next)?.ID ?? 0;
        _wasOpen = false;
        ShowTomorrow();
        _drawn = "";
        StartRoutine(Count());
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Game.SelectLevelType = LevelType.ELTypeBecome;
        // Without data the table only redraws its cells, which moves the mark but keeps the scroll
        // position.
        Push("_surprises");
        // The clock has stood still if another page was in this one's place.
        StopRoutines();
        StartRoutine(Count());
    }

    /// <summary>
    /// Clearing _wasOpen lets a closed surprise be looked at: if it stayed true from an open one
    /// before, Draw would jump to Next at once.
    /// </summary>
    public void Choose(int entry)
    {
        (_chosen, _wasOpen) = (entry, false);
        Push("_surprises");
        Draw();
    }

    public bool IsChosen(int entry) => entry == _chosen;

    public void Fight()
    {
        if (Chosen is not { } entry)
            return;

        if (!entry.IsOpen())
            Views.Tip(entry.IsOver() ? "surprise_over_tip" : "surprise_closed_tip", entry.StartHourAndMin());
        else
            ChooseLevel(entry);
    }

    private static void ChooseLevel(NSysBecomeConfig entry)
    {
        // BecomeStartMessage sends this ID later, and OpenPanel uses it to find the surprise
        // again.
        Game.SelectBecomeID = entry.ID;
        Views.Over("UIDifficultySelect");
    }

    private IEnumerator Count()
    {
        while (true)
        {
            Draw();
            yield return 1f;
        }
    }

    /// <summary>Times change each second, the list only when something opens or ends.</summary>
    private void Draw()
    {
        // Moves on when the shown one closes. This comes before the push below, because the cells
        // ask IsChosen while they are drawn.
        if (_wasOpen && Chosen?.IsOpen() != true)
            _chosen = Next?.ID ?? 0;
        // One sign for each entry, in list order: "-o+" is one over, one open and one to come. A
        // changed string means that the list must be drawn again.
        string state = string.Concat(Today.Select(static entry => entry.IsOpen() ? 'o' : entry.IsOver() ? '-' : '+'));
        if (state != _drawn)
            Push("_surprises", Today);
        _drawn = state;

        if (Chosen is not { } shown)
            return;

        bool isOpen = _wasOpen = shown.IsOpen();
        open.SetActive(isOpen);
        var level = NGlobal.MapInfoList[shown.FirstLevelId];
        bossName.Text = level?.Name ?? "";
        left.Text = isOpen ? NManagerLanguage.TextByKeyAndValue("surprise_left", NUtils.Clock(shown.OpenLeftTime()))
            : shown.IsOver() ? NManagerLanguage.TextByKeyAndValue("surprise_over")
            : NManagerLanguage.TextByKeyAndValue("surprise_opens", NUtils.Clock(shown.OpenNextTime()));
        plays.Text = shown.IsEmegent
            ? NManagerLanguage.TextByKeyAndValue("become_onlineField02")
            : NManagerLanguage.TextByKeyAndValue("surprise_plays", Surprises.GetBecomeLeftCountById(shown.ID), shown.DailyCount);
        battle.ShowReady(isOpen && Surprises.GetBecomeLeftCountById(shown.ID) > 0);
        if (level?.LevelRes is { Length: > 0 } face)
            NManagerGame.LoadLevelIcon(face, picture => boss.Texture = picture);
    }

    /// <summary>
    /// The list is sorted by start time, so its first entry is tomorrow's earliest.
    /// </summary>
    private void ShowTomorrow() => tomorrow.Text = NGlobal.SysconfigBecome.GetTomorrowBecomeData().FirstOrDefault() is { } first
        ? NManagerLanguage.TextByKeyAndValue("surprise_tomorrow", first.StartHourAndMin(), NGlobal.MapInfoList[first.FirstLevelId]?.Name ?? "")
        : "";
}
