/*
 * Sets up a client with a large guild war and measures its frames. Run fills the static game state
 * first, then hands one war message to three packages, and only then builds the stage and
 * refreshes the armies on it. Roads and Place define the grid for both sides: the message's
 * marches run along the same roads that the stage lays out.
 */
using Client.Assets;
using Client.Config;
using Client.Features;
using Client.Game;
using Client.Ui;
using Engine;
using Protocol;

namespace Benchmark;

/// <summary>What a client has to do for a war's map, drawing aside.</summary>
internal static class MapPart
{
    private const int Columns = 6, Rows = 10, Gap = 160;
    private const int Armies = 200;
    private const int Own = 7, Enemy = 9;

    public static bool Run()
    {
        // These paths are relative, so the working directory has to be the one that holds
        // artifacts and content.
        Files.Source = new FolderFiles("artifacts/content", "content", "content/ui");
        InterfaceWords.Register();
        Log.Write = static (_, _) => { };
        // Throws a fault on, so that a failing frame can't pass as a fast one.
        var loop = new Loop { Failed = static fault => throw fault };
        Screen.Canvas = new NoCanvas();
        NLoadResource.Source = new TextFolder("artifacts/content");
        // Loading runs on the thread pool, so its continuations don't wait for this thread, which
        // is blocked until the tables are there.
        Task.Run(static () => NLoadResource.LoadAsync(static _ => { })).Wait();
        // The clock lies within the marches of War: 1,000,000 seconds are 1,000,000,000 ms, 10
        // seconds after their start and 100 before their end.
        NGlobal.MGame = new() { playerInfo = new() { UserId = 1001, GuildId = Own }, ZoneID = 1, syncHeart = new() { CurrentTime = 1_000_000 } };
        NGlobal.MGame.GuildPackage.MyGuildInfo = new() { Id = Own };

        var war = War();
        NGlobal.MGame.FightGuildPackage.SetData(war);
        NGlobal.MGame.FightPlayerPackage.SetData(war);
        NGlobal.MGame.BattlePointPackage.SetData(war);
        Stage().RefreshAllBusInfo(null);

        return FrameTimes.Measure(loop, $"A map of {Columns * Rows} forts and {Armies} marching armies");
    }

    private static NGuildFightFortRoot Stage()
    {
        var stage = Templates.Create("Frame/Interface")!;
        var panel = new Node("panel", stage.Child("middle")).Add(new Panel());
        Node Part(string name) => new(name, panel.Node);
        var (roads, forts, buses) = (Part("roadList"), Part("fortList"), Part("busList"));
        foreach (var (from, to) in Roads())
        {
            var road = new Node($"Road-{from}-{to}", roads);
            // A road sits midway between its forts: forts 1 and 2 at x = 0 and 160 put it at 80.
            road.LocalPosition = (Place(from) + Place(to)) * 0.5f;
            var strip = new Node("strip", road);
            strip.Add(new Picture());
            road.Add(new NUIFortRoad { strip = strip.Add(new NUIRenderLine()) });
        }

        for (int id = 1; id <= Columns * Rows; id++)
        {
            var fort = Templates.Create("UI/GuildFight/GuildFort")!;
            (fort.Name, fort.LocalPosition) = ($"{id}", default);
            fort.SetParent(forts, keepWorld: false);
            fort.LocalPosition = Place(id);
        }

        // Comes after the loops, so the lists it gets already hold their roads and forts.
        var map = panel.Node.Add(new NGuildFightFortRoot
        {
            fortList = forts, roadList = roads, busList = buses, topLeftAnchor = Part("topLeft"), bottomRightAnchor = Part("bottomRight"),
        });
        var lights = Part("lights").Add(new GuildBusLight());
        Part("mist").Add(new Picture { Texture = Texture.White }).Node.Add(new NUIRenderWarMist { lights = lights });
        return map;
    }

    /// <summary>
    /// Numbers start at 1 and run row by row: fort 8 is in the second column and second row, at
    /// (160, 160).
    /// </summary>
    private static Double3 Place(int fort) => new((fort - 1) % Columns * Gap, (fort - 1) / Columns * Gap, 0);

    /// <summary>
    /// Joins each fort to its right and next-row neighbours, so a road is given once, lower number
    /// first. Fort 6 ends its row, so its 0 is dropped and only 12 remains; fort 60 gives none.
    /// That makes 50 + 54 = 104 roads.
    /// </summary>
    private static IEnumerable<(int From, int To)> Roads() =>
        from id in Enumerable.Range(1, Columns * Rows)
        from next in new[] { id % Columns == 0 ? 0 : id + 1, id + Columns }
        where next is > 0 and <= Columns * Rows
        select (id, next);

    /// <summary>Half of the forts and armies are the player's guild's; all march for the whole time.</summary>
    private static GuildBattleEnterGameResponse War()
    {
        var roads = Roads().ToArray();
        // Army 0 is user 1001, the player that Run sets up. With 200 armies on 104 roads, armies
        // 104 to 199 share the roads of 0 to 95.
        return new()
        {
            EnemyGuildId = Enemy, EnemyZoneId = 2, BornPoint = 1, EnemyBornPoint = Columns * Rows, SelfState = 2,
            AllPointInfo = new()
            {
                OnePointInfo =
                {
                    Enumerable.Range(1, Columns * Rows).Select(static id => new GuildBattleOnePointInfo
                    {
                        PointId = id, State = 2, OccupyGuildId = id % 2 == 0 ? Own : Enemy, OccupyZoneId = 1 + (id + 1) % 2,
                    }),
                },
            },
            AllPlayerPositionInfo = new()
            {
                OnePlayerPosition =
                {
                    Enumerable.Range(0, Armies).Select(i => new GuildBattlePlayerPosition
                    {
                        UserInfo = new() { UserId = 1001 + i, ZoneId = 1 + i % 2, GuildId = i % 2 == 0 ? Own : Enemy },
                        State = 2,
                        MoveInfo = new()
                        {
                            FromPointId = roads[i % roads.Length].From, EndPointId = roads[i % roads.Length].To,
                            StartTimeStamp = 999_990_000, EndTimeStamp = 1_000_100_000,
                        },
                    }),
                },
            },
        };
    }
}
