/*
 * Offers scripts small questions and one-or-all requests on top of the package's friends,
 * applications, suggestions, block list, hearts and gifts. Most of them read the shared
 * dictionaries or wrap a request that does the real work, so the local state changes in that
 * request's reply and not in the call. Deleting several friends takes steps: a page marks names,
 * sends DeleteFriendRequest, and clears the marks itself.
 */
namespace Client.Features;

/// <summary>What scripts with pages of their own can ask of friends besides.</summary>
public sealed partial class NDataFriendsPackage
{
    /// <summary>
    /// A list and not a set: a name marked twice counts twice, and RemoveDeleteFriend takes out one
    /// of the two.
    /// </summary>
    private readonly List<string> m_needDeleteFriends = [];
    /// <summary>
    /// Holds number ids and not chat names. AskForOrSendGiftRequest adds to it once the server has
    /// accepted a wish.
    /// </summary>
    private readonly HashSet<long> m_hasAskForList = [];

    public static bool isFriendFunctionOpen() => NGlobal.FunctionList.IsOpen(EFunctionType.Friend);

    public bool IsFriendFull() => m_myFriends.Count >= MaxFriendCount;

    /// <summary>
    /// A lastLogoutTime of 0 or less means that the friend is there now. The result is null without
    /// friends, but an empty list if there are friends and all are away.
    /// </summary>
    public List<ContentMsg>? GetOnLineFriends() => GetFriends()?.FindAll(static friend => friend.lastLogoutTime <= 0);

    /// <summary>
    /// Unlike GetFriends this gives an empty list, not null, so callers can chain on it.
    /// </summary>
    public List<ContentMsg> GetSameZoneFriends() => [.. m_myFriends.Values.Where(static friend => friend.zoneId == NGlobal.MGame.ZoneID)];

    /// <summary>Without those whom the player has asked for a gift.</summary>
    public List<ContentMsg> GetSameZoneFriends2() => GetSameZoneFriends().FindAll(friend => !IsHasAskFor(friend.userId));

    /// <summary>
    /// Compares the shown name exactly, and only within the player's own zone; a namesake from
    /// another zone doesn't count.
    /// </summary>
    public bool IsMySameZoneFriend(string userName) => GetSameZoneFriends().Exists(friend => friend.userName == userName);

    /// <summary>Marks a friend for <see cref="DeleteFriendRequest"/>.</summary>
    public void AddDeleteFriend(string userId) => m_needDeleteFriends.Add(userId);

    public void RemoveDeleteFriend(string userId) => m_needDeleteFriends.Remove(userId);

    public void ClearDeleteFriends() => m_needDeleteFriends.Clear();

    public int GetDeleteFriendCount() => m_needDeleteFriends.Count;

    /// <summary>The marks stay.</summary>
    public void DeleteFriendRequest(Callback<bool>? callback) => NRequest.DeleteFriend(Me, m_needDeleteFriends, reply =>
    {
        // Drops the friends that the reply names, whatever Res says. Forget may also ask the
        // server again for hearts and wishes.
        Forget(reply.SucceedIds);
        callback?.Invoke(reply.Res);
    });

    /// <summary>The callback gets a <see cref="RelationType"/>.</summary>
    public void GetUserInfoRelationship(string userId, Callback<int>? callback) => NRequest.GetPlayersRelation(Me, [userId], relation =>
    {
        // One name was asked for, so the first result is the answer. If there is none, the
        // callback isn't called, and GetUserInfoData, which waits for it, stays silent too.
        if (relation.Result.Count > 0)
            callback?.Invoke(relation.Result[0].Result);
    });

    public bool IsHaveApplication() => m_requestFriends.Count > 0;

    public List<string>? GetRequestFriendUserIds() => Some(m_requestFriends.Keys);

    public void AgreedOneFriendApplication(string? otherUserId, Callback<bool>? callback) => AgreedApplication(One(otherUserId), callback);

    public void AgreedAllFriendApplication(Callback<bool>? callback) => AgreedApplication(m_requestFriends.Keys, callback);

    public void RefusedOneFriendApplication(string? otherUserId, Callback? callback) => RefusedApplication(One(otherUserId), callback);

    /// <summary>
    /// Hands over a copy of the keys, which stays whole when entries leave m_requestFriends.
    /// </summary>
    public void RefusedAllFriendApplication(Callback? callback) => RefusedApplication([.. m_requestFriends.Keys], callback);

