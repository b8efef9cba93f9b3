using System.Diagnostics;
using System.Numerics;
using Client.Config;
using Client.Game;
using Client.Scene;
using Client.Ui;
using Engine;
using Protocol;
using Server;

namespace Trials;

/// <summary>
/// Taps, drags and goes back, mostly where buttons are, and rather on those that it has hardly tried. At times it can't wait for what that begins.
/// Battles fight themselves.
/// </summary>
internal sealed class Walker
{
    private const int Width = 640, Height = 960;
    private const int Patience = 15;
    private const int LongestBattle = 600;

    /// <summary>Out of so many buttons it takes the one that it has tried the least.</summary>
    private const int Sample = 12;
    private const string Home = "PHomePage";

    /// <summary>Before this level no key leads back.</summary>
    private const int FirstOnTheirOwn = 4;
    private const float Frame = 0.05f;

    /// <summary>Scenes are read from the disk in real time, while the game's own goes quicker.</summary>
    private static readonly TimeSpan LongestLoading = TimeSpan.FromSeconds(20);

    private static readonly RequestTable Answers = Requests.All();

    private readonly Dictionary<string, int> _tried = [];
    private readonly HashSet<string> _stuck = [];
    private readonly HashSet<string> _asked = [], _everAsked = [];
    private readonly Loop _loop;
    private readonly Random _dice;
    private readonly Action<string> _tell;
    private string? _panel;
    private int _stays;

    /// <summary>Where a finger went down last.</summary>
    private Vector2 _place;

    public Walker(Loop loop, Random dice, string server, string content, Action<string> tell)
    {
        (_loop, _dice, _tell) = (loop, dice, tell);
        Files.Source = new FolderFiles(content, "content", "content/ui");
        InterfaceWords.Register();
        NGameConfig.Language = ESystemLanguage.English;
        NGameConfig.UseServer(server);
        GameStart.HasLogo = false;
        GameStart.Begin();
        NGlobal.MNet.HandleError = new Refusals(NGlobal.MNet.HandleError, tell);
    }

    /// <summary>Somebody is in the game, and waits for no answer. At midnight the player has to sign in again.</summary>
    public static bool IsSettled => NGlobal.MGame is { IsSignedIn: true } game && game.ServerTime() < game.OverNightTimestamp
        && NGlobal.MScene.TopSceneName() is NManagerScene.Lobby or NManagerScene.Remains && !IsWaiting && !NGlobal.MNetCache.HasCache();

    /// <summary>What is left on a closed connection to a room or the chat is never answered.</summary>
    private static bool IsWaiting => Enum.GetValues<Connection>().Any(static line =>
        NGlobal.MNet.NetMessageList[(int)line].Count > 0 && (line == Connection.Lobby || NGlobal.MNet.IsConnect(line)));

    /// <summary>A reward doesn't count before it is seen to the end.</summary>
    public static bool SeesResult => LobbyPanels.Of(NViewContainerBase.Instance?.TopViewName()) is { IsResult: true };

    /// <summary>The way home would lead past a login, to a lobby that knows nobody, or past a reward.</summary>
    public static bool MayLeave => NContainerGuildFight.Instance != null || IsSettled && !SeesResult;

    public bool HasAsked => _asked.Count > 0;

    /// <summary>Of those that the server answers.</summary>
    public IEnumerable<string> NeverAsked => typeof(Rpcs).GetFields().Select(static row => row.Name).Where(static name => Answers[name] != null).Except(_everAsked);

    /// <summary>What was asked of the server since this was last called.</summary>
    public string[] TakeRequests()
    {
        string[] asked = [.. _asked];
        _everAsked.UnionWith(_asked);
        _asked.Clear();
        return asked;
    }

    /// <summary>Does one thing, and watches for a moment what comes of it.</summary>
    public void Tap()
    {
        var views = NViewContainerBase.Instance;
        string? panel = views?.TopViewName();
        _stays = panel == _panel ? _stays + 1 : 0;
        _panel = panel;
        if (Pointer.Selected?.Get<Input>() is { Value: "" })
            Keys.Type($"Ann{_dice.Next(1000)}");

        if (NGlobal.MGame?.IsInGame == true)
            FightOn();
        else if (_stays > Patience && views is NContainerLobby lobby)
            Leave(lobby);
        else if (_dice.Next(30) == 0)
            Type(Key.Escape);
        else
            Touch(Button() ?? new(_dice.Next(Width), _dice.Next(Height)), drags: _dice.Next(30) == 0);

        if (_dice.Next(3) == 0)
            Fidget();
        Watch(_dice.Next(10) == 0 ? 2 : 0.4f);
    }

    public void GoHome()
    {
        var left = NViewContainerBase.Instance;
        NGlobal.MScene.OpenLobbyScene();
        for (var since = Stopwatch.StartNew(); since.Elapsed < LongestLoading && (NContainerLobby.Instance is not { } lobby || lobby == left);)
            Step();
        Watch(8);
    }

    /// <summary>Leaves the game open, while everybody's hours go by.</summary>
    /// <returns>A new day has begun, so the player will sign in again.</returns>
    public static bool Sleep(TimeSpan time)
    {
        Time.UtcNow += time;
        return NGlobal.MGame.IsSignedIn && NGlobal.MGame.ServerTime() >= NGlobal.MGame.OverNightTimestamp;
    }

    private void Type(Key key)
    {
        Keys.Press(key);
        Step();
        Keys.Release(key);
    }

