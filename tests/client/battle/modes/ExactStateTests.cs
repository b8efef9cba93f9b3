/*
 * Compares the whole written state of two battles that were played alike for three turns.
 */
namespace Client.Tests;

public class ExactStateTests
{
    [Fact]
    public void Two_ends_tell_the_same_until_one_goes_astray_by_the_least_bit()
    {
        string first = After(turns: 3);
        Assert.Equal(first, After(turns: 3));

        // Merely reading this draws a number, which the written state must show.
        _ = NGlobal.CustomRandom.BuffOddRnd;
        Assert.NotEqual(first, ExactState.Write());
    }

    private static string After(int turns)
    {
        var battle = new Battles(Battles.Level(300102));
        battle.RunUntil(() => battle.Turns.Count == turns);
        return ExactState.Write();
    }
}
