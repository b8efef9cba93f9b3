namespace Client.Platform;

/// <summary>
/// The device's back key, which is Escape on a computer. It closes a message, leads back from one panel, or in a battle to the
/// menu and back; where there is nothing to go back to and no menu to close, it offers to leave the game.
/// </summary>
public static class BackKey
{
    /// <summary>Newcomers are led by the hand until then.</summary>
    private const int FirstLevel = 4;

    public static void Press()
    {
        if (NViewContainerBase.Instance is not { } views || !Pointer.TouchEnabled)
            return;

        var battle = views as NContainerGame;
        bool done = false;
        if (IsLed(views, battle))
            NManagerChannel.Instance.Exit();
        else if (views.CanKeyBackPanel(ref done))
            GoBack(views, done);
        else if (battle != null)
            battle.ToggleMenu();
        else if (!Outside.Close())
            NManagerChannel.Instance.Exit();
    }

    private static bool IsLed(NViewContainerBase views, NContainerGame? battle)
    {
        var game = NGlobal.MGame;
        return views.IntroIsOpen() || game.IsSignedIn && game.playerInfo.Level < FirstLevel
            || battle != null && NGlobal.MBattleField.BattleFieldState?.Kind.IsLesson == true;
    }

    private static void GoBack(NViewContainerBase views, bool done)
    {
        if (done)
            return;

        if (views.IsMessageOpen())
        {
            views.CloseMessage();
        }
        else if (views.m_showFilm?.Node.ActiveSelf == true)
        {
            views.CloseShowFilm();
        }
        else
        {
            Outside.Close();
            if (views.ViewByNameSyn(views.TopViewName() ?? "") is { } panel)
                panel.KeyBack();
            else
                views.BackView();
        }
    }
}
