namespace Client.Battle;

public partial class NMoveDynamic
{
    /// <summary>A guardian beast appears where its hero was this many steps ago.</summary>
    private const int Remembered = 20;

    private readonly Queue<TSVector2> _places = new(Remembered + 1);
    private TSVector2 _dir;
    private int _index;
    private bool _passing;
    private bool _gliding;

    /// <summary>The track is over.</summary>
    public Action? FinishCP { get; set; }

    public Func<NActor, ContactInfo, bool>? CPSame { get; set; }

    /// <summary>False keeps the owner from turning to its new direction.</summary>
    public Func<NActor, ContactInfo, bool>? CPDiff { get; set; }
    public Func<NActor, ContactInfo, bool>? CPScene { get; set; }
    public Func<NActor, ContactInfo, bool>? CPProp { get; set; }
    public Func<NActor, ContactInfo, bool>? CPRing { get; set; }
    public Action<TSVector2>? CDChangeDir { get; set; }

    /// <summary>Asked before every step of a run; true makes the body wait.</summary>
    public Func<NMoveDynamic, bool>? IsMovePause { get; set; }

    public TSVector2 Position { get; private set; }
    public TSVector2 Velocity { get; private set; }

    /// <summary>The point of the track that comes next.</summary>
    public NCrossPoint? NextPoint => _index < _track.Count ? _track[_index] : null;

    public TSVector ShenShouSpawnPos => _places.TryPeek(out var place) ? place.ToVector() : TSVector.zero;

    /// <summary>Starts along the track that was computed last. The owner's running state keeps the body going.</summary>
    public void Run(TSVector2 vDir)
    {
        _dir = vDir;
        _index = 0;
        _passing = _gliding = false;
        _places.Clear();
        Position = Owner.FieldPlace;
        Velocity = vDir.Normalized * Speed;
    }

    public override void GameFixedUpdate()
    {
        // A unit that got another way to move keeps this one until the frame ends.
        if (_track.Count == 0 || Owner.Move != this)
            return;

        if (Owner.CurState == EActorState.EAS_Run && (IsMovePause?.Invoke(this) == true || !Advance()))
            return;

        if (!_passing)
            return;

        _gliding = _track[_index].Stiffing;
        _passing = false;
        _index++;
    }

    /// <summary>Moves by one step; false when that was all for now.</summary>
    private bool Advance()
    {
        if (_index >= _track.Count)
        {
            FinishCP?.Invoke();
            return false;
        }

        if (_places.Count > Remembered)
            _places.Dequeue();
        _places.Enqueue(Position);
        Node.PlaceAt(Position.ToVector());
        if (Velocity.LengthSquared < NConstValue.MoveDynamMinE)
        {
            FinishCP?.Invoke();
            return false;
        }

        var from = Position;
        Position += Velocity * FP.DeltaTime;
        if (!_gliding)
            Velocity -= Velocity * Friction * FP.DeltaTime;

        var point = _track[_index];
        return (point.Type != ECrossPointType.ECPT_Start && !NCrossPoint.BeyondCrossPoint(from, Position, point)) || Pass(point);
    }

    private bool Pass(in NCrossPoint point)
    {
        _passing = true;
        Position = point.Point + point.Velocity.Normalized * NConstValue.MinE;
        _dir = Velocity.Normalized;
        if (point.Type == ECrossPointType.ECPT_End)
            return false;

        bool turn = Tell(point);
        Velocity = point.Velocity;
        if (turn)
            CDChangeDir?.Invoke(Velocity.Normalized);
        return true;
    }

    private bool Tell(in NCrossPoint point)
    {
        if (point.Owner is not { } other)
            return true;

        var contact = new ContactInfo(point.ActualPoint, _dir, point.WeakPoint, _track.Count - _index - 1);
        switch (point.Type)
        {
            case ECrossPointType.ECPT_Same:
                CPSame?.Invoke(other, contact);
                return true;
            case ECrossPointType.ECPT_Diff:
                if (point.WeakPoint)
                {
                    foreach (var boss in NGlobal.MPhase.ActiveBoss)
                        boss.WeakPoint.WeakNow(point.Point);
                }

                return CPDiff?.Invoke(other, contact) ?? false;
            case ECrossPointType.ECPT_Scene:
                CPScene?.Invoke(other, contact);
                return true;
            case ECrossPointType.ECPT_Prop:
                CPProp?.Invoke(other, contact);
                return true;
            case ECrossPointType.ECPT_Ring:
                CPRing?.Invoke(other, contact);
                return true;
            default:
                return true;
        }
    }
}
