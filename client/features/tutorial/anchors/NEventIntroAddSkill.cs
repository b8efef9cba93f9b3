namespace Client.Features;

/// <summary>Lets the guide point at the skill that its step wants raised.</summary>
public sealed class NEventIntroAddSkill : NEventIntroLuaObjectHand
{
    protected override Node? Find(NIntroInfo step) =>
        (step.IntroCondDataByType(EIntroConditionType.SkillSlotCanAdd) is { } skill ? Ask("GetSkillObjectByType", skill.Param1) : null)
        ?? Nothing($"IntroAddSkill : {step.ID} not find eventObject");
}
