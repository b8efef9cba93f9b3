namespace Client.Features;

/// <summary>Gifts from friends, and those that friends wish for.</summary>
public sealed partial class NDataFriendsPackage
{
    private const int Open = 1;
    private const int Received = 2;

    private List<GiftMessage> m_giftMessages = [];

    /// <summary>A friend has sent something, and one asks for something.</summary>
    public bool IsCanReceiveGift { get; set; }
    public bool IsHaveAskForGift { get; set; }

    /// <summary>Friends may not ask the player for gifts.</summary>
    public bool IsMaskAskForGift { get; private set; }

    public static bool IsOpen(GiftMessage gift) => gift.GiftStatus == Open;

    /// <summary>The player has asked this friend for something since the login.</summary>
    internal bool IsHasAskFor(long userId) => m_hasAskForList.Contains(userId);

    public void GetGiftListsRequest(Callback? callback) => NRequest.GetGiftLists(reply => SetGiftMessages(reply, callback));

    public void GetGiftListsRequest2(bool isMask, Callback? callback) => NRequest.GetGiftLists2(isMask, reply => SetGiftMessages(reply, callback));

    /// <summary>What is still open comes first, gifts before wishes.</summary>
    public List<GiftMessage> GetGiftMessages() => m_giftMessages = [.. m_giftMessages.OrderBy(static gift => gift.GiftStatus).ThenBy(static gift => gift.Type)];

    /// <summary>Who has taken the gift says so with <see cref="GiftReceiveSuccess"/>.</summary>
    public void ReceiveGiftRequest(int giftId, Callback<bool>? callback) => NRequest.RequestReceiveGift(giftId, reply =>
    {
        if (reply.Result && reply.CommonItem.Count > 0)
            NContainerLobby.Instance?.OpenRewardInfo([.. reply.CommonItem.Select(NRewardItemData.Of)], ERewardTip.GetRewards);
        callback?.Invoke(reply.Result);
    });

    /// <summary>Who has sent a gift says so with <see cref="GiftGiveSuccess"/>.</summary>
    /// <param name="giftId">The friend's wish that this grants, or 0.</param>
    /// <param name="packageId">The thing that is wished for or sent.</param>
    /// <param name="callback">Also gets the number of the new gift or wish.</param>
    public void AskForOrSendGiftRequest(long toUserId, int giftId, int packageId, GiftToFriendType type, string? productId, Callback<bool, int>? callback) =>
        NRequest.RequestAskForOrSendGift(toUserId, giftId, packageId, type, productId ?? "", reply =>
        {
            if (reply.Result && type == GiftToFriendType.AskFor)
                m_hasAskForList.Add(toUserId);
            if (reply.Result && giftId > 0)
                Finish(giftId);
            if (reply.Result && type == GiftToFriendType.Give)
                Pay(NGlobal.SysItemInfoList[packageId]?.RMBValue ?? 0);
            callback?.Invoke(reply.Result, reply.GiftId);
        });

    /// <summary>Tells a friend that a gift is on its way.</summary>
    public void GiftGiveSuccess(long toUserId) => PrivateChatToFriend("Gift_Options_17", toUserId);

    /// <summary>Thanks for a gift that was taken.</summary>
    public void GiftReceiveSuccess(int giftId, long toUserId)
    {
        Finish(giftId);
        PrivateChatToFriend("Gift_Options_18", toUserId);
    }

    /// <summary>The reply doesn't bring the player's record, in which goals look for what was spent today.</summary>
    private static void Pay(int diamonds) => NGlobal.MGame.ResetPlayerInfo(NGlobal.MGame.playerInfo.With(player =>
    {
        player.Rmb -= diamonds;
        player.DayConsumeRmb += diamonds;
    }));

    private static void PrivateChatToFriend(string text, long toUserId)
    {
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SendMsgByRoomRequest(
            NManagerLanguage.TextByKeyAndValue(text), chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, Me, ChatForm.Player(NGlobal.MGame.ZoneID, toUserId)));
    }

    private void SetGiftMessages(GiftListResponse response, Callback? callback)
    {
        m_giftMessages.Clear();
        m_giftMessages.AddRange(response.GiftMessage);
        IsMaskAskForGift = response.IsForbidAskFor;
        Count();
        callback?.Invoke();
    }

    private void Finish(int giftId)
    {
        foreach (var (place, gift) in m_giftMessages.Index().Where(known => known.Item.GiftId == giftId).ToArray())
            m_giftMessages[place] = gift.With(static done => done.GiftStatus = Received);
        Count();
    }

    private void Count() => (IsCanReceiveGift, IsHaveAskForGift) = (Waits(GiftToFriendType.Give), Waits(GiftToFriendType.AskFor));

    private bool Waits(GiftToFriendType type) => m_giftMessages.Exists(gift => IsOpen(gift) && gift.Type == (int)type);
}
