/*
 * Pins down the rules of turns: who comes next, what damage does to a team, who can launch a hero,
 * and how a turn or a battle ends. Most tests open a battle, let RunUntil bring it to a certain
 * moment, act on it through NGlobal and run on. AutoBattle is switched off where the computer
 * would otherwise launch the waiting hero. NGlobal is static, so a battle has to be open before
 * its state is used.
 */
using Protocol;

namespace Client.Tests;

public class TurnTests
{
    [Fact]
    public void Heroes_take_turns_and_go_on_in_the_next_phase()
    {
        var battle = new Battles(Battles.Level(300102));
        battle.RunToEnd(0.1);

        // With fewer turns or a single phase, the next check would not show that the count goes on
        // from one phase to the next.
        Assert.True(battle.Field.PhaseCount > 1 && battle.Turns.Count > 4);
        Assert.Equal(Enumerable.Range(0, battle.Turns.Count).Select(static i => $"A{i % 4}"), battle.Turns);
    }

    [Theory]
    [InlineData(EActorSide.EAS_Attack, "A0 D0 A1 D1 A2")]
    [InlineData(EActorSide.EAS_Defence, "D0 A0 D1 A1 D2")]
    public void Teams_take_turns_whoever_begins(EActorSide first, string turns)
    {
        var battle = new Battles(Battles.Arena());
        // The constructor has only begun the battle and no step has run, so the side can still be
        // chosen.
        NGlobal.BFTurnState.SetSideFirst(first);
        battle.RunUntil(() => battle.Turns.Count == 5);

        Assert.Equal(turns, string.Join(' ', battle.Turns));
    }

    [Fact]
    public void A_monster_waits_for_its_skill()
    {
        GameData.Load();
        var skill = new NSkillAssemble(null!, [], iCD: 3, iLevel: 1);
        // Takes one off the wait of 3, so the skill is ready at the second question and then at
        // every third. Asking is what counts the wait down, so each CanSpell matters.
        skill.SubWaitCount(1);

        Assert.Equal([2, 5, 8], Enumerable.Range(1, 9).Where(_ => skill.CanSpell() != null));
    }

    [Fact]
    public void The_bar_of_a_team_rounds_every_heros_share_up()
    {
        var record = Battles.Arena();
        record.playerCardInfo!.ForEach(static card => card.Quality = 30);
        var battle = new Battles(record);
        battle.RunUntil(() => battle.Turns.Count == 1);
        var phase = NGlobal.MPhase;
        // Gives the team known numbers: two heroes with 600 and 400 of a whole of 1000, and two
        // with nothing.
        phase.ActorGroup.AttackList.Zip([600, 400, 0, 0]).ToList().ForEach(static pair => pair.First.OrigHP = pair.Second);
        phase.SumAttackHP = 1000;

        // Leaves 999 of 1000. The shares are 599.4 and 399.6, which round up to 600 and 400, so
        // the bar still shows 1000.
        phase.ChangeAttackDamage = -1;
        Assert.Equal(1000, battle.Health.AsInt());
        // Far more than is left: health stops at 0 instead of going below, and the team counts as
        // dead.
        phase.ChangeAttackDamage = -5000;
        Assert.Equal((0, 0, false), (battle.Health.AsInt(), phase.CurAttackHP.AsInt(), phase.AttackLive));
    }

    [Fact]
    public void The_more_a_team_is_hurt_the_sooner_pick_ups_come_out()
    {
        var battle = new Battles(Battles.Level(300102));
        var phase = NGlobal.MPhase;
        battle.RunUntil(() => phase.ActiveActor != null);
        // Seeded again because the steps so far may have drawn numbers. The expected answers hold
        // for this seed and this order of calls only.
        NGlobal.CustomRandom.Seed = 2024;

        bool[] AtHealth(int health)
        {
            // Health is in thousandths of the whole, and the change is reckoned from full health:
            // 600 gives a loss of four tenths of the sum.
            phase.ChangeAttackDamage = health * phase.SumAttackHP / 1000 - phase.SumAttackHP;
            return [.. Enumerable.Range(0, 3).Select(_ => NCalculate.AppearProp(NConstValue.MedicKit, FP.FromFloat(0.3f)))];
        }

        Assert.Equal([false, true, false], AtHealth(600));
        Assert.Equal([true, true, true], AtHealth(100));
        Assert.Equal([false, false, false], AtHealth(950));
    }

    [Fact]
    public void Whoever_draws_a_launch_lets_go_of_it_when_it_has_left_the_field()
    {
        var battle = new Battles(Battles.Level(300102));
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var (hero, foe) = (NGlobal.MPhase.ActiveActor!, NGlobal.MPhase.ActorGroup.DefenceList[0]);
        (hero.Taunt2, hero.TauntActor2) = (true, foe);

        // The taunt overrules the aim: though it points down, the hero turns up towards the foe.
        NGlobal.MPhase.Dir(new(0, -60));
        Assert.True(hero.Dir.y > 0);
        foe.Node.Destroy();
        // The same aim counts now that the foe's node is gone, and is cut to length 1.
        NGlobal.MPhase.Dir(new(0, -60));
        Assert.Equal(new(0, -1), hero.Dir);
    }

