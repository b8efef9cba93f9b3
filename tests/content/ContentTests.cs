/*
 * Builds the game's content from its recipes into a temporary folder and checks what comes out:
 * models, templates, sprite pages, what is made again after a change, and how faults are reported.
 * A test hands jobs to Builder.Run, which returns the number of jobs made and the list of faults,
 * and then looks at the files. Column and Root also serve the other tests of this namespace.
 * Column reads tables from artifacts/content, so these must have been built before.
 */
using Client.Config;
using Client.Core;
using Client.Game;
using SharpGLTF.Schema2;
using Xunit;

namespace Content.Tests;

public sealed class ContentTests : IDisposable
{
    private static readonly Art _art = new(Path.Combine(Root(), "content", "art"));

    /// <summary>
    /// Each test case has a folder of its own, because the builder remembers in it what it has
    /// made, and a count of made jobs would depend on earlier tests otherwise.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("content").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Every_model_of_the_game_moves_and_fits_the_graphics_card()
    {
        Assert.Empty(Builder.Run(_folder, [.. FigureMaker.Jobs(_art)]).Faults);

        foreach (var name in Column("NModelInfos", "ElementName"))
        {
            var model = ModelRoot.Load(Path.Combine(_folder, "Figure", name + ".glb"));
            string[] clips = ["Idle", "Aim", "Run", "Skill01", "Hit", "Spawn", "Escape", "Win", "Lose", "DeadHit", "Pose1"];
            // Two of the models need four clips more than the others.
            string[] more = name is "kettle" or "hen" ? ["Skill07", "Skill08", "Spawn01", "Escape01"] : [];
            // Except leaves the clips that the model lacks, so a failure names them. Clips beyond
            // the list are allowed.
            Assert.Empty(clips.Concat(more).Except(model.LogicalAnimations.Select(clip => clip.Name)));
            // Single throws unless the model has exactly one skin. Its joints may be 32 at most,
            // which is the limit meant by the test's name.
            Assert.InRange(model.LogicalSkins.Single().Joints.Count, 2, 32);
            Assert.Contains(model.LogicalNodes, node => node.Name == "body" && node.Mesh is not null);
            Assert.True(File.Exists(Path.Combine(_folder, "Figure", name + "_colours.png")));
        }
    }

    [Fact]
    public void Templates_are_without_faults() => Assert.Empty(Builder.Run(_folder, [PanelCheck.Job(_art)]).Faults);

    [Fact]
    public void Everything_that_the_tables_name_has_a_recipe()
    {
        // Job names don't cover all that is made, so the names of sounds, tunes and figures are
        // added from their recipes, in the form in which the tables ask for them: the tune "x"
        // becomes "Audio/BGM/bgm_x".
        var made = AllJobs.Of(_art).Select(job => job.Name).ToHashSet();
        made.UnionWith(_art.Files("sounds", "*.snd").SelectMany(file => LineReader.Read(file, file)).Select(sound => Path.GetFileName(sound.Name)));
        made.UnionWith(_art.Files("tunes", "*.tune").Select(tune => "Audio/BGM/bgm_" + Path.GetFileNameWithoutExtension(tune)));
        made.UnionWith(_art.Files("figures", "*.fig").SelectMany(file => _art.Recipes.In(_art.Short(file))).Select(recipe => recipe.Name));

        // Cells with bare icon names get the folder in which the game looks for them.
        // StuffIconResource gives a path with its ending, which is cut off to match the names in
        // made.
        string[] wanted =
        [
            .. Column("NSkillInfos", "UI").Select(icon => "UITexture/SkillIcon/" + icon),
            .. Column("Data/DataItem", "RESOURCE_NAME").Select(icon => Path.ChangeExtension(NManagerGame.StuffIconResource(icon), null)),
            .. Column("Data/DataLevel", "RESOURCE_LEVEL").Select(icon => "UITexture/HeroIcon/" + icon),
            .. Column("Data/DataLevel", "NORMAL_BGM").Concat(Column("Data/DataLevel", "BOSS_BGM")).Select(tune => "Audio/BGM/" + tune),
            .. Column("NAudioInfos", "ElementName"),
            .. Column("NHeroInfos", "UIIcon").Concat(Column("NMonsterInfos", "UIIcon")).Concat(Column("NSummonInfos", "UIIcon")).Select(icon => "UITexture/HeroIcon/" + icon),
            .. Column("NShenShouInfos", "UIIcon").Select(icon => "UITexture/ShenShouIcon/" + icon),
            .. Column("NBuffInfos", "UIIcon").Select(icon => "UITexture/Buff/" + icon),
            .. new[] { "Road", "Quarry", "Foundry" }
                .SelectMany(scene =>
                    Column($"Scene{scene}Boss", "TemplateID").Concat(Column($"Scene{scene}Field", "TemplateID")).Concat(Column($"Scene{scene}Light", "LightmapFars"))),
        ];
        Assert.Empty(wanted.Distinct().Except(made));
    }

