namespace Client.Features;

/// <summary>Who wants to be a friend, and whom the player could ask.</summary>
public sealed partial class NDataFriendsPackage
{
    private readonly OrderedDictionary<string, ContentMsg> m_requestFriends = [];
    private readonly OrderedDictionary<string, PlayerInfoWithCard> m_recommendFriends = [];

    /// <summary>Somebody wants to be a friend.</summary>
    public bool IsHaveFriendApplication { get; set => Mark(out field, value); }

    public void GetRequestFriendRequest(Callback? callback) => NRequest.GetRequestFriend(Me, reply =>
    {
        File(m_requestFriends, reply.Friends);
        IsHaveFriendApplication = m_requestFriends.Count > 0;
        callback?.Invoke();
    });

    public List<ContentMsg> GetRequestFriends() => [.. m_requestFriends.Values];

    public void AgreedApplication(IReadOnlyCollection<string> others, Callback<bool>? callback) => IfAny(others, () => NRequest.AgreedFriendApplication(Me, others, reply =>
    {
        foreach (var name in reply.SucceedIds)
        {
            if (m_requestFriends.Remove(name, out var friend))
                m_myFriends.TryAdd(name, friend);
        }

        IsHaveFriendApplication = m_requestFriends.Count > 0;
        callback?.Invoke(reply.Res);
    }));

    public void RefusedApplication(IReadOnlyCollection<string> others, Callback? callback) => IfAny(others, () => NRequest.RefusedFriendApplication(Me, others, () =>
    {
        foreach (var name in others)
            m_requestFriends.Remove(name);
        IsHaveFriendApplication = m_requestFriends.Count > 0;
        callback?.Invoke();
    }));

    /// <summary>Looks for players. Those whom the player may still ask come first, friends last.</summary>
    /// <param name="searchName">Null for suggestions.</param>
    public void GetRecommendFriendRequest(string? searchName, Callback? callback, Action? refused = null) =>
        NRequest.GetRecommendFriend(m_myFriends.Values.Select(friend => friend.userId), searchName ?? "", reply =>
        {
            m_recommendFriends.Clear();
            foreach (var player in reply.PlayerInfoList.OrderBy(player => player.FriendRelationWithMe))
                m_recommendFriends.TryAdd(ChatForm.Player(player.ZoneId, player.UserId), player);
            callback?.Invoke();
        }, refused);

    public IReadOnlyCollection<KeyValuePair<string, PlayerInfoWithCard>> GetRecommendsFriends() => [.. m_recommendFriends];

    public void RequestFriends(IReadOnlyCollection<string> friendIds, Callback<bool>? callback) => IfAny(friendIds, () => NRequest.RequestFriendRequest(Me, friendIds, reply =>
    {
        foreach (var name in reply.SucceedIds)
        {
            if (m_recommendFriends.TryGetValue(name, out var player))
                m_recommendFriends[name] = player.With(p => p.FriendRelationWithMe = (int)RelationType.HaveApplied);
        }

        callback?.Invoke(reply.Res);
        NManagerAnalytics.Instance.EventAppsFlyer("SendFriendApply");
    }));

    private static void IfAny(IReadOnlyCollection<string> names, Action ask)
    {
        if (names.Count > 0)
            NManagerNet.Instance.Await(ask);
    }
}
