/*
 * Compares the numbers that the client works out for a guardian beast with those that the server
 * sends. The constructor loads the tables, logs in and loads the player; each test then raises the
 * beast by requests, one after another, since Do hands each request a callback that ends the step.
 * The results are read back from ShenShouPackage and set against the client's own calculation,
 * with a small tolerance because they are floating-point numbers.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A guardian beast as its tables and panels tell of it, beside what the server makes of it.</summary>
public sealed class BeastGrowthTests : IDisposable
{
    private const int Kettle = 180001;

    private readonly HomeServer _home = new(startLevel: 12);

    public BeastGrowthTests()
    {
        GameData.Load();
        _home.LogIn();
        _home.Load();
    }

    private static NDataShenShouPackage Beasts => NGlobal.MGame.ShenShouPackage;

    public void Dispose() => _home.Dispose();

    [Fact]
    public void The_client_foresees_what_the_server_gives()
    {
        Assert.True(Beasts.HasPoint());
        _home.Do(done => NRequest.RequestCallShenShou(Kettle, () => done()));
        _home.Do(done => NRequest.RequestShenShouRankUp(Kettle, 230103, 1, () => done()));
        _home.Do(done => NRequest.RequestShenShouQualityUp(Kettle, () => done()));
        var raised = Beasts.GetOwnedShenShouInfoById(Kettle)!;
        // Only the id, quality, star and level are handed over, so Blood and MagicAttack have to
        // be worked out from them rather than copied from the server's record.
        var remembered = NDataShenShouPackage.Remembered(new() { ShenshouId = Kettle, Quality = raised.Quality, Star = raised.Star, Level = raised.Level });
        Assert.Equal([raised.Blood, raised.MagicAttack], [remembered.Blood, remembered.MagicAttack], (a, b) => MathF.Abs(a - b) < 0.1f);
        _home.Do(done => NRequest.RequestShenShouStarUp(Kettle, () => done()));

        var beast = Beasts.GetOwnedShenShouInfoById(Kettle)!;
        List<int> types = [];
        List<FP> values = [];
        // The call fills the two lists side by side: types 1, 2 and 3 belong to Blood,
        // PhysicalAttack and MagicAttack, and the comparison below relies on that order.
        NGlobal.SysShenShouList.GetValidPropertyByParams(Kettle, beast.Quality, beast.Level, beast.Star, beast.BrokenStar, types, values);
        Assert.Equal([1, 2, 3], types);
        Assert.Equal([beast.Blood, beast.PhysicalAttack, beast.MagicAttack], values.Select(value => value.AsFloat()), (a, b) => MathF.Abs(a - b) < 0.1f);
        Assert.Equal(beast.FightNum, Beasts.GetShenShouFightAddition(beast), 1f);
    }

    [Fact]
    public void A_new_star_is_compared_with_what_the_beast_had_just_before_it()
    {
        _home.Do(done => NRequest.RequestCallShenShou(Kettle, () => done()));
        _home.Do(done => NRequest.RequestShenShouRankUp(Kettle, 230103, 1, () => done()));
        OwnedShenShouInfo before;
        do
        {
            // Read again before each request, so that at the end it holds the state just before
            // the step that brought the star. The loop needs a reply to put a new record in place;
            // if the old one were altered, its star would change too and the condition would stay
            // true.
            before = Beasts.GetOwnedShenShouInfoById(Kettle)!;
            _home.Do(done => NRequest.RequestShenShouStarUp(Kettle, () => done()));
        }
        while (Beasts.GetShenShouStar(Kettle) == before.Star);

        List<int> types = [];
        List<FP> values = [];
        // StepsPerStar stands where the other test passes BrokenStar: the last state before a new
        // star counts as the old star with all its steps done.
        NGlobal.SysShenShouList.GetValidPropertyByParams(Kettle, before.Quality, before.Level, before.Star, NSysShenShouStarConfigList.StepsPerStar, types, values);
        Assert.Equal([before.Blood, before.PhysicalAttack, before.MagicAttack], values.Select(value => value.AsFloat()), (a, b) => MathF.Abs(a - b) < 0.1f);
    }
}
