namespace Client.Battle;

/// <summary>A level of the cloister. Only those who hold it keep their wounds; the player's heroes come fresh and have to rest afterwards.</summary>
public sealed class NCloisterState : NGodRoadState
{
    public override FP HealRatio => Parameters.CloisterHealRatio;

    protected override void InitHPCD()
    {
        foreach (var hero in CurDefenceInfoList)
        {
            if (hero.OwnedCardInfoHpMp.ElementAtOrDefault(KeptHealth.Cloister) is { } left)
                Carry(InstanceID(hero), FP.FromFloat(left.Hp), FP.Zero);
        }
    }

    protected override void RequestEndLevel(EBattleRes eBR) =>
        Field.Reports.CloisterEnd(this, eBR, HpMpTexts.Of(eBR, monsters: false), ExitLevel);
}
