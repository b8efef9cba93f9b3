namespace Client.Ui;

/// <summary>Lets a widget grow or shrink anew.</summary>
public sealed class NEventTweenScale : NTreeLeaf
{
    [Authored] public ScaleTween tweenScale { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        tweenScale.PlayForward();
        tweenScale.ResetToBeginning();
    }
}
