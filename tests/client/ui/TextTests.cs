/*
 * Checks the game's texts: how they are read and filled in, whether those that are named exist and
 * fit, and what is done to names, unwanted words and Arabic letters. Most tests choose a language,
 * set a text source and load before they ask, since texts come from what was loaded last. The
 * source is either OneText, with a few lines written in the test, or the folder of built data.
 * Language is static, so it is remembered before each test and put back by Dispose.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

public sealed partial class TextTests : IDisposable
{
    private readonly ESystemLanguage _before = NGameConfig.Language;

    public TextTests() => NGlobal.MLanguage = new();

    public void Dispose() => NGameConfig.Language = _before;

    /// <summary>
    /// A line is split at its first comma only, the first of two equal keys wins, and a written \n
    /// becomes a line break. Lines with # or without a comma are passed over, and " k" with its
    /// space is another key than "k". A missing key, or a gap that the single value 5 can't fill,
    /// gives the key itself.
    /// </summary>
    [Theory]
    [InlineData("k,a,b", "k", "a,b")]
    [InlineData(@"k,one\ntwo", "k", "one\ntwo")]
    [InlineData("k,first\nk,second", "k", "first")]
    [InlineData("#k,v\nbroken\n k,v", "k", "k")]
    [InlineData("k,Lv.{0}", "k", "Lv.5")]
    [InlineData("k,{0:0.0} of {{0}}", "k", "5.0 of {0}")]
    [InlineData("k,{1}", "k", "k")]
    public async Task Texts_are_found_by_key_and_gaps_show_their_key(string file, string key, string text)
    {
        NLoadResource.Source = new OneText(file);
        await NGlobal.MLanguage.Preload();
        Assert.Equal(text, NManagerLanguage.TextByKeyAndValue(key, 5));
    }

    [Fact]
    public async Task Another_language_brings_other_texts()
    {
        NLoadResource.Source = new TextFolder(GameData.Built);
        NGameConfig.Language = ESystemLanguage.English;
        await NGlobal.MLanguage.Preload();
        string english = NManagerLanguage.TextByKeyAndValue(32);
        NGameConfig.Language = ESystemLanguage.Chinese;
        // Setting the language alone changes no text; it has to be loaded again.
        await NGlobal.MLanguage.Preload();
        string chinese = NManagerLanguage.TextByKeyAndValue(32);

        // A missing text would show as its key, 32, and two missing ones would be equal.
        Assert.DoesNotContain("32", (string[])[english, chinese]);
        Assert.NotEqual(english, chinese);
    }

    [Theory]
    [InlineData("English")]
    [InlineData("Chinese")]
    public async Task No_text_stands_twice_in_a_file(string language)
    {
        NLoadResource.Source = new TextFolder(GameData.Built);
        var faults = new List<string>();
        // Loading reports faults to the log only, so the log is what the test reads.
        Log.Write = (_, fault) => faults.Add(fault);
        await LanguageFile.Load($"Text/{language}.bytes");
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData(ESystemLanguage.English)]
    [InlineData(ESystemLanguage.Chinese)]
    public async Task Templates_have_room_for_their_texts(ESystemLanguage language)
    {
        NLoadResource.Source = new TextFolder(GameData.Built);
        NGameConfig.Language = language;
        // The texts must be loaded before the check, which measures them in the templates; one
        // that doesn't fit is a warning.
        await NGlobal.MLanguage.Preload();
        Files.Source = new GameFiles();
        _ = new Loop();
        InterfaceWords.Register();

        string folder = Path.Combine(GameData.Folder, "ui");
        var panels = Directory.EnumerateFiles(Path.Combine(folder, "UI"), "*.ui", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null));
        Assert.DoesNotContain(Templates.Check(panels), static fault => fault.Level == LogLevel.Warning);
    }

    [Theory]
    [InlineData("English")]
    [InlineData("Chinese")]
    public void Every_text_that_code_scripts_and_templates_name_is_there(string language)
    {
        var known = new[] { language, $"{language}_Activity" }.SelectMany(static file => File.ReadLines(Path.Combine(GameData.Built, $"Text/{file}.bytes")))
            .Select(static line => line.Split(',')[0]).ToHashSet();
        // Quoted parts and comments in templates match without a key, and the last condition drops
        // them.
        string[] named = [.. Files("../client", "*.cs").Select(Spelled).Concat(Files("Lua", "*.lua")).SelectMany(static code => Named().Matches(code))
            .Concat(Files("ui", "*.ui").SelectMany(static template => NamedInTemplate().Matches(template)))
            .Select(static name => name.Groups["key"].Value).Where(static key => key != "")];

        // If a pattern or a folder no longer matched, nothing would be named and the next line
        // would pass, so a fair number of names is asked for first.
        Assert.True(named.Length > 300);
        Assert.Empty(named.Except(known));

        static IEnumerable<string> Files(string folder, string files) =>
            Directory.EnumerateFiles(Path.Combine(GameData.Folder, folder), files, SearchOption.AllDirectories).Select(File.ReadAllText);

        static string Spelled(string code)
        {
            // Puts the values of a file's constants in place of their names, so that Named can see
            // them: after "const int Full = 32;" the call OpenTips(Full) reads OpenTips(32). Text
            // values keep their quotes, which Named looks for. Of a name declared twice the first
            // value counts, as a dictionary takes a key only once.
            var values = Constants().Matches(code).SelectMany(static line => line.Groups["name"].Captures.Zip(line.Groups["value"].Captures))
                .DistinctBy(static one => one.First.Value).ToDictionary(static one => one.First.Value, static one => one.Second.Value);
            return values.Count == 0 ? code : Words().Replace(code, word => values.GetValueOrDefault(word.Value, word.Value));
        }
    }

    /// <summary>
    /// The same name can be lawful in one language and not in another, so the language is set
    /// before each question.
    /// </summary>
    [Theory]
    [InlineData("ab c_1", ESystemLanguage.English, true)]
    [InlineData("ab c_1", ESystemLanguage.Chinese, false)]
    [InlineData("é", ESystemLanguage.French, true)]
    [InlineData("é", ESystemLanguage.English, false)]
    [InlineData("Имя", ESystemLanguage.Russian, true)]
    [InlineData("中", ESystemLanguage.Zh_hant, true)]
    [InlineData("a<b", ESystemLanguage.English, false)]
    public void Names_keep_to_the_characters_of_their_language(string name, ESystemLanguage language, bool lawful)
    {
        NGameConfig.Language = language;
        Assert.Equal(lawful, NManagerLanguage.isLawfulNickName(name));
    }

    /// <summary>
    /// "ab" is replaced before "abc" can match, so "xabcab" becomes x***c***. Capitals don't match,
    /// and the pieces "20" and "]" of the line with limits must not be taken for words. English is
    /// not filtered at all.
    /// </summary>
    [Theory]
    [InlineData(ESystemLanguage.Chinese, "xabcab", "x***c***")]
    [InlineData(ESystemLanguage.Chinese, "[AB 20]", "[AB 20]")]
    [InlineData(ESystemLanguage.English, "xabcab", "xabcab")]
    public async Task Unwanted_words_are_taken_out_where_the_language_asks_for_it(ESystemLanguage language, string text, string filtered)
    {
        NGameConfig.Language = language;
        NGlobal.SysConfig = new();
        NLoadResource.Source = new OneText("# words,ab,,abc\nlimits:[1,20,]");
        await NManagerLanguage.LoadFilterKey();
        NManagerLanguage.CheckFilterKey(text, out var result);
        Assert.Equal(filtered, result);
    }

    /// <summary>
    /// Lam and alef melt into one sign, so four letters become three, and the vowel mark is
    /// dropped. Digits change only in Arabic text and not within codes: the 7 of the link stays.
    /// </summary>
    [Theory]
    [InlineData("سلام", "ﺳﻼﻡ")]
    [InlineData("بَيت 12", "ﺑﻴﺖ ١٢")]
    [InlineData("[url=7]بيت[/url]", "[url=7]ﺑﻴﺖ[/url]")]
    [InlineData("Hero 12", "Hero 12")]
    public void Arabic_letters_take_the_shapes_that_join(string text, string shaped)
    {
        Assert.Equal(shaped, ArabicText.Shape(text));
        // Texts are put into others, which are shaped too.
        Assert.Equal(shaped, ArabicText.Shape(shaped));
    }

    /// <summary>Keys that are put together from pieces don't count.</summary>
    [GeneratedRegex(@"(?:TextByKeyAndValue|OpenCNFormatTips|OpenTips|CreateInfo|\bTip)\((?:""(?<key>[^""{]+)""|(?<key>\d+))\s*[,)]|\b(?:text|tip)(?:\(| )'(?<key>\w+)'(?!\s*\.\.)")]
    private static partial Regex Named();

    /// <summary>
    /// One declaration can hold several constants, "const int A = 1, B = 2;", so name and value are
    /// captured repeatedly and paired by their order.
    /// </summary>
    [GeneratedRegex(@"\bconst (?:int|string) (?:(?<name>\w+) = (?<value>""[^""\n]*""|[^,;""]+)(?:,\s*)?)+;")]
    private static partial Regex Constants();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Words();

    /// <summary>What is quoted or a comment is read over, and names nothing.</summary>
    [GeneratedRegex(@"""[^""\n]*""|//.*|(?:\$|\bm_textKey=)(?<key>\w+)")]
    private static partial Regex NamedInTemplate();

    /// <summary>
    /// Gives the same text for whatever path is asked, so a test needn't know which files are
    /// loaded.
    /// </summary>
    private sealed class OneText(string text) : ITextSource
    {
        public Task<string> Load(string path) => Task.FromResult(text);
    }
}
