/*
 * Tests the beast that fights beside the heroes: how blows feed its skills, when it may act, and
 * which skill it shows. Most tests build a Battles from the arena record and take the beast from
 * NGlobal.MPhase.ActorGroup, while Fight plays a whole level and counts the beast's appearances.
 * SeenSkills takes the place of the beast's looks to catch the skill it plays.
 */
using Protocol;

namespace Client.Tests;

public class BeastTests
{
    [Fact]
    public void A_beast_takes_turns_of_its_own_when_the_heroes_have_fed_it()
    {
        // The same fight is played with 60 and with 10 frames a second. Equal fingerprints show
        // that the length of a frame has no influence on the outcome.
        var smooth = Fight(1 / 60.0, out int attacks);
        var slow = Fight(1 / 10.0, out _);

        Assert.InRange(attacks, 1, smooth.Turns.Count);
        Assert.Equal(smooth.Fingerprints, slow.Fingerprints);
    }

    /// <summary>The hen's attacks are fed by blows dealt, her skill by blows taken. The skill comes with the fourth quality.</summary>
    [Theory]
    [InlineData(20, AngerType.Attack1, new[] { 6 })]
    [InlineData(30, AngerType.Attack1, new[] { 9 })]
    [InlineData(40, AngerType.Attack1, new[] { 9, 0 })]
    [InlineData(40, AngerType.Hit, new[] { 0, 12 })]
    [InlineData(40, AngerType.PerTurn, new[] { 0, 0 })]
    public void Each_skill_has_food_of_its_own_and_holds_as_much_as_the_quality_allows(int quality, int food, int[] full)
    {
        var record = Battles.Arena();
        // The own side gets the enemy's beast, so the quality set next applies to a beast whose
        // food is known.
        record.shenShouInfo = record.enemyShenShouInfo;
        record.shenShouInfo![0].Quality = quality;
        _ = new Battles(record);
        var beast = NGlobal.MPhase.ActorGroup.ShenShou!;
        // Takes the first hero that has an action for this food. A food that no hero gives would
        // throw here, so PerTurn does exist and merely feeds neither skill.
        var (hero, fed) = (from one in NGlobal.MPhase.ActorGroup.AttackList.OfType<NActorHero>()
                           from action in one.AngerActions(food) ?? []
                           select (one, action.BuffInfo!)).First();
        // A hundred helpings are far more than the skills hold, so what remains is the limit: 6 at
        // quality 20, and 9 for the first skill from 30 on.
        for (int i = 0; i < 100; i++)
            beast.ChangeAnger(hero, fed);
        Assert.Equal(full, beast.CurFSkillAngers.Select(anger => (int)anger.AsDouble()));
    }

    [Fact]
    public void A_beast_takes_no_second_turn_during_its_first()
    {
        var battle = new Battles(Battles.Arena());
        var beast = NGlobal.MPhase.ActorGroup.ShenShou!;
        var hero = NGlobal.MPhase.ActorGroup.AttackList.OfType<NActorHero>().First();
        battle.RunUntil(() => beast.CanAction(hero));
        // Only the state changes between the two questions. The same hero and the same anger allow
        // a turn before it and none after.
        beast.SetState(EActorState.EAS_Born);
        Assert.False(beast.CanAction(hero));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void Whoever_tries_out_a_beast_sees_the_skill_that_it_asks_for(int wanted, int key)
    {
        var battle = new Battles(Battles.Arena());
        var beast = NGlobal.MPhase.ActorGroup.ShenShou!;
        var seen = new SeenSkills();
        // The looks are replaced before the hook is called, so that the first skill can't be
        // missed.
        beast.Looks = seen;
        Action[] hooks = [beast.DebugFSkill1, beast.DebugFSkill2, beast.DebugFSkill3];
        hooks[wanted - 1]();
        battle.RunUntil(() => seen.First != null);
        // The hooks count from 1 and the keys of SADict from 0, so the second hook has to show the
        // skill under key 1.
        Assert.Same(beast.SADict[key]!.FSkills[0]!.FSkillInfo, seen.First);
    }

    [Fact]
    public void The_second_cup_sets_off_whoever_stands_first_even_beside_the_kettle()
    {
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_PVPTest;
        record.shenShouInfo![0].Star = 4;
        var battle = new Battles(record);
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var first = NGlobal.MPhase.ActorGroup.AttackList[0];
        // Puts the hero on a fixed spot, whatever place the formation gave it.
        first.Node.PlaceAt(new(0, 0, -2));

        NGlobal.MPhase.ActorGroup.ShenShou!.DebugFSkill3();
        // One use of the skill isn't enough: the count has to reach 2.
        battle.RunUntil(() => first.SkillCountDict[NActorHero.FSkillIndex] == 2);
    }

    private static Battles Fight(double frame, out int attacks)
    {
        var record = Battles.Level(300105);
        // The level's rules are copied with the beast allowed, and the record then gets one.
        record.Rules = record.Rules! with { HaveShenShou = true };
        record.shenShouInfo = [new() { ShenshouId = 180002, Level = 5, Star = 1, Quality = 40, Blood = 100, PhysicalAttack = 10 }];
        var battle = new Battles(record);
        var beast = NGlobal.MPhase.ActorGroup.ShenShou!;
        int appeared = 0;
        bool away = true;
        battle.RunUntil(
            () =>
            {
                // Counts the steps from sleep to any other state. Sleep, born, idle, sleep, born
                // gives 2. The flag starts as true, so a beast that is awake at the first look
                // counts as well.
                appeared += away && beast.CurState != EActorState.EAS_Sleep ? 1 : 0;
                away = beast.CurState == EActorState.EAS_Sleep;
                return battle.Result.HasValue;
            },
            frame);
        attacks = appeared;
        return battle;
    }

    private sealed class SeenSkills : ActorLooks
    {
        public NFSkillInfo? First { get; private set; }

        /// <summary>
        /// Keeps the first skill only, since later turns may play others before the test looks.
        /// </summary>
        public override void PlaySkill(NFSkillInfo skill, TSVector2 direction) => First ??= skill;
    }
}
