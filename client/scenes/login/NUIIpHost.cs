/*
 * Signs in with a host, port, name and zone that are typed or taken from a local list of servers.
 * Start fills the fields from the preferences, reads the list and then selects the entry that fits
 * the last address; choosing another entry overwrites all fields but the name. Enter checks the
 * zone, stores the fields and sends the login request. The box has one entry more than serverList,
 * so entry n in the box is server n - 1 in the list.
 */
namespace Client.Scene;

/// <summary>A developer's choice of server and name.</summary>
public sealed class NUIIpHost : Component
{
    private const string NoServer = "点击选择服务器";
    private const string Host = "_Host", Port = "_Port", PlayerName = "_Name", Zone = "_ZoneId";

    private readonly List<ServerInfo> serverList = [];

    [Authored] public Input ipInput { get; set; } = null!;
    [Authored] public Input portInput { get; set; } = null!;
    [Authored] public Input nameInput { get; set; } = null!;
    [Authored] public Input zoneIdInput { get; set; } = null!;

    /// <summary>The servers' names, after a word that stands for none.</summary>
    [Authored] public NChooseBox popList { get; set; } = null!;

    private static string ConfigFile => Path.Combine(NManagerPlatform.DataFolder, "..", "Config", "EditorLoginConfig.txt");

    public string GetHost() => Preferences.GetText(Host, "127.0.0.1");

    public string GetPort() => Preferences.GetText(Port, "10000");

    public string GetName() => Preferences.GetText(PlayerName);

    public string GetZoneId() => Preferences.GetText(Zone, "1000");

    public void SetHost() => Preferences.Set(Host, ipInput.Value);

    public void SetPort() => Preferences.Set(Port, portInput.Value);

    public void SetName() => Preferences.Set(PlayerName, nameInput.Value);

    public void SetZoneId() => Preferences.Set(Zone, zoneIdInput.Value);

    /// <summary>Reads the servers, each in a line "name@host@port@zone", up to the first line that isn't one.</summary>
    public void InitServerConfig()
    {
        serverList.Clear();
        if (File.Exists(ConfigFile))
        {
            foreach (string line in File.ReadLines(ConfigFile))
            {
                // A line with fewer than four parts, such as an empty one, ends the reading; parts
                // after the fourth are ignored.
                if (line.Split('@') is not [var name, var host, var port, var zone, ..])
                    break;
                // Of several servers with the same name, only the first is kept.
                if (!serverList.Exists(known => known.Name == name))
                    serverList.Add(new(name, host, port, zone));
            }
        }

        popList.strList = [NoServer, .. serverList.Select(static server => server.Name)];
        popList.InitList();
    }

    /// <summary>Shows the server that was entered last.</summary>
    public void UpdateUI()
    {
        string address = NPersistence.HostAndPort;
        // FindIndex gives -1 when nothing matches, which makes 0, the entry for no server; the
        // first server gives 1.
        popList.SetCurrentIndex(1 + serverList.FindIndex(server => server.IsSameAddress(address) && server.ZoneId == zoneIdInput.Value));
        if (address.LastIndexOf(':') is >= 0 and var colon)
            (ipInput.Value, portInput.Value) = (address[..colon], address[(colon + 1)..]);
    }

    public void OnSelectPopupListChanged()
    {
        if (popList.nowIndex > 0)
            (_, ipInput.Value, portInput.Value, zoneIdInput.Value) = serverList[popList.nowIndex - 1];
    }

    /// <summary>
    /// Returns false, and leaves the zone in NDataGamePackage as it was, if the text isn't a whole
    /// number. Enter then stops before it stores or sends anything.
    /// </summary>
    public bool ChangeZoneId()
    {
        if (!int.TryParse(zoneIdInput.Value, out int zone))
            return false;

        NDataGamePackage.ZoneID = zone;
        return true;
    }

    public void Enter()
    {
        if (!ChangeZoneId())
            return;

        SetName();
        SetHost();
        SetPort();
        SetZoneId();
        NGameConfig.HostAndPort = NPersistence.HostAndPort = $"{ipInput.Value}:{portInput.Value}";
        Preferences.Save();
        NRequest.RequestUserLogin(nameInput.Value, NGlobal.MScene.HandleLogin);
    }

    /// <summary>Forgets all that this device remembers, to come as somebody new.</summary>
    public void RandomName()
    {
        // Only the name field is refilled here; the others keep their text, and Enter stores it
        // again.
        Preferences.Clear();
        nameInput.Value = NGlobal.MLanguage.GetRandomName();
    }

    public void Faq() => NManagerHelpshift.Instance.ShowFAQs();

    public void Conversation() => NManagerHelpshift.Instance.ShowConversation();

    protected override void Start()
    {
        (ipInput.Value, portInput.Value, nameInput.Value) = (GetHost(), GetPort(), GetName());
        InitServerConfig();
        UpdateUI();
    }
}
