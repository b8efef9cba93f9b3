/*
 * Fights the level of a guild's boss, with the boss's remaining health handed over as text in the
 * record. Fight only opens the battle, so a test can run it to the end or stop and change the boss
 * first.
 */
namespace Client.Tests;

public class GuildBossBattleTests
{
    /// <summary>A friend may have killed it first, so the guild has to know what this blow alone has done.</summary>
    [Fact]
    public void The_blow_that_kills_a_guilds_boss_is_told_too()
    {
        var battle = Fight(left: "50");
        battle.RunToEnd(0.1);

        Assert.Equal((EBattleRes.EBR_Win, true), (battle.Result, battle.ToldLastBlow));
    }

    [Theory]
    [InlineData(1, 1000, 1)]
    [InlineData(350, 1000, 35)]
    public void Who_leaves_sees_how_much_of_the_boss_is_left(int health, int whole, int percent)
    {
        var battle = Fight(left: "");
        // The list is empty until the boss has come in, and its health can't be set before.
        battle.RunUntil(static () => NGlobal.MPhase.ActiveBoss.Count > 0);
        (NGlobal.MPhase.ActiveBoss[0].HP, NGlobal.MPhase.ActiveBoss[0].OrigHP) = (health, whole);
        battle.Field.BattleFieldState.QuitLevel(EBattleRes.EBR_Lose);
        // 350 of 1000 is 35 percent. 1 of 1000 is only 0.1 but is told as 1, so a living boss
        // doesn't appear dead.
        Assert.Equal(percent, NGlobal.MGame.GuildPackage.GuildLevelPackage.BossBloodPercent);
    }

    private static Battles Fight(string left)
    {
        const int toad = 300901;
        var record = Battles.Level(toad);
        record.gameType = EGameType.EGT_GuildPVE;
        record.allBossHp = left;
        record.Rules = new(toad, LevelType.ELTYPEGUILDLEVEL, PlayerTeam: 14, HaveShenShou: false);
        return new(record);
    }
}
