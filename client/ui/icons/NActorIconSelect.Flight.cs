using System.Numerics;

namespace Client.Ui;

/// <summary>A hero's flight into its place in the team and out of it.</summary>
public partial class NActorIconSelect
{
    private const int Idle = -1;
    private const int FlyIn = 0;
    private const float FlyInTime = 0.15f;
    private const float FlyOutTime = 0.45f;

    private Vector3 startPos;
    private float moveTime;
    private float curTime;
    private int type = Idle;

    /// <summary>The place in the team, where the icon is at home.</summary>
    [Authored(Optional = true)] public Node? parent { get; set; }

    [Authored(Optional = true)] public Widget? widget { get; set; }

    /// <param name="t">0 flies in, 1 flies out.</param>
    /// <param name="start">The other end of the way.</param>
    public void StartMove(int t, Node start)
    {
        type = t;
        bool flyIn = t == FlyIn;
        if (flyIn)
        {
            Node.SetActive(true);
            SetAlpha(1);
        }
        else
        {
            BoxEnable = false;
        }

        moveTime = flyIn ? FlyInTime : FlyOutTime;
        curTime = 0;
        var home = parent ?? Node.Parent!;
        Node.SetParent(home, keepWorld: false);
        startPos = (Vector3)home.ToLocal(start.Position);
        Node.LocalPosition = flyIn ? startPos : default;
    }

    /// <summary>Ends a flight and puts the icon back to its place.</summary>
    public void ResetState()
    {
        type = Idle;
        Node.LocalPosition = default;
        SetAlpha(1);
    }

    public void SetAlpha(float alpha) => widget?.Alpha = alpha;

    protected override void Update()
    {
        if (type == Idle)
            return;

        if (curTime > moveTime)
        {
            Land();
            return;
        }

        curTime += Time.Delta;
        float part = Math.Min(1, curTime / moveTime);
        bool flyIn = type == FlyIn;
        var place = startPos * (flyIn ? 1 - part : part);
        Node.LocalPosition = place with { Z = 0 };
        if (!flyIn)
            SetAlpha(Math.Max(0, 1 - 2 * part));
    }

    private void Land()
    {
        if (type == FlyIn)
            BoxEnable = true;
        else
            Node.SetActive(false);
        curTime = 0;
        type = Idle;
        Node.LocalPosition = default;
    }
}
