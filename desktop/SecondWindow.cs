using System.Diagnostics;

namespace Desktop;

/// <summary>Another player for a tour: the same program once more, in a window of its own, with a tour of its own on the same server.</summary>
internal sealed class SecondWindow : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly Process _program;

    public SecondWindow(string tour, string folder)
    {
        _program = Process.Start(Environment.ProcessPath!, ["--server", NGameConfig.ServerIpConfig, "--tour", tour, "--out", folder]);
    }

    /// <summary>Waits for the end of its tour; false if a step of it failed.</summary>
    public bool Ends() => _program.WaitForExit(Patience) && _program.ExitCode == 0;

    public void Dispose()
    {
        if (!_program.HasExited)
            _program.Kill();
        _program.Dispose();
    }
}
