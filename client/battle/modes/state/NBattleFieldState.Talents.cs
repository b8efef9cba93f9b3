/*
 * Runs a phase's skills on its units, lets the ground strike heroes, and finds places for
 * pick-ups. BeginPhase calls AddTalents in battles against the computer, and BeforePrepareAll
 * places the props; both work on the phase that is current in Phase. Prop places and ground
 * strikes draw from two generators made on first use from the battle's seed, so the order and
 * number of draws decide what comes out.
 */
namespace Client.Battle;

/// <summary>What a phase adds to the units on it: skills that run at its start, and pick-ups.</summary>
public abstract partial class NBattleFieldState
{
    /// <summary>Places are drawn from a generator of their own, so that the battle's streams stay as they are.</summary>
    private const int PositionStream = 18;
    private const int TerrainStream = 19;

    private SubtractiveRandom? _positions;
    private SubtractiveRandom? _terrain;
    /// <summary>
    /// Calls of TerrainSkill since the last strike, or since the start; levels without a strike
    /// chance don't count them.
    /// </summary>
    private int _terrainTurns;
    private bool _terrainBegun;

    /// <param name="pTalents">Skills; 0 is none.</param>
    public static void ActionTalent(int[] pTalents, NActor pActor)
    {
        foreach (int id in pTalents)
        {
            if (id == 0)
                continue;

            if (NGlobal.FSkillInfoList[id] is { } skill)
                NGlobal.MAction.OnActions(NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? [], pActor);
            else
                Log.Warning($"Can not find id {id} in FSkillInfoList");
        }
    }

    public void AddTalents()
    {
        var heroes = Phase.ActorGroup.AttackList;
        var own = Phase.PhaseInfo.AttackTalents ?? [];
        // Heroes are matched by their index in the list, monsters below by the place they stand
        // on. Talents without a hero, or heroes without talents, are passed over.
        for (int i = 0; i < Math.Min(own.Length, heroes.Count); i++)
            ActionTalent(own[i], heroes[i]);

        foreach (var monster in Phase.ActorGroup.DefenceList)
            ActionPhaseTalent(monster);
    }

    /// <summary>Runs the talents of the place where a monster stands; monsters needn't be in the table's order.</summary>
    public static void ActionPhaseTalent(NActor monster)
    {
        if (Phase.PhaseInfo.DefenceTalents is not { } talents)
            return;

        // Gives -1 for a place that the table doesn't list, and such a monster gets no talent.
        int place = Array.IndexOf(Phase.PhaseInfo.MonsterPositions ?? [], monster.FieldPlace);
        if (place >= 0 && place < talents.Length)
            ActionTalent(talents[place], monster);
    }

    public void AddSceneTalents()
    {
        var talents = Phase.PhaseInfo.SceneTalents ?? [];
        for (int i = 0; i < Math.Min(talents.Length, NGlobal.BFBake.ActorScenes.Count); i++)
            ActionTalent(talents[i], NGlobal.BFBake.ActorScenes[i]);
    }

    /// <summary>The ground strikes heroes every few turns of the enemy.</summary>
    public void TerrainSkill()
    {
        var level = Level();
        if (level.Tarrain_Tigger < 1 || NGlobal.BFBake.ActorScenes.FirstOrDefault() is not { } ground)
            return;

        // With [3, 2] the ground strikes on calls 3, 5, 7 and so on. With [3] alone there is no
        // pause, so _terrainBegun stays false and it strikes on 3, 6, 9.
        int first = level.Tarrain_Round is [var start, ..] ? start : 1;
        int between = level.Tarrain_Round is [_, var pause, ..] ? pause : 0;
        _terrainTurns++;
        if (_terrainTurns != (_terrainBegun ? between : first))
            return;

        _terrainTurns = 0;
        _terrainBegun |= between > 0;
        // The ground is active only while it strikes, and turns to each hero that passes in list
        // order.
        ground.Active = true;
        foreach (var hero in Phase.ActorGroup.AttackList)
        {
            if (!MeetsGround(hero, level))
                continue;

            ground.SetState(EActorState.EAS_FSkill, NIntent.With(("NActorHero", hero)));
        }

        ground.Active = false;
    }

    protected void CalculatePropPosition()
    {
        foreach (var prop in Phase.ActorGroup.PropList)
        {
            if (GetPropPosition() is { } place)
                prop.Node.PlaceAt(place.ToVector());
            else
                Log.Warning($"There is no place left for {prop.Node.Name}.");
        }
    }

    private TSVector2? GetPropPosition()
    {
        var walls = NGlobal.BFBake.ActorScenes;
        int slots = Math.Min(NConstValue.PropPosCount, walls.Count * NActorScene.ItemCount);
        // The loop below ends only when it draws a free item, so with none left it would run
        // forever.
        if (!walls.Take(slots / NActorScene.ItemCount).Any(static wall => wall.ValidItems.Contains(true)))
            return null;

        _positions ??= new(NGlobal.CustomRandom.Seed - PositionStream);
        while (true)
        {
            // A slot numbers the items wall after wall: if a wall had four, slot 9 would be item 1
            // of wall 2.
            int slot = (int)(_positions.NextDouble() * slots);
            var wall = walls[slot / NActorScene.ItemCount];
            int item = slot % NActorScene.ItemCount;
            if (item >= wall.ValidItems.Length || !wall.ValidItems[item])
                continue;

            // Marks the item as taken, so that the next prop can't land on it.
            wall.ValidItems[item] = false;
            return wall.ItemPositions[item];
        }
    }

    private bool MeetsGround(NActor hero, NMapInfo level)
    {
        _terrain ??= new(NGlobal.CustomRandom.Seed - TerrainStream);
        // From 1 to 100, so a Tarrain_Tigger of 30 passes on 1 to 30. It is rolled before the
        // labels are looked at, so each hero uses up one draw even if its labels rule it out.
        int roll = 1 + (int)(_terrain.NextDouble() * 100);
        return roll <= level.Tarrain_Tigger
            && NGlobal.SysActorList[hero.ActorInfo.ID]?.Actor_Label is { } labels && labels.Any(level.Tarrain_Label.Contains);
    }
}
