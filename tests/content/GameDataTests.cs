/*
 * Holds the game's tables against each other, the server's rules, the texts and the source code,
 * and finds rows that load well but don't fit together. The constructor loads the tables into
 * NGlobal and stops the test if that brings faults. The tests then query these lists and write a
 * sentence for each bad row, in which At gives the row's place. AssertNone, or Assert.Empty on a
 * query, fails with what was found. The build must have filled artifacts/content before.
 */
using System.Text.RegularExpressions;
using Client.Config;
using Client.Core;
using Client.Features;
using Client.Game;
using Client.Presentation;
using Protocol;
using Server;
using Xunit;

namespace Content.Tests;

/// <summary>The demo's tables: what can be played, but fits badly together.</summary>
public class GameDataTests
{
    /// <summary>
    /// Faults point into this folder, where the tables are edited, while texts, effects and the
    /// server's rules are read from the built one.
    /// </summary>
    private static readonly string _content = Path.Combine(ContentTests.Root(), "content");
    private static readonly string _built = Path.Combine(ContentTests.Root(), "artifacts", "content");

    /// <summary>
    /// Gathers the faults of tests that check several rules, so that one run shows them all. xUnit
    /// makes a new instance for each case, so the list starts empty.
    /// </summary>
    private readonly List<string> _faults = [];

    /// <summary>
    /// Maps of the three types that make up the chapters. Other maps have rules of their own and
    /// don't count in checks of drops, stars or chapters.
    /// </summary>
    private static IEnumerable<NMapInfo> Campaign =>
        NGlobal.MapInfoList.ElementList.Where(static map => (LevelType)map.type is LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare);

    /// <summary>
    /// Fills the lists of NGlobal, on which the queries below rest. A fault in loading fails every
    /// test here, since none could be believed then.
    /// </summary>
    public GameDataTests() => Assert.Empty(LoadCheck.Faults(_content, _built, out _));

    /// <summary>The build has asked the same, but perhaps an older client.</summary>
    [Fact]
    public void Every_row_leads_to_others_that_are_there() => Assert.Empty(Checks.Faults(_content, _built));

    /// <summary>
    /// A line is said if LinesOf returns it when asked for the line's own level and moment. The
    /// pattern binds map only if the level exists, and the || keeps LinesOf from being asked
    /// without one.
    /// </summary>
    [Fact]
    public void Every_line_of_a_level_is_said() => AssertNone(
        from line in NGlobal.SysStoryLevelInfoList.ElementList
        where NGlobal.MapInfoList[int.Parse(line.LevelID)] is not { } map || !NGlobal.SysStoryLevelInfoList.LinesOf(map, (StoryMoment)line.Type).Contains(line)
        select $"{At(line)} is said at no level: there is no level {line.LevelID}, or its LEVEL has other ids, as README.md tells");

    /// <summary>Whoever loses there has outgrown those whom the chapter lends to its first visitors.</summary>
    [Fact]
    public void Elite_levels_lend_stronger_heroes_than_their_chapter()
    {
        // Compares the strongest hero lent at an elite level with the strongest in the chapter's
        // own pool, whose number is the chapter's. Equal levels are a fault too: 20 against 20
        // helps nobody who has lost.
        var elite = NGlobal.MapInfoList.ElementList.Where(map => (LevelType)map.type == LevelType.ELTypeElite);
        AssertNone(
            from map in elite
            where LentLevel(NGlobal.DataHireHeroStageInfoList.GetPoolByLevel(map.ID)) <= LentLevel(map.chapter)
            select $"{At(map)} lends what its chapter does");

        // Max throws on an empty pool, so a pool number that leads to no heroes fails the test as
        // well.
        static int LentLevel(int pool) => NGlobal.DataHireHeroInfoList.ElementList.Where(hero => hero.PoolID == pool).Max(hero => hero.Level);
    }

