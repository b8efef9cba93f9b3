/*
 * Tests the daily tower through a logged-in client: storeys are fought in order, wounds carry over
 * from fight to fight, and a new day clears them. The constructor starts a server and logs one
 * player in, and xUnit repeats this for each test, so no progress passes between tests. Fight
 * sends the start, passes thirty seconds and sends the end; tests that need another duration or
 * order send these requests themselves. Ask fails the test on an error reply, while Refusal hands
 * the error code back, so an Ask whose reply is ignored is a check too.
 */
using static Protocol.PlayerTeamIndex;

namespace Server.Tests;

public sealed class TowerTests : IDisposable
{
    /// <summary>
    /// Level ids run on with the storeys: storey n is First + n - 1, so storey 2 is 310002.
    /// </summary>
    private const int First = 310001, Second = 310002;

    private readonly TestServer _server = new(startLevel: 12);
    private readonly TestClient _player;

    public TowerTests() => _player = _server.LogIn("player");

    [Fact]
    public void Wounds_stay_with_heroes_and_foes_until_midnight()
    {
        // The second storey stays closed until the first is won.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.DemonTowerStart, new() { LevelId = Second }));
        // Each entry is one hero's Hp and Mp, so "0.5,1;" must come back for the second hero as Hp
        // 0.5 and Mp 1.
        var won = Fight(First, "0.5,0;0.5,1;0.5,0;0.5,0;");
        Assert.Equal([(0.5f, 0f), (0.5f, 1f), (0.5f, 0f), (0.5f, 0f)], won.OwnedCardInfo.Select(hero => (hero.OwnedCardInfoHpMp[0].Hp, hero.OwnedCardInfoHpMp[0].Mp)));

        // Passing foes makes Fight report a defeat. The player stays at layer 2, and the foes'
        // string comes back unchanged.
        var lost = Fight(Second, "0,0;0,0;0,0;0,0;", foes: "1,0.25;2,1;");
        Assert.Equal((2, "1,0.25;2,1;"), (lost.Res.Layer, lost.Res.EnemyHpMp));
        // Hero 1 left the last fight with health 0, so a team of this hero alone has nobody left
        // to fight.
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeam_DEMON_TOWER, PlayerCardIds = "1;" });
        Assert.Equal(ErrorCode.TEAM_ACTOR_NULL, _player.Refusal(Rpcs.DemonTowerStart, new() { LevelId = Second }));

        _server.Clock.Pass(TimeSpan.FromDays(1));
        // The team is still hero 1 alone, hence the single entry. Health 1 is full again, and an
        // empty BossHpMp means that no wounds of the foes are kept.
        var fresh = _player.Ask(Rpcs.DemonTowerStart, new() { LevelId = First });
        Assert.Equal(("", 1f), (fresh.BossHpMp, Assert.Single(fresh.LevelStart.OwnedCardInfo).OwnedCardInfoHpMp[0].Hp));
    }

    /// <summary>
    /// Four strong heroes are refused after 4 seconds, and four heroes of level 1 even after 60.
    /// The third row keeps the strength check from going too far: one hero of level 20 may win
    /// alone.
    /// </summary>
    [Theory]
    [InlineData(20, "1;2;3;4;", "1,0;1,0;1,0;1,0;", 4, false)]
    [InlineData(1, "1;2;3;4;", "1,0;1,0;1,0;1,0;", 60, false)]
    [InlineData(20, "1;", "1,0;", 60, true)]
    public void Nobody_wins_a_storey_too_soon_or_by_far_too_weak_but_the_last_one_standing_may(int heroLevel, string team, string left, int seconds, bool wins)
    {
        // The id of storey 15 is 310001 + 15 - 1 = 310015.
        const int top = 15, last = First + top - 1;
        _server.Look(world =>
        {
            // Setting the storey directly opens the fifteenth without fourteen fights before it.
            var player = world.Players.Find(_player.Profile.UserId)!;
            (player.Level, player.Today.Tower.Storey) = (20, top);
            player.Heroes.ForEach(hero => (hero.Level, hero.Quality) = (heroLevel, 40));
            world.Players.Save(player);
        });
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeam_DEMON_TOWER, PlayerCardIds = team });
        // Fight is not used here, since its thirty seconds are fixed and the time between start
        // and end is what the rows vary.
        _player.Ask(Rpcs.DemonTowerStart, new() { LevelId = last });
        _server.Clock.Pass(TimeSpan.FromSeconds(seconds));
        DemonTowerEndRequest victory = new() { LevelId = last, LevelClear = true, UserActorHpMp = left };
        if (wins)
            Assert.True(_player.Ask(Rpcs.DemonTowerEnd, victory).Result);
        else
            Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.DemonTowerEnd, victory));
    }

    [Fact]
    public void Some_storeys_hold_more_for_a_VIP()
    {
        const int Fifth = 5, Common = 20, More = 20;
        for (int level = First; level < First + Fifth; level++)
            Fight(level, "1,0;1,0;1,0;1,0;");
        // The Diamond of this reply serves as the balance after the purchase, to which the chest
        // must add 20 + 20 = 40. The purchase follows the five wins, so the extra has to be
        // granted by what the player is when the chest is opened.
        int diamonds = _player.Buy("diamonds_980").Diamond;
        Assert.Equal(diamonds + Common + More, _player.Ask(Rpcs.DemonTowerBoxReward, new() { Layer = Fifth }).Rewards.PlayerInfo.Rmb);
    }

    [Fact]
    public void A_guardian_beast_tires_with_its_team_and_rests_over_night()
    {
        const int kettle = 180001;
        _player.Ask(Rpcs.CallShenShou, new() { Id = kettle });
        Choose("1;");
        // An empty HpRate stands for a beast that is not tired; an entry appears once a fight has
        // ended.
        Assert.Empty(_player.Ask(Rpcs.DemonTowerStart, new() { LevelId = First }).LevelStart.OwnedShenShouInfo.HpRate);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal(0.5f, Left(End(First, won: true, "0.5,0;", 0.5f)));
        // No time passes before this fight ends: a defeat is accepted at once.
        _player.Ask(Rpcs.DemonTowerStart, new() { LevelId = Second });
        Assert.Equal(0, Left(End(Second, won: false, "0,0;", 0)));

        // Hero 2 has not fought yet, so this refusal comes from the beast, whose health is 0.
        Choose("2;");
        Assert.Equal(ErrorCode.TEAM_ACTOR_NULL, _player.Refusal(Rpcs.DemonTowerStart, new() { LevelId = Second }));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Empty(_player.Ask(Rpcs.DemonTowerStart, new() { LevelId = First }).LevelStart.OwnedShenShouInfo.HpRate);

        void Choose(string heroes) => _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)PlayerTeam_DEMON_TOWER, PlayerCardIds = heroes, ShenShouId = kettle });

        // The invariant format keeps the decimal point in "180001,0.5". In a culture with decimal
        // commas the number would clash with the comma after the id.
        DemonTowerEndResponse End(int level, bool won, string heroes, float beast) => _player.Ask(
            Rpcs.DemonTowerEnd, new() { LevelId = level, LevelClear = won, UserActorHpMp = heroes, ShenShouHp = FormattableString.Invariant($"{kettle},{beast}") });

        // The rates are told apart by kind of level, and exactly one entry must belong to the
        // tower.
        static float Left(DemonTowerEndResponse reply) =>
            Assert.Single(reply.OwnedShenShouInfo.HpRate, static left => left.LevelType == LevelType.ELTYPE_DEMON).HpRate;
    }

    [Fact]
    public void A_storey_gives_its_reward_once_a_day_and_may_be_skipped_the_next()
    {
        const string unhurt = "1,0;1,0;1,0;1,0;";
        Fight(First, unhurt);
        Assert.Equal(First, Fight(Second, unhurt).Res.LastLevelId);
        // Profile is a snapshot from the login, so the comparison below holds only if the two
        // fights themselves bring no gold.
        int gold = _player.Ask(Rpcs.DemonTowerBoxReward, new() { Layer = 1 }).Rewards.PlayerInfo.Gold;
        Assert.Equal(_player.Profile.Gold + 1500, gold);
        Assert.Equal(ErrorCode.AWARD_HAD_REWARD, _player.Refusal(Rpcs.DemonTowerBoxReward, new() { Layer = 1 }));

        Assert.Empty(_player.Ask(Rpcs.SyncRankingAward, new() { RankingType = RankingType.ALL_DEMON_TOWER }).RankingAwardId);
        // Two storeys earn no ranking award; the third brings the first one.
        Fight(Second + 1, unhurt);
        Assert.Single(_player.Ask(Rpcs.SyncRankingAward, new() { RankingType = RankingType.ALL_DEMON_TOWER }).RankingAwardId);

        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.True(_player.Ask(Rpcs.SyncDemonTower, new()).IsSkip);
        // The skip leads to layer 3, the highest won the day before, and pays 1500 gold once more.
        // It can be used once: IsSkip turns false and the next attempt is refused.
        var skipped = _player.Ask(Rpcs.DemonTowerSkipLayer, new());
        Assert.Equal((3, false, gold + 1500), (skipped.Res.Layer, skipped.Res.IsSkip, skipped.Rewards.PlayerInfo.Gold));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.DemonTowerSkipLayer, new()));
    }

    [Fact]
    public void Chests_that_were_won_but_not_opened_come_by_mail_the_next_day()
    {
        const string unhurt = "1,0;1,0;1,0;1,0;";
        const int ordinary = 1500, coins = 25, stop = 1000;
        // Both storeys are won without a DemonTowerBoxReward request, so their chests stay closed.
        for (int level = First; level < First + 2; level++)
            Fight(level, unhurt);
        Assert.True(_player.Ask(Rpcs.GodRoadStart, new()).Result);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        _player.Ask(Rpcs.GodRoadEnd, new() { LevelClear = true, UserActorHpMp = unhurt });
        // This battle is left open so that it ends on the next day.
        _player.Ask(Rpcs.DemonTowerStart, new() { LevelId = First + 2 });

        _server.Clock.Pass(TimeSpan.FromDays(1));
        // One letter gathers all that was left: 1500 + 1000 = 2500 in its first entry and 25 in
        // its second.
        Assert.Equal([$"2,{ordinary + stop};4,{coins};"], Letters());
        // The battle has gone on past midnight.
        _player.Ask(Rpcs.DemonTowerEnd, new() { LevelId = First + 2, LevelClear = true, UserActorHpMp = unhurt });
        // The late victory brings a letter of its own at once and leaves the earlier one as it
        // was.
        Assert.Equal(["2,2500;4,25;", "2,2000;"], Letters());
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // A further day adds no letter, so no chest is mailed twice.
        Assert.Equal(2, Letters().Length);

        string[] Letters() => [.. _player.Letters(UnopenedChests.LetterText).Select(static letter => letter.MailAttachment.Currency)];
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// The foes decide the outcome: null reports a victory with an empty BossHpMp, and any string
    /// reports a defeat.
    /// </summary>
    private DemonTowerEndResponse Fight(int level, string heroes, string? foes = null)
    {
        _player.Ask(Rpcs.DemonTowerStart, new() { LevelId = level });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.DemonTowerEnd, new() { LevelId = level, LevelClear = foes == null, UserActorHpMp = heroes, BossHpMp = foes ?? "" });
    }
}
