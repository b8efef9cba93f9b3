using Desktop;
using Server;

Console.SetError(new Terminal(Console.Error));

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

if (options["check"] is { } folder)
{
    Files.Source = ContentFolders.Find();
    return TemplateReport.Write(folder) ? 0 : 1;
}

if (options["companion"] is { } invitation)
    return CompanionSeat.Sit(options["server"] ?? "", invitation);

if (Display.Fault() is { } fault)
{
    Console.Error.WriteLine(fault);
    return 1;
}

AppDomain.CurrentDomain.UnhandledException += static (_, e) => Console.Error.WriteLine(FaultReport.TextOf((Exception)e.ExceptionObject));
try
{
    return new GameRun(options).Run();
}
catch (Exception e)
{
    Console.Error.WriteLine(FaultReport.TextOf(e));
    return 1;
}
