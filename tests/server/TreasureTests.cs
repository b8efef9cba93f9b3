/*
 * Tests how treasures and their parts are raised, what that costs, and that refused requests
 * change nothing. Every test gets a fresh server whose player starts at level 16, high enough for
 * treasures. The steps of the first test build on each other: parts, then coins, then the
 * treasure.
 */
namespace Server.Tests;

public sealed class TreasureTests : IDisposable
{
    private const int Lantern = 1301010, Ring = 1301011;
    private const int Ore = 1300001, Sapphire = 1300004;

    private readonly TestServer _server = new(startLevel: 16);
    private readonly TestClient _player;

    public TreasureTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Parts_rise_first_and_all_heroes_are_stronger_for_it()
    {
        // Taken before any part rises, so the later comparison covers parts and treasure together.
        var before = _player.Ask(Rpcs.CommonUserData, new()).CardInfos.OwnedCardInfoBefore.ToDictionary(hero => hero.Id, hero => hero.FightNum);
        // The player lacks coins here too, yet the error is not about them: the parts are checked
        // before the price.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.TreasureRankUp, new() { ItemId = Lantern, Level = 1 }));

        var parts = _player.Ask(Rpcs.TreasureInfoList, new() { ItemId = Lantern }).TreasureUnits.Select(part => part.ItemId).ToArray();
        foreach (int part in parts)
            _player.Ask(Rpcs.TreasureRankUp, new() { ItemId = part, Level = 1 });
        // The parts of the Lantern do not open the Ring.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.TreasureRankUp, new() { ItemId = Ring, Level = 1 }));

        // The treasure itself takes coins.
        Assert.Equal(ErrorCode.GOLD_NOT_ENOUGH, _player.Refusal(Rpcs.TreasureRankUp, new() { ItemId = Lantern, Level = 1 }));
        // Two sapphires bring the balance to 40, and the first level then takes 20 and leaves 20.
        var broken = _player.Ask(Rpcs.TreasureDecompose, new() { Items = { new TreasureDecomposeItem { ItemId = Sapphire, Count = 2 } } });
        Assert.Equal(40, broken.Res.PlayerInfo.TreasureGold);

        var woken = _player.Ask(Rpcs.TreasureRankUp, new() { ItemId = Lantern, Level = 1 });
        Assert.Equal((1, 20), (woken.Treasure.Level, woken.Res.PlayerInfo.TreasureGold));
        Assert.All(woken.Res.OwnedCardInfo, hero => Assert.True(hero.FightNum > before[hero.Id]));
        // The bonus must also reach an ordinary level, not just the strength that is displayed.
        Assert.True(_player.Ask(Rpcs.LevelStart, new() { LevelId = 300101 }).CardTreasureProperty.Blood > 0);
    }

    [Fact]
    public void What_is_refused_costs_nothing()
    {
        var before = _player.Ask(Rpcs.CommonUserData, new());
        // The two counts add up to 0, so looking at the sum would not be enough. The request has
        // to be refused as a whole.
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.TreasureDecompose, new()
        {
            Items = { new TreasureDecomposeItem { ItemId = Ore, Count = 5 }, new TreasureDecomposeItem { ItemId = Ore, Count = -5 } },
        }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR,
            _player.Refusal(Rpcs.TreasureDecompose, new() { Items = { new TreasureDecomposeItem { ItemId = Lantern, Count = 1 } } }));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.TreasureRankUp, new() { ItemId = Ore, Level = 1 }));
        // Protobuf messages compare by value, so this one line covers every field of the player's
        // data in the reply.
        Assert.Equal(before, _player.Ask(Rpcs.CommonUserData, new()));

        // The starting level belongs to the server, so a player of level 1 needs a second one.
        using var young = new TestServer();
        using var newcomer = young.LogIn("newcomer");
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, newcomer.Refusal(Rpcs.TreasureRankUp, new() { ItemId = Ring, Level = 1 }));
    }
}
