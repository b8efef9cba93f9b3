/*
 * Reads the index once, at construction, and answers lookups by name from memory afterwards. Add
 * turns a line into a sprite or a further name for one, and Page supplies the material that
 * sprites of the same page share. Without an index the atlas stays empty, so lookups return null.
 */
using System.Globalization;

namespace Engine;

/// <summary>All sprites that the content builder has listed: a line for each, or for another name of one.</summary>
public sealed class SpriteAtlas
{
    private const string Address = "Sprites/index";

    /// <summary>Sprites are drawn with so many pixels for each interface unit.</summary>
    private const float Density = 2;

    private readonly Dictionary<string, SpriteArt> _byName = [];
    private readonly Dictionary<string, Material> _pages = [];
    private readonly HashSet<string> _missed = [];
    private readonly List<SpriteArt> _all = [];

    public SpriteAtlas()
    {
        using var stream = Files.Open(Address);
        if (stream is null)
        {
            Log.Warning($"There is no list of sprites at {Address}.");
            return;
        }

        using var reader = new StreamReader(stream);
        for (int number = 1; reader.ReadLine() is { } line; number++)
        {
            // Blank lines and those starting with // are skipped. A line that Add refuses is
            // logged with its number, and reading goes on.
            if (line.Length > 0 && !line.StartsWith("//", StringComparison.Ordinal) && !Add(line.Split(' ')))
                Log.Error($"{Address}:{number} can't be read: {line}");
        }
    }

    public IReadOnlyList<SpriteArt> All => _all;

    public SpriteArt? Find(string name, string felt = "")
    {
        // The variant is sought under the sprite's own name, so it is found through another name
        // too: if "b" stands for "a", "b" on felt "x" gives "a_x". Without a variant the plain
        // sprite serves.
        if (_byName.TryGetValue(name, out var sprite))
            return felt.Length > 0 && _byName.TryGetValue($"{sprite.Name}_{felt}", out var felted) ? felted : sprite;

        // Add is false for a name already in the set, so a miss is logged once and not with every
        // lookup.
        if (name.Length > 0 && _missed.Add(name))
            Log.Info($"There is no sprite '{name}'.");
        return null;
    }

    private bool Add(string[] words)
    {
        // Two words are a new name and a known one, which must stand further up in the index.
        if (words.Length == 2)
            return _byName.TryGetValue(words[1], out var known) && _byName.TryAdd(words[0], known);

        var numbers = new float[8];
        for (int i = 0; i < numbers.Length; i++)
        {
            if (words.Length != 10 || !float.TryParse(words[i + 2], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return false;
        }

        var page = Page(words[1]);
        var (width, height) = (page.MainTexture!.Width, page.MainTexture.Height);
        // The index counts pixels from the top of the page, Uv from the bottom. On a page 1024
        // high, a sprite at 0 with height 256 gets a Uv.Y of 0.75 and is 128 units high.
        var sprite = new SpriteArt(
            words[0],
            page,
            new(numbers[0] / width, 1 - (numbers[1] + numbers[3]) / height, numbers[2] / width, numbers[3] / height),
            new(numbers[2] / Density, numbers[3] / Density),
            new(numbers[4] / Density, numbers[5] / Density, numbers[6] / Density, numbers[7] / Density));
        _all.Add(sprite);
        return _byName.TryAdd(words[0], sprite);
    }

    private Material Page(string name)
    {
        if (!_pages.TryGetValue(name, out var page))
            _pages[name] = page = new(Widget.PlainShader) { MainTexture = Texture.Load($"Sprites/page{name}") };
        return page;
    }
}
