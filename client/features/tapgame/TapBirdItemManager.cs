namespace Client.Features;

/// <summary>A pair of pipes with what hangs between them: one of several groups of things.</summary>
public sealed class TapBirdItemManager : Component
{
    private const double Away = 10000;

    [Authored] public UITapBirdPanel manager { get; set; } = null!;
    [Authored] public Node[] ItemObjs { get; set; } = [];
    [Authored] public ItemCon[] ItemCons1 { get; set; } = [];
    [Authored(Optional = true)] public ItemCon[] ItemCons2 { get; set; } = [];
    [Authored(Optional = true)] public ItemCon[] ItemCons3 { get; set; } = [];
    [Authored(Optional = true)] public ItemCon[] ItemCons4 { get; set; } = [];
    [Authored(Optional = true)] public ItemCon[] ItemCons5 { get; set; } = [];

    /// <summary>A sign on the first pair after the opening.</summary>
    [Authored(Optional = true)] public NEventBounds? SecondBounds { get; set; }

    /// <summary>Out of sight, until it is needed again.</summary>
    public bool IsParked => Node.Position.Y >= Away * 0.9;

    private ItemCon[][] Groups => field ??= [ItemCons1, ItemCons2, ItemCons3, ItemCons4, ItemCons5];

    public void Park() => Node.Position = Node.Position with { Y = Away };

    /// <summary>Moves with the road, and leaves when it is past a place.</summary>
    public void Roll(double way, float end)
    {
        if (IsParked)
            return;

        Node.Position -= new Double3(way, 0, 0);
        if (Node.Position.X < end)
            Park();
    }

    public void InitItem(bool isFirst, bool isSecond)
    {
        if (isFirst)
        {
            Show(0);
            return;
        }

        SecondBounds?.Node.SetActive(isSecond);
        if (isSecond)
            SecondBounds?.Event();
        foreach (var group in ItemObjs)
            group.SetActive(false);

        int left = manager.GoldLeft + manager.canGetRmb;
        if (left >= 1)
            Show(left < ItemObjs.Length ? left : manager.Chance.Next(ItemObjs.Length));
    }

    private void Show(int group)
    {
        ItemObjs[group].SetActive(true);
        foreach (var item in Groups[group])
            item.Place();
    }
}
