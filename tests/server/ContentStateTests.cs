/*
 * Starts servers over a changing content pack and checks that players keep what is theirs. Build
 * puts a new pack in place, made from the shared test pack with another version, price or missing
 * rows. Start then runs a server over the same data folder, so players saved by one server are
 * found by the next. A clock made once per test carries time across the restarts, and _log gathers
 * the lines of all servers in a test.
 */
using System.IO.Compression;
using System.Text;

namespace Server.Tests;

public sealed class ContentStateTests : IDisposable
{
    private const string Pack = "Bundles/content.zip";
    private const int Level = 300101;

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("server-test");

    private readonly List<string> _log = [];

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void A_server_keeps_the_content_that_it_began_with_and_sends_games_with_another_one_to_fetch_its_own_once_their_battle_is_over()
    {
        var clock = new Clock();
        // Kept outside the blocks, because the game goes on with the same login and version after
        // the restart.
        MessageHeaderInfo game;
        Build(number: 11, price: 3);
        using (var server = Start(clock, out var place))
        {
            using var player = new TestClient(place.Lobby, clock);
            var login = player.Ask(Rpcs.GuestLogin, new() { Uuid = "ann" });
            player.Identity = game = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token, HotUpdateVersion = 11 };

            // Replaces the pack under the running server. Price and version must still be the old
            // ones, 3 and 11, for the players and for the downloads alike.
            Build(number: 12, price: 5);
            Assert.Equal(3, PriceOfSkillPoints(player));
            using var web = new HttpClient();
            Assert.Equal("version:11,0,0", web.GetStringAsync(place.Web + "/res/1/Android/Text/HotUpdateVersion.assetbundle").Result);
            // This battle begins on the first server and is ended on the second.
            player.Ask(Rpcs.LevelStart, new() { LevelId = Level });
        }

