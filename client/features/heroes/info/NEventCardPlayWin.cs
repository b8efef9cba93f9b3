namespace Client.Features;

/// <summary>Lets the hero who stands below it cheer, unless he is already doing something.</summary>
public sealed class NEventCardPlayWin : NTreeLeaf
{
    protected override void TreeData(string? eventKey, object? data)
    {
        if (Node.GetBelow<NAnimationController>() is { CurAnimState: EAnimState.EAS_Max } hero)
            hero.SetState(EAnimState.EAS_Win, true);
    }
}
