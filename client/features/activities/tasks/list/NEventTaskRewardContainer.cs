/*
 * Fills the row for the task with the given ID: experience has its own place, and the other
 * rewards fill the widgets in order.
 */
namespace Client.Features;

/// <summary>What a task brings, in a row; experience stands apart.</summary>
public sealed class NEventTaskRewardContainer : Component
{
    [Authored] public NLuaWidgetBase[] m_rewards { get; set; } = [];

    /// <summary>The amounts of the rewards.</summary>
    [Authored] public Label[] m_labelNumbers { get; set; } = [];
    [Authored] public Node m_expRewardObject { get; set; } = null!;
    [Authored] public Label m_labelRewardExp { get; set; } = null!;
    [Authored] public Layout m_table { get; set; } = null!;

    public void Event(int id)
    {
        // An unknown ID leaves the row as it was.
        if (NGlobal.SysActivityList[id] is not { } task)
            return;

        int experience = TaskReward.ExperienceOf(task);
        m_expRewardObject.SetActive(experience > 0);
        m_labelRewardExp.Text = $"x{experience}";

        var things = TaskReward.ThingsOf(task);
        // Two rewards in three widgets hide the third; rewards beyond the last widget aren't
        // shown. Each widget that is filled needs a label at the same index.
        for (int i = 0; i < m_rewards.Length; i++)
        {
            m_rewards[i].Node.SetActive(i < things.Count);
            if (i < things.Count)
                TaskReward.Show(things[i], m_rewards[i], m_labelNumbers[i]);
        }

        // Comes last, once it is settled which widgets are shown.
        m_table.RepositionNow();
    }
}
