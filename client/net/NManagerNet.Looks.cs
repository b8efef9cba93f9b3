namespace Client.Net;

/// <summary>What the game asks by itself, such as what others have done while a page is open.</summary>
public sealed partial class NManagerNet
{
    /// <summary>What is asking by itself just now; null while the player asks.</summary>
    private Action? _look;

    /// <summary>
    /// Asks something that the player doesn't wait for: touches go on, a refusal isn't told, and the player's own requests
    /// and this one never drop each other. What the answers ask for in turn belongs to it.
    /// </summary>
    public void Look(Action ask) => During(ask, ask);

    /// <summary>The same for what is asked again and again. As long as the last time isn't answered, it does nothing.</summary>
    public void LookAgain(Action ask)
    {
        if (!Awaits(message => message.Look == ask))
            Look(ask);
    }

    private void During(Action? look, Action run)
    {
        var before = _look;
        _look = look;
        try
        {
            run();
        }
        finally
        {
            _look = before;
        }
    }
}
