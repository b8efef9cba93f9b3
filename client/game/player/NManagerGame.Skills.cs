namespace Client.Game;

/// <summary>The numbers that panels tell of a hero's skills.</summary>
public sealed partial class NManagerGame
{
    /// <param name="actorHero">Computes them; it takes the attributes of the card.</param>
    public FP[]? SkillOutput(NActorHero actorHero, OwnedCardInfo cardInfo, ESkillType skillType)
    {
        if (NGlobal.HeroInfoList[cardInfo.ActorId] is not { } hero)
            return null;

        actorHero.InitAttributeValue(cardInfo);
        return skillType switch
        {
            ESkillType.FSkill => actorHero.FSkillOutput(hero, cardInfo),
            ESkillType.JSkill => actorHero.JSkillOutput(hero, cardInfo),
            ESkillType.ASkill => actorHero.ASkillOutput(hero, cardInfo),
            ESkillType.PSkill => actorHero.PSkillOutput(hero, cardInfo),
            _ => null,
        };
    }

    public int[] SkillOutputInt(NActorHero actorHero, OwnedCardInfo cardInfo, int skillType) =>
        [.. (SkillOutput(actorHero, cardInfo, (ESkillType)skillType) ?? []).Select(value => value.AsInt())];

    public int[] SkillOutputInt(Node actor, OwnedCardInfo cardInfo, int skillType) =>
        actor.Get<NActorHero>() is { } hero ? SkillOutputInt(hero, cardInfo, skillType) : [];

    /// <summary>Tells how a skill has risen, in its hero's present skin: a line for each of its values.</summary>
    public List<string> SkillGains(NActorHero actorHero, OwnedCardInfo cardInfo, ESkillType skillType)
    {
        var hero = NGlobal.HeroInfoList[CardInfoPackage.GetThisActorSkinIdByCardInfo(cardInfo)];
        if (NGlobal.SkillInfoList[hero?.SkillIdByType((int)skillType, cardInfo.Avatar) ?? 0] is not { } skill)
            return [];

        int[] values = SkillOutputInt(actorHero, cardInfo, (int)skillType);
        return [.. NManagerLanguage.TextByKeyAndIntValue(skill.SkillAddTextId, values).Split('|', StringSplitOptions.RemoveEmptyEntries).Take(values.Length)];
    }

    /// <summary>Fills in the buffs that a skill's description tells of, and their values.</summary>
    public void SkillOutputArray(NActorHero actorHero, OwnedCardInfo cardInfo, int avatarId, int skillType, List<int> bufferIds, List<FP> values)
    {
        if (NGlobal.HeroInfoList[cardInfo.ActorId] is not { } hero)
            return;

        actorHero.InitAttributeValue(cardInfo);
        actorHero.SkillOutput(hero, cardInfo, (ESkillType)skillType, bufferIds, values, avatarId);
    }
}
