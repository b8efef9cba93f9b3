/*
 * Creates a battle's walls, beasts, heroes, monsters and pick-ups from their table rows. Init sets
 * up the whole field, NextPhase only brings the next foes and pick-ups, and BakeSummon and
 * BakeChangeMonster add units in mid-battle. Apart from the walls, all of them go through
 * BakeActor, which hands out running numbers, so the order of the calls decides who gets which.
 * Awake must have run first, as it makes the parent nodes and publishes the instance in NGlobal.
 */
namespace Client.Battle;

/// <summary>
/// Puts the units of a battle on the field. All are created at once and in the same order on every device;
/// their looks may come later.
/// </summary>
public sealed class NBattleFieldBake : Component
{
    /// <summary>
    /// Both sides' beasts wait here unseen; Appear moves them to their real place.
    /// </summary>
    private static readonly TSVector ShenShouPlace = new(0, 0, -7);

    private Node _characters = null!;
    private Node _props = null!;
    /// <summary>
    /// Goes up with each unit BakeActor makes, even where the caller replaces the InstanceID
    /// afterwards. An added or dropped unit therefore shifts the numbers of all that follow until
    /// Init resets it.
    /// </summary>
    private int _actorIndex;

    /// <summary>The walls: top, bottom, left, right.</summary>
    public List<NActorScene> ActorScenes { get; } = [];

    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    private static NManagerPhase Phase => NGlobal.MPhase;
    /// <summary>
    /// Read anew at each use, so the bakes follow whichever phase is current at that moment.
    /// </summary>
    private static NSysPhaseInfo PhaseInfo => NGlobal.MBattleField.SysPhaseInfo;

    /// <summary>Puts up both teams and the first phase.</summary>
    public void Init()
    {
        _actorIndex = 0;
        NActorSummon.SummonCount = 0;
        NRingInfo.IDDict.Clear();
        // The walls outlive a call of Init. A second one finds them in the list and only adds them
        // to the actor group again.
        if (ActorScenes.Count == 0)
            BakeScene();
        ActorScenes.ForEach(Phase.ActorGroup.Add);
        if (Mode.ShenShouID != 0)
            Phase.ActorGroup.ShenShou = BakeShenshou(Mode.ShenShouID, EActorSide.EAS_Attack);
        if (Mode.IsPVP && Mode.EnemyShenShouID != 0)
            Phase.ActorGroup.EnemyShenShou = BakeShenshou(Mode.EnemyShenShouID, EActorSide.EAS_Defence);

        BakeHero(Mode.CurAttackIDs, NGlobal.ParameterInfo.AttackPoss, EActorSide.EAS_Attack, Mode.CurAttackStanceIndexs);
        if (Mode.IsPVP)
        {
            BakeHero(Mode.CurDefenceIDs, NGlobal.ParameterInfo.DefencePoss, EActorSide.EAS_Defence, Mode.CurDefenceStanceIndexs);
            if (!Mode.Kind.IsAncient)
                BakeMonsters(EActorSide.EAS_Neutral);
        }
        else
        {
            BakeMonsters(EActorSide.EAS_Defence);
            BakeProp();
        }

        // A beast's attack is the sum of its heroes' power, so this has to wait until the teams
        // are in the group.
        Phase.ActorGroup.ShenShou?.InitAttack();
        Phase.ActorGroup.EnemyShenShou?.InitAttack();
    }

    /// <summary>Puts up the monsters and pick-ups of the phase that begins.</summary>
    public void NextPhase()
    {
        if (!Mode.IsPVE)
            return;

        // The heroes stay as they are. The battlefield must have moved on to the new phase
        // already, because the monsters and drops are read from the current one.
        BakeMonsters(EActorSide.EAS_Defence);
        BakeProp();
    }

    /// <summary>Calls a creature onto the field, visible at once.</summary>
    public NActorSummon? BakeSummon(int iActorID, EActorSide eActorSide, TSVector place)
    {
        if (Row(NGlobal.SummonInfoList[iActorID], iActorID) is not { } row)
            return null;

        var summon = BakeActor<NActorSummon>(row, eActorSide, place, _characters, 0);
        string side = eActorSide switch { EActorSide.EAS_Attack => "A_", EActorSide.EAS_Defence => "D_", _ => "" };
        // InitSummon builds the InstanceID from this name, so the caller may run it only after
        // this method has returned. Until then the summon lacks its caller's strength and its
        // turns.
        summon.Node.Name = $"{side}{row.ElementName}_{iActorID}";
        Phase.ActorGroup.Add(summon);
        return summon;
    }

