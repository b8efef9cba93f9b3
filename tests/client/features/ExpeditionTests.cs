/*
 * Checks how heroes move between the slots of expedition teams, and which table row a team's power
 * picks. The constructor builds a new global game for each test, loads three owned heroes and then
 * hands over a response with one waiting team and one that is away. The tests change slots through
 * the package and read the result back from it.
 */
namespace Client.Tests;

public sealed class ExpeditionTests
{
    private const int First = 21, Second = 22;
    private const int Corin = 11, Tamsin = 12, Linnet = 13;

    private readonly NDataJunglingPackage _expeditions;

    /// <summary>Corin waits in the first team; Linnet is away with the second.</summary>
    public ExpeditionTests()
    {
        NGlobal.MGame = new();
        _expeditions = NGlobal.MGame.JunglingPackage;
        List<OwnedCardInfo> heroes = [
            new() { Id = 1, ActorId = Corin, FightNum = 10.9f }, new() { Id = 2, ActorId = Tamsin, FightNum = 20.9f }, new() { Id = 3, ActorId = Linnet }];
        NGlobal.MGame.CardInfoPackage.SetData(new object[] { heroes, new List<WantedCardInfo>() });
        // Teams name heroes by card Id, so "1;" is Corin, while slots and calls use the ActorId,
        // here 11.
        _expeditions.CacheActorStatus(new()
        {
            JunglingTeamResponse =
            {
                new JunglingTeamResponse { JunglingId = 1, JunglingStatus = JunglingStatus.READY, PlayerTeamResponse = new() { TeamId = First, PlayerCardIds = "1;" } },
                new JunglingTeamResponse { JunglingId = 2, JunglingStatus = JunglingStatus.JUNGLING, PlayerTeamResponse = new() { TeamId = Second, PlayerCardIds = "3;" } },
            },
        });
    }

    [Fact]
    public void A_hero_is_in_one_team_and_who_is_away_stays_there()
    {
        _expeditions.SelectJunglingActor(First, Tamsin, 0);
        Assert.Equal((JunglingStatus.NOT_READY, JunglingStatus.READY), (Status(Corin), Status(Tamsin)));

        // Moving to slot 3 has to empty slot 0, and neither call about Linnet may change a team,
        // because hers is away.
        _expeditions.SelectJunglingActor(First, Tamsin, 3);
        _expeditions.SelectJunglingActor(First, Linnet, 0);
        _expeditions.CancelJunglingActor(Second, Linnet, 0);
        Assert.Equal([0, 0, 0, Tamsin], _expeditions.GetJunglingPackageDataByID(1)!.playerTeamIdList);
        Assert.Equal([Linnet, 0, 0, 0], _expeditions.GetJunglingPackageDataByID(2)!.playerTeamIdList);
        Assert.Equal((20, ""), (_expeditions.GetSelectActorPower(First), _expeditions.GetJunglingPackageDataByID(1)!.GetPlayerIds()));
    }

    /// <summary>
    /// Power 10 still belongs to the first row and 11 to the second. Power 99 lies above both
    /// ranges and falls back to row 1 with level 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(10, 1, 1)]
    [InlineData(11, 2, 2)]
    [InlineData(99, 1, 0)]
    public void A_stronger_team_gets_more(int power, int band, int level)
    {
        var table = GameData.Table<NSysAutoJunglingList>("ID@JUNGLING_ID@FIGHT_NUM_DOWN@FIGHT_NUM_UP\n1@7@0@10\n2@7@11@20");
        Assert.Equal((band, level), (table.GetAutoJungling(7, power)!.ID, table.GetAutoJungling(7, power)!.Level));
    }

    private JunglingStatus Status(int hero) => (JunglingStatus)_expeditions.GetJunglingActorStatus(hero);
}
