/*
 * Checks how the store of players opens its file: it upgrades an older one, keeps copies, goes
 * back to a copy when the file is damaged or gone, and refuses clearly when it can't. The
 * constructor writes a database in an older form into a fresh folder, and each test then opens it
 * through Open or a whole GameServer. Run reads and changes the same file with plain SQL, past the
 * store, to prepare damage or to see what was really written. Beside players.db the tests expect
 * .0 for the file before its upgrade, .old for the copy and .broken for what was put aside.
 */
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

public sealed class PlayerStoreTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server-test").FullName;

    private string FileName => Path.Combine(_folder, "players.db");

    /// <summary>
    /// Writes one player and one guild as an older file had them: coins are keyed by name, and
    /// neither a draw table nor a level column exists yet. The tests below count on these values,
    /// such as 6 coins, the score of 40 and the boss activity of 7.
    /// </summary>
    public PlayerStoreTests() => Run("""
        create table player (id integer primary key, guest text not null unique, name text not null collate nocase, state text not null);
        insert into player values (1001, 'ann', 'ann', '{"Name":"Ann","Level":8,"Experience":200,"Seen":5,"Coins":{"ARENA_CURRENCY":6},"Events":{"21":{"Begun":3,"Score":40}}}');
        create table guild (id integer primary key, name text not null unique, state text not null);
        insert into guild values (70001, 'bees', '{"Members":[{"Id":1001,"Today":{"Day":9,"Boss":7},"Yesterday":30}]}');
        """);

    public void Dispose() => Directory.Delete(_folder, true);

    /// <summary>
    /// The first opening upgrades the file and the second has to read the result. Day 9 is the
    /// member's Today with 7 and day 8 his Yesterday with 30.
    /// </summary>
    [Fact]
    public void An_older_file_is_copied_and_brought_up_to_date()
    {
        using (var players = Open())
        {
            Assert.Equal("Ann", Assert.Single(players.Best(Merit.Level, 5)).Name);
            Assert.Equal((1001, 40), Assert.Single(players.Scores(21, 3, 5)));
            var member = Assert.Single(JsonSerializer.Deserialize<Guild>(players.GuildText(70001)!)!.Members);
            Assert.Equal((7, 30), (member.ActivityOn(9), member.ActivityOn(8)));
        }

        using var again = Open();
        // Saving writes the record anew, so the raw text can be checked for the newer form, in
        // which the coin's key is the number 3 instead of its name.
        again.Save(again.Find("ann")!);
        Assert.Equal(6, again.Find("ann")!.Coins[CommonAwardType.ARENA_CURRENCY]);
        Assert.Contains("""{"3":6}""", (string)Run("select state from player")!);
        Assert.True(File.Exists(FileName + ".0"));
    }

    /// <summary>
    /// Starts a whole server on the older file. Ann keeps level 8, her 200 experience becomes 3900
    /// on the newer scale, and what she had already reached is open to her while runes are not.
    /// </summary>
    [Fact]
    public void What_a_player_of_an_older_file_has_reached_stays_open()
    {
        using var server = new GameServer(new() { DataFolder = _folder, ContentFolder = TestServer.Content, Log = static _ => { } });
        using var client = new TestClient(server.Start().Lobby);
        var login = client.Ask(Rpcs.GuestLogin, new() { Uuid = "ann" });
        client.Identity = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
        Assert.Equal((8, 3900), (login.PlayerInfo.Level, login.PlayerInfo.Exp));

        var open = client.Ask(Rpcs.CommonUserData, new()).OpenEarly;
        Assert.Contains((int)EFunctionType.ShenShou, open);
        Assert.DoesNotContain((int)EFunctionType.Rune, open);
        Assert.Equal([true, false, false, false], client.Ask(Rpcs.SyncJunglingPlayerTeam, new()).JunglingTeamResponse.Select(static team => team.IsOpen));
    }

    /// <summary>
    /// Experience is converted level by level: at levels 4 and 20 the number stays, at level 19 it
    /// goes from 3160 to 34750.
    /// </summary>
    [Theory]
    [InlineData(4, 150, 150)]
    [InlineData(19, 3160, 34750)]
    [InlineData(20, 5000, 5000)]
    public void Whoever_was_halfway_to_the_next_level_still_is(int level, int before, int now)
    {
        // With two dollar signs only doubled braces are filled in, so the single ones stay as
        // JSON.
        Run($$"""insert into player values (1002, 'bo', 'bo', '{"Level":{{level}},"Experience":{{before}}}')""");
        using var players = Open();
        Assert.Equal(now, players.Find("bo")!.Experience);
    }

    /// <summary>
    /// The two replies differ in size and token alone: the one of 5,000 bytes is kept and the one
    /// of 500,000 is not, and ReplyTo then gives null.
    /// </summary>
    [Fact]
    public void Only_replies_are_kept_that_a_request_cannot_find_again()
    {
        using var players = Open();
        var ann = players.Find("ann")!;
        foreach (var (token, length) in new[] { ("bought", 5_000), ("read", 500_000) })
        {
            var request = new MessageHeaderRequest { Name = "SomeRequest", RequestToken = token };
            players.Save(ann, request, new byte[length]);
            Assert.Equal(token == "bought", players.ReplyTo(ann, request) != null);
        }
    }

    /// <summary>
    /// A table called draw is already there, so the upgrade can't make its own and the error has to
    /// name it.
    /// </summary>
    [Fact]
    public void A_step_that_fails_is_told_and_changes_nothing()
    {
        Run("create table draw (id integer)");
        Assert.Contains("draw", Assert.Throws<PlayersException>(() => Open()).Message);
        // SQLite refuses a second column of the same name, so this succeeds only if the failed
        // upgrade left no level column behind.
        Run("alter table player add column level integer");
    }

    /// <summary>
    /// Overwrites bytes 4096 to 8191, the second page. The first page, with SQLite's header and
    /// schema, stays whole, so the damage lies deeper than the start of the file.
    /// </summary>
    [Fact]
    public void A_file_that_is_damaged_in_places_is_named()
    {
        const int page = 4096;
        byte[] bytes = File.ReadAllBytes(FileName);
        bytes.AsSpan(page, page).Fill((byte)'x');
        File.WriteAllBytes(FileName, bytes);
        Assert.Contains(FileName, Assert.Throws<PlayersException>(() => Open()).Message);
    }

    /// <summary>
    /// The first opening leaves a copy to go back to. Then the file is cut to nothing, or to 9000
    /// bytes, which is two pages of 4096 and part of a third. Ann must still be there and find a
    /// mail about it, and the damaged file must be kept at its length.
    /// </summary>
    [Theory]
    [InlineData(0), InlineData(9000)]
    public void A_damaged_file_is_put_aside_for_a_copy_and_players_are_told(int bytesLeft)
    {
        Open().Dispose();
        using (var file = File.OpenWrite(FileName))
            file.SetLength(bytesLeft);
        using (var server = new GameServer(new() { DataFolder = _folder, ContentFolder = TestServer.Content, Log = static _ => { } }))
        {
            using var client = new TestClient(server.Start().Lobby);
            var login = client.Ask(Rpcs.GuestLogin, new() { Uuid = "ann" });
            client.Identity = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
            Assert.Equal(("Ann", MailRequests.GoneBack), (login.PlayerInfo.NickName, client.Ask(Rpcs.ShowMail, new()).StaticMailContent[0].MailId));
        }

        Assert.Equal(bytesLeft, new FileInfo(FileName + ".broken").Length);
    }

    /// <summary>
    /// Each round's opening deals with the damage of the round before, and the last opening with
    /// the second one. The .broken file must still hold the first damage, so a later one may not
    /// overwrite it.
    /// </summary>
    [Fact]
    public void What_was_put_aside_stays_when_the_file_is_damaged_again()
    {
        foreach (string damage in new[] { "first", "second" })
        {
            Open().Dispose();
            File.WriteAllText(FileName, damage);
        }

        Open().Dispose();
        Assert.Equal("first", File.ReadAllText(FileName + ".broken"));
    }

    [Fact]
    public void Where_the_copy_is_damaged_too_nothing_is_put_aside_and_each_file_is_named()
    {
        Open().Dispose();
        foreach (string file in new[] { FileName, FileName + ".old" })
            File.WriteAllText(file, "damaged");

        // The order matters: while both are damaged the copy is named, and once it is deleted the
        // file itself is. With both gone a new store opens.
        foreach (string file in new[] { FileName + ".old", FileName })
        {
            Assert.Equal(file, Assert.Throws<PlayersException>(() => Open()).Place);
            File.Delete(file);
        }

        Open().Dispose();
        Assert.Empty(Directory.GetFiles(_folder, "*.broken*"));
    }

    /// <summary>
    /// Only players.db is copied while the store is open, so a player who was still in memory or in
    /// a side file would be missing from the copy. Settle has to come before copying.
    /// </summary>
    [Fact]
    public void A_copy_of_the_file_alone_is_complete_while_the_server_runs()
    {
        using (var players = Open())
        {
            players.Create("bo");
            players.Settle();
            File.Copy(FileName, FileName + ".copy");
        }

        File.Move(FileName + ".copy", FileName, overwrite: true);
        using var again = Open();
        Assert.True(again.Knows("bo"));
    }

    [Fact]
    public void A_file_that_is_gone_comes_back_from_the_copy()
    {
        Open().Dispose();
        File.Delete(FileName);
        using var players = Open();
        Assert.Equal("Ann", players.Find("ann")!.Name);
    }

    /// <summary>
    /// The first record is whole JSON with a coin called SHELLS, the second breaks off in the
    /// middle. Either way its owner is refused, others can log in and see Ann, one line is logged,
    /// and the stored text stays as it was to the letter.
    /// </summary>
    [Theory]
    [InlineData("""{"Name":"Ann","Coins":{"SHELLS":4}}""")]
    [InlineData("""{"Name":"Ann","Level":""")]
    public void A_record_that_can_not_be_read_stays_as_it_is_and_harms_nobody_else(string record)
    {
        Run($"insert into player values (1002, 'bo', 'bo', '{record}')");
        var log = new List<string>();
        using (var server = new GameServer(new() { DataFolder = _folder, ContentFolder = TestServer.Content, Log = log.Add }))
        {
            using var client = new TestClient(server.Start().Lobby);
            Assert.Equal(OwnError.UnreadableRecord, client.Refusal(Rpcs.GuestLogin, new() { Uuid = "bo" }));
            var other = client.Ask(Rpcs.GuestLogin, new() { Uuid = "cy" });
            client.Identity = new() { UserId = other.PlayerInfo.UserId, UserToken = other.Token };
            Assert.Equal("Ann", Assert.Single(client.Ask(Rpcs.GetRecommendUserList, new()).PlayerInfoList).NickName);
        }

        Assert.Contains("player 1002", Assert.Single(log));
        Assert.Equal(record, Run("select state from player where id = 1002"));
    }

    /// <summary>
    /// Upgrading, copying and going back to a copy all happen while opening, which is why some
    /// tests open a store and dispose of it at once.
    /// </summary>
    private PlayerStore Open() => new(_folder, new(static _ => { }));

    /// <summary>
    /// Runs the SQL and returns the first column of the first row, or null if there is none.
    /// Pooling is off so that the file is released on return, since tests delete, cut or overwrite
    /// it next.
    /// </summary>
    private object? Run(string sql)
    {
        using var file = new SqliteConnection($"Data Source={FileName};Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }
}