    /// <summary>Turns a monster into another one, which keeps its share of health and its name in the battle.</summary>
    public void BakeChangeMonster(NActorMonster pOldMonster, int iMonsterID)
    {
        if (iMonsterID == NConstValue.EmptyActorID)
            return;

        var record = pOldMonster.SysMonsterInfo with { ID = iMonsterID };
        if (BakeMonster(record, EActorSide.EAS_Defence, pOldMonster.Place) is not { } monster)
            return;

        monster.Node.Name = $"D_{monster.ActorInfo.ElementName}_{iMonsterID}_";
        monster.InitMonster(record, pOldMonster.InstanceID);
        // The share is kept by adjusting the full amount, not the health: if the old one had 50 of
        // 200 and the new one has 300, OrigHP becomes 1200, again a quarter. The check also avoids
        // dividing by zero.
        if (pOldMonster.HP > 0)
            monster.OrigHP = monster.HP * pOldMonster.OrigHP / pOldMonster.HP;
        monster.SetVisible(false);
        // Both carry the same InstanceID, so the old one leaves the group before the new one
        // enters.
        Phase.ActorGroup.Remove(pOldMonster);
        Phase.ActorGroup.Add(monster);
        NGlobal.ManagerUpdate.StartFlow(monster.AppearChangeMonster(pOldMonster));
    }

    protected override void Awake()
    {
        NGlobal.BFBake = this;
        _characters = new("Character", Node);
        _props = new("Prop", Node);
    }

    /// <summary>Walls round the field, each with the field on its left.</summary>
    private void BakeScene()
    {
        // The field is centred on the origin, so half its width and height give all four corners.
        var right = NGlobal.ParameterInfo.SceneWidth / 2;
        var top = NGlobal.ParameterInfo.SceneHeight / 2;
        TSVector2 upperLeft = new(-right, top), upperRight = new(right, top), lowerLeft = new(-right, -top), lowerRight = new(right, -top);
        // Start and end matter: the top wall runs from right to left, which puts the field below
        // it on its left. Swapping them would turn the wall outwards.
        Wall("top", upperRight, upperLeft);
        Wall("bottom", lowerLeft, lowerRight);
        Wall("left", upperLeft, lowerLeft);
        Wall("right", lowerRight, upperRight);

        void Wall(string name, TSVector2 start, TSVector2 end)
        {
            var node = new Node(name, Node);
            var middle = (start + end) / 2;
            node.PlaceAt(middle.ToVector());
            // The line is drawn relative to its node. With a width of 10 and a height of 16, the
            // top wall's node stands at (0, 8) and its line runs from (5, 0) to (-5, 0).
            node.Add<NPhysxLine>().Draw(start - middle, end - middle);
            var wall = node.Add<NActorScene>();
            wall.ActorSide = EActorSide.EAS_None;
            wall.InstanceID = name;
            ActorScenes.Add(wall);
        }
    }

    private NActorShenShou? BakeShenshou(int id, EActorSide side)
    {
        // An unknown beast is logged and left out; the callers of InitAttack allow for the null.
        if (Row(NGlobal.ShenShouInfoList[id], id) is not { } row)
            return null;

        var beast = BakeActor<NActorShenShou>(row, side, ShenShouPlace, _characters, 0);
        beast.Node.Name = $"{Letter(side)}_{row.ElementName}_{id}_0";
        return beast;
    }

    /// <summary>A team, each hero at its own place or where the formation puts it.</summary>
    private void BakeHero(int[] pHeroIDs, TSVector2[] pPositions, EActorSide eActorSide, IReadOnlyList<int> stances)
    {
        var grid = stances.Count == 0 ? [] : eActorSide == EActorSide.EAS_Attack ? StanceGrid.AttackPos() : StanceGrid.DefencePos();
        FP health = FP.Zero, whole = FP.Zero;
        for (int i = 0; i < pHeroIDs.Length; i++)
        {
            int id = pHeroIDs[i];
            // A hero missing from the tables is skipped, but the others keep their index and with
            // it their position and stance.
            if (Row<NHeroInfo>(NGlobal.HeroInfoList[id], id) is not { } row)
                continue;

            var place = i < pPositions.Length ? pPositions[i].ToVector() : TSVector.zero;
            // The formation goes before the fixed position, and a hero with neither stands at the
            // origin.
            if (i < stances.Count && grid.TryGetValue(stances[i], out var stance))
                place = stance;
            // An empty slot still gets an actor, so it counts as a member of the team.
            NActorHero hero = id == NConstValue.EmptyActorID ? BakeActor<NActorEmpty>(row, eActorSide, place, _characters, i)
                : eActorSide == EActorSide.EAS_Attack ? BakeActor<NActorHero>(row, eActorSide, place, _characters, i)
                : BakeActor<NActorVillain>(row, eActorSide, place, _characters, i);
            hero.Node.Name = $"{Letter(eActorSide)}_{row.ElementName}_{id}_{i}";
            hero.SetVisible(false);
            Phase.ActorGroup.Add(hero);
            // HP and OrigHP are summed apart, since a hero may enter wounded.
            health += hero.HP;
            whole += hero.OrigHP;
        }

        if (eActorSide == EActorSide.EAS_Attack)
        {
            // Rounded once, after summing: 10.2 and 20.3 make 31, where rounding each hero would
            // give 32.
            Phase.SumAttackHP = TSMath.Ceiling(whole);
            Phase.SetCurAttackHP(TSMath.Ceiling(health));
        }
        else
        {
            Phase.SumDefenceHP = TSMath.Ceiling(whole);
            Phase.SetCurDefenceHP(TSMath.Ceiling(health));
        }

        NGlobal.BattleView.BloodShow();
    }

