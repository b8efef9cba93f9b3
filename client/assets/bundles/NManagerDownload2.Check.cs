using System.Text;

namespace Client.Assets;

public sealed partial class NManagerDownload2
{
    private const int MostTries = 3;
    private const float ListSeconds = 5;

    /// <summary>What the game was built with, in a list like the server's.</summary>
    private const string Installed = ContentPack.Bundles + m_indexFilePath;

    private Callback<int, long>? m_checkCallback;

    /// <summary>Looks for bundles that are missing here. The callback gets their number and bytes, or -1 for both if nobody can say.</summary>
    public async void CheckDown(Callback<int, long> checkCallback, EDownloadType downloadType)
    {
        m_downloadType = downloadType;
        State = EState.Start;
        m_checkCallback = checkCallback;
        if (string.IsNullOrEmpty(NGameConfig.BundleServerPath))
        {
            CallbackCheck(-1, -1);
        }
        else if (!BundleServer.IsTrusted(NGameConfig.BundleServerPath))
        {
            Log.Error($"The game takes nothing from {NGameConfig.BundleServerPath}: anybody on the way there could change it.");
            CallbackCheck(0, 0);
        }
        else if (await GetServerResourceList() is { } list && await Task.Run(() => _DownUpdateList(list)) is { } missing)
        {
            m_downListInfos = missing;
            CallbackCheck(m_downListInfos.Count, m_downListInfos.Sum(static bundle => (long)bundle.FileBytes));
        }
        else
        {
            CallbackCheck(-1, -1);
        }
    }

    /// <summary>What one list has and the other lacks.</summary>
    public static List<NBundleInfo> CompareDownList(NBundleInfoList serverList, NBundleInfoList localList)
    {
        localList.InitCompareCache();
        return serverList.ElementList.FindAll(localList.NeedDownload);
    }

    private async Task<string?> GetServerResourceList()
    {
        for (int tryCount = 1; tryCount <= MostTries; tryCount++)
        {
            string url = AssetBundleUrl(m_indexFilePath);
            Log.Info($"get server resource url : {url}");
            if (await NManagerPlatform.LoadText(url, ListSeconds) is (Failed: false, var list))
                return list;
        }

        return null;
    }

    private static NBundleInfoList? ReadServerList(string text)
    {
        var list = new NBundleInfoList();
        try
        {
            list.Load(text);
            return list;
        }
        catch (FormatException fault)
        {
            Log.Error($"parse server info error, msg : {fault.Message}");
            return null;
        }
    }

    private List<NBundleInfo>? _DownUpdateList(string list)
    {
        if (Offered(list) is not { } serverInfo)
            return null;

        m_localBundleInfos = ReadLocalList();
        var gone = m_localBundleInfos.GetOldList(serverInfo);
        if (gone.Count > 0)
        {
            m_localBundleInfos = ListOf(m_localBundleInfos.ElementList.Except(gone));
            SaveLocalList();
        }

        return CompareDownList(serverInfo, m_localBundleInfos);
    }

    /// <summary>
    /// Without what came with the game. So when a server goes back to that, the game drops what it has downloaded in between.
    /// </summary>
    private static NBundleInfoList? Offered(string list)
    {
        string? installed = Files.Read(Installed) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
        // Nearly always the two are the same.
        if (list == installed)
            return new();

        var all = ReadServerList(list);
        return all != null && installed != null && ReadServerList(installed) is { } own ? ListOf(CompareDownList(all, own)) : all;
    }

    /// <summary>Without what has been lost or damaged since, so that it comes again.</summary>
    private NBundleInfoList ReadLocalList()
    {
        try
        {
            var list = new NBundleInfoList();
            list.Load(File.ReadAllText(LocalBundlePath()));
            return ListOf(list.ElementList.Where(static bundle => BundleFolder.Read(bundle) != null));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Info("Persisten NBundleInfos.bytes not find!");
        }
        catch (FormatException fault)
        {
            Log.Error($"LocalData Error : {fault.Message}");
        }

        return new();
    }

    private void CallbackCheck(int value, long leng)
    {
        Log.Info($"callback : {value}, length : {leng}, callback : {m_checkCallback}");
        if (value == 0)
            State = EState.Init;
        var callback = m_checkCallback;
        m_checkCallback = null;
        callback?.Invoke(value, leng);
    }
}
