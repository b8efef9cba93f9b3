namespace Client.Scene;

/// <summary>The lobby's lower bar.</summary>
public sealed class UILobbyMenu : NViewBase
{
    public void OnClickHomePage() => NContainerLobby.Instance?.ReturnHomePage();
}
