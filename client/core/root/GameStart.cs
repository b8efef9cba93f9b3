namespace Client.Core;

/// <summary>Starts the game. The engine's loop, the files and the player's settings must be there.</summary>
public static class GameStart
{
    public static void Begin()
    {
        NLoadResource.Source = new FileTexts();
        var root = new Node("Global");
        root.Keep();
        root.Add<NGlobal>();
    }
}
