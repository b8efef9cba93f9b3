/*
 * Keeps the requests for friendship that wait for the player and the players found by a search,
 * both under their chat names. Accepting moves a request into the friends, refusing drops it, and
 * the flag for waiting requests is worked out again after each. A search runs in two steps: the
 * found players are stored, then the chat is asked for their relations, by which they are sorted
 * before the callback runs. Local lists change only when a reply arrives.
 */
namespace Client.Features;

/// <summary>Who wants to be a friend, and whom the player could ask.</summary>
public sealed partial class NDataFriendsPackage
{
    private readonly OrderedDictionary<string, ContentMsg> m_requestFriends = [];
    private readonly OrderedDictionary<string, PlayerInfoWithCard> m_recommendFriends = [];

    /// <summary>Somebody wants to be a friend.</summary>
    public bool IsHaveFriendApplication { get; set; }

    public void GetRequestFriendRequest(Callback? callback) => NRequest.GetRequestFriend(Me, reply =>
    {
        SetRequestFriends(reply);
        callback?.Invoke();
    });

    public void SetRequestFriends(GetRequestFriendResponse response)
    {
        File(m_requestFriends, response.Friends);
        IsHaveFriendApplication = m_requestFriends.Count > 0;
    }

    public List<ContentMsg>? GetRequestFriends() => Some(m_requestFriends.Values);

    /// <summary>
    /// Only names that the server confirms are moved. If a and b are accepted and only a succeeds,
    /// a becomes a friend, b keeps waiting and the flag stays set. With no names there is neither a
    /// request nor a callback.
    /// </summary>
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

    /// <summary>
    /// The reply names nobody, so all the names asked for are dropped.
    /// </summary>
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
        NRequest.GetRecommendFriend(GetSameZoneFriends().Select(friend => friend.userId), searchName ?? "", reply =>
        {
            SetRecommendFriends(reply);
            // The callback is passed on rather than called here, so the caller sees the list only
            // once relations are known. Either request can end in refused instead.
            GetRelationRequest(callback, refused);
        }, refused);

    public void SetRecommendFriends(GetRecommendUserListResponse response)
    {
        m_recommendFriends.Clear();
        // The key is built from zone and user id, the form in which the relation reply names
        // players. Of two entries for one player the first stays.
        foreach (var player in response.PlayerInfoList)
            m_recommendFriends.TryAdd(ChatForm.Player(player.ZoneId, player.UserId), player);
    }

    /// <summary>
    /// A copy, so a later reply can change the list while the caller still goes through this one.
    /// </summary>
    public IReadOnlyCollection<KeyValuePair<string, PlayerInfoWithCard>> GetRecommendsFriends() => [.. m_recommendFriends];

    public void RecommendFriendRequest(IEnumerable<string> friendIds, Callback<bool>? callback) => NRequest.RequestFriendRequest(Me, friendIds, reply =>
    {
        foreach (var name in reply.SucceedIds)
        {
            if (m_recommendFriends.TryGetValue(name, out var player))
                m_recommendFriends[name] = player.With(p => p.FriendRelationWithMe = (int)RelationType.HaveApplied);
        }

        callback?.Invoke(reply.Res);
        NManagerAnalytics.Instance.EventAppsFlyer("SendFriendApply");
    });

    /// <summary>Asks the chat what each of them is to the player, since only that knows friends and wishes of all zones.</summary>
    private void GetRelationRequest(Callback? callback, Action? refused)
    {
        // A search that found nobody is finished here, and the caller still hears of it.
        if (m_recommendFriends.Count == 0)
        {
            callback?.Invoke();
            return;
        }

        NRequest.GetPlayersRelation(Me, m_recommendFriends.Keys, reply =>
        {
            foreach (var relation in reply.Result)
            {
                // Names no longer in the list are skipped, as a newer search may have replaced it.
                // Players that the reply leaves out keep the relation they came with.
                if (m_recommendFriends.TryGetValue(relation.UserId, out var player))
                    m_recommendFriends[relation.UserId] = player.With(known => known.FriendRelationWithMe = relation.Result);
            }

            if (reply.Result.Count > 0)
                SortByRelation();
            callback?.Invoke();
        }, refused);
    }

    private void SortByRelation()
    {
        // The array must be filled before the clearing, since the sorting is lazy and would
        // otherwise read an empty list. Equal relations keep their order: a=2, b=0, c=1, d=0
        // becomes b, d, c, a.
        var sorted = m_recommendFriends.OrderBy(static player => player.Value.FriendRelationWithMe).ToArray();
        m_recommendFriends.Clear();
        foreach (var (name, player) in sorted)
            m_recommendFriends.Add(name, player);
    }

    private static bool MayAsk(PlayerInfoWithCard player) => player.FriendRelationWithMe == (int)RelationType.None;

    private static void IfAny(IReadOnlyCollection<string> names, Action ask)
    {
        if (names.Count > 0)
            ask();
    }
}
