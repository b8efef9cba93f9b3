namespace Client.Platform;

/// <summary>What some publishers lay over the game, with functions of their own. Scripts ask for it, and here there is none.</summary>
public sealed partial class NManagerChannel
{
    public bool SupportPlatform() => false;

    public bool IsFunctionSupported(string functionName) => false;

    public void CallFunc(string functionName)
    {
    }

    public void EnterPlatform()
    {
    }

    public void ShowToolBar()
    {
    }

    public void HideToolBar()
    {
    }
}
