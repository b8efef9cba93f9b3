namespace Client.Scene;

/// <summary>The player's face in the lobby, whose point also tells of answers from those who help players.</summary>
public sealed class NEventLobbyPlayerIcon : NEventPlayerIcon
{
    protected override void TreeData(string? eventKey, object? data)
    {
        base.TreeData(eventKey, data);
        if (NGlobal.HasNewMessageFromCustomServices())
            point?.SetActive(true);
    }
}