    [Fact]
    public void Levels_give_what_they_show_and_things_are_found_where_they_say()
    {
        // Two numbers that stand for no single row: 220999 in a DROP_INFO covers the stones of all
        // heroes whom everybody has, and -2 in an item's DropIdList means the shop, where other
        // entries are level ids.
        const int anyHeroStone = 220999, shop = -2;
        var rules = ServerRules();
        var besides = rules.Drops.Extra;
        // Heroes who must be called first need stones of their own.
        var everybodysStones = rules.Start.Heroes.Keys.Select(NGlobal.SysItemInfoList.GetActorStoneItemID).ToHashSet();
        var levels = Campaign.ToArray();

        // The rules are checked in both directions: first what a level shows but doesn't give,
        // then what it gives but doesn't show.
        _faults.AddRange(
            from map in levels
            from item in map.dropInfoList
            where !Falls(item, map)
            select $"{At(map)} never gives {item} of its DROP_INFO: server.json lacks it under drops, extra");
        _faults.AddRange(
            from map in levels
            from thing in besides.GetValueOrDefault(map.ID) ?? []
            where !map.dropInfoList.Contains(thing.Key)
            select $"{At(map)} doesn't show in its DROP_INFO that it gives {thing.Key}");
        // Asks from the item's side. Only levels of the campaign are looked at, so an id of
        // another map in DropIdList goes unasked. A stone passes through the general entry only if
        // its hero belongs to everybody from the start.
        _faults.AddRange(
            from item in NGlobal.SysItemInfoList.ElementList
            from map in levels
            where item.DropIdList.Contains(map.ID) && !map.dropInfoList.Contains(item.ID)
                && !(everybodysStones.Contains(item.ID) && map.dropInfoList.Contains(anyHeroStone))
            select $"{At(item)} is said to be found in level {map.ID}, whose DROP_INFO has neither it nor, for a hero whom everybody has, {anyHeroStone}");
        // Only offers of the common shop count as sold. Ghost stones are let off in the query
        // below.
        var sold = NGlobal.SysShopPool.ElementList.Where(offer => offer.page_Type == (int)ShopPageType.COMMON_SHOP).Select(offer => offer.shop_Item_ID).ToHashSet();
        _faults.AddRange(
            from item in NGlobal.SysItemInfoList.ElementList
            where item.DropIdList.Contains(shop) && !sold.Contains(item.ID) && item.Type != (int)EItemType.EST_GhostStone
            select $"{At(item)} is said to be sold, but no shop has it");
        AssertNone(_faults);

        // Equipment falls wherever DROP_INFO lists it, so it needs no entry in the server's rules.
        // Anything else must stand among the extra drops of that level; a level without such drops
        // gives null, which counts as no.
        bool Falls(int item, NMapInfo map) => NGlobal.SysItemInfoList[item]!.Type == (int)EItemType.EST_Equipment
            ? map.dropInfoList.Contains(item)
            : besides.GetValueOrDefault(map.ID)?.ContainsKey(item) == true;
    }

    /// <summary>
    /// Compares each VIP level only with the next. That is enough, because a privilege that is open
    /// at 2 and shut at 5 must be lost at some step between. The highest level has no next one, and
    /// null doesn't match the pattern.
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

    /// <summary>
    /// The first map of a group keeps the number and the others are faults: three maps with the
    /// same type, chapter and LEVEL give two sentences.
    /// </summary>
    [Fact]
    public void Every_level_of_a_chapter_has_its_own_LEVEL() => AssertNone(
        from same in Campaign.GroupBy(static map => (map.type, map.chapter, map.level))
        from map in same.Skip(1)
        select $"{At(map)} has the LEVEL of {same.First().ID}");

    /// <summary>
    /// A level gives three stars at most, so the boxes of a chapter with ten levels of one type may
    /// ask for up to 30.
    /// </summary>
    [Fact]
    public void Every_box_of_a_chapter_asks_for_no_more_stars_than_there_are() => AssertNone(
        from box in NGlobal.SysChapterStarAward.ElementList
        where box.Star_Req > 3 * Campaign.Count(map => map.chapter == box.Chapter && map.type == box.type)
        select $"{At(box)} asks for {box.Star_Req} stars");

    /// <summary>Nobody gets onto a map without a start, nor from one without an end to the next.</summary>
    [Fact]
    public void Every_map_of_the_remains_has_a_start_and_an_end() => AssertNone(
        from map in NGlobal.NDataRemainsLevelList.ElementList
        from place in (InteractionType[])[InteractionType.StartPoint, InteractionType.EndPoint]
        where !NGlobal.DataRemainsElementList.GetDataByMapId(map.ID).Exists(thing => thing.itemType == (int)place)
        select $"{At(map)} has no {place}: draw it with ./play --maps edit");

    /// <summary>Those beyond its size don't show, and the others lie elsewhere than they were drawn.</summary>
    [Fact]
    public void Every_cell_of_the_remains_lies_within_its_map() => AssertNone(
        from cell in NGlobal.DataRemainsTerrainList.ElementList
        let map = NGlobal.NDataRemainsLevelList[cell.MapID]
        where cell.Index > map?.MapWidth * map?.MapHeight
        select $"{At(cell)} lies outside the MAP_SIZE of {cell.MapID}");

