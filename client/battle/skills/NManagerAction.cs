/*
 * Carries out the action rows of skills, each as a bolt, a ring or a buff, at once or after the
 * row's delay. The public methods come together in the longest OnActions, which packs source,
 * targets, direction and place into one Shot and hands it to OnBolt, OnRing or OnBuff. These take
 * an object from their pool through FreeObject and start it with Init. A buff that arrives can set
 * off follow-up skills through Answer, which leads back into OnActions, so a shared depth counter
 * bounds the nesting.
 */
namespace Client.Battle;

/// <summary>Turns the actions of skills into bolts, rings and buffs.</summary>
public sealed class NManagerAction : Component
{
    /// <summary>Skills that set each other off without end are cut short.</summary>
    private const int DeepestChain = 32;

    private readonly List<NBolt> _bolts = [];
    private readonly List<NRing> _rings = [];
    private readonly List<NBuff> _buffs = [];
    /// <summary>
    /// Counts the OnActions calls now nested in one another. An action that the clock runs later
    /// starts from the depth of that moment, not from that of its skill.
    /// </summary>
    private int _depth;

    private static NManagerUpdate Clock => NGlobal.ManagerUpdate;

    protected override void Awake() => NGlobal.MAction = this;

    /// <summary>Runs actions on their source alone, if it is still there.</summary>
    public void OnActions(NActionInfo[] pActionInfos, NActor pFrom)
    {
        if (pFrom.Alive())
            OnActions(0, pFrom.Place, pFrom, pFrom, [pFrom], TSVector2.zero, pActionInfos, weak: false);
    }

    public void OnFollowUp(int iFSkillID, TSVector vStart, NActor pFrom)
    {
        if (FollowUp.Of(iFSkillID) is { } follow)
            OnFollowUp(iFSkillID, follow, vStart, pFrom);
    }

    /// <summary>Runs a skill that picks its targets itself.</summary>
    /// <param name="iFSkillID">The skill it follows from, whose level counts for what it does.</param>
    public void OnFollowUp(int iFSkillID, FollowUp follow, TSVector vStart, NActor pFrom, bool weak = false)
    {
        // A source that is no longer Alive still gets its follow-up while it has health left; both
        // tests must fail to stop it.
        if (!pFrom.Alive() && pFrom.HP <= 0)
            return;

        var choice = NFSkill.Filter(follow.Skill, vStart, pFrom, []);
        var direction = choice.Direction(follow.Skill, vStart, pFrom);
        if (follow.Skill.Anim.Length > 0)
            pFrom.Looks.Animate(Enum.Parse<EAnimState>(follow.Skill.Anim), force: true);
        OnActions(iFSkillID, vStart, pFrom, choice.Target, [.. choice.Actors], direction, follow.Actions, weak);
    }

    /// <param name="weak">Struck a soft side of a boss.</param>
    public void OnActions(
        int iFSkillID, TSVector vStart, NActor pFrom, NActor? pTo, NActor[] pActors, TSVector2 vDir, NActionInfo[] pActionInfos, bool weak)
    {
        // The first call sees depth 0, so 32 calls may nest and the 33rd is refused.
        if (_depth >= DeepestChain)
        {
            Log.Error($"The skill {iFSkillID} sets itself off without end.");
            return;
        }

        _depth++;
        try
        {
            // Targets, direction and place are fixed here, so a delayed action still uses those of
            // the moment the skill went off.
            var shot = new Shot(iFSkillID, pFrom, pTo, pActors, vDir, vStart);
            foreach (var action in pActionInfos)
            {
                // A row counts as the first kind it has, in the order bolt, ring, buff; one with
                // none of them is passed over.
                if (action.BoltInfo is { } bolt)
                    After(bolt.DelayTime, () => OnBolt(shot, bolt));
                else if (action.RingInfo is { } ring)
                    After(ring.DelayTime, () => OnRing(shot, ring));
                else if (action.BuffInfo is { } buff)
                    After(buff.DelayTime, () => OnBuff(shot, buff, weak));
            }
        }
        finally
        {
            // Must run even when an action throws, or the depth would stay raised and later skills
            // would be refused too early.
            _depth--;
        }
    }

    private static void After(FP delay, Callback act)
    {
        // Without a delay the action runs inside the caller, in row order and within its depth
        // count.
        if (delay <= 0)
            act();
        else
            Clock.StartCoroutine(delay, act);
    }

