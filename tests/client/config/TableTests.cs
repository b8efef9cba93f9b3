/*
 * Pins down the text format of the tables: a header of column names, rows of cells parted by @,
 * and how cells become typed properties. Most tests feed short texts through Load or Read into a
 * small table whose Row has properties of many kinds; others use the game's own tables for the
 * cells those take apart themselves. Writing a table back, dropping the notes of data files and
 * tidying an exported spreadsheet are covered too.
 */
namespace Client.Tests.Config;

public partial class TableTests
{
    private sealed partial class Row : NDataElement
    {
        /// <summary>
        /// The default of 7 differs from that of int, so a test can tell a cell that was skipped
        /// from one read as 0.
        /// </summary>
        [Column] public int Count { get; init; } = 7;
        [Column] public FP Speed { get; init; }
        [Column] public bool Open { get; init; }
        [Column] public EMoveType Move { get; init; }
        [Column] public int[]? Ids { get; init; }
        /// <summary>
        /// The header says Exact, not Groups. Strict pieces make an empty one a fault, so "1,2;"
        /// fails here, while Ids drops its empty pieces.
        /// </summary>
        [Column("Exact", Pieces = Pieces.Strict)] public int[][]? Groups { get; init; }
        /// <summary>
        /// The split characters go from the outside in: "1,2|3,4;5,6" is two paths, the first with
        /// two points and the second with one. The comma within a point is left to the vector.
        /// </summary>
        [Column(Split = ";|")] public TSVector2[][]? Paths { get; init; }
        [Column] public Dictionary<string, string[]>? Parts { get; init; }
    }

    private sealed class Table : NData<Row>;

    private static Table Load(string text)
    {
        var table = new Table();
        table.Load(text);
        return table;
    }

    /// <summary>
    /// Builds a table of one row with ID 1 and fetches it by that ID, so a test needs to give no
    /// more than the column and the cell.
    /// </summary>
    private static Row Read(string column, string cell) => Load($"ID@{column}\n1@{cell}")[1]!;

    /// <summary>
    /// The second text starts with a byte order mark and has a blank line and an unnamed last
    /// column; the third has lone carriage returns, an unknown column and a cell too many. None of
    /// these may disturb the rows.
    /// </summary>
    [Theory]
    [InlineData("ID@Count\n5@1\n6@2\n")]
    [InlineData("\uFEFFID@Count@\r\n5@1@\r\n\r\n6@2@")]
    [InlineData("Count@Other@ID\r1@x@5\r2@y@6@more")]
    public void Lines_may_end_in_any_way_and_columns_stand_in_any_order(string text)
    {
        var table = Load(text);
        Assert.Equal([5, 6], table.ElementList.Select(row => row.ID));
        Assert.Equal([1, 2], table.ElementList.Select(row => row.Count));
    }

    [Fact]
    public void Cells_that_are_missing_or_empty_keep_the_default()
    {
        // Row 1 is cut short and row 2 has empty cells; both must leave the property untouched.
        Assert.Equal([7, 7], Load("ID@Count@Speed\n1\n2@@").ElementList.Select(row => row.Count));
        Assert.Null(Read("Ids", "").Ids);
        Assert.Empty(Load("ID@Count").ElementList);
        Assert.Empty(Load("").ElementList);
    }

    [Fact]
    public void Cells_are_read_as_the_type_of_their_property()
    {
        // Raw counts in parts of 65536 and drops the rest: 0.1 * 65536 = 6553.6 becomes 6553, and
        // -1.5 gives exactly -98304.
        Assert.Equal(6553, Read("Speed", "0.1").Speed.Raw);
        Assert.Equal(-98304, Read("Speed", "-1.5").Speed.Raw);
        Assert.True(Read("Open", "1").Open);
        // A bool is true for "1"; the word "true" is read as false without a fault.
        Assert.False(Read("Open", "true").Open);
        Assert.Equal(EMoveType.EMT_Stick, Read("Move", "EMT_Stick").Move);
        Assert.Equal(EMoveType.EMT_Stick, Read("Move", "3").Move);
        Assert.Equal([4, 5], Read("Ids", "4,,5,").Ids!);
        Assert.Equal([[1, 2], [3]], Read("Exact", "1,2;3").Groups!);
        Assert.Equal([2, 1], Read("Paths", "1,2|3,4;5,6").Paths!.Select(path => path.Length));
        Assert.Equal(["t2", "t3"], Read("Parts", "body:t1;face:t2,t3").Parts!["face"]);
    }

    [Theory]
    [InlineData("Count", "many", "\"many\" isn't a whole number")]
    [InlineData("Speed", "1,5", "\"1,5\" isn't a number")]
    [InlineData("Speed", "NaN", "isn't a number")]
    [InlineData("Move", "EMT_Fly", "\"EMT_Fly\" is no EMoveType")]
    [InlineData("Ids", "1,x", "\"x\" isn't a whole number")]
    [InlineData("Exact", "1,2;", "\"\" isn't a whole number")]
    [InlineData("Paths", "1", "needs 2 numbers")]
    [InlineData("Paths", "1,,2", "\"\" isn't a number")]
    [InlineData("Parts", "a:b;a:c", "\"a\" stands there twice")]
    public void A_broken_cell_fails_with_its_line_and_column(string column, string cell, string message)
    {
        var fault = Assert.Throws<FormatException>(() => Load($"ID@{column}\r\n1@\r\n\r\n2@{cell}"));
        Assert.StartsWith($"line 4, column \"{column}\": ", fault.Message);
        Assert.Contains(message, fault.Message);
    }

