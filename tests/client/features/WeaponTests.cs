/*
 * Compares what the client reckons about a hero's weapons with what a home server answers. The
 * constructor loads the data, starts the scripts on the server's line, logs in and loads the
 * player, in this order. Requests are answered only while that line is run, so the tests wait with
 * Until before they look at the result. One test skips the server and feeds small tables to the
 * reckoning itself.
 */
using Client.Tests.Net;

namespace Client.Tests;

/// <summary>A hero's weapons as the client reckons with them, beside what the server makes of them.</summary>
public sealed class WeaponTests : IDisposable
{
    private const int Corin = 110001;

    private readonly HomeServer _home = new(startLevel: 10);
    private readonly GameScripts _scripts;

    public WeaponTests()
    {
        GameData.Load();
        _scripts = new(_home);
        _home.LogIn();
        _home.Load();
    }

    private static NDataWeaponPackage Weapons => NGlobal.MGame.WeaponPackage;
    /// <summary>
    /// Read anew at each use, so a test has to copy it before a request in order to see the
    /// difference.
    /// </summary>
    private static int Gold => NGlobal.MGame.playerInfo.Gold;

    public void Dispose()
    {
        _scripts.Dispose();
        _home.Dispose();
    }

    [Theory]
    [InlineData(WeaponType.SpecialWeapon)]
    [InlineData(WeaponType.HolyStone)]
    [InlineData(WeaponType.HolyRing)]
    public void The_client_foresees_ranks_prices_and_strengths(WeaponType type)
    {
        // Asked before the request, since rank, price and gold all change with it.
        int rank = Weapons.GetRankUpMaxLevelByActorIdAndType(Corin, type), price = Weapons.GetRankUpMaxCostByActorIdAndType(Corin, type), gold = Gold;
        Assert.Equal(10, rank);
        Assert.True(Ask(Weapons.RequestWeaponQuickRankUp));
        Assert.Equal((rank, gold - price), (Weapons.GetWeaponRankByActorIdAndType(Corin, type), Gold));

        // The weapon has reached the highest rank that the hero's level allows, so the same
        // request is now refused.
        Assert.False(Ask(Weapons.RequestWeaponQuickRankUp));
        Assert.True(Weapons.CanPointByActorId(Corin));
        Assert.True(Ask(Weapons.RequestWeaponQualityUp));
        Assert.True(Ask(Weapons.RequestStarUp));

        List<int> types = [];
        List<FP> values = [];
        // Fills two lists side by side: the value at an index belongs to the type at the same
        // index.
        Weapons.GetValidPropertyByActorId(Corin, types, values);
        var hero = NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(Corin)!;
        Assert.Equal(
            [hero.BloodOffset, hero.PhysicalAttackOffset, hero.PhysicalDefenceOffset],
            new[] { 1, 2, 4 }.Select(stat => values[types.IndexOf(stat)].AsFloat()), (a, b) => MathF.Abs(a - b) < 0.1f);

        // Sends one request and runs the line until its answer is in. The null tells "no answer
        // yet" from a refusal.
        bool Ask(Action<int, WeaponType, Callback<bool>> request)
        {
            bool? done = null;
            request(Corin, type, answer => done = answer);
            _home.Line.Until(() => done != null);
            return done!.Value;
        }
    }

    [Fact]
    public void A_tap_on_food_takes_the_gold_that_it_names()
    {
        var lobby = _home.OpenLobby();
        lobby.OverLayerView("UIMainWeapon", NIntent.With(("_cardId", Corin)));
        _home.Line.Until(() => lobby.ViewByNameSyn("UIMainWeapon") != null);
        var page = (UIMainWeapon)lobby.ViewByNameSyn("UIMainWeapon")!;
        page.slots[1].Node.Send("OnClick");
        int gold = Gold;
        page.foods[0].Node.Send("OnClick");
        // The click only sends the request; the gold falls when the answer arrives.
        _home.Line.Until(() => Gold != gold);
        Assert.Equal(page.foodPrices[0].Text, $"{gold - Gold}");
    }

    [Theory]
    [InlineData(21, 35, 3)]
    [InlineData(40, 45, 10)]
    public void Strengths_count_each_quality_rank_and_star_where_it_was_gained(int quality, int rank, int star)
    {
        const string columns = "BLOOD";
        // Ranks up to 20 belong to quality 10, up to 30 to quality 20 and up to 40 to quality 21.
        NGlobal.SysWeaponQualityAndLevelMaxList = GameData.Table<NSysWeaponQualityAndLevelMaxList>("ID@ACTOR_ID@ITEM_ID@QUALITY@MAX_LEVEL\n1@5@7@10@20\n2@5@7@20@30\n3@5@7@21@40");
        NGlobal.SysWeaponQualityPropertyList = GameData.Table<NSysWeaponQualityPropertyList>($"ID@ITEM_ID@QUALITY@{columns}\n1@7@10@1000\n2@7@20@1000");
        NGlobal.SysWeaponRankPropertyList = GameData.Table<NSysWeaponRankPropertyList>($"ID@ITEM_ID@QUALITY@{columns}\n1@7@10@1\n2@7@20@1\n3@7@21@1\n4@7@40@1");
        // Every star from 0 to 11 has a row, so it isn't a missing row that stops the count at
        // eight.
        NGlobal.SysWeaponStarPropertyList = GameData.Table<NSysWeaponStarPropertyList>(
            $"ID@ITEM_ID@STAR@{columns}\n" + string.Join('\n', Enumerable.Range(0, 12).Select(s => $"{s}@7@{s}@100")));

        List<int> types = [];
        List<FP> values = [];
        Weapons.GetValidPropertyByParams(5, 7, quality, rank, star, types, values);

        // For 21, 35 and 3 that is 2000 from qualities 10 and 20, 35 from the ranks (20 + 10 + 5)
        // and 300 from the stars: 2335. For 40, 45 and 10 it is 2000 + 45 + 800 = 2845, as stars
        // beyond the eighth add nothing.
        Assert.Equal(2000 + rank + 100 * Math.Min(star, 8), Assert.Single(values).AsInt());
    }
}
