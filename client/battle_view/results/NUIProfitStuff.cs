using System.Collections;
using System.Numerics;

namespace Client.BattleView;

/// <summary>Something won: a box that opens and shows what was in it.</summary>
public sealed class NUIProfitStuff : NTreeLeaf
{
    private const string OpenBox = "c3bg61k";
    private const float LidTime = 0.1f;
    private const float BurstTime = 0.15f;
    private const float GrowTime = 0.25f;

    private string _closedBox = "";
    private Vector3 _size;
    private int m_itemId;

    [Authored] public NUIWidgetStuff m_stuff { get; set; } = null!;
    [Authored] public Sprite box { get; set; } = null!;
    [Authored(Optional = true)] public ParticleSystem? particle { get; set; }

    [Authored(Optional = true)] public DoubleCorner? doubleObj { get; set; }

    /// <summary>Shows on what an event has brought.</summary>
    [Authored(Optional = true)] public Node? activityObj { get; set; }

    /// <summary>Where the tip about the item goes.</summary>
    [Authored] public Vector3 m_offset { get; set; }

    /// <summary>Puts another box for something that was won at the end of a grid.</summary>
    /// <param name="sample">The hidden box that all are copies of.</param>
    public static NUIProfitStuff Add(List<NUIProfitStuff> boxes, Node sample, Layout grid, int item, int count)
    {
        var node = sample.Clone(grid.Node);
        node.Name = $"ProfitStuff{boxes.Count}";
        node.SetActive(true);
        var box = node.Get<NUIProfitStuff>()!;
        box.Init(item, count);
        boxes.Add(box);
        return box;
    }

    /// <summary>Takes all boxes away again.</summary>
    public static void Clear(List<NUIProfitStuff> boxes)
    {
        foreach (var box in boxes)
            box.Node.Destroy();
        boxes.Clear();
    }

    public void Init(int itemid, int count)
    {
        m_itemId = itemid;
        if (_closedBox.Length == 0)
            (_closedBox, _size) = (box.SpriteName, m_stuff.Node.LocalScale);
        box.SpriteName = _closedBox;
        box.Node.SetActive(true);
        m_stuff.SetActive(false);
        m_stuff.SetItemId(itemid, count);
    }

    public void Show() => StartRoutine(Open());

    /// <summary>Leaves out the opening.</summary>
    public void ShowIcon()
    {
        StopRoutines();
        particle?.Stop();
        box.Node.SetActive(false);
        m_stuff.SetActive(true);
        m_stuff.Node.LocalScale = _size;
    }

    /// <summary>Tells what the thing is.</summary>
    public void OnClick() =>
        Views.Explain(NIntent.With(
            ("type", TipKind.Item),
            ("iconGO", Node),
            ("oriention", 1),
            ("id", m_itemId),
            ("orientionOffsetX", m_offset.X)));

    private IEnumerator Open()
    {
        box.SpriteName = OpenBox;
        NManagerSoundEffect.Instance?.PlaySound("getitem");
        yield return LidTime;
        particle?.Stop();
        particle?.Play();
        yield return BurstTime;
        box.Node.SetActive(false);
        m_stuff.SetActive(true);
        m_stuff.Node.LocalScale = new(0, 0, 1);
        Move.Scale(m_stuff.Node, _size, GrowTime);
    }
}
