namespace Client.Presentation;

/// <summary>A place along the way that scenery can be put at.</summary>
public sealed class NSceneBlock
{
    public Node Block { get; set; } = null!;

    /// <summary>The box that must be in view, as seen from the place.</summary>
    public TSVector Center { get; private set; }
    public TSVector Size { get; private set; }

    /// <summary>Takes the scenery of the last phase.</summary>
    public bool BossBlock { get; set; }
    public NSceneGroup? Group { get; set; }

    /// <summary>Only a slice through the middle counts, so its width is 0.</summary>
    public void Init(TSVector vCenter, TSVector vSize) => (Center, Size) = (vCenter, new(FP.Zero, vSize.y, vSize.z));
}
