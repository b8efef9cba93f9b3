/*
 * Keeps each guild as a row of id, folded name and state text, which is stored without being
 * parsed. AddGuild makes the row with an empty JSON object, and Save fills it later.
 */
namespace Server;

/// <summary>The guilds are kept beside their players, since a request often changes both.</summary>
internal sealed partial class PlayerStore
{
    private const int FirstGuild = 70001;

    public bool HasGuilds => Ask("select 1 from guild").Length > 0;

    public string? GuildText(int id) => Ask("select state from guild where id = @id", ("@id", id)) is [string state] ? state : null;

    public List<(int Id, string Text)> GuildTexts()
    {
        using var reader = Command("select id, state from guild order by id", []).ExecuteReader();
        var rows = new List<(int, string)>();
        while (reader.Read())
            rows.Add((reader.GetInt32(0), reader.GetString(1)));
        return rows;
    }

    public bool IsGuildNamed(string name) => Ask("select 1 from guild where name = @name", ("@name", PlayerName.Fold(name))).Length > 0;

    public int AddGuild(string name)
    {
        // The aggregate gives a row even for an empty table, so the first guild gets 70001 and the
        // one after 70005 gets 70006. A name that is taken breaks the unique column and throws.
        Run("insert into guild (id, name, state) select ifnull(max(id) + 1, @first), @name, '{}' from guild", ("@first", FirstGuild), ("@name", PlayerName.Fold(name)));
        return (int)(long)Ask("select max(id) from guild")[0]!;
    }

    public void Save(int guild, string name, string text) =>
        Run("update guild set name = @name, state = @state where id = @id", ("@id", guild), ("@name", PlayerName.Fold(name)), ("@state", text));

    public void RemoveGuild(int id)
    {
        Run("delete from guild where id = @id", ("@id", id));
        // The highest id is given out again after its guild is gone, and a war left here would
        // pass to the newcomer.
        Run("delete from war where guild = @id", ("@id", id));
    }
}