    [Fact]
    public void Every_name_of_the_sprite_list_leads_to_a_place_on_a_page()
    {
        Assert.Empty(Builder.Run(_folder, [SpriteMaker.Job(_art)]).Faults);

        var lines = File.ReadLines(Path.Combine(_folder, "Sprites", "index.txt")).Where(line => !line.StartsWith("//")).Select(line => line.Split(' ')).ToArray();
        // A line of ten cells is a name and nine numbers: the page, two coordinates, two sizes and
        // four more that aren't looked at here. A name that is listed twice makes ToDictionary
        // throw.
        var sprites = lines.Where(cells => cells.Length == 10).ToDictionary(cells => cells[0], cells => cells[1..].Select(int.Parse).ToArray());
        // Start plus size may not pass 2048 on either side: a sprite at 2000 may be 48 wide, but
        // not 49.
        Assert.All(sprites.Values, place => Assert.True(
            place[1] + place[3] <= 2048 && place[2] + place[4] <= 2048 && File.Exists(Path.Combine(_folder, "Sprites", $"page{place[0]}.png"))));
        // A line of two cells gives a second name to a sprite. It must lead to a full line, not to
        // another second name.
        Assert.All(lines.Where(cells => cells.Length != 10), cells => Assert.True(cells.Length == 2 && sprites.ContainsKey(cells[1])));
        Assert.Contains(lines, cells => cells[0] == "ignum09");
    }

    [Fact]
    public void Only_what_changed_is_made_again_and_a_fault_stops_only_its_own_file()
    {
        var input = Path.Combine(_folder, "input");
        File.WriteAllText(input, "one");
        Job[] jobs =
        [
            new("copy", [input], output => output.Write("copy.txt", File.ReadAllText(input))),
            new("still", [], output => output.Write("still.txt", "")),
            new("bad", [input], _ => throw new RecipeException("bad.fig:3 no")),
        ];

        // The pattern keeps the result in first, so that one run gives both the count and the
        // fault. The bad job doesn't hinder the other two.
        Assert.Equal((2, "bad.fig:3 no"), (Builder.Run(_folder, jobs) is var first ? first.Made : 0, Assert.Single(first.Faults)));
        Assert.Equal(0, Builder.Run(_folder, jobs[..2]).Made);
        File.WriteAllText(input, "two");
        Assert.Equal(1, Builder.Run(_folder, jobs[..2]).Made);
        Assert.Equal("two", File.ReadAllText(Path.Combine(_folder, "copy.txt")));
        // Here the input stays and the output is spoilt, so the builder must look at what it has
        // written as well as at what it reads.
        File.WriteAllText(Path.Combine(_folder, "copy.txt"), "tw");
        Assert.Equal(1, Builder.Run(_folder, jobs[..2]).Made);
        Assert.Equal("two", File.ReadAllText(Path.Combine(_folder, "copy.txt")));
        // The job "still" is no longer in the list, so its file must go. Only "new" counts as
        // made, since "copy" is up to date.
        Assert.Equal(1, Builder.Run(_folder, [jobs[0], new Job("new", [], _ => { })]).Made);
        Assert.False(File.Exists(Path.Combine(_folder, "still.txt")));
    }

