namespace Client.Features;

/// <summary>Introduces a hero whom the player doesn't have yet: his figure, his story and what he can do.</summary>
public sealed class UIUnGainHeroInfo : NViewBase
{
    private static readonly ESkillType[] Kinds = [ESkillType.ASkill, ESkillType.FSkill, ESkillType.JSkill, ESkillType.PSkill];
    private static readonly string[] Stages = ["stage_tank", "stage_warrior", "stage_shooter", "stage_sorc"];

    [Authored] public NEventHeroProperty strengths { get; set; } = null!;

    /// <summary>One for each of his skills.</summary>
    [Authored] public SkillNote[] skills { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int actorId = data?.Value<int>("ActorId") ?? 0;
        if (NGlobal.HeroInfoList[actorId] is not { } hero)
            return;

        Push("_hero", actorId);
        Push("_name", hero.Name);
        Push("_class", NManagerGame.GetActorMoveType(actorId));
        Push("_stage", Stages.ElementAtOrDefault(hero.IntClassType) ?? Stages[0]);
        Push("_story", hero.Introduce);
        Push("_advice", NManagerLanguage.TextByKeyAndValue($"3{actorId}"));
        strengths.Event(actorId);
        for (int i = 0; i < skills.Length; i++)
            skills[i].Show(hero.SkillIdByType((int)Kinds[i], 0));
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        Push("_heroGone", null);
    }
}
