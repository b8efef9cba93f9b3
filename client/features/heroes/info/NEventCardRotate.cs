namespace Client.Features;

/// <summary>Turns the hero who stands below it.</summary>
public sealed class NEventCardRotate : NEventRotate
{
    protected override Node? Turned => Node.GetBelow<NAnimationController>()?.Node;
}
