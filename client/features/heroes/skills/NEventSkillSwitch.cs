/*
 * Switches the parts of a skill entry between learnt and locked, and tells m_switchActivity
 * whether the skill can rise. All of it is read afresh from m_skillItem on each event, so that
 * item must have its card by then.
 */
namespace Client.Features;

/// <summary>Shows whether a skill is learnt, and whether it can be raised.</summary>
public sealed class NEventSkillSwitch : NTreeLeaf
{
    [Authored] public NSkillInfoItem m_skillItem { get; set; } = null!;
    [Authored] public Node m_normalObject { get; set; } = null!;
    [Authored] public Node m_lockObject { get; set; } = null!;
    [Authored] public Button m_addButton { get; set; } = null!;
    [Authored] public NEventShader m_shader { get; set; } = null!;
    [Authored] public NEventSwitchActivity m_switchActivity { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        // A locked skill can't rise, so it sends "_switchOff" whatever its level.
        bool learnt = m_skillItem.IsUnlock, canRise = learnt && m_skillItem.CanAddSkill;
        m_normalObject.SetActive(learnt);
        m_lockObject.SetActive(!learnt);
        m_shader.IsGray = !learnt;
        // While the skill is locked the button keeps its last state.
        if (learnt)
            m_addButton.IsEnabled = canRise;
        m_switchActivity.Event(canRise ? "_switchOn" : "_switchOff");
    }
}
