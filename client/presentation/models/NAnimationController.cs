namespace Client.Presentation;

/// <summary>Moves a figure by the states of the battle: one clip for each, blended into the next.</summary>
public sealed class NAnimationController : Component
{
    private const float RestTime = 0.2f;

    private float _length;
    private float _elapsed;
    private bool _play;

    [Copied] public NModel Model { get; set; } = null!;
    public EAnimState CurAnimState { get; private set; } = EAnimState.EAS_Max;

    private ClipPlayer? Player => Model.m_pAnim;
    private static float BlendTime => NGlobal.ParameterInfo.AnimBlendTime.AsFloat();

    /// <param name="bRefresh">Begins anew when the state is the present one.</param>
    public void SetState(EAnimState eState, bool bRefresh)
    {
        if (eState == CurAnimState && !bRefresh)
            return;

        CurAnimState = eState;
        PlayAnimation(eState, bRefresh);
    }

    public void PlayAnimation(EAnimState eState, bool bRefresh)
    {
        if (Clip(eState) is not { } clip)
        {
            Log.Warning($"{Node.Name} has no {eState}");
            return;
        }

        clip.Speed = 1;
        if (bRefresh && clip.Layer == 0)
        {
            Player!.Stop();
            Player.Play(clip.Name, StopMode.All);
        }
        else
        {
            if (bRefresh)
                Player!.Stop(clip.Name);
            Player!.CrossFade(clip.Name, BlendTime);
        }

        _play = true;
        _length = clip.Length;
        _elapsed = 0;
    }

    /// <summary>Starts a clip somewhere within, so that a row of figures doesn't move as one.</summary>
    public void RandomAnim(EAnimState eState)
    {
        if (Clip(eState) is not { } clip)
            return;

        Player!.CrossFade(clip.Name, BlendTime);
        clip.Time = clip.Length * Random.Shared.NextSingle() * 0.99f;
        clip.Speed = 1;
    }

    /// <summary>The seconds that a movement takes; 0 for one that the figure lacks.</summary>
    public float Length(EAnimState eState) => Clip(eState)?.Length ?? 0;

    public bool IsAnimClipEnd(EAnimState eState) => Player is null || Clip(eState) is { } clip && (!clip.Playing || !_play);

    /// <summary>A fallen figure jerks when it is hit again.</summary>
    public void PlayDeadHit()
    {
        if (CurAnimState == EAnimState.EAS_Lose && _elapsed > _length)
            SetState(EAnimState.EAS_DeadHit, false);
        if (CurAnimState == EAnimState.EAS_DeadHit)
            SetState(EAnimState.EAS_DeadHit, true);
    }

    public void StopRunning()
    {
        if (Clip(EAnimState.EAS_Idle) is { } clip)
            Player!.CrossFade(clip.Name, RestTime, StopMode.All);
    }

    protected override void Start()
    {
        for (var state = EAnimState.EAS_Idle; state < EAnimState.EAS_Max; state++)
        {
            if (Clip(state) is not { } clip)
                continue;

            clip.Layer = LayerOf(state);
            if ((int)state < Model.m_pAnimModes.Length)
                clip.Wrap = Model.m_pAnimModes[(int)state];
        }

        if (CurAnimState == EAnimState.EAS_Max)
            RandomAnim(EAnimState.EAS_Idle);

        // The figure may be drawn before the clips move on.
        Player?.Sample();
    }

    protected override void Update()
    {
        if (!_play)
            return;

        if (_elapsed > _length)
        {
            _play = false;
            CurAnimState = EAnimState.EAS_Max;
        }

        _elapsed += Time.Delta;
    }

    private static int LayerOf(EAnimState state) => state switch
    {
        EAnimState.EAS_Idle or EAnimState.EAS_Escape01 => 0,
        EAnimState.EAS_Skill01 or EAnimState.EAS_Skill07 => 2,
        _ => 1,
    };

    private ClipState? Clip(EAnimState state) =>
        (int)state < Model.m_pAnims.Length && Model.m_pAnims[(int)state] is { Length: > 0 } name ? Player?[name] : null;
}
