namespace Client.Scene;

/// <summary>A developer's choice of server and name.</summary>
public sealed class NUIIpHost : Component
{
    private const string NoServer = "点击选择服务器";
    private const string PlayerName = "_Name";

    private readonly List<ServerInfo> serverList = [];

    [Authored] public Input ipInput { get; set; } = null!;
    [Authored] public Input portInput { get; set; } = null!;
    [Authored] public Input nameInput { get; set; } = null!;
    [Authored] public Input zoneIdInput { get; set; } = null!;

    /// <summary>The servers' names, after a word that stands for none.</summary>
    [Authored] public NChooseBox popList { get; set; } = null!;

    private static string ConfigFile => Path.Combine(NManagerPlatform.DataFolder, "..", "Config", "EditorLoginConfig.txt");

    /// <summary>Reads the servers, each in a line "name@host@port@zone", up to the first line that isn't one.</summary>
    public void InitServerConfig()
    {
        serverList.Clear();
        if (File.Exists(ConfigFile))
        {
            foreach (string line in File.ReadLines(ConfigFile))
            {
                if (line.Split('@') is not [var name, var host, var port, var zone, ..])
                    break;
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
        popList.SetCurrentIndex(1 + serverList.FindIndex(server => server.IsSameAddress(address) && server.ZoneId == zoneIdInput.Value));
        int colon = address.LastIndexOf(':');
        (ipInput.Value, portInput.Value) = colon < 0 ? (address, "") : (address[..colon], address[(colon + 1)..]);
    }

    public void OnSelectPopupListChanged()
    {
        if (popList.nowIndex > 0)
            (_, ipInput.Value, portInput.Value, zoneIdInput.Value) = serverList[popList.nowIndex - 1];
    }

    public void Enter()
    {
        if (!ChangeZoneId())
            return;

        Preferences.Set(PlayerName, nameInput.Value);
        NGameConfig.HostAndPort = NPersistence.HostAndPort = $"{ipInput.Value}:{portInput.Value}";
        Preferences.Save();
        NRequest.RequestUserLogin(nameInput.Value, NGlobal.MScene.HandleLogin);
    }

    /// <summary>Forgets all that this device remembers, to come as somebody new.</summary>
    public void RandomName()
    {
        Preferences.Clear();
        nameInput.Value = NGlobal.MLanguage.GetRandomName();
    }

    protected override void Start()
    {
        nameInput.Value = Preferences.GetText(PlayerName);
        InitServerConfig();
        UpdateUI();
    }

    private bool ChangeZoneId()
    {
        if (!int.TryParse(zoneIdInput.Value, out int zone))
            return false;

        NDataGamePackage.ZoneID = zone;
        return true;
    }
}
