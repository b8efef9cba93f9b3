namespace Client.Game;

/// <summary>
/// What the player has chosen on the way to the next battle, set by the panels that the way leads through. The battle goes by it, and so does
/// what the lobby shows of its end. A choice holds until the next one, or until the player is home again.
/// </summary>
public sealed partial class NManagerGame
{
    private LevelType m_SelectLevelType;

    public int SelectLevelID { get; set; } = -1;

    /// <summary>The place in the depths that the level belongs to.</summary>
    public int SelectPointID { get; set; } = -1;

    /// <summary>The level hasn't been won yet.</summary>
    public bool IsNewLevel { get; set; }

    /// <summary>The kind of battle, by which an event may multiply the rewards.</summary>
    public MultiplyingPowerType SelectPowerType { get; set; } = MultiplyingPowerType.MPT_PVE;

    /// <summary>The stage of a surprise or of the cloister.</summary>
    public int SelectBecomeID { get; set; } = -1;
    public int SelectCloisterRank { get; set; } = -1;

    /// <summary>The team is chosen for a battle with a hero whom the level lends.</summary>
    public bool IsEnterHireMode { get => HiredPackage.IsChoosing; set => HiredPackage.IsChoosing = value; }

    /// <summary>The room of a game with others; empty outside one.</summary>
    public string RoomID { get; set; } = "";

    /// <summary>The hero that is being tried out, and whether the lobby opens after that.</summary>
    public int Testheroid { get; set; }

    public bool Testheroback { get; set; }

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

    /// <summary>Heroes fight by themselves, and faster.</summary>
    public bool AutoAttack { get; set; }
    public bool SpeedUp { get; set; }

    /// <summary>A battle's scene is open.</summary>
    public bool IsInGame => Scenes.Active == NManagerScene.Battle;

    /// <summary>A level of the campaign is chosen.</summary>
    public bool IsPve() => LevelKinds.Chosen.Package != null;

    /// <summary>No level is chosen any more, nor help for it, and the player has left the room.</summary>
    public void ForgetLevel()
    {
        (SelectLevelID, SelectLevelType) = (0, LevelType.ELTypeDefault);
        IsEnterHireMode = false;
        LeaveRoom();
    }

    public void LeaveRoom() => (RoomID, IsOnline) = ("", false);
}
