/*
 * Start looks above the node for a tree and a root that aren't authored or alive, and registers
 * ForestData with the tree. An empty key registers nothing. Subclasses act on notices in
 * ForestData.
 */
namespace Client.Ui;

/// <summary>Base of the widgets that hear the scene's notices while their panel is open.</summary>
public abstract class NForestLeaf : Component
{
    [Authored(Optional = true)] public NForestTree? forestTree { get; set; }
    [Authored] public string forestEventKey { get; set; } = "";
    [Authored(Optional = true)] public NTreeRoot? treeRoot { get; set; }

    protected virtual void OnStart() { }

    protected virtual void ForestData(string eventKey, object? data) { }

    protected sealed override void Start()
    {
        // Runs before the look-ups below, so an override sees forestTree and treeRoot as authored,
        // possibly null.
        OnStart();
        if (!forestTree.Alive())
            forestTree = Node.GetAbove<NForestTree>();
        if (forestEventKey.Length > 0)
            forestTree?.AddListener(forestEventKey, ForestData);
        if (!treeRoot.Alive())
            treeRoot = Node.GetAbove<NTreeRoot>();
        if (treeRoot is null)
            Log.Warning("NEventForestToTree treeRoot not find!");
    }
}
