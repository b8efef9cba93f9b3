namespace Client.Game;

/// <summary>The friends of another network that the player may invite, and those picked for it.</summary>
public sealed partial class NManagerGame
{
    private readonly List<string> m_FBAllFriendIds = [];
    private readonly List<string> m_FBFriendIds = [];

    public void AddAllFBFriendIds(string id) => AddOnce(m_FBAllFriendIds, id);

    public void AddFBFriendIds(string id) => AddOnce(m_FBFriendIds, id);

    public void RemoveFBFriendIds(string id) => m_FBFriendIds.Remove(id);

    public string[] GetFBFriendIds() => [.. m_FBFriendIds];

    public bool IsExistFBFriendId(string id) => m_FBFriendIds.Contains(id);

    public bool isEqualFBAllFriendIds() => m_FBFriendIds.Count == m_FBAllFriendIds.Count;

    public void CleanFBFriendIds() => m_FBFriendIds.Clear();

    /// <summary>Picks all, or none if all were picked; true when none is now.</summary>
    public bool SetFBFriendIds()
    {
        bool all = m_FBFriendIds.Count > 0 && isEqualFBAllFriendIds();
        m_FBFriendIds.Clear();
        if (!all)
            m_FBFriendIds.AddRange(m_FBAllFriendIds);
        return all;
    }

    private static void AddOnce(List<string> ids, string id)
    {
        if (!ids.Contains(id))
            ids.Add(id);
    }
}