    /// <summary>Fires a bolt's volleys, spread over its duration.</summary>
    private void OnBolt(Shot shot, NBoltInfo row)
    {
        if (row.Num <= 0 || row.Count <= 0)
        {
            Log.Error($"The bolt {row.ID} fires nothing: its number or count is 0.");
            return;
        }

        var direction = shot.Dir.Rotated(row.Rot);
        for (int i = 0; i < row.Count; i++)
        {
            // The callbacks run after the loop has moved on and would all share i, so each needs
            // its own copy for its turn.
            int volley = i;
            // A duration of 2 with a count of 4 starts volleys at 0, 0.5, 1 and 1.5; the last does
            // not wait for the end of the duration.
            Clock.StartCoroutine(row.Duration / row.Count * i, () => Fan(shot, row, direction, row.RotAngle * volley));
        }
    }

    private void Fan(Shot shot, NBoltInfo row, TSVector2 direction, FP turned)
    {
        bool random = row.IsAngleRandom != 0;
        // A single bolt goes along the middle and must not reach the division by Num - 1 below.
        if (row.Num == 1)
        {
            OneBolt(shot, row, direction.Rotated(random ? NGlobal.CustomRandom.FSkillDirRnd * row.Angle : turned));
            return;
        }

        // The fan includes both edges: 3 bolts over 60 degrees fly at -30, 0 and 30 around the
        // volley's direction.
        var first = direction.Rotated(turned).Rotated(-row.Angle / 2);
        var step = row.Angle / (row.Num - 1);
        for (int i = 0; i < row.Num; i++)
            OneBolt(shot, row, first.Rotated(random ? NGlobal.CustomRandom.FSkillDirRnd * row.Angle : step * i));
    }

    private void OneBolt(Shot shot, NBoltInfo row, TSVector2 direction)
    {
        var bolt = FreeObject(_bolts, "Bolt", shot.Place);
        var actors = Array.FindAll(shot.Actors, static a => a.Type != EActorType.EAT_Ring);
        bolt.Init(shot.FSkillID, shot.From, shot.To, actors, direction, row);
    }

    private void OnRing(Shot shot, NRingInfo row)
    {
        // A wall lays its ring under whoever touched it.
        var to = shot.From.Type == EActorType.EAT_Scene ? shot.To : null;
        FreeObject(_rings, "Ring", to?.Place ?? shot.Place).Init(shot.FSkillID, shot.From, to, shot.Actors, shot.Dir, row);
    }

    private void OnBuff(Shot shot, NBuffInfo row, bool weak)
    {
        if (!shot.From.Alive())
            return;

        // A buff whose target is missing or no longer alive falls back on its source.
        var target = shot.To.Alive() ? shot.To : shot.From;
        if (target.IsDead || target.AddBuff(row, shot.From, shot.FSkillID, shot.Place) is not { } added)
            return;

        added.Buff = FreeObject(_buffs, "Buff", target.Place);
        added.Buff.Init(shot.FSkillID, shot.From, target, shot.Dir, row);
        target.DoBuff(weak);
        Answer(shot.From, target, row);
    }

    /// <summary>Some buffs wait for others to arrive, and then fire skills of their own.</summary>
    private void Answer(NActor from, NActor bearer, NBuffInfo arrived)
    {
        if (!NGlobal.BuffInfoList.SpecialBuffDict.TryGetValue(arrived.ID, out var waiting))
            return;

        foreach (int id in waiting)
        {
            // The first waiting buff that the bearer holds and that has skills answers alone. If 7
            // and 9 wait and only 9 is held, 7 is passed over, all skills of 9 fire from the
            // bearer, and the search ends.
            if (!bearer.BuffQueue.BuffObjList.Exists(b => b.BuffID == id) || NGlobal.BuffInfoList[id]?.PassiveActionIDs is not { } skills)
                continue;

            foreach (int skill in skills)
                OnFollowUp(skill, from.Place, bearer);
            return;
        }
    }

    /// <summary>An object that no action uses, made when all are busy.</summary>
    private T FreeObject<T>(List<T> pool, string name, TSVector place) where T : NActionObj, new()
    {
        var free = pool.Find(static o => o.IsFree && !o.Node.ActiveSelf);
        if (free is null)
        {
            free = new Node($"{name}_{pool.Count}", Node).Add<T>();
            pool.Add(free);
        }

        // Switching the node on also takes the object out of the search above, so the next request
        // can't get it again.
        free.Node.SetActive(true);
        free.Node.PlaceAt(place);
        return free;
    }

    private sealed record Shot(int FSkillID, NActor From, NActor? To, NActor[] Actors, TSVector2 Dir, TSVector Place);
}
