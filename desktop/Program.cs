/*
 * Reads the command line, then prints the help, checks templates, sits in as a companion or runs
 * the game. Options that can't be read end it with 2; a later fault is written out through
 * FaultReport and ends it with 1.
 */
using System.Net;
using Desktop;
using Server;

Console.SetError(new Terminal(Console.Error));

if (args is ["--help" or "-h", ..])
{
    Console.WriteLine(Options.Usage);
    return 0;
}

Options options;
try
{
    options = Options.Read(args);
}
catch (Exception wrong) when (wrong is ArgumentException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(wrong.Message);
    return 2;
}

// A proxy leads to the web. The game's server is on this machine or reached directly, as by all other connections.
HttpClient.DefaultProxy = new WebProxy();
// Reports faults on other threads, which the try below can't catch.
AppDomain.CurrentDomain.UnhandledException += static (_, e) => Console.Error.WriteLine(FaultReport.TextOf((Exception)e.ExceptionObject));
try
{
    if (options["check"] is { } folder)
    {
        Files.Source = ContentFolders.Find();
        return TemplateReport.Write(folder) ? 0 : 1;
    }

    if (options["companion"] is { } invitation)
        return CompanionSeat.Sit(options["server"] ?? "", invitation);

    if (Display.Fault() is { } fault)
        throw new IOException(fault);

    return new GameRun(options).Run();
}
catch (Exception e)
{
    Console.Error.WriteLine(FaultReport.TextOf(e));
    return 1;
}
