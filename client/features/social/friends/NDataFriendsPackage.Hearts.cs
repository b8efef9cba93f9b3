/*
 * Tracks which friends have been sent a heart, whose hearts were taken, and how far the player is
 * from the limit. SetFriends fills the numbers; each request then marks the friends in SucceedIds
 * on their cards in m_myFriends, and the lists of who is left are built from those marks.
 */
namespace Client.Features;

/// <summary>Hearts that friends give each other.</summary>
public sealed partial class NDataFriendsPackage
{
    /// <summary>
    /// What one friend's heart is worth. It is 0 until SetFriends has run, so it is checked before
    /// the division below: with a limit of 50 and 5 apiece, at most 10 friends are listed.
    /// </summary>
    private int m_receiveHeartOnce;

    /// <summary>The hearts that were taken today, and how many the player may take.</summary>
    public int ReceivedHeart { get; set; }
    public int MaxReceiveHeart { get; private set; }

    public bool IsCanReceiveHeart { get; set; }

    public bool isReceiveHeartBeyond() => ReceivedHeart >= MaxReceiveHeart;

    public List<string> GetCanGiftHeartFriendUserIds() => [.. m_myFriends.Where(friend => !friend.Value.isGiftHeart).Select(friend => friend.Key)];

    /// <summary>No more than a player may take in all.</summary>
    public List<string> GetCanReceiveHeartFriendUserIds() => m_receiveHeartOnce == 0 ? []
        : [.. m_myFriends.Where(static friend => !friend.Value.isReceiveHeart).Select(static friend => friend.Key).Take(MaxReceiveHeart / m_receiveHeartOnce)];

    public void GiftHeartRequest(IReadOnlyCollection<string> others, Callback<bool>? callback) => IfAny(others, () => NRequest.FriendGiftHeartRequest(Me, others, reply =>
    {
        foreach (var name in reply.SucceedIds)
            m_myFriends.GetValueOrDefault(name)?.isGiftHeart = true;
        callback?.Invoke(reply.Res);
        NManagerAnalytics.Instance.EventAppsFlyer("SendFriendHeart");
    }));

    public void ReceiveHeartRequest(IReadOnlyCollection<string> others, Callback<bool>? callback) => IfAny(others, () => NRequest.FriendReceiveHeartRequest(Me, others, reply =>
    {
        foreach (var name in reply.SucceedIds)
            m_myFriends.GetValueOrDefault(name)?.isReceiveHeart = true;
        if (reply.SucceedIds.Count > 0)
        {
            // With 48 of 50 taken and 5 apiece, two friends would make 58, which is cut to 50.
            ReceivedHeart = Math.Min(ReceivedHeart + m_receiveHeartOnce * reply.SucceedIds.Count, MaxReceiveHeart);
            // Reads the marks and the total set just above, so it has to follow both.
            IsCanReceiveHeart = !isReceiveHeartBeyond() && isHaveCanReceiveHeart();
            NRequest.RequestUpdateHeart(reply.SucceedIds.Count);
        }

        callback?.Invoke(reply.Res);
        NManagerAnalytics.Instance.EventAppsFlyer("PickUpFriendHeart");
    }));
}
