namespace Client.Game;

/// <summary>The edition of the client, which decides on some texts, fonts and layouts.</summary>
public enum EClientType
{
    China = 1,
    Overseas,
}
