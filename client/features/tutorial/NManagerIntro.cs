namespace Client.Features;

/// <summary>Leads newcomers through the game step by step.</summary>
public sealed class NManagerIntro : Component
{
    /// <summary>The steps that the server knows as done: "12,34,".</summary>
    public string UserGuide { get; private set; } = "";

    public void InitServerData(string userGuide) => UserGuide = userGuide;

    /// <summary>The player has left out the whole tutorial.</summary>
    public bool IgnoreIntro() => UserGuide.Contains($"{NConstValue.IgnoreIntroId}");

    /// <summary>Whether a newcomer has yet to fight the opening battle. Then nothing else was done either.</summary>
    public bool CheckDreamIntro()
    {
        if (UserGuide.Contains($"{NConstValue.DreamIntroId}") || IgnoreIntro())
            return false;

        UserGuide = "";
        return true;
    }

    /// <summary>Asks for a check whether a step is due, after something on the screen has changed.</summary>
    public void TriggerIntro()
    {
    }

    /// <summary>Whether a step waits for the present moment of a battle, and the call that begins it.</summary>
    public bool HasInGameIntro() => false;

    public void TriggerInGameIntro()
    {
    }

    protected override void Awake() => NGlobal.MIntro = this;
}
