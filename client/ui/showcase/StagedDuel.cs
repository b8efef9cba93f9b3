using System.Collections;
using System.Numerics;

namespace Client.Ui;

/// <summary>A duel that is decided already: two figures, the player's side first, and bars for what it costs them.</summary>
public abstract class StagedDuel : NTreeLeaf
{
    private const string Music = "arena_boss";
    private const string Hit = "rangehit";
    private const int Hits = 10;
    private const float HitTime = 0.5f;
    private const float PoseTime = 1.6f;
    private const float FightTime = 5;

    private static readonly Vector3 Back = new(0, 180, 0);

    private readonly Node?[] renderModel = new Node?[2];
    private readonly NAnimationController?[] m_pAnimControllers = new NAnimationController?[2];

    [Authored] public Node[] render3DPoint { get; set; } = [];
    [Authored] public NSliderTranform[] m_bloodSliders { get; set; } = [];

    /// <summary>Shows while they fight.</summary>
    [Authored] public Node fightParticle { get; set; } = null!;

    /// <summary>The panel around looks at this when it hears "_managerFight".</summary>
    protected abstract bool IsPlaying { get; set; }

    /// <summary>Null as long as the figures don't know it.</summary>
    protected abstract bool? PlayerWins { get; }

    /// <summary>First leads to the end of the duel, then back to where it came from.</summary>
    public void ClosePanel()
    {
        if (!IsPlaying || PlayerWins is null)
        {
            Delete3DActor();
            return;
        }

        StopRoutines();
        for (int side = 0; side < renderModel.Length; side++)
        {
            float left = Strike(side).To;
            m_bloodSliders[side].StartTransformSlider(left, left);
            SetFightFinishAnim(side);
        }
    }

    /// <param name="own">What the player's side has left from earlier, of 1.</param>
    /// <param name="theirs">What the other side has left.</param>
    protected void Begin(float own, float theirs)
    {
        m_bloodSliders[0].StartTransformSlider(own, own);
        m_bloodSliders[1].StartTransformSlider(theirs, theirs);
        NManagerSoundEffect.Instance?.PlayMusic(Music);
        fightParticle.SetActive(false);
        IsPlaying = true;
        Push("_managerFight");
    }

    protected void Enter(int side, Node? model)
    {
        if (model != null && !Node.ActiveInHierarchy)
        {
            // The player has left before the figure came.
            Remove(model);
            return;
        }

        if (model != null)
        {
            model.SetParent(render3DPoint[side], keepWorld: false);
            (model.LocalPosition, model.LocalEuler, model.LocalScale) = (default, Back, Vector3.One);
            model.SetActive(true);
        }

        renderModel[side] = model;
        m_pAnimControllers[side] = model?.Get<NAnimationController>();
        StartRoutine(Play(side));
    }

    /// <summary>What a side had before the blows and what it has after them, of 1.</summary>
    protected abstract (float From, float To) Strike(int side);

    protected abstract void Remove(Node model);

    /// <summary>The panel is closed.</summary>
    protected abstract void GoOn();

    private IEnumerator Play(int side)
    {
        yield return 0.2f;
        var anim = m_pAnimControllers[side];
        anim?.SetState(EAnimState.EAS_Idle, true);
        anim?.SetState(EAnimState.EAS_Pose1, true);
        yield return PoseTime;

        anim?.SetState(EAnimState.EAS_Skill01, true);
        if (side == 0)
            StartRoutine(Sound());
        fightParticle.SetActive(true);
        var (from, to) = Strike(side);
        m_bloodSliders[side].StartTransformSlider(from, to);
        yield return FightTime;

        SetFightFinishAnim(side);
    }

    private static IEnumerator Sound()
    {
        for (int i = 0; i < Hits; i++)
        {
            NManagerSoundEffect.Instance?.PlayGameSound(Hit);
            yield return HitTime;
        }
    }

    private void SetFightFinishAnim(int side)
    {
        IsPlaying = false;
        NManagerSoundEffect.Instance?.SetStopSoundBySoundName(Hit);
        m_pAnimControllers[side]?.StopRunning();
        m_pAnimControllers[side]?.SetState(PlayerWins == (side == 0) ? EAnimState.EAS_Win : EAnimState.EAS_Lose, true);
        fightParticle.SetActive(false);
        Push("_managerFight");
    }

    private void Delete3DActor()
    {
        StopRoutines();
        for (int side = 0; side < renderModel.Length; side++)
        {
            if (renderModel[side] is { } model)
                Remove(model);
            (renderModel[side], m_pAnimControllers[side]) = (null, null);
        }

        // Where nothing played before, silence returns.
        if (NManagerSoundEffect.Instance is { } sounds && !sounds.PlayOldMusic())
            sounds.musicSource?.Clip = null;
        Views.Back();
        GoOn();
    }
}
