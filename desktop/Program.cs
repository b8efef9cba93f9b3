using Desktop;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

if (Display.Fault() is { } fault)
{
    Console.Error.WriteLine(fault);
    return 1;
}

Files.Source = ContentFolders.Find();
Classes.Add(typeof(Client.Core.NGlobal).Assembly);
var loop = new Loop { Failed = e => Log.Error(e.ToString()) };
using var window = new GameWindow("The hero game");
using var mixer = Mixer.Open();
AudioOut.Device = mixer;
if (options.Template is { } template)
    TemplateScene.Open(template);
else
    FirstScene.Open();
window.Shot = options.Shot;
window.Run(loop, () => options.Shot is null || window.Shot != null);
return 0;
