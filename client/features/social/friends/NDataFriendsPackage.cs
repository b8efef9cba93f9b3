using System.Collections;

namespace Client.Features;

/// <summary>The player's friends, those who want to be, and those whom the player doesn't want to hear. They go by the names that the chat knows them by.</summary>
public sealed partial class NDataFriendsPackage : NDataPackage
{
    /// <summary>Seconds between two looks at who is there.</summary>
    private const float LookEvery = 10;

    private readonly OrderedDictionary<string, ContentMsg> m_myFriends = [];

    /// <summary>Another player has done something that concerns ours.</summary>
    public event Action? Changed;

    public int MaxFriendCount { get; set; }

    /// <summary>What an outside service has told of the player's friends there. It is asked once.</summary>
    internal string? OutsideFriends { get; set; }

    private static string Me => NGlobal.MGame.ManagerChatPackage.GetUserId();

    public void GetFriendRequest(Callback? callback) => NRequest.GetFriend(Me, reply =>
    {
        SetFriends(reply);
        callback?.Invoke();
    });

    /// <summary>For pages that show who is there: the server doesn't tell when a friend comes or goes.</summary>
    internal IEnumerator Watch(Callback show)
    {
        Action look = () => GetFriendRequest(show);
        while (true)
        {
            yield return LookEvery;
            if (NGlobal.MGame.IsOpenChat)
                NManagerNet.Instance.LookAgain(look);
        }
    }

    /// <summary>Those who are there come first, the strongest of them at the top.</summary>
    public void SetFriends(GetFriendsResponse response)
    {
        (MaxFriendCount, m_receiveHeartOnce) = (response.MaxFriendCount, response.ReceiveOnceHeart);
        (ReceivedHeart, MaxReceiveHeart) = (response.HasReceivedHeart, response.MaxReceiveHeart);
        File(m_myFriends, response.Friends, read => read.OrderBy(f => f.lastLogoutTime).ThenByDescending(f => f.userLevel));
        IsCanReceiveHeart = !isReceiveHeartBeyond() && isHaveCanReceiveHeart();
    }

    /// <summary>Like all lists that scripts ask for here, null if it would be empty.</summary>
    public List<ContentMsg>? GetFriends() => Some(m_myFriends.Values);

    public int GetFriendsCount() => m_myFriends.Count;

    public bool IsMyFriend(string zone_userId) => m_myFriends.ContainsKey(zone_userId);

    /// <summary>Somebody has agreed to be a friend.</summary>
    public void AddNewFriend(ContentMsg? content)
    {
        if (content != null)
            m_myFriends.TryAdd(content.Key, content);
        Changed?.Invoke();
    }

    public void RemoveFriend(string userId)
    {
        Forget(userId);
        Changed?.Invoke();
    }

    public void DeleteOneFriendRequest(string userId, Callback<bool>? callback) => NRequest.DeleteFriend(Me, [userId], reply =>
    {
        if (reply.Res)
            Forget(userId);
        callback?.Invoke(reply.Res);
    });

    /// <summary>The card of any player, with what that player is to ours.</summary>
    public void GetUserInfoData(string userId, Callback<ContentMsg>? callback) => NRequest.ShowUserData(userId, shown =>
    {
        if (callback != null && NGlobal.MGame.ManagerChatPackage.ReadUser(shown.UserData) is { } player)
        {
            GetUserInfoRelationship(userId, relation =>
            {
                player.relationship = relation;
                callback(player);
            });
        }
    });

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
        Changed?.Invoke();
    }

    public void TakeGiftNews()
    {
        IsCanReceiveGift = true;
        NForestRoot.Broadcast("_haveGiftCanReceive");
        Changed?.Invoke();
    }

    /// <summary>The hearts that they have given go with them, and their wishes. Only the server knows whose else still wait.</summary>
    private void Forget(params IReadOnlyCollection<string> friends)
    {
        foreach (string name in friends)
            m_myFriends.Remove(name);
        if (IsCanReceiveHeart)
            GetFriendRequest(null);
        if (IsHaveAskForGift)
            NManagerNet.Instance.Look(() => GetGiftListsRequest(null));
    }

    private static List<T>? Some<T>(ICollection<T> all) => all.Count > 0 ? [.. all] : null;

    /// <summary>Keeps the first card of each player; those that can't be read are left out.</summary>
    private static void File(OrderedDictionary<string, ContentMsg> players, IEnumerable<string> cards, Func<IEnumerable<ContentMsg>, IEnumerable<ContentMsg>>? order = null)
    {
        players.Clear();
        var read = cards.Select(ChatBody.Read).OfType<ContentMsg>().DistinctBy(static player => player.Key);
        foreach (var player in order?.Invoke(read) ?? read)
            players.Add(player.Key, player);
    }
}