    /// <param name="index">1 for all, 2 without friends, 3 for those whom the player can still ask.</param>
    public List<PlayerInfoWithCard>? GetRecommendsFriends(int index) => Some(m_recommendFriends.Values)?.FindAll(player => index switch
    {
        1 => true,
        2 => player.FriendRelationWithMe != (int)RelationType.Friend,
        3 => MayAsk(player),
        _ => false,
    });

    /// <summary>
    /// Uses the same test as index 3 above, so the count matches the length of that list.
    /// </summary>
    public int GetCanApplyFriendsCount() => m_recommendFriends.Values.Count(MayAsk);

    public void RequestFriend(string friendId, Callback<bool>? callback) => RecommendFriendRequest([friendId], callback);

    /// <summary>Also asks the server if none of them can be asked.</summary>
    public void RequestAllFriend(Callback<bool>? callback)
    {
        // Tests the unfiltered list: with no suggestions at all, nothing is sent and the callback
        // isn't called.
        if (m_recommendFriends.Count > 0)
            RecommendFriendRequest(m_recommendFriends.Where(static player => MayAsk(player.Value)).Select(static player => player.Key), callback);
    }

    public int GetBlackListCount() => m_myBlackList.Count;

    public List<string>? GetBlackListUserIds() => Some(m_myBlackList.Keys);

    public void DeleteOneBlackListRequest(string? otherUserId, Callback<bool>? callback) => DeleteBlackListRequest(One(otherUserId), callback);

    public void DeleteAllBlackListRequest(Callback<bool>? callback) => DeleteBlackListRequest(m_myBlackList.Keys, callback);

    public bool isHaveCanGiftHeart() => GetCanGiftHeartFriendUserIds().Count > 0;

    /// <summary>
    /// Looks only at the friends' marks and not at the limit; code that sets IsCanReceiveHeart also
    /// checks isReceiveHeartBeyond.
    /// </summary>
    public bool isHaveCanReceiveHeart() => m_myFriends.Values.Any(static friend => !friend.isReceiveHeart);

    public void GiftOneFriendHeartRequest(string? userId, Callback<bool>? callback) => GiftHeartRequest(One(userId), callback);

    public void GiftAllFriendHeartRequest(Callback<bool>? callback) => GiftHeartRequest(GetCanGiftHeartFriendUserIds(), callback);

    public void ReceiveHeartFromOneFriendRequest(string? userId, Callback<bool>? callback) => ReceiveHeartRequest(One(userId), callback);

    /// <summary>
    /// The list is already cut to the number of friends that the limit allows, so some may be left
    /// out.
    /// </summary>
    public void ReceiveHeartFromAllFriendsRequest(Callback<bool>? callback) => ReceiveHeartRequest(GetCanReceiveHeartFriendUserIds(), callback);

    /// <summary>
    /// Answers from the gift list held here, while IsCanReceiveGift can also be raised by
    /// TakeGiftNews before that list is read again.
    /// </summary>
    public bool IsHaveGiftForReceive() => Waits(GiftToFriendType.Give);

    public bool IsHaveFriendAskForGift() => Waits(GiftToFriendType.AskFor);

    /// <summary>A player's card, as the arena's panels show it.</summary>
    public static Competitor BuildCompetitorByContentMsg(ContentMsg content)
    {
        var competitor = new Competitor
        {
            UserId = content.userId, UserLevel = content.userLevel, UserName = content.userName, VipLevel = content.vipLevel,
            Icon = content.icon, IconKuang = content.iconkuang, FightingNum = content.allFightingNum,
            CompetitorActors =
            {
                (content.actorList ?? []).Select(static hero => new CompetitorActor
                {
                    ActorId = hero.actorId, Level = hero.actorLevel, Quality = hero.actorQuality, Star = hero.actorStar,
                }),
            },
        };
        // Without a guild, both fields keep their defaults.
        if (content.guildId > 0)
            (competitor.StateId, competitor.StateName) = (content.guildId, content.guildName);
        // Matches only if the first entry has an id above 0. A null or empty list, or a first id
        // of 0, leaves CompetitorShenShou1 unset, and later entries aren't looked at.
        if (content.shenshouInfo is [{ shenshouId: > 0 } beast, ..])
            competitor.CompetitorShenShou1 = new() { ShenshouId = beast.shenshouId, Level = beast.shenshouLevel, Quality = beast.shenshouQuality, Star = beast.shenshouStar };
        return competitor;
    }

    /// <summary>
    /// Turns a missing name into a request for nobody, so that an empty name isn't sent as if it
    /// were a player.
    /// </summary>
    private static string[] One(string? userId) => string.IsNullOrEmpty(userId) ? [] : [userId];
}
