/*
 * Checks what raises a hero's numbers apart from growth: friends and paid habits. The test
 * framework makes a new instance for each test, so each has its own server and player, and gold or
 * stones spent in one test don't reach the other. Dispose closes the client before its server.
 */
namespace Server.Tests;

/// <summary>What makes heroes stronger beside their own growth.</summary>
public sealed class BondTests : IDisposable
{
    private const int Corin = 1, EatsWell = 1;
    private const int LevelWithStones = 300204;

    private readonly TestServer _server = new(startLevel: 14);
    private readonly TestClient _player;

    public BondTests() => _player = _server.LogIn("player");

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>Corin's friend Tamsin is there with one star, Garrick isn't.</summary>
    [Fact]
    public void Friends_who_are_there_strengthen_a_hero()
    {
        // With one hero in the team, the level start must return exactly one card.
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "1;" });
        Assert.Equal(10 + 2, Assert.Single(_player.Ask(Rpcs.LevelStart, new() { LevelId = 300101 }).OwnedCardInfo).InjuryIncreaseRate);

        using var young = new TestServer();
        using var newcomer = young.LogIn("newcomer");
        Assert.All(newcomer.Ask(Rpcs.LevelStart, new() { LevelId = 300101 }).OwnedCardInfo, hero => Assert.Equal(0, hero.InjuryIncreaseRate));
    }

    [Fact]
    public void Habits_cost_gold_and_stones()
    {
        var habit = new LevelUpExtraPropertyRequest { PlayerActorId = Corin, ExtraProId = EatsWell };
        Assert.Equal(ErrorCode.ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.LevelUpExtraProperty, habit));

        // The same request was refused before this win, so the win must bring the missing stones.
        // Raising the habit then takes 1500 gold and leaves two stones.
        var won = _player.Win(LevelWithStones, launches: 9);
        var raised = _player.Ask(Rpcs.LevelUpExtraProperty, habit);
        Assert.Equal((1, won.PlayerInfo.Gold - 1500, 2), (raised.OwnedCardInfo.ExtraProperty1Level, raised.PlayerInfo.Gold, raised.MasterGhostStone.Count));
        Assert.True(raised.OwnedCardInfo.FightNum > won.OwnedCardInfo.First(hero => hero.Id == Corin).FightNum);

        // The request object is used again with a habit number that must be refused.
        habit.ExtraProId = 99;
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.LevelUpExtraProperty, habit));
    }
}
