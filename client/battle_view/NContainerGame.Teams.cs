using System.Numerics;

namespace Client.BattleView;

/// <summary>Both teams and the bosses as the panels show them.</summary>
public sealed partial class NContainerGame
{
    private const int SimpleBoss = 1;
    private const int Few = 4, Some = 6;

    /// <summary>Of the launches left.</summary>
    internal static readonly Color ManyColor = new(0, 255, 0);
    private static readonly Color FewColor = new(255, 0, 0), SomeColor = new(255, 235, 4);

    private readonly List<NShenShouAnger> _sparks = [];
    private EBFTState _hitIn;

    /// <summary>Launches at a boss are counted, except in lessons, at simple bosses and in levels without a limit.</summary>
    internal static bool CountsLaunches => Field.RoundLimit > 0 && !Mode.Kind.IsLesson
        && NGlobal.MapInfoList[Mode.Rules.LevelID] is { BossType: not SimpleBoss };

    /// <summary>The last of the bosses that stand on the field, counted from 0; -1 without any.</summary>
    public int BossIndex { get; set; } = -1;

    /// <summary>Tells how many launches are left at a boss.</summary>
    public void UpdateTurn(int curTurn)
    {
        if (!CountsLaunches)
            return;

        int left = RoundLimit - curTurn;
        if (Mode.Kind.RemindsOfLaunches)
            stageType.ShowLeft(left);
        hitAllNumber = 0;
        playerControl.SetRankNum(left, left < Few ? FewColor : left < Some ? SomeColor : ManyColor);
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

    public void FeedBeast(NActorShenShou beast, NActor hero) => Free(_sparks, gameUIpanel.CreateShenShouAnger)
        .SetShenShou(hero.Node.Position, Team(own: beast.ActorSide == Mode.ThisActorSide).shenshouControl.ShenShouIcon.Node);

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

    /// <summary>Nothing tells of the first bosses before they stand on the field.</summary>
    public void BossHealth()
    {
        if (_bossesStand)
            panelBoss.Show(NGlobal.MPhase.ActiveBoss, NGlobal.MPhase.PhaseInfo.BossHPCount);
    }

    public void BossSkills(NActorBoss boss) => panelBoss.RefreshFSkill(boss);

    public void StopSkill() => panelBoss.StopSkill();

    /// <summary>Counts another hit.</summary>
    public void AddCombo() => panelCombo.SetCombo(1);

    void IBattleView.AddCombo(FP damage)
    {
        // What the hits of one side's turn have done belongs together.
        if (_hitIn != NGlobal.BFTurnState.BFTState)
            hitAllNumber = 0;
        _hitIn = NGlobal.BFTurnState.BFTState;
        hitAllNumber += MathF.Abs(damage.AsFloat());
        AddCombo();
    }

    private TeamPanel Team(bool own) => own ? playerControl : pvpBlood;

    /// <summary>The level's title makes room for the health of those who have come.</summary>
    private void MeetBosses()
    {
        if (NGlobal.MPhase.ActiveBoss.Count > 0)
            playerControl.MakeRoom(NGlobal.MPhase.ActiveBoss.Count);
        BossHealth();
    }
}
