using System.Numerics;

namespace Client.Ui;

/// <summary>
/// Lets the content of a panel stop at pages only: it springs to the nearest, or to the next one after a flick. A value under
/// the main key springs to a page, one under <see cref="MovePanelEventName"/> jumps there.
/// </summary>
public abstract class SpringPages : NTreeLeaf
{
    private Vector2 m_startPos;
    private double _dragStart;
    private int _dragIndex;
    private int m_lastIndex = -1;

    [Authored] public string MovePanelEventName { get; set; } = "move_panel";
    [Authored] public Panel Panel { get; set; } = null!;
    [Authored(Optional = true)] public Spring? SpringScript { get; set; }

    /// <summary>Where the panel lies on each page.</summary>
    [Authored] public Vector3[] PosList { get; set; } = [];

    /// <summary>The most seconds that a drag may take as a flick.</summary>
    [Authored] public float DragDeltaValue { get; set; } = 1;

    protected abstract int PageCount { get; }

    /// <summary>The page that is nearest; -1 without pages.</summary>
    public int Index
    {
        get
        {
            int nearest = -1;
            for (int i = 0; i < PosList.Length; i++)
            {
                if (nearest < 0 || GetDistanceByIndex(i) < GetDistanceByIndex(nearest))
                    nearest = i;
            }

            return nearest;
        }
    }

    private Node Moved => SpringScript?.Node ?? Panel.Node;

    public float GetIndexDistance() => Index is >= 0 and var index ? GetDistanceByIndex(index) : 0;

    public float GetDistanceByIndex(int index) => Vector3.Distance((Vector3)Moved.LocalPosition, PosList[index]);

    public void StartSpring(int index)
    {
        if (SpringScript is not { } spring || index < 0)
            return;

        if (index < PageCount)
            (spring.Target, spring.Enabled) = (PosList[index], true);
        else
            Log.Warning("NEventSpringPanel index is out of poslit count");
    }

    public void SpringNext(int index) => StartSpring(Math.Min(index + 1, PageCount - 1));

    public void SpringPrev(int index) => StartSpring(Math.Max(index - 1, 0));

    public void StopSpring() => SpringScript?.Enabled = false;

    /// <summary>Another page has come nearest.</summary>
    protected abstract void PageChanged(int index);

    protected override void OnStart()
    {
        if (MovePanelEventName.Length > 0)
            TreeRoot?.AddListener(MovePanelEventName, TreeData);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } index)
            return;

        if (eventKey == MovePanelEventName)
            Jump(index);
        else
            StartSpring(index);
    }

    protected override void Update()
    {
        if (Index == m_lastIndex)
            return;

        m_lastIndex = Index;
        PageChanged(m_lastIndex);
    }

    protected void OnPress(bool pressed)
    {
        if (pressed || SpringScript is not { Enabled: false } || GetIndexDistance() == 0)
            return;

        Log.Info("NEventSpringPanel Reset Position");
        StartSpring(Index);
    }

    protected virtual void OnDragStart()
    {
        m_startPos = Pointer.Touch?.Position ?? Vector2.Zero;
        _dragStart = Time.Unscaled;
        _dragIndex = Index;
        StopSpring();
    }

    protected virtual void OnDragEnd()
    {
        int index = Index;
        float way = (Pointer.Touch?.Position.X ?? m_startPos.X) - m_startPos.X;
        // A drag that has reached the next page already doesn't lead beyond it.
        bool flick = index == _dragIndex && way != 0 && Time.Unscaled - _dragStart < DragDeltaValue;
        if (flick && way < 0)
            SpringNext(index);
        else if (flick)
            SpringPrev(index);
        else
            StartSpring(index);
    }

    private void Jump(int index)
    {
        StopSpring();
        if (index >= 0 && index < PosList.Length)
            ScrollView.Slide(Panel.Node, PosList[index] - (Vector3)Panel.Node.LocalPosition);
    }
}
