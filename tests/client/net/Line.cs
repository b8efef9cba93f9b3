using System.Collections.Concurrent;
using System.Diagnostics;

namespace Client.Tests.Net;

/// <summary>A client that is signed in nowhere yet, with a peer that plays all servers. Time passes only by <see cref="Pass"/> and <see cref="Live"/>.</summary>
internal sealed class Line : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly Stage _stage = new();

    public Line()
    {
        NGlobal.MGame = new();
        NGlobal.MScene = new();
        NGlobal.MBehavior = new();
        NGlobal.MNet = Net = new();
        NEventLevelUp.Init();
        NLoadResource.Source = new TextFolder(GameData.Built);
        NGlobal.MLanguage = new();
        NGameConfig.Language = ESystemLanguage.English;
        var texts = NGlobal.MLanguage.Init();
        NGameConfig.HostAndPort = $"127.0.0.1:{Peer.Port}";
        Net.InitNetGame("127.0.0.1", Peer.Port);
        Net.InitNetChat("127.0.0.1", Peer.Port);
        Log.Write = (_, text) => Logged.Add(text);
        _stage.Loop.Every(Phase.Input, Net.Update);
        Until(() => texts.IsCompleted);
    }

    public Peer Peer { get; } = new();
    public NManagerNet Net { get; }
    public NViewContainerBase Container => _stage.Container;
    public List<string> Logged { get; } = [];

    /// <summary>What the local server has written, from threads of its own.</summary>
    public ConcurrentQueue<string> ServerLog { get; } = [];

    /// <summary>What the player reads in the tip or box that shows; nothing once the scene has gone.</summary>
    public string Notice =>
        (Container.IsMessageOpen() ? Container._message!.contentLabel : Container.m_tips?.m_adaptive.m_label)?.Text.Trim() ?? "";

    public void PressButton()
    {
        Container._message!.m_centerButton.Send("OnClick");
        Pass(0.1);
    }

    /// <summary>Lets frames go by, without time for the game, until something has come over the sockets.</summary>
    public void Until(Func<bool> reached) => Wait(reached, _ => 0);

    /// <summary>The same while time goes by as it really does: for what also waits, but must leave the server time to answer.</summary>
    public void Live(Func<bool> reached) => Wait(reached, elapsed => elapsed);

    public void Pass(double seconds) => _stage.Run(seconds);

    /// <summary>Lets time go by until then, but not while an answer is on its way: on a busy machine the game's patience would end first.</summary>
    public void PassUntil(Func<bool> reached) => Until(() =>
    {
        if (!Net.LobbySending && !Net.GameSending && !Net.ChatSending)
            Pass(0.5);
        return reached();
    });

    public void Dispose()
    {
        Net.Destroy();
        Peer.Dispose();
    }

    private void Wait(Func<bool> reached, Func<double, double> passing)
    {
        var watch = Stopwatch.StartNew();
        double stepped = 0;
        while (!reached())
        {
            Assert.True(watch.Elapsed < Patience, "it never came: " + string.Join(" / ", Logged.TakeLast(5).Concat(ServerLog.TakeLast(5))));
            double now = passing(watch.Elapsed.TotalSeconds);
            _stage.Loop.Step(now - stepped);
            stepped = now;
            Thread.Yield();
        }
    }
}
