namespace Client.BattleView;

/// <summary>All that the units of one phase can show. An effect stands there once for each unit that uses it.</summary>
internal sealed class PhaseNeeds
{
    /// <summary>Enough for a whole team that arrives at once.</summary>
    private const int Arrivals = 8;

    private readonly HashSet<int> _followed = [];

    /// <param name="heroes">Of both sides.</param>
    /// <param name="beasts">Guardian beasts of both sides, 0 for none.</param>
    public PhaseNeeds(NMapInfo? map, NSysPhaseInfo phase, IEnumerable<OwnedCardInfo> heroes, IEnumerable<int> beasts)
    {
        var parameters = NGlobal.ParameterInfo;
        Effects.AddRange(Enumerable.Repeat(parameters.AppearEffect, Arrivals));
        Effects.AddRange(Enumerable.Repeat(NContainerGame.AngerSpark, Arrivals));
        Effects.Add(parameters.DisappearEffect);
        Audios.UnionWith(["battlewin", "battlelose", "roundstart", "wincrown", "boxdrop", "comerage", parameters.AppearAudio]);

        foreach (var card in heroes)
            AddHero(card);
        foreach (int beast in beasts)
            Add(NGlobal.ShenShouInfoList[beast]);
        foreach (int id in phase.MonsterIDs ?? [])
            Add(NGlobal.MonsterInfoList[id]);
        foreach (int id in phase.SceneIDs ?? [])
            Add(NGlobal.MonsterInfoList[id]);
        foreach (int id in phase.PropIDs ?? [])
            Add(NGlobal.PropInfoList[id]);

        var skills = new PreBakeList();
        skills.AddFSkills((phase.AttackTalents ?? []).Concat(phase.DefenceTalents ?? []).SelectMany(static ids => ids).Where(static id => id > 0));
        skills.AddFSkills((map?.TFSkillIDs ?? []).SelectMany(static ids => ids).Where(static id => id > 0));
        skills.AddFSkills(map?.Boss_Alive_Buff);
        skills.AddFSkills([parameters.GlobalHPSkillID]);
        if (map?.Boss_Revive_Skill_Play == 1)
            skills.AddFSkills((phase.MonsterIDs ?? []).SelectMany(static id => NGlobal.MonsterInfoList[id]?.RebornSkillIDs ?? []));
        Add(skills);
        if (map?.Tarrain_Effect is { Length: > 0 } ground)
            Effects.Add(ground);
        if (map?.Boss_Revive_Skill == 1)
            Effects.Add(NActorBoss.Revival);
    }

    /// <summary>Addresses of the figures.</summary>
    public HashSet<string> Models { get; } = [];
    public List<string> Effects { get; } = [];
    public HashSet<string> Audios { get; } = [];

    /// <summary>Addresses of the pictures that stand for the heroes.</summary>
    public HashSet<string> Icons { get; } = [];

    /// <summary>The card's quality has opened some of the hero's skills.</summary>
    private void AddHero(OwnedCardInfo card)
    {
        if (card.ActorId == NConstValue.EmptyActorID || NGlobal.HeroInfoList[card.ActorId] is not { } hero)
            return;

        hero.ActiveFSkill = card.Quality >= SkillQuality.FSkill;
        hero.ActiveJSkill = card.Quality >= SkillQuality.JSkill;
        hero.ActivePSkill = card.Quality >= SkillQuality.PSkill;
        hero.ActiveAvater = card.Avatar;
        Icons.Add(NConstValue.HeroIcon + hero.UIIcon);
        Add(hero);
    }

    private void Add(NActorInfo? row)
    {
        if (row is null)
            return;

        if (NGlobal.ModelInfoList[row.ModelName] is { } figure)
            Models.Add(figure.FBX);
        Effects.AddRange(EffectTexts.EffectDict($"{row.Feature};{row.Decorate}").Values);
        Add(row.PreBake());
    }

    private void Add(PreBakeList needs)
    {
        Effects.AddRange(needs.Effects);
        Audios.UnionWith(needs.Audios);

        // Summoned units and those that others turn into can bring more of their kind.
        foreach (int id in needs.Summons.Where(_followed.Add))
            Add(NGlobal.SummonInfoList[id]);
        foreach (int id in needs.Monsters.Where(_followed.Add))
            Add(NGlobal.MonsterInfoList[id]);
    }
}
