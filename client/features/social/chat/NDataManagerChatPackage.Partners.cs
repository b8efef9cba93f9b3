namespace Client.Features;

/// <summary>The players with whom there is a private talk.</summary>
public sealed partial class NDataManagerChatPackage
{
    private readonly List<ContentMsg> privateChatList = [];

    public List<ContentMsg> GetPrivateChatList() => [.. privateChatList];

    public void GetPrivateChatListRequest(Callback callback) => NRequest.GetPrivateChatList(GetUserId(), reply =>
    {
        SetPrivateChatList(reply);
        callback();
    });

    public void SetPrivateChatList(GetPrivateChatListResponse? response)
    {
        privateChatList.Clear();
        privateChatList.AddRange((response?.ChatIds ?? []).Select(ReadUser).OfType<ContentMsg>());
        ForgetGoneTalks();
    }

    public void AddPrivateChatList(ContentMsg content, Callback<bool> callback) => NRequest.AddPrivateChatList(GetUserId(), content.Key, reply =>
    {
        if (reply.Res)
            privateChatList.Add(content);
        callback(reply.Res);
    });

    public void DeletePrivateChatList(ContentMsg content, Callback callback) => NRequest.DeletePrivateChatList(GetUserId(), content.Key, reply =>
    {
        if (reply.Res)
        {
            if (privateChatList.Find(partner => partner.Key == content.Key) is { } gone)
                privateChatList.Remove(gone);
            string room = GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, GetUserId(), content.Key);
            toSingleMsg.Remove(room);
            _enteredTalks.Remove(room);
            MarkRead(room);
        }

        callback();
    });

    /// <summary>Whoever writes to the player alone for the first time has begun a talk.</summary>
    private void KeepPartner(ContentMsg message)
    {
        bool isFromOther = message.userId != 0 && message.userId != NGlobal.MGame.UserID;
        if (isFromOther && message.msgType == (int)JqChatType.JqChatType_Single && !privateChatList.Exists(partner => partner.Key == message.Key))
            privateChatList.Add(message);
    }
}
