namespace Client.Features;

/// <summary>Tells of the game that a level has led to, for as long as it can be played.</summary>
public sealed class UIFindSmallGamePanel : NViewBase
{
    [Authored] public NUICommonCountdown countdownCp { get; set; } = null!;

    public override void OpenPanel(NIntent? panelData)
    {
        base.OpenPanel(panelData);
        countdownCp.StartCountdown(NGlobal.MGame.canPlayTime);
    }

    public void GoToSmallGame()
    {
        if (NGlobal.MGame.SmallGameIsOpen())
            Views.Replace("UITapBirdPanel");
        else
            Views.Back();
    }

    /// <summary>The time is up.</summary>
    public void Leave()
    {
        if (NContainerLobby.Instance?.TopViewName() == nameof(UIFindSmallGamePanel))
            Views.Back();
    }
}
