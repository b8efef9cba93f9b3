/*
 * Tests the game mode played on cell maps, from its tables to its scene. The lighter tests load
 * tables with GameData.Load and call packages or a single panel directly; the others start a
 * HomeServer, which answers the client's requests. Enter is the common way to a map on screen: it
 * logs in, requests the map, fills the package from the reply and builds the scene. State passes
 * between client, scene and test through the static NGlobal, so a test that sets something there
 * by hand has to mind what it leaves behind.
 */
using System.Numerics;
using Client.Tests.Net;

namespace Client.Tests;

public sealed class RemainsTests
{
    [Theory, InlineData(10101), InlineData(10102), InlineData(10103)]
    public void Every_map_can_be_crossed(int level)
    {
        GameData.Load();
        var map = NGlobal.NDataRemainsLevelList.GetRemainsLevelInfoById(level)!;
        // Move type 0 counts as walkable here. The set holds cell indexes, the same numbers the
        // search below steps through.
        var open = NGlobal.DataRemainsTerrainList.GetDataByMapId(level)!
            .Where(cell => NGlobal.DataRemainsTerrainInfoList.GetRemainsTerrainInfoMoveType(cell.ID) == 0).Select(cell => cell.index).ToHashSet();
        var things = NGlobal.DataRemainsElementList.GetDataByMapId(level);
        // A placed thing without an entry in the info list fails here, even if the way to the end
        // is free.
        Assert.All(things, thing => Assert.NotNull(NGlobal.DataRemainsElementInfoList[thing.ID]));

        // Holds the reached cells and also serves as the visited mark, so each open cell is
        // expanded once and the loop ends although neighbours are queued unchecked.
        var known = new HashSet<int>();
        var ahead = new Queue<int>([Place(InteractionType.StartPoint)]);
        while (ahead.TryDequeue(out int cell))
        {
            // Filtering happens on leaving the queue: numbers above or below the map are queued
            // too and drop out because they are not in open. A blocked cell fails the first test
            // and so never gets into known.
            if (!open.Contains(cell) || !known.Add(cell))
                continue;

            // Cells are numbered row by row from 1, so the neighbours in the next and previous row
            // are one map width away.
            ahead.Enqueue(cell + map.MapWidth);
            ahead.Enqueue(cell - map.MapWidth);
            // The last cell of a row is a multiple of the width and has no right neighbour. With a
            // width of 6, cell 6 gives 0, and 7 already belongs to the next row.
            if (cell % map.MapWidth != 0)
                ahead.Enqueue(cell + 1);
            // The first cell of a row leaves the remainder 1 and has no left neighbour: with a
            // width of 6, cell 7 must not lead back to 6.
            if (cell % map.MapWidth != 1)
                ahead.Enqueue(cell - 1);
        }

        Assert.Contains(Place(InteractionType.EndPoint), known);

        // Single throws unless exactly one thing of the kind stands on the map, so a missing or
        // doubled start or end fails the test as well.
        int Place(InteractionType kind) => things.Single(thing => thing.itemType == (int)kind).index;
    }

    [Fact]
    public void Entering_a_map_takes_over_what_was_done_there()
    {
        GameData.Load();
        var map = new EnterRemainsMapResponse
        {
            AlreadyIndexsAndThing =
            {
                new AlreadyIndexsAndThing { IndexId = 0, ThingId = 1 },
                new AlreadyIndexsAndThing { IndexId = 14, ThingId = 70 },
                new AlreadyIndexsAndThing { IndexId = 8, ThingId = 20 },
            },
            MapEnergy = 12,
            Index = 9,
        };
        // The package begins with leftovers of an earlier visit. The weapon must be gone
        // afterwards, while Add_Fight still counts.
        var state = new NDataRemainsPackage { WeaponId = 30, Add_Fight = 50 };
        state.InitRemainsData(Wire.Encode(map), "12;x;;34", 80, 333, 10101);

        // Parts of the list that are empty or not a number are skipped: of "12;x;;34" only 12 and
        // 34 remain.
        Assert.Equal([12, 34], state.PlayerIds);
        // The 499 agrees with 333 raised by the 50 percent of Add_Fight, which is 499.5, with the
        // fraction cut off.
        Assert.Equal((12, 0, 499), (state.Fight_MyActorId, state.WeaponId, state.Fight_MyFightNum));
        // Thing 70 makes cell 14 explored, while thing 20 on cell 8 is only remembered as an
        // event. The entry with index 0 turns up in neither list.
        Assert.Equal([14], state.GetExploredIndex());
        Assert.Equal([8, 14], state.AlreadyEventIndexs.Keys.Order());
    }

