namespace Client.Game;

/// <summary>What the lobby shows by, as the server's replies have left it.</summary>
public sealed partial class NManagerGame
{
    private bool m_sync_isNewCompetition;

    /// <summary>The arena has something new.</summary>
    public bool sync_isNewCompetition
    {
        get => m_sync_isNewCompetition;
        set
        {
            m_sync_isNewCompetition = value;
            NForestRoot.Broadcast("_competitionPonit", value);
            NForestRoot.Broadcast("_inCompetitionPonit", value);
        }
    }

    public bool Sync_IsShowEventBtn { get; set; }
    public bool bHeroFinderRedPoint { get; set; }
    public bool isStormLandPoint { get; set; }
    public bool isRemainsShow { get; set; }

    /// <summary>Tells of a hero whose icon is held; made when it is first needed.</summary>
    public Panel? actorInfoPanel { get; set; }
    public NPlayerInfoGroup? heroInfo { get; set; }

    /// <summary>Rewards that wait in the wishing box and in the ceremony.</summary>
    public bool wishBoxState { get; set; }
    public bool ceremonyState { get; set; }

    /// <summary>The place, from 1 on, of the card that a victory over another server has brought, until the player leaves the result.</summary>
    public int AutoFlopIndex { get; set; }

    /// <summary>The card is turned without the player, who sees it before the lobby goes on.</summary>
    public bool IsAutoFlop { get; set; }

    /// <summary>The result of a draw waits until the present thing was seen.</summary>
    public bool IsBreak { get; set; }

    /// <summary>The mall hasn't been opened today.</summary>
    public bool FirstLoginShop { get; set; }

    /// <summary>The features that are open although the player's level is too low for them.</summary>
    public IReadOnlyCollection<int> OpenEarly { get; set; } = [];

    public bool IsOpenInspire { get; set; }

    /// <summary>The player is far enough for bonds between heroes.</summary>
    public bool HasInspire => IsOpenInspire && playerInfo.Level >= NGlobal.SysConfig.GetIntConfigValue("inspireLevel");
    public bool IsResetSenvenStar { get; set; }

    /// <summary>The VIP level whose gift of the day was taken, and the level that the VIP panel shows.</summary>
    public int RewardVipDaily { get; set; } = -1;
    public int TramsVipLevel { get; set; }

    /// <summary>The heroes that the draw for VIPs shows.</summary>
    public List<int> VipAwardActorId { get; set; } = [];

    /// <summary>The state of each VIP level's gift pack, from level 1.</summary>
    public List<int> VipGiftPacksState { get; set; } = [];

    public Christmas? ChristmasData { get; set; }
    public int ChristmasTime { get; set; }

    /// <summary>The tab that the bag opens with, and the treasure that the shop does.</summary>
    public int ChoosePackageTab { get; set; }
    public int TreasureItemId { get; set; }

    public int GetVipGiftPacksState(int viplevel) => VipGiftPacksState.ElementAtOrDefault(viplevel - 1);

    public bool VipFunctionUnLock(int vipType, int count) => VipFunction((EVipType)vipType)?.UnLock ?? false;

    public bool IsShowVipPanel() => VipFunctionUnLock((int)EVipType.Lotto, 0);

    public void SetChristmasDataForLua(byte[] bytes) => ChristmasData = Wire.Decode<Christmas>(bytes);

    /// <summary>Whether heroes can be strengthened by attributes of choice.</summary>
    public bool IsOpenAddtionPanel() => NGlobal.SysConfig.GetBoolValue("AttrPanel");

    /// <summary>True as often in a hundred as the configuration wants it.</summary>
    public bool GetIsOpenByRange() => GetRandomValue(1, 101) < NGlobal.SysConfig.GetIntConfigValue("RandomOpenValue");

    public int GetRandomValue(int min, int max) => Random.Shared.Next(min, max);

    /// <summary>With false, touches do nothing until it is called with true.</summary>
    public void MaskTouchEvent(bool isMask) => Pointer.TouchEnabled = isMask;
}
