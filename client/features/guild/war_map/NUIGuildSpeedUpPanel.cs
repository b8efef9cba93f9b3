namespace Client.Features;

/// <summary>The things that make a march shorter; its script fills the grid.</summary>
public sealed class NUIGuildSpeedUpPanel : NLuaViewBase
{
    [Authored] public Node itemGrid { get; set; } = null!;
}