    [Fact]
    public void Only_what_was_done_on_a_cell_is_remembered()
    {
        const int Court = 10101, Herbs = 8, PickHerbs = 20, Foe = 40, Fight = 41;
        using var home = new HomeServer(startLevel: 11);
        GameData.Load();
        home.LogIn();
        home.Load();
        home.Do(done => NRequest.RequestRemainsMap(Court, new() { PlayerCardIds = "1;", TeamId = (int)PlayerTeamIndex.PlayerTeam_Remian_Map_1 }, _ => done()));
        // Each cell borders on the one before, a row (6) or a single step away. The walk ends on
        // 34, directly beside the foe on 40.
        foreach (int cell in (int[])[9, 15, 21, 27, 28, 34])
            home.Do(done => NRequest.RequestRemainsMove(cell, Court, _ => done()));
        home.Do(done => NRequest.RequestAlternately(Foe, Fight, Court, _ => done()));
        // Cell 9 is next to the herbs on 8.
        home.Do(done => NRequest.RequestRemainsMove(9, Court, _ => done()));
        home.Do(done => NRequest.RequestAlternately(Herbs, PickHerbs, Court, _ => done()));

        // Single also proves that neither the moves nor the fight on cell 40 left an entry behind.
        var known = Assert.Single(NGlobal.MGame.RemainsPackage.AlreadyEventIndexs);
        Assert.Equal((Herbs, PickHerbs), (known.Key, known.Value.ThingId));
    }

    [Fact]
    public void What_a_search_finds_isnt_put_where_somebody_taps_meanwhile()
    {
        const int Herbs = 8, Hut = 14;
        using var home = new HomeServer(startLevel: 11);
        GameData.Load();
        using var scripts = new GameScripts(home);
        var scene = Enter(home);
        var map = NGlobal.MRemainsTerrain!;
        foreach (int cell in (int[])[9, 15])
        {
            // The hero counts as arrived while still on the way: the player may leave.
            Tap(cell);
            Assert.Equal(cell, NGlobal.MGame.RemainsPackage.Beginindex);
            home.Line.Pass(0.8);
        }

        Tap(Hut);
        home.Line.Pass(0.8);
        // The first choice starts the search; the slider becoming active shows that it is running,
        // and only then does the second tap below count as one made meanwhile.
        scene.GetBelow<UILuaRemainsInteractionPanel>()!.choices[0].Click.Run();
        home.Line.Until(() => scene.GetBelow<UILuaRemainsPanel>()!.exploreSlider.ActiveSelf);

        int before = map.GetRemainsTerrainDataByIndex(Herbs)!.ElementId;
        Tap(Herbs);
        home.Line.Pass(1);
        Assert.Equal(before, map.GetRemainsTerrainDataByIndex(Herbs)!.ElementId);
        // Without this the comparison above could also pass on a cell that was empty all along.
        Assert.NotEqual(0, before);

        void Tap(int cell)
        {
            // A cell's position is relative to the terrain's parent, so it goes through world
            // space to the pixel that the camera shows it at.
            var place = Camera.Main!.WorldToScreen(map.m_terrainParent.ToWorld(map.GetTerrainPosition(cell)));
            Touches.Press(0, new((float)place.X, (float)place.Y));
            Touches.Release(0);
            // The touch needs a moment to be handled. Checked at once, the wait below could end
            // before a request has even begun.
            home.Line.Pass(0.1);
            home.Line.Until(() => !NViewContainerBase.Instance!.IsWaitting());
        }
    }

    [Fact]
    public void The_back_key_ends_a_fight_as_its_button_does()
    {
        const int Start = 9, Elsewhere = 15;
        using var home = new HomeServer(startLevel: 11);
        GameData.Load();
        using var scripts = new GameScripts(home);
        var scene = Enter(home);
        var (map, state) = (NGlobal.MRemainsTerrain!, NGlobal.MGame.RemainsPackage);
        // The hero is put on another cell than the one in Beginindex, so that standing on Start at
        // the end can only come from leaving the lost fight.
        map.m_actorParent.LocalPosition = map.GetTerrainPosition(Elsewhere);
        (state.Beginindex, state.Fight_IsMyWin) = (Start, false);
        Views.Over("UILuaRemainsFightPanel");
        home.Line.Pass(0.5);

        // First to the end of the fight, then back to the map.
        var panel = scene.GetBelow<UILuaRemainsFightPanel>()!;
        panel.KeyBack();
        // The first press must leave the panel open; only the second closes it.
        Assert.True(panel.Node.ActiveSelf);
        panel.KeyBack();
        home.Line.Pass(0.5);
        Assert.False(panel.Node.ActiveSelf);
        Assert.Equal(map.GetTerrainPosition(Start), (Vector3)map.m_actorParent.LocalPosition);
    }

