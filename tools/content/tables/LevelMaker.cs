/*
 * Turns the lines of levels into rows of two tables and texts in two languages. Make hands each
 * line to Read: monsters and barriers fill the letters that maps may use, so they must come before
 * the levels that need them. A level goes through MakeLevel, which has MakePhase read the map of
 * each phase and add its row, and then sums up who was placed for the level's own row. Everything
 * is gathered in the fields and saved only when no level had a fault.
 */
namespace Content;

/// <summary>
/// Makes the levels and their phases out of drawn maps. A map shows the field from its far wall: a character is half a step
/// wide, a line 0.8 deep, and the middle of the line is the middle of the field.
/// A value in capitals goes straight into the column of that name.
/// </summary>
public sealed class LevelMaker(Art art, string text)
{
    /// <summary>
    /// The 13 places reach from -3 to 3, with the seventh at 0. The first line lies at a depth of
    /// 3.8, the next at 3.0, then 2.2.
    /// </summary>
    private const float Wide = 0.5f, Left = -3, Deep = 0.8f, Far = 3.8f;
    private const int Places = 13;
    private const int Pawn = 1, Guard = 2, Boss = 3, Barrier = 5;

    /// <summary>The campaign and its two harder ladders, where levels are numbered and earn stars.</summary>
    private static readonly string[] Ladders = ["1", "2", "17"];

    /// <summary>The elements in the order of their numbers, from 1. Each beats the next, the last one the first.</summary>
    private static readonly string[] Elements = ["sky", "earth", "shadow"];
    private const string Wall = "121000";

    /// <summary>Columns in which a level has something else than whole numbers.</summary>
    private static readonly string[] Others = ["NORMAL_BGM", "BOSS_BGM", "TERRAIN_EFFECT", "TERRAIN_DAMAGE_PROPORTION"];

    /// <summary>Columns whose lists have lists in them.</summary>
    private static readonly string[] Grouped = ["BOSS_WEAK", "BOSS_HP_RATIO_DROP", "BOSS_HP_COUNT_DROP"];
    private const string MadeFrom = "made from levels.txt and levels/, where changes belong";

    private readonly TableFile _levels = new(Path.Combine(text, "Data/DataLevel.bytes"), MadeFrom);
    private readonly TableFile _phases = new(Path.Combine(text, "Data/DataPhase.bytes"), MadeFrom);
    private readonly LevelTexts _english = new(Path.Combine(text, "English.bytes")), _chinese = new(Path.Combine(text, "Chinese.bytes"));
    /// <summary>
    /// What each letter of a map stands for. Capitals and small letters are different keys, and a
    /// letter given again replaces the earlier kind for the levels after it.
    /// </summary>
    private readonly Dictionary<char, Kind> _kinds = [];

    private sealed record Kind(string Id, float Radius, string Size, bool IsBarrier);

    /// <summary>
    /// Element is 0 for whoever has none. Size multiplies the radius of the kind and is 1 for all
    /// but bosses.
    /// </summary>
    private sealed record Placed(Kind Kind, int Role, int Element, float X, float Z, float Size);

    public void Make(List<Line> lines)
    {
        RecipeException.ThrowTwice(lines.Where(static line => line.Name == "level"));
        var faults = new List<string>();
        foreach (var line in lines)
        {
            // The faults of levels are gathered, so that one run shows them all; a fault in any
            // other line goes straight through and ends the run. A faulty level may already have
            // added phases, which does no harm as long as nothing is saved.
            try
            {
                line.Make(Read);
            }
            // Without its monsters hardly any level could be made.
            catch (RecipeException fault) when (line.Name == "level")
            {
                faults.Add(fault.Message);
            }
        }

        RecipeException.ThrowAny(faults);

        foreach (var row in File.ReadLines(Path.Combine(text, "NMonsterInfos.bytes")))
        {
            // The heading and remarks don't begin with a number and are passed over.
            if (!int.TryParse(row.Split('@')[0], out var foe))
                continue;

            _english.NameFoe(foe);
            _chinese.NameFoe(foe);
        }

        _levels.Save();
        _phases.Save();
        _english.Save();
        _chinese.Save();
    }

    /// <summary>
    /// The result is always true and tells nothing; faults are thrown.
    /// </summary>
    private bool Read(Line line)
    {
        if (line.Name is "monsters" or "barriers")
            ReadMonsters(line, line.Name == "barriers");
        else if (line.Name == "level")
            MakeLevel(line);
        else
            throw line.Fault($"'{line.Name}' is neither monsters, barriers nor a level");
        return true;
    }

