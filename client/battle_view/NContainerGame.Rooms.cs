namespace Client.BattleView;

/// <summary>What battles of several players show besides.</summary>
public sealed partial class NContainerGame
{
    /// <summary>What players of a room call to one another.</summary>
    [Authored] public NUIBarrageSelect calls { get; set; } = null!;

    /// <summary>The player's own seat; -1 where nobody else fights along.</summary>
    public int selfPlayerIndex { get; set; } = -1;

    public void SetBarrageText(int seat, int text) => calls.barrage.AddText(seat, text);

    public void SetBarrageSelect(bool open) => calls.barrageObj.SetActive(open);

    /// <summary>Shows or hides what the players of a room call to each other.</summary>
    public void SetBarrage(bool open) => calls.barrage.SetBarrage(open);

    /// <summary>Keeps the player from calling again at once.</summary>
    public void SetBarrageBtnState() => calls.m_barrageBtn.SetState(true);

    public void ShowMessage(string text, Callback? read) =>
        CreateInfo(text, EMessageType.EMT_ONEBTN, () => read?.Invoke());

    public void MatchLost(string text)
    {
        CloseWait();
        CreateInfo($"{text}\n{NManagerLanguage.TextByKeyAndValue("fair_return")}", EMessageType.EMT_ONEBTN, NGlobal.MScene.OpenLoginScene);
    }

    public void CancelAim()
    {
        gestures.CancelGesture();
        StopControl();
    }

    public void SyncUseSkill(int index, bool attack) => Team(attack == (Mode.ThisActorSide == EActorSide.EAS_Attack)).SyncUseSkill(index);

    public NMultiPlayerTips? NewPlayerMark(int seat, Node hero)
    {
        var mark = Templates.Create(seat < 0 ? "Game/PVPNull" : $"Game/PVP{seat + 1}P", gameUIpanel.hitNumObjGroup)?.Get<NMultiPlayerTips>();
        mark?.Hero = hero;
        mark?.Show(seat);
        mark?.SetState(EMulitiPlayerState.E_Null);
        // Whoever takes over a hero has it from the next frame on.
        Invoke(SetPlayerItemColorAndName, 0);
        return mark;
    }

    /// <summary>The players of a room have come or gone.</summary>
    public void PlayControlDelegate(object? pDict) => SetPlayerItemColorAndName();

    /// <summary>Where players fight side by side, the panel tells whose each hero is.</summary>
    private void SetPlayerItemColorAndName()
    {
        if (Mode is not NMPVEState room)
            return;

        foreach (var player in room.MultiPlayerDict.Values)
        {
            string name = NGlobal.MBattleField.LevelSceneData.GetNameById(player.UserId);
            for (int i = 0; i < player.ActorLength; i++)
                playerControl.SetOwner(player.GetActorTurnIndex(i), name, player.PlayerIndex);
            if (player.PlayerID == room.PlayerID && (selfPlayerIndex < 0 || player.PlayerIndex < selfPlayerIndex))
                selfPlayerIndex = player.PlayerIndex;
        }
    }
}