    [Fact]
    public void The_view_begins_to_move_without_a_leap_and_never_leaves_the_map()
    {
        using var home = new HomeServer(startLevel: 11);
        GameData.Load();
        using var scripts = new GameScripts(home);
        Enter(home);
        var map = NGlobal.MRemainsTerrain!;
        var before = map.m_mainCameraParent.Position;
        Touches.Press(0, new(320, 480));
        Drag(new(321, 480));
        // A finger moved by one pixel has to move the view, but by no more than 0.1. A larger step
        // would be the leap.
        Assert.InRange((map.m_mainCameraParent.Position - before).Length, 0.001, 0.1);

        foreach (int way in (int[])[1, -1])
        {
            // The targets lie thousands of pixels outside the screen, (9320, 9480) and then
            // (-8680, -8520), to push the view against both ends of the map.
            Drag(new(320 + way * 9000, 480 + way * 9000));
            // At least one cell must still be seen within the 640 pixels of width and between the
            // heights 200 and 960. Numbers without a cell give null and are passed over.
            Assert.Contains(Enumerable.Range(1, 48), cell => map.GetRemainsTerrainDataByIndex(cell) is { } tile
                && Camera.Main!.WorldToScreen(tile.Terrain!.Position) is { X: > 0 and < 640, Y: > 200 and < 960 });
        }

        void Drag(Vector2 to)
        {
            // Moves finger 0, which was pressed before the first call and is never released, so
            // all drags belong to one gesture.
            Touches.Move(0, to);
            home.Line.Pass(0.2);
        }
    }

    [Fact]
    public void New_energy_lights_up_the_way_again()
    {
        using var home = new HomeServer(startLevel: 11);
        GameData.Load();
        using var scripts = new GameScripts(home);
        Enter(home);
        var map = NGlobal.MRemainsTerrain!;
        // Takes the highlight away first, so that the light seen at the end can only come from the
        // new energy.
        map.SetTerrainNormalMaterail();
        map.SetEnergy(0);
        Assert.False(IsLit());
        map.SetEnergy(30);
        Assert.True(IsLit());

        // Compares the shader of the first material on cell 9, which stands for the whole map
        // here.
        bool IsLit() => map.GetRemainsTerrainDataByIndex(9)!.TerrainMeshRenderer[0].SharedMaterials[0].Shader == map.m_mapHightLightShader;
    }

    [Fact]
    public void Whoever_was_chosen_for_a_map_is_left_out_at_a_tap()
    {
        using var home = new HomeServer(startLevel: 20);
        var panel = Open<UILuaRemainsSelectActorExplore>(home, "UI/Lobby/Lua/UILuaRemainsSelectActorExplore");

        panel.heroes[0].Node.Send("OnClick");
        Assert.True(panel.places[0].Node.ActiveSelf);
        panel.places[0].Node.Send("OnClick");
        Assert.False(panel.places[0].Node.ActiveSelf);
    }

