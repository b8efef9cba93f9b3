namespace Client.Scene;

/// <summary>Tells what the player has to spend, on pages without the lobby's header.</summary>
public sealed class Purse : Component
{
    protected override void OnEnable() => PlayerValues.Push(Node.GetAbove<NTreeRoot>());
}
