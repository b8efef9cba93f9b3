namespace Server;

/// <summary>The tables, and how those of an older file and the records in them become the present ones.</summary>
internal sealed partial class PlayerStore
{
    /// <summary>
    /// A file counts the steps that it has taken. New ones go to the end; the others stay as they are. A record may be unreadable,
    /// so only valid JSON is asked for its fields.
    /// </summary>
    private static readonly string[] Steps =
    [
        """
        create table if not exists secret (value blob not null);
        create table if not exists player (id integer primary key, guest text not null unique, name text not null collate nocase, state text not null);
        create table if not exists guild (id integer primary key, name text not null unique, state text not null);
        create table if not exists war (guild integer primary key, state text not null, over integer not null);
        create table if not exists war_news (guild integer not null, id integer not null, body blob not null, primary key (guild, id)) without rowid;
        create table if not exists shared (name text primary key, value blob not null);
        create table if not exists answer (
            number integer primary key, player integer not null, token text not null, name text not null, frame blob not null, unique (player, token));
        create index if not exists answers_of on answer (player, number);
        """,
        """
        alter table player add column seen integer not null default 0;
        alter table player add column level integer not null default 0;
        alter table player add column storey integer not null default 0;
        alter table player add column power integer not null default 0;
        update player set seen = ifnull(json_extract(state, '$.Seen'), 0),
            level = ifnull(json_extract(state, '$.Level'), 0),
            storey = ifnull(json_extract(state, '$.HighestStorey'), 0)
            where json_valid(state);
        create index players_seen on player (seen);
        create index players_by_level on player (level, power);
        create index players_by_storey on player (storey, power);
        create index players_by_power on player (power);
        create table draw (event integer not null, begun integer not null, player integer not null, score integer not null, primary key (event, begun, player)) without rowid;
        insert into draw select run.key, json_extract(run.value, '$.Begun'), player.id, json_extract(run.value, '$.Score')
            from player, json_each(iif(json_valid(player.state), player.state, '{}'), '$.Events') as run where json_extract(run.value, '$.Score') > 0;
        """,
        """
        update guild set state = json_set(state, '$.Members', (
            select json_group_array(json_set(value, '$.Past.Days', json_object(cast(json_extract(value, '$.Today.Day') - 1 as text), json_extract(value, '$.Yesterday'))))
            from json_each(state, '$.Members'))) where json_valid(state);
        """,
        // Much opens at higher levels than it did, and levels take more experience, by which players from before are known.
        // What was open to them then, features and places of expeditions, is named with the level that opened it.
        """
        update player set state = json_set(state,
            '$.Features', (select json_group_array(cast(key as integer)) from json_each(
                '{"27":2, "12":3, "6":4, "18":4, "31":4, "66":4, "17":5, "61":5, "55":6, "44":7, "46":7, "26":8, "69":8, "52":9, "53":9, "56":9, "57":9,
                "23":10, "38":10, "24":11, "54":11, "65":11, "25":12, "39":12, "50":12, "14":14}') where value <= level),
            '$.Expeditions', json_patch(
                (select json_group_object(key, json('{}')) from json_each('{"1":8, "2":10, "3":13}') where value <= level),
                ifnull(json_extract(state, '$.Expeditions'), '{}')))
            where json_valid(state) and json_extract(state, '$.Experience') < json_extract(
                '[0, 0, 40, 80, 120, 220, 320, 420, 600, 780, 970, 1160, 1360, 1580, 1800, 2030, 2270, 2510, 2750, 3020, 3300]', '$[' || level || ']');
        """,
        // Guests without a name are many, and nobody looks for them.
        """
        drop index players_seen;
        create index players_seen on player (seen, name) where name != '';
        create index players_by_name on player (name) where name != '';
        """,
        // Levels take more experience again. Whoever was halfway to the next one still is.
        """
        update player set state = json_set(state, '$.Experience', begins + (json_extract(state, '$.Experience') - began) * (ends - begins) / (ended - began))
            from (select old.key as reached, old.value as began, new.value as begins,
                lead(old.value) over (order by old.key) as ended, lead(new.value) over (order by old.key) as ends
                from json_each('[0, 0, 40, 80, 120, 220, 320, 420, 600, 780, 970, 1160, 1360, 1580, 1800, 2030, 2270, 2510, 2750, 3020, 3300]') as old
                join json_each('[0, 0, 40, 80, 120, 220, 700, 2000, 3900, 6200, 8400, 10500, 12800, 15000, 17500, 19500, 22000, 25000, 28500, 32500, 37000]') as new
                on new.key = old.key)
            where level = reached and json_extract(iif(json_valid(state), state, '{}'), '$.Experience') between began and ended - 1;
        """,
    ];

    /// <summary>All missing steps are taken, or none. The file as it was stays beside it.</summary>
    private void Prepare()
    {
        // A pragma answers a row, and faults of what follows it in one command would never be heard.
        Run("pragma journal_mode = wal");
        Run("pragma synchronous = normal");
        // Whoever goes on with a file that is damaged in places loses more of it.
        if (Ask("pragma quick_check(1)") is not ["ok"])
            throw new PlayersException(PlayersFault.Damaged, _file, "the file is damaged. Move it elsewhere to begin anew.");

        int taken = Convert.ToInt32(Ask("pragma user_version")[0]);
        if (taken > Steps.Length)
            throw new PlayersException(PlayersFault.Newer, _file, "a newer game has kept them. Get the newest one.");
        if (taken == Steps.Length)
            return;

        if (Ask("select 1 from sqlite_master").Length > 0)
            CopyTo($"{_file}.{taken}");

        Together(() =>
        {
            foreach (string step in Steps.Skip(taken))
                Run(step);
            Run($"pragma user_version = {Steps.Length}");
            return true;
        });
    }
}