    /// <summary>A monster's body is as large as its figure.</summary>
    private void ReadMonsters(Line line, bool barriers)
    {
        // Kept whole, with the heading first, so that a place in the array is also the line's
        // place in the file.
        var rows = File.ReadLines(Path.Combine(text, "NMonsterInfos.bytes")).Select(row => row.Split('@')).ToArray();
        int model = Array.IndexOf(rows[0], "ModelPrefab"), size = Array.IndexOf(rows[0], "SizeType");

        foreach (var (letter, id) in line.Values)
        {
            var place = Array.FindIndex(rows, row => row[0] == id);
            // Place 0 is the heading and -1 means not found, so both are refused.
            var row = place > 0 ? rows[place] : throw line.Fault($"NMonsterInfos has no row {id}");
            // The last part of the prefab's path is the name of the figure. Lines of a file count
            // from 1, hence place + 1, so that a fault points to the monster's row.
            var figure = art.Recipes.Find(row[model].Split('/')[^1], new Line("Text/NMonsterInfos.bytes", place + 1, [], []));
            // Only the first character of the key is the letter. The size loses its first four
            // characters: EST_Big becomes Big.
            _kinds[letter[0]] = new Kind(id, figure.Get("radius", 0.6f), row[size]["EST_".Length..], barriers);
        }
    }

