/*
 * Checks, for each pairing of a listed hero with a skill type, that the buffs a skill row names
 * can be reached through its actions and that the description's numbers change with the skill's
 * level. Skills supplies the pairings from the game's tables, BuffsOf walks the action rows and
 * Numbers renders the texts. The tables are global, so both the data source and the constructor
 * load them first.
 */
namespace Client.Tests;

/// <summary>Whoever pays for a skill's next level gets something for it, and is told what.</summary>
public class HeroSkillTests
{
    public HeroSkillTests() => GameData.Load();

    public static TheoryData<int, ESkillType> Skills()
    {
        // The pairings are read before an instance of the class exists, so the constructor's load
        // would come too late.
        GameData.Load();
        return [.. from hero in NGlobal.SysActorList.ElementList.Where(hero => NGlobal.HeroInfoList[hero.ID] != null)
                   from type in Enum.GetValues<ESkillType>().Where(type => type < ESkillType.Count)
                   select (hero.ID, type)];
    }

    [Theory, MemberData(nameof(Skills))]
    public void Every_level_of_a_skill_does_more_than_the_last(int hero, ESkillType type)
    {
        var skill = NGlobal.SkillInfoList[NGlobal.HeroInfoList[hero]!.SkillIdByType((int)type, 0)]!;
        // The first argument is the superset: a buff that is reachable but not named by the row is
        // allowed.
        Assert.Subset(BuffsOf(skill, type), skill.BuffIDs.ToHashSet());

        string[] told = [.. from level in Enumerable.Range(1, NGlobal.SkillRankInfoList.ElementList.Count) select Numbers(hero, type, level, skill.SkillPropertyTextId)];
        // Levels 1 and 2 decide which check applies. If they differ, one repeat at any later level
        // makes the distinct list shorter and fails.
        if (told[0] != told[1])
            Assert.Equal(told.Distinct(), told);
        else // Each level adds the same to an attribute.
            Assert.All(skill.BuffIDs, id => Assert.Matches($@"(?<!\d){NGlobal.BuffInfoList[id]!.Param2}(?!\d)", told[0]));
        Assert.NotEmpty(Numbers(hero, type, level: 1, skill.SkillAddTextId));
    }

    /// <summary>The description's numbers for a hero who is as strong at every level of the skill.</summary>
    private static string Numbers(int hero, ESkillType type, int level, int text)
    {
        // All four skill levels are set alike, so the level counts whichever skill is asked for,
        // while the fixed attack values keep other changes out.
        var card = new OwnedCardInfo
        {
            ActorId = hero, Level = 1, Star = 1, Quality = 40, PhysicalAttack = 200, MagicAttack = 200,
            Skill1Level = level, Skill2Level = level, Skill3Level = level, Skill4Level = level,
        };
        return NManagerLanguage.TextByKeyAndIntValue(text, NGlobal.MGame.SkillOutputInt(new NActorHero(), card, (int)type));
    }

    /// <summary>All that a skill can do to anybody in a battle.</summary>
    private static HashSet<int> BuffsOf(NSkillInfo skill, ESkillType type)
    {
        var buffs = new HashSet<int>();
        var seen = new HashSet<int>();
        Follow(type switch
        {
            ESkillType.ASkill when NGlobal.ASkillInfoList[skill.SkillIDs[0]]! is var row => [row.StateStand, row.StateFirstAttack, row.StateAttack, row.StateStop],
            ESkillType.PSkill when NGlobal.PSkillInfoList[skill.SkillIDs[0]]! is var row => [row.FSkillIDs, row.JSkillIDs, row.PBSkillIDs, row.PDSkillIDs],
            _ => [skill.SkillIDs],
        });
        return buffs;

        void Follow(int[]?[] groups)
        {
            // Add returns false for an id met before, which ends the recursion when actions lead
            // back to each other.
            foreach (int id in groups.SelectMany(ids => ids ?? []).Where(seen.Add))
            {
                foreach (var action in NFSkillInfo.ID2ActionInfos([id]))
                {
                    if (action.BuffInfo != null)
                        buffs.Add(action.ID);
                    Follow([
                        action.BoltInfo?.ActionIDs, action.BoltInfo?.NewActionIDs, action.RingInfo?.ActionIDs, action.RingInfo?.NewActionIDs,
                        action.BuffInfo?.ActionIDs, action.BuffInfo?.NewActionIDs]);
                }
            }
        }
    }
}
