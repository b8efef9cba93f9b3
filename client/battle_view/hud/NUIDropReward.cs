namespace Client.BattleView;

/// <summary>Counts the gold and the chests of a battle.</summary>
public sealed class NUIDropReward : Component
{
    private int goldnum;
    private int itemnum;

    [Authored] public NNumberAnimation goldNumber { get; set; } = null!;

    /// <summary>Jumps when gold arrives.</summary>
    [Authored] public ClipPlayer goldAni { get; set; } = null!;
    [Authored] public Label m_pDropItem { get; set; } = null!;

    /// <summary>Coins fly to the first one.</summary>
    [Authored] public Node[] m_pDropIcon { get; set; } = [];

    /// <summary>As many chests can be seen to yield something at once; others open for nothing.</summary>
    [Authored] public NUITreasure[] m_treasures { get; set; } = [];

    public void AddGold(int count) => goldNumber.TargetNumber = goldnum += count;

    public void AddItem(int count) => m_pDropItem.Text = $"{itemnum += count}";

    /// <summary>One that is free, or none.</summary>
    public NUITreasure? FindTreasure() => Array.Find(m_treasures, static treasure => !treasure.Node.ActiveSelf);
}
