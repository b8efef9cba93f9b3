namespace Desktop;

/// <summary>For what a game keeps that nobody goes on with. It is gone at the program's end.</summary>
internal sealed class PassingFolder : IDisposable
{
    private readonly string _place = Directory.CreateTempSubdirectory("hero-game").FullName;

    public string Downloads => Path.Combine(_place, "downloads");

    public string Players => Path.Combine(_place, "server");

    public void Dispose()
    {
        try
        {
            Directory.Delete(_place, recursive: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{_place} stays behind: {fault.Message}");
        }
    }
}
