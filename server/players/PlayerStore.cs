using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Server;

/// <summary>
/// The players, and the replies to the last requests of each. A reply is written together with what the request has changed,
/// so a request that comes again finds either both or none.
/// </summary>
internal sealed partial class PlayerStore : IDisposable
{
    public const int FirstId = 1001;

    private const int KeptReplies = 30;

    /// <summary>Longer ones only tell what is kept elsewhere, so they can be found again.</summary>
    private const int LongestKeptReply = 32 * 1024;

    private const int ReadOnly = 8, CantOpen = 14;

    /// <summary>More than any request writes.</summary>
    private const long LeastSpace = 2 * 1024 * 1024;

    /// <summary>So much is left to players who are known already.</summary>
    private const long LeastSpaceForNewcomers = 1024 * 1024 * 1024;

    private readonly string _file;
    private readonly Journal _log;
    private readonly DriveInfo _disk;
    private readonly SqliteConnection _database;
    private readonly Timer? _settling;
    private readonly Dictionary<string, SqliteCommand> _commands = [];

    /// <summary>Whom the work at hand has read. Of two copies of a player, the one that is saved last would undo what the other has got.</summary>
    private Dictionary<long, Player>? _read;

    /// <exception cref="PlayersException">The file isn't one of players, or can't be written.</exception>
    public PlayerStore(string folder, Journal log)
    {
        Directory.CreateDirectory(folder);
        _file = Path.Combine(folder, "players.db");
        _log = log;
        _disk = new DriveInfo(Path.GetFullPath(folder));
        _database = DatabaseAt(_file);
        try
        {
            TryToWrite();
            GoBackIfDamaged();
            _database.Open();
            Prepare();
            Run("insert into secret select @value where not exists (select 1 from secret)", ("@value", RandomNumberGenerator.GetBytes(32)));
            Secret = (byte[])Ask("select value from secret")[0]!;
            KeepCopy();
            _settling = new(_ => Settle(), null, Unsettled, Unsettled);
        }
        catch (SqliteException fault)
        {
            Dispose();
            throw !HasSpace ? new PlayersException(PlayersFault.DiskFull, _file, "the disk is full.", fault)
                : fault.SqliteErrorCode is ReadOnly or CantOpen ? new PlayersException(PlayersFault.Closed, _file, "it can't be written.", fault)
                : new PlayersException(PlayersFault.Damaged, _file, $"{fault.Message.TrimEnd('.')}. Move the file elsewhere to begin anew.", fault);
        }
        catch (PlayersException)
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Fits each player who is read to the present tables.</summary>
    public Sorter? Sorter { get; set; }

    /// <summary>Only this server's, for good.</summary>
    public byte[] Secret { get; }

    /// <summary>The disk can take what another request writes.</summary>
    public bool HasSpace => _disk.AvailableFreeSpace >= LeastSpace;
    public bool HasSpaceForNewcomers => _disk.AvailableFreeSpace >= LeastSpaceForNewcomers;

    /// <summary>Null also for a player whose record can't be read, so that it's nobody else's concern.</summary>
    public Player? Find(long id) => _read?.GetValueOrDefault(id)
        ?? (Ask("select state from player where id = @id", ("@id", id)) is [string state] ? Read(id, state) : null);

    public Player? Find(string guest) =>
        Ask("select id, state from player where guest = @guest", ("@guest", guest)) is [long id, string state] ? Read(id, state) : null;

    /// <summary>The guest has a record, even if it can't be read.</summary>
    public bool Knows(string guest) => Ask("select 1 from player where guest = @guest", ("@guest", guest)).Length > 0;

    public Player Create(string guest)
    {
        Run("insert into player (id, guest, name, state) select ifnull(max(id) + 1, @first), @guest, '', '{}' from player",
            ("@first", FirstId), ("@guest", guest));
        return Find(guest)!;
    }

    public bool IsNamed(string name) => Ask("select 1 from player where name != '' and name = @name", ("@name", PlayerName.Fold(name))).Length > 0;

    /// <summary>Players with this in their names; without a name all but companions, who never answer. Those who were there last come first.</summary>
    public List<Player> Search(string name, int most)
    {
        using var reader = Command(
            """
            select id, state from player where name != '' and instr(name, @name) > 0 and (@name != '' or instr(guest, @companion) != 1)
            order by seen desc limit @most
            """,
            [("@name", PlayerName.Fold(name)), ("@companion", Invitation.Companion), ("@most", most)]).ExecuteReader();
        return ReadAll(reader);
    }

    /// <summary>The reply that the player has got to the same request already.</summary>
    public byte[]? ReplyTo(Player player, MessageHeaderRequest request) =>
        Ask("select frame from answer where player = @player and token = @token and name = @name",
            ("@player", player.Id), ("@token", request.RequestToken), ("@name", request.Name)) is [byte[] frame] ? frame : null;

    /// <summary>Everything that the work writes is kept, or nothing if it fails.</summary>
    public T Together<T>(Func<T> work)
    {
        Run("begin immediate");
        _read = [];
        try
        {
            var result = work();
            Run("commit");
            return result;
        }
        catch
        {
            // A full disk has ended it already.
            if (raw.sqlite3_get_autocommit(_database.Handle) == 0)
                Run("rollback");
            throw;
        }
        finally
        {
            _read = null;
        }
    }

    public void Save(Player player) =>
        Run("update player set name = @name, state = @state, seen = @seen, level = @level, storey = @storey where id = @id",
            ("@id", player.Id), ("@name", PlayerName.Fold(player.Name)), ("@state", JsonSerializer.Serialize(player, PlayerFormat.Default.Player)),
            ("@seen", player.Seen), ("@level", player.Level), ("@storey", player.HighestStorey));

    public void Save(Player player, MessageHeaderRequest request, byte[] reply)
    {
        if (request.RequestToken == "" || reply.Length > LongestKeptReply)
            return;

        Run("insert or replace into answer (player, token, name, frame) values (@player, @token, @name, @frame)",
            ("@player", player.Id), ("@token", request.RequestToken), ("@name", request.Name), ("@frame", reply));
        // What was said while the chat was lost comes again after any number of other requests, so it is counted by itself.
        Run(
            """
            delete from answer where player = @player and (name = @said) = (@name = @said) and number <= (
                select number from answer where player = @player and (name = @said) = (@name = @said) order by number desc limit 1 offset @kept)
            """,
            ("@player", player.Id), ("@name", request.Name), ("@said", Rpcs.SendMsg.Name), ("@kept", KeptReplies));
    }

    /// <summary>What players share, such as a ranking, by its name.</summary>
    public byte[]? Shared(string name) => Ask("select value from shared where name = @name", ("@name", name)) is [byte[] value] ? value : null;

    public void Share(string name, byte[] value) => Run("insert or replace into shared (name, value) values (@name, @value)", ("@name", name), ("@value", value));

    /// <summary>Null if a record can't be read. It stays as it is, for a server that can.</summary>
    public T? Open<T>(string whose, Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (JsonException fault)
        {
            _log.Write($"unreadable {whose}", $"The record of {whose} in {_file} can't be read and stays as it is: {fault.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        _settling?.Dispose();
        foreach (var command in _commands.Values)
            command.Dispose();
        _database.Dispose();
    }

    /// <summary>Beside a read-only file the database would put others that are read-only as well, and still lock the server out once that one is mended.</summary>
    private void TryToWrite()
    {
        try
        {
            if (File.Exists(_file))
                File.OpenWrite(_file).Dispose();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new PlayersException(PlayersFault.Closed, _file, "it can't be written.", fault);
        }
    }

    private Player? Read(long id, string state)
    {
        if (_read?.GetValueOrDefault(id) is { } known)
            return known;
        if (Open($"player {id}", () => JsonSerializer.Deserialize(state, PlayerFormat.Default.Player)) is not { } player)
            return null;

        player.Id = id;
        Sorter?.Sort(player);
        _read?.Add(id, player);
        return player;
    }

    private List<Player> ReadAll(SqliteDataReader reader)
    {
        var found = new List<Player>();
        while (reader.Read())
        {
            if (Read(reader.GetInt64(0), reader.GetString(1)) is { } player)
                found.Add(player);
        }

        return found;
    }

    private void Run(string sql, params (string Name, object Value)[] values)
    {
        Command(sql, values).ExecuteNonQuery();
    }

    /// <summary>The cells of the first row; none if there is no row.</summary>
    private object?[] Ask(string sql, params (string Name, object Value)[] values)
    {
        using var reader = Command(sql, values).ExecuteReader();
        if (!reader.Read())
            return [];

        var cells = new object?[reader.FieldCount];
        reader.GetValues(cells!);
        return cells;
    }

    /// <summary>Commands are prepared once, since every request runs the same few.</summary>
    private SqliteCommand Command(string sql, (string Name, object Value)[] values)
    {
        if (!_commands.TryGetValue(sql, out var command))
        {
            command = _commands[sql] = _database.CreateCommand();
            command.CommandText = sql;
        }

        command.Parameters.Clear();
        foreach (var (name, value) in values)
            command.Parameters.AddWithValue(name, value);
        return command;
    }
}
