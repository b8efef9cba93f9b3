namespace Client.Platform;

/// <summary>The one way from the game to the device.</summary>
public sealed partial class NManagerPlatform
{
    private string m_uuid = "";

    public static NManagerPlatform Instance { get; } = new();

    public static NPlatform PlatformImpl
    {
        get => field ??= NUtils.Java is null ? new NEditorPlatform() : new NAndroidPlatform();
        set => (field, Instance.m_uuid) = (value, "");
    }

    /// <summary>Where the game keeps what it downloads; whoever writes there makes the folder. If nobody says where, each start has another.</summary>
    public static string DataFolder
    {
        get => field ??= Path.Combine(Path.GetTempPath(), $"hero-game-{Guid.NewGuid():N}");
        set;
    }

    /// <summary>For scripts that begin with it; it is there from the start.</summary>
    public static void Initialize() { }

    public string ChannelId() => PlatformImpl.ChannelId();

    public string ChannelName() => PlatformImpl.ChannelName();

    /// <summary>Names this installation for good. The device is asked once.</summary>
    public string GetUUId() => m_uuid.Length > 0 ? m_uuid : m_uuid = PlatformImpl.GetUUId();

    public void ClearUUId()
    {
        m_uuid = "";
        PlatformImpl.ClearUUId();
    }

    public void SetUUId(string uuid)
    {
        m_uuid = uuid;
        PlatformImpl.SetUUId(uuid);
    }

    public string GetDeviceId() => PlatformImpl.GetDeviceId();

    /// <summary>The host by whom the player came to the game; empty without one.</summary>
    public string GetInfluencer() => Preferences.GetText("influencer");

    public string GetLocalUserInfo() => PlatformImpl.GetLocalUserInfo();

    public void SetLocalUserInfo(string data) => PlatformImpl.SetLocalUserInfo(data);

    /// <summary>An <see cref="ESystemLanguage"/> as a number, which scripts can compare.</summary>
    public int GetLocaleLanguage() => (int)PlatformImpl.GetLocaleLanguage();

    /// <summary>The player pays for what is downloaded.</summary>
    public bool IsOnMobileData() => PlatformImpl.IsOnMobileData();

    public void KeyBack() => PlatformImpl.KeyBack();

    public bool CopyTextToDevice(string text) => PlatformImpl.CopyTextToDevice(text);

    public bool SaveToDCIM(string dirName, string fileName, byte[] data) => PlatformImpl.SaveToDCIM(dirName, fileName, data);

    public bool IsSupportAppleLogin() => NGlobal.signInWithApple != null;

    /// <summary>The bytes of a file that comes with the program; null if the device has none.</summary>
    public byte[]? LoadAssetBundle(string path) => PlatformImpl.LoadAssetBundle(path);

    public string GetProductLocalePrice(string productId) => PlatformImpl.GetProductLocalePrice(productId);

    public void PurchaseProduct(string productId, string ext) => PlatformImpl.PurchaseProduct(productId, ext);

    public void QueryPurchased() => PlatformImpl.QueryPurchased();

    public void ConsumePurchased(string productId) => PlatformImpl.ConsumePurchased(productId);

    public string MD5(byte[] inputBytes) => PlatformImpl.MD5(inputBytes).ToUpperInvariant();

    public string MD5(string inputString) => PlatformImpl.MD5(inputString).ToUpperInvariant();

    /// <summary>Players aren't asked to allow notifications: they count as on.</summary>
    public bool GetPushStatus() => true;
}
