/*
 * A tween made by MoveTo goes to the update manager's list; each Advance adds one fixed step,
 * first towards the delay, then along the line, until Finished is set.
 */
namespace Client.Battle;

/// <summary>Moves a node to a place in fixed steps.</summary>
public sealed class NITween
{
    private readonly Node _target;
    private readonly TSVector _origPosition;
    private readonly TSVector _position;
    private readonly FP _time;
    private readonly FP _delay;
    private FP _elapseTime;
    private bool _start;

    private NITween(Node target, TSVector position, FP time, FP delay)
    {
        _target = target;
        // Taken at creation, so a delayed move still starts from here if the node shifts
        // meanwhile.
        _origPosition = target.FixedPosition();
        _position = position;
        _time = time;
        _delay = delay;
        _start = delay <= FP.Zero;
    }

    internal bool Finished { get; private set; }

    public static void MoveTo(Node target, TSVector postion, FP time) => MoveTo(target, postion, time, FP.Zero);

    public static void MoveTo(Node target, TSVector postion, FP time, FP delay) =>
        NGlobal.ManagerUpdate.AddITweenList(new(target, postion, time, delay));

    internal void Advance()
    {
        if (!_target.Alive())
        {
            Finished = true;
            return;
        }

        _elapseTime += FP.DeltaTime;
        if (_start)
        {
            // Decided before the division below, so a time of zero lands on the goal at once.
            Finished = _elapseTime >= _time;
            _target.PlaceAt(Finished ? _position : TSVector.Lerp(_origPosition, _position, _elapseTime / _time));
        }
        else if (_elapseTime >= _delay)
        {
            // This step only ends the wait: time beyond the delay is dropped, and the next call
            // moves first.
            _start = true;
            _elapseTime = FP.Zero;
        }
    }
}
