/*
 * Decides whom a fight skill may affect and where it points. Filter first gathers units by side,
 * narrows them by the skill's mask, and then picks one target, either the taunting unit or one
 * found by the skill's select mode. The result is a Choice, which the helpers fill in place, and
 * its Direction method later turns it into a unit vector. Charm, taunt and blindness bend these
 * steps unless the skill lists the buff among those it ignores. Random picks draw on the battle's
 * shared CustomRandom values.
 */
namespace Client.Battle;

public sealed partial class NFSkill
{
    /// <summary>What a skill has picked: whom it may affect, whom it means, and perhaps a soft side to aim at.</summary>
    public sealed class Choice(List<NActor> actors)
    {
        public List<NActor> Actors { get; set; } = actors;
        public NActor? Target { get; set; }
        public FP Distance { get; set; }
        public TSVector2? WeakPoint { get; set; }

        /// <summary>
        /// The first case that applies wins: blindness, then a weak point, then the target, and
        /// last a random entry of the skill's own directions.
        /// </summary>
        public TSVector2 Direction(NFSkillInfo skill, TSVector from, NActor owner)
        {
            TSVector2 direction;
            if (owner.Bilnd && !Ignores(skill, EBuffType.EBT_Bilnd))
            {
                direction = owner.BilndSkillDir;
            }
            else if (WeakPoint is { } point)
            {
                direction = point - from.ToVector2();
            }
            else if (Target != null)
            {
                direction = (Target.Place - from).ToVector2();
            }
            else
            {
                direction = skill.FSkillDirs[Draw(NGlobal.CustomRandom.FSkillDirRnd, skill.FSkillDirs.Length)];
                // Relative directions are written from the attacker's view, so the defending side
                // turns them round: (1, 0) becomes (-1, 0).
                if (skill.RelativeRotate && owner.ActorSide == EActorSide.EAS_Defence)
                    direction = -direction;
            }

            // A skill aimed at the very spot it starts from, such as one on its owner, gives a
            // zero vector, which points nowhere; the owner's facing stands in for it.
            return (direction.IsZero ? owner.Dir : direction).Normalized;
        }

        public void Take(NActor? target, TSVector from)
        {
            // A unit that is not alive leaves the earlier target and distance untouched, so
            // callers can offer candidates one after another.
            if (!target.Alive())
                return;

            Target = target;
            Distance = Far(target, from);
        }
    }

    private static NActorGroup Group => NGlobal.MPhase.ActorGroup;
    private static IReadOnlyList<NActor> Walls => NGlobal.BFBake.ActorScenes;

    /// <summary>Picks targets by a skill's row.</summary>
    /// <param name="touched">Whom the caller hands in, for skills that mean whoever was touched.</param>
    public static Choice Filter(NFSkillInfo skill, TSVector from, NActor owner, IReadOnlyList<NActor> touched)
    {
        bool charmed = owner.Charm && !Ignores(skill, EBuffType.EBT_Charm);
        // Charm swaps friend and foe before the units are gathered: a skill meant for the other
        // side now gathers the owner's own.
        var choice = new Choice(SelectGroup(owner.ActorSide, charmed ? Mirrored(skill.SelectGroup) : skill.SelectGroup));
        bool onlySelf = skill.SelectMask == ESelectMask.ESM_OnlySelf;
        // The gathered list is dropped here, but the walls stay in it beside the owner.
        if (onlySelf)
            choice.Actors = [owner, .. Walls];
        else if (skill.SelectMask == ESelectMask.ESM_ExcludeSelf)
            choice.Actors.Remove(owner);

        // A taunt overrides the select mode altogether, and no other target is sought if the
        // taunting unit cannot be taken.
        if (IsTaunted(skill, owner, onlySelf))
            choice.Take(owner.Taunt2 ? owner.TauntActor2 : owner.TauntActor, from);
        else
            SelectTarget(skill.SelectMode, from, owner, touched, choice);

        // Swapping the sides can bring the owner into its own list. It is taken out after the
        // target has been picked, so this changes Actors and not Target.
        if (charmed && !onlySelf)
            choice.Actors.Remove(owner);
        return choice;
    }