    /// <summary>
    /// The arrays of a phase run side by side: index 2 in each belongs to the third monster, so an
    /// array that is too short would leave a monster without its value.
    /// </summary>
    [Fact]
    public void Every_monster_of_a_phase_has_its_own_place_and_values()
    {
        foreach (var phase in NGlobal.SysPhaseInfoList.ElementList)
        {
            // The counts may be null, for an absent array. A phase without MonsterIDs passes only
            // if the others are absent too, as an empty array counts 0 and not null.
            int?[] counts =
            [
                phase.MonsterPositions?.Length, phase.MonsterAttributes?.Length, phase.MonsterTypes?.Length, phase.MonsterDirs?.Length,
                phase.MonsterSizes?.Length, phase.MonsterSubWaitCounts?.Length, phase.MonsterScales?.Length, phase.MonsterRadius?.Length,
                phase.MonsterSides?.Length, phase.MonsterHPRatios?.Length,
            ];
            Assert.All(counts, count => Assert.Equal(phase.MonsterIDs?.Length, count));
            Assert.Equal((phase.PropIDs?.Length, phase.PropIDs?.Length), (phase.PropWeights?.Length, phase.PropTurns?.Length));
        }
    }

    [Fact]
    public void Every_name_and_description_has_its_text()
    {
        // The key of a text is what stands before the first comma of its line.
        var keys = File.ReadLines(Path.Combine(_built, "Text/English.bytes")).Select(line => line.Split(',')[0]).ToHashSet();

        // The numbers behind the rows say which kinds of text a row needs. The empty hero is only
        // a placeholder in the table and is never named.
        CheckTexts(NGlobal.HeroInfoList.ElementList.Where(hero => hero.ID != NConstValue.EmptyActorID), 1, 2);
        CheckTexts(NGlobal.MonsterInfoList.ElementList, 1);
        CheckTexts(NGlobal.PropInfoList.ElementList, 1, 2);
        CheckTexts(NGlobal.SkillInfoList.ElementList, 1, 2, 3, 4);
        CheckTexts(NGlobal.SysItemInfoList.ElementList, 1, 2);
        CheckTexts(NGlobal.MapInfoList.ElementList, 1, 2);
        // Chapters have no rows of their own here, so their levels ask for them: chapter 4 needs
        // the text 3004.
        Need(Campaign, map => $"{3000 + map.chapter}");
        Need(NGlobal.SysActivityList.ElementList, task => task.EventName);
        Need(NGlobal.SysActivityList.ElementList, task => task.EventDescription);
        // A step of the introduction may go without words, and then has an empty index.
        Need(NGlobal.IntroInfo.ElementList.Where(step => step.TextIndex != ""), step => step.TextIndex);
        Need(NGlobal.SysStoryLevelInfoList.ElementList, line => line.StoryCN);

        AssertNone(_faults);

        // The key is the row's id plus an offset, which depends on both the id and the kind of
        // text.
        void CheckTexts(IEnumerable<NDataElement> rows, params int[] kinds) => Array.ForEach(kinds, kind => Need(rows, row => $"{NUtils.NumberOffset(row.ID, kind) + row.ID}"));

        // Only gathers the faults, so that one missing text doesn't hide those of the following
        // tables.
        void Need<T>(IEnumerable<T> rows, Func<T, string> text) where T : NDataElement =>
            _faults.AddRange(rows.Where(row => !keys.Contains(text(row))).Select(row => $"{At(row)} lacks the text {text(row)}"));
    }

    /// <summary>With the same gaps, "{0}", for what the game puts in.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("_Activity")]
    public void Both_languages_have_every_text(string kind)
    {
        // The kind picks a pair of files: with "_Activity" they are English_Activity.bytes and
        // Chinese_Activity.bytes.
        var (english, chinese) = (Texts("English"), Texts("Chinese"));
        // A key comes from one of the two files, so at most one can lack it. That must be asked
        // first, as the gaps of an absent text can't be looked up.
        AssertNone(
            from key in english.Keys.Union(chinese.Keys)
            let lacking = !english.ContainsKey(key) ? "English" : !chinese.ContainsKey(key) ? "Chinese" : null
            where lacking != null || !Gaps(english[key]).SetEquals(Gaps(chinese[key]))
            select lacking != null ? $"Text/{lacking}{kind}.bytes lacks the text {key}" : $"the text {key} has other gaps in English{kind}.bytes than in Chinese{kind}.bytes");

        Dictionary<string, string> Texts(string language) => LanguageFile.Read(language, File.ReadAllText(Path.Combine(_built, $"Text/{language}{kind}.bytes")));
        // Gaps are compared as sets, so languages may put them in another order or repeat them.
        // The closing brace is optional in the pattern so that a broken "{0" is caught too, as a
        // gap that differs from "{0}".
        static HashSet<string> Gaps(string text) => [.. Regex.Matches(text, @"\{\d[^}]*\}?").Select(static gap => gap.Value)];
    }

