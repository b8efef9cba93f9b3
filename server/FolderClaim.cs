using System.Text.Json;

namespace Server;

/// <summary>Lets only one server at a time use a folder, and tells others where it listens.</summary>
internal sealed class FolderClaim : IDisposable
{
    private readonly FileStream _lock;
    private readonly string _place;

    private FolderClaim(FileStream taken, string place)
    {
        (_lock, _place) = (taken, place);
        // It may be from a server that ended halfway.
        File.Delete(place);
    }

    /// <summary>Null while another program has it; the system frees it when that ends, however it ends.</summary>
    /// <exception cref="PlayersException">Nothing can be kept there.</exception>
    public static FolderClaim? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(new FileStream(Path.Combine(folder, "server.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), Place(folder));
        }
        catch (IOException fault) when (fault.GetType() == typeof(IOException) && Directory.Exists(folder))
        {
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            throw new PlayersException(PlayersFault.Closed, folder, "nothing can be written there.", fault);
        }
    }

    /// <summary>Where the server listens that has the folder; null while it is still starting, or if its file can't be read.</summary>
    public static ServerAddresses? Holder(string folder)
    {
        try
        {
            return JsonSerializer.Deserialize<ServerAddresses>(File.ReadAllText(Place(folder)));
        }
        catch (Exception fault) when (fault is FileNotFoundException or JsonException)
        {
            return null;
        }
    }

    /// <summary>Asks the game that has it to give it back, until what this returns is disposed of; null while another program asks.</summary>
    public static IDisposable? Ask(string folder)
    {
        try
        {
            return new FileStream(Request(folder), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>The file alone says nothing, since it stays. Many can look at once, and none of them takes another for one who asks.</summary>
    public static bool IsAskedFor(string folder)
    {
        if (!File.Exists(Request(folder)))
            return false;

        try
        {
            using var look = new FileStream(Request(folder), FileMode.Open, FileAccess.Read, FileShare.Read);
            return false;
        }
        catch (IOException)
        {
            return true;
        }
    }

    public void Announce(ServerAddresses addresses)
    {
        File.WriteAllText(_place + ".new", JsonSerializer.Serialize(addresses));
        File.Move(_place + ".new", _place, overwrite: true);
    }

    public void Dispose()
    {
        File.Delete(_place);
        _lock.Dispose();
    }

    private static string Request(string folder) => Path.Combine(folder, "server.next");
    private static string Place(string folder) => Path.Combine(folder, "server.json");
}