    private void MakeLevel(Line level)
    {
        var id = level.Word(1);
        var scenes = level.Children.FindAll(line => line.Name == "phase");
        if (scenes.Count == 0)
            throw level.Fault("the level needs a line 'phase'");

        // ToArray is needed: MakePhase adds a row to the phases, and a query that is walked
        // through several times below would add it again each time. The phases of level 1205 are
        // 12051, 12052 and so on.
        var placed = scenes.SelectMany((phase, i) => MakePhase(level, phase, $"{id}{i + 1}", $"{Said(level, "name")} {i + 1}")).ToArray();
        // Each kind once, in the order in which the maps first show it. Barriers count neither
        // here nor among the bosses.
        var seen = placed.Where(monster => monster.Role is not (Boss or Barrier)).Select(monster => monster.Kind.Id).Distinct().ToArray();
        var bosses = placed.Where(monster => monster.Role == Boss).Select(monster => monster.Kind.Id).Distinct().ToArray();

        var letters = scenes.SelectMany(static phase => phase.Children).SelectMany(static row => row.Name);
        // A letter listed under an element must be on at least one map of the level, or a slip in
        // the list would go unnoticed.
        if (Elements.SelectMany(element => level.Get(element, "")).Except(letters).ToArray() is { Length: > 0 } absent)
            throw level.Fault($"'{string.Join("', '", absent)}' has an element, but isn't on the level's maps");

        var tune = level.Get("music", "road");
        if (!File.Exists(art.Find($"tunes/{tune}.tune")))
            throw level.Fault($"there is no tune '{tune}'");

        // Level 1205 is number 5 of chapter 2: 1205 / 100 is 12, of which the last digit counts.
        // Its gold is then 300 * 2 + 60 * 5 = 900.
        var chapter = int.Parse(id) / 100 % 10;
        var number = (int)level.Get("LEVEL", int.Parse(id) % 100);
        var rank = level.Get("rank", 1);
        var stars = level.Numbers(level.Get("stars", "9,9"));
        // Fewer launches earn more stars, so "3,5" is right and "5,3" a fault; equal numbers are
        // allowed.
        if (stars is not [var three, var two] || three > two)
            throw level.Fault("stars= takes the launches for three stars, and then as many or more for two");

        // The elements follow the order of the foes in MONSTER_INFO, with that of the first boss
        // at the end, or 0 if there is none. RESOURCE_LEVEL is the first boss, or else the foe
        // that was seen last. BOSS_COUNT counts the capitals on the last map but is at least 1:
        // three give 3, none gives 1.
        var cells = new Dictionary<string, object>
        {
            ["ID"] = id, ["LEVEL_SCENE_ID"] = level.Get("scene", 1), ["TYPE"] = Ladders[0], ["CHARPTER"] = chapter, ["LEVEL"] = number,
            ["MONSTER_RANK"] = rank, ["MONSTER_STAR"] = 1, ["MONSTER_QUALITY"] = 10, ["BOSS_RANK"] = rank, ["BOSS_STAR"] = 1, ["BOSS_QUALITY"] = 10,
            ["MONSTERADNBOSS_ATTRIBUTE"] = seen.Append(bosses.FirstOrDefault("")).Select(id => Array.Find(placed, monster => monster.Kind.Id == id)?.Element ?? 0),
            ["BOSS_WEAK"] = level.Get("weak", ""),
            ["NORMAL_BGM"] = $"bgm_{tune}", ["BOSS_BGM"] = "bgm_boss",
            ["MONSTER_INFO"] = seen, ["PHASES"] = scenes.Select((_, i) => $"{id}{i + 1}"), ["MONSTER_BOSS"] = bosses,
            ["RANK_LIMIT"] = 0, ["HEART_REQ"] = 6, ["DAILY_FREE_COUNT"] = 10, ["FAST_CLEAR_COUNT"] = stars[0], ["FAIR_CLEAR_COUNT"] = stars[1],
            ["RESOURCE_LEVEL"] = bosses.Concat(seen.Reverse()).FirstOrDefault(""), ["SEQUENCE"] = number, ["BOSS_TYPE"] = 2,
            ["GOLD"] = 300 * chapter + 60 * number, ["BOSS_COUNT"] = scenes[^1].Children.Sum(row => row.Name.Count(char.IsUpper)) is > 1 and var together ? together : 1,
        };
        // Comes after the cells are filled, so that what the level sets itself wins over what was
        // worked out.
        foreach (var (column, value) in Set(level, _levels))
            cells[column] = value;
        // Only text is checked, which includes all that the level sets itself; numbers and lists
        // made here pass.
        foreach (var (column, cell) in cells)
        {
            if (cell is not string text || Others.Contains(column))
                continue;

            // "1,2;3" is three numbers in a grouped column, but elsewhere "1,2" stays one word and
            // is a fault. An empty cell has no words and passes.
            var numbers = text.Split(Grouped.Contains(column) ? [';', ','] : [';'], StringSplitOptions.RemoveEmptyEntries);
            if (Array.Find(numbers, static word => !int.TryParse(word, out _)) is { } odd)
                throw level.Fault($"{column} takes whole numbers, and '{odd}' is none that fits");
        }

        _levels.Add(cells);

        // Asks the cells and not the default, since the level may have set another TYPE.
        bool ladder = Ladders.Contains(cells["TYPE"].ToString());
        // A phase without any map lines counts as empty too. Levels outside the ladders may have
        // empty phases.
        if (ladder && scenes.Find(static phase => phase.Children.TrueForAll(static row => row.Name.Trim('.') == "")) is { } empty)
            throw empty.Fault("nobody is on the phase's map");

        // Outside the ladders nothing is said of stars unless beat= asks for it. Underscores stand
        // for spaces: the_boss with stars 3,5 reads "Three stars: the boss in 3 launches. Two
        // stars: in 5."
        var beaten = level.Get("beat", !ladder ? "" : bosses.Length > 0 ? "the_boss" : "all");
        var place = ladder ? $"{number} " : "";
        _english.Add(id, place, Said(level, "name"), Said(level, "says"),
            beaten == "" ? "" : $"Three stars: {beaten.Replace('_', ' ')} in {stars[0]} launches. Two stars: in {stars[1]}.");
        _chinese.Add(id, place, SaidInChinese(level, "name"), SaidInChinese(level, "says"),
            beaten == "" ? "" : $"三星：{stars[0]}次出手内击败{(beaten == "all" ? "全部" : "首领")}。两星：{stars[1]}次。");
    }

