namespace Client.Game;

/// <summary>What the player has chosen on the way to the next battle, and how battles run.</summary>
public sealed partial class NManagerGame
{
    private LevelType m_SelectLevelType;

    public int SelectLevelID { get; set; } = -1;
    public int SelectPointID { get; set; } = -1;
    public bool IsNewLevel { get; set; }
    public MultiplyingPowerType SelectPowerType { get; set; } = MultiplyingPowerType.MPT_PVE;
    public int SelectBecomeID { get; set; } = -1;
    public int SelectCloisterRank { get; set; } = -1;

    /// <summary>The island of the lobby where the player was at last, who comes back to it from a battle.</summary>
    public NLobbyMapControl.EMapState Island { get; set; } = NLobbyMapControl.EMapState.Center;

    /// <summary>The lobby's panels through which the player went into the battle.</summary>
    public NIntent[] WayToBattle { get; set; } = [];

    /// <summary>Another kind of level drops the stage that was chosen for this one.</summary>
    public LevelType SelectLevelType
    {
        get => m_SelectLevelType;
        set
        {
            m_SelectLevelType = value;
            if (value != LevelType.ELTypeBecome)
                SelectBecomeID = -1;
            if (value != LevelType.ELTypeCloister)
                SelectCloisterRank = -1;
        }
    }

    /// <summary>The chosen level with all that belongs to it, for panels to which the player comes back after a look at others.</summary>
    public LevelChoice Choice
    {
        get => new(SelectLevelType, SelectLevelID, SelectPointID, SelectPowerType, SelectBecomeID, SelectCloisterRank, IsNewLevel);
        set => (SelectLevelType, SelectLevelID, SelectPointID, SelectPowerType, SelectBecomeID, SelectCloisterRank, IsNewLevel) = value;
    }

    /// <summary>The player waits with others for a battle. Having chosen a room, or having been refused there, isn't enough.</summary>
    public bool IsInRoom => RoomID.Length > 0 && (MPVEPackage.GetRoomPlayerCount() > 0 || MPVPPackage.RoomTitle != MPVPTitle.None);

    /// <summary>The player is in a room with others. Who leaves it needs the game server no more.</summary>
    public bool IsOnline
    {
        get;
        set
        {
            field = value;
            if (value)
                return;

            MPVEPackage.UnRegisterPush();
            NGlobal.MNet.Close(ENetType.Game);
        }
    }

    public bool AutoAttack { get; set; }
    public bool SpeedUp { get; set; }

    /// <summary>The result of a draw waits until the present thing was seen.</summary>
    public bool IsBreak { get; set; }

    /// <summary>The lobby hasn't yet asked whether a fair match is still running.</summary>
    public bool NeedCheckFairBattleExist { get; set; } = true;

    public bool FairPVPMoveLock { get; set; }

    /// <summary>A battle's scene is open.</summary>
    public bool IsInGame => Scenes.Active == NManagerScene.Battle;

    public void SaveLastLogin(string zid, string icon, string level) => LastLogins.Save(zid, icon, level);

    /// <summary>Such as "1|110001|12", or nothing.</summary>
    public string GetLastLogin(int zid) => LastLogins.Find(zid);

    /// <summary>A level of the campaign is chosen.</summary>
    public bool IsPve() => LevelKinds.Chosen.Package != null;

    /// <summary>What the next player would otherwise find as this one left it; the rest comes anew with the login's replies.</summary>
    private void ForgetChoices()
    {
        AutoAttack = SpeedUp = IsOnline = IsBreak = IsNewLevel = canPlay = needShowSmallGame = false;
        ComposeItemId = TreasureItemId = ChoosePackageTab = TramsVipLevel = 0;
        RoomID = "";
        SelectLevelID = 0;
        SelectPowerType = MultiplyingPowerType.MPT_PVE;
        SelectLevelType = LevelType.ELTypeDefault;
        NeedCheckFairBattleExist = true;
        Island = NLobbyMapControl.EMapState.Center;
        WayToBattle = [];
        godRoadCacheData = null;
        MasterGame = new();
        VipGiftPacksState = [];
        IsFailInSiegeBattle = false;
        junglingEndTime.Clear();
    }
}
