/*
 * Keeps one war row for each guild, replaced on every Save, and its news as separate encoded rows
 * that are only added. News outlives a replaced war until ForgetNewsOf clears it.
 */
namespace Server;

/// <summary>The last war of each guild, and what has happened in it.</summary>
internal sealed partial class PlayerStore
{
    public string? WarText(int guild) => Ask("select state from war where guild = @guild", ("@guild", guild)) is [string state] ? state : null;

    public List<int> GuildsAtWar()
    {
        using var reader = Command("select guild from war where over = 0", []).ExecuteReader();
        var guilds = new List<int>();
        while (reader.Read())
            guilds.Add(reader.GetInt32(0));
        return guilds;
    }

    /// <summary>
    /// The statements are kept or lost as one only if the caller wraps them in Together. An event
    /// id that the guild already has breaks the primary key and throws, so pass just new events,
    /// and forget the old ones before ids start over.
    /// </summary>
    public void Save(int guild, string text, bool isOver, IEnumerable<GuildBattleOneEventMsg> news)
    {
        Run("insert or replace into war (guild, state, over) values (@guild, @state, @over)", ("@guild", guild), ("@state", text), ("@over", isOver ? 1 : 0));
        foreach (var one in news)
            Run("insert into war_news (guild, id, body) values (@guild, @id, @body)", ("@guild", guild), ("@id", one.EventId), ("@body", Wire.Encode(one)));
    }

    public void ForgetNewsOf(int guild) => Run("delete from war_news where guild = @guild", ("@guild", guild));

    /// <summary>
    /// The bound is exclusive: after 5, the first that can come is 6.
    /// </summary>
    public List<GuildBattleOneEventMsg> NewsOf(int guild, int after)
    {
        using var reader = Command("select body from war_news where guild = @guild and id > @after order by id", [("@guild", guild), ("@after", after)]).ExecuteReader();
        var news = new List<GuildBattleOneEventMsg>();
        while (reader.Read())
            news.Add(Wire.Decode<GuildBattleOneEventMsg>(reader.GetFieldValue<byte[]>(0)));
        return news;
    }
}
