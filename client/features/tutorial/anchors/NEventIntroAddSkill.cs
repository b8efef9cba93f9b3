namespace Client.Features;

/// <summary>Lets the guide point at the skill that its step wants raised.</summary>
public sealed class NEventIntroAddSkill : NEventIntroLuaObjectHand
{
    protected override Node? Find(NIntroInfo step) =>
        step.CondtionData.Find(condition => condition.CondtionType == NIntroCondition.SkillCanRise) is { CondtionType: not 0 } skill
            ? Ask("GetSkillObjectByType", skill.Param1)
            : null;
}
