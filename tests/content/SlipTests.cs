/*
 * Feeds broken content to the checkers and makers and compares the message they give. The
 * constructor lays out a small folder of correct files, a test writes its own file over or beside
 * them, and then one of the check classes, the Builder or LevelMaker runs on the result. Tests
 * that need full tables take them from the built content in artifacts/content, so that has to be
 * there before they run. Where a case gives null as its fault, the text is correct and no fault
 * may come back.
 */
using System.Text;
using Xunit;

namespace Content.Tests;

/// <summary>What an author writes wrong is named with its file, its line and the word.</summary>
public sealed class SlipTests : IDisposable
{
    /// <summary>
    /// Read and copied from here, not written to. Cases that alter one cell rely on the exact text
    /// of these tables, so a change of the content can call for a change of the cases.
    /// </summary>
    private static readonly string _built = Path.Combine(ContentTests.Root(), "artifacts", "content");

    /// <summary>
    /// Complete by itself, closing brace included, so that putting it twice in one list leaves the
    /// shared id 7 as the fault.
    /// </summary>
    private const string Notice =
        "{ \"id\": 7, \"kind\": \"Notice\", \"every\": 8, \"from\": 0, \"days\": 3, \"line\": 20, \"text\": \"t\", \"icon\": \"i\", \"steps\": [] }";

    /// <summary>
    /// Ends in a comma with its brace still open: a case adds the kind, the steps and the closing
    /// brace. Its days are 3, which is why a step for day 4 is refused below.
    /// </summary>
    private const string Event = "{ \"id\": 8, \"every\": 8, \"from\": 0, \"days\": 3, \"line\": 20, \"text\": \"t\", \"icon\": \"i\", ";

    private readonly string _folder = Directory.CreateTempSubdirectory("slips").FullName;

