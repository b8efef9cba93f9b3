/*
 * Raises a beast through client requests, from the call that spends stones to its place in a team
 * and the exchange of stones that are left over. The steps build on each other: a beast must exist
 * before it's fed, must reach its top level before its quality can rise, and must have all its
 * stars before its stones can be exchanged. Each answer carries the beast or the stones after the
 * step, and the tests compare these with the answers before.
 */
namespace Server.Tests;

public sealed class BeastTests : IDisposable
{
    /// <summary>
    /// The id of the beast itself, used both to call it and to name the one the player owns. Stone
    /// and Pie are ids of items.
    /// </summary>
    private const int Kettle = 180001;
    private const int Stone = 221001;
    private const int Pie = 230103;

    private readonly TestServer _server = new(startLevel: 12);
    private readonly TestClient _player;

    public BeastTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_beast_is_called_once_grows_by_food_gold_and_stones_and_fights_along()
    {
        var born = _player.Ask(Rpcs.CallShenShou, new() { Id = Kettle });
        Assert.Equal(ErrorCode.SHENSHOU_HAS_ALREADY_EXISTED, _player.Refusal(Rpcs.CallShenShou, new() { Id = Kettle }));
        // Refused while the beast is unfed; the same request succeeds below, once the beast has
        // reached its top level.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.ShenShouQualityUp, new() { PlayerShenShouId = Kettle }));

        var fed = _player.Ask(Rpcs.ShenShouRankUp, new() { PlayerShenShouId = Kettle, ConsumeItems = { CommonItem.Of(Pie, 1) } });
        Assert.Equal((5, 320), (fed.OwnedShenShouInfo.Level, fed.OwnedShenShouInfo.Exp));
        // Level 5 is the highest for the beast's present quality, so a second pie is refused
        // rather than wasted.
        Assert.Equal(ErrorCode.MAX_LEVEL, _player.Refusal(Rpcs.ShenShouRankUp, new() { PlayerShenShouId = Kettle, ConsumeItems = { CommonItem.Of(Pie, 1) } }));

        var raised = _player.Ask(Rpcs.ShenShouQualityUp, new() { PlayerShenShouId = Kettle });
        Assert.Equal((20, fed.PlayerInfo.Gold - 2000), (raised.OwnedShenShouInfo.Quality, raised.PlayerInfo.Gold));

        // Keeps only the last answer. Ten steps fill one star, which sets BrokenStar back to 0,
        // and cost 20 stones, or two a step.
        ShenShouStarUpResponse step = new();
        for (int i = 0; i < 10; i++)
            step = _player.Ask(Rpcs.ShenShouStarUp, new() { PlayerShenShouId = Kettle });
        Assert.Equal((2, 0, born.OwnedStuffInfo.Count - 20), (step.OwnedShenShouInfo.Star, step.OwnedShenShouInfo.BrokenStar, step.OwnedStuffInfo.Count));
        // Food, quality and stars must each make the beast stronger.
        Assert.True(born.OwnedShenShouInfo.FightNum < fed.OwnedShenShouInfo.FightNum && fed.OwnedShenShouInfo.FightNum < raised.OwnedShenShouInfo.FightNum
            && raised.OwnedShenShouInfo.FightNum < step.OwnedShenShouInfo.FightNum);

        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "1;2;", ShenShouId = Kettle });
        // A beast stored with the team goes along into the level in its latest state. One that the
        // player doesn't own can't be put into a team.
        Assert.Equal(step.OwnedShenShouInfo, _player.Ask(Rpcs.LevelStart, new() { LevelId = 300101 }).OwnedShenShouInfo);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "1;2;", ShenShouId = Kettle + 1 }));
    }

    [Fact]
    public void Stones_become_food_once_a_beast_has_all_stars()
    {
        const int food = 230102;
        // Needs a higher start level than the server that the other tests share as a field, so it
        // builds and disposes its own.
        using var server = new TestServer(startLevel: 30);
        using var player = server.LogIn("player");
        int stones = player.Ask(Rpcs.CallShenShou, new() { Id = Kettle }).OwnedStuffInfo.Count;
        Assert.Equal(ErrorCode.SHENSHOU_EXCHANGE_SOUL_STONE_LIMITED, Refusal(1));
        // At ten steps a star, forty steps bring four more, which are all that the beast can have.
        // The last answer leaves the number of stones still owned.
        for (int step = 0; step < 40; step++)
            stones = player.Ask(Rpcs.ShenShouStarUp, new() { PlayerShenShouId = Kettle }).OwnedStuffInfo.Count;

        // Both ends of the range are refused with codes of their own: nothing at all, and one
        // stone more than there is.
        Assert.Equal(ErrorCode.SHENSHOU_EXCHANGE_NUMBER_ERROR, Refusal(0));
        Assert.Equal(ErrorCode.SHENSHOU_EXCHANGE_NUMBER_LIMITED, Refusal(stones + 1));
        var changed = player.Ask(Rpcs.ShenShouExchangeSoulStone, new() { PlayerShenShouId = Kettle, ExchangeCount = 3 }).StuffInfo;
        // The counts are those of whole stacks after the exchange. Tuples sort by their first
        // element, so the stones with the smaller id come first.
        Assert.Equal([(Stone, stones - 3), (food, 53)], changed.Select(static stack => (stack.ItemId, stack.Count)).Order());

        ErrorCode Refusal(int count) => player.Refusal(Rpcs.ShenShouExchangeSoulStone, new() { PlayerShenShouId = Kettle, ExchangeCount = count });
    }

    [Fact]
    public void Who_is_too_young_or_has_no_stones_gets_none()
    {
        using var young = new TestServer();
        using var newcomer = young.LogIn("newcomer");
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, newcomer.Refusal(Rpcs.CallShenShou, new() { Id = Kettle }));

        // Selling 50 stones leaves too few for the call. The refusal must not leave a half-made
        // beast behind, so the list stays empty.
        _player.Ask(Rpcs.SellPlayerItem, new() { PlayerItemId = Stone, Count = 50 });
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.CallShenShou, new() { Id = Kettle }));
        Assert.Empty(_player.Ask(Rpcs.ShenShouInfo, new()).OwnedShenShouInfo);
    }
}
