/*
 * Collects rewards from the loaded tables and from two rules files, and reports those whose type
 * and id lead to nothing. InTables finds them by the type of a row's properties, while In walks
 * down through the objects that RulesFile has read. Exists decides for both. The tables in NGlobal
 * have to be loaded first, which Checks ensures by running LoadCheck earlier.
 */
using System.Collections;
using System.Text.RegularExpressions;
using Client.Config;
using Client.Game;
using Protocol;
using Server;

namespace Content;

/// <summary>Finds rewards that aren't there, in the tables and in the server's own numbers. Ids and counts that have changed places are among them.</summary>
public static class RewardCheck
{
    /// <param name="content">Where people write.</param>
    public static IEnumerable<string> Faults(string content) =>
    [
        .. from reward in InTables()
           where reward.Type > 0 && !Exists(reward.Type, reward.Id)
           select $"{RowCheck.Place(content, reward.Row)} {Gives(reward.Type, reward.Id)}",
        .. InRules<Economy>(content, "server.json"),
        .. InRules<CalendarEvent[]>(content, "events.json"),
    ];

    /// <summary>
    /// Reflection finds the reward columns, so a new one of that type is covered without a change
    /// here. An unset column counts as empty. What VIP levels give is added from CanShowVipAward.
    /// </summary>
    private static IEnumerable<(NDataElement Row, CommonAwardType Type, int Id)> InTables() =>
    [
        .. from table in RowCheck.Tables
           from column in table.Rows.GetType().GetGenericArguments()[0].GetProperties()
           where column.PropertyType.IsAssignableTo(typeof(IEnumerable<NRewardItemData>))
           from row in table.Rows
           from reward in (IEnumerable<NRewardItemData>?)column.GetValue(row) ?? []
           select (row, (CommonAwardType)reward.AwardType, reward.AwardId),
        .. from vip in NGlobal.VipList.ElementList
           from reward in vip.CanShowVipAward
           select ((NDataElement)vip, (CommonAwardType)reward.AwardType, reward.AwardId),
    ];

    private static IEnumerable<string> InRules<T>(string content, string file)
    {
        var text = File.ReadAllText(Path.Combine(content, file));
        return from reward in In(RulesFile.Read<T>(file, text))
               where !Exists(reward.Type, reward.Id)
               let place = Regex.Match(text, $@"\b{reward.Id}\b").Index
               select $"{file}:{text.AsSpan(0, place).Count('\n') + 1} {Gives(reward.Type, reward.Id)}";
    }

    /// <summary>All rewards in something that was read from a file.</summary>
    private static IEnumerable<Award> In(object? value) => value switch
    {
        Award award => [award],
        HeroDraw draw => [.. In(draw.Prizes.Where(prize => prize.Item != draw.Hero)), .. In(draw.Ranks)],
        Prize prize => [new(CommonAwardType.ITEM, prize.Item, prize.Count)],
        SurePrize prize => [new(CommonAwardType.ITEM, prize.Item, prize.Count)],
        string => [],
        IDictionary map => In(map.Values),
        IEnumerable list => list.Cast<object?>().SelectMany(In),
        not null when value.GetType() is { IsClass: true, Namespace: nameof(Server) } type => type.GetProperties().SelectMany(property => In(property.GetValue(value))),
        _ => [],
    };

    private static string Gives(CommonAwardType type, int id) => $"gives {type} {id}, which isn't there";

    /// <summary>
    /// Look 1234561 needs a row of its own and one for hero 123456, which the division by 10 gives.
    /// Types without a case here are left to Awards, asked with a count of 1.
    /// </summary>
    private static bool Exists(CommonAwardType type, int id) => type switch
    {
        CommonAwardType.ITEM => NGlobal.SysItemInfoList[id] != null,
        CommonAwardType.ACTOR => NGlobal.SysActorList[id] != null,
        // A look has one more digit than its hero.
        CommonAwardType.SKIN => NGlobal.HeroInfoList[id] != null && NGlobal.HeroInfoList[id / 10] != null,
        _ => Awards.CanBeGiven(new(type, id, 1)),
    };
}
