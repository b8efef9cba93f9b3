namespace Client.Tests;

public class GuildBossBattleTests
{
    /// <summary>A friend may have killed it first, so the guild has to know what this blow alone has done.</summary>
    [Fact]
    public void The_blow_that_kills_a_guilds_boss_is_told_too()
    {
        const int toad = 300901;
        var record = Battles.Level(toad);
        record.gameType = EGameType.EGT_GuildPVE;
        record.allBossHp = "50";
        record.Rules = new(toad, LevelType.ELTYPEGUILDLEVEL, PlayerTeam: 14, HaveShenShou: false);
        var battle = new Battles(record);
        battle.RunToEnd(0.1);

        Assert.Equal((EBattleRes.EBR_Win, true), (battle.Result, battle.ToldLastBlow));
    }
}
