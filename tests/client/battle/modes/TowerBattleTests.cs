using Protocol;

namespace Client.Tests;

public class TowerBattleTests
{
    /// <summary>Hero 1 has half of its health and a full charge; of three foes the second has fallen and the first is hurt.</summary>
    [Fact]
    public void A_storey_begins_as_the_last_battle_has_left_it()
    {
        const int storey = 310001;
        var record = Battles.Level(storey);
        record.gameType = EGameType.EGT_DemonTower;
        record.allBossHp = "0,0.25;2,1;";
        record.Rules = new(storey, LevelType.ELTYPE_DEMON, PlayerTeam: 11, HaveShenShou: false);
        record.playerCardInfo![0].OwnedCardInfoHpMp.Add(new OwnedCardInfoHpMp { Hp = 0.5f, Mp = 1 });
        var battle = new Battles(record);
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is NActorHero { CanASkill: true });

        var group = NGlobal.MPhase.ActorGroup;
        Assert.Equal([("0", 0.25f), ("2", 1f)], group.DefenceList.Select(foe => (foe.InstanceID, (foe.HP / foe.OrigHP).AsFloat())));
        Assert.Equal((0.5f, true), ((group.AttackList[0].HP / group.AttackList[0].OrigHP).AsFloat(), group.AttackList[0] == NGlobal.MPhase.ActiveActor));
    }
}
