using System.Numerics;

namespace Client.Ui;

/// <summary>Lets its node appear and fly to a place, straight or in an arc, such as gold on its way to the counter.</summary>
public sealed class NTweenPosControl : Component
{
    private const float Height = 100;

    private float currenttime;
    private Vector3 tarPos;
    private Vector3 oldPos;
    private bool startmove;
    private int _flights;
    private InfoDelegate? info;

    /// <summary>How high the arc is at each part of the way, for a height of 1.</summary>
    [Authored] public Curve curve { get; set; } = new((0, 0), (0.5f, 1), (1, 0));

    /// <summary>Seconds.</summary>
    [Authored] public float time { get; set; } = 2;

    /// <summary>What rises and tilts while the node itself flies straight.</summary>
    [Authored(Optional = true)] public Node? offsetObj { get; set; }

    /// <summary>Hides the node when it is there.</summary>
    public void StartMove(Vector3 tar, float duration, InfoDelegate? info, bool islocal, int type) =>
        Fly(tar, duration, info, islocal, type, Arrive);

    /// <summary>Leaves the node where it ends.</summary>
    public void StartMoveWaitClose(Vector3 tar, float duration, InfoDelegate? info, bool islocal, int type) =>
        Fly(tar, duration, info, islocal, type, Tell);

    /// <summary>Hides the node when it is there.</summary>
    public void StartMoveByCurve(Vector3 tar, float duration, InfoDelegate? info)
    {
        this.info = info;
        _flights++;
        (tarPos, oldPos) = (tar, (Vector3)Node.LocalPosition);
        (currenttime, time, startmove) = (0, duration, true);
        offsetObj?.LocalEuler = new(0, 0, tarPos.X - oldPos.X);
        Node.SetActive(true);
    }

    protected override void FixedUpdate()
    {
        if (!startmove)
            return;

        float part = time > 0 ? MathF.Min(1, currenttime / time) : 1;
        currenttime += Time.FixedDelta;
        Node.LocalPosition = Vector3.Lerp(oldPos, tarPos, part);
        offsetObj?.LocalPosition = new(0, part < 1 ? curve.At(part) * Height : 0, 0);
        if (part < 1)
            return;

        startmove = false;
        Arrive();
    }

    private void Fly(Vector3 tar, float duration, InfoDelegate? info, bool islocal, int type, Action done)
    {
        this.info = info;
        _flights++;
        Node.SetActive(true);
        Move.To(Node, tar, duration, (Ease)type, islocal, done: done);
        Move.Scale(Node, Vector3.One, duration);
    }

    private void Arrive()
    {
        int flight = _flights;
        Tell();
        // Whoever was told may have sent the node on its next way.
        if (flight == _flights)
            Node.SetActive(false);
    }

    private void Tell() => info?.Invoke();
}
