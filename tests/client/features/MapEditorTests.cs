/*
 * Works the map editor on tables in a temporary folder: tests click cells, paint them, type a map
 * number to export, and then read the files and the lists in NGlobal. The folder and its head-only
 * tables must be there before the constructor opens map 10109. TableFolder is static, so Dispose
 * resets it before the folder is deleted.
 */
namespace Client.Tests;

/// <summary>A designer draws a small map beside one that is there, and exports it.</summary>
public sealed class MapEditorTests : IDisposable
{
    private const int Grass = (int)TerrainType.Grass, Water = (int)TerrainType.Water, Enemy = (int)InteractionType.Enemy;

    /// <summary>
    /// Column names and two notes make three lines. An export has to keep them, and a table of just
    /// three lines has no rows.
    /// </summary>
    private const string GroundHead = "ID@INDEX@LEVEL_ID@TERRAIN_TYPE@TERRAIN_NAME@IS_SELECT\nA note.\nAnother.\n";

    private readonly string _folder = Directory.CreateTempSubdirectory("maps").FullName;
    private readonly Stage _stage = new();
    private readonly CreatMapRect _editor;

    public MapEditorTests()
    {
        GameData.Load();
        // These two rows of map 20101 exist only in memory, not in the file, so finding them there
        // after an export shows that the whole list is written.
        NGlobal.DataRemainsTerrainList = GameData.Table<NDataRemainsTerrainList>("""
            ID@INDEX@LEVEL_ID@TERRAIN_TYPE@TERRAIN_NAME@IS_SELECT
            1@1@20101@1@cub_grass_2@0
            2@2@20101@6@cub_highland_1@0
            """);
        NGlobal.DataRemainsElementList = new();
        CreatMapRect.TableFolder = _folder;
        Directory.CreateDirectory(Path.Combine(_folder, "Text/Data"));
        File.WriteAllText(Tables[0], GroundHead);
        File.WriteAllText(Tables[1], "ID@INDEX@LEVEL_ID@ITEM_TYPE@ELEMENT_NAME@ELEMENT_ID@IS_SELECT\nA note.\nAnother.\n");
        _editor = Open("10109");
    }

    /// <summary>
    /// Index 0 is the ground table and index 1 the table of things.
    /// </summary>
    private string[] Tables => [Path.Combine(_folder, NConstValue.SysRemainsTerrainList), Path.Combine(_folder, NConstValue.SysRemainsElementList)];

    /// <summary>
    /// Looked up anew at each use and sorted by myIndex, so that cell number n is at n - 1.
    /// </summary>
    private SingleCubeEvent[] Cells => [.. _editor.Node.GetAllBelow<SingleCubeEvent>().OrderBy(cell => cell.myIndex)];

    public void Dispose()
    {
        CreatMapRect.TableFolder = "";
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_map_is_written_beside_the_others_and_can_be_opened_again()
    {
        Paint(Grass, "cub_grass_1", 1, 2, 3, 4, 6, 7, 8, 9);
        // Cell 1 was grass a moment ago; the later paint replaces it.
        Paint(Water, "Cub_water_0", 1, 5);
        _editor.ChangeLayer();
        Paint(Enemy, "cub_Monster_1", 9);
        // The number typed next becomes the eventId of the thing on cell 9.
        _editor.AskEventId(9);
        Enter(_editor.inputText, "4", _editor.EnterInput);
        Enter(_editor.inputText3, "10109", _editor.EnterInput3);
        Assert.EndsWith("MAP_SIZE 3,3", _editor.m_levelIdLabel.Text);

        var grounds = File.ReadAllLines(Tables[0]);
        Assert.Equal(GroundHead, string.Join('\n', [.. grounds[..3], ""]));
        // With three head lines, the row of cell n is at n + 2: cell 1 at 3, cell 5 at 7.
        Assert.Equal("1@1@10109@5@Cub_water_6@False", grounds[3]);
        Assert.Equal("5@5@10109@5@Cub_water_0@False", grounds[7]);
        // Nine new rows come first, so the old rows get ids 10 and 11 while their index within the
        // map stays 1 and 2.
        Assert.Equal(["10@1@20101@1@cub_grass_2@False", "11@2@20101@6@cub_highland_1@False"], grounds[12..14]);
        // If nothing is found, the default (0, 0) differs from the expected pair and the check
        // fails.
        Assert.Equal((4, Enemy), NGlobal.DataRemainsElementList.GetCubeDataByLevelId(10109, 9) is { } thing ? (int.Parse(thing.eventId), thing.itemType) : default);

        // Another number makes a copy; the map that was written before stays.
        Enter(_editor.inputText3, "10110", _editor.EnterInput3);
        Assert.Equal([10109, 10110, 20101], NGlobal.DataRemainsTerrainList.GetAllLevelID());

        // A thing without a number isn't in the game.
        Paint(Enemy, "cub_Monster_1", 8);
        // The one unnumbered thing on cell 8 is enough to leave 10111 out of the list of things.
        Enter(_editor.inputText3, "10111", _editor.EnterInput3);
        Assert.Equal([10109, 10110], NGlobal.DataRemainsElementList.GetAllLevelID().Order());
    }

    [Fact]
    public void A_typed_number_brings_the_size_that_its_map_has()
    {
        Assert.Equal(9, Cells.Length);
        // Open sets 3 by 3 here too, so the 48 cells come from the map number.
        Assert.Equal(48, Open("10101").CubeDataList.Count());
    }

    [Fact]
    public void The_keys_move_the_view_unless_a_field_is_written_in()
    {
        // W is pressed once and counts for both runs. While the field is selected the height stays
        // at 250; once a cell is selected instead, the same key raises the camera.
        Keys.Press(Key.W);
        Pointer.Selected = _editor.inputText3.Node;
        _stage.Run(0.1);
        double height = _editor.camera.Node.LocalPosition.Y;
        Pointer.Selected = Cells[0].Node;
        _stage.Run(0.1);
        Assert.True(height == 250 && _editor.camera.Node.LocalPosition.Y > height);
    }

    /// <summary>
    /// The last case is a well-formed number, but its map has 48 cells and not the nine that are
    /// open.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("1010101")]
    [InlineData("map")]
    [InlineData("10 10")]
    [InlineData("10101")]
    public void What_is_no_number_of_a_map_of_this_size_changes_nothing(string text)
    {
        Enter(_editor.inputText3, text, _editor.EnterInput3);
        Assert.Equal(10109, _editor.CurLeveId);
        Assert.All(Tables, static table => Assert.Equal(3, File.ReadAllLines(table).Length));
    }

    /// <summary>An editor whose new maps have nine cells.</summary>
    private CreatMapRect Open(string level)
    {
        var editor = Templates.Create("Scenes/SMapEditor")!.GetBelow<CreatMapRect>()!;
        (editor.m_width, editor.m_height) = (3, 3);
        _stage.Run(0.1);
        Enter(editor.inputText2, level, editor.EnterInput2);
        return editor;
    }

    private static void Enter(Input input, string text, Action confirm)
    {
        // Lifts the length limit, so that a text that is too long reaches the confirm handler
        // uncut.
        input.CharacterLimit = 0;
        input.Value = text;
        confirm();
    }

    private void Paint(int type, string picture, params int[] cells)
    {
        // Clicks only select cells, numbered from 1; the paint call afterwards covers the whole
        // selection.
        foreach (int cell in cells)
            Cells[cell - 1].Node.Send("OnClick");
        _editor.Paint(type, picture);
    }
}
