namespace Client.Platform;

/// <summary>The device's back key, which is Escape on a computer. It leads back from one panel, or in a battle to the menu and back.</summary>
public static class BackKey
{
    /// <summary>Newcomers are led by the hand until then.</summary>
    private const int FirstLevel = 4;

    public static void Press()
    {
        var game = NGlobal.MGame;
        if (NViewContainerBase.Instance is not { } views || !Pointer.TouchEnabled || views.IntroIsOpen() || game.IsSignedIn && game.playerInfo.Level < FirstLevel)
            return;

        bool done = false;
        if (!views.CanKeyBackPanel(ref done))
        {
            views.Node.GetAbove<BattleView.BattleView>()?.ToggleMenu();
        }
        else if (!done && views.IsMessageOpen())
        {
            views.CloseMessage();
        }
        else if (!done && views.m_showFilm?.Node.ActiveSelf == true)
        {
            views.CloseShowFilm();
        }
        else if (!done)
        {
            NContainerLobby.Instance?.CloseCommonDescTips();
            views.BackView();
        }
    }
}
