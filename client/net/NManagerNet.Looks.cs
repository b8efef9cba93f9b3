namespace Client.Net;

/// <summary>What the game asks by itself, such as what others have done while a page is open, and what the player waits for.</summary>
public sealed partial class NManagerNet
{
    /// <summary>What is asking by itself just now; null while the player asks.</summary>
    private Action? _look;

    /// <summary>The player waits for what is asked just now, also on the chat connection.</summary>
    private bool _awaits;

    /// <summary>
    /// Asks something that the player doesn't wait for: touches go on, a refusal isn't told, and the player's own requests
    /// and this one never drop each other. What the answers ask for in turn belongs to it.
    /// </summary>
    public void Look(Action ask) => During(ask, awaits: false, ask);

    /// <summary>The same for what is asked again and again. As long as the last time isn't answered, it does nothing.</summary>
    public void LookAgain(Action ask)
    {
        if (!Awaits(message => message.Look == ask))
            Look(ask);
    }

    /// <summary>
    /// Keeps touches off until the last answer, as everything does that the player asks elsewhere. For requests to the chat, where talking goes on
    /// otherwise: whoever has tapped something there could leave its page, or tap what has moved to its place. What the answers ask for in turn belongs to it.
    /// </summary>
    public void Await(Action ask) => During(_look, awaits: true, ask);

    private void During(Action? look, bool awaits, Action run)
    {
        var before = (_look, _awaits);
        (_look, _awaits) = (look, awaits);
        try
        {
            run();
        }
        finally
        {
            (_look, _awaits) = before;
        }
    }
}
