/*
 * Walks the tables that NGlobal holds and yields a line of text for each fault. Faults strings the
 * checks together: most give a row with a message, for which Place then looks up file and line,
 * while Settings gives finished lines, as a setting has no row. Strangers and Others build their
 * lists as soon as Faults is called, the queries and iterators only when somebody reads the
 * result, so the tables have to be loaded before the call and stay so until the end. Skills goes
 * further than single ids and follows chains of skills through Follows.
 */
using System.Reflection;
using Client.Config;
using Client.Core;
using Client.Features;
using Client.Game;
using Protocol;

namespace Content;

/// <summary>Finds rows that name what another table doesn't have, or has of another kind. The game reads the tables with <see cref="LoadCheck"/> first.</summary>
public static class RowCheck
{
    /// <summary>The rows of all tables by their files.</summary>
    internal static IEnumerable<(string File, IEnumerable<NDataElement> Rows)> Tables =>
        from slot in typeof(NGlobal).GetProperties()
        let file = slot.Name switch
        {
            nameof(NGlobal.HeroInfoList) => NConstValue.HeroInfo,
            nameof(NGlobal.SysAncientLevel) => NConstValue.AncientLevel,
            _ => slot.GetCustomAttribute<TableAttribute>()?.Path,
        }
        where file != null
        select (file, (IEnumerable<NDataElement>)slot.PropertyType.GetProperty("ElementList")!.GetValue(slot.GetValue(null))!);

    /// <param name="content">Where people write.</param>
    public static IEnumerable<string> Faults(string content) =>
        Strangers().Concat(Others()).Concat(Prices()).Concat(LadderCheck.Faults()).Concat(Tasks()).Concat(Skills()).Select(fault => $"{Place(content, fault.Row)} {fault.What}").Concat(Settings());

    /// <summary>The file and line where somebody has written a row. Levels and their phases are made from drawn maps.</summary>
    public static string Place(string content, NDataElement row)
    {
        // First throws if no table holds the row, so a check may only hand over rows out of
        // Tables. A phase has the id of its level with one more digit: phase 12343 gives 12343 /
        // 10 = 1234 and is looked up as "level 1234 ". The space at the end keeps level 12 from
        // matching "level 123 ".
        string table = Tables.First(table => table.Rows.Contains(row)).File, level = $"level {(row is NSysPhaseInfo ? row.ID / 10 : row.ID)} ";
        // Paths become relative to content here because the query below joins them to content
        // again, and because they are shown that way, just as the paths from Tables are.
        var maps = Directory.GetFiles(content, "*.txt").Concat(Directory.GetFiles(Path.Combine(content, "levels"))).Select(file => Path.GetRelativePath(content, file));
        // The table comes first, so a row written there wins over a map with the same number, and
        // reading stops at the first match. The "@" ends the id: row 12 mustn't match "123@". A
        // row that nobody wrote by hand under its own number is still named, by table and id. The
        // table's file has to exist under content, or reading it throws.
        return (from file in maps.Prepend(table)
                from line in File.ReadLines(Path.Combine(content, file)).Index()
                where line.Item.StartsWith($"{row.ID}@", StringComparison.Ordinal) || line.Item.StartsWith(level, StringComparison.Ordinal)
                select $"{file}:{line.Index + 1}").FirstOrDefault($"{table} row {row.ID}");
    }

