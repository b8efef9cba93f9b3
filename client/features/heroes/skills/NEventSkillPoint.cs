using System.Collections;

namespace Client.Features;

/// <summary>Lights up while a skill of the chosen hero can rise. Points grow back by themselves, so it looks again now and then.</summary>
public sealed class NEventSkillPoint : Component
{
    private const float LookEvery = 0.5f;

    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;
    [Authored] public Sprite m_lineSprite { get; set; } = null!;

    protected override void OnEnable() => StartRoutine(Look());

    private IEnumerator Look()
    {
        while (true)
        {
            m_lineSprite.Alpha = NGlobal.MGame.CardInfoPackage.CardCanAddSkill(m_treeRoot.Value<int>("_selectId")) ? 1 : 0;
            yield return LookEvery;
        }
    }
}
