using System.Globalization;

namespace Client.Game;

/// <summary>Where the player is connected, and what was answered to questions about notifications.</summary>
public sealed class NDataGamePackage : NDataPackage
{
    private static string m_version = "";
    private static string _zoneName = "";

    private readonly bool[] m_pushTag = new bool[(int)EFirstPushState.Count];

    /// <summary>The text that came with the client.</summary>
    public static string Version => m_version.Length > 0 ? m_version : m_version = ReadInfo();

    /// <summary>The list of servers as it was received. It stays when another player signs in, like the chosen zone.</summary>
    public static string ServerListData { get; set; } = "";
    public static int ZoneID { get; set; }

    public string ZoneName
    {
        get => _zoneName;
        set => _zoneName = value;
    }

    public string GameAddress { get; set; } = "";
    public int GamePort { get; set; }
    public int RoleCreateTimstamp { get; set; }

    /// <summary>The channel and the public address, as request headers tell them.</summary>
    public string CID { get; set; } = "";
    public string MyIp { get; set; } = "";

    public bool PlayerInfoFullLevel => NGlobal.MGame.playerInfo.Level >= NGlobal.SysConfig.GetIntConfigValue("playerMaxLevel");

    /// <summary>The answers as bits of a number.</summary>
    public string TagValue
    {
        get
        {
            int bits = 0;
            for (var state = EFirstPushState.None; state < EFirstPushState.Count; state++)
                bits |= GetPushTag(state) ? 1 << (int)state : 0;
            return bits.AsText();
        }
    }

    public void InitPushTag(string tag)
    {
        int.TryParse(tag, CultureInfo.InvariantCulture, out int bits);
        for (int i = 0; i < m_pushTag.Length; i++)
            m_pushTag[i] = (bits >> i & 1) == 1;
    }

    public bool GetPushTag(EFirstPushState pushState) => m_pushTag[(int)pushState] || NManagerPlatform.Instance.GetPushStatus();

    public void SetPushTag(EFirstPushState pushState, bool value) => m_pushTag[(int)pushState] = value;

    public bool IsPushAllTag() => m_pushTag.Skip((int)EFirstPushState.FirstSkillPoint).All(answered => answered);

    private static string ReadInfo()
    {
        using var info = new StreamReader(typeof(NDataGamePackage).Assembly.GetManifestResourceStream("info")!);
        return info.ReadToEnd();
    }
}
