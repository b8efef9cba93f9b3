using System.Numerics;

namespace Client.BattleView;

/// <summary>Makes what shows over the field for a moment. Each is a copy of a node here, and hangs below that one's group.</summary>
public sealed class NUIGameUIPanel : Component
{
    private readonly Queue<NTweenPosControl> listTweenPosItems = [];

    /// <summary>What a fallen enemy was worth, and the coin that flies from there to the counter.</summary>
    [Authored] public NGoldItem goldObj { get; set; } = null!;
    [Authored] public Node goldObjGroup { get; set; } = null!;
    [Authored] public NTweenPosControl trailGoldObj { get; set; } = null!;
    [Authored] public Node trailGoldObjGroup { get; set; } = null!;

    [Authored] public NShenShouAnger shenshouAngerObj { get; set; } = null!;
    [Authored] public Node shenshouAngerObjGroup { get; set; } = null!;

    /// <summary>The numbers of one unit.</summary>
    [Authored] public NNumItem hitNumObj { get; set; } = null!;
    [Authored] public Node hitNumObjGroup { get; set; } = null!;

    [Authored] public NMonsterSpeakItem montserSpeakObj { get; set; } = null!;
    [Authored] public Node monsterSpeakObjGroup { get; set; } = null!;

    /// <summary>The skill over a hero's head that a touch would wake.</summary>
    [Authored] public Picture skillObj { get; set; } = null!;
    [Authored] public Node skillObjGroup { get; set; } = null!;

    public NGoldItem CreateGoldItem() => Create(goldObj, goldObjGroup, active: false);

    public NShenShouAnger CreateShenShouAnger() => Create(shenshouAngerObj, shenshouAngerObjGroup, active: false);

    public NNumItem CreateHitNumObj() => Create(hitNumObj, hitNumObjGroup, active: true);

    public NMonsterSpeakItem CreateMonsterSpeakObj() => Create(montserSpeakObj, monsterSpeakObjGroup, active: true);

    public Picture CreateSkillItem() => Create(skillObj, skillObjGroup, active: false);

    /// <summary>Makes so many more coins ready.</summary>
    public void CreateTrailGoldItem(int count)
    {
        for (int i = 0; i < count; i++)
            listTweenPosItems.Enqueue(Create(trailGoldObj, trailGoldObjGroup, active: false));
    }

    /// <summary>Lets a coin fly to a place on the panels, where its gold is counted.</summary>
    public void MoveTrailGoldItem(Double3 srcPos, Double3 tarPos, Vector3 localScale, float speed, int goldvalue)
    {
        if (listTweenPosItems.Count == 0)
            CreateTrailGoldItem(1);
        var coin = listTweenPosItems.Dequeue();
        coin.Node.Position = srcPos;
        coin.Node.LocalScale = localScale;
        var way = (Vector3)(tarPos - srcPos);
        coin.StartMove((Vector3)tarPos, way.Length() / speed, () =>
        {
            listTweenPosItems.Enqueue(coin);
            NContainerGame.Instance?.AddDrop(goldvalue, NContainerGame.Gold);
        }, islocal: false, (int)Ease.QuadIn);
    }

    private static T Create<T>(T sample, Node group, bool active) where T : Component
    {
        var copy = sample.Node.Clone(group);
        copy.SetActive(active);
        return copy.Get<T>()!;
    }
}
