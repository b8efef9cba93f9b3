namespace Client.Assets;

public sealed partial class NUpdateResource
{
    private const float NoticeSeconds = 3;
    private const float ServerListSeconds = 10;

    /// <exception cref="UpdateException">The notice keeps all players out.</exception>
    private static async Task LoadUrgencyNotice()
    {
        if (await NManagerPlatform.LoadText(NGameConfig.UrgencyNoticeUrl, NoticeSeconds) is (false, { Length: > 0 } notice))
            throw new UpdateException(notice);
    }

    /// <summary>True if the servers want a newer game. The player is told, and there is no way past that.</summary>
    /// <exception cref="UpdateException"/>
    private async Task<bool> LoadServerList()
    {
        SetState(EUpdateResourceState.LoadServerList, 0);
        var (failed, text) = await NManagerPlatform.LoadText(NGameConfig.ServerUrl, ServerListSeconds);
        if (!failed)
        {
            NManagerAnalytics.Instance.EventAppsFlyer("get_serverlist", limit: true);
            NDataGamePackage.ServerListData = text;
        }

        if (failed || ServerList.Read(text) is not { } servers)
        {
            NGameConfig.GFServerlist++;
            throw UpdateException.Of("load_serverlist_error");
        }

        servers.Use();
        if (!servers.WantsNewerClient)
            return false;

        Views.Over("UINoticeUpdate");
        return true;
    }
}
