namespace Client.BattleView;

/// <summary>The menu, and the ways out of a battle.</summary>
public sealed partial class NContainerGame
{
    protected override bool ShowsItsEnd => TopViewName() == RootView
        && (victory.Node.ActiveSelf || failure.Node.ActiveSelf || ending.Node.ActiveSelf || leaving.Node.ActiveSelf);

    public void OpenMenu(bool withMenu) => OpenMenu(NIntent.With(("Menu", withMenu)));

    /// <summary>There is no menu any more once the battle is over, and whoever waits has pressed something already.</summary>
    public override bool CanKeyBackPanel(ref bool flag)
    {
        flag = IsWaitting();
        return flag || IsMessageOpen() || TopViewName() is Analysis or VideoResult;
    }

    public void ToggleMenu()
    {
        if (!gameMenu.CanContinue)
            playerControl.BCMenu();
        else if (NUIPlayerControl.MayLeave)
            gameMenu.OnContinue();
    }

    /// <summary>The line to a room was lost, and with it the battle.</summary>
    public override void GameSocketCloseLocalPush(string? name, object? results)
    {
        NManagerNet.Instance.Close(ENetType.Lobby);
        CreateInfo(NManagerLanguage.TextByKeyAndValue("online_error_neterror"), EMessageType.EMT_ONEBTN, NGlobal.MScene.LeaveLostRoom);
    }

    /// <summary>The server doesn't take what the battle has told, so there will be no result to show.</summary>
    public async void Abandon()
    {
        // The player may be reading why.
        if (!IsMessageOpen())
            CreateInfo(NManagerLanguage.TextByKeyAndValue("battle_refused"), EMessageType.EMT_ONEBTN);
        await Wait.Until(() => !IsMessageOpen(), Node);
        if (NGlobal.MScene.TopSceneName() == NManagerScene.Battle)
            NGlobal.MScene.OpenLobbyScene();
    }

    /// <summary>The server's disk is full. What the battle has brought would be lost for good, so it is told again until there is room.</summary>
    public async void TellAgain(Callback tell)
    {
        CreateInfo(NManagerLanguage.TextByKeyAndValue("ErrorCode_9003"), EMessageType.EMT_ONEBTN);
        await Wait.Until(() => !IsMessageOpen(), Node);
        tell();
    }

    public async void BackToLobby(FP afterSeconds)
    {
        SoftenMusic();
        await Wait.Real(afterSeconds.AsFloat(), Node);
        Finished?.Invoke(null);
    }

    /// <summary>Whoever turns to something else finds the menu open, once somebody has had a turn.</summary>
    protected override void OnApplicationPause(bool paused)
    {
        if (paused && _filled && NGlobal.MPhase.ActiveActor != null && Mode.Rules.LevelID != NConstValue.PVEIntroLevelID)
            playerControl.BCMenu();
    }

    private static void SoftenMusic() => NGlobal.MAudio?.BGMVolume(NGlobal.ParameterInfo.BGMPauseVolume.AsFloat());

    private void ShowEnd(NUIResultPanel panel, int? win = null, string sound = "")
    {
        LeaveMenu();
        panel.OpenPanel(win is { } won ? NIntent.With(("win", won)) : null);
        SoftenMusic();
        BloodShow();
        PlaySound(sound);
    }

    /// <summary>The battle has ended while the player was in the menu.</summary>
    private void LeaveMenu()
    {
        if (gameMenu.CanContinue)
            gameMenu.OnContinue();
    }
}
