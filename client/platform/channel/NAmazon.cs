namespace Client.Platform;

/// <summary>The accounts of a store that the game isn't sold in.</summary>
public static class NAmazon
{
    public static bool IsLoggedIn => false;

    public static void Login()
    {
    }

    public static void Loginout()
    {
    }
}
