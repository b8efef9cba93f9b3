/*
 * Maps the font addresses that the engine asks for to typefaces found below the system's font
 * folder, so that text is measured with real letters.
 */
namespace Engine.Tests;

/// <summary>The game's typefaces as the system's packages have installed them.</summary>
internal sealed class InstalledFonts : IFiles
{
    private static readonly Dictionary<string, string> Names = new()
    {
        ["Font/title"] = "LeagueSpartan-ExtraBold.otf",
        ["Font/text"] = "Cabin-SemiBold.otf",
        ["Font/other"] = "NotoSans-Bold.ttf",
        ["Font/arabic"] = "NotoSansArabic-Bold.ttf",
        ["Font/hebrew"] = "NotoSansHebrew-Bold.ttf",
        ["Font/thai"] = "NotoSansThai-Bold.ttf",
        ["Font/chinese"] = "wqy-microhei.ttc",
        ["Font/smileys"] = "Symbola_hint.ttf",
    };

    /// <summary>
    /// An unknown address gives null, but a known one whose typeface isn't installed throws at
    /// First, so the tests need all the packages they use.
    /// </summary>
    public Stream? Open(string address) => Names.TryGetValue(address, out var name)
        ? File.OpenRead(Directory.EnumerateFiles("/usr/share/fonts", name, SearchOption.AllDirectories).First())
        : null;
}
