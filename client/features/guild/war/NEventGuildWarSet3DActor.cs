using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>A duel for a fort: the first hero of either army, and bars for what is left of the armies. The player's side comes first.</summary>
public sealed class NEventGuildWarSet3DActor : NTreeLeaf
{
    private const int Attacker = 100016, Defender = 100030;
    private const string Music = "arena_boss";
    private const string Hit = "rangehit";
    private const int Hits = 10;
    private const float HitTime = 0.5f;
    private const float PoseTime = 1.6f;
    private const float FightTime = 5;

    private static readonly Vector3 Back = new(0, 180, 0);

    private readonly Node?[] renderModel = new Node?[2];
    private readonly NAnimationController?[] m_pAnimControllers = new NAnimationController?[2];
    private GuildBattleEventFight? fightData;

    [Authored] public Node[] render3DPoint { get; set; } = [];
    [Authored] public NSliderTranform[] m_bloodSliders { get; set; } = [];

    /// <summary>Shows while they fight.</summary>
    [Authored] public Node fightParticle { get; set; } = null!;

    private static NDataGuildWarPackage War => NGlobal.MGame.GuildPackage.GuildWarPackage;

    private bool AttackerWins => fightData?.IsChallengerWin == true;
    private bool DefenderWins => fightData?.IsChallengerWin == false;

    /// <summary>First leads to the end of the duel, then back to the map.</summary>
    public void ClosePanel()
    {
        if (!War.IsPlayAnimFinish || fightData is null)
        {
            Delete3DActor();
            return;
        }

        SetFightFinishAnim(m_pAnimControllers[0], AttackerWins, isSkip: true);
        SetFightFinishAnim(m_pAnimControllers[1], DefenderWins, isSkip: true);
    }

    public void SetFightFinishAnim(NAnimationController? pAnim, bool isWin, bool isSkip)
    {
        if (isSkip)
            StopRoutines();

        NManagerSoundEffect.Instance?.musicSource?.Stop();
        War.IsPlayAnimFinish = false;
        pAnim?.SetState(isWin ? EAnimState.EAS_Win : EAnimState.EAS_Lose, true);
        fightParticle.SetActive(false);
        Push("_managerFight");
    }

    public void Delete3DActor()
    {
        StopRoutines();
        for (int side = 0; side < renderModel.Length; side++)
        {
            if (renderModel[side] is { } model)
                NViewContainerBase.Instance?.Delete3DActor(model);
            (renderModel[side], m_pAnimControllers[side]) = (null, null);
        }

        NViewContainerBase.Instance?.BackView();
        if (War.GuildBattleFightData is { IsChangePointState: true } fight)
            NContainerGuildFight.Instance?.OpenSelfGetFortTipPanel(fight.PointId);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is "")
            return;

        NManagerSoundEffect.Instance?.PlayMusic(Music);
        fightParticle.SetActive(false);
        fightData = null;
        War.IsPlayAnimFinish = true;
        Push("_managerFight");

        int own = War.GetFirstHeroInfo()?.HeroId is { } hero ? NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(hero) : Attacker;
        int other = War.GetFirstDefenceHeroInfo() is { } foe ? foe.SkinId != 0 ? foe.SkinId : foe.HeroId : Defender;
        (War.MyCurrentPowerPercent, War.DefencePowerPercent) = (War.GetMyOneTeamCurrentPower(), War.GetDefenceOneTeamCurrentPower());
        Create3DActor(0, own);
        Create3DActor(1, other);
    }

    private async void Create3DActor(int point, int actorId)
    {
        if (NViewContainerBase.Instance is not { } views)
            return;

        await views.Create3DActor(actorId, canrepeat: true);
        if (!this.Alive() || views.Get3DActor(actorId, canrepeat: true) is not { } model)
            return;

        model.SetParent(render3DPoint[point], keepWorld: false);
        (model.LocalPosition, model.LocalEuler, model.LocalScale) = (default, Back, Vector3.One);
        model.SetActive(true);
        renderModel[point] = model;
        m_pAnimControllers[point] = model.Get<NAnimationController>();
        StartRoutine(Play(point));
    }

    private IEnumerator Play(int point)
    {
        yield return 0.2f;
        var anim = m_pAnimControllers[point];
        anim?.SetState(EAnimState.EAS_Idle, true);
        anim?.SetState(EAnimState.EAS_Pose1, true);
        yield return PoseTime;

        fightData = War.GuildBattleFightData;
        anim?.SetState(EAnimState.EAS_Skill01, true);
        if (point == 0)
            StartRoutine(Sound());
        fightParticle.SetActive(true);
        bool wins = point == 0 ? AttackerWins : DefenderWins;
        double whole = point == 0 ? War.GetMyOneTeamPower() : War.GetDefenceOneTeamPower();
        float left = wins && whole > 0 ? (float)(fightData!.RemainFightNum / whole) : 0;
        float before = point == 0 ? War.MyCurrentPowerPercent : War.DefencePowerPercent;
        (War.MyCurrentPowerPercent, War.DefencePowerPercent) = point == 0 ? (left, War.DefencePowerPercent) : (War.MyCurrentPowerPercent, left);
        m_bloodSliders[point].StartTransformSlider(before, left);
        yield return FightTime;

        SetFightFinishAnim(anim, wins, isSkip: false);
    }

    private static IEnumerator Sound()
    {
        for (int i = 0; i < Hits; i++)
        {
            NManagerSoundEffect.Instance?.PlayGameSound(Hit);
            yield return HitTime;
        }
    }
}
