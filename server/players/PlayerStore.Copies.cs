using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>The players as they were when the last server began, for when their file is damaged: nobody could play any more.</summary>
internal sealed partial class PlayerStore
{
    private const int Damaged = 11, NoDatabase = 26;

    /// <summary>So long changes may stand beside the file, where those who copy only that one miss them.</summary>
    private static readonly TimeSpan Unsettled = TimeSpan.FromSeconds(10);

    private string LastStart => _file + ".old";

    /// <summary>This server goes on with an earlier copy.</summary>
    public bool HasGoneBack { get; private set; }

    private static bool IsDamage(Exception fault) => fault is SqliteException { SqliteErrorCode: Damaged or NoDatabase };

    private static SqliteConnection DatabaseAt(string file) => new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());

    /// <summary>An empty file counts as damaged: where there is a copy, it had players once.</summary>
    private static bool IsWhole(string file)
    {
        try
        {
            using var database = DatabaseAt(file);
            database.Open();
            using var check = database.CreateCommand();
            check.CommandText = "select (select count(*) from sqlite_master) > 0 and (select quick_check from pragma_quick_check limit 1) = 'ok'";
            return check.ExecuteScalar() is 1L;
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            return false;
        }
    }

    /// <summary>The damaged file is put aside with what belongs to it, since somebody may still read some of it.</summary>
    private void GoBackIfDamaged()
    {
        bool isThere = File.Exists(_file);
        if (!File.Exists(LastStart) || isThere && IsWhole(_file))
            return;
        if (!IsWhole(LastStart))
            throw new PlayersException(PlayersFault.Damaged, LastStart, "the file is damaged. Move it elsewhere to begin anew.");

        string aside = _file + ".broken", next = _file + ".new";
        for (int time = 2; File.Exists(aside); time++)
            aside = $"{_file}.broken{time}";
        File.Copy(LastStart, next, overwrite: true);
        if (isThere)
            File.Move(_file, aside);
        File.Delete(_file + "-shm");
        if (File.Exists(_file + "-wal"))
            File.Move(_file + "-wal", aside + "-wal", overwrite: true);
        File.Move(next, _file, overwrite: true);
        HasGoneBack = true;
        _log.Write("damaged players", $"The players in {_file} were {(isThere ? $"damaged. They are kept in {aside}" : "gone")}, and go on as they were when the last server began.");
    }

    /// <summary>Takes all changes into the file itself. Requests go on meanwhile, as this has a way of its own to it.</summary>
    internal void Settle()
    {
        try
        {
            using var database = DatabaseAt(_file);
            database.Open();
            using var settling = database.CreateCommand();
            settling.CommandText = "pragma wal_checkpoint";
            settling.ExecuteNonQuery();
        }
        catch (SqliteException fault)
        {
            _log.Write("unsettled players", $"A copy of {_file} alone would lack the latest: {fault.Message}");
        }
    }

    private void CopyTo(string file)
    {
        using var copy = DatabaseAt(file);
        copy.Open();
        _database.BackupDatabase(copy);
    }

    /// <summary>The last copy stays until the new one is complete, as the server may end halfway.</summary>
    private void KeepCopy()
    {
        if (_disk.AvailableFreeSpace < LeastSpace + new FileInfo(_file).Length || Ask("select 1 from player").Length == 0)
            return;

        string next = LastStart + ".new";
        File.Delete(next);
        CopyTo(next);
        File.Move(next, LastStart, overwrite: true);
    }
}
