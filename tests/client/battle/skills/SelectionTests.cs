/*
 * Checks whom a skill row picks as its target and which way the skill then points. The constructor
 * clears the level's own units away and puts up five fighters, kept by name in _field, whose
 * places and health differ so that the modes can be told apart. Each test writes a skill row as
 * text and hands it to the game's own selection.
 */
namespace Client.Tests;

public class SelectionTests
{
    private readonly Dictionary<string, Fighter> _field = [];
    private readonly Fighter _owner;

    public SelectionTests()
    {
        _ = new Battles(Battles.Level(300101));
        var group = NGlobal.MPhase.ActorGroup;
        // The level's own units would otherwise compete with the fighters for selection. Scene
        // actors stay.
        foreach (var actor in group.ActorList.Where(static actor => actor is not NActorScene))
            group.Remove(actor);

        _owner = Put("owner", EActorSide.EAS_Attack, new(0, -5), health: 50);
        Put("friend", EActorSide.EAS_Attack, new(0, -4), health: 40);
        Put("near", EActorSide.EAS_Defence, new(1, 0), health: 30);
        Put("weak", EActorSide.EAS_Defence, new(0, 3), health: 10);
        // Stand gives the same actor row to each fighter, so this one needs another to be found by
        // the tank mode.
        Put("far tank", EActorSide.EAS_Defence, new(0, 5), health: 20).Is(NGlobal.HeroInfoList[110005]!);
    }

    /// <summary>
    /// Seen from the owner at (0, -5), near is about 5.1 away, weak 8 and far tank 10.
    /// </summary>
    [Theory]
    [InlineData("ESM_Nearest", "ESG_Diff", "", "near")]
    [InlineData("ESM_Farthest", "ESG_Diff", "", "far tank")]
    [InlineData("ESM_HPLowest", "ESG_Diff", "", "weak")]
    [InlineData("ESM_PriorityTankActor", "ESG_Diff", "", "far tank")]
    [InlineData("ESM_PriorityShooterActor", "ESG_Diff", "", "near")]
    [InlineData("ESM_CollideSelect", "ESG_Diff", "", "weak")]
    [InlineData("ESM_FarthestWeakPoint", "ESG_Diff", "", "far tank")]
    [InlineData("ESM_Self", "ESG_Diff", "", "owner")]
    [InlineData("ESM_Nearest", "ESG_Same", "", "friend")]
    [InlineData("ESM_None", "ESG_Diff", "", null)]
    [InlineData("ESM_Nearest", "ESG_Diff", "Charm", "friend")]
    [InlineData("ESM_Nearest", "ESG_Diff", "Taunt", "far tank")]
    [InlineData("ESM_Farthest", "ESG_Diff", "Taunt ignored", "far tank")]
    [InlineData("ESM_Nearest", "ESG_Diff", "Taunt ignored", "near")]
    public void A_skill_means(string mode, string group, string held, string? target)
    {
        _owner.Charm = held == "Charm";
        _owner.Taunt = held.StartsWith("Taunt");
        _owner.TauntActor = _field["far tank"];
        // "Taunt ignored" sets the taunt by its beginning and fills the row's ignored buffs by its
        // end.
        string ignored = held.EndsWith("ignored") ? "EBT_Taunt" : "";
        var skill = GameData.Table<NFSkillInfoList>($"ID@SelectMode@SelectGroup@IgnoreBuffTypes\n1@{mode}@{group}@{ignored}")[1]!;

        // The list holds only weak, which the collide row expects although near is closer.
        var choice = NFSkill.Filter(skill, _owner.Place, _owner, [_field["weak"]]);

        // When nothing was chosen no fighter matches, and the default pair has a null key, as the
        // ESM_None row expects.
        Assert.Equal(target, _field.FirstOrDefault(unit => unit.Value == choice.Target).Key);
        var way = target is null or "owner" ? _owner.Dir : _field[target].FieldPlace - _owner.FieldPlace;
        Assert.Equal(way.Normalized, choice.Direction(skill, _owner.Place, _owner));
    }

    [Fact]
    public void A_skill_without_a_target_has_a_direction_and_a_face_of_its_own()
    {
        var skill = GameData.Table<NFSkillInfoList>("ID@FSkillDir@RelativeRotate@FaceDirType@FaceDir\n1@0,1@1@EFDT_Custom@1,0")[1]!;
        var foe = _field["near"];

        // The other side sees the field the other way round.
        Assert.Equal(new(0, 1), new NFSkill.Choice([]).Direction(skill, TSVector.zero, _owner));
        Assert.Equal(new(0, -1), new NFSkill.Choice([]).Direction(skill, TSVector.zero, foe));
        new NFSkill(foe, skill.ID, skill).PDSkillAction(TSVector.zero);
        Assert.Equal(new(1, 0), foe.Dir);
    }

    private Fighter Put(string name, EActorSide side, TSVector2 place, int health)
    {
        var fighter = _field[name] = Fighter.Stand(side, level: 1, attributes: 1);
        fighter.Node.PlaceAt(place.ToVector());
        // This must follow Stand, which sets the health to 100,000.
        fighter.HP = health;
        fighter.Dir = TSVector2.up;
        NGlobal.MPhase.ActorGroup.Add(fighter);
        return fighter;
    }
}
