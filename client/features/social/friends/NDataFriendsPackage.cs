namespace Client.Features;

/// <summary>The player's friends, and the players whom the player doesn't want to hear. They go by the names that the chat knows them by.</summary>
public sealed class NDataFriendsPackage : NDataPackage
{
    private readonly OrderedDictionary<string, ContentMsg> m_myFriends = [];
    private readonly OrderedDictionary<string, ContentMsg> m_myBlackList = [];

    public int MaxFriendCount { get; set; }
    public int MaxBlackListCount { get; set; }

    /// <summary>The hearts that friends have sent today, and how many the player may take.</summary>
    public int ReceivedHeart { get; set; }
    public int MaxReceiveHeart { get; private set; }

    /// <summary>A friend has sent something, and one asks for something.</summary>
    public bool IsCanReceiveGift { get; set; }
    public bool IsHaveAskForGift { get; set; }

    public bool IsCanReceiveHeart { get; set; }

    /// <summary>Somebody wants to be a friend.</summary>
    public bool IsHaveFriendApplication { get; set; }

    public void GetFriendRequest(ScriptFunction? callback) => NRequest.GetFriend(NGlobal.MGame.ManagerChatPackage.GetUserId(), reply =>
    {
        SetFriends(reply);
        callback?.Invoke();
    });

    public void GetBlackListRequest(ScriptFunction? callback) => NRequest.GetBlackList(NGlobal.MGame.ManagerChatPackage.GetUserId(), reply =>
    {
        SetBlackList(reply);
        callback?.Invoke();
    });

    /// <summary>Those who are there come first, the strongest of them at the top.</summary>
    public void SetFriends(GetFriendsResponse response)
    {
        (MaxFriendCount, ReceivedHeart, MaxReceiveHeart) = (response.MaxFriendCount, response.HasReceivedHeart, response.MaxReceiveHeart);
        m_myFriends.Clear();
        foreach (var friend in response.Friends.Select(ChatBody.Read).OfType<ContentMsg>().OrderBy(f => f.lastLogoutTime).ThenByDescending(f => f.userLevel))
            m_myFriends.TryAdd(friend.Key, friend);
        IsCanReceiveHeart = !isReceiveHeartBeyond() && m_myFriends.Values.Any(friend => !friend.isReceiveHeart);
    }

    public void SetBlackList(GetBlackListResponse response)
    {
        MaxBlackListCount = response.MaxBlackListCount;
        m_myBlackList.Clear();
        foreach (var blocked in response.BlackListIds.Select(ChatBody.Read).OfType<ContentMsg>())
            m_myBlackList[blocked.Key] = blocked;
    }

    public List<ContentMsg> GetFriends() => [.. m_myFriends.Values];

    public int GetFriendsCount() => m_myFriends.Count;

    public bool IsMyFriend(string zone_userId) => m_myFriends.ContainsKey(zone_userId);

    public bool IsBlocked(string zone_userId) => m_myBlackList.ContainsKey(zone_userId);

    public bool isReceiveHeartBeyond() => ReceivedHeart >= MaxReceiveHeart;

    public void AddNewFriend(ContentMsg? content)
    {
        if (content != null)
            m_myFriends.TryAdd(content.Key, content);
    }

    public void RemoveFriend(string userId) => m_myFriends.Remove(userId);

    /// <summary>Takes over what the chat says about friends; what it leaves out stays as it was.</summary>
    public void TakeNews(NewFriendPush news)
    {
        if (news.HasIsHaveApplication)
            IsHaveFriendApplication = news.IsHaveApplication;
        if (news.HasIsHaveCanReceiveHeart)
            IsCanReceiveHeart = news.IsHaveCanReceiveHeart && !isReceiveHeartBeyond();
        if (news.HasIsHaveAskForGift)
            IsHaveAskForGift = news.IsHaveAskForGift;
        NForestRoot.Broadcast("_haveFriendApplication");
    }
}