    /// <summary>
    /// Each entry names a table, the ids to take from its rows and the table that must have them.
    /// Lists that may be null become empty through ?? []. Where a column holds an id only for some
    /// rows, the others hand over an empty list: GoldId names a map only for tasks of the type
    /// REACH_LEVEL_ID, and ComposeIdList is looked up only for chips. Entries that hand over the
    /// row's own ID demand a row of the same number in a second table. A new column with ids needs
    /// an entry here, or nobody checks it.
    /// </summary>
    private static IEnumerable<(NDataElement Row, string What)> Strangers() =>
    [
        .. Lost(NGlobal.HeroInfoList, hero => [hero.MoveID], NGlobal.MoveInfoList),
        .. Lost(NGlobal.HeroInfoList, hero => [hero.AIID], NGlobal.AIInfoList),
        .. Lost(NGlobal.HeroInfoList, hero => [.. hero.OrigASkillID, .. hero.OrigPSkillID, .. hero.FSkillID, .. hero.JSkillID, hero.AttackID], NGlobal.SkillInfoList),
        .. Lost(NGlobal.HeroInfoList, hero => hero.ASkillID, NGlobal.ASkillInfoList),
        .. Lost(NGlobal.HeroInfoList, hero => hero.PSkillID, NGlobal.PSkillInfoList),
        .. Lost(NGlobal.HeroInfoList, hero => [.. Flat(hero.FSkillIDs), .. Flat(hero.JSkillIDs), .. hero.AttackIDs ?? [], .. hero.ChangeAngerDict.Values], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.SkillInfoList, skill => skill.BuffIDs, NGlobal.BuffInfoList),
        .. Lost(NGlobal.ASkillInfoList, skill => [.. skill.StateStand ?? [], .. skill.StateFirstAttack ?? [], .. skill.StateAttack ?? [], .. skill.StateStop ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.PSkillInfoList, skill => [.. skill.FSkillIDs ?? [], .. skill.JSkillIDs ?? [], .. skill.PBSkillIDs ?? [], .. skill.PDSkillIDs ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.BoltInfoList, bolt => [.. bolt.ActionIDs ?? [], .. bolt.NewActionIDs ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.RingInfoList, ring => [.. ring.ActionIDs ?? [], .. ring.NewActionIDs ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.RingInfoList, ring => [ring.SummonActor], NGlobal.SummonInfoList),
        .. Lost(NGlobal.BuffInfoList, buff => [.. buff.ActionIDs ?? [], .. buff.NewActionIDs ?? [], .. buff.PassiveActionIDs ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.BuffInfoList, buff => [.. Ids(buff.Param7), .. Ids(buff.Param8), .. Ids(buff.Param9)], NGlobal.BuffInfoList),

        .. Lost(NGlobal.MonsterInfoList, monster => [monster.MoveID], NGlobal.MoveInfoList),
        .. Lost(NGlobal.MonsterInfoList, monster => [monster.ID], NGlobal.SysMonsterList),
        .. Lost(NGlobal.MonsterInfoList, monster =>
            [.. Flat(monster.FSkillIDs), .. monster.HPPercentSkillIDs ?? [], .. monster.HitCountSkillIDs ?? [], .. monster.BattlecrySkillIDs ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.SummonInfoList, unit => Flat(unit.FSkillIDs), NGlobal.FSkillInfoList),
        .. Lost(NGlobal.PropInfoList, prop => Flat(prop.FSkillIDs), NGlobal.FSkillInfoList),
        .. Lost(NGlobal.ShenShouInfoList, beast => [.. Flat(beast.AttackSkillIDs), .. beast.ASkill01ID ?? [], .. beast.ASkill02ID ?? []], NGlobal.FSkillInfoList),
        .. Lost(NGlobal.ShenShouInfoList, beast => [beast.ID], NGlobal.SysShenShouList),

        .. Lost(NGlobal.MapInfoList, map => [map.LevelSceneID], NGlobal.LevelInfoList),
        .. Lost(NGlobal.MapInfoList, map => map.phaseList, NGlobal.SysPhaseInfoList),
        .. Lost(NGlobal.MapInfoList, map => [.. map.monsterList, .. map.monsterBoss], NGlobal.MonsterInfoList),
        .. Lost(NGlobal.MapInfoList, map => map.dropInfoList, NGlobal.SysItemInfoList),
        .. Lost(NGlobal.SysPhaseInfoList, phase => [.. phase.MonsterIDs ?? [], .. phase.SceneIDs ?? []], NGlobal.MonsterInfoList),
        .. Lost(NGlobal.SysPhaseInfoList, phase => phase.PropIDs ?? [], NGlobal.PropInfoList),

        .. Lost(NGlobal.SysActorList, hero => [hero.ID], NGlobal.HeroInfoList),
        .. Lost(NGlobal.ActorItemConfigList, row => row.ItemIDs, NGlobal.SysItemInfoList),
        .. Lost(NGlobal.ActorItemConfigList, row => [row.ActorID], NGlobal.HeroInfoList),
        .. Lost(NGlobal.SysItemInfoList, item => item.DropIdList.Where(static way => way > 0), NGlobal.MapInfoList),
        .. Lost(NGlobal.SysItemInfoList, item => item.EquipIdList.Select(static wearer => wearer.ActorId), NGlobal.HeroInfoList),
        .. Lost(NGlobal.SysItemInfoList, item => item.Type == (int)EItemType.EST_Chip ? item.ComposeIdList : [], NGlobal.SysItemInfoList),
        .. Lost(NGlobal.FunctionList, feature => [feature.LevelLimit], NGlobal.MapInfoList),
        .. Lost(NGlobal.SysShopPool, offer => [offer.shop_Item_ID], NGlobal.SysItemInfoList),
        .. Lost(NGlobal.SysActivityList, task => [task.PreSysActivityID], NGlobal.SysActivityList),
        .. Lost(NGlobal.SysActivityList, task => task.Type == (int)ActivityType.REACH_LEVEL_ID ? [task.GoldId] : [], NGlobal.MapInfoList),
        .. Lost(NGlobal.DataRemainsElementList, thing => [NDataRemainsElementList.GetElementId(thing.ElementID, thing.ItemTypes)], NGlobal.DataRemainsElementInfoList),
        .. Lost(NGlobal.IntroInfo, step => [step.IntroNextId, step.PrevIntroId], NGlobal.IntroInfo),
    ];

    /// <summary>
    /// An id of 0 means none and passes; any other without a row in the target is a fault, and one
    /// that stands twice in a row is told twice. A skill id 5 that is missing reads "names
    /// NFSkillInfo 5". The cast to NDataElement is needed, as a sequence of tuples with TFrom
    /// doesn't convert to one with its base class.
    /// </summary>
    private static IEnumerable<(NDataElement Row, string What)> Lost<TFrom, TTo>(NData<TFrom> table, Func<TFrom, IEnumerable<int>> ids, NData<TTo> target)
        where TFrom : NDataElement, new() where TTo : NDataElement, new() =>
        from row in table.ElementList
        from id in ids(row)
        where id != 0 && target[id] == null
        select ((NDataElement)row, $"names {typeof(TTo).Name} {id}");

    /// <summary>Those who speak in a dialog, the money that shops take, and maps that nobody can open.</summary>
    private static IEnumerable<(NDataElement Row, string What)> Others() =>
    [
        .. from line in NGlobal.SysStoryLevelInfoList.ElementList
           where int.TryParse(line.Icon, out var speaker) && NGlobal.HeroInfoList[speaker] == null && NGlobal.MonsterInfoList[speaker] == null
           select ((NDataElement)line, $"lets {line.Icon} speak, whom nobody knows"),
        .. from offer in NGlobal.SysShopPool.ElementList
           where !Enum.IsDefined((CommonAwardType)offer.currency_type)
           select ((NDataElement)offer, $"asks for money of the kind {offer.currency_type}, which isn't there"),
        .. from cell in NGlobal.DataRemainsTerrainList.ElementList.DistinctBy(static cell => cell.MapID)
           where NGlobal.NDataRemainsLevelList[cell.MapID] == null
           select ((NDataElement)cell, $"belongs to the map {cell.MapID}, which DataRemainsLevel lacks"),
    ];

    /// <summary>
    /// Only an end before the start is a fault; equal times pass.
    /// </summary>
    private static IEnumerable<(NDataElement Row, string What)> Tasks() =>
        from task in NGlobal.SysActivityList.ElementList
        where task.DayEndTime < task.DayStartTime
        select ((NDataElement)task, "ends earlier in the day than it begins, so it never comes");

    /// <summary>The game shows the first of two prices for the same purchase, and the server takes the other.</summary>
    private static IEnumerable<(NDataElement Row, string What)> Prices() =>
        from same in NGlobal.SysPurchase.ElementList.GroupBy(static price => (price.Type, price.Count))
        from price in same.Skip(1)
        select ((NDataElement)price, $"has TYPE and COUNT of row {same.First().ID}");

    /// <summary>Lists in which each figure has to go with others.</summary>
    private static IEnumerable<string> Settings()
    {
        var config = NGlobal.SysConfig;
        // Without the setting the list is empty, which counts as sorted, so nothing is told.
        var stones = config.GetIntArrayValue("hero_star_stones") ?? [];
        // Compares the list with its sorted self, so equal neighbours pass: 10,10,20 is accepted,
        // 10,30,20 isn't.
        if (!stones.SequenceEqual(stones.Order()))
            yield return "Text/config.bytes hero_star_stones have to rise, as each star takes those of the ones before it as well";
        // With a highest quality of 50 the list needs 50 / 10 - 1 = 4 prices, and three are a
        // fault. If the list is missing, Length is null, the comparison is false and nothing is
        // told.
        if (config.GetIntArrayValue("hero_quality_gold")?.Length < config.GetIntConfigValue("cardItem_max_quality") / 10 - 1)
            yield return "Text/config.bytes hero_quality_gold needs a price for each quality below cardItem_max_quality";
    }

    /// <summary>
    /// Tells one fault for a skill at most: text that can't be parsed, an action whose bolt, buff
    /// or ring is missing, or a chain that comes round again.
    /// </summary>
    private static IEnumerable<(NDataElement Row, string What)> Skills()
    {
        foreach (var skill in NGlobal.FSkillInfoList.ElementList)
        {
            string? fault;
            // C# allows no yield return in a try block that has a catch, so the fault is kept in a
            // variable and yielded further down. A skill that can't be parsed thus doesn't end the
            // loop over the others.
            try
            {
                // An action has to lead to a bolt, a buff or a ring; the first with none of them
                // is named by type and id. Only if there is none does the search for loops start.
                // That parses the following skills too, so the message caught below can come from
                // one further down the chain.
                fault = Array.Find(NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? [], static action => action is { BoltInfo: null, BuffInfo: null, RingInfo: null }) is { } lost
                    ? $"lacks {lost.Type} {lost.ID}"
                    : Follows(skill, [skill.ID]) ? "follows itself" : null;
            }
            catch (FormatException e)
            {
                fault = e.Message;
            }

            if (fault != null)
                yield return (skill, fault);
        }
    }

    /// <summary>
    /// Goes depth first through all skills that this one sets off; path holds the ids from the
    /// start down to here. If 1 sets off 2 and 2 sets off 1, the call for 2 has the path 1, 2,
    /// finds 1 in it and returns true. A loop further down counts as well: a skill 3 that leads to
    /// 1 is reported along with both.
    /// </summary>
    private static bool Follows(NFSkillInfo skill, int[] path)
    {
        // Collects the ids of the next skills from whichever of bolt, ring and buff the action
        // has; missing ones give null lists, which Flat skips. A new list of actions in one of
        // these has to be added here and in Strangers.
        var next = (NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? []).SelectMany(action => Flat(
        [
            action.BoltInfo?.ActionIDs, action.BoltInfo?.NewActionIDs, action.RingInfo?.ActionIDs, action.RingInfo?.NewActionIDs,
            action.BuffInfo?.ActionIDs, action.BuffInfo?.NewActionIDs, action.BuffInfo?.PassiveActionIDs,
        ]));
        // The look at the path must come before the call, as it is what ends the recursion in a
        // loop. Each branch gets a copy of the path, so two branches that meet in the same skill
        // aren't taken for a loop. An id without a row ends its branch quietly, since Strangers
        // reports it.
        return next.Any(id => path.Contains(id) || NGlobal.FSkillInfoList[id] is { } following && Follows(following, [.. path, id]));
    }

    /// <summary>
    /// Makes one list of many; null stands for an empty list, both for the whole and for a single
    /// group.
    /// </summary>
    private static IEnumerable<int> Flat(int[]?[]? groups) => (groups ?? []).SelectMany(static group => group ?? []);

    /// <summary>
    /// Whatever isn't a whole number becomes 0, which Lost passes over: "12,x;30" gives 12, 0 and
    /// 30.
    /// </summary>
    private static IEnumerable<int> Ids(string text) => text.Split([',', ';'], StringSplitOptions.RemoveEmptyEntries).Select(static id => int.TryParse(id, out var number) ? number : 0);
}
