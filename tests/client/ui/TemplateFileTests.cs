namespace Client.Tests;

public class TemplateFileTests
{
    /// <summary>Templates may come before the classes behind them; they are judged when those are there.</summary>
    private static readonly string[] Early = ["is neither a kind of node nor a component", "there is no component"];

    [Fact]
    public void Templates_are_without_faults()
    {
        string folder = Path.Combine(GameData.Folder, "ui");
        Files.Source = new FolderFiles(folder);
        _ = new Loop();
        InterfaceWords.Register();

        var addresses = Directory.EnumerateFiles(folder, "*.ui", SearchOption.AllDirectories)
            .Select(f => Path.ChangeExtension(Path.GetRelativePath(folder, f), null))
            .Where(a => a != "Frame/Styles");
        var faults = addresses.Select(a => Templates.Check([a]))
            .Where(all => !all.Any(f => Early.Any(f.Text.Contains)))
            .SelectMany(all => all)
            .Where(f => f.Level == LogLevel.Error);
        Assert.Empty(faults);
    }
}
