using System.Numerics;

namespace Client.BattleView;

/// <summary>Both teams and the bosses as the panels show them.</summary>
public sealed partial class NContainerGame
{
    private const int SimpleBoss = 1;

    private readonly List<NShenShouAnger> _sparks = [];

    /// <summary>Stars depend on the launches at a boss; lessons, trials, simple bosses, rooms and levels without a limit have none.</summary>
    private static bool CountsLaunches => !Mode.IsRealTime && Field.RoundLimit > 0 && Mode.Kind.CountsLaunches
        && NGlobal.MapInfoList[Mode.Rules.LevelID] is { BossType: not SimpleBoss };

    public void UpdateTurn(int bossTurns)
    {
        if (!CountsLaunches)
            return;

        int left = NGlobal.MBattleField.RoundLimit - bossTurns;
        playerControl.SetRankNum(left);
        if (Mode.Kind.RemindsOfLaunches)
            stageType.ShowLeft(left);
    }

    public void BeginTurn(int index, bool own) => Team(own).BeginTurn(index);

    public void ResetTurn()
    {
        playerControl.ResetTurn();
        pvpBlood.ResetTurn();
    }

    public void SetHeroAttack(int index, FP anger, bool own) => Team(own).SetHeroAttack(index, anger.AsFloat());

    public void BloodUpdate(FP current, FP sum, bool own) => Team(own).SetBlood(current.AsFloat(), sum.AsFloat());

    public void BloodShow() => playerControl.trackslider.isshow = pvpBlood.trackslider.isshow = true;

    public void BeastAnger(NActorShenShou beast, int slot, FP anger, FP cost) =>
        Team(own: beast.ActorSide == Mode.ThisActorSide).shenshouControl.ShowAnger(slot, anger.AsFloat(), cost.AsFloat());

    public void FeedBeast(NActorShenShou beast, NActor hero)
    {
        var spark = _sparks.Find(static s => !s.Node.ActiveSelf);
        if (spark is null)
            _sparks.Add(spark = shenshouAngerObj.Node.Clone(hitNumObjGroup).Get<NShenShouAnger>()!);
        spark.SetShenShou(hero.Node.Position, Team(own: beast.ActorSide == Mode.ThisActorSide).shenshouControl.ShenShouIcon.Node);
    }

    public void DropAnger(TSVector from, NActor to)
    {
        if (NGlobal.MEffect?.PlayEffect(to.Node, AngerSpark, ESizeType.EST_1, Quaternion.Identity, vPos: from.ToVector2().OnGround()) is not { } spark)
            return;

        spark.UpdateTransform = false;
        spark.Node.LocalScale = new(0.6f);
        Move.To(spark.Node, to.Node.Position, NManagerDrop.FlightTime.AsFloat(), Ease.QuadIn, done: () =>
        {
            spark.UpdateTransform = true;
            spark.Stop(false);
            NGlobal.MAudio?.PlayAudio("comerage");
        });
    }

    public void BossHealth() => ShowBosses();

    public void BossSkills(NActorBoss boss) => panelBoss.RefreshFSkill(boss);

    public void AddCombo(FP damage) => panelCombo.Add(damage.AsFloat());

    private TeamPanel Team(bool own) => own ? playerControl : pvpBlood;

    private void ShowBosses() => panelBoss.Show(NGlobal.MPhase.ActiveBoss, NGlobal.MPhase.PhaseInfo.BossHPCount);
}