    /// <summary>
    /// Adds the row of one phase and gives back who stands in it, for the level to sum up.
    /// </summary>
    private List<Placed> MakePhase(Line level, Line phase, string id, string name)
    {
        var placed = Read(level, phase);
        var props = phase.Get("props", "").Split(',', StringSplitOptions.RemoveEmptyEntries);
        float hp = phase.Get("hp", 1), bossHp = phase.Get("boss_hp", 1);

        // The columns of monsters are lists side by side: the same place in each belongs to the
        // same monster, so all must be made from placed in its order and none may leave anyone
        // out. Positions are written with a point whatever the culture, because the comma parts x
        // from z. If a phase is marked both last and boss, last wins.
        var cells = new Dictionary<string, object>
        {
            ["ID"] = id, ["ELEMENT_NAME"] = name, ["PHASE_TYPE"] = phase.Has("last") ? 4 : phase.Has("boss") ? 3 : 1, ["DAMAGE_RATIO"] = phase.Get("hurt", 1),
            ["MONSTER_ID"] = placed.Select(monster => monster.Kind.Id), ["MONSTER_POSITION"] = placed.Select(monster => FormattableString.Invariant($"{monster.X},{monster.Z}")),
            ["MONSTER_ATTRIBUTE"] = placed.Select(monster => monster.Element), ["MONSTER_TYPE"] = placed.Select(monster => monster.Role), ["MONSTER_DIR"] = placed.Select(_ => 180),
            ["MONSTER_SIZE_TYPE"] = placed.Select(monster => monster.Kind.Size), ["MONSTER_SCALE"] = placed.Select(monster => monster.Size),
            ["MONSTER_RADIUS"] = placed.Select(monster => monster.Kind.Radius * monster.Size), ["MONSTER_SIDE"] = placed.Select(_ => "0,0"),
            // Neighbours shouldn't all strike after the same launch.
            ["MONSTER_SUB_WAIT_COUNT"] = placed.Select((monster, i) => monster.Role == Boss ? 0 : i % 3),
            ["MONSTER_HP_RATIO"] = placed.Select(monster => monster.Role == Boss ? bossHp : hp), ["BOSS_HP_COUNT"] = phase.Get("bars", 1),
            ["PROP_ID"] = props, ["PROP_WEIGHT"] = props.Select(_ => 0.2f), ["PROP_TURN"] = props.Select(_ => 2),
            ["SCENE_ID"] = new[] { phase.Get("ground", Wall), Wall, phase.Get("sides", Wall), phase.Get("sides", Wall) },
        };
        foreach (var (column, value) in Set(phase, _phases))
            cells[column] = value;
        _phases.Add(cells);
        return placed;
    }

    /// <summary>The columns that a line gives itself.</summary>
    private static IEnumerable<(string Column, string Value)> Set(Line line, TableFile table) =>
        table.Columns.Where(line.Sets).Select(column => (column, line.Get(column, "")));

    /// <summary>
    /// Walks through the map from the far wall to the near one and from left to right, which sets
    /// the order of all lists of the phase.
    /// </summary>
    private List<Placed> Read(Line level, Line phase)
    {
        var guards = phase.Get("guards", "");
        var placed = new List<Placed>();

        for (var z = 0; z < phase.Children.Count; z++)
        {
            var row = phase.Children[z];
            var places = row.Word(0);
            if (places.Length != Places)
                throw row.Fault($"'{places}' has {places.Length} places instead of {Places}");

            for (var x = 0; x < places.Length; x++)
            {
                var letter = places[x];
                if (letter == '.')
                    continue;
                if (!_kinds.TryGetValue(letter, out var kind))
                    throw row.Fault($"no monster has the letter '{letter}'");

                // The order matters: a barrier stays one even if its letter is a capital, and a
                // capital is a boss even if guards= names it.
                var role = kind.IsBarrier ? Barrier : char.IsUpper(letter) ? Boss : guards.Contains(letter) ? Guard : Pawn;
                // The third line would be at 3.8 - 2 * 0.8, and rounding clears the remains of
                // such sums, so that the table says 2.2.
                placed.Add(new Placed(kind, role, ElementOf(level, letter), x * Wide + Left, MathF.Round(Far - z * Deep, 2), role == Boss ? phase.Get("boss_size", 1f) : 1));
            }
        }

        return placed;
    }

    /// <summary>
    /// A letter in no list is found at -1 and so gets 0, one under shadow gets 3. If several
    /// elements list it, the first counts.
    /// </summary>
    private static int ElementOf(Line level, char letter) => 1 + Array.FindIndex(Elements, element => level.Get(element, "").Contains(letter));

    /// <summary>
    /// The first word is the line's own name and is left out.
    /// </summary>
    private static string Said(Line level, string name) => string.Join(' ', Find(level, name).Words[1..]);

    /// <summary>The line below it, if there is one.</summary>
    private static string? SaidInChinese(Line level, string name) => Find(level, name).Children is [var line, ..] ? string.Join(' ', line.Words) : null;

    private static Line Find(Line level, string name) =>
        level.Children.Find(line => line.Name == name) ?? throw level.Fault($"the level needs a line '{name}'");
}
