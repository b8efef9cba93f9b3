/*
 * Checks how battle tables turn their cells into values and lookups. Most tests build a tiny table
 * from text, with column names in the first line, "@" between cells and one row a line, and then
 * read the parsed rows. The cells are chosen for gaps, bad entries, repeated ids and defaults. One
 * test replaces a global table for a while, because heroes resolve their skills through it.
 */
namespace Client.Tests.Config;

public class BattleTableTests
{
    [Theory]
    [InlineData("3", 3, 3, false)]
    [InlineData("3,5", 3, 5, true)]
    [InlineData(",,", 0, 0, false)]
    [InlineData("", 0, 0, false)]
    public void A_buff_lasts_alike_on_both_sides_unless_it_names_two_numbers(string cell, int attack, int defend, bool apart)
    {
        // A single "3" serves both sides, whereas "3,5" gives each its own count and sets
        // BIgnoreActorSide. Empty parts count as 0.
        var buff = GameData.Table<NBuffInfoList>($"ID@TurnCount\n1@{cell}")[1]!;
        Assert.Equal((attack, defend, apart), (buff.AttackTurnCount, buff.DefendTurnCount, buff.BIgnoreActorSide));
    }

    [Fact]
    public void A_bad_ratio_of_a_buff_costs_only_what_follows_it()
    {
        // Reading ToClassType stops at the unknown "Bad", so Tank stays and Warrior is lost. In
        // "0.3:x" the bad half costs the good one too, and both become 0.
        var buff = GameData.Table<NBuffInfoList>("ID@ToClassType@HPRatioDamage\n1@Tank:1.5;Bad:2;Warrior:1@0.3:x")[1]!;
        Assert.Equal([EClassType.Tank], buff.ToClassDict.Keys);
        Assert.Equal([0, 0], buff.HPRatioDamage);
    }

    [Fact]
    public void The_summary_of_a_battle_reads_what_it_has_written()
    {
        var battles = new NStatisticInfoList();
        // The marks sit at the first and last of the expected places, Datas[0] for Attack0 and
        // Datas[7] for Defence3, so a shifted column would show.
        var written = new NStatisticInfo { ID = 1, TurnCounts = [3, 5], CurAttackHP = FP.Half, BattleRes = EBattleRes.EBR_Lose };
        (written.OwnedCardData[7], written.Datas[0][4], written.Datas[7][19]) = ("x", 120, 80);
        battles.AddElement(written);

        string text = battles.ToString();
        Assert.Equal((176, "120", "80", "EBR_Lose"), (Cells(0).Length, Cell("Attack0AttackDamage"), Cell("Defence3BearDamage"), Cell("BattleRes")));
        battles.Load(text);
        // Loading the text into the list that wrote it must neither double row 1 nor lose a cell.
        Assert.Equal(text, battles.ToString());

        string[] Cells(int line) => text.Split('\n')[line].Split('@');
        // Looks a cell up by its column name. An unknown name gives index -1 and so an exception
        // instead of a wrong cell.
        string Cell(string column) => Cells(1)[Array.IndexOf(Cells(0), column)];
    }

    [Fact]
    public void Buffs_are_found_by_those_that_they_answer()
    {
        // Buff 7 names 3 twice but is listed once, and the ids keep the order of the rows.
        Assert.Equal([7, 9], GameData.Table<NBuffInfoList>("ID@Param9\n7@3,3\n9@3")
            .SpecialBuffDict[3]);
    }

    [Fact]
    public void A_fight_skill_lists_its_actions()
    {
        // The type may be a name or a number, as 2 for EAT_Buff. The empty entry, the one with id
        // 0 and the one of EAT_None are left out.
        var actions = NFSkillInfo.String2ActionInfos("1001:EAT_Bolt;;2002:2;0:EAT_Buff;3003:EAT_None")!;
        Assert.Equal([(1001, EActionType.EAT_Bolt), (2002, EActionType.EAT_Buff)], actions.Select(action => (action.ID, action.Type)));
        Assert.Null(NFSkillInfo.String2ActionInfos(""));
    }

