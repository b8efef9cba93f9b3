using Client.Battle;
using Client.BattleView;
using Client.Net;
using Client.Scene;

namespace Desktop;

/// <summary>The game in its window: for a player, for a tour, or for one picture.</summary>
internal sealed class GameRun(Options options)
{
    /// <summary>The seconds until something is to be seen. Some scenes stay empty, or at a loading bar that never moves.</summary>
    private const double LongestStart = 60;

    /// <summary>A loading bar is shown and the player is asked nothing, so what comes after it comes by itself.</summary>
    private static bool Loads => NViewContainerBase.Instance is (NContainerUpdate or NContainerLoading) and var views
        && !views.IsMessageOpen() && views.TopViewName() != "UINoticeUpdate";

    private bool IsTour => options["tour"] != null;
    private bool IsPlayed => (options["tour"] ?? options["shot"] ?? options["tree"]) is null;

    /// <returns>What the program ends with: 0 if all went well.</returns>
    public int Run()
    {
        Files.Source = new UpdatedFiles(ContentFolders.Open());
        // A tour finds the game as a newcomer does, and a template needs no player.
        using var seat = (options["tour"] ?? options["template"]) is null ? PlayerSeat.Take() : null;
        using var passing = seat is null ? new PassingFolder() : null;
        Preferences.Open(seat?.Settings);
        NManagerPlatform.DataFolder = seat?.Downloads ?? passing!.Downloads;
        Obey();
        NLoadResource.Begin();
        using var game = options.IsLocalGame ? StartServer(passing) : null;
        var loop = new Loop { Failed = e => Log.Error(e.ToString()) };
        using var window = new GameWindow(seat is { Number: > 1 } ? $"Rebound ({seat.Number})" : "Rebound", options.Size);
        using var mixer = new Mixer();
        AudioOut.Device = mixer;
        Films.Opener = FfmpegFilm.Open;
        if (IsPlayed)
            return Play(window, loop, game);

        Open(loop, game);
        return options["tour"] is { } tour ? Guide(window, loop, tour) : TakePicture(window, loop);
    }

    /// <summary>Sets what the command line says about the game itself.</summary>
    private void Obey()
    {
        if (options["version"] is { } version)
            NGameConfig.Version = version;
        if (options.Language is { } language)
            NGameConfig.Borrow(language);
        if (options["network"] == "mobile")
            NManagerPlatform.PlatformImpl = new NEditorPlatform { PaysForData = true };
        if (ContentFolders.Tables is { } tables)
            NMakeDreamState.Folder = Path.Combine(tables, "Text");
        InterfaceWords.Register();
        GameStart.HasLogo = IsPlayed;
    }

    private LocalGame StartServer(PassingFolder? passing)
    {
        string? lessons = options["lessons"] ?? (IsTour ? $"{NConstValue.IgnoreIntroId}," : null);
        return new(IsTour ? passing!.Players : null, lessons, options.StartLevel ?? 1, options["bundles"], IsTour ? TourGuide.Morning : null);
    }

    private int Play(GameWindow window, Loop loop, LocalGame? game)
    {
        XDisplay.SaveWhenGone(SendHeld);
        try
        {
            Open(loop, game);
            window.Run(loop, () => true);
            Preferences.Save();
            SendHeld();
            return 0;
        }
        catch (Exception e)
        {
            string text = FaultReport.TextOf(e);
            Console.Error.WriteLine(text);
            FaultScene.Open(e, text);
            window.Run(loop, () => true);
            return 1;
        }
    }

    /// <summary>Potions and levels of skills that heroes have just got may still be held back. The server has a moment to take them.</summary>
    private static void SendHeld()
    {
        if (!NGlobal.MNetCache.HasCache())
            return;

        NGlobal.MNetCache.SendCache();
        for (double end = SteadyClock.Seconds + 1; NManagerNet.Instance.LobbySending && SteadyClock.Seconds < end; Thread.Sleep(10))
            NManagerNet.Instance.Update();
    }

    private int Guide(GameWindow window, Loop loop, string tour)
    {
        string pictures = options["out"] ?? ".";
        using var second = options["second"] is { } other ? new SecondWindow(other, pictures) : null;
        return TourGuide.Play(window, loop, tour, pictures) && second?.Ends() != false ? 0 : 1;
    }

    private int TakePicture(GameWindow window, Loop loop)
    {
        double end = Time.Unscaled + LongestStart;
        window.Run(loop, () => (Loads || !window.IsSettled) && Time.Unscaled < end);
        if (!window.IsSettled)
        {
            Console.Error.WriteLine("There is nothing to see.");
            return 1;
        }

        var picture = new Tour("", ["shot picture"], _ => options["shot"] is { } file ? window.TakeShot(file) : Task.CompletedTask, Rests).Play();
        window.Run(loop, () => !picture.IsCompleted || !window.IsSettled);
        if (options["tree"] is { } tree)
            File.WriteAllText(tree, DrawingText.Write());
        return 0;

        bool Rests() => TourGuide.Rests(window) && NViewContainerBase.Instance?.IsWaitting() != true;
    }

    /// <summary>Opens the game, or the part of it that is asked for.</summary>
    private void Open(Loop loop, LocalGame? game)
    {
        if (options["template"] is { } template)
            TemplateScene.Open(template);
        else if (options["effect"] is { } effects)
            EffectScene.Open(loop, effects);
        else if (options["maps"] != null)
            MapEditorScene.Open();
        else if (options.Battle is { } level)
            TrialGame.Open(level, options.Mode ?? EGameType.EGT_PVE, options.Team);
        else if (options["server"] is { } address)
            LocalGame.Visit(address);
        else
            game!.Begin(options["scene"]);
    }
}
