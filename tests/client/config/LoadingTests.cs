/*
 * Checks how the client's tables, version and configuration load when the data is whole and when
 * it is broken. The loading tests put a source into the static NLoadResource.Source, run the
 * loader and compare its progress, its fault or the NGlobal tables it fills. Faults are planted by
 * wrapping the demo's real files and altering the text of one. The source is shared state, so a
 * test must set it before it loads.
 */
namespace Client.Tests.Config;

public class LoadingTests
{
    /// <summary>The demo's files, one of them changed.</summary>
    private sealed class Changed(string path, Func<string, string> change) : ITextSource
    {
        private readonly TextFolder _folder = new(GameData.Built);

        /// <summary>
        /// The real file is read first even when the change throws, so a simulated missing file
        /// surfaces as a failed task, as a real one would.
        /// </summary>
        public async Task<string> Load(string file) => file == path ? change(await _folder.Load(file)) : await _folder.Load(file);
    }

    [Fact]
    public async Task Progress_rises_to_a_hundred()
    {
        var progress = new List<int>();
        NLoadResource.Source = new TextFolder(GameData.Built);
        await NLoadResource.LoadAsync(progress.Add);

        // The steps from 10 to 80 follow 10 + 70 * k / 22 in whole numbers for k from 0 to 22: k =
        // 3 gives 19, k = 6 gives 29. The second 80 means that progress may stand still but not
        // fall.
        Assert.Equal([10, 13, 16, 19, 22, 25, 29, 32, 35, 38, 41, 45, 48, 51, 54, 57, 60, 64, 67, 70, 73, 76, 80, 80, 90, 100], progress);
    }

    [Theory]
    [InlineData(NConstValue.MoveInfo, "Text/NMoveInfos.bytes: line 2, column \"Speed\": \"fast\" isn't a number")]
    [InlineData(NConstValue.SysMonsterInfo, "Text/Data/DataMonster.bytes: line 4, column \"ID\": \"fast\" isn't a whole number")]
    [InlineData(NConstValue.SysWishingWell, "Text/Data/DataWishingWell.bytes: line 4, column \"TYPE\": \"fast\" isn't a whole number")]
    public async Task A_broken_cell_ends_the_load_with_its_place(string file, string message)
    {
        var column = file switch { NConstValue.MoveInfo => 3, NConstValue.SysWishingWell => 1, _ => 0 };

        NLoadResource.Source = new Changed(file, text =>
        {
            var lines = text.Split('\n');
            var row = file.Contains("Data/") ? 3 : 1;
            var cells = lines[row].Split('@');
            cells[column] = "fast";
            lines[row] = string.Join('@', cells);
            return string.Join('\n', lines);
        });

        var fault = await Assert.ThrowsAsync<InvalidDataException>(() => NLoadResource.LoadAsync(_ => { }));
        Assert.Equal(message, fault.Message);
    }

    [Fact]
    public async Task A_missing_file_ends_the_load_with_its_name_and_keeps_the_tables()
    {
        GameData.Load();
        // The reference is kept because a failed load must leave the very same table object in
        // place, not an equal copy.
        var before = NGlobal.MoveInfoList;
        NLoadResource.Source = new Changed(NConstValue.SysItemInfo, _ => throw new FileNotFoundException("gone"));
        var fault = await Assert.ThrowsAsync<InvalidDataException>(() => NLoadResource.LoadAsync(_ => { }));
        Assert.Equal("Text/Data/DataItem.bytes: gone", fault.Message);
        Assert.Same(before, NGlobal.MoveInfoList);
    }

    [Fact]
    public async Task A_missing_table_that_the_game_can_do_without_stays_empty()
    {
        NLoadResource.Source = new Changed(NConstValue.AncientLevel, _ => throw new FileNotFoundException("gone"));
        await NLoadResource.LoadAsync(static _ => { });
        Assert.Empty(NGlobal.SysAncientLevel.ElementList);
    }

    [Theory]
    [InlineData("# note\r\n\r\n1.1.80:3,2", null)]
    [InlineData("# note", "there is no version")]
    [InlineData("\n3,2", "there is no version")]
    [InlineData("1.1.80:3,x", "\"x\" isn't a whole number")]
    public async Task The_version_of_the_game_data_stands_behind_a_name(string text, string? fault)
    {
        var game = new NManagerGame();
        NLoadResource.Source = new Changed(NConstValue.HotUpdateVersion, _ => text);
        if (fault is null)
            await game.LoadVersion();
        else
            Assert.Equal("Text/HotUpdateVersion.bytes: " + fault, (await Assert.ThrowsAsync<InvalidDataException>(game.LoadVersion)).Message);
        // An index past the end gives 0, and so does index 0 after a failed load.
        Assert.Equal((fault is null ? 3 : 0, 0), (game.GetHotVersion(0), game.GetHotVersion(5)));
    }

    [Fact]
    public void The_client_configuration_answers_by_key_and_never_fails()
    {
        // A key ends at the first colon, so the url keeps its own. The line without a colon ends
        // the reading, which leaves "after" unknown.
        var config = new NSysConfig("# note\r\nlist:1,x,3\r\nflags:true,x,FALSE\nurl:http://a:80\nempty:\nnumber: 7\nstop\nafter:1");

        // The 3 is lost too: from the first bad piece on, the numbers stay 0 while the length is
        // kept.
        Assert.Equal([1, 0, 0], config.GetIntArrayValue("list")!);
        Assert.Equal([true, false, false], config.GetBoolArrayValue("flags")!);
        Assert.Equal("http://a:80", config.GetStringValue("url"));
        Assert.Equal(7, config.GetIntConfigValue("number"));
        Assert.Equal("", config.GetStringValue("empty"));
        Assert.Equal(-1, config.GetIntConfigValue("empty"));
        Assert.Null(config.GetIntArrayValue("after"));
        Assert.Equal(-1, config.GetFloatValue("after"));
    }
}
