using Client.Battle;
using Client.BattleView;
using Desktop;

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
    return Play();
}
catch (Exception e)
{
    Console.Error.WriteLine(FaultReport.TextOf(e));
    return 1;
}

int Play()
{
    Files.Source = new UpdatedFiles(ContentFolders.Find());
    // A tour finds the game as a newcomer does, and a template needs no player.
    using var seat = (options["tour"] ?? options["template"]) is null ? PlayerSeat.Take() : null;
    using var passing = seat is null ? new PassingFolder() : null;
    Preferences.Open(seat?.Settings);
    NManagerPlatform.DataFolder = seat?.Downloads ?? passing!.Downloads;
    if (options["version"] is { } version)
        NGameConfig.Version = version;
    if (options.Language is { } language)
        NGameConfig.Borrow(language);
    if (options["network"] == "mobile")
        NManagerPlatform.PlatformImpl = new NEditorPlatform { PaysForData = true };
    if (ContentFolders.Tables is { } tables)
        NMakeDreamState.Folder = Path.Combine(tables, "Text");
    InterfaceWords.Register();
    bool tours = options["tour"] != null;
    bool isPlayed = (options["tour"] ?? options["shot"] ?? options["tree"]) is null;
    GameStart.HasLogo = isPlayed;
    NLoadResource.Begin();
    string? lessons = options["lessons"] ?? (tours ? $"{NConstValue.IgnoreIntroId}," : null);
    using var game = options.IsLocalGame ? new LocalGame(tours ? passing!.Players : null, lessons, options.StartLevel, options["bundles"]) : null;
    var loop = new Loop { Failed = e => Log.Error(e.ToString()) };
    using var window = new GameWindow(seat is { Number: > 1 } ? $"Rebound ({seat.Number})" : "Rebound", options.Size);
    using var mixer = new Mixer();
    AudioOut.Device = mixer;
    Films.Opener = FfmpegFilm.Open;
    if (isPlayed)
        return PlayOn();

    Begin();
    if (options["tour"] is { } tour)
    {
        string pictures = options["out"] ?? ".";
        using var second = options["second"] is { } other ? new SecondWindow(other, pictures) : null;
        return TourGuide.Play(window, loop, tour, pictures) && second?.Ends() != false ? 0 : 1;
    }

    window.Shot = options["shot"];
    window.Run(loop, () => window.Shot != null || !window.IsSettled);
    if (options["tree"] is { } tree)
        File.WriteAllText(tree, DrawingText.Write());
    return 0;

    int PlayOn()
    {
        try
        {
            Begin();
            window.Run(loop, () => true);
            Preferences.Save();
            return 0;
        }
        catch (Exception e)
        {
            string text = FaultReport.TextOf(e);
            Console.Error.WriteLine(text);
            FaultScene.Open(text);
            window.Run(loop, () => true);
            return 1;
        }
    }

    void Begin()
    {
        if (options["template"] is { } template)
            TemplateScene.Open(template);
        else if (options["effect"] is { } effects)
            EffectScene.Open(loop, effects);
        else if (options["maps"] != null)
            MapEditorScene.Open();
        else if (options.Battle is { } level)
            TrialGame.Open(level, options.Mode, options.Team);
        else if (options["server"] is { } address)
            LocalGame.Visit(address);
        else
            game!.Begin(options["scene"]);
    }
}