    public static List<NActor> SelectGroup(EActorSide side, ESelectGroup group)
    {
        var found = new List<NActor>();
        foreach (var actor in Group.ActorList)
        {
            bool fighter = actor.Type is EActorType.EAT_Hero or EActorType.EAT_Monster or EActorType.EAT_Summon;
            bool living = actor.CurState != EActorState.EAS_Dead;
            bool wall = actor.Type == EActorType.EAT_Scene;
            // Living walls belong to both sides, since the side is compared for fighters only. The
            // last case takes walls alone and does not ask whether they live.
            if (group switch
            {
                ESelectGroup.ESG_None => living,
                ESelectGroup.ESG_Same => living && (wall || fighter && actor.ActorSide == side),
                ESelectGroup.ESG_Diff => living && (wall || fighter && actor.ActorSide != side),
                _ => wall,
            })
            {
                found.Add(actor);
            }
        }

        return found;
    }

    /// <summary>The nearest or farthest of some units; the first in the list among equals.</summary>
    public static Choice SelectActorByDistance(bool nearest, TSVector from, NActor owner, List<NActor> actors)
    {
        var choice = new Choice(actors);
        foreach (var actor in WithoutBarriers(actors.FindAll(a => a.Type != EActorType.EAT_Scene && a != owner)))
        {
            var distance = Far(actor, from);
            // Distance starts at zero, so the null test lets the first candidate in; without it
            // nothing could be nearer. Strict comparison keeps the earlier of two equals: of 4, 2
            // and 2 the nearest is the second.
            if (choice.Target is null || (nearest ? distance < choice.Distance : distance > choice.Distance))
                choice.Take(actor, from);
        }

        return choice;
    }

    private static void SelectTarget(ESelectMode mode, TSVector from, NActor owner, IReadOnlyList<NActor> touched, Choice choice)
    {
        switch (mode)
        {
            case ESelectMode.ESM_Nearest:
            case ESelectMode.ESM_Farthest:
                TakeByDistance(mode == ESelectMode.ESM_Nearest, from, owner, choice);
                break;
            case ESelectMode.ESM_CollideSelect:
                // Target is set directly, without the test for life in Take, and Distance stays
                // zero.
                choice.Target = touched.Count > 0 ? touched[0] : null;
                break;
            case ESelectMode.ESM_HPLowest:
                choice.Take(Lowest(WithoutBarriers(choice.Actors)), from);
                break;
            case ESelectMode.ESM_RandomActor:
                var fighters = choice.Actors.FindAll(a => a != owner && !a.IsBarrier
                    && a.Type is EActorType.EAT_Hero or EActorType.EAT_Summon or EActorType.EAT_Monster);
                // With no fighter to draw from, the walls replace the whole list, so they become
                // both the candidates and the units that may be affected.
                if (fighters.Count == 0)
                    choice.Actors = fighters = [.. Walls];
                choice.Take(fighters[Draw(NGlobal.CustomRandom.SelectActorRnd, fighters.Count)], from);
                break;
            case ESelectMode.ESM_PriorityTankActor:
                TakeByClass(EClassType.Tank, from, owner, choice);
                break;
            case ESelectMode.ESM_PriorityWarriorActor:
                TakeByClass(EClassType.Warrior, from, owner, choice);
                break;
            case ESelectMode.ESM_PriorityShooterActor:
                TakeByClass(EClassType.Shooter, from, owner, choice);
                break;
            case ESelectMode.ESM_PrioritySorceressActor:
                TakeByClass(EClassType.Sorceress, from, owner, choice);
                break;
            case ESelectMode.ESM_RandomScene:
                choice.Take(Walls[Draw(NGlobal.CustomRandom.SelectActorRnd, Walls.Count)], from);
                break;
            case ESelectMode.ESM_Self:
                choice.Take(owner, from);
                break;
            case ESelectMode.ESM_FarthestWeakPoint:
                TakeWeakPoint(from, owner, choice);
                break;
        }
    }

