using System.Globalization;

namespace Client.Assets;

/// <summary>Keeps the bundles on this device in step with the server's: first a check, then the download of what it has found.</summary>
public sealed partial class NManagerDownload2 : Component
{
    private const string m_indexFilePath = ContentPack.BundleList;
    private const string Video = ".mp4";

    /// <summary>Addresses end with a number below it, so that no cache on the way answers for long.</summary>
    private const int Variants = 50;

    private List<NBundleInfo>? m_downListInfos;
    private NBundleInfoList m_localBundleInfos = new();

    /// <summary>What is asked for; all that there is belongs to the first.</summary>
    public enum EDownloadType
    {
        CommonResource = 1,
        LanguageResource,
        VideoResource,
    }

    public enum EState
    {
        Init,
        Start,
        Downloading,
        Over,
    }

    /// <summary>What the last check has found to download.</summary>
    public EDownloadType m_downloadType { get; private set; } = EDownloadType.CommonResource;

    /// <summary>Takes one step after the other; any other change is reported.</summary>
    public EState State
    {
        get;
        set
        {
            if (value != EState.Init && value != field + 1)
                Log.Error($"SetState : {value} Error, CurState : {field}");
            field = value;
        }
    }

    public static void Initialize()
    {
        var node = new Node("Download2");
        node.Keep();
        node.Add<NManagerDownload2>();
    }

    /// <summary>Lets the game find what was downloaded.</summary>
    public void CacheLocalBundleInfo()
    {
        m_localBundleInfos.CacheLocalMap();
        NGlobal.BundleInfoList = m_localBundleInfos;
    }

    public NBundleInfoList GetLocalBundleInfos() => m_localBundleInfos;

    public string AssetBundleUrl(string filePath)
    {
        string system = NManagerGame.DeviceType == EDeviceType.IOS ? "IOS" : "Android";
        return string.Create(CultureInfo.InvariantCulture,
            $"{NGameConfig.BundleServerPath}/{NManagerPlatform.Instance.ChannelId()}/{system}/{filePath}?v={Random.Shared.Next(Variants)}");
    }

    /// <summary>Another version of the game begins a list of its own.</summary>
    public string LocalBundlePath() => Path.Combine(NManagerPlatform.DataFolder, $"{NGameConfig.Version}_{m_indexFilePath}");

    protected override void Awake() => NGlobal.MDownload2 = this;

    private static NBundleInfoList ListOf(IEnumerable<NBundleInfo> bundles)
    {
        var list = new NBundleInfoList();
        list.AddElement(bundles);
        return list;
    }
}