    [Fact]
    public void A_trader_can_be_offered_all_that_he_takes()
    {
        using var home = new HomeServer(startLevel: 20);
        var panel = Open<UILuaRemainsNPCDeal>(home, "UI/Remains/UILuaRemainsNPCDeal");

        // Counts stacks, not pieces. An item missing from the table gives null, and null > 0 is
        // false, so it is left out.
        int taken = NGlobal.MGame.StuffInfoPackage.GetStuffInfos().Count(static stack => NGlobal.SysItemInfoList[stack.ItemId]?.NPC_Buy > 0);
        Assert.Equal(taken, panel.own.Count(static slot => slot.Node.ActiveSelf));
        Assert.True(panel.soldOut.ActiveSelf);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_trader_gets_more_than_he_asks_for_only_after_a_question(int offered, bool asks)
    {
        // The trader sells one of this item, and the player pays with the item numbered one
        // higher.
        const int drink = 230002;
        using var line = new Line();
        GameData.Load();
        // Nine pieces are enough for both cases, so the number of taps alone decides what is
        // offered.
        NGlobal.MGame.StuffInfoPackage.SetData(new List<StuffInfo> { new() { Id = 1, ItemId = drink + 1, Count = 9 } });
        NGlobal.MRemainsTerrain = new() { NpcShopRewards = [new() { Id = drink, Count = 1 }] };
        var panel = Templates.Create("UI/Remains/UILuaRemainsNPCDeal", line.Container.Node)!.Get<UILuaRemainsNPCDeal>()!;
        panel.OpenPanel(null);
        line.Pass(0.1);

        panel.goods[0].Node.Send("OnClick");
        // Each tap on the slot offers one more piece.
        for (int i = 0; i < offered; i++)
            panel.own[0].Node.Send("OnClick");
        panel.Deal();
        // Cleared before the check, because a failing assertion would otherwise leave the static
        // terrain behind for later tests.
        NGlobal.MRemainsTerrain = null;
        // Exactly one of the two must hold: with two pieces a question is open and nothing has
        // been sent, with one the deal is already waiting for its answer.
        Assert.Equal((asks, !asks), (line.Container.IsMessageOpen(), line.Container.IsWaitting()));
    }

    [Fact]
    public void What_stands_on_a_cell_can_be_tapped_above_it()
    {
        _ = new Stage();
        var cell = new RemainsTerrainItem { Terrain = new("cell") };
        // No model is passed, so whatever the ray hits was put there by SetElement itself.
        cell.SetElement((int)InteractionType.Businessman, 20800001, element: null);
        Assert.Same(cell.Terrain, TappedAtHead());
        cell.DeleteElement();
        Assert.Null(TappedAtHead());

        // The ray runs level at height 0.8 from in front of the cell, so it passes over bare
        // ground and meets only what stands there.
        static Node? TappedAtHead() => Physics.Ray(new(new(0, 0.8f, -5), Vector3.UnitZ));
    }

    [Fact]
    public void The_tables_speak_in_the_numbers_of_pictures_and_kinds()
    {
        Assert.Equal(101003, NDataRemainsTerrainList.GetTerrainId("cub_grass_3", 1));
        // The kind goes into the hundred thousands and the picture into the last digits: 20000000
        // + 6 * 100000 + 12 = 20600012.
        Assert.Equal(20600012, NDataRemainsElementList.GetElementId(12, 6));

        var maps = GameData.Table<NDataRemainsTerrainList>("""
            ID@INDEX@LEVEL_ID@TERRAIN_TYPE@TERRAIN_NAME@IS_SELECT
            1@1@10102@1@a_1@1
            2@1@10201@1@a_1@True
            3@1@20101@1@a_1@0
            4@1@10101@1@a_1@0
            5@1@7@1@a_1@0
            """);
        // The zone is the first digit of the level id and the order follows the ids: 7, 10101,
        // 10102, 10201, 20101 give 7, 1, 2 without repeats.
        Assert.Equal([7, 1, 2], maps.GetAllZoonValue());
        // The chapter is the pair of digits after the zone: 10102 gives 1 and 10201 gives 2. The
        // short id 7 has none and counts as 0.
        Assert.Equal([1, 2], maps.GetAllChapterValue(1));
        Assert.Equal([0], maps.GetAllChapterValue(7));
        // Sorted by id, although 10102 comes first in the table.
        Assert.Equal([10101, 10102], maps.GetChapterListByChapterValue(1, 1));
        // All rows but those of level 10201, in table order and numbered anew from 3 + 1. The flag
        // is written out as True or False, however the table spelled it.
        Assert.Equal("4@1@10102@1@a_1@True\n5@1@20101@1@a_1@False\n6@1@10101@1@a_1@False\n7@1@7@1@a_1@False\n", maps.GetOtherDataByLevelId(10201, 3));
    }

    /// <summary>Logs a player in, who opens this panel.</summary>
    private static T Open<T>(HomeServer home, string template) where T : NViewBase
    {
        GameData.Load();
        home.LogIn();
        home.Load();
        var panel = Templates.Create(template)!.Get<T>()!;
        panel.OpenPanel(null);
        return panel;
    }

    /// <summary>
    /// Enters map 10101 with a single hero and returns the root of its scene. Callers load the
    /// tables and start the scripts before this.
    /// </summary>
    private static Node Enter(HomeServer home)
    {
        const int Court = 10101;
        home.LogIn();
        home.Load();
        home.Do(done => NRequest.RequestRemainsMap(Court, new() { PlayerCardIds = "1;", TeamId = (int)PlayerTeamIndex.PlayerTeam_Remian_Map_1 }, entered =>
        {
            // InitRemainsData reads the encoded message, so the reply is encoded again. This
            // happens before done, so the package is filled by the time the scene is built.
            NGlobal.MGame.RemainsPackage.InitRemainsData(Wire.Encode(entered), "110001;", 0, 300, Court);
            done();
        }));
        var scene = Templates.Create("Scenes/SRemains")!;
        // Gives the scene four seconds to start before a test touches it.
        home.Line.Pass(4);
        return scene;
    }
}
