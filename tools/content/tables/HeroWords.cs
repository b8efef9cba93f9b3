/*
 * Builds one dictionary of words for a hero and one for each of its skins, which Heroes then puts
 * into rows. The steps in Of depend on their order: AddLook reads what AddStrengths has found out,
 * and Skin copies the hero's finished words before it gives them a look of their own. Since Heroes
 * leaves out a row for whoever lacks one of its words, a word that is missing on purpose decides
 * who gets a row, and one that is missing by mistake has to be a fault here.
 */
namespace Content;

/// <summary>The words that rows can use of a hero: all values of its paragraph in heroes.txt, and what follows from them.</summary>
public sealed class HeroWords(Art art)
{
    /// <summary>
    /// Some of these are only handed on to the rows, but without them the hero would drop out of
    /// those rows with no word of it.
    /// </summary>
    private static readonly string[] _needed = ["colour", "moves", "plays", "ready", "charged", "friend"];

    /// <summary>
    /// Each becomes two words, the hero's own and one with "weapon." before it. What isn't given is
    /// "0" and not absent, so that no row is lost.
    /// </summary>
    private static readonly string[] _strengths =
    [
        "blood", "physicalAttack", "magicAttack", "physicalDefence", "magicDefence", "physicalCritical", "magicCritical",
        "physicalPenetrate", "magicPenetrate", "physicalStealLife", "magicStealLife", "speed",
    ];

    /// <summary>What can charge an active skill besides each phase, and the rows that do so.</summary>
    private static readonly Dictionary<string, string> _charges = new()
    {
        ["hits"] = "2:390002", ["hurts"] = "3:390003", ["turns"] = "4:390004", ["sparks"] = "6:390006",
    };

    /// <summary>A hurt that charges the guardian beast only.</summary>
    private const string ForTheBeast = "3:390013";

    /// <summary>What only a hero has, and not its other looks.</summary>
    private static readonly string[] _own = ["id", "stone", "weapon", "rare", "blade", "staff"];

    /// <summary>The hero, and then its other looks.</summary>
    public IEnumerable<Dictionary<string, string>> Of(Line hero)
    {
        if (Array.Find(_needed, value => !hero.Values.ContainsKey(value)) is { } missing)
            throw hero.Fault($"the hero needs {missing}=");

        var words = new Dictionary<string, string>(hero.Values);
        AddNames(words, hero);
        AddStrengths(words, hero);
        AddHabits(words, hero);
        AddLook(words, hero.Word(1), hero.Word(2), hero);
        // The skins are made only when the result is walked through, so their faults come then,
        // and the hero's words must stay unchanged until that is done.
        return hero.Children.Where(static line => line.Name == "skin").Select((skin, i) => Skin(words, skin, i + 1)).Prepend(words);
    }

    private void AddNames(Dictionary<string, string> words, Line hero)
    {
        var id = hero.Word(1);
        // Only the last two digits count: hero 1207 has the stone 220007, the weapon 235007 and
        // the skills 2107. Two heroes with the same last digits would share them.
        var number = (int)hero.ToNumber(id) % 100;
        words["id"] = id;
        words["stone"] = $"{220000 + number}";
        words["weapon"] = $"{235000 + number}";
        words["skills"] = $"21{number:00}";
        words["name"] = Name(hero, "English");
        words["chineseName"] = Name(hero, "Chinese");
        words["says"] = string.Join(' ', Part(hero, "says").Words[1..]);
        words["stones"] = Part(hero, "stones").Word(1) is var levels && !levels.Contains(',') ? levels : throw hero.Fault($"';' stands between levels, not ',': {levels}");
        words["rarity"] = hero.Has("rare") ? "2" : "1";
        // Only rare heroes have this word, so a row with {rare} is there for them alone, while
        // {rarity} suits everyone.
        if (hero.Has("rare"))
            words["rare"] = id;
    }

    private static void AddStrengths(Dictionary<string, string> words, Line hero)
    {
        Line born = Part(hero, "born"), weapon = Part(hero, "weapon");
        foreach (var strength in _strengths)
        {
            words[strength] = born.Get(strength, "0");
            words["weapon." + strength] = weapon.Get(strength, "0");
        }

        float physical = born.Get("physicalAttack", 0), magic = born.Get("magicAttack", 0);
        words["attack"] = $"{Math.Max(physical, magic)}";
        // The cast comes before the division, so this divides whole numbers: an attack of 127
        // gives 12.
        words["str"] = $"{(int)physical / 10}";
        words["dex"] = $"{(int)born.Get("speed", 0) / 10}";
        words["intel"] = $"{(int)magic / 10}";

        // Who strikes harder than they cast carries a blade, the others a staff.
        words[magic > physical ? "staff" : "blade"] = words["id"];
        // These two are there for everyone, unlike blade and staff, of which a hero has just one.
        // Equal attacks count as physical.
        words["physical"] = magic > physical ? "0" : "1";
        words["magical"] = magic > physical ? "1" : "0";
    }