    [Theory]
    [InlineData("the player's finger")]
    [InlineData("the tutorial's hand")]
    [InlineData("the server")]
    public void A_hero_goes_when_it_is_launched_by(string who)
    {
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_PVPTest;
        var battle = new Battles(record);
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var hero = NGlobal.MPhase.ActiveActor!;
        var from = hero.FieldPlace;

        switch (who)
        {
            case "the player's finger":
                // A pull of 40 is too short and is refused; the hero keeps waiting, so the longer
                // one can still launch it.
                Assert.False(NGlobal.MPhase.Attack(new(0, 40)));
                Assert.True(NGlobal.MPhase.Attack(new(0, 60)));
                break;
            case "the tutorial's hand":
                var hand = new NFakeGesture();
                hand.OnPress(new(100, 100));
                // Let go where it was pressed, the hand has no pull and launches nothing. It has
                // to press again before it can aim.
                Assert.False(hand.OnRelease());
                hand.OnPress(new(100, 100));
                hand.OnDir(new(100, 20));
                Assert.True(hand.OnRelease());
                break;
            default:
                // The message carries thousandths, so this is the same pull of 60, for the hero in
                // place 0.
                battle.Field.BattleFieldState.MsgHandle(new() { PlayNum = 1, DirY = 60_000, ItemIndex = 0 });
                break;
        }

        battle.RunUntil(() => hero.CurState == EActorState.EAS_Run);
        // The running state alone would not prove that the hero moves.
        battle.RunUntil(() => hero.FieldPlace.y > from.y + 1);
    }

    [Fact]
    public void A_turn_that_nothing_can_end_is_ended()
    {
        var battle = new Battles(Battles.Level(300101));
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        // The hero no longer waits for a launch and isn't running either, so no launch or landing
        // will end this turn. The next one has to come all the same.
        NGlobal.MPhase.ActiveActor!.CurState = EActorState.EAS_Stand;

        battle.RunUntil(() => battle.Turns.Count == 2);
    }

    [Fact]
    public void Who_leaves_while_aiming_is_out_after_the_launch()
    {
        var battle = new Battles(Battles.Level(300101));
        battle.Field.AutoBattle = false;
        battle.RunUntil(() => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        // Aiming has begun, so the wish to quit is only kept for now: there is no result until the
        // launch is over.
        NGlobal.MPhase.Dir(new(0, 9));
        battle.Field.QuitLevel(EBattleRes.EBR_Lose);
        Assert.Null(battle.Result);
        Assert.True(NGlobal.MPhase.Attack(new(0, 90)));
        battle.RunToEnd(0.1);
        Assert.Equal((EBattleRes.EBR_Lose, 1), (battle.Result, battle.Turns.Count));
    }

    [Theory]
    [InlineData(EGameType.EGT_PVE)]
    [InlineData(EGameType.EGT_PVP)]
    public void Who_gives_up_during_the_winning_launch_has_lost(EGameType mode)
    {
        // The first battle runs undisturbed to find out which turn wins. The second has the same
        // record and seed, so it comes to the same turn, and there the player quits while the hero
        // is running.
        var battle = Begun();
        battle.RunToEnd(0.02);
        Assert.Equal(EBattleRes.EBR_Win, battle.Result);
        int last = battle.Turns.Count;

        battle = Begun();
        battle.RunUntil(() => battle.Turns.Count == last && NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Run });
        battle.Field.QuitLevel(EBattleRes.EBR_Lose);
        battle.RunToEnd(0.1);
        Assert.Equal(EBattleRes.EBR_Lose, battle.Result);

        Battles Begun()
        {
            var record = mode == EGameType.EGT_PVE ? Battles.Level(300101) : Battles.Arena();
            // Strong enough to win, since the test needs a launch that would have won.
            record.playerCardInfo!.ForEach(static card => card.PhysicalAttack = 5000);
            return new(record);
        }
    }

    [Fact]
    public void A_foe_that_fades_is_back_after_a_launch()
    {
        var record = Battles.Level(300503);
        // So much blood and so little attack that neither side falls within the six turns.
        record.playerCardInfo = [Battles.Card(1, 110001, 900_000, 9, 9), Battles.Card(2, 110002, 900_000, 9, 9)];
        var battle = new Battles(record);
        var there = new List<bool>();
        for (int turn = 1; turn <= 6; turn++)
        {
            battle.RunUntil(() => battle.Turns.Count == turn);
            // Looks at the foe's body as each turn begins; a disabled one is out of the play. It
            // is gone in turns 3 and 6 and back in the turn after.
            there.Add(NGlobal.MPhase.ActorGroup.DefenceList.First(static foe => foe.ActorInfo.ID == 120019).Physx!.Enabled);
        }

        Assert.Equal([true, true, false, true, true, false], there);
    }

    [Fact]
    public void A_launch_for_another_hero_ends_the_turn()
    {
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_PVPTest;
        var battle = new Battles(record);
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        // It is the turn of the hero in place 0, not 3. The launch must not wait or move somebody
        // else: the turn goes to the rivals.
        battle.Field.BattleFieldState.MsgHandle(new() { PlayNum = 1, DirY = 60_000, ItemIndex = 3 });

        battle.RunUntil(() => battle.Turns.Count == 2);
        Assert.Equal("D0", battle.Turns[1]);
    }
}
