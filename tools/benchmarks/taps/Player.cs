/*
 * Plays the client by simulated input. The constructor sets the static file source and settings
 * and starts the game, then each Tap picks one action, sends it through the static Keys or Touches
 * and steps the loop to let it work. Between taps it remembers how long the same panel has been on
 * top and how often each button was chosen.
 */
using System.Numerics;
using Client.Config;
using Client.Game;
using Client.Scene;
using Client.Ui;
using Engine;

namespace Benchmark;

/// <summary>Taps, drags and goes back, mostly where buttons are, and rather on those that it has hardly tried.</summary>
internal sealed class Player
{
    private const int Width = 640, Height = 960;
    private const int Patience = 15;
    private const float Frame = 0.05f;

    private readonly Dictionary<string, int> _tried = [];
    private readonly Loop _loop;
    private readonly Random _dice;
    private string? _panel;
    private int _stays;

    public Player(Random dice, string server, string content, Action<Exception> failed)
    {
        _dice = dice;
        _loop = new() { Failed = failed };
        Files.Source = new FolderFiles(Path.Combine(content, "../artifacts/content"), content, Path.Combine(content, "ui"));
        InterfaceWords.Register();
        NGameConfig.Language = ESystemLanguage.English;
        NGameConfig.UseServer(server);
        GameStart.HasLogo = false;
        GameStart.Begin();
    }

    /// <summary>Does one thing, and watches for a moment what comes of it.</summary>
    public void Tap()
    {
        var views = NViewContainerBase.Instance;
        string? panel = views?.TopViewName();
        // Counts taps in a row that found the same panel on top. With a Patience of 15, the 17th
        // such tap goes back, if the container is the lobby's.
        _stays = panel == _panel ? _stays + 1 : 0;
        _panel = panel;
        if (panel == "UIInputName")
            Keys.Type($"Ann{_dice.Next(1000)}");

        if (_stays > Patience && views is NContainerLobby lobby)
        {
            _stays = 0;
            lobby.BackView();
        }
        else if (_dice.Next(30) == 0)
        {
            Keys.Press(Key.Escape);
            _loop.Step(Frame);
            Keys.Release(Key.Escape);
        }
        else
        {
            Touch(Button() ?? new(_dice.Next(Width), _dice.Next(Height)), drags: _dice.Next(30) == 0);
        }

        Watch(_dice.Next(10) == 0 ? 2 : 0.4f);
    }

    public void GoHome()
    {
        NGlobal.MScene.OpenLobbyScene();
        Watch(8);
    }

    private void Touch(Vector2 place, bool drags)
    {
        Touches.Press(0, place);
        for (int i = 0; i < (drags ? 6 : 1); i++)
        {
            _loop.Step(Frame);
            if (drags)
                Touches.Move(0, place += new Vector2(_dice.Next(-30, 30), _dice.Next(-40, 40)));
        }

        Touches.Release(0);
    }

    private Vector2? Button()
    {
        var buttons = NViewContainerBase.Instance?.Node.GetAllBelow<Button>().FindAll(static button => button.Node.ActiveInHierarchy) ?? [];
        if (buttons.Count == 0 || _dice.Next(4) == 0)
            return null;

        // Draws six with repeats, so fewer than six buttons will do, and takes the least tried.
        // Counting by full path keeps the count when a panel is built anew.
        var node = _dice.GetItems(buttons.ToArray(), 6).Select(static button => button.Node).MinBy(node => _tried.GetValueOrDefault(node.FullPath))!;
        _tried[node.FullPath] = _tried.GetValueOrDefault(node.FullPath) + 1;
        // Turns a position with its origin in the middle and a height of 2 into pixels: (0, 0)
        // gives (320, 480), and y = 1 gives 960.
        return new Vector2(Width + (float)node.Position.X * Height, Height + (float)node.Position.Y * Height) / 2;
    }

    /// <summary>Time goes quicker than it does, but the server needs some for its answers.</summary>
    private void Watch(float seconds)
    {
        // 0.4 seconds are about 8 steps, with roughly 8 ms of real waiting.
        for (float time = 0; time < seconds; time += Frame)
        {
            _loop.Step(Frame);
            Thread.Sleep(1);
        }
    }
}
