namespace Client.Features;

/// <summary>Leads newcomers through the game step by step.</summary>
public sealed class NManagerIntro : Component
{
    /// <summary>Asks for a check whether a step is due, after something on the screen has changed.</summary>
    public void TriggerIntro()
    {
    }
}
