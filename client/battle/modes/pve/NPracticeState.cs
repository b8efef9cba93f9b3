namespace Client.Battle;

/// <summary>
/// A trial: so many launches against one boss, who loses treasure with its health. Nobody can lose it; what it brings
/// depends on how much health the boss has left.
/// </summary>
public class NPracticeState : NPVEState
{
    private const int Tenths = 10;

    /// <summary>Boxes for each tenth of the boss's health, and for each of its bars.</summary>
    private int _tenthDrops;
    private int[] _barDrops = [];

    /// <summary>Tenths of the boss's health, and its health bars, that haven't been paid for yet. The first tenth is free.</summary>
    private int _tenths = Tenths - 1;
    private int _bars;

    /// <summary>How many bars the last hit has left.</summary>
    private int _barsLeft = int.MaxValue;

    /// <summary>Boxes since the last turn began. They count together when the next one does.</summary>
    private int _thrown;

    public override void InitPhase()
    {
        base.InitPhase();
        var level = Level();
        _tenthDrops = (level.HPRatioDrop ?? []).Values.Sum(static count => count / Tenths);
        _barDrops = [.. (level.HPCountDrop ?? []).Select(static drops => drops.Values.Sum())];
        _bars = _barDrops.Length;
    }

    protected override void AfterBeginLevelAnim()
    {
        base.AfterBeginLevelAnim();
        View.ChangeStageState(EStageState.ESS_PracticeBoss);
    }

    public override void BossHurt(NActorBoss boss)
    {
        var health = TSMath.Max(0, boss.HP / boss.OrigHP);
        int tenths = (int)(health * Tenths);
        Throw(boss, _tenthDrops, _tenths - tenths);
        _tenths = tenths;

        int bars = (int)TSMath.Ceiling(health * Phase.PhaseInfo.BossHPCount);
        if (_barDrops.Length > 0)
        {
            Throw(boss, _barDrops[Math.Min(bars, _barDrops.Length - 1)], _bars - bars);
            _bars = bars;
        }

        if (bars != _barsLeft && bars < Phase.PhaseInfo.BossHPCount && !boss.IsDead)
            boss.Looks.Animate(EAnimState.EAS_Hit2, force: true);
        _barsLeft = bars;
    }

    public override void BeginTurn(NActor pActor)
    {
        base.BeginTurn(pActor);
        View.CollectTreasures();
        View.AddDrop(_thrown, type: 1);
        _thrown = 0;
    }

    public override bool EndTurn()
    {
        if (Phase.TurnCount < Field.RoundLimit)
            return base.EndTurn();

        Field.EndLevel(EBattleRes.EBR_Win);
        return true;
    }

    public override void WinUI(EBattleRes eBR)
    {
        if (Field.RoundLimit < Phase.TurnCount)
            View.ChangeStageState(EStageState.ESS_End);
        else
            base.WinUI(eBR);
    }

    public override bool LoseUI(EBattleRes eBR)
    {
        View.ChangeStageState(EStageState.ESS_End);
        return false;
    }

    public override void QuitUI(EBattleRes eBR) => View.ChangeStageState(EStageState.ESS_End);

    protected override void RequestEndLevel(EBattleRes eBR)
    {
        // Never rounded up, or a boss at exactly 30 % would count as one that has more left.
        var left = Phase.ActiveBoss.FirstOrDefault() is { } boss && boss.Alive()
            ? FP.FromDouble(Math.Max(0, boss.HP.AsDouble() / boss.OrigHP.AsDouble()))
            : FP.Zero;
        Field.Reports.PracticeEnd(this, left, Math.Max(0, _barDrops.Length - _bars), ExitLevel);
    }

    private void Throw(NActor boss, int boxes, int times)
    {
        int all = boxes * Math.Max(0, times);
        for (int i = 0; i < all; i++)
            View.DropTreasure(boss, bRealDrop: false);
        _thrown += all;
    }
}
