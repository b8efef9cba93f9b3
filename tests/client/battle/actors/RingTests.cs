/*
 * Tests when a ring strikes and whom. The first test leads a ring by hand through creation, the
 * end of a turn and a touch, and counts the blows that the foe has felt; the second sends a ring
 * at all heroes and looks at who was hurt. PassSteps lets the battle run between these, since
 * blows land some steps later.
 */
namespace Client.Tests;

public class RingTests
{
    private readonly Battles _battle = new(Battles.Level(300101));
    private readonly Fighter _foe = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 1);

    /// <summary>Who stands in a ring is hurt at its creation, when a turn ends, and when it is touched on the way.</summary>
    [Theory]
    [InlineData(ERingTouchMode.ERTM_Trigger, "1 1 1 gone")]
    [InlineData(ERingTouchMode.ERTM_Last, "0 0 1")]
    [InlineData(ERingTouchMode.ERTM_OnlyOnce, "0 1 1")]
    [InlineData(ERingTouchMode.ERTM_TimeLimit, "1 1 1 gone")]
    public void A_ring_strikes_when_its_kind_says(ERingTouchMode mode, string blows)
    {
        // The foe has to be in the group before the ring is made, so that the ring can find it.
        NGlobal.MPhase.ActorGroup.Add(_foe);
        var caster = Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 100);
        caster.Use(NewAction.Ring(
            $"RingTouchMode={mode};Radius=2;Count=1;Duration=0.1;TurnCount=3;SelectGroup=ESG_Diff;RingShapeType=ERST_Circle;ActionID=310114"), _foe);
        var ring = (NActorRing)Assert.Single(NGlobal.MPhase.ActorGroup.RingList);
        // The counts add up: "0 1 1" means struck at the end of the turn, but neither at creation
        // nor by the touch.
        var seen = new List<string> { Blows() };

        if (ring.CurState != EActorState.EAS_Dead)
        {
            // Plays the end of a turn: one turn less, then the skill without anybody named. A ring
            // that is already dead gets no more.
            ring.CurTurnCount--;
            ring.CanSkill();
            ring.SetState(EActorState.EAS_FSkill);
        }

        seen.Add(Blows());
        if (ring.CurState != EActorState.EAS_Dead)
        {
            // The intent names who touched the ring, which sets this strike apart from the one at
            // the end of a turn.
            var touch = new NIntent();
            touch.Push("NActorHero", _foe);
            ring.SetState(EActorState.EAS_FSkill, touch);
        }

        seen.Add(Blows());
        if (ring.CurState == EActorState.EAS_Dead)
            seen.Add("gone");
        Assert.Equal(blows, string.Join(' ', seen));
    }

    [Theory]
    [InlineData("SelectClassType=Warrior", "110001")]
    [InlineData("SelectMoveType=EMT_Bounce", "110001 110003")]
    public void A_ring_can_spare_other_heroes(string cells, string hurt)
    {
        // The heroes are copied into the call below, so all four have to be there first.
        _battle.RunUntil(static () => NGlobal.MPhase.ActorGroup.AttackList.Count == 4);
        var heroes = NGlobal.MPhase.ActorGroup.AttackList;
        var ring = NewAction.Ring($"RingTouchMode=ERTM_TimeLimit;Radius=30;Duration=0.1;SelectGroup=ESG_Diff;ActionID=310114;{cells}");

        NGlobal.MAction.OnActions(Fighter.Skill, _foe.Place, _foe, _foe, [.. heroes], TSVector2.up, [ring], weak: false);
        PassSteps();

        // Lists the IDs of the hurt in group order. Warrior leaves only 110001, while EMT_Bounce
        // leaves 110003 as well.
        Assert.Equal(hurt, string.Join(' ', heroes.Where(static hero => hero.BearDamage > 0).Select(static hero => hero.ActorInfo.ID)));
    }

    private string Blows()
    {
        PassSteps();
        return $"{_foe.Felt.Count}";
    }

    private void PassSteps()
    {
        // Ten steps give a blow with its short duration time to land before it is counted.
        int until = NGlobal.ManagerUpdate.Step + 10;
        _battle.RunUntil(() => NGlobal.ManagerUpdate.Step >= until);
    }
}
