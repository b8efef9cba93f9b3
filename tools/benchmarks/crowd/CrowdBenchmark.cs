/*
 * Starts a server in this process, logs the players in one by one and then lets them play at once,
 * each in a loop of Play that asks through its own Visitor and notes the times. Run gathers these
 * by request name, prints them and returns 0 only if both limits hold. Server and players share
 * the processor, so the times include the work of both.
 */
using Google.Protobuf;
using Protocol;
using Server;

namespace Benchmark;

/// <summary>
/// Two hundred players on one server, each of whom asks for something every second; one thing in eight is the ranking.
/// Nobody should have to wait for the others: half of all answers come within 20 ms, and none takes half a second.
/// </summary>
internal static class CrowdBenchmark
{
    private const int Players = 200;
    private const int Seconds = 20;
    private const int Warmup = 5;
    private const double UsualLimit = 20, LongestLimit = 500;

    public static async Task<int> Run()
    {
        (string Name, IMessage Request)[] things =
        [
            (Rpcs.Ranking.Name, new RankingRequest { Type = 1 }),
            (Rpcs.SyncHeart.Name, new SyncHeartRequest()),
            (Rpcs.ShowMail.Name, new ShowMailRequest()),
            (Rpcs.GetFriends.Name, new GetFriendsRequest()),
            (Rpcs.GetRecommendUserList.Name, new GetRecommendUserListRequest()),
            (Rpcs.ShowShopItems.Name, new ShowShopItemsRequest { PageType = (int)ShopPageType.COMMON_SHOP }),
            (Rpcs.OpenCompetition.Name, new OpenCompetitionRequest()),
            (Rpcs.ScoreGameFindEnemies.Name, new ScoreGameFindEnemiesRequest()),
        ];

        string folder = Directory.CreateTempSubdirectory("crowd").FullName;
        using var server = new GameServer(new() { DataFolder = folder, StartLevel = 20 });
        var addresses = server.Start();
        using var web = new HttpClient();
        var visitors = new Visitor[Players];
        for (int i = 0; i < Players; i++)
        {
            string guest = $"Player{i}", ticket = await web.GetStringAsync($"{addresses.Web}/login/guest/guestlogin?guest={guest}");
            visitors[i] = new(addresses.Lobby);
            await visitors[i].LogIn(guest, ticket.Split("ext=")[1]);
        }

        var times = await Task.WhenAll(visitors.Select((visitor, place) => Task.Run(() => Play(visitor, place))));
        var answers = times.SelectMany(static own => own).ToLookup(static one => one.Name, static one => one.Time);
        foreach (var kind in answers)
            Console.WriteLine($"{kind.Key,-22} {Usual(kind),6:0.0} ms, at most {kind.Max():0}");
        double[] all = [.. answers.SelectMany(static kind => kind)];
        Console.WriteLine($"{all.Length} answers: half of them within {Usual(all):0.0} of {UsualLimit} ms, the slowest after {all.Max():0} of {LongestLimit}");
        // The using would close the server only on return, after its folder is deleted.
        server.Dispose();
        Directory.Delete(folder, true);
        return Usual(all) <= UsualLimit && all.Max() <= LongestLimit ? 0 : 1;

        async Task<List<(string Name, double Time)>> Play(Visitor visitor, int place)
        {
            var times = new List<(string, double)>();
            // Spreads the first requests over a second, 5 ms apart: place 0 starts at once, place
            // 199 after 995 ms.
            await Task.Delay(place * 1000 / Players);
            for (int second = 0; second < Warmup + Seconds; second++)
            {
                // With 200 players and eight things, 25 players ask for the same thing in a given
                // round, and each player comes round to all eight.
                var (name, request) = things[(place + second) % things.Length];
                // Started before the request, so that a round lasts a second including the answer,
                // not a second more.
                var pause = Task.Delay(1000);
                double time = await visitor.Time(name, request);
                if (second >= Warmup)
                    times.Add((name, time));
                await pause;
            }

            return times;
        }
    }

    /// <summary>
    /// The middle one when sorted, the upper of two for an even count: index 2000 of 4000. An empty
    /// sequence throws.
    /// </summary>
    private static double Usual(IEnumerable<double> times) => times.Order().ElementAt(times.Count() / 2);
}
