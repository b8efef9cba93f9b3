/*
 * Sets up a small scene around one computer-led hero, swaps its AI row for one with a chosen
 * selector, and checks the direction that DoAI returns. ShowDir turns that direction into a track
 * with contacts, and the tests look among these for the unit that the launch should meet. The
 * constructor builds the scene for each test, and Dispose undoes the change to the AI table, which
 * the tests share. The last test uses a battle of its own, against a boss.
 */
namespace Client.Tests;

/// <summary>The launches that the computer chooses for a hero.</summary>
public sealed class AimTests : IDisposable
{
    private readonly Dictionary<string, NActor> _field = [];
    private readonly NActorHero _hero;
    private readonly NAIInfo _row;

    public AimTests()
    {
        _ = new Battles(Battles.Level(300101));
        var phase = NGlobal.MPhase;
        _hero = (NActorHero)phase.ActorGroup.AttackList[0];
        _row = _hero.AIInfo!;
        // Only the scene's own actors and the hero stay, so the selectors can choose among nothing
        // but the four units put down below.
        foreach (var actor in phase.ActorGroup.ActorList.Where(actor => actor is not NActorScene && actor != _hero))
            phase.ActorGroup.Remove(actor);

        phase.SetActiveIndex(0, EActorSide.EAS_Attack);
        _hero.Node.PlaceAt(new(0, 0, -5));
        // The scene tells the selectors apart. From the hero at (0, -5), "near" is the closest foe
        // at about 4.5, while "weak" is 7.3 away but has the least health of the foes, 10. The
        // friend is both closer and weaker than these, so a selector that mixes up the sides fails
        // too.
        Put("friend", EActorSide.EAS_Attack, new(-3, -4), health: 5);
        Put("near", EActorSide.EAS_Defence, new(2, -1), health: 30);
        Put("weak", EActorSide.EAS_Defence, new(-2, 2), health: 10);
        Put("tank", EActorSide.EAS_Defence, new(0, 5), health: 20).Is(NGlobal.HeroInfoList[110005]!);
        // Comes last, as the move gets the list of actors as it is at this moment.
        _hero.Move!.Reset([.. phase.ActorGroup.ActorList]);
    }

    public void Dispose() => NGlobal.AIInfoList[_row.ID] = _row;

    /// <summary>
    /// The parameters can turn a choice around: s12 meets the friend with 1,9 but the near foe with
    /// 9,1.
    /// </summary>
    [Theory]
    [InlineData("s10", "", "near")]
    [InlineData("s102", "", "near")]
    [InlineData("s100", "", "weak")]
    [InlineData("s111", "", "weak")]
    [InlineData("s103", "0,4", "tank")]
    [InlineData("s114", "0,4", "tank")]
    [InlineData("s15", "", "friend")]
    [InlineData("s11", "", "friend")]
    [InlineData("s12", "1,9", "friend")]
    [InlineData("s12", "9,1", "near")]
    [InlineData("s110", "12,5", "near")]
    [InlineData("s200", "1,0,5,0,0,0,0,0", "friend")]
    public void A_selector_finds_a_launch_that_meets(string selector, string parameters, string target)
    {
        Select(selector, parameters);

        _hero.ShowDir(NGlobal.MAI.DoAI(_hero));

        // The target may be met at any point of the way, also after a wall or another unit.
        Assert.Contains(_field[target], ((NMoveDynamic)_hero.Move!).CrossPoints.Select(static point => point.Owner));
    }

    /// <summary>The area of a skill lies where the launch ends, and turns to whom it should cover.</summary>
    [Theory]
    [InlineData("sector", "1,60,20")]
    [InlineData("box", "2,60,8")]
    public void A_selector_turns_the_area_of_a_skill(string shape, string size)
    {
        Select("s200", $"0,0,0,{size},-1,5");

        var heading = NGlobal.MAI.DoAI(_hero);

        // Measured from the last point of the track, not from where the hero stands now.
        var way = _field["friend"].FieldPlace - ((NMoveDynamic)_hero.Move!).Track[^1].Point;
        // For a heading of length one, a product of 0.98 allows about 11 degrees to either side.
        Assert.True(TSVector2.Dot(heading, way.Normalized) > FP.FromFloat(0.98f), shape);
    }

    [Theory]
    [InlineData(110001, "runs after its stand")]
    [InlineData(110004, "only stands")]
    public void A_charged_hero_aims_at_the_boss(int id, string when)
    {
        const int bossLevel = 306404;
        var record = Battles.Level(bossLevel);
        record.playerCardInfo = [Battles.Card(1, id, 640, 200, 200)];
        var battle = new Battles(record);
        // Waits for the first turn, so that there is an active actor to take as the hero.
        battle.RunUntil(() => battle.Turns.Count == 1);
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;
        // Clears the wait for the skill. CanASkill is checked below, because a hero without its
        // charge would not test this choice.
        hero.ASkill.CD = 0;
        hero.Move!.Reset([.. NGlobal.MPhase.ActorGroup.ActorList]);

        var direction = NGlobal.MAI.DoAI(hero);

        Assert.True(hero.CanASkill, when);
        hero.ShowDir(direction);
        Assert.Contains(((NMoveDynamic)hero.Move).CrossPoints, static point => point.WeakPoint);
    }

    private void Select(string selector, string parameters)
    {
        // Builds a table of one row under the ID of the hero's own row. Init has to follow, for
        // the hero to take up the new row, and then Reset, for its move to know the actors.
        NGlobal.AIInfoList[_row.ID] = GameData.Table<NAIInfoList>($"ID@Selector1@Param1\n{_row.ID}@{selector}@{parameters}")[_row.ID];
        _hero.Init(0, _hero.ActorInfo);
        _hero.Move!.Reset([.. NGlobal.MPhase.ActorGroup.ActorList]);
    }

    /// <summary>
    /// Puts a unit of radius one half on the field and keeps it under its name, by which the tests
    /// look up their targets.
    /// </summary>
    private Fighter Put(string name, EActorSide side, TSVector2 place, int health)
    {
        var fighter = Fighter.Stand(side, level: 1, attributes: 1);
        _field[name] = fighter;
        fighter.Node.PlaceAt(place.ToVector());
        fighter.HP = health;
        fighter.HasBody(FP.Half);
        NGlobal.MPhase.ActorGroup.Add(fighter);
        return fighter;
    }
}