    [Fact]
    public void So_does_one_that_a_row_takes_apart_itself()
    {
        var item = Assert.Throws<FormatException>(() => GameData.Table<NSysItemInfoList>("ID@EQUIP_TO\n1@101"));
        Assert.Equal("line 2, column \"EQUIP_TO\": \"101\" needs 2 numbers", item.Message);
        var map = Assert.Throws<FormatException>(() => GameData.Table<NMapInfoList>("ID@BOSS_HP_RATIO_DROP\n1@10,x,5"));
        Assert.Equal("line 2, column \"BOSS_HP_RATIO_DROP\": \"x\" isn't a whole number", map.Message);
    }

    [Fact]
    public void A_reward_is_the_first_three_numbers_of_its_text()
    {
        // The fourth piece is ignored even though it is no number, and the semicolon at the end
        // adds no empty reward.
        Assert.Equal([(1, 1001, 5), (2, 0, 700)], NDataElement.ParseAward("1,1001,5,x;2,0,700;").Select(Parts));
        // Some tables take what is no number for 0.
        Assert.Equal([(1, 0, 5)], GameData.Table<NSysChapterAwardList>("ID@LEVEL_ID@AWARD\n1@300105@1,x,5").ElementList[0].awardItemList.Select(Parts));

        static (int, int, int) Parts(NRewardItemData reward) => (reward.AwardType, reward.AwardId, reward.AwardCount);
    }

    [Fact]
    public void The_first_row_of_an_id_or_name_is_found()
    {
        // Later rows with a known ID or name stay in ElementList but can't be reached by that key.
        var table = Load("ID@ElementName@Count\n5@a@1\n5@b@2\n6@a@3");
        Assert.Equal(1, table[5]!.Count);
        Assert.Equal(1, table["a"]!.Count);
        Assert.Equal(2, table["b"]!.Count);
        Assert.Equal(3, table.ElementList.Count);
        Assert.Null(table[7]);
    }

    [Fact]
    public void A_table_reads_what_it_wrote()
    {
        var models = new NModelInfoList();
        models.Load("ID@ElementName@FBX@Shaders@Textures\n1@owl@Owl@body:s1,s2@body:t1;face:t2");
        var text = models.ToString();

        // Loading into the same object also proves that a load replaces the rows: if they were
        // added, the text written next would be longer.
        models.Load(text);
        Assert.Equal(["s1", "s2"], models["owl"]!.ShaderDict["body"]);
        Assert.Equal(text, models.ToString());
        Assert.Contains("@body:t1;face:t2\n", text);
    }

    [Fact]
    public void Pieces_of_ground_are_written_as_they_were_read()
    {
        const string Text = "ID@ElementName@Pos@LightmapIndex@Textures@TileSizes@TileOffsets\n3@yard@1,0,2@-1@grass,stone@4,4;2,2@0,0;1,1\n";
        var ground = new NTerrainInfoList();
        ground.Load(Text);

        Assert.Equal(["4,4", "2,2"], ground["yard"]!.TileSizes);
        // The row has ID 3, yet this table finds its rows by name alone.
        Assert.Null(ground[3]);
        Assert.Equal(Text, ground.ToString());
    }

    [Theory]
    [InlineData("Text/Data/DataX.bytes", "ID\nnote\nnote\n3", "3")]
    [InlineData("Text/Data/DataX.bytes", "ID\r\nnote\r\nnote", "")]
    [InlineData("Text/NX.bytes", "ID\n1\n2\n3", "123")]
    public void The_notes_below_the_header_of_a_data_file_are_no_rows(string path, string text, string ids)
    {
        // A note left in would fail as an ID that isn't a whole number. The file outside Data/
        // keeps all its lines, so its first two rows aren't lost.
        Assert.Equal(ids, string.Concat(Load(TableText.BytesFormat(path, text)).ElementList.Select(row => row.ID)));
    }

    [Fact]
    public void An_exported_spreadsheet_is_tidied_in_place()
    {
        var path = Path.GetTempFileName();
        File.WriteAllText(path, "\t<Bolt>\n\t\t<Orb2>fire</Orb2>\n\t\t<Actions/>\n\t</Bolt>\n\n\t<Bolt>\n\n\t\t<BoltName>ditto</BoltName>\n\t\t<Key1>a</Key1>\n\t</Bolt>");
        NManagerExcel.ProcessData(path);
        // Digits at the end of tag names and the empty tag are gone. The entry named "ditto" is
        // joined to the one before it: the closing tag, the new opening tag and the name vanish,
        // while the two blank lines between them stay.
        Assert.Equal("\t<Bolt>\n\t\t<Orb>fire</Orb>\n\n\n\t\t<Key>a</Key>\n\t</Bolt>\n", File.ReadAllText(path));
        File.Delete(path);
    }
}
