/*
 * Validates the game's own tables, texts and server rules against each other. The constructor
 * loads the tables, and each test walks over rows and gathers a sentence for each broken
 * reference, either in _faults or in a query. AssertNone then fails once with all of them, and At
 * turns a row into the file and line where it was written. Check does the plain case of an id that
 * must exist in another table, while the other tests hold rules that span tables, texts, scripts
 * of units and source code.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Client.Tests.Config;

/// <summary>The demo's tables: whatever a row names must exist.</summary>
public class GameDataTests
{
    /// <summary>
    /// Belongs to one test, since xUnit makes a new instance for each, so faults don't mix.
    /// </summary>
    private readonly List<string> _faults = [];

    /// <summary>
    /// Evaluated anew at each use, so it sees the tables that the constructor has loaded.
    /// </summary>
    private static IEnumerable<NMapInfo> Campaign =>
        NGlobal.MapInfoList.ElementList.Where(static map => (LevelType)map.type is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare);

    public GameDataTests() => GameData.Load();

    /// <summary>The rows of all tables by their files.</summary>
    private static Dictionary<string, IEnumerable<NDataElement>> Tables => typeof(NGlobal).GetProperties().Where(slot => slot.IsDefined(typeof(TableAttribute), inherit: false))
        .ToDictionary(slot => slot.GetCustomAttribute<TableAttribute>()!.Path, slot => (IEnumerable<NDataElement>)slot.PropertyType.GetProperty("ElementList")!.GetValue(slot.GetValue(null))!);

    /// <summary>
    /// Each line names a table, the ids that its rows hold and the table where they must be found.
    /// Zero stands for no reference and is passed over by Check.
    /// </summary>
    [Fact]
    public void Every_id_leads_to_a_row()
    {
        Check(NGlobal.HeroInfoList, hero => [hero.MoveID], NGlobal.MoveInfoList);
        Check(NGlobal.HeroInfoList, hero => [hero.AIID], NGlobal.AIInfoList);
        // Heroes refer to skills in two steps. These are the ids as written, which lead to
        // SkillInfoList; the lines below check the ids found there, which lead to the tables of
        // the single kinds.
        Check(NGlobal.HeroInfoList, hero => [.. hero.OrigASkillID, .. hero.OrigPSkillID, .. hero.FSkillID, .. hero.JSkillID, hero.AttackID], NGlobal.SkillInfoList);
        Check(NGlobal.HeroInfoList, hero => hero.ASkillID, NGlobal.ASkillInfoList);
        Check(NGlobal.HeroInfoList, hero => hero.PSkillID, NGlobal.PSkillInfoList);
        Check(NGlobal.HeroInfoList, hero => [.. Flat(hero.FSkillIDs), .. Flat(hero.JSkillIDs), .. hero.AttackIDs ?? [], .. hero.ChangeAngerDict.Values], NGlobal.FSkillInfoList);
        Check(NGlobal.SkillInfoList, skill => skill.BuffIDs, NGlobal.BuffInfoList);
        Check(NGlobal.ASkillInfoList, skill => [.. skill.StateStand ?? [], .. skill.StateFirstAttack ?? [], .. skill.StateAttack ?? [], .. skill.StateStop ?? []],
            NGlobal.FSkillInfoList);
        Check(NGlobal.PSkillInfoList, skill => [.. skill.FSkillIDs ?? [], .. skill.JSkillIDs ?? [], .. skill.PBSkillIDs ?? [], .. skill.PDSkillIDs ?? []], NGlobal.FSkillInfoList);
        Check(NGlobal.BoltInfoList, bolt => [.. bolt.ActionIDs ?? [], .. bolt.NewActionIDs ?? []], NGlobal.FSkillInfoList);
        Check(NGlobal.RingInfoList, ring => [.. ring.ActionIDs ?? [], .. ring.NewActionIDs ?? []], NGlobal.FSkillInfoList);
        Check(NGlobal.RingInfoList, ring => [ring.SummonActor], NGlobal.SummonInfoList);
        Check(NGlobal.BuffInfoList, buff => [.. buff.ActionIDs ?? [], .. buff.NewActionIDs ?? [], .. buff.PassiveActionIDs ?? []], NGlobal.FSkillInfoList);
        // These parameters are plain text holding ids, so they are split here rather than by the
        // table.
        Check(NGlobal.BuffInfoList, buff => [.. Ids(buff.Param7), .. Ids(buff.Param8), .. Ids(buff.Param9)], NGlobal.BuffInfoList);

        Check(NGlobal.MonsterInfoList, monster => [monster.MoveID], NGlobal.MoveInfoList);
        // A monster is spread over two tables under one id, and so is a beast further down.
        Check(NGlobal.MonsterInfoList, monster => [monster.ID], NGlobal.SysMonsterList);
        Check(NGlobal.MonsterInfoList, monster =>
            [.. Flat(monster.FSkillIDs), .. monster.HPPercentSkillIDs ?? [], .. monster.HitCountSkillIDs ?? [], .. monster.BattlecrySkillIDs ?? []],
            NGlobal.FSkillInfoList);
        Check(NGlobal.SummonInfoList, unit => Flat(unit.FSkillIDs), NGlobal.FSkillInfoList);
        Check(NGlobal.PropInfoList, prop => Flat(prop.FSkillIDs), NGlobal.FSkillInfoList);
        Check(NGlobal.ShenShouInfoList, beast => [.. Flat(beast.AttackSkillIDs), .. beast.ASkill01ID ?? [], .. beast.ASkill02ID ?? []], NGlobal.FSkillInfoList);
        Check(NGlobal.ShenShouInfoList, beast => [beast.ID], NGlobal.SysShenShouList);

        Check(NGlobal.MapInfoList, map => [map.LevelSceneID], NGlobal.LevelInfoList);
        Check(NGlobal.MapInfoList, map => map.phaseList, NGlobal.SysPhaseInfoList);
        Check(NGlobal.MapInfoList, map => [.. map.monsterList, .. map.monsterBoss], NGlobal.MonsterInfoList);
        Check(NGlobal.MapInfoList, map => map.dropInfoList, NGlobal.SysItemInfoList);
        Check(NGlobal.SysPhaseInfoList, phase => [.. phase.MonsterIDs ?? [], .. phase.SceneIDs ?? []], NGlobal.MonsterInfoList);
        Check(NGlobal.SysPhaseInfoList, phase => phase.PropIDs ?? [], NGlobal.PropInfoList);

        Check(NGlobal.SysActorList, hero => [hero.ID], NGlobal.HeroInfoList);
        Check(NGlobal.ActorItemConfigList, row => row.ItemIDs, NGlobal.SysItemInfoList);
        // Ways of zero or less aren't levels; -2, for one, means the shop.
        Check(NGlobal.SysItemInfoList, item => item.DropIdList.Where(way => way > 0), NGlobal.MapInfoList);
        Check(NGlobal.SysItemInfoList, item => item.EquipIdList.Select(wearer => wearer.ActorId), NGlobal.HeroInfoList);
        // What an item becomes is an item just for chips. Stones, for example, become heroes,
        // whose ids belong to another table.
        Check(NGlobal.SysItemInfoList, item => item.Type == (int)EItemType.EST_Chip ? item.ComposeIdList : [], NGlobal.SysItemInfoList);
        Check(NGlobal.ActorItemConfigList, row => [row.ActorID], NGlobal.HeroInfoList);
        Check(NGlobal.FunctionList, feature => [feature.LevelLimit], NGlobal.MapInfoList);
        Check(NGlobal.SysShopPool, row => [row.shop_Item_ID], NGlobal.SysItemInfoList);
        Check(NGlobal.SysActivityList, task => [task.PreSysActivityID], NGlobal.SysActivityList);
        // GoldId is the id of a level for this kind of task alone, so other kinds are left out.
        Check(NGlobal.SysActivityList, task => task.Type == (int)ActivityType.REACH_LEVEL_ID ? [task.GoldId] : [], NGlobal.MapInfoList);
        Check(NGlobal.IntroInfo, step => [step.IntroNextId, step.PrevIntroId], NGlobal.IntroInfo);
        _faults.AddRange(NGlobal.SysStoryLevelInfoList.ElementList.Where(line => !IsSaid(line)).Select(line => $"{At(line)} is said at no level: another one has its id or there is no level {line.LevelID}"));

        AssertNone(_faults);
    }

    [Fact]
    public void Every_reward_is_there()
    {
        foreach (var rows in Tables.Values)
        {
            // The columns are found by their type, so a new column or table of rewards is checked
            // without a change here. The row type is the first type argument of the list.
            var lists = rows.GetType().GetGenericArguments()[0].GetProperties().Where(column => column.PropertyType == typeof(List<NRewardItemData>)).ToArray();
            _faults.AddRange(
                from row in rows
                from list in lists
                from reward in (List<NRewardItemData>)list.GetValue(row)!
                where !Exists(reward)
                select $"{At(row)} gives {(CommonAwardType)reward.AwardType} {reward.AwardId}");
        }

        AssertNone(_faults);

        // Items and heroes must have a row. For the other kinds, such as currencies, the id says
        // nothing and it is enough that the kind is a defined one.
        static bool Exists(NRewardItemData reward) => (CommonAwardType)reward.AwardType switch
        {
            CommonAwardType.ITEM => NGlobal.SysItemInfoList[reward.AwardId] != null,
            CommonAwardType.ACTOR => NGlobal.SysActorList[reward.AwardId] != null,
            var kind => Enum.IsDefined(kind),
        };
    }

    /// <summary>Whoever loses there has outgrown those whom the chapter lends to its first visitors.</summary>
    [Fact]
    public void Elite_levels_lend_stronger_heroes_than_their_chapter()
    {
        // Compares the strongest hero lent at an elite level with the strongest one that its
        // chapter lends. An equal level is a fault too.
        var elite = NGlobal.MapInfoList.ElementList.Where(map => (LevelType)map.type == LevelType.ELTypeElite);
        AssertNone(
            from map in elite
            where LentLevel(NGlobal.DataHireHeroStageInfoList.GetPoolByLevel(map.ID)) <= LentLevel(map.chapter)
            select $"{At(map)} lends what its chapter does");

        // Max throws on an empty sequence, so a pool without heroes fails the test as well.
        static int LentLevel(int pool) => NGlobal.DataHireHeroInfoList.ElementList.Where(hero => hero.PoolID == pool).Max(hero => hero.Level);
    }

    /// <summary>
    /// The level must exist, and asking it for the lines of that moment must return this very row.
    /// A row hidden by another with the same id is therefore noticed.
    /// </summary>
    private static bool IsSaid(NSysStoryLevel line) =>
        NGlobal.MapInfoList[int.Parse(line.LevelID)] is { } map && NGlobal.SysStoryLevelInfoList.LinesOf(map, (StoryMoment)line.Type).Contains(line);

    /// <summary>
    /// Compares three statements about where things come from: the items a level shows, the extra
    /// drops in the server's rules and the places that an item names. Each of the queries below
    /// takes one direction, since agreement one way doesn't imply the other.
    /// </summary>
    [Fact]
    public void Levels_give_what_they_show_and_things_are_found_where_they_say()
    {
        // A level that shows 220999 promises a stone of some hero, so single stones needn't be
        // listed there. The shop appears among an item's places as -2.
        const int anyHeroStone = 220999, shop = -2;
        var rules = GameData.ServerRules();
        // Keyed by level and then by item, both as text, hence the interpolated names below.
        var besides = rules.GetProperty("drops").GetProperty("extra");
        // Heroes who must be called first need stones of their own.
        var everybodysStones = rules.GetProperty("start").GetProperty("heroes").EnumerateObject()
            .Select(static hero => NGlobal.SysItemInfoList.GetActorStoneItemID(int.Parse(hero.Name))).ToHashSet();
        // Copied once because the queries below run through the levels again and again, one of
        // them for each item.
        var levels = Campaign.ToArray();

        // Something is shown that no rule hands out.
        _faults.AddRange(
            from map in levels from item in map.dropInfoList where !Falls(item, map)
            select $"{At(map)} never gives {item} of its DROP_INFO: server.json lacks it under drops, extra");
        // The reverse: a rule hands out something that the level doesn't show.
        _faults.AddRange(
            from map in levels
            where besides.TryGetProperty($"{map.ID}", out _)
            from thing in besides.GetProperty($"{map.ID}").EnumerateObject()
            where !map.dropInfoList.Contains(int.Parse(thing.Name))
            select $"{At(map)} doesn't show in its DROP_INFO that it gives {thing.Name}");
        // An item names a level that doesn't show it. The stone of a starting hero is excused
        // where the level shows the stone of any hero.
        _faults.AddRange(
            from item in NGlobal.SysItemInfoList.ElementList
            from map in levels
            where item.DropIdList.Contains(map.ID) && !map.dropInfoList.Contains(item.ID)
                && !(everybodysStones.Contains(item.ID) && map.dropInfoList.Contains(anyHeroStone))
            select $"{At(item)} is said to be found in level {map.ID}, whose DROP_INFO has neither it nor, for a hero whom everybody has, {anyHeroStone}");
        // Just the common shop counts, so an item sold on another page is still reported below,
        // unless it is a ghost stone.
        var sold = NGlobal.SysShopPool.ElementList.Where(offer => offer.page_Type == (int)ShopPageType.COMMON_SHOP).Select(offer => offer.shop_Item_ID).ToHashSet();
        _faults.AddRange(
            from item in NGlobal.SysItemInfoList.ElementList
            where item.DropIdList.Contains(shop) && !sold.Contains(item.ID) && item.Type != (int)EItemType.EST_GhostStone
            select $"{At(item)} is said to be sold, but no shop has it");
        AssertNone(_faults);

        // Equipment is given from the shown list itself, so being in it is enough. Anything else
        // needs an entry for that level in the server's rules.
        bool Falls(int item, NMapInfo map) => NGlobal.SysItemInfoList[item]!.Type == (int)EItemType.EST_Equipment
            ? map.dropInfoList.Contains(item)
            : besides.TryGetProperty($"{map.ID}", out var things) && things.TryGetProperty($"{item}", out _);
    }

    /// <summary>
    /// Compares each level with the next one. A function open at level 3 and closed at 4 is
    /// reported, while a missing row for 4 is not.
    /// </summary>
    [Fact]
    public void What_one_VIP_level_opens_no_higher_one_takes_away() => Assert.Empty(
        from lower in NGlobal.VipFunctionList.ElementList
        let higher = NGlobal.VipFunctionList.VipFunction(lower.VipLevel + 1, lower.VipType)
        where lower.UnLock && higher is { UnLock: false }
        select $"VIP {higher.VipLevel} loses {(EVipType)higher.VipType}");

    /// <summary>The notice of a new level has three places, which features without a name take as well.</summary>
    [Fact]
    public void Every_feature_that_a_level_announces_has_a_place_in_its_notice() => Assert.Empty(
        from level in NGlobal.PlayerRankInfoList.ElementList.Where(static level => level.ID > 1)
        from feature in NGlobal.FunctionList.OpenIdsByRank(level.ID).Skip(3)
        where NGlobal.FunctionList.FunctionInfoById(feature)!.IsShowTip
        select $"{(EFunctionType)feature} at level {level.ID}");

    [Fact]
    public void Every_action_and_model_exists_and_no_skill_follows_itself()
    {
        foreach (var skill in NGlobal.FSkillInfoList.ElementList)
        {
            // A malformed action text throws while it is parsed. Caught here, it becomes one more
            // fault and the remaining skills are still checked.
            try
            {
                // An action finds its row as a bolt, a buff or a ring. If all three are null, its
                // id leads nowhere.
                _faults.AddRange((NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? [])
                    .Where(static action => action is { BoltInfo: null, BuffInfo: null, RingInfo: null }).Select(action => $"{At(skill)} lacks {action.Type} {action.ID}"));
                // The path begins with the skill itself, so that a direct return to it is
                // recognised.
                if (Follows(skill, [skill.ID]))
                    _faults.Add($"{At(skill)} follows itself");
            }
            catch (FormatException fault)
            {
                _faults.Add($"{At(skill)} {fault.Message}");
            }
        }

        // Arrays of different unit types are joined under their common base, which has the model
        // and the sounds.
        NActorInfo[] units = [.. NGlobal.HeroInfoList.ElementList, .. NGlobal.MonsterInfoList.ElementList, .. NGlobal.SummonInfoList.ElementList,
            .. NGlobal.PropInfoList.ElementList, .. NGlobal.ShenShouInfoList.ElementList];
        foreach (var unit in units)
        {
            // Models are keyed by the last part of the path, so "a/b/c" is looked up as "c". A
            // unit may go without a model.
            if (unit.ModelPrefab != "" && NGlobal.ModelInfoList[unit.ModelPrefab.Split('/')[^1]] == null)
                _faults.Add($"{At(unit)} has no model {unit.ModelPrefab}");

            // PreBake gathers the sounds that a unit will need, so they needn't be picked out of
            // its scripts here.
            _faults.AddRange(unit.PreBake().Audios.Where(sound => NGlobal.AudioInfoList[sound] == null).Select(sound => $"{At(unit)} has no sound {sound}"));
        }

        AssertNone(_faults);
    }

    [Fact]
    public void Every_monster_of_a_phase_has_its_own_place_and_values()
    {
        foreach (var phase in NGlobal.SysPhaseInfoList.ElementList)
        {
            // These arrays run parallel to MonsterIDs and are read by the same index, so a shorter
            // one would leave a monster without its value.
            int?[] counts =
            [
                phase.MonsterPositions?.Length, phase.MonsterAttributes?.Length, phase.MonsterTypes?.Length, phase.MonsterDirs?.Length,
                phase.MonsterSizes?.Length, phase.MonsterSubWaitCounts?.Length, phase.MonsterScales?.Length, phase.MonsterRadius?.Length,
                phase.MonsterSides?.Length, phase.MonsterHPRatios?.Length,
            ];
            // The lengths are nullable: a phase without monsters has null for MonsterIDs, and then
            // the others must be null as well, not empty.
            Assert.All(counts, count => Assert.Equal(phase.MonsterIDs?.Length, count));
            Assert.Equal((phase.PropIDs?.Length, phase.PropIDs?.Length), (phase.PropWeights?.Length, phase.PropTurns?.Length));
        }
    }

    [Fact]
    public void Every_name_and_description_has_its_text()
    {
        // The key is whatever stands before the first comma. The texts are read from the built
        // data, not from the source folder.
        var keys = File.ReadLines(Path.Combine(GameData.Built, "Text/English.bytes")).Select(line => line.Split(',')[0]).ToHashSet();

        // The empty actor has a row but is nobody to be shown, so it needs no name.
        CheckTexts(NGlobal.HeroInfoList.ElementList.Where(hero => hero.ID != NConstValue.EmptyActorID), 1, 2);
        CheckTexts(NGlobal.MonsterInfoList.ElementList, 1);
        CheckTexts(NGlobal.PropInfoList.ElementList, 1, 2);
        CheckTexts(NGlobal.SkillInfoList.ElementList, 1, 2, 3, 4);
        CheckTexts(NGlobal.SysItemInfoList.ElementList, 1, 2);
        CheckTexts(NGlobal.MapInfoList.ElementList, 1, 2);
        // Titles of chapters have the numbers from 3001 on, so chapter 2 needs the text 3002.
        Need(Campaign, map => $"{3000 + map.chapter}");
        Need(NGlobal.SysActivityList.ElementList, task => task.EventName);
        Need(NGlobal.SysActivityList.ElementList, task => task.EventDescription);
        Need(NGlobal.IntroInfo.ElementList.Where(step => step.TextIndex != ""), step => step.TextIndex);
        Need(NGlobal.SysStoryLevelInfoList.ElementList, line => line.StoryCN);

        AssertNone(_faults);

        // One row has several texts, such as name and description. NumberOffset gives the distance
        // from the row's id to its text of that kind.
        void CheckTexts(IEnumerable<NDataElement> rows, params int[] kinds) => Array.ForEach(kinds, kind => Need(rows, row => $"{NUtils.NumberOffset(row.ID, kind) + row.ID}"));

        void Need<T>(IEnumerable<T> rows, Func<T, string> text) where T : NDataElement =>
            _faults.AddRange(rows.Where(row => !keys.Contains(text(row))).Select(row => $"{At(row)} lacks the text {text(row)}"));
    }

    /// <summary>With the same gaps, "{0}", for what the game puts in.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("_Activity")]
    public void Both_languages_have_every_text(string kind)
    {
        var chinese = Texts("Chinese");
        // A text fails if the other language lacks it or if the sets of gaps differ, since a value
        // would then be missing from the sentence or a gap stay unfilled.
        AssertNone(
            from text in Texts("English")
            let other = chinese.GetValueOrDefault(text.Key)
            where other is null || !Gaps(text.Value).SetEquals(Gaps(other))
            select other is null ? $"Text/Chinese{kind}.bytes lacks the text {text.Key}" : $"the text {text.Key} has other gaps in English{kind}.bytes than in Chinese{kind}.bytes");

        Dictionary<string, string> Texts(string language) => LanguageFile.Read(language, File.ReadAllText(Path.Combine(GameData.Built, $"Text/{language}{kind}.bytes")));
        // Sets ignore order and repetition, so "{0} of {1}" matches "{1}: {0}". The closing brace
        // is optional in the pattern, so that a broken "{0" is found and differs from "{0}".
        static HashSet<string> Gaps(string text) => [.. Regex.Matches(text, @"\{\d[^}]*\}?").Select(static gap => gap.Value)];
    }

    /// <summary>A misspelt column is as good as empty, and a misspelt moment, as in "OnBorn:puff_white", never comes.</summary>
    [Fact]
    public void Columns_and_moments_have_names_that_the_code_knows()
    {
        // Any word in the sources of client and server counts as known, even in a remark. That is
        // generous, but a misspelling will seldom occur there.
        var known = new[] { "../client", "../server" }.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(GameData.Folder, folder), "*.cs", SearchOption.AllDirectories))
            .SelectMany(static file => Regex.Matches(File.ReadAllText(file), @"\w+")).Select(static word => word.Value).ToHashSet();
        // Numbers count what there is several times, and strengths are put together.
        var columns = new Regex(@"(?<![^@])(?!DEFAULT_\w+_GROWTH)([A-Za-z]\w*?)\d*(?![^@/])");
        // A moment stands at the start of a cell or after a semicolon and ends at a colon. From
        // "OnHit2:" the group takes "OnHit" and the whole match "OnHit2"; either may be the known
        // one.
        var moments = new Regex(@"(?<=[@;])(On\w+?)\d*(?=:)");
        // The first line of a table holds its columns and the others hold data, so the line's
        // index chooses the pattern. Files without "@" are texts and drop out.
        AssertNone(
            from file in Directory.GetFiles(Path.Combine(GameData.Folder, "Text"), "*.bytes", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            where line.Item.Contains('@')
            from name in (line.Index == 0 ? columns : moments).Matches(line.Item)
            where !known.Contains(name.Groups[1].Value) && !known.Contains(name.Value)
            select $"{Path.GetRelativePath(GameData.Folder, file)}:{line.Index + 1} nothing asks for '{name.Value}'");
    }

    /// <summary>What VIPs may do, what things are worth and how much diamonds buy stands in texts as well.</summary>
    [Theory]
    [InlineData("English")]
    [InlineData("Chinese")]
    public void Texts_name_the_numbers_of_the_tables(string language)
    {
        const int vipTexts = 601, heartsQuestion = 2025, skillPointsQuestion = 199;
        // The order is that in which the numbers appear in the text of a VIP level, because the
        // sequences are compared place by place.
        EVipType[] privileges = [EVipType.Heart, EVipType.Gold, EVipType.Skill_10_TO_20, EVipType.Elite];
        // Splitting into two parts at most keeps commas inside a text. A lookup allows repeated
        // keys here, and Single in Numbers then rejects them.
        var texts = File.ReadLines(Path.Combine(GameData.Built, $"Text/{language}.bytes")).Select(static line => line.Split(',', 2)).ToLookup(static line => line[0], static line => line[^1]);
        var purchases = GameData.ServerRules().GetProperty("purchases");

        // Level 0 is passed over, as it has no privileges to describe.
        foreach (int level in NGlobal.VipList.ElementList.Select(static vip => vip.VipLevel).Where(static level => level > 0))
            Assert.Equal(privileges.Select(what => NGlobal.VipFunctionList.VipFunction(level, (int)what)!.Count1), Numbers(vipTexts + level));
        Assert.Equal([purchases.GetProperty("hearts").GetInt32()], Numbers(heartsQuestion));
        Assert.Equal([purchases.GetProperty("skillPoints").GetInt32()], Numbers(skillPointsQuestion));
        // Each number in an item's description must be what it yields when consumed or the
        // experience it gives a rune. A description without numbers passes.
        AssertNone(
            from item in NGlobal.SysItemInfoList.ElementList
            from number in Numbers(NUtils.NumberOffset(item.ID, 2) + item.ID)
            where number != item.ConsumeValue && number != item.RuneExpAdd
            select $"{At(item)} isn't worth {number}, as its text says");

        // A digit right after an opening brace belongs to a gap and is skipped: "{0} costs 20"
        // yields just 20.
        IEnumerable<int> Numbers(int text) => Regex.Matches(texts[$"{text}"].Single(), @"(?<!\{)\d+").Select(static number => int.Parse(number.Value));
    }

    /// <summary>They say that each bounce charges a skill. Other walls that they light do nothing, or burn.</summary>
    [Fact]
    public void Lamplighters_stand_between_signal_lamps()
    {
        const int Lamplighter = 120011, SignalLamps = 121002;
        // The first two entries of SceneIDs aren't side walls, so the check starts at the third. A
        // phase with this monster must have at least those two, or the range throws.
        AssertNone(from phase in NGlobal.SysPhaseInfoList.ElementList
                   where phase.MonsterIDs?.Contains(Lamplighter) == true && !phase.SceneIDs![2..].All(static wall => wall == SignalLamps)
                   select $"{At(phase)} lacks signal lamps at its sides");
    }

    /// <summary>Names all of them, so that they can be mended at once.</summary>
    private static void AssertNone(IEnumerable<string> faults)
    {
        // Queries are lazy, so those passed in directly do their work here, in one pass. Distinct
        // is needed because a row may name the same missing id several times.
        string all = string.Join('\n', faults.Distinct());
        if (all != "")
            Assert.Fail(all);
    }

    /// <summary>The file and line where somebody has written a row. Levels and their phases are made from drawn maps.</summary>
    private static string At(NDataElement row)
    {
        // Finds the table by the row object itself. A phase is looked up through its level, whose
        // id is its own without the last digit: 3001012 belongs to 300101. The space at the end
        // keeps level 30 from matching level 300.
        string table = Tables.First(table => table.Value.Contains(row)).Key, level = $"level {(row is NSysPhaseInfo ? row.ID / 10 : row.ID)} ";
        var maps = Directory.GetFiles(GameData.Folder, "*.txt").Concat(Directory.GetFiles(Path.Combine(GameData.Folder, "levels"))).Select(file => Path.GetRelativePath(GameData.Folder, file));
        // The table's own file is searched first and the maps after it, and reading stops at the
        // first hit. A row that is written nowhere is still named by table and id.
        return (from file in maps.Prepend(table)
                from line in File.ReadLines(Path.Combine(GameData.Folder, file)).Index()
                where line.Item.StartsWith($"{row.ID}@", StringComparison.Ordinal) || line.Item.StartsWith(level, StringComparison.Ordinal)
                select $"{file}:{line.Index + 1}").FirstOrDefault($"{table}, {row.ID}");
    }

    /// <summary>
    /// Adds to _faults rather than asserting, so that one run shows the broken references of all
    /// tables.
    /// </summary>
    private void Check<TFrom, TTo>(NData<TFrom> table, Func<TFrom, IEnumerable<int>> ids, NData<TTo> target)
        where TFrom : NDataElement, new() where TTo : NDataElement, new()
    {
        foreach (var row in table.ElementList)
            _faults.AddRange(ids(row).Where(id => id != 0 && target[id] == null).Select(id => $"{At(row)} names {typeof(TTo).Name} {id}"));
    }

    /// <summary>
    /// Searches depth first through whatever a skill's bolts, rings and buffs set off, with path
    /// holding the skills above the present one. For 1, 2 and back to 1 the path is [1, 2] when 1
    /// turns up again. A loop further down, as 1, 2, 3, 2, counts for skill 1 too. Since no id
    /// enters a path twice, the search ends.
    /// </summary>
    private static bool Follows(NFSkillInfo skill, int[] path)
    {
        var next = (NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? []).SelectMany(action => Flat(
        [
            action.BoltInfo?.ActionIDs, action.BoltInfo?.NewActionIDs, action.RingInfo?.ActionIDs, action.RingInfo?.NewActionIDs,
            action.BuffInfo?.ActionIDs, action.BuffInfo?.NewActionIDs, action.BuffInfo?.PassiveActionIDs,
        ]));
        // An id without a row is no loop and isn't followed; Check reports it elsewhere.
        return next.Any(id => path.Contains(id) || NGlobal.FSkillInfoList[id] is { } following && Follows(following, [.. path, id]));
    }

    /// <summary>
    /// Looks may lack skills, so both the whole list and single groups can be null and count as
    /// empty.
    /// </summary>
    private static IEnumerable<int> Flat(int[]?[]? groups) => (groups ?? []).SelectMany(group => group ?? []);

    /// <summary>
    /// Text without ids gives nothing, but a part that is no number throws and fails the test that
    /// asked.
    /// </summary>
    private static IEnumerable<int> Ids(string text) => text.Split([',', ';'], StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);
}
