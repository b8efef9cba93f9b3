namespace Client.Presentation;

/// <summary>One copy of a scenery, to be used again and again along the way.</summary>
public sealed class NSceneGroup(Node group)
{
    public Node Group => group;
    public Node StaticTrans { get; } = group.Child("static") ?? new("static", group);
    public Node DynamicTrans { get; } = group.Child("dynamic") ?? new("dynamic", group);
    public bool BossGroup { get; set; }

    /// <summary>Free to be put somewhere.</summary>
    public bool Valid { get; private set; } = true;

    public void ReParent(NSceneBlock pParentBlock)
    {
        group.SetActive(true);
        group.SetParent(pParentBlock.Block, keepWorld: false);
        group.LocalPosition = Double3.Zero;
        Valid = false;
        pParentBlock.Group = this;
    }

    public void Hide()
    {
        group.SetActive(false);
        Valid = true;
    }
}
