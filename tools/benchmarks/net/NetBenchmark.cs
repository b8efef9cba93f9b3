using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Client.Core;
using Client.Game;
using Client.Net;
using Engine;
using Protocol;

namespace Benchmark;

/// <summary>
/// One request after the other over a real connection: how many a second, and how long it takes from the reply's bytes
/// to its callback. An echo of the same bytes over a bare socket, in the same run, shows what the machine itself needs.
/// Frames follow each other at once here, while in the game a request waits for its frame. More than four times the
/// echo's time would be too much.
/// </summary>
internal static class NetBenchmark
{
    private const int Rounds = 20_000;
    private const int Warmup = 2_000;

    public static int Run()
    {
        Log.Write = (_, _) => { };
        var loop = new Loop();
        var net = NGlobal.MNet = new NManagerNet();
        long replied = 0;

        var reply = new SyncHeartResponse { SyncHeart = new() { Heart = 60, CurrentTime = 1_700_000_000, MaxHeart = 60 } };
        NGameConfig.HostAndPort = "127.0.0.1:" + Listen(client => Answer(client, reply));
        var times = new List<double>(Rounds);
        var requests = Measure(() =>
        {
            bool answered = false;
            net.Send(Rpcs.SyncHeart, new(), _ =>
            {
                times.Add(Stopwatch.GetElapsedTime(Volatile.Read(ref replied)).TotalMicroseconds);
                answered = true;
            });
            while (!answered)
            {
                loop.Step(0);
                net.Update();
                Thread.Yield();
            }
        });

        var request = Envelope.Request("SyncHeart", new(), Guid.NewGuid().ToString(), [Wire.Encode(new SyncHeartRequest())]);
        using var bare = new TcpClient("127.0.0.1", Listen(Echo)) { NoDelay = true };
        var stream = bare.GetStream();
        var echoed = new byte[request.Length];
        var echoes = Measure(() =>
        {
            stream.Write(request);
            stream.ReadExactly(echoed);
        });

        times.RemoveRange(0, Warmup);
        times.Sort();
        Console.WriteLine($"requests: {requests:0} a second; bare echo of {request.Length} bytes: {echoes:0} a second; {echoes / requests:0.0} times as many");
        Console.WriteLine($"reply's bytes sent to callback: {times[times.Count / 2]:0} us, 99 of 100 within {times[times.Count * 99 / 100]:0} us; "
            + $"half an echo: {500_000 / echoes:0} us");
        return echoes / requests <= 4 ? 0 : 1;

        void Answer(NetworkStream stream, SyncHeartResponse reply)
        {
            var buffer = new byte[4096];
            var reader = new FrameReader();
            for (int count; (count = stream.Read(buffer)) > 0;)
            {
                reader.Append(buffer.AsSpan(0, count));
                while (reader.TryRead(out var message))
                {
                    var frame = Envelope.Reply(Envelope.Open<MessageHeaderRequest>(message), 0, reply);
                    Volatile.Write(ref replied, Stopwatch.GetTimestamp());
                    stream.Write(frame);
                }
            }
        }
    }

    /// <summary>By the usual round: a busy machine holds some of them up for long.</summary>
    private static double Measure(Action round)
    {
        for (int i = 0; i < Warmup; i++)
            round();
        var rounds = new double[Rounds];
        for (int i = 0; i < Rounds; i++)
        {
            long start = Stopwatch.GetTimestamp();
            round();
            rounds[i] = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }

        Array.Sort(rounds);
        return 1 / rounds[Rounds / 2];
    }

    private static int Listen(Action<NetworkStream> serve)
    {
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        new Thread(() =>
        {
            var client = listener.AcceptTcpClient();
            client.NoDelay = true;
            serve(client.GetStream());
        })
        { IsBackground = true }.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private static void Echo(NetworkStream stream)
    {
        var buffer = new byte[4096];
        for (int count; (count = stream.Read(buffer)) > 0;)
            stream.Write(buffer, 0, count);
    }
}