    private static void TakeByDistance(bool nearest, TSVector from, NActor owner, Choice choice)
    {
        // The search fills a Choice of its own; only its target is carried over, and Take measures
        // the distance again.
        var found = SelectActorByDistance(nearest, from, owner, choice.Actors);
        choice.Take(found.Target, from);
    }

    private static void TakeByClass(EClassType kind, TSVector from, NActor owner, Choice choice)
    {
        // The walls get their rows only after everybody has arrived, and some come with a skill.
        var ofClass = choice.Actors.FindAll(a => a != owner && a.Type != EActorType.EAT_Scene && a.ActorInfo.ClassType == kind);
        // Without a unit of the class, the nearest of all serves instead, and the loop below has
        // nothing to go through.
        if (ofClass.Count == 0)
            TakeByDistance(nearest: true, from, owner, choice);
        foreach (var actor in ofClass)
        {
            if (choice.Target is null || Far(actor, from) < choice.Distance)
                choice.Take(actor, from);
        }
    }

    private static void TakeWeakPoint(TSVector from, NActor owner, Choice choice)
    {
        foreach (var boss in choice.Actors.OfType<NActorBoss>())
        {
            foreach (var circle in boss.WeakPoint.Circles)
            {
                var distance = TSVector2.Distance(circle.Center, from.ToVector2());
                // Only a strictly farther circle replaces the last one, over all bosses: of 3, 7
                // and 7 the second wins. As the distance starts at zero, a circle centred on the
                // starting point is passed over.
                if (boss == owner || distance <= choice.Distance)
                    continue;

                choice.Target = boss;
                choice.Distance = distance;
                choice.WeakPoint = circle.Center;
            }
        }

        // No circle was taken, so the farthest unit is the target; WeakPoint stays null and
        // Direction aims at the unit itself.
        if (choice.Target is null)
            TakeByDistance(nearest: false, from, owner, choice);
    }

    private static NActor? Lowest(List<NActor> actors)
    {
        NActor? lowest = null;
        foreach (var actor in actors)
        {
            // Walls never count, but the owner may. Among equal HP the first in the list stays,
            // and a list of walls alone gives null.
            if (actor.Type != EActorType.EAT_Scene && (lowest is null || actor.HP < lowest.HP))
                lowest = actor;
        }

        return lowest;
    }

    /// <summary>
    /// Taunt also holds for a skill on the owner alone, while Taunt2 does not.
    /// </summary>
    private static bool IsTaunted(NFSkillInfo skill, NActor owner, bool onlySelf = false) =>
        owner.Taunt && !Ignores(skill, EBuffType.EBT_Taunt) || owner.Taunt2 && !onlySelf && !Ignores(skill, EBuffType.EBT_Taunt2);

    private static bool Ignores(NFSkillInfo skill, EBuffType kind) => Array.IndexOf(skill.IgnoreBuffTypes, kind) >= 0;

    private static ESelectGroup Mirrored(ESelectGroup group) => group switch
    {
        ESelectGroup.ESG_Same => ESelectGroup.ESG_Diff,
        ESelectGroup.ESG_Diff => ESelectGroup.ESG_Same,
        _ => group,
    };

    private static List<NActor> WithoutBarriers(List<NActor> actors)
    {
        // Barriers are candidates only when there is nothing else to pick.
        var others = actors.FindAll(static a => !a.IsBarrier);
        return others.Count > 0 ? others : actors;
    }

    private static FP Far(NActor actor, TSVector from) => TSVector2.Distance(actor.FieldPlace, from.ToVector2());

    /// <summary>
    /// The value must be at least 0 and below 1 for the index to stay inside the list: 0.25 of 8
    /// gives 2.
    /// </summary>
    private static int Draw(FP value, int count) => (value * count).AsInt();
}
