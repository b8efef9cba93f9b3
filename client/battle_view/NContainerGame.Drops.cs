using System.Numerics;

namespace Client.BattleView;

/// <summary>What enemies leave behind.</summary>
public sealed partial class NContainerGame
{
    /// <summary>Kinds of what is counted.</summary>
    internal const int Gold = 0, Things = 1;

    private const float CoinSpeed = 2;

    private readonly List<NTreasure> _treasures = [];
    private readonly List<NGoldItem> _golds = [];

    [Authored] public NUIDropReward DropreWard { get; set; } = null!;

    public bool isdrop { get; set; }

    public void DropGold(NActor from, int count)
    {
        var gold = Free(_golds, gameUIpanel.CreateGoldItem);
        gold.Node.LocalPosition = OnHud(from.Node.Position) + AboveFigure;
        gold.SetGold(count);
    }

    public void DropTreasure(NActor from, bool bRealDrop)
    {
        var box = _treasures.Find(static t => !t.Node.ActiveSelf);
        if (box is null)
        {
            if (!bRealDrop && _treasures.Count >= NConstValue.MaxPropCount)
                return;

            box = Templates.Create("Game/Treasure", Node)?.Get<NTreasure>();
            if (box is null)
                return;

            _treasures.Add(box);
        }

        box.DropNow((Vector3)from.Node.Position, opened => ShowTreasure(opened.Node.Position, bRealDrop));
    }

    public void CollectTreasures()
    {
        foreach (var box in _treasures)
        {
            if (box.Node.ActiveSelf)
                box.Open();
        }
    }

    /// <summary>Counts what was won.</summary>
    /// <param name="type">0 for gold, anything else for things.</param>
    public void AddDrop(int count, int type)
    {
        if (count == 0)
            return;

        if (type != Gold)
        {
            DropreWard.AddItem(count);
            return;
        }

        DropreWard.AddGold(count);
        DropreWard.goldAni.Stop();
        DropreWard.goldAni.Play("Ranklimit");
    }

    public NUITreasure? FindTreasureUI() => DropreWard.FindTreasure();

    /// <summary>Lets a coin fly to the counter.</summary>
    public void MoveGoldIcon(Double3 src, int goldvalue, Vector3 localScale) =>
        gameUIpanel.MoveTrailGoldItem(src, DropreWard.m_pDropIcon[0].Position, localScale, CoinSpeed, goldvalue);

    /// <summary>Lets what was in a chest fly to the counter.</summary>
    private void ShowTreasure(Double3 from, bool bRealDrop)
    {
        if (FindTreasureUI() is not { } icon)
            return;

        icon.SetTexture(null);
        icon.Node.Position = gameUIpanel.Node.ToWorld(OnHud(from));
        icon.Node.SetActive(true);
        icon.AfterShow(bRealDrop);
    }

    /// <summary>Something that shows nothing at present, or a new one.</summary>
    private static T Free<T>(List<T> made, Func<T> create) where T : Component
    {
        var free = made.Find(static item => !item.Node.ActiveSelf);
        if (free is null)
            made.Add(free = create());
        return free;
    }

    /// <summary>A tap opens a chest, unless a menu is over the field.</summary>
    private static void PickUp(Node what)
    {
        if (!NGlobal.MBattleField.IsControlState(EControlState.ECS_GAMEUI))
            what.GetAbove<NTreasure>()?.Open();
    }
}
