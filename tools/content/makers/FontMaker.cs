/*
 * Finds the typefaces of a fixed table among the installed fonts and copies each into the output.
 * Jobs, Need and Find all go through the table by short name, and share one index of the font
 * folders.
 */
namespace Content;

/// <summary>Copies the typefaces from the system's packages under the names that texts use.</summary>
public static class FontMaker
{
    private static readonly (string Name, string File, string Package)[] _fonts =
    [
        ("title", "LeagueSpartan-ExtraBold.otf", "fonts-league-spartan"),
        ("head", "LeagueSpartan-Bold.otf", "fonts-league-spartan"),
        ("text", "Cabin-SemiBold.otf", "fonts-cabin"),
        ("other", "NotoSans-Bold.ttf", "fonts-noto-core"),
        ("arabic", "NotoSansArabic-Bold.ttf", "fonts-noto-core"),
        ("hebrew", "NotoSansHebrew-Bold.ttf", "fonts-noto-core"),
        ("thai", "NotoSansThai-Bold.ttf", "fonts-noto-core"),
        ("chinese", "wqy-microhei.ttc", "fonts-wqy-microhei"),
        ("smileys", "Symbola_hint.ttf", "fonts-symbola"),
    ];

    /// <summary>
    /// The folders are searched once, at the first question. If a file name occurs twice the first
    /// path wins, so system folders go before the user's own; without DistinctBy the dictionary
    /// would throw.
    /// </summary>
    private static readonly Lazy<Dictionary<string, string>> _installed = new(() =>
        new[] { "/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".fonts") }
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            .DistinctBy(Path.GetFileName)
            .ToDictionary(path => Path.GetFileName(path)!));

    /// <summary>
    /// A missing typeface still gets a job, with the bare file name as its input. The job then
    /// fails in Need with the advice, instead of the whole list failing here.
    /// </summary>
    public static IEnumerable<Job> Jobs() => _fonts.Select(font => new Job("font " + font.Name, [Find(font.Name) ?? font.File], output =>
        output.Write($"Font/{font.Name}{Path.GetExtension(font.File)}", File.ReadAllBytes(Need(font.Name)))));

    /// <summary>The file of a typeface, or a fault that says how to get it.</summary>
    public static string Need(string name)
    {
        var (_, file, package) = _fonts.First(font => font.Name == name);
        return Find(name) ?? throw new IOException($"the typeface {file} is missing; ./play installs the package {package}");
    }

    /// <summary>
    /// Null means that the file isn't installed. A name outside the table throws.
    /// </summary>
    public static string? Find(string name) => _installed.Value.GetValueOrDefault(_fonts.First(font => font.Name == name).File);
}
