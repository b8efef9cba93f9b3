namespace Desktop;

/// <summary>For what a game keeps that nobody goes on with. It is gone at the program's end.</summary>
internal sealed class PassingFolder : IDisposable
{
    private readonly string _place = Directory.CreateTempSubdirectory("hero-game").FullName;

    /// <summary>Whoever is ended from outside comes to no <c>using</c>'s end.</summary>
    public PassingFolder() => AppDomain.CurrentDomain.ProcessExit += Leave;

    public string Downloads => Path.Combine(_place, "downloads");

    public string Players => Path.Combine(_place, "server");

    public void Dispose()
    {
        AppDomain.CurrentDomain.ProcessExit -= Leave;
        try
        {
            Directory.Delete(_place, recursive: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{_place} stays behind: {fault.Message}");
        }
    }

    private void Leave(object? sender, EventArgs e) => Dispose();
}
