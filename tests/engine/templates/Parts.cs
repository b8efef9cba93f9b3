/*
 * Gives the template tests components to build, bind and copy. Fields marked Authored are filled
 * from a template, by node name or by a written value, which is why they start as null! or with a
 * default. TestPanel and TestLeaf find the TestRoot on their own node or above it, and TestLeaf's
 * Click list reaches operations of the panel.
 */
using System.Numerics;

namespace Engine.Tests;

#pragma warning disable CS0649 // Templates set these.

[FoundAbove]
public sealed class TestRoot : Component;

/// <summary>A panel in the manner of the game's: fields with the names of nodes.</summary>
[Requires(typeof(Panel), typeof(TestRoot))]
public class TestPanel : Component
{
    [Authored] public TestRoot treeRoot = null!;
    [Authored] public Label titleLabel = null!;
    [Authored] public Node enterButton = null!;
    [Authored] public Sprite[] stars = null!;
    /// <summary>
    /// Being optional, it stays null without a fault when no node has its name.
    /// </summary>
    [Authored(Optional = true)] public Node? backButton;
    [Authored] public float timetoclose = 4;

    public int Closed { get; private set; }
    public int Waited { get; private set; }

    public virtual void ClosePanel() => Closed++;

    /// <summary>
    /// Called by its name from a template. The count rises only once the wait is over, so a test
    /// must step the loop first.
    /// </summary>
    private async Task WaitAndClose()
    {
        await Wait.Real(0.1);
        Waited++;
    }
}

public sealed class TestLeaf : Component
{
    [Authored] public TestRoot treeRoot = null!;
    [Authored(Optional = true)] public Label? label;
    [Authored] public string treeEventKey = "";
    [Authored] public Vector3 offset;
    [Authored] public TestState[] states = [];
    [Authored] public CallbackList Click { get; private set; } = new();
    /// <summary>
    /// Not authored, so a clone starts again at 0.
    /// </summary>
    public int runs;

    public void OnClick() => Click.Run();
}

public sealed class TestState
{
    [Authored] public int eventState;
    [Authored] public string eventKey = "";
    [Authored] public Node? shown;
}

public sealed class TestScript : Component
{
    [Authored] public string ClassName = "";
    [Authored(Gathers = true)] public Node[] GameObjects = [];
    [Authored(Gathers = true)] public TestScript[] LuaScripts = [];
}
