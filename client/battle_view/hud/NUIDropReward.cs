using System.Numerics;

namespace Client.BattleView;

/// <summary>Counts the gold and the chests of a battle. Each flies from where it was won to its counter.</summary>
public sealed class NUIDropReward : Component
{
    private const float Shown = 0.6f;
    private const float Flight = 0.6f;
    private static readonly Vector3 AboveFigure = new(0, 40, 0);

    private int _gold;
    private int _items;

    [Authored] public NNumberAnimation goldNumber { get; set; } = null!;

    /// <summary>Jumps when gold arrives.</summary>
    [Authored] public ClipPlayer goldAni { get; set; } = null!;
    [Authored] public Label m_pDropItem { get; set; } = null!;
    [Authored] public Node goldIcon { get; set; } = null!;
    [Authored] public Node itemIcon { get; set; } = null!;

    /// <summary>What flies; copied for each win.</summary>
    [Authored] public Node goldObj { get; set; } = null!;
    [Authored] public Node treasureObj { get; set; } = null!;

    public void AddGold(int count)
    {
        goldNumber.TargetNumber = _gold += count;
        goldAni.Stop();
        goldAni.Play("Ranklimit");
    }

    public void AddItem(int count) => m_pDropItem.Text = $"{_items += count}";

    public void FlyGold(int count, Double3 from)
    {
        if (Fly(goldObj, NContainerGame.OnHud(from) + AboveFigure, goldIcon, () => AddGold(count)).GetBelow<Label>() is { } label)
            label.Text = $"+{count}";
    }

    /// <summary>Shows what was in a chest on its way; without it the chest itself flies.</summary>
    public void FlyItem(int item, Double3 from)
    {
        var copy = Fly(treasureObj, NContainerGame.OnHud(from), itemIcon, () => AddItem(1));
        if (NGlobal.SysItemInfoList[item] is { } row && copy.GetBelow<Picture>(alsoInactive: true) is { } picture)
        {
            picture.Texture = Texture.Load(NManagerGame.StuffIconResource(row.ResourceName));
            picture.Node.SetActive(true);
        }
    }

    private Node Fly(Node what, Vector3 from, Node to, Action arrived)
    {
        var copy = what.Clone(Node);
        copy.LocalPosition = from;
        copy.SetActive(true);
        Move.To(copy, Node.ToLocal(to.Position), Flight, Ease.QuadIn, local: true, Shown, () =>
        {
            arrived();
            copy.Destroy();
        });
        return copy;
    }
}
