using System.Numerics;

namespace Client.BattleView;

/// <summary>What enemies leave behind.</summary>
public sealed partial class NContainerGame
{
    private readonly List<NTreasure> _treasures = [];

    [Authored] public NUIDropReward DropreWard { get; set; } = null!;

    public void DropGold(NActor from, int count) => DropreWard.FlyGold(count, from.Node.Position);

    public void DropTreasure(NActor from, int item)
    {
        var box = _treasures.Find(static t => !t.Node.ActiveSelf);
        if (box is null)
        {
            box = Templates.Create("Game/Treasure", Node)?.Get<NTreasure>();
            if (box is null)
                return;

            _treasures.Add(box);
        }

        box.DropNow((Vector3)from.Node.Position, opened => DropreWard.FlyItem(item, opened.Node.Position));
    }

    public void CollectTreasures()
    {
        foreach (var box in _treasures)
        {
            if (box.Node.ActiveSelf)
                box.Open();
        }
    }

    /// <summary>A tap opens a chest, unless a menu is over the field.</summary>
    private static void PickUp(Node what)
    {
        if (!NGlobal.MBattleField.IsControlState(EControlState.ECS_GAMEUI))
            what.GetAbove<NTreasure>()?.Open();
    }
}