    /// <summary>A misspelt moment, as in "OnBorn:puff_white", never comes.</summary>
    [Fact]
    public void Moments_and_settings_have_names_that_the_code_knows()
    {
        // Every word of the client, the server and the Lua scripts. A name counts as known if it
        // occurs there at all.
        var known = Words("../client", "../server", "Lua");
        // A moment follows '@' or ';' and ends before ':'. Digits at its end are kept out of the
        // group, so "OnStart2:" gives "OnStart" beside the whole "OnStart2", and it is enough if
        // one of them is known.
        var moments = new Regex(@"(?<=[@;])(On\w+?)\d*(?=:)");
        // A game without spoken chat and a log of its own has these all the same.
        var settings = new Regex(@"^(?!filtered_words|mpve_real_chat|IsOpenGlobalTtl)(\w+?)\d*(?=:)");
        AssertNone(
            from file in Directory.GetFiles(Path.Combine(_content, "Text"), "*.bytes", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            let isSetting = file.EndsWith("config.bytes", StringComparison.Ordinal)
            where isSetting || line.Item.Contains('@')
            from name in (isSetting ? settings : moments).Matches(line.Item)
            where !known.Contains(name.Groups[1].Value) && !known.Contains(name.Value)
            select $"{Path.GetRelativePath(_content, file)}:{line.Index + 1} nothing asks for '{name.Value}'");
    }

    /// <summary>What the server never counts is shown as done, and never paid. A task of which the game knows nothing is never shown.</summary>
    [Fact]
    public void Tasks_and_goals_ask_for_what_is_counted()
    {
        // Kinds of tasks are looked up by their enum name among the words of the server's files.
        var server = Words("../server");
        var tasks = new NManagerTask();
        // No task has any state yet, so the target that is asked for below doesn't depend on a
        // player's progress.
        tasks.InitStates([]);
        foreach (var task in NGlobal.SysActivityList.ElementList)
        {
            AskServer(task, task.Type);
            // A target of 0 means that the game has no rule for this kind of task.
            if (tasks.TaskUITarget(task.ID) == 0)
                _faults.Add($"{At(task)} asks for {(ActivityType)task.Type}, which TaskKinds.cs lacks");
        }

        // Goals need only be counted by the server; the client's task rules aren't asked about
        // them.
        foreach (var goal in NGlobal.SysCeremonyList.ElementList)
            AskServer(goal, goal.Type);
        AssertNone(_faults);

        void AskServer(NDataElement row, int type)
        {
            if (!server.Contains($"{(ActivityType)type}"))
                _faults.Add($"{At(row)} asks for {(ActivityType)type}, which the server never counts");
        }
    }

    /// <summary>Where a whole number is asked for, the game takes anything else for -1, and the server fails.</summary>
    [Fact]
    public void Settings_that_are_read_as_numbers_are_some()
    {
        // Finds the settings by the calls that read them, such as
        // GetIntConfigValue("guild_share_gold"). The bracket is optional and both quotes are
        // allowed, as Lua permits calls without brackets. A setting that is asked for in the code
        // but isn't in the table is a fault as well, unless its text reads as a number.
        var config = NGlobal.SysConfig;
        AssertNone(
            from folder in (string[])["../client", "../server", "Lua"]
            from file in Directory.EnumerateFiles(Path.Combine(_content, folder), "*.*", SearchOption.AllDirectories)
            from key in Regex.Matches(File.ReadAllText(file), @"\b(?:GetIntConfigValue|Setting)\s*\(?[""'](\w+)")
            where !int.TryParse(config.GetStringValue(key.Groups[1].Value), out _)
            select $"Text/config.bytes {key.Groups[1].Value} isn't a whole number");
    }

    /// <summary>What VIPs may do, what things are worth and how much diamonds buy stands in texts as well.</summary>
    [Theory]
    [InlineData("English")]
    [InlineData("Chinese")]
    public void Texts_name_the_numbers_of_the_tables(string language)
    {
        // The text of a VIP level has the key 601 plus the level, so level 1 is told in 602.
        const int vipTexts = 601;
        // The order matters: a VIP text must name the counts in just this order.
        EVipType[] privileges = [EVipType.Heart, EVipType.Gold, EVipType.Skill_10_TO_20, EVipType.Elite];
        // A lookup gives an empty sequence for a missing text, where a dictionary would throw.
        // Splitting into two parts at most keeps the commas within a text.
        var texts = File.ReadLines(Path.Combine(_built, $"Text/{language}.bytes")).Select(static line => line.Split(',', 2)).ToLookup(static line => line[0], static line => line[^1]);
        var (rules, settings) = (ServerRules(), NGlobal.SysConfig);

        foreach (int level in NGlobal.VipList.ElementList.Select(static vip => vip.VipLevel).Where(static level => level > 0))
            Compare($"{vipTexts + level}", [.. privileges.Select(what => NGlobal.VipFunctionList.VipFunction(level, (int)what)!.Count1)]);
        Compare("2025", rules.Purchases.Hearts);
        Compare("199", rules.Purchases.SkillPoints);
        Compare("remains_buy_energy", rules.Remains.Refill);
        Compare("guild_foundation_info_1", settings.GetIntConfigValue("guild_share_gold"), settings.GetIntConfigValue("guild_share_most"));
        // A description needs no number at all, but each one in it must be what the item is worth
        // when used or as rune experience.
        _faults.AddRange(
            from item in NGlobal.SysItemInfoList.ElementList
            let text = $"{NUtils.NumberOffset(item.ID, 2) + item.ID}"
            from number in Numbers(text)
            where number != item.ConsumeValue && number != item.RuneExpAdd
            select $"{At(item)} isn't worth {number}, as text {text} in {language}.bytes says");
        AssertNone(_faults);

        // The text must name exactly these numbers, in this order, so a further number in it is a
        // fault too. A missing text names none and fails as well.
        void Compare(string text, params int[] known)
        {
            int[] named = [.. Numbers(text)];
            if (!named.SequenceEqual(known))
                _faults.Add($"text {text} in {language}.bytes names {string.Join(", ", named)}, but the rules say {string.Join(", ", known)}");
        }

        // Digits right behind "{" belong to a gap like "{0}" and are passed over. A number with a
        // separator counts as two: "1,000" gives 1 and 0.
        IEnumerable<int> Numbers(string text) => Regex.Matches(texts[text].FirstOrDefault(""), @"(?<!\{)\d+").Select(static number => int.Parse(number.Value));
    }

    /// <summary>They say that each bounce charges a skill. Other walls that they light do nothing, or burn.</summary>
    [Fact]
    public void Lamplighters_stand_between_signal_lamps()
    {
        // Only phases with a lamplighter are asked. The walls from the third on are the sides, and
        // each must be a signal lamp; the first two may be anything.
        const int Lamplighter = 120011, SignalLamps = 121002;
        AssertNone(from phase in NGlobal.SysPhaseInfoList.ElementList
                   where phase.MonsterIDs?.Contains(Lamplighter) == true && !phase.SceneIDs![2..].All(static wall => wall == SignalLamps)
                   select $"{At(phase)} lacks signal lamps at its sides");
    }

    /// <summary>The last ones of a fan would strike unseen.</summary>
    [Fact]
    public void Bolts_that_fly_together_have_an_effect_each() => AssertNone(
        from bolt in NGlobal.BoltInfoList.ElementList
        from effect in NManagerEffect.EffectDict(bolt.Effect).Values
        let copies = int.Parse(Regex.Match(File.ReadAllText(Path.Combine(_built, "Effect", effect + ".ui")), @"m_iBakeCount=(\d+)").Groups[1].Value)
        where copies < bolt.Num
        select $"{At(bolt)} sends {bolt.Num} at once, but {effect} is made {copies} times");

    /// <summary>Names all of them, so that they can be mended at once.</summary>
    private static void AssertNone(IEnumerable<string> faults)
    {
        // Queries run only when they are joined here, so an exception from one comes up at this
        // point. Distinct keeps a sentence that several rows lead to from being repeated.
        string all = string.Join('\n', faults.Distinct());
        if (all != "")
            Assert.Fail(all);
    }

    /// <summary>All words in the files of some folders.</summary>
    private static HashSet<string> Words(params string[] folders) =>
    [
        .. folders.SelectMany(static folder => Directory.EnumerateFiles(Path.Combine(_content, folder), "*.*", SearchOption.AllDirectories))
            .SelectMany(static file => Regex.Matches(File.ReadAllText(file), @"\w+")).Select(static word => word.Value),
    ];

    /// <summary>
    /// Gives the place of a row in the edited tables, so that a fault leads to the line to mend.
    /// </summary>
    private static string At(NDataElement row) => RowCheck.Place(_content, row);

    /// <summary>
    /// Reads the rules as the build wrote them, not from their source, so a changed rule counts
    /// only after a new build.
    /// </summary>
    private static Economy ServerRules() => RulesFile.Read<Economy>("server.json", File.ReadAllText(Path.Combine(_built, "server.json")));
}
