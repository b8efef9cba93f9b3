/*
 * Checks the templates in the game's ui folder one by one, except the styles and the samples, and
 * fails on faults of level Error; warnings pass here. Source, loop and words are set up before the
 * first check.
 */
namespace Client.Tests;

public class TemplateFileTests
{
    [Fact]
    public void Templates_are_without_faults()
    {
        string folder = Path.Combine(GameData.Folder, "ui");
        Files.Source = new FolderFiles(folder);
        _ = new Loop();
        InterfaceWords.Register();

        var addresses = Directory.EnumerateFiles(folder, "*.ui", SearchOption.AllDirectories)
            .Select(f => Path.ChangeExtension(Path.GetRelativePath(folder, f), null))
            .Where(a => a != "Frame/Styles" && !a.StartsWith("UI/Samples/", StringComparison.Ordinal));
        var faults = addresses.Select(a => Templates.Check([a]))
            .SelectMany(all => all)
            .Where(f => f.Level == LogLevel.Error);
        Assert.Empty(faults);
    }
}