    private void BakeMonsters(EActorSide side)
    {
        // Clears only the side that is about to be filled, so foes of the last phase don't linger.
        if (side == EActorSide.EAS_Defence)
            Phase.ActorGroup.ClearDefence();
        else
            Phase.ActorGroup.ClearNeutral();

        var drops = Mode.DefenceDrops.ElementAtOrDefault(NGlobal.MBattleField.ActivePhaseIndex);
        for (int i = 0; i < PhaseInfo.MonsterIDs?.Length; i++)
        {
            int id = PhaseInfo.MonsterIDs[i];
            // A gap in the list is passed over, yet the index runs on, so positions, drops and
            // names still match their slot.
            if (id == NConstValue.EmptyActorID)
                continue;

            // A foe that the tables don't know ends the list, on every device alike.
            if (Row(NGlobal.MonsterInfoList[id], id) is null)
                break;

            // Neutral monsters get no drops, and neither does a phase without an entry in
            // DefenceDrops.
            var record = NInstanceMonster.Of(PhaseInfo, i, side == EActorSide.EAS_Defence ? drops?[i] : null);
            // Each filled slot needs its entry in MonsterPositions; a type that BakeMonster has no
            // class for is passed over.
            if (BakeMonster(record, side, PhaseInfo.MonsterPositions![i].ToVector()) is not { } monster)
                continue;

            monster.Node.Name = $"D_{monster.ActorInfo.ElementName}_{id}_{i}";
            monster.InitMonster(record, $"{i}");
            monster.SetVisible(false);
            Phase.ActorGroup.Add(monster);
        }
    }

    private NActorMonster? BakeMonster(NInstanceMonster record, EActorSide side, TSVector place)
    {
        if (Row(NGlobal.MonsterInfoList[record.ID], record.ID) is not { } row)
            return null;

        // The record's type, not the row, decides the class. Pawns and summoned monsters share
        // one.
        return record.Type switch
        {
            EMonsterType.EMT_Pawn or EMonsterType.EMT_Summon => BakeActor<NActorPawn>(row, side, place, _characters, 0),
            EMonsterType.EMT_Guard => BakeActor<NActorGuard>(row, side, place, _characters, 0),
            EMonsterType.EMT_Boss => BakeActor<NActorBoss>(row, side, place, _characters, 0),
            EMonsterType.EMT_Barrier => BakeActor<NActorBarrier>(row, side, place, _characters, 0),
            _ => null,
        };
    }

    private void BakeProp()
    {
        for (int i = 0; i < PhaseInfo.PropIDs?.Length; i++)
        {
            int id = PhaseInfo.PropIDs[i];
            // Unlike an unknown monster, an unknown pick-up costs only its own slot.
            if (Row(NGlobal.PropInfoList[id], id) is not { } row)
                continue;

            // Pick-ups start hidden at the origin, as the phase's list is read here for its IDs
            // alone.
            var prop = BakeActor<NActorProp>(row, EActorSide.EAS_None, TSVector.zero, _props, 0);
            prop.InstanceID = prop.Node.Name = $"{row.ElementName}_{id}_{i}";
            prop.SetVisible(false);
            Phase.ActorGroup.Add(prop);
        }
    }

    private T BakeActor<T>(NActorInfo row, EActorSide side, TSVector place, Node parent, int index) where T : NActor, new()
    {
        var node = new Node(row.ElementName, parent);
        node.PlaceAt(place);
        var actor = node.Add<T>();
        // The side has to be known before Init: a beast, for one, picks its facing and its owner's
        // data by it.
        actor.ActorSide = side;
        actor.InstanceID = $"{_actorIndex++}";
        actor.Init(index, row);
        return actor;
    }

    /// <summary>
    /// Every side but the attackers gets D, neutral ones included, whereas BakeSummon leaves their
    /// prefix out.
    /// </summary>
    private static char Letter(EActorSide side) => side == EActorSide.EAS_Attack ? 'A' : 'D';

    private static T? Row<T>(T? row, int id) where T : NActorInfo
    {
        // Reports the gap and hands the null on, so each caller decides whether to skip, stop or
        // give up.
        if (row is null)
            Log.Error($"Can not find NActorInfo {id}");
        return row;
    }
}