    private void Leave(NContainerLobby lobby)
    {
        _stays = 0;
        // Several heroes may be shown one after the other.
        var shown = lobby.CurrentViewData();
        for (int tries = 0; tries < 4 && lobby.CurrentViewData() == shown; tries++)
        {
            // A battle may be about to begin.
            for (var since = Stopwatch.StartNew(); lobby.Alive() && !Listens(lobby) && since.Elapsed < LongestLoading;)
                Step();
            if (lobby.Alive() && !Listens(lobby) && _stuck.Add("touches"))
                _tell($"touches stay off in {_panel}");
            // Some ask whether the player is sure.
            Type(lobby.IsMessageOpen() ? Key.Enter : Key.Escape);
            Watch(1);
        }

        if (lobby != NViewContainerBase.Instance || lobby.CurrentViewData() != shown || _panel == Home)
            return;

        if (_stuck.Add(_panel!) && NGlobal.MGame.playerInfo.Level >= FirstOnTheirOwn)
            _tell($"{_panel} can't be left");
        lobby.ViewByNameSyn(_panel!)?.KeyBack();
    }

    private static bool Listens(NContainerLobby lobby) => Pointer.TouchEnabled && !IsWaiting && !lobby.IsWaitting() && lobby.m_loading?.Node.ActiveSelf != true;

    /// <summary>Some taps, and then the battle goes on by itself until it is over.</summary>
    private void FightOn()
    {
        NGlobal.MGame.AutoAttack = _stays > 2;
        Touch(Button() ?? new(_dice.Next(Width), _dice.Next(Height)), drags: _dice.Next(3) == 0);
        Watch(2);
        if (_stays != LongestBattle)
            return;

        _tell($"a battle of {NGlobal.MGame.SelectLevelType} {NGlobal.MGame.SelectLevelID} doesn't end");
        GoHome();
    }

    private void Touch(Vector2 place, bool drags)
    {
        var way = new Vector2(_dice.Next(-60, 60), _dice.Next(-60, 60));
        Touches.Press(0, _place = place);
        for (int i = 0; i < (drags ? 6 : 1); i++)
        {
            Step();
            if (drags)
                Touches.Move(0, place += way);
        }

        Touches.Release(0);
    }

    /// <summary>Two fingers, the keys that answer and the wheel, each at any moment of the others, and mostly where the last tap was.</summary>
    private void Fidget()
    {
        bool[] down = new bool[2];
        for (int moments = _dice.Next(60); moments > 0; moments--)
        {
            int finger = _dice.Next(down.Length);
            switch (_dice.Next(12))
            {
                case < 4 when down[finger]:
                    Touches.Release(finger);
                    down[finger] = false;
                    break;
                case < 4:
                    _place = _dice.Next(3) == 0 ? Button() ?? _place : _place;
                    Touches.Press(finger, _place);
                    down[finger] = true;
                    break;
                case 4:
                    Touches.Move(finger, _place + new Vector2(_dice.Next(-60, 60), _dice.Next(-60, 60)));
                    break;
                case 5:
                    Keys.Strike(_dice.Next(2) == 0 ? Key.Escape : Key.Enter);
                    break;
                case 6:
                    Mouse.Position = _place;
                    Mouse.Turn(_dice.Next(-2, 3));
                    break;
            }

            Step();
        }

        for (int finger = 0; finger < down.Length; finger++)
            Touches.Release(finger);
        Mouse.Position = null;
    }

    private Vector2? Button()
    {
        var views = NViewContainerBase.Instance?.Node;
        var buttons = views?.GetAllBelow<Button>().FindAll(static button => button.Node.ActiveInHierarchy) ?? [];
        foreach (var button in buttons.Where(static button => button is { IsEnabled: true, Enabled: true, Click.Count: > 0 }))
        {
            if (button.Get<Hitbox>() is not { Size: { X: > 0, Y: > 0 } } && _stuck.Add(button.Node.FullPath))
                _tell($"{button.Node.FullPath} can't be touched");
        }

        // Rows of lists and pictures listen too, without being buttons.
        var places = (views?.GetAllBelow<Hitbox>() ?? []).Select(static box => (box.Node, Place: PlaceOf(box.Node)))
            .Where(static button => button.Place is { X: > 0 and < Width, Y: > 0 and < Height } && Pointer.At(button.Place) == button.Node).ToArray();
        // The cells of the remains lie behind the buttons.
        int elsewhere = NGlobal.MScene.TopSceneName() == NManagerScene.Remains ? 3 : 1;
        if (places.Length == 0 || _dice.Next(4) < elsewhere)
            return null;

        // Where much is new, it would take that again and again, and never the old button that leads out.
        int sample = _stays > Patience ? 1 : Sample;
        var (node, place) = _dice.GetItems(places, sample).MinBy(button => _tried.GetValueOrDefault(button.Node.FullPath));
        _tried[node.FullPath] = _tried.GetValueOrDefault(node.FullPath) + 1;
        return place;
    }

    private static Vector2 PlaceOf(Node node) => new Vector2(Width + (float)node.Position.X * Height, Height + (float)node.Position.Y * Height) / 2;

    private void Watch(float seconds)
    {
        for (float time = 0; time < seconds;)
            time += Step();
    }

    /// <summary>Time goes quicker than it does, unless somebody waits for an answer or a scene.</summary>
    /// <returns>The seconds that have passed.</returns>
    private float Step()
    {
        string? scene = NGlobal.MScene.TopSceneName();
        bool waits = IsWaiting || scene != Scenes.Active || scene is not (NManagerScene.Lobby or NManagerScene.Battle or NManagerScene.Remains);
        float frame = waits ? Frame / 5 : Frame;
        _loop.Step(frame);
        foreach (var line in NGlobal.MNet.NetMessageList)
            _asked.UnionWith(line.Select(static request => request.name));
        if (waits)
            Thread.Sleep(2);
        return frame;
    }
}
