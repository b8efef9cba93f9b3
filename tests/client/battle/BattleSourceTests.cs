/*
 * Reads the battle's source files as text and fails on any word that equals the name of a panel
 * type. Comments and strings count too, since the search knows nothing of syntax.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

public sealed partial class BattleSourceTests
{
    [Fact]
    public void The_battle_names_no_panel_since_it_runs_without_a_screen()
    {
        // Reflection collects the panels, so a new one is covered without a change here.
        var panels = typeof(NViewBase).Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(NViewBase)) || type.IsAssignableTo(typeof(NViewContainerBase)))
            .Select(static type => type.Name).ToHashSet();
        // Each hit becomes "file: word", which a failure then shows.
        Assert.Empty(
            from file in Directory.EnumerateFiles(Path.Combine(GameData.Folder, "../client/battle"), "*.cs", SearchOption.AllDirectories)
            from word in Words().Matches(File.ReadAllText(file))
            where panels.Contains(word.Value)
            select $"{Path.GetFileName(file)}: {word.Value}");
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Words();
}
