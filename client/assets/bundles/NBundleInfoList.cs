namespace Client.Assets;

/// <summary>The bundles that a server offers, or those on this device. What is found by a key is as old as the last call that maps it.</summary>
public sealed class NBundleInfoList : NData<NBundleInfo>
{
    private Dictionary<string, NBundleInfo> m_cacheMap = [];
    private Dictionary<string, NBundleInfo> m_compareCacheMap = [];

    public NBundleInfoList() => SaveID = false;

    public void CacheMap() => m_cacheMap = FirstBy(static bundle => bundle.FileName);

    public void CacheLocalMap() => CacheMap();

    public NBundleInfo? FindBundle(string resName) => m_cacheMap.GetValueOrDefault(resName);

    /// <summary>Those here that a server has no file for any more.</summary>
    public List<NBundleInfo> GetOldList(NBundleInfoList serverBundleInfos)
    {
        serverBundleInfos.CacheMap();
        return ElementList.FindAll(bundle => serverBundleInfos.FindBundle(bundle.FileName) is null);
    }

    public void InitCompareCache() => m_compareCacheMap = FirstBy(static bundle => bundle.CacheKey);

    public bool NeedDownload(NBundleInfo bundleInfo) => !m_compareCacheMap.ContainsKey(bundleInfo.CacheKey);

    /// <summary>Takes the place of other versions of the same file, or the end of the list.</summary>
    public bool UpdateBundle(NBundleInfo? bundleInfo)
    {
        if (bundleInfo is null)
            return false;

        bool found = false;
        for (int i = 0; i < ElementList.Count; i++)
        {
            if (ElementList[i].CompareKey != bundleInfo.CompareKey)
                continue;

            ElementList[i] = bundleInfo;
            found = true;
        }

        if (found)
            RefreshElement();
        else
            AddElement(bundleInfo);
        return true;
    }

    private Dictionary<string, NBundleInfo> FirstBy(Func<NBundleInfo, string> key)
    {
        var map = new Dictionary<string, NBundleInfo>(ElementList.Count);
        foreach (var bundle in ElementList)
            map.TryAdd(key(bundle), bundle);
        return map;
    }
}
