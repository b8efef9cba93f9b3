namespace Client.Tests;

public sealed class BondTests
{
    private const int Hero = 1, Friend = 2, Other = 3;

    /// <summary>A bond of two: 10 for each of them, 2 for each star up to the seventh, 20 for all stars. A hero with no stars isn't there.</summary>
    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(5, 0, 10 + 10, false)]
    [InlineData(5, 9, 20 + 24, false)]
    [InlineData(7, 9, 20 + 28 + 20, true)]
    public void Friends_and_their_stars_strengthen_a_hero(int friend, int other, int add, bool full)
    {
        NGlobal.MGame = new();
        List<OwnedCardInfo> heroes = [.. new[] { (Friend, friend), (Other, other) }.Where(hero => hero.Item2 > 0)
            .Select(hero => new OwnedCardInfo { ActorId = hero.Item1, Star = hero.Item2 })];
        NGlobal.MGame.CardInfoPackage.SetData(new object[] { heroes, new List<WantedCardInfo>() });
        NGlobal.SysInspireList = GameData.Table<NSysInspireList>(
            $"ID@HERO_ID@INAPIRE_TYPE@INAPIRE_NO_1@INAPIRE_NO_2@INAPIRE_NO_3@ATTR_TYPE@STAR_ADD@HERO_ADD@MAX_ADD\n1@{Hero}@1@{Friend}@0@{Other}@2@2@10@20");

        Assert.Equal((add, full), (NGlobal.SysInspireList.GetAttrAdd(Hero, 1), NGlobal.SysInspireList.IsFullAttr(Hero, 1)));
    }
}
