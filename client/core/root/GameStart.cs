namespace Client.Core;

/// <summary>Starts the game. The engine's loop, the files and the player's settings must be there.</summary>
public static class GameStart
{
    /// <summary>Where the game goes once its data is loaded.</summary>
    public static Action Next { get; private set; } = OpenLogin;

    /// <param name="next">Without it the player comes to the login.</param>
    public static void Begin(Action? next = null)
    {
        Next = next ?? OpenLogin;
        NLoadResource.Source = new FileTexts();
        var root = new Node("Global");
        root.Keep();
        root.Add<NGlobal>();
    }

    private static void OpenLogin() => NGlobal.MScene.OpenLoginScene();
}
