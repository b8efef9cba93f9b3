using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>A duel of two figures with bars for their strength: the player's hero first, then the foe.</summary>
public sealed class NEventRemainsSet3DActor : NTreeLeaf
{
    private const string Music = "arena_boss";
    private const string Hit = "rangehit";
    private const int Hits = 10;
    private const float HitTime = 0.5f;
    private const float PoseTime = 1.6f;
    private const float FightTime = 5;

    private static readonly Vector3 Back = new(0, 180, 0);

    private Node?[] renderModel = new Node?[2];
    private NAnimationController?[] m_pAnimControllers = new NAnimationController?[2];

    [Authored] public Node[] render3DPoint { get; set; } = [];
    [Authored] public NSliderTranform[] m_bloodSliders { get; set; } = [];

    /// <summary>Shows while they fight.</summary>
    [Authored] public Node fightParticle { get; set; } = null!;

    private static NDataRemainsPackage State => NGlobal.MGame.RemainsPackage;

    /// <summary>First leads to the end of the duel, then back to the map.</summary>
    public void ClosePanel()
    {
        if (!State.Fight_IsPlayAnimFinish)
        {
            Delete3DActor();
            return;
        }

        SetFightFinishAnim(m_pAnimControllers[0], State.Fight_IsMyWin, isSkip: true);
        SetFightFinishAnim(m_pAnimControllers[1], !State.Fight_IsMyWin, isSkip: true);
    }

    public void SetFightFinishAnim(NAnimationController? pAnim, bool isWin, bool isSkip)
    {
        if (isSkip)
            StopRoutines();

        NManagerSoundEffect.Instance?.musicSource?.Stop();
        State.Fight_IsPlayAnimFinish = false;
        pAnim?.SetState(isWin ? EAnimState.EAS_Win : EAnimState.EAS_Lose, true);
        fightParticle.SetActive(false);
        Push("_managerFight");
    }

    public void Delete3DActor()
    {
        foreach (var model in renderModel)
            model?.Destroy();
        (renderModel, m_pAnimControllers) = (new Node?[2], new NAnimationController?[2]);
        NViewContainerBase.Instance?.BackView();

        if (NGlobal.MRemainsTerrain is not { } map)
            return;

        map.ActorRebirth();
        if (!State.Fight_IsMyWin || State.CurrentEventInfo is not { } info)
            return;

        map.EventResultHandle(info);
        if (map.GetRewardTips(info.ExecutionType, info.TalkStr, info.Rewards, null) is { Length: > 0 } tip)
            NViewContainerBase.Instance?.OpenTips(tip);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent fight)
            return;

        NManagerSoundEffect.Instance?.PlayMusic(Music);
        fightParticle.SetActive(false);
        State.Fight_IsPlayAnimFinish = true;
        Push("_managerFight");
        for (int side = 0; side < renderModel.Length; side++)
            StartRoutine(Create3DActor(side, fight.Value<Node>($"_actorid_{side + 1}")));
    }

    private IEnumerator Create3DActor(int point, Node? actorObj)
    {
        if (actorObj != null)
        {
            var model = actorObj.Clone(render3DPoint[point]);
            (model.LocalPosition, model.LocalEuler, model.LocalScale) = (default, Back, Vector3.One);
            model.SetActive(true);
            renderModel[point] = model;
            m_pAnimControllers[point] = model.Get<NAnimationController>();
        }

        yield return 0.2f;
        var anim = m_pAnimControllers[point];
        anim?.SetState(EAnimState.EAS_Idle, true);
        anim?.SetState(EAnimState.EAS_Pose1, true);
        yield return PoseTime;

        anim?.SetState(EAnimState.EAS_Skill01, true);
        if (point == 0)
            StartRoutine(Sound());
        fightParticle.SetActive(true);
        var (from, to) = Strength(point);
        m_bloodSliders[point].StartTransformSlider(from, to);
        yield return FightTime;

        SetFightFinishAnim(anim, to > 0, isSkip: false);
    }

    private static IEnumerator Sound()
    {
        for (int i = 0; i < Hits; i++)
        {
            NManagerSoundEffect.Instance?.PlayGameSound(Hit);
            yield return HitTime;
        }
    }

    /// <summary>How much a side had before the fight, and how much it has after.</summary>
    private static (float From, float To) Strength(int point)
    {
        var state = State;
        var (before, after, whole, won) = point == 0
            ? (state.Fight_MyLastBlood, state.Fight_MyBlood, state.Fight_MyFightNum, state.Fight_IsMyWin)
            : (state.Fight_EnemyLastBlood, state.Fight_EnemyBlood, state.Fight_EnemyFightNum, !state.Fight_IsMyWin);
        return whole == 0 ? default : ((float)before / whole, won ? (float)after / whole : 0);
    }
}
