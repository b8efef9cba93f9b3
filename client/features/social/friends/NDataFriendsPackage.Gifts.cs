namespace Client.Features;

/// <summary>Gifts from friends, and those that friends wish for.</summary>
public sealed partial class NDataFriendsPackage
{
    private const int Open = 1;
    private const int Received = 2;

    private readonly List<GiftMessage> m_giftMessages = [];

    /// <summary>A friend has sent something, and one asks for something.</summary>
    public bool IsCanReceiveGift { get; set => Mark(out field, value); }
    public bool IsHaveAskForGift { get; set => Mark(out field, value); }

    /// <summary>Friends may not ask the player for gifts.</summary>
    public bool IsMaskAskForGift { get; private set; }

    public static bool IsOpen(GiftMessage gift) => gift.GiftStatus == Open;

    public void GetGiftListsRequest(Callback callback) => NRequest.GetGiftLists(reply => SetGiftMessages(reply, callback));

    public void GetGiftListsRequest2(bool isMask, Callback callback) => NRequest.GetGiftLists2(isMask, reply => SetGiftMessages(reply, callback));

    /// <summary>What is still open comes first, gifts before wishes.</summary>
    public List<GiftMessage> GetGiftMessages() => [.. m_giftMessages.OrderBy(gift => gift.GiftStatus).ThenBy(gift => gift.Type)];

    public void ReceiveGiftRequest(GiftMessage gift, Callback callback) => NRequest.RequestReceiveGift(gift.GiftId, reply =>
    {
        if (reply.Result)
        {
            Finish(gift);
            PrivateChatToFriend("Gift_Options_18", gift.FromUserId);
            NContainerLobby.Instance?.OpenRewardInfo([.. reply.CommonItem.Select(NRewardItemData.Of)], ERewardTip.GetRewards);
        }

        callback();
    });

    /// <param name="wish">The friend's wish that this grants.</param>
    public void AskForOrSendGiftRequest(long toUserId, int item, GiftToFriendType type, GiftMessage? wish, Callback<bool> callback) =>
        NRequest.RequestAskForOrSendGift(toUserId, wish?.GiftId ?? 0, item, type, wish?.ProductId ?? "", reply =>
        {
            if (reply.Result && type == GiftToFriendType.AskFor)
                m_hasAskForList.Add(toUserId);
            if (reply.Result && wish != null)
                Finish(wish);
            if (reply.Result && type == GiftToFriendType.Give)
            {
                NGlobal.MGame.SubPlayerRmb(NGlobal.SysItemInfoList[item]?.RMBValue ?? 0);
                GiftGiveSuccess(toUserId);
            }

            callback(reply.Result);
        });

    /// <summary>Tells a friend that a gift is on its way.</summary>
    public void GiftGiveSuccess(long toUserId) => PrivateChatToFriend("Gift_Options_17", toUserId);

    private static void PrivateChatToFriend(string text, long toUserId)
    {
        var chat = NGlobal.MGame.ManagerChatPackage;
        chat.SendMsgByRoomRequest(
            NManagerLanguage.TextByKeyAndValue(text), chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, Me, $"{NGlobal.MGame.ZoneID}_{toUserId}"));
    }

    private void SetGiftMessages(GiftListResponse response, Callback callback)
    {
        m_giftMessages.Clear();
        m_giftMessages.AddRange(response.GiftMessage);
        IsMaskAskForGift = response.IsForbidAskFor;
        Count();
        callback();
    }

    private void Finish(GiftMessage gift)
    {
        int place = m_giftMessages.FindIndex(known => known.GiftId == gift.GiftId);
        if (place >= 0)
            m_giftMessages[place] = m_giftMessages[place].With(done => done.GiftStatus = Received);
        Count();
    }

    private void Count() => (IsCanReceiveGift, IsHaveAskForGift) = (Waits(GiftToFriendType.Give), Waits(GiftToFriendType.AskFor));

    private bool Waits(GiftToFriendType type) => m_giftMessages.Exists(gift => IsOpen(gift) && gift.Type == (int)type);
}
