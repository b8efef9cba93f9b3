namespace Client.Battle;

/// <summary>Two to four players fight a level together. Their heroes are one team, and each plays the turns of their own.</summary>
public sealed class NMPVEState : NRoomModeState
{
    /// <summary>The host can't be reached any more, or this player can't.</summary>
    private bool _hostIsGone;

    /// <summary>The last foe has fallen. Whoever is lost after that doesn't change the end.</summary>
    private bool _isWon;

    public override bool SyncDataAll => base.SyncDataAll || _isWon && _hostIsGone;

    protected override RoomGameType Room => RoomGameType.MPVE;
    protected override NDataMultiPlayerPackage Package => NGlobal.MGame.MPVEPackage;

    private NMultiPlayer Me => MultiPlayerDict[PlayerID];

    public override bool IsOwnTurn(int index, bool attack) => attack && MultiPlayerDict.TryGetValue(PlayerID, out var me) && me.CurrentTurnIndex(index);

    /// <summary>The name of the player who has brought a hero.</summary>
    public string OwnerOf(string hero) => Record.usernames!.Zip(CurAttackInfoList).FirstOrDefault(pair => InstanceID(pair.Second) == hero).First ?? "";

    /// <summary>The others hear from the host where the pick-ups lie.</summary>
    public override void BeforePrepareAll()
    {
        if (IsHost)
            base.BeforePrepareAll();
    }

    public override void FinishBake()
    {
        foreach (var player in MultiPlayerDict.Values)
        {
            player.SetActor(Phase.ActorGroup.AttackList);
            player.RefreshUIPlayerIndex();
        }
    }

    public override void SyncDataNow()
    {
        SeeVictory();
        base.SyncDataNow();
    }

    /// <summary>Poison can fell the last foe after all have met.</summary>
    public override bool IsAfterAdjudgment()
    {
        SeeVictory();
        return base.IsAfterAdjudgment();
    }

    public override void RequestPrepare()
    {
        base.RequestPrepare();
        if (!IsStateFinish)
            NRequest.RequestMPVEEnter(Record.userid, NGlobal.MGame.RoomID, Arrive);
    }

    protected override void InitMultiPlayer(Dictionary<string, NMultiPlayer> players)
    {
        for (int i = 0; i < Math.Min(Record.userids!.Count, CurAttackInfoList.Count); i++)
        {
            string name = NameOf(Record.userids[i]);
            if (!players.TryGetValue(name, out var player))
                players[name] = player = new(name, players.Count);
            player.AddActor(i, InstanceID(CurAttackInfoList[i]));
        }
    }

    protected override void RegisterPush()
    {
        base.RegisterPush();
        Heard.Add(
            Net.RegisterPush(Pushes.MPVEEnterResponse, Arrive),
            Net.RegisterPush(Pushes.EndRoomGameResponse, end => Field.EndLevel(end.LevelClear ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose)));
    }

    protected override bool MyTurn() => IsOwnTurn(NGlobal.BFTurnState.ActiveAttackIndex, attack: true);

    protected override void PushUseSkill(int hero) => View.SyncUseSkill(hero, attack: true);

    protected override void PlayerQuit(NMultiPlayer player, string name)
    {
        if (player.PlayerID == HostID && !IsHost)
        {
            _hostIsGone = true;
            if (!_isWon)
                View.ShowMessage(NManagerLanguage.TextByKeyAndValue("2126_mpve", name), Lose);
        }
        else if (player == Me)
        {
            _hostIsGone = true;
            Lose();
        }
        else if (!_hostIsGone)
        {
            // Another message would take the place of the one that ends the battle, and going on without the player can lead to that one.
            View.ShowMessage(NManagerLanguage.TextByKeyAndValue("2127_mpve", name), null);
            Deposit(player, MultiPlayerDict[HostID]);
        }
    }

    protected override void LoseConnection()
    {
        _hostIsGone = true;
        if (_isWon)
            UnRegisterPush();
        else
            base.LoseConnection();
    }

    protected override void RequestQuitLevel(EBattleRes eBR)
    {
        UnRegisterPush();
        if (QuitLevelActive)
            NRequest.QuitRoomGame(Record.userid, NGlobal.MGame.RoomID, () => RequestEndLevel(eBR), Room);
        else
            RequestEndLevel(eBR);
    }

    protected override void RequestEndLevel(EBattleRes eBR)
    {
        UnRegisterPush();
        NRequest.RequestMPVELevelEnd(eBR == EBattleRes.EBR_Win, CreateMD5(eBR, TurnsText()), ExitLevel, CurAttackInfoList);
    }

    private void SeeVictory() =>
        _isWon = Field.NextPhaseMode() == EPhaseType.EPT_None && Phase.ActorGroup.DefenceList.TrueForAll(
            static foe => foe is { CurState: EActorState.EAS_Dead } or NActorMonster { SysMonsterInfo.Type: EMonsterType.EMT_Barrier });

    private void Lose()
    {
        if (_isWon)
            return;

        QuitLevelActive = false;
        Field.QuitLevel(EBattleRes.EBR_Lose);
    }

    private void Arrive(MPVEEnterResponse here) => ResponsePushPrepare(here.RoomGameMember.Select(member => NameOf(member.UserId)));
}
