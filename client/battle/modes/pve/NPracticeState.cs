namespace Client.Battle;

/// <summary>
/// A trial: so many launches against one boss, who loses treasure with its health. Nobody can lose it; what it brings
/// depends on how much health the boss has left.
/// </summary>
public class NPracticeState : NPVEState
{
    private const int Tenths = 10;

    private readonly List<(int Item, int Count)> _drops = [];
    private Dictionary<int, int>[] _barDrops = [];

    /// <summary>Tenths of the boss's health, and its health bars, that haven't been paid for yet. The first tenth is free.</summary>
    private int _tenths = Tenths - 1;
    private int _bars;

    /// <summary>How many bars the last hit has left.</summary>
    private int _barsLeft = int.MaxValue;

    public override void InitPhase()
    {
        base.InitPhase();
        var level = Level();
        _drops.AddRange((level.HPRatioDrop ?? []).Select(static drop => (drop.Key, drop.Value / Tenths)));
        _barDrops = level.HPCountDrop ?? [];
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
        if (_drops.Count > 0)
        {
            Throw(boss, _drops, _tenths - tenths);
            _tenths = tenths;
        }

        int bars = (int)TSMath.Ceiling(health * Phase.PhaseInfo.BossHPCount);
        if (_barDrops.Length > 0)
        {
            Throw(boss, _barDrops[Math.Min(bars, _barDrops.Length - 1)].Select(static drop => (drop.Key, drop.Value)), _bars - bars);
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
        var left = Phase.ActiveBoss.FirstOrDefault() is { } boss && boss.Alive() ? TSMath.Max(0, boss.HP / boss.OrigHP) : FP.Zero;
        Field.Reports.PracticeEnd(this, left, Math.Max(0, _barDrops.Length - _bars), ExitLevel);
    }

    private static void Throw(NActor boss, IEnumerable<(int Item, int Count)> drops, int times)
    {
        for (int i = 0; i < times; i++)
        {
            foreach (var (item, count) in drops)
            {
                for (int piece = 0; piece < count; piece++)
                    View.DropTreasure(boss, item);
            }
        }
    }
}
