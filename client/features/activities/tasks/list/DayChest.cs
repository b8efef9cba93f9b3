/*
 * Show draws the chest and remembers whether its reward waits, and Open acts on that, so Show has
 * to run again when the points or the taken rewards change.
 */
namespace Client.Features;

/// <summary>A chest that so many points of the day open. Until then a touch shows what it holds.</summary>
public sealed class DayChest : Component
{
    private NSysActivityList _task = new();
    private bool _waits;

    [Authored] public Button closed { get; set; } = null!;
    [Authored] public Label target { get; set; } = null!;
    [Authored] public Node dot { get; set; } = null!;

    /// <summary>
    /// Asked anew at each use, unlike _waits, which keeps the answer of the last Show.
    /// </summary>
    private bool IsTaken => NGlobal.MTask?.TaskIsGetAward(_task.ID) ?? false;

    public void Show(NSysActivityList task, int points)
    {
        // Has to come first, since IsTaken asks about _task.
        _task = task;
        _waits = points >= task.Target && !IsTaken;
        closed.NormalSprite = IsTaken ? "chest_open" : "chest_wood";
        target.Text = task.Target.AsText();
        dot.SetActive(_waits);
    }

    public void Open()
    {
        if (_waits)
            TaskReward.Take(_task, static () => { });
        else if (IsTaken)
            Views.Tip("task_has_get_reward");
        else
            Views.Over("UILuaLevelMapBoxShow", NIntent.With(("_pvebox", _task.AwardList)));
    }
}