    [Fact]
    public void What_a_broken_off_build_has_made_is_made_again()
    {
        var (input, memory) = (Path.Combine(_folder, "input"), Path.Combine(_folder, ".stamps"));
        var left = "";
        var job = new Job("copy", [input], output =>
        {
            output.Write("copy.txt", File.ReadAllText(input));
            // Catches the builder's memory at the moment when the output is written but the job
            // hasn't ended. The file must exist by then, even in the first run.
            left = File.ReadAllText(memory);
        });
        foreach (var text in (string[])["one", "two", "one"])
        {
            File.WriteAllText(input, text);
            Builder.Run(_folder, [job]);
            Assert.Equal(text, File.ReadAllText(Path.Combine(_folder, "copy.txt")));
            // Puts the memory back as if the second run had broken off. The input then returns to
            // "one", which the first run has seen, while the output still says "two". A builder
            // that trusted the stamp of the first run would leave it so.
            if (text == "two")
                File.WriteAllText(memory, left);
        }
    }

    [Theory]
    [InlineData("thing prop\n  ball 1 red", "thing.fig:2 unknown colour 'red'")]
    [InlineData("thing prop\n\n  hips\n    loft 5 #FFFFFF 0:x", "thing.fig:4 'x' is no number")]
    [InlineData("thing prop\n      ball 1 #FFFFFF", "thing.fig:2 wrong indent")]
    [InlineData("thing prop\n  use nothing", "thing.fig:2 there is no recipe 'nothing'")]
    [InlineData("thing prop\n  ball 1 #FFFFFF glwo=1", "thing.fig:2 'ball' doesn't know 'glwo='")]
    [InlineData("thing prop\n  ball 1 #FFFFFF palin", "thing.fig:2 'ball' doesn't know 'palin'")]
    public void A_broken_recipe_names_its_line(string recipe, string fault)
    {
        var file = Path.Combine(_folder, "figures", "thing.fig");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, recipe);

        // The test's folder takes the place of the art folder, and the output goes into "out"
        // below it. Faults name files from the art folder on, hence "figures/".
        Assert.Equal("figures/" + fault, Assert.Single(Builder.Run(Path.Combine(_folder, "out"), [.. FigureMaker.Jobs(new Art(_folder))]).Faults));
    }

    [Fact]
    public void A_picture_in_place_of_its_recipe_is_named_but_not_what_an_editor_leaves()
    {
        var folder = Directory.CreateDirectory(Path.Combine(_folder, "pictures")).FullName;
        // The ending in capitals must be recognised too. Single fails if one of the three other
        // files is named as well.
        foreach (var file in (string[])["hero.PNG", ".DS_Store", ".icons.pic.swp", "icons.pic~"])
            File.WriteAllText(Path.Combine(folder, file), "");

        Assert.StartsWith("pictures/hero.PNG ", Assert.Single(Builder.Run(Path.Combine(_folder, "out"), [.. PictureMaker.Jobs(new Art(_folder))]).Faults));
    }

    /// <summary>
    /// The first line of a table holds the column names, and cells are parted by '@'. Rows that end
    /// before the column or have an empty cell are left out. For an unknown column the index is -1,
    /// which throws at the first row that is read.
    /// </summary>
    internal static IEnumerable<string> Column(string table, string column)
    {
        var path = $"Text/{table}.bytes";
        var text = TableText.BytesFormat(path, File.ReadAllText(Path.Combine(Root(), "artifacts", "content", path)));
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('@')).ToArray();
        var index = Array.IndexOf(lines[0], column);
        return lines.Skip(1).Where(cells => cells.Length > index && cells[index].Length > 0).Select(cells => cells[index]);
    }

    internal static string Root()
    {
        // Climbs from the folder of the running tests to the one that holds Game.slnx. Without
        // such a folder GetDirectoryName ends in null and Path.Combine throws, so the search can't
        // run forever.
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx")))
            folder = Path.GetDirectoryName(folder)!;

        return folder;
    }
}
