/*
 * Checks how Heroes.Read turns rows with words in braces into rows for the heroes of the real
 * content art, by way of a temporary file that Filled writes anew before each read.
 */
using Xunit;

namespace Content.Tests;

public sealed class HeroTests : IDisposable
{
    private readonly Art _art = new(Path.Combine(ContentTests.Root(), "content", "art"));
    private readonly string _file = Path.GetTempFileName();

    public void Dispose() => File.Delete(_file);

    [Fact]
    public void A_row_with_words_is_there_for_each_hero_that_has_them()
    {
        string[] ids = Filled("{id}").Split('\n');
        Assert.Equal(["110001", "110002"], ids[..2]);
        Assert.Equal($"all:{string.Join(',', ids)}", Filled("all:[{id},]"));
        Assert.Equal(ids.Order(), Filled("{blade}\n\n{staff}").Split('\n', StringSplitOptions.RemoveEmptyEntries).Order());
        Assert.Equal(["110001@a", "110001@b", "110002@a"], Filled("{id}@a\n{id}@b").Split('\n')[..3]);
        // Speed cancels out, so 7/3 is left and ':2' rounds it to 2.33, whereas a result of zero
        // leaves nothing after the '@'.
        Assert.Equal("2.33@", Filled("{speed/speed*7/3:2}@{speed*0}").Split('\n')[0]);
        Assert.EndsWith(":2 no hero of heroes.txt has all words in braces: {id}@{shoes}", Assert.Throws<RecipeException>(() => Filled("{id}\n{id}@{shoes}")).Message);
    }

    private string Filled(string rows)
    {
        File.WriteAllText(_file, rows);
        return Heroes.Read(_art, _file);
    }
}
