using System.Numerics;

namespace Client.BattleView;

/// <summary>
/// Turns touches into launches: press anywhere, pull away from where the hero shall go, and let go.
/// A tap picks up what lies on the field.
/// </summary>
public sealed class NGestureIngame : Component
{
    private const int None = -1;

    private TSVector2 _pressPos;
    private TSVector2 _lastDir;
    private TSVector2 _lastPos;
    private bool _pressed;
    private int _touch = None;

    [Authored] public PanGesture m_pPanGesture { get; set; } = null!;
    [Authored] public TapGesture m_pTapGesture { get; set; } = null!;

    /// <summary>Told of each thing that a tap hits on the layer of pick-ups.</summary>
    public event Action<Node>? DGPickUp;

    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NManagerBattleField Field => NGlobal.MBattleField;

    private static bool MayAim => Field.ControlState == 0 && !NGlobal.MGame.FairPVPMoveLock
        && (Phase.ActiveActor?.ActorSide == Field.BattleFieldState.ThisActorSide || Field.BattleFieldState.Kind.PlaysBoth);

    /// <summary>Lets go without a launch.</summary>
    public void CancelGesture()
    {
        Forget();
        m_pPanGesture.Finish();
    }

    protected override void Start()
    {
        NGlobal.GestureIngame = this;
        m_pPanGesture.Started += OnPanStarted;
        m_pPanGesture.Moved += OnPanned;
        m_pPanGesture.Completed += OnPanCompleted;
        m_pTapGesture.Tapped += OnTap;
    }

    protected override void OnDestroy() => NGlobal.GestureIngame = null;

    protected override void OnApplicationPause(bool paused)
    {
        if (paused && _pressed)
            Release();
    }

    private void OnPanStarted()
    {
        if (_pressed || !MayAim || m_pPanGesture.ActiveTouches is not [.., var touch])
            return;

        _touch = touch.Id;
        _pressPos = Fixed(touch.Position);
        _pressed = true;
        Phase.Press(_pressPos);
    }

    private void OnPanned()
    {
        if (!_pressed || !MayAim)
            return;

        foreach (var touch in m_pPanGesture.ActiveTouches)
        {
            if (touch.Id == _touch)
            {
                OnDirect(Fixed(touch.Position));
                return;
            }
        }

        Release();
    }

    private void OnPanCompleted()
    {
        if (!_pressed)
            return;

        if (MayAim)
        {
            Release();
            return;
        }

        // A menu has opened meanwhile, or somebody else has the turn. The next press counts again.
        Forget();
        if (Field.BattleFieldState.IsOwnTurn(Phase.ActiveIndex, Phase.ActiveActor?.ActorSide == EActorSide.EAS_Attack))
            Phase.Run(TSVector2.zero, bImmediate: false);
        NGlobal.BattleView.StopControl();
    }

    private void Forget()
    {
        _pressed = false;
        _touch = None;
        _lastDir = TSVector2.zero;
    }

    private void OnDirect(TSVector2 vCurPos)
    {
        if (!_pressed || vCurPos == _pressPos)
            return;

        _lastDir = _pressPos - vCurPos;
        _lastPos = vCurPos;
        Phase.Aim(_lastDir, vCurPos);
    }

    private void Release()
    {
        _pressed = false;
        _touch = None;
        if (_lastDir == TSVector2.zero)
        {
            // Nobody waits before the first turn, and in a battle that is only watched nothing else would take the ring away.
            if (Phase.ActiveActor?.CurState != EActorState.EAS_Idle)
                NGlobal.BattleView.StopControl();
            return;
        }

        if (Field.BattleFieldState.TurnData is { } turn)
        {
            Send(turn);
        }
        else
        {
            Phase.Aim(_lastDir, _lastPos);
            Phase.Attack(_lastDir);
        }

        _lastDir = TSVector2.zero;
    }

    /// <summary>In a fair match the server lets both players' heroes go, this one's too.</summary>
    private void Send(TurnData turn)
    {
        if (_lastDir.LengthSquared <= NGlobal.ParameterInfo.MinScreenDistance)
        {
            Phase.Run(_lastDir, bImmediate: false);
            NGlobal.BattleView.StopControl();
            return;
        }

        turn.Aim(NManagerPhase.ProcessDir(_lastDir), Phase.ActiveIndex);
        Field.BattleFieldState.SendTurn();
    }

    private void OnTap(Vector2 place)
    {
        if (Camera.Main is { } camera && Physics.Ray(camera.ScreenRay(place), 100, Layers.Mask("PickUp")) is { } hit)
            DGPickUp?.Invoke(hit);
    }

    private static TSVector2 Fixed(Vector2 place) => new(FP.FromFloat(place.X), FP.FromFloat(place.Y));
}
