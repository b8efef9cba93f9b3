/*
 * Keeps the names that the player has blocked, with their cards, as a local copy of the server's
 * list. GetBlackListRequest refills the whole copy, while adding and deleting change it only in
 * the server's reply. After a change the chat package is told through TellHeard, and IsBlocked
 * answers from the copy without asking the server.
 */
namespace Client.Features;

/// <summary>Players whom ours doesn't want to hear.</summary>
public sealed partial class NDataFriendsPackage
{
    private readonly OrderedDictionary<string, ContentMsg> m_myBlackList = [];

    public int MaxBlackListCount { get; set; }

    public void GetBlackListRequest(Callback? callback) => NRequest.GetBlackList(Me, reply =>
    {
        SetBlackList(reply);
        callback?.Invoke();
    });

    public void SetBlackList(GetBlackListResponse response)
    {
        MaxBlackListCount = response.MaxBlackListCount;
        // BlackListIds holds whole cards as text, not bare names: File reads each one and keys it
        // by the card's Key.
        File(m_myBlackList, response.BlackListIds);
        NGlobal.MGame.ManagerChatPackage.TellHeard();
    }

    public List<ContentMsg>? GetBlackList() => Some(m_myBlackList.Values);

    public bool IsBlocked(string zone_userId) => m_myBlackList.ContainsKey(zone_userId);

    public void AddBlackListRequest(ContentMsg player, Callback<bool>? callback) => AddBlackListRequest([player.Key], [player], callback);

    /// <param name="blackListContent">The cards of the same players.</param>
    public void AddBlackListRequest(string[] blackListId, ContentMsg[] blackListContent, Callback<bool>? callback) => NRequest.AddBlackList(Me, blackListId, reply =>
    {
        if (reply.Res)
        {
            foreach (var player in blackListContent)
                m_myBlackList[player.Key] = player;
            NGlobal.MGame.ManagerChatPackage.TellHeard();
        }

        callback?.Invoke(reply.Res);
    });

    public void DeleteBlackListRequest(IReadOnlyCollection<string> others, Callback<bool>? callback) => IfAny(others, () => NRequest.DeleteBlackList(Me, others, reply =>
    {
        // Goes by SucceedIds and not by Res, so a partly granted request still removes the names
        // that went through.
        foreach (var name in reply.SucceedIds)
            m_myBlackList.Remove(name);
        NGlobal.MGame.ManagerChatPackage.TellHeard();
        callback?.Invoke(reply.Res);
    }));
}
