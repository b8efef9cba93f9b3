using System.IO.Compression;
using System.Text;

namespace Server.Tests;

public sealed class ContentStateTests : IDisposable
{
    private const string Pack = "Bundles/content.zip";
    private const int Level = 300101;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("server-test");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void A_server_keeps_the_content_that_it_began_with_and_sends_games_with_another_one_to_fetch_its_own_once_their_battle_is_over()
    {
        var clock = new Clock();
        MessageHeaderInfo game;
        Build(number: 11, price: 3);
        using (var server = Start(clock, out var place))
        {
            using var player = new TestClient(place.Lobby, clock);
            var login = player.Ask(Rpcs.GuestLogin, new() { Uuid = "ann" });
            player.Identity = game = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token, HotUpdateVersion = 11 };

            Build(number: 12, price: 5);
            Assert.Equal(3, PriceOfSkillPoints(player));
            using var web = new HttpClient();
            Assert.Equal("version:11,0,0", web.GetStringAsync(place.Web + "/res/1/Android/Text/HotUpdateVersion.assetbundle").Result);
            player.Ask(Rpcs.LevelStart, new() { LevelId = Level });
        }

        using (var server = Start(clock, out var place))
        {
            using var player = new TestClient(place.Lobby, clock) { Identity = game };
            clock.Pass(TimeSpan.FromSeconds(30));
            Assert.True(player.Ask(Rpcs.LevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 3 }).PlayerInfo.Gold > 0);
            Assert.Equal(ErrorCode.UPDATE_HOT_UPDATE_RESOURCE, player.Refusal(Rpcs.BuySkillPoint, new()));

            game.HotUpdateVersion = 12;
            Assert.Equal(5, PriceOfSkillPoints(player));
        }
    }

    private static int PriceOfSkillPoints(TestClient player)
    {
        int before = player.Ask(Rpcs.BuySkillPoint, new()).PlayerInfo.Rmb;
        return before - player.Ask(Rpcs.BuySkillPoint, new()).PlayerInfo.Rmb;
    }

    private GameServer Start(Clock clock, out ServerAddresses place)
    {
        var server = new GameServer(new()
        {
            DataFolder = Path.Combine(_folder.FullName, "players"), ContentFolder = _folder.FullName, StartLevel = 10, Clock = clock, Log = static _ => { },
        });
        place = server.Start();
        return server;
    }

    /// <summary>Puts another state in the last one's place, as the content's build does.</summary>
    private void Build(int number, int price)
    {
        string place = Path.Combine(_folder.FullName, Pack), next = place + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        File.Copy(Path.Combine(TestServer.Content, Pack), next);
        using (var pack = ZipFile.Open(next, ZipArchiveMode.Update))
        {
            Change(pack, "HotUpdateVersion", _ => $"version:{number},0,0");
            Change(pack, "Data/DataPurchaseConfig", line => line.Split('@') is [var id, var type, var count, _] && id != "ID" ? $"{id}@{type}@{count}@{price}" : line);
        }

        File.Move(next, place, overwrite: true);
    }

    private static void Change(ZipArchive pack, string table, Func<string, string> line)
    {
        using var file = pack.GetEntry($"Bundles/Text/{table}.assetbundle")!.Open();
        using var reader = new StreamReader(file);
        string text = string.Join('\n', reader.ReadToEnd().TrimEnd().Split('\n').Select(line));
        file.SetLength(0);
        file.Write(Encoding.UTF8.GetBytes(text));
    }
}