        using (var server = Start(clock, out var place))
        {
            using var player = new TestClient(place.Lobby, clock) { Identity = game };
            clock.Pass(TimeSpan.FromSeconds(30));
            // The game still has version 11, but may bring its battle to an end and be paid. The
            // next request is refused until it has fetched the new content.
            Assert.True(player.Ask(Rpcs.LevelEnd, new() { LevelId = Level, LevelClear = true, TotalCount = 3 }).PlayerInfo.Gold > 0);
            Assert.Equal(ErrorCode.UPDATE_HOT_UPDATE_RESOURCE, player.Refusal(Rpcs.BuySkillPoint, new()));

            // The test counts on the client sending this very object, so that its next request
            // carries version 12.
            game.HotUpdateVersion = 12;
            Assert.Equal(5, PriceOfSkillPoints(player));
        }
    }

    [Fact]
    public void What_the_tables_lose_waits_for_its_player_and_comes_back_with_them()
    {
        // The second pack lacks the rows of all these but otherHero and stone, which stay so that
        // the player has something the change must not touch.
        const int talent = 890000, beast = 180001, drink = 230003, rune = 242101, hero = 110005, otherHero = 110006, stone = 220006, look = 1100011, letter = 1, ancient = 111;
        (string Table, int Row)[] lacking =
        [
            ("Data/DataLevel", Level), ("Data/DataItem", drink), ("Data/DataItem", rune), ("Data/DataActor", hero), ("NHeroInfos", look),
            ("Data/DataTalent", talent), ("Data/DataShenShou", beast), ("Data/DataStaticMail", letter), ("Data/DataAncientLevel", ancient), ("Data/DataRank", 20),
        ];
        var clock = new Clock();
        Build(number: 11, price: 3);
        string[] before, left;
        using (var server = Start(clock, out var place))
        {
            using var ann = LogIn(place, clock, "ann");
            using var bob = LogIn(place, clock, "bob");
            server.Look(world =>
            {
                var player = world.Players.Find("ann")!;
                // The belongings are put straight into the saved player, as earning them by play
                // would take long. Hero 5 is of the kind that will be missing, and wears the
                // missing look on none of his own: that one goes to the first hero.
                player.Heroes.Add(new() { Id = 5, Kind = hero });
                player.Heroes[0].Skin = look;
                player.Heroes[0].Runes.Add(new() { Line = 20, Place = 1, Item = rune });
                player.Skins.Add(look);
                player.Beasts.Add(new() { Kind = beast });
                player.Talents[talent] = new() { Points = 1 };
                player.Items[stone] = 99;
                player.Dungeon.Won.Add(ancient);
                // The defending team consists of hero 5 alone, so others who meet the player come
                // upon a hero whose kind has no row.
                player.Teams[(int)PlayerTeamIndex.PlayerTeam_Pvp_Defend] = new("5;");
                (player.Name, player.Level) = ("Ann", 20);
                world.Players.Save(player);
            });
            before = Belongings(ann);
        }

        Build(number: 12, price: 3, lacking);
        using (var server = Start(clock, out var place))
        {
            // Others meet the player before she comes.
            using var bob = LogIn(place, clock, "bob");
            // Loads the player for somebody else's ranking first, which must neither fail nor lose
            // what is set aside for her.
            Assert.Contains(bob.Ask(Rpcs.Ranking, new() { Type = 2 }).Competitors, static one => one.UserName == "Ann");
            using var ann = LogIn(place, clock, "ann");
            left = Belongings(ann);
            // Ten of the earlier lines are gone or read differently without the missing rows.
            Assert.Equal(10, before.Except(left).Count());
            // A new hero arrives while hero 5 is set aside. He must not get the number 5, or two
            // heroes would share it once the old one is back; the last assertion checks that.
            ann.Ask(Rpcs.CallCard, new() { Id = otherHero });
        }

        // Ten rows are missing and nine lines are expected, so meeting the same row again must not
        // add a line.
        Assert.Equal(lacking.Length - 1, _log.Count(static line => line.Contains("has no row")));
        Build(number: 13, price: 3);
        using (var server = Start(clock, out var place))
        {
            using var ann = LogIn(place, clock, "ann");
            // Before without left is what had disappeared, and none of it may be missing now.
            // Things that were there all along aren't compared.
            Assert.Empty(before.Except(left).Except(Belongings(ann)));
            Assert.Distinct(ann.Ask(Rpcs.CommonUserData, new()).CardInfos.OwnedCardInfoBefore.Select(static card => card.Id));
        }
    }

    private static TestClient LogIn(ServerAddresses place, Clock clock, string guest)
    {
        var player = new TestClient(place.Lobby, clock);
        var login = player.Ask(Rpcs.GuestLogin, new() { Uuid = guest });
        player.Identity = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
        return player;
    }

    /// <summary>
    /// Writes each belonging as a line of text, so that two states can be compared as sets. A
    /// changed count or look makes a different line.
    /// </summary>
    private static string[] Belongings(TestClient player)
    {
        var all = player.Ask(Rpcs.CommonUserData, new());
        return
        [
            .. all.StuffInfos.OwnedStuffInfo.Select(static stack => $"{stack.Count} of {stack.ItemId}"),
            .. all.CardInfos.OwnedCardInfoBefore.Select(static card => $"hero {card.ActorId} in {card.SkinId}"),
            .. all.LevelInfos.MapData.Select(static level => $"{level}"),
            .. all.SyncPlayerRuneMsg.SyncPlayerRuneMsg.Select(static rune => $"{rune}"),
            .. all.TalentInfo.TalentInfo.Info.Where(static talent => talent.Rank > 0).Select(static talent => $"{talent}"),
            .. all.AncientStatus.Select(static level => $"{level}"),
            .. player.Ask(Rpcs.ShenShouInfo, new()).OwnedShenShouInfo.Select(static beast => $"{beast}"),
            .. player.Ask(Rpcs.ShowMail, new()).StaticMailContent.Select(static letter => $"{letter}"),
        ];
    }

    /// <summary>
    /// Buys twice and compares the balance after each, so the result is the price of the second
    /// purchase. Build gives all rows the same price, so it doesn't matter which purchase is
    /// measured.
    /// </summary>
    private static int PriceOfSkillPoints(TestClient player)
    {
        int before = player.Ask(Rpcs.BuySkillPoint, new()).PlayerInfo.Rmb;
        return before - player.Ask(Rpcs.BuySkillPoint, new()).PlayerInfo.Rmb;
    }

    /// <summary>
    /// The caller disposes the server, which must happen before the next one starts on the same
    /// players.
    /// </summary>
    private GameServer Start(Clock clock, out ServerAddresses place)
    {
        var server = new GameServer(new()
        {
            DataFolder = Path.Combine(_folder.FullName, "players"), ContentFolder = _folder.FullName, StartLevel = 10, Clock = clock, Log = _log.Add,
        });
        place = server.Start();
        return server;
    }

    /// <summary>Puts another state in the last one's place, as the content's build does.</summary>
    private void Build(int number, int price, params (string Table, int Row)[] lacking)
    {
        // The new pack is made beside the old one and moved over it at the end, so there is never
        // a half-written pack in its place.
        string place = Path.Combine(_folder.FullName, Pack), next = place + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        // Starts from the shared pack each time and not from the last build, so rows missing in
        // one build are back in the next.
        File.Copy(Path.Combine(TestServer.Content, Pack), next);
        using (var pack = ZipFile.Open(next, ZipArchiveMode.Update))
        {
            Change(pack, "HotUpdateVersion", _ => $"version:{number},0,0");
            // With a price of 3, "7@1@2@50" becomes "7@1@2@3". The heading and lines without
            // exactly four fields stay as they are.
            Change(pack, "Data/DataPurchaseConfig", line => line.Split('@') is [var id, var type, var count, _] && id != "ID" ? $"{id}@{type}@{count}@{price}" : line);
            // A missing row leaves an empty line. The @ belongs to the comparison, so that row 1
            // doesn't also remove row 10.
            foreach (var (table, row) in lacking)
                Change(pack, table, line => line.StartsWith($"{row}@", StringComparison.Ordinal) ? "" : line);
        }

        // The archive has to be closed by now, since its changes are written on closing.
        File.Move(next, place, overwrite: true);
    }

    /// <summary>
    /// Passes each line of a table through the function and writes the result back into the same
    /// entry. A table that isn't in the pack makes the test fail here.
    /// </summary>
    private static void Change(ZipArchive pack, string table, Func<string, string> line)
    {
        using var file = pack.GetEntry($"Bundles/Text/{table}.assetbundle")!.Open();
        using var reader = new StreamReader(file);
        string text = string.Join('\n', reader.ReadToEnd().TrimEnd().Split('\n').Select(line));
        // Empties the entry first, or the end of the old text would remain behind a shorter new
        // one.
        file.SetLength(0);
        file.Write(Encoding.UTF8.GetBytes(text));
    }
}