    /// <summary>
    /// xUnit makes a new instance for each case, so each starts with a fresh folder. The cases lean
    /// on these names: okButton is the node that a script may tap, night the felt that 'nihgt'
    /// misses, and Game.Main the script that can be required.
    /// </summary>
    public SlipTests()
    {
        Write("ui/UI/Panel.ui", "Panel\n  okButton sprite btn_primary\n  level use Place levelId=300101");
        Write("art/felt/colours.txt", "felt petrol night");
        Write("Lua/Game/Main.lua", "");
    }

    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData("server.json", "\n{ \"items\": {\"230001\": 3, \"230991\": 3} }", "server.json:2 there is no row '230991'")]
    [InlineData("DataMonster.bytes", "Burrkin@35O@20", "DataMonster.bytes:1 there is no number '35O'")]
    [InlineData("levels.txt", "level 300101 DROP_INFO=211001;211991 GOLD=250000", "levels.txt:1 there is no row '211991'")]
    [InlineData("events.json", "{ \"text\": \"event_batle\", \"icon\": \"gem_heap\" }", "events.json:1 there is no text 'event_batle'")]
    [InlineData("events.json", "{ \"does\": \"LOGIN_COUNT\", \"target\": 5 }", "events.json:1 there is no text goal_… for 'LOGIN_COUNT'")]
    [InlineData("ui/UI/Other.ui", "Other\n  okButton sprite btn_primry 20x20\n    say label $4", "ui/UI/Other.ui:2 there is no sprite 'btn_primry'")]
    [InlineData("ui/UI/Other.ui", "Other\n  + Felt colour=nihgt", "ui/UI/Other.ui:2 there is no felt 'nihgt'")]
    [InlineData("ui/UI/Other.ui", "Other\n  level use Place levelId=300991", "ui/UI/Other.ui:2 there is no level '300991'")]
    [InlineData("ui/UI/Other.ui", "Other\n  chest use Box m_levelID=300101", "ui/UI/Other.ui:2 there is no row of DataChapterAward for the chest of level '300101'")]
    [InlineData("ui/UI/Other.ui", "Other\n\tlevel use Place", "ui/UI/Other.ui:2 there is no indent of two spaces before 'level'")]
    [InlineData("levels.txt", "level 300000 TYPE=9\nlevel 300102 scene=1", "levels.txt:2 there is no place in ChapterItem….ui for the level '300102'")]
    [InlineData("levels.txt", "level 300101 scene=12", "levels.txt:1 there is no row of NLevelInfos '12'")]
    [InlineData("calendar.txt", "years 2026 2035\nitem 23001 3", "calendar.txt:2 there is no row '23001'")]
    [InlineData("server.json", "{ \"promised\": [110005, 11006] }", "server.json:1 there is no row '11006'")]
    [InlineData("levels.txt", "level 300101 GOLD=-900", "levels.txt:1 there is no amount '-900'")]
    [InlineData("server.json", "{ \"single\": -1000 }", "server.json:1 there is no amount '-1000'")]
    [InlineData("Text/Chinese.bytes", "title,Rebound\nnext_language,Portuguese", "Text/Chinese.bytes:2 there is no language with a next_language of its own, 'Portuguese'")]
    [InlineData("Lua/Panel.lua", "require 'cjson' require 'Game.Main'\nrequire 'Game.Panel'", "Lua/Panel.lua:2 there is no script 'Game.Panel'")]
    [InlineData("Text/config.bytes", "interval:-1.6,0\nhero_star_gold:500,1O00", "Text/config.bytes:2 there is no amount '500,1O00'")]
    [InlineData("Lua/Panel.lua", "config:GetIntConfigValue('guild_create_rbm')", "Lua/Panel.lua:1 there is no setting 'guild_create_rbm'")]
    [InlineData("Lua/Panel.lua", "tap(nodes.okButton, run)\ntap(nodes.okButtn, run)", "Lua/Panel.lua:2 there is no node 'okButtn'")]
    [InlineData("Lua/Panel.lua", "over('UIPanl') text('goal_' .. 3)", "Lua/Panel.lua:1 there is no panel 'UIPanl'")]
    [InlineData("levels.txt", "// 300991 comes in spring\nlevel 300101 RECOMMEND_FIGHT_NUM=112850\n  says It is -20 degrees here.", null)]
    [InlineData("server.json", "{ \"gold\": 123450, \"says\": [\"Only -2 today, for 123456 of you!\"] } // was -5", null)]
    [InlineData("notice/English.txt", "Code 300991: -50% on all drinks!", null)]
    public void A_name_that_leads_nowhere(string file, string text, string? fault)
    {
        Write(file, text);
        // Distinct lets the same fault come up more than once, while a second, different fault
        // still fails the case.
        Assert.Equal(fault is null ? [] : [fault], WordCheck.Faults(_folder, _built).Distinct());
    }

    [Theory]
    [InlineData("Text/Data/DataItem.bytes", "ID@NAME\nnote\nnote\n1@a\n2@b\n1@c", "Text/Data/DataItem.bytes:6 '1' is there already, in line 4")]
    [InlineData("Text/NMoveInfos.bytes", "ID@NAME\n1@a@\n2@b", "Text/NMoveInfos.bytes:2 has 3 cells for 2 columns")]
    [InlineData("Text/English.bytes", "# remark\nkey,a\nother,b\nkey,c", "Text/English.bytes:4 'key' is there already, in line 2")]
    [InlineData("Text/German_Activity.bytes", "# remark, of course\nkey a", "Text/German_Activity.bytes:2 has no comma")]
    [InlineData("Text/Data/DataItem.bytes", "ID@AWARD\nnote\nnote\n1@1,0,50;2,0,700;\n2@1,0,50,10,230002,3;2,0,700;", "Text/Data/DataItem.bytes:5 the parts of '1,0,50,10,230002,3;2,0,700;' aren't alike")]
    [InlineData("Text/Data/DataItemExchange.bytes", "ID@ITEM_COST@ITEM_GET\nnote\nnote\n1@@2,0,700;", "Text/Data/DataItemExchange.bytes:4 ITEM_COST is empty")]
    [InlineData("Text/Data/DataShopPool.bytes", "ID@CURRENCY_COUNT@WAYS\nnote\nnote\n1@0@-2\n2@-3000@5;-2", "Text/Data/DataShopPool.bytes:5 CURRENCY_COUNT is below zero")]
    [InlineData("Text/Data/DataEvent.bytes", "ID@END_TIME\nnote\nnote\n1@23:59:59\n2@2037/12/31", "Text/Data/DataEvent.bytes:5 END_TIME '2037/12/31' is no time such as 23:59:59 or 2037-12-31 23:59:59")]
    [InlineData("Text/English.bytes", "1{id},{name}\nletter,Dear {name}!", "Text/English.bytes:2 has a hero's word in braces and is there for each of them, always as 'letter'")]
    [InlineData("Text/Data/DataRuneAttr.bytes", "SYS_ITEM_ID@RANK\nnote\nnote\n1@1\n1@2", null)]
    public void A_row_that_the_game_would_misread(string file, string text, string? fault)
    {
        Write(file, text);
        // There is no Distinct here, so the fault has to be reported exactly once.
        Assert.Equal(fault is null ? [] : [fault], TableCheck.Faults(Path.Combine(_folder, "Text"), Path.Combine(_folder, file)));
    }

    /// <summary>
    /// A case swaps one piece of a built file for a wrong one, with separators around it to pin it
    /// to the wanted cell. The fault may show up in another file than the changed one: once map
    /// 10101 is renamed in DataRemainsLevel, it is DataRemainsTerrain that names a missing map.
    /// </summary>
    [Theory]
    [InlineData("Text/Data/DataShopPool.bytes", "@1500@", "@1 500@", "Text/Data/DataShopPool.bytes:4 column \"CURRENCY_COUNT\": \"1 500\" isn't a whole number")]
    [InlineData("Text/Data/DataPurchaseConfig.bytes", "\n12@1@2@", "\n12@1@1@", "Text/Data/DataPurchaseConfig.bytes:5 has TYPE and COUNT of row 11")]
    [InlineData("Text/Data/DataPurchaseConfig.bytes", "\n12@1@2@", "\n12@1@70@", "Text/Data/DataPurchaseConfig.bytes:5 has COUNT 70 in place of 2")]
    [InlineData("Text/Data/DataVip.bytes", "\n1@@0@", "\n1@@1@", "Text/Data/DataVip.bytes:4 has VIP_LEVEL 1 in place of 0")]
    [InlineData("Text/SceneRoadBoss.bytes", "ETT_Trans", "ETT_Tras", "Text/SceneRoadBoss.bytes:2 column \"TransType\": \"ETT_Tras\" is no ETransType: ")]
    [InlineData("Text/Data/DataStaticMail.bytes", "@10@230001@10@", "@10@10@230001@", "Text/Data/DataStaticMail.bytes:4 gives ITEM 10, which isn't there")]
    [InlineData("Text/Data/DataStaticMail.bytes", "@2@0@5000@", "@2@5000@0@", "Text/Data/DataStaticMail.bytes:4 gives GOLD 5000, which isn't there")]
    [InlineData("Text/Data/DataStaticMail.bytes", "@2@0@5000@", "@103@0@5000@", "Text/Data/DataStaticMail.bytes:4 gives DICE 0, which isn't there")]
    [InlineData("Text/config.bytes", "hero_star_stones:10,30,", "hero_star_stones:10,35,30,", "Text/config.bytes hero_star_stones have to rise")]
    [InlineData("Text/Data/DataItemExchange.bytes", "107,1100011,1;", "107,110001,1;", "Text/Data/DataItemExchange.bytes:8 gives SKIN 110001, which isn't there")]
    [InlineData("events.json", "10,230002,3;", "10,2300022,3;", "events.json:22 gives ITEM 2300022, which isn't there")]
    [InlineData("Text/NMonsterInfos.bytes", "@709@", "@719@", "Text/NMonsterInfos.bytes:2 names NMoveInfo 719")]
    [InlineData("Text/Data/DataMonster.bytes", "DEFAULT_BLOOD", "DEFAULT_BLOD", "Text/Data/DataMonster.bytes:1 nothing asks for the column 'DEFAULT_BLOD'")]
    [InlineData("Text/Data/DataRemainsLevel.bytes", "\n10101@", "\n10104@", "Text/Data/DataRemainsTerrain.bytes:4 belongs to the map 10101, which DataRemainsLevel lacks")]
    [InlineData("Text/Data/DataRemainsElement.bytes", "@cub_start_1@1@", "@cub_start_1@0@", "Text/Data/DataRemainsElement.bytes:4 names NDataRemainsElementInfo 20100000")]
    public void A_cell_that_the_game_cannot_use(string changed, string right, string wrong, string fault)
    {
        // The copy keeps the layout of the built folder, so the paths in the faults stay the same
        // and the built content itself isn't spoilt.
        foreach (var file in Directory.GetFiles(Path.Combine(_built, "Text"), "*", SearchOption.AllDirectories).Concat(Directory.GetFiles(_built, "*.json")))
            Write(Path.GetRelativePath(_built, file), File.ReadAllText(file));
        var text = File.ReadAllText(Path.Combine(_folder, changed));
        // Just the first match is replaced. If the piece is missing, place is -1 and AsSpan
        // throws, so an outdated case fails instead of checking an unspoilt table.
        var place = text.IndexOf(right, StringComparison.Ordinal);
        Write(changed, string.Concat(text.AsSpan(0, place), wrong, text.AsSpan(place + right.Length)));
        // The copy above takes in just Text and the json files at the top, so this folder is made
        // separately, and empty.
        Directory.CreateDirectory(Path.Combine(_folder, "levels"));
        // First takes the earliest fault in the order columns, loading, rows, rewards, so a case
        // meant for a later check works only while the earlier ones find nothing. It throws if
        // there is no fault at all. Comparing the start is enough, as some messages go on with
        // details.
        Assert.StartsWith(fault, ColumnCheck.Faults(_folder).Concat(LoadCheck.Faults(_folder, _folder, out _)).Concat(RowCheck.Faults(_folder)).Concat(RewardCheck.Faults(_folder)).First());
    }

    [Theory]
    [InlineData("Lua/Main.lua", "local fine = 1\nlocal oops = = 3", "Lua/Main.lua:2: unexpected symbol near '='")]
    [InlineData("events.json", "[\n  { \"id\": 1, \"kind\": \"Gaols\" }]", "events.json:2 \"Gaols\": ")]
    [InlineData("events.json", "[{ \"id\": 1, \"evry\": 8 }]", "events.json:1 \"evry\": ")]
    [InlineData("events.json", "[\n" + Notice + ",\n" + Notice + ",\n]", "events.json:3 the id '7' is there already, in line 2")]
    [InlineData("events.json", "[{ \"id\": 1 \"every\": 8 }]", "events.json:1 \"every\": '\"' is invalid")]
    [InlineData("events.json", "[{ \"id\": 1, \"kind\": \"LuckyCat\", \"every\": 8, \"from\": 1, \"days\": 1, \"line\": 1, \"text\": \"\", \"icon\": \"\",\n\"steps\": [{ \"id\": 501, \"gain\": \"1,0,5;\" }]\n}]", "events.json:3 step 501 needs a price")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"Share\", \"steps\": [] }]", "events.json:1 event 8 needs steps")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"Double\", \"steps\": [] }]", "events.json:1 event 8 needs levels")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"LuckyCat\", \"steps\": [{ \"id\": 801, \"price\": \"2,0,50;\", \"gain\": \"1,0,150;\" }] }]", "events.json:1 step 801 needs a price in diamonds")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"DayPurchase\", \"steps\": [{ \"id\": 801, \"gain\": \"10,230003,3;1,0,300;\" }] }]", "events.json:1 step 801 needs diamonds")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"Goals\", \"steps\": [{ \"id\": 801, \"target\": 5, \"gain\": \"1,0,5;\" }] }]", "events.json:1 step 801 needs something")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"DiamondsSpent\", \"steps\": [{ \"id\": 801, \"gain\": \"1,0,5;\" }] }]", "events.json:1 step 801 needs a target")]
    [InlineData("events.json", "[" + Event + "\"kind\": \"DayPurchase\", \"steps\": [{ \"id\": 801, \"day\": 4, \"gain\": \"1,0,5;\" }] }]", "events.json:1 step 801 needs a day")]
    [InlineData("events.json", "[{ \"drops\": \"10,230001,3;2,5000;\" }]", "events.json:1 \"10,230001,3;2,5000;\": needs a kind, an id and a count for each reward")]
    [InlineData("events.json", "[{ \"drops\": \"gold,0,5000;\" }]", "events.json:1 \"gold,0,5000;\": needs a kind")]
    [InlineData("events.json", "[{ \"drops\": \"2,0,5000; \" }]", "events.json:1 \"2,0,5000; \": needs a kind")]
    [InlineData("events.json", "[{ \"drops\": \"99,0,5000;\" }]", "events.json:1 \"99,0,5000;\": needs a kind")]
    [InlineData("events.json", "[{ \"drops\": \"10,230001,0;\" }]", "events.json:1 \"10,230001,0;\": needs a kind")]
    [InlineData("server.json", "{ \"packs\": { \"offers\": [{\n\"gains\": [[1, 0, 150], [1, 150], [2, 0, 5]] }] } }", "server.json:2 [1, 150]: needs a kind")]
    [InlineData("server.json", "{ \"wheels\": { \"gold\": {\n\"prizes\": [[230001, 3, 30], [230001, 30]] } } }", "server.json:2 [230001, 30]: needs an item, a count and a weight")]
    [InlineData("server.json", "{\n\"codes\": { \"longroad26\": 3, \"SUMMER26\": 3 } }", "server.json:2 the code 'SUMMER26' needs ten letters and digits")]
    [InlineData("server.json", "{ \"people\": {\n\"English\": [\"Fenna\", \"Yara\"], \"Chinese\": [\"芬娜\"] } }", "server.json:2 people need as many names in each language")]
    public void A_file_that_cannot_be_read(string file, string text, string fault)
    {
        // These files give both jobs something readable, so that the case's own file is the one to
        // fail. File.Copy refuses to overwrite, so it has to come before a case writes its own
        // server.json, and the same goes for the empty events.json, which would otherwise wipe out
        // the case's text.
        Write("Lua/Other.lua", "");
        Write("notice/English.txt", "");
        File.Copy(Path.Combine(_built, "server.json"), Path.Combine(_folder, "server.json"));
        Write("events.json", "[]");
        Write(file, text);
        var art = new Art(Path.Combine(_folder, "art"));
        // Both jobs run in each case, and Assert.Single wants one fault from the two together, so
        // a mistake that both of them reported separately would fail here.
        Assert.StartsWith(fault, Assert.Single(Builder.Run(Path.Combine(_folder, "out"), [ScriptMaker.Job(art), ServerMaker.Job(art)]).Faults));
    }

    [Theory]
    [InlineData("level 300101 EXP=lots\n  phase\n    b............", "levels.txt:2 EXP takes whole numbers, and 'lots' is none that fits")]
    [InlineData("level 300101 EXP=99999999999\n  phase\n    b............", "levels.txt:2 EXP takes whole numbers, and '99999999999' is none that fits")]
    [InlineData("level 300101 stars=11,7\n  phase\n    b............", "levels.txt:2 stars= takes the launches for three stars, and then as many or more for two")]
    [InlineData("level 300101\n  phase\n    .............", "levels.txt:3 nobody is on the phase's map")]
    [InlineData("level 300101\nlevel 300101", "levels.txt:3 '300101' is there already, in levels.txt:2")]
    [InlineData("level 300101", "levels.txt:2 the level needs a line 'phase'")]
    public void A_level_that_cannot_be_made(string level, string fault)
    {
        // LevelMaker is pointed at the temporary Text folder below, so the tables are copied there
        // first.
        foreach (var table in (string[])["Data/DataLevel", "Data/DataPhase", "NMonsterInfos", "English", "Chinese"])
            Write($"Text/{table}.bytes", File.ReadAllText(Path.Combine(_built, "Text", table + ".bytes")));
        // This ties the letter 'b' of the maps to 120001. The name and says lines follow whatever
        // the case ends with, so the cases needn't repeat them.
        var lines = LineReader.Read($"monsters b=120001\n{level}\n  name Here\n  says There".Split('\n'), "levels.txt");
        var maker = new LevelMaker(new Art(Path.Combine(ContentTests.Root(), "content/art")), Path.Combine(_folder, "Text"));
        // The whole message has to match here, and Assert.Throws accepts RecipeException itself
        // but no type derived from it.
        Assert.Equal(fault, Assert.Throws<RecipeException>(() => maker.Make(lines)).Message);
    }

    [Fact]
    public void Letters_in_another_encoding()
    {
        // Called for the folder it makes, since WriteAllBytes doesn't create one. The next line
        // replaces the empty file.
        Write("notice/English.txt", "");
        File.WriteAllBytes(Path.Combine(_folder, "notice/English.txt"), [.. "Hello\nVoc"u8, 0xEA]);
        // The same stray byte in a hidden system file must go unreported.
        File.WriteAllBytes(Path.Combine(_folder, "notice/.DS_Store"), [0, 0, 0xEA]);
        File.WriteAllText(Path.Combine(_folder, "notice/Chinese.txt"), "你好", Encoding.Unicode);
        Assert.Equal(["notice/Chinese.txt:1 isn't saved as UTF-8", "notice/English.txt:2 isn't saved as UTF-8"], Checks.Garbled(_folder).Order());
    }

    /// <summary>
    /// Makes missing folders on the way and replaces a file that is there, which is how a case
    /// overrides the constructor's files. The text is saved as UTF-8 without a byte order mark.
    /// </summary>
    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
