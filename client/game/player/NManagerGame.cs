using System.Globalization;

namespace Client.Game;

/// <summary>
/// All that the client knows of the signed-in player: who it is, the present choices, and what the server last said.
/// Records are replaced whole and never changed in place.
/// </summary>
public sealed partial class NManagerGame
{
    private PlayerInfo m_player_info = new();

    public static EDeviceType DeviceType { get; set; } = EDeviceType.Android;

    public EClientMode ClientMode { get; private set; }

    public string UserToken { get; set; } = "";
    public string Sign { get; set; } = "";

    public int ZoneID
    {
        get => NDataGamePackage.ZoneID;
        set => NDataGamePackage.ZoneID = value;
    }

    public string ZoneName
    {
        get => GamePackage.ZoneName;
        set => GamePackage.ZoneName = value;
    }

    public long UserID => playerInfo.UserId;

    public bool GuestAccount { get; set; }
    public bool IsOpenChat { get; set; }
    public bool HasInitGotyeSDK { get; set; }
    public bool IsVerified { get; set; }
    public float AppsflyerPayFactor { get; set; } = 1;
    public int IsChangeName { get; set; }

    /// <summary>When the server's next day begins, by its clock; 0 while that isn't known.</summary>
    public int OverNightTimestamp { get; set; }

    /// <summary>What the server allows, as bits of <see cref="ClientConfigType"/>.</summary>
    public int ClientConfig { get; set; }

    /// <summary>Goes into the signature of battle results.</summary>
    public int PrivateKey { get; set; }

    public VipInfo Vip { get; set; } = new();

    /// <summary>Before the first login an empty record.</summary>
    public PlayerInfo playerInfo
    {
        get => m_player_info;
        set => ResetPlayerInfo(value);
    }

    /// <summary>What the player had spent today when that was last counted.</summary>
    public int DayConsumeRmbOld { get; set; }

    public bool IsSignedIn => playerInfo.HasUserId;

    public string NickName
    {
        get => playerInfo.NickName;
        set => m_player_info = playerInfo.With(p =>
        {
            p.NickName = value;
            p.NickNameCount++;
        });
    }

    public string IconName
    {
        get => playerInfo.Icon;
        set => m_player_info = playerInfo.With(p => p.Icon = value);
    }

    public string IconKuang
    {
        get => playerInfo.Iconkuang;
        set => m_player_info = playerInfo.With(p => p.Iconkuang = value);
    }

    public void SaveLastLogin(string zid, string icon, string level) => LastLogins.Save(zid, icon, level);

    /// <summary>Such as "1|110001|12", or nothing.</summary>
    public string GetLastLogin(int zid) => LastLogins.Find(zid);

    public void InitManagerGame() => ClientMode = EClientMode.kPublish;

    /// <summary>Stores a new record of the player and tells the game what changed by it.</summary>
    public void ResetPlayerInfo(PlayerInfo info)
    {
        // A second tap in a hurry shouldn't pay again for something that hasn't been seen.
        if (info.Rmb < m_player_info.Rmb)
            Pointer.IgnoreHurriedTaps();
        m_player_info = info;
        NGlobal.MBehavior.PlayInfo();
    }

    public void ResetPlayerInfo(byte[] bytes) => ResetPlayerInfo(Wire.Decode<PlayerInfo>(bytes));

    public void NLuaUpdataPlayerInfo(byte[] bytes) => ResetPlayerInfo(bytes);

    public void SubPlayerGold(int gold) => ResetPlayerInfo(playerInfo.With(p => p.Gold -= gold));

    public void SubPlayerRmb(int rmb) => ResetPlayerInfo(playerInfo.With(p => p.Rmb -= rmb));

    public void ClearGuildId() => SetGuildId(0, "");

    public void SetGuildId(int id, string name) => ResetPlayerInfo(playerInfo.With(p =>
    {
        p.GuildId = id;
        p.GuildName = name;
    }));

    /// <summary>Seconds since 1970 by the server's clock; -1 until the server has told it.</summary>
    public int ServerTime() => syncHeart.HasCurrentTime ? syncTimer.NowServerTime(syncHeart.CurrentTime) : -1;

    /// <summary>Seconds since midnight where the server is.</summary>
    public int ServerDayTime() => (ServerTime() + NSyncTimer.ServerTimeZoneSeconds) % NConstValue.OneDay;

    /// <summary>It is so early that the day before still counts.</summary>
    public bool IsSecondDay() => ServerDayTime() <= GameDay.Begins;

    public DayOfWeek ServerDayOfWeek() => NUtils.GetDateTimeByTimestamps(ServerTime()).DayOfWeek;

    public string ClientTime() => Time.UtcNow.ToLocalTime().ToString(CultureInfo.InvariantCulture);

    public bool ClientConfigState(int type) => (type & ClientConfig) != 0;
}
