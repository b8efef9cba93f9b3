/*
 * Keeps one master list of units and seven lists sorted out of it by type and side. Add, Remove
 * and the Clear methods only swap the master list through Replace and mark the sorted ones as old.
 * The next read of a sorted list or of the barrier count goes through Refresh, which sorts once
 * and then answers from the result until the next swap. The lists handed out are the group's own,
 * so callers should read them and make changes through Add and Remove.
 */
namespace Client.Battle;

/// <summary>
/// Every unit on the field, and lists of them by side and kind. A list is replaced when it changes, never emptied,
/// so a loop over one may add and remove units.
/// </summary>
public sealed class NActorGroup
{
    private List<NActor> _all = [];
    private List<NActor>[] _lists = NewLists();
    /// <summary>
    /// Counted by Refresh along with the sorting, so it is only current after a call to it.
    /// </summary>
    private int _barriers;
    private bool _old;

    /// <summary>
    /// The values are indexes into _lists, so a new part also needs another list in NewLists.
    /// </summary>
    private enum Part { Attack, Defence, AttackSummon, DefenceSummon, Neutral, Prop, Ring }

    public List<NActor> ActorList => _all;
    public List<NActor> AttackList => Sorted(Part.Attack);
    public List<NActor> DefenceList => Sorted(Part.Defence);
    public List<NActor> AttackSummonList => Sorted(Part.AttackSummon);
    public List<NActor> DefenceSummonList => Sorted(Part.DefenceSummon);
    public List<NActor> NeutralList => Sorted(Part.Neutral);
    public List<NActor> PropList => Sorted(Part.Prop);
    public List<NActor> RingList => Sorted(Part.Ring);

    /// <summary>The guardian beasts stand apart: nothing touches them.</summary>
    public NActorShenShou? ShenShou { get; set; }
    public NActorShenShou? EnemyShenShou { get; set; }

    public int ActorBarrierCount
    {
        get
        {
            Refresh();
            return _barriers;
        }
    }

    /// <summary>Only obstacles are left to fight.</summary>
    public bool DefenceDeadAll => DefenceList.Count == ActorBarrierCount;

    public bool HaveNeutral() => NeutralList.Exists(static actor => !actor.IsDead);

    /// <summary>
    /// Anything but the attacking side gets the defence list, EAS_Neutral and EAS_None included.
    /// </summary>
    public List<NActor> ListOf(EActorSide side) => side == EActorSide.EAS_Attack ? AttackList : DefenceList;

    public List<NActor> SummonsOf(EActorSide side) => side == EActorSide.EAS_Attack ? AttackSummonList : DefenceSummonList;

    /// <summary>
    /// A unit that is already in the group changes nothing and causes no new sorting.
    /// </summary>
    public void Add(NActor pActor)
    {
        if (!_all.Contains(pActor))
            Replace([.. _all, pActor]);
    }

    public void Remove(NActor pActor)
    {
        if (_all.Contains(pActor))
            Replace(_all.FindAll(a => a != pActor));
    }

    /// <summary>
    /// Goes by side alone, so props and rings of the defence leave with its fighters.
    /// </summary>
    public void ClearDefence() => Replace(_all.FindAll(static a => a.ActorSide != EActorSide.EAS_Defence));

    public void ClearNeutral() => Replace(_all.FindAll(static a => a.ActorSide != EActorSide.EAS_Neutral));

    /// <summary>Sorts the units anew when any has come, gone or changed sides.</summary>
    public void Refresh()
    {
        if (!_old)
            return;

        _old = false;
        _barriers = 0;
        // Fresh lists instead of emptied ones, because a caller may still be looping over an old
        // one.
        _lists = NewLists();
        foreach (var actor in _all)
        {
            // A unit without a part, such as a neutral summon, is found in ActorList only.
            if (PartOf(actor) is not { } part)
                continue;

            _lists[(int)part].Add(actor);
            // With two barriers and one monster in defence, DefenceDeadAll compares 3 with 2 and
            // is false; once the monster is removed, 2 equals 2.
            if (part == Part.Defence && actor is NActorMonster { SysMonsterInfo.Type: EMonsterType.EMT_Barrier })
                _barriers++;
        }
    }

    private static List<NActor>[] NewLists() => [[], [], [], [], [], [], []];

    /// <summary>
    /// The first matching arm wins, so props and rings are sorted by type whatever their side.
    /// </summary>
    private static Part? PartOf(NActor actor) => (actor.Type, actor.ActorSide) switch
    {
        (EActorType.EAT_Prop, _) => Part.Prop,
        (EActorType.EAT_Ring, _) => Part.Ring,
        (EActorType.EAT_Hero or EActorType.EAT_Monster or EActorType.EAT_Empty, EActorSide.EAS_Attack) => Part.Attack,
        (EActorType.EAT_Hero or EActorType.EAT_Monster or EActorType.EAT_Empty, EActorSide.EAS_Defence) => Part.Defence,
        (EActorType.EAT_Monster, EActorSide.EAS_Neutral) => Part.Neutral,
        (EActorType.EAT_Summon, EActorSide.EAS_Attack) => Part.AttackSummon,

        // Against monsters their summons fight as monsters do.
        (EActorType.EAT_Summon, EActorSide.EAS_Defence) =>
            NGlobal.MBattleField.BattleFieldState.IsPVE ? Part.Defence : Part.DefenceSummon,
        _ => null,
    };

    private List<NActor> Sorted(Part part)
    {
        Refresh();
        return _lists[(int)part];
    }

    private void Replace(List<NActor> all)
    {
        _all = all;
        _old = true;
    }
}
