/*
 * Plays the ancient levels through client requests: their order, their daily pay, the foggy level
 * with two battles, and the opening of harder chapters. Each battle needs AncientLevelStart before
 * AncientLevelEnd, and Fight puts 30 seconds between them. The start request names no heroes, so a
 * test that cares about them stores a team with Choose first. Where playing would take too long, a
 * test writes the progress straight into the server's world.
 */
using static Protocol.PlayerTeamIndex;

namespace Server.Tests;

public sealed class AncientTests : IDisposable
{
    /// <summary>
    /// Second opens once First is won. Foggy has two battles, 321131 and 321132, where the others
    /// are won with one.
    /// </summary>
    private const int First = 111, Second = 112, Foggy = 113;

    private readonly TestServer _server = new(startLevel: 13);
    private readonly TestClient _player;

    public AncientTests() => _player = _server.LogIn("player");

    [Fact]
    public void Levels_open_one_after_the_other_and_pay_once_a_day()
    {
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.AncientLevelStart, new() { LevelId = Second, BattleId = 321121 }));
        int gold = _player.Profile.Gold;
        var won = Fight(First, 321111);
        Assert.Equal((true, 1400, gold + 1400), (won.LevelEnd, won.GoldAdd, won.PlayerInfo.Gold));
        // The level may be played again on the same day, but it pays nothing, and mopping it up is
        // refused too.
        Assert.Equal(0, Fight(First, 321111).GoldAdd);
        Assert.Equal(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, _player.Refusal(Rpcs.MopUpAncient, new() { LevelId = First }));
        var progress = _player.Ask(Rpcs.EnterAncient, new());
        // The var pattern always matches and only gives the first chapter a name, so that two of
        // its fields can be compared as one tuple.
        Assert.Equal((1, 0), progress.AncientLevelInfo[0] is var chapter ? (chapter.Normal, chapter.DifficultActivate) : default);
        Assert.Equal([First], progress.PaidToday);

        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Empty(_player.Ask(Rpcs.EnterAncient, new()).PaidToday);
        // Mopping up on the next day pays less than the fight did: 1400 / 3 is 466.67, and 466
        // remains without the fraction.
        Assert.Equal(gold + 1400 + 466, _player.Ask(Rpcs.MopUpAncient, new() { LevelId = First }).Rewards.PlayerInfo.Gold);
        Assert.Equal("1_1", Assert.Single(_player.Ask(Rpcs.CommonUserData, new()).AncientStatus).Status);
    }

    [Fact]
    public void In_the_fog_the_winners_of_the_first_battle_are_the_enemies_of_the_second()
    {
        Fight(First, 321111);
        Fight(Second, 321121);
        Choose(PlayerTeam_Ancient_team1, "1;2;");
        // The battle is won, but the level doesn't end, since a second battle is still to come.
        Assert.False(Fight(Foggy, 321131).LevelEnd);

        // Hero 2 already fought in the first battle. The team can be stored all the same; it's the
        // start of the battle that refuses it.
        Choose(PlayerTeam_Ancient_team2, "2;3;");
        Assert.Equal(ErrorCode.TEAM_ACTOR_NULL, _player.Refusal(Rpcs.AncientLevelStart, new() { LevelId = Foggy, BattleId = 321132 }));
        Choose(PlayerTeam_Ancient_team2, "3;4;");
        var second = _player.Ask(Rpcs.AncientLevelStart, new() { LevelId = Foggy, BattleId = 321132 });
        // The enemies are the player's own heroes 1 and 2. They are sorted because their order
        // doesn't matter here.
        Assert.Equal([1, 2], second.EnemyInfo.OwnedCardInfo.Select(hero => hero.Id).Order());

        End(Foggy, 321132, won: false);
        // A lost second battle ends the attempt, so it can't simply be started again from there.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.AncientLevelStart, new() { LevelId = Foggy, BattleId = 321132 }));
    }

    [Fact]
    public void Each_chapter_opens_its_own_next_difficulty()
    {
        _server.Look(world =>
        {
            var player = world.Players.Find(_player.Profile.UserId)!;
            // Marks all levels of both chapters as won without playing them. Each chapter then has
            // its next difficulty open, but not yet the one after.
            player.Dungeon.Won.UnionWith([111, 112, 113, 114, 115, 121, 122, 123, 124, 125]);
            world.Players.Save(player);
        });
        var chapters = _player.Ask(Rpcs.EnterAncient, new()).AncientLevelInfo;
        Assert.Equal([(1, 0), (1, 0)], chapters.Select(static chapter => (chapter.DifficultActivate, chapter.HellActivate)));
        _player.Ask(Rpcs.AncientLevelStart, new() { LevelId = 221, BattleId = 322211 });
    }

    [Theory]
    [InlineData(115), InlineData(325)]
    public void Whoever_was_through_before_all_others_had_teams_that_can_do_it(int level)
    {
        var through = _player.Ask(Rpcs.AncientLeveThrough, new() { LevelId = level });
        _server.Look(world =>
        {
            // Takes the power recommended for the level's first battle as the measure. If that
            // were 10000, the four teams of each player shown would need more than 6000 together.
            int asked = world.Rules.Levels[world.Rules.AncientLevels[level].Numbers("BATTLES")[0]].Number("RECOMMEND_FIGHT_NUM");
            Assert.All([through.FirstCardInfo, through.SecondCardInfo],
                team => Assert.True(team.FinghtNum1 + team.FinghtNum2 + team.FinghtNum3 + team.FinghtNum4 > 0.6 * asked));
        });
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private void Choose(PlayerTeamIndex team, string heroes) => _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)team, PlayerCardIds = heroes });

    private AncientLevelEndResponse Fight(int level, int battle)
    {
        _player.Ask(Rpcs.AncientLevelStart, new() { LevelId = level, BattleId = battle });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return End(level, battle, won: true);
    }

    private AncientLevelEndResponse End(int level, int battle, bool won) => _player.Ask(Rpcs.AncientLevelEnd, new() { LevelId = level, BattleId = battle, LevelClear = won });
}
