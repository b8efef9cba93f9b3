/*
 * Fetches, one after another, the bundles that CheckDown left in m_downListInfos, so a check has
 * to come first. Each one that arrives whole is written to disk and then recorded in
 * m_localBundleInfos, which the next check compares with the server's list. DownComplete counts
 * every bundle, fetched or failed, and the last one ends the run through CallbackComplete.
 */
namespace Client.Assets;

public sealed partial class NManagerDownload2
{
    /// <summary>A download that is cut off loses the records of fewer bundles than this.</summary>
    private const int SaveEvery = 5;

    private List<NBundleInfo> m_errorListInfos = [];
    private Callback<float>? m_progressCallback;
    private Callback<bool>? m_downOverCallback;

    /// <summary>Fetches what the last check has found. What has come stays, even if something else fails.</summary>
    public async void StartDown(Callback<float> progressCallback, Callback<bool> downOverCallback)
    {
        State = EState.Downloading;
        m_progressCallback = progressCallback;
        m_downOverCallback = downOverCallback;
        m_errorListInfos = [];
        if (m_downListInfos is not { Count: > 0 } bundles)
        {
            // An empty list is a success with nothing to do; null means that no check has brought
            // a list yet, and is a failure.
            CallbackComplete(m_downListInfos != null);
            return;
        }

        for (int i = 0; i < bundles.Count; i++)
        {
            if (await _DownloadResource(bundles[i]))
                m_localBundleInfos.UpdateBundle(bundles[i]);
            else
                m_errorListInfos.Add(bundles[i]);
            DownComplete(i + 1, bundles.Count);
        }
    }

    private async Task<bool> _DownloadResource(NBundleInfo bundle)
    {
        if (BundleFolder.PathOf(bundle.FileName) is not { } path)
        {
            Log.Error($"The server offers a file that would lie elsewhere: {bundle.FileName}");
            return false;
        }

        // Only the address differs for a video: PathOf gives the local file the bundle ending in
        // either case.
        string url = AssetBundleUrl(bundle.FileName + (bundle.FileExtension == Video ? Video : ContentPack.BundleEnding));
        for (int tryCount = 1; tryCount <= MostTries; tryCount++)
        {
            try
            {
                await Task.Run(async () =>
                {
                    var bytes = await BundleServer.Load(url);
                    // Checked before writing, so that damaged bytes don't replace a file that is
                    // there. The exception is caught below and uses up one of the tries.
                    if (!BundleFolder.IsWhole(bundle, bytes))
                        throw new IOException("it isn't what the list says");
                    BundleFolder.Write(path, bytes);
                });
                return true;
            }
            catch (Exception fault) when (fault is IOException or HttpRequestException or OperationCanceledException or UnauthorizedAccessException)
            {
                Log.Error($"downResource : {url}, error : {fault.Message}");
            }
        }

        return false;
    }

    private void DownComplete(int downCount, int totalCount)
    {
        m_progressCallback?.Invoke((float)downCount / totalCount);
        // With 12 bundles the list is saved after 5, 10 and 12.
        if (downCount % SaveEvery == 0 || downCount == totalCount)
            SaveLocalList();
        if (downCount == totalCount)
            CallbackComplete(m_errorListInfos.Count == 0);
    }

    private void SaveLocalList()
    {
        try
        {
            Directory.CreateDirectory(NManagerPlatform.DataFolder);
            m_localBundleInfos.Save(LocalBundlePath());
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The records stay in memory, so this run goes on and a later save can still succeed.
            Log.Error($"What was downloaded will have to come again: {fault.Message}");
        }
    }

    private void CallbackComplete(bool success)
    {
        // The fields are emptied and the state is back at Init before the call, so the callback
        // can start another check or download without its new callbacks being wiped.
        var callback = m_downOverCallback;
        (m_progressCallback, m_downOverCallback) = (null, null);
        // Over is the one step that may follow Downloading, and Init is accepted from anywhere, so
        // neither is reported.
        State = EState.Over;
        State = EState.Init;
        callback?.Invoke(success);
    }
}
