/*
 * Checks how NDataTreasurePackage reckons with treasures: whether one can rise, what an update
 * changes and which gains it names. The constructor loads the game data and then puts small tables
 * in the place of two global ones, so the expected costs and gains come from those rows. Each test
 * first calls Have, which fills both the bag and the package, and then asks the package.
 */
namespace Client.Tests;

public sealed class TreasureTests
{
    private const int Lamp = 10, Glass = 11, Wick = 12, Ore = 20;

    private readonly NDataTreasurePackage _treasures;

    public TreasureTests()
    {
        GameData.Load();
        NGlobal.MGame = new();
        _treasures = NGlobal.MGame.TreasureInfoPackage;
        // Lamp gains 10 blood at level 1 and 10 more at level 2, for 0 and for 999. The row of
        // level 5 names 7, which must not show up at level 2.
        NGlobal.SysTreasurePropertyList = GameData.Table<NSysTreasurePropertyInfoList>(
            $"ID@ITEM_ID@LEVEL@EFFECT_ACTOR_ID@TYPE@BLOOD\n1@{Lamp}@1@0,999@1@10\n2@{Lamp}@2@0,999@1@10\n3@{Lamp}@5@7@1@10");
        // The row of level 3 prices the step from 2 to 3: three pieces of ore for Lamp, nine for
        // Glass or Wick.
        NGlobal.SysTreasureItemConsumeList = GameData.Table<NSysTreasureItemConsumeList>(
            $"ID@ITEM_ID@LEVEL@RANK_UP_NEED_ITEMS\n1@{Lamp}@3@10,{Ore},3;\n2@{Glass}@3@10,{Ore},9;\n3@{Wick}@3@10,{Ore},9;");
    }

    /// <summary>The treasure stands at level 2 and takes three pieces of ore.</summary>
    [Theory]
    [InlineData(3, 3, 3, true)]
    [InlineData(3, 2, 3, false)]
    [InlineData(3, 3, 2, false)]
    [InlineData(2, 2, 9, false)]
    public void A_treasure_rises_when_all_its_parts_are_ahead_and_the_bag_has_enough(int glass, int wick, int ore, bool can)
    {
        Have(2, glass, wick, ore);
        Assert.Equal(can, _treasures.CheckMainTreasurePoint(Lamp));
        // The lobby looks at the parts, too. With everything at level 2 and nine pieces of ore,
        // Lamp has to wait for its parts, but one of them can be paid for.
        Assert.Equal(can || ore == 9, _treasures.CheckLobbyMenuTreasure());
    }

    [Fact]
    public void A_risen_treasure_takes_the_place_of_what_it_was()
    {
        Have(0, 1, 1, 0);
        _treasures.Update(new() { ItemId = Glass, Level = 2, TreasureFightNum = 5 });
        _treasures.Update(new() { ItemId = Lamp, Level = 1, TreasureFightNum = 7 });
        // Ore is neither a main treasure nor a part, so its 100 must not count: the power stays 5
        // + 7 = 12.
        _treasures.Update(new() { ItemId = Ore, Level = 1, TreasureFightNum = 100 });

        Assert.Equal([2, 1], _treasures.GetTreasureInfoResponseByMainItemId(Lamp)!.TreasureUnits.Select(part => part.Level));
        Assert.Equal((true, 12L, 12L), (_treasures.GetMainTreasureIsActive(Lamp), _treasures.TotalPower, _treasures.GetTreasureTotalPowerByMainId(Lamp)));
    }

    [Fact]
    public void Its_gains_add_up_for_each_style_of_heroes()
    {
        // At level 2 the gains of both lower rows add up: 10 + 10 = 20.
        Have(2, 3, 3, 0);
        string health = $"{NDataTreasurePackage.GainName(0)}:+20\n";
        Assert.Equal(NDataTreasurePackage.StyleName(0) + health + NDataTreasurePackage.StyleName(NDataTreasurePackage.EveryHero) + health, _treasures.GetBasePropertyText(Lamp));

        var rows = NGlobal.SysTreasurePropertyList;
        Assert.Equal([$"{NDataTreasurePackage.GainName(0)} +20.0"], NSysTreasureProperty.Lines([rows.GainOf(Lamp, 1)!, rows.GainOf(Lamp, 2)!]));
    }

    private void Have(int lamp, int glass, int wick, int ore)
    {
        NGlobal.MGame.StuffInfoPackage.SetData(new List<StuffInfo> { new() { Id = Ore, ItemId = Ore, Count = ore } });
        _treasures.Initialize(new()
        {
            TreasureInfoList =
            {
                new TreasureInfoResponse
                {
                    TreasureUnitMain = new() { ItemId = Lamp, Level = lamp },
                    TreasureUnits = { new TreasureUnit { ItemId = Glass, Level = glass }, new TreasureUnit { ItemId = Wick, Level = wick } },
                },
            },
        });
    }
}
