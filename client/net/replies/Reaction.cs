namespace Client.Net;

/// <summary>What the player is shown when a request is refused.</summary>
internal enum Notice
{
    None,
    Tip,
    Info,
    Error,
}

/// <param name="Text">The key of the text, in which {0} is the code.</param>
/// <param name="Then">Done when the player has pressed the box's button, or at once if there is no box.</param>
/// <param name="ReviewText">Takes the text's place while the store reviews the client.</param>
internal sealed record Reaction(Notice Notice, string Text = "", InfoDelegate? Then = null, string? ReviewText = null);