    private void AddHabits(Dictionary<string, string> words, Line hero)
    {
        var plays = hero.Values["plays"];
        // The paragraph gives the way of playing by name, but from here on the word holds the ID
        // of its row.
        words["plays"] = Array.Find(Rows("NAIInfos"), row => row["ElementName"] == plays)?["ID"] ?? throw hero.Fault($"NAIInfos has no way of playing '{plays}'");

        var charges = hero.Values["charged"].Split(',')
            .Select(by => _charges.GetValueOrDefault(by) ?? throw hero.Fault($"'{by}' charges nothing: {string.Join(", ", _charges.Keys)}")).ToList();
        // Unless hurts already charge the hero, the beast gets its own row: "turns,hits" ends as
        // 2:390002;3:390013;4:390004.
        if (!charges.Contains(_charges["hurts"]))
            charges.Add(ForTheBeast);
        words["charged"] = string.Join(';', charges.Order());
        // Skin may change the colour but leaves this word alone, so a skin still knows its hero's
        // colour and falls back on it.
        words["feature"] = hero.Values["colour"];
    }

    private Dictionary<string, string> Skin(Dictionary<string, string> hero, Line skin, int number)
    {
        // Without an id of its own, a skin gets no row that has {id} in it, only those that ask
        // for {look} and the other words it keeps.
        var words = hero.Where(static word => !_own.Contains(word.Key)).ToDictionary();
        words["colour"] = skin.Get("colour", hero["feature"]);
        // The number is put after the hero's id as text: the first skin of hero 1207 has the look
        // 12071.
        AddLook(words, hero["id"] + number, skin.Word(1), skin);
        return words;
    }

    /// <summary>
    /// Serves both heroes and skins. The words must already hold moves, colour and magical; the
    /// line is the one that faults point to.
    /// </summary>
    private void AddLook(Dictionary<string, string> words, string id, string name, Line line)
    {
        var figure = art.Recipes.Find(name, line);
        var (moves, radius) = (words["moves"], figure.Get("radius", ""));
        if (!LineReader.Read(art.Find("effects/colours.txt"), "").Exists(colour => colour.Name == words["colour"]))
            throw line.Fault($"effects/colours.txt has no colour '{words["colour"]}'");

        words["look"] = id;
        words["figure"] = name;
        words["class"] = figure.Children.Find(static child => child.Name == "colours")?.Values.GetValueOrDefault("class") ?? throw figure.Fault("a hero's colours need a class");
        // One way to move can have several rows, one for each radius; only the first word of
        // ElementName tells which way it is.
        var ways = Rows("NMoveInfos").Where(row => row["ElementName"].Split(' ')[0] == moves).ToArray();
        if (ways.Length == 0)
            throw line.Fault($"NMoveInfos has no way to move '{moves}'");

        // The radius is compared as text, so 0.6 and 0.60 are not the same. A figure that gives
        // none matches only a row whose Radius is empty.
        words["move"] = Array.Find(ways, row => row["Radius"] == radius)?["ID"] ?? throw line.Fault(
            $"NMoveInfos lets no figure with radius={radius} {moves}, only with {string.Join(" or ", ways.Select(static row => row["Radius"]))}: change the figure or add a row");
        // Whoever isn't magical gets an empty word instead of none, so that rows with {glint} are
        // still made for them.
        words["glint"] = words["magical"] == "1" ? $";OnLive:glint_{words["colour"]}" : "";

        // Some grounds harm those with one label: who fights close by, or the others.
        words["label"] = words["class"] is "Warrior" or "Tank" ? "1" : "2";
    }

    private static Line Part(Line hero, string name) => hero.Children.Find(line => line.Name == name) ?? throw hero.Fault($"the hero needs a line '{name}'");

    /// <summary>
    /// The key for hero 1207 is "11207,". All that follows it is the name, even if there are more
    /// commas.
    /// </summary>
    private string Name(Line hero, string language)
    {
        var key = $"1{hero.Word(1)},";
        var text = File.ReadLines(art.Find($"../Text/{language}.bytes")).FirstOrDefault(line => line.StartsWith(key, StringComparison.Ordinal));
        return text?[key.Length..] ?? throw hero.Fault($"the hero has no name: {language}.bytes needs a line '{key}'");
    }

    /// <summary>
    /// Reads the file anew on each call and gives each row as a dictionary by the names in the
    /// first line.
    /// </summary>
    private Dictionary<string, string>[] Rows(string table)
    {
        var rows = File.ReadLines(art.Find($"../Text/{table}.bytes")).Select(static row => row.Split('@')).ToArray();
        // Whatever is no row is named when the table is made.
        return [.. rows[1..].Where(row => row.Length == rows[0].Length).Select(row => rows[0].Zip(row).ToDictionary(static cell => cell.First, static cell => cell.Second))];
    }
}
