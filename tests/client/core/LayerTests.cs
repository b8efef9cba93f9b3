/*
 * Reads the sources in the core folder and fails on words that name a type from another namespace
 * of the client's assembly, so that the core can't come to depend on them.
 */
using System.Text.RegularExpressions;

namespace Client.Tests.Core;

public partial class LayerTests
{
    [Fact]
    public void The_core_names_nothing_that_stands_on_it()
    {
        // A generic type's name ends in a backtick and a number, which sources don't contain, so
        // that part is cut off.
        var above = typeof(NGlobal).Assembly.GetTypes()
            .Where(type => type is { IsNested: false, Namespace: not (null or "Client.Core") }).Select(type => type.Name.Split('`')[0]).ToHashSet();

        Assert.Empty(
            from file in Directory.GetFiles(Path.Combine(GameData.Folder, "../client/core"), "*.cs", SearchOption.AllDirectories)
            from word in Words().Matches(CommentsAndTexts().Replace(File.ReadAllText(file), ""))
            where above.Contains(word.Value)
            select $"{Path.GetFileName(file)}: {word.Value}");
    }

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Words();

    [GeneratedRegex("//.*|\"[^\"]*\"")]
    private static partial Regex CommentsAndTexts();
}