    [Fact]
    public void A_hero_has_one_skill_for_all_looks_or_one_for_each()
    {
        // The real tables must be there before one is replaced, so that the finally block puts
        // back a filled one.
        GameData.Load();
        var skills = NGlobal.SkillInfoList;
        try
        {
            NGlobal.SkillInfoList = GameData.Table<NSkillInfoList>("ID@SkillIDs\n10@101,102\n12@121");
            // The single 10 in ASkillID leads to the first of its SkillIDs, 101, repeated for four
            // looks. FSkillID has one entry for each look, and its 0 in the middle leaves that
            // look without skills.
            var hero = GameData.Table<NHeroInfoList>("ID@ASkillID@FSkillID\n1@10@10;0;12")[1]!;

            Assert.Equal([101, 101, 101, 101], hero.ASkillID);
            Assert.Equal([10, 0, 12], hero.FSkillID);
            Assert.Equal([101, 102], hero.FSkillIDs[0]!);
            Assert.Null(hero.FSkillIDs[1]);
            Assert.Equal(12, hero.SkillIdByType((int)ESkillType.FSkill, 2));
            // Look 3 lies beyond the three entries and yields 0 instead of an exception.
            Assert.Equal(0, hero.SkillIdByType((int)ESkillType.FSkill, 3));
        }
        finally
        {
            // The list is static, so other tests would otherwise find heroes' skills missing.
            NGlobal.SkillInfoList = skills;
        }
    }

    [Fact]
    public void A_phase_fills_in_what_its_monsters_lack()
    {
        // Phase 1 has two monsters but one direction and no radius column; phase 2 has no
        // monsters.
        var phases = GameData.Table<NSysPhaseInfoList>("ID@PHASE_TYPE@MONSTER_ID@MONSTER_DIR@BOSS_HP_COUNT\n1@3@1001;1002@90@0\n2@1@@@0");
        var phase = phases[1]!;

        // The missing direction becomes 180 and the missing radii 0, one for each monster. Without
        // monsters the array stays null, and the boss count isn't raised from 0 to 1.
        Assert.Equal([new TSVector(0, 90, 0), new TSVector(0, 180, 0)], phase.MonsterDirs!);
        Assert.Equal([0, 0], phase.MonsterRadius!);
        Assert.Equal(1, phase.BossHPCount);
        Assert.Null(phases[2]!.MonsterRadius);
        Assert.Equal(0, phases[2]!.BossHPCount);
    }

    [Fact]
    public void Levels_are_found_by_chapter_and_by_the_one_that_follows()
    {
        // MONSTER_INFO drops zeros, empty parts and words, giving 5 and 6, whereas the career
        // limits keep an empty part as 0 because the position matters.
        var maps = GameData.Table<NMapInfoList>("ID@TYPE@CHARPTER@LEVEL@MONSTER_INFO@LEVEL_LIMIT_CAREER\n11@1@1@1@0;5;abc;;6@1;;2\n12@1@1@2@@\n21@1@2@1@@");
        // Row 21 repeats an id and leaves no trace: type 15 gets no list and 21 still follows 12.
        maps.AddElement(GameData.Table<NMapInfoList>("ID@TYPE@CHARPTER@LEVEL\n21@15@9@9\n31@3@1@1").ElementList);
        // Comes after both batches, so that the order of levels covers them all.
        maps.CacheLastMpaInfo();

        Assert.Equal([5, 6], maps[11]!.monsterList);
        Assert.Equal([1, 0, 2], maps[11]!.Level_Limit_Career);
        // The level before the first of chapter 2 is the last of chapter 1. The very first has
        // none.
        Assert.Equal(12, maps.GetBeforeMapByLevelId(21)!.ID);
        Assert.Null(maps.GetBeforeMapByLevelId(11));
        Assert.Equal(2, maps.GetMapChatperByType(1));
        Assert.Null(maps.GetMapListByType(15));
        Assert.Single(maps.GetMapListByType(3)!);
        Assert.Null(maps.GetMapListByTypeAndChatper(3, 1));
    }
}
