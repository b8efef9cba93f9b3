namespace Client.Tests;

public class PassiveSkillTests
{
    /// <summary>The hero's skill for a friend's touch brings it along, and so does the one where a run ends.</summary>
    [Theory]
    [InlineData(nameof(NPSkillInfo.FSkillIDs), ESkillType.FSkill)]
    [InlineData(nameof(NPSkillInfo.JSkillIDs), ESkillType.JSkill)]
    public void A_passive_skill_can_come_with_another(string list, ESkillType with)
    {
        const int shutTheDoor = 322402;
        GameData.Load();
        GameData.Change(NGlobal.PSkillInfoList[910104]!, list, new[] { shutTheDoor });
        var battle = new Battles(Battles.Level(300101));
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var hero = NGlobal.MPhase.ActiveActor!;

        hero.SetState(EActorState.EAS_FSkill, NIntent.With(("SkillType", with)));

        battle.RunUntil(() => hero.BuffQueue.GetExistBuff(EBuffType.EBT_Invincible) != null);
    }
}
