using Microsoft.Data.Sqlite;

namespace Server.Tests;

public sealed class PlayerStoreTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server-test").FullName;

    private string FileName => Path.Combine(_folder, "players.db");

    public PlayerStoreTests() => Run("""
        create table player (id integer primary key, guest text not null unique, name text not null collate nocase, state text not null);
        insert into player values (1001, 'ann', 'ann', '{"Name":"Ann","Level":7,"Seen":5,"Events":{"21":{"Begun":3,"Score":40}}}');
        """);

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void An_older_file_is_copied_and_brought_up_to_date()
    {
        using (var players = new PlayerStore(_folder))
        {
            Assert.Equal("Ann", Assert.Single(players.Best(Merit.Level, 5)).Name);
            Assert.Equal((1001, 40), Assert.Single(players.Scores(21, 3, 5)));
        }

        using var again = new PlayerStore(_folder);
        Assert.NotNull(again.Find("ann"));
        Assert.True(File.Exists(FileName + ".0"));
    }

    [Fact]
    public void A_step_that_fails_is_told_and_changes_nothing()
    {
        Run("create table draw (id integer)");
        Assert.Contains("draw", Assert.Throws<IOException>(() => new PlayerStore(_folder)).Message);
        Run("alter table player add column level integer");
    }

    private void Run(string sql)
    {
        using var file = new SqliteConnection($"Data Source={FileName};Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}
