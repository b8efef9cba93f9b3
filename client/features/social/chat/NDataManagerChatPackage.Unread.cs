namespace Client.Features;

/// <summary>Where something was said that the player hasn't read yet. Everybody's room doesn't count.</summary>
public sealed partial class NDataManagerChatPackage
{
    private readonly HashSet<string> _unread = [];

    /// <summary>Something was said, or a room was entered or left.</summary>
    public event Action? Changed;

    /// <summary>Somebody has talked to the player alone, to those in the same battle room, or to the guild.</summary>
    public bool IsSpokenTo => HasUnread(JqChatType.JqChatType_Single) || HasUnread(JqChatType.JqChatType_GROUP) || HasUnread(JqChatType.JqChatType_GUILD);

    /// <summary>The private rooms that the player's last visit has left unread. The server tells of each only once.</summary>
    private string KeptUnread
    {
        get => Preferences.GetText($"unread_{GetUserId()}");
        set => Preferences.Set($"unread_{GetUserId()}", value);
    }

    public bool HasUnread(JqChatType type) => _unread.Any(room => GetChatTypeByRoomId(room) == (int)type);

    public bool HasUnread(string roomId) => _unread.Contains(roomId);

    /// <summary>What somebody has last said to the player alone or in the battle room, until it is read; null if there is nothing new.</summary>
    public ContentMsg? NewestToPlayer() => _unread.SelectMany(room => (JqChatType)GetChatTypeByRoomId(room) switch
    {
        JqChatType.JqChatType_Single => GetSingleMsgArrayList(room),
        JqChatType.JqChatType_GROUP => GetGroupMsgArrayList(room),
        _ => [],
    }).Where(static message => message.userId != NGlobal.MGame.UserID).MaxBy(static message => message.timeStemp);

    /// <returns>Whether something was new there. Then all have been told.</returns>
    public bool MarkRead(string roomId)
    {
        bool isNew = _unread.Remove(roomId);
        if (isNew)
            TellUnread();
        return isNew;
    }

    /// <summary>The private rooms in which something was said while the player was away.</summary>
    private void OnUnread(NewMsgPush push)
    {
        _unread.UnionWith(push.RoomId);
        TellUnread();
        TellScripts("ClearNewPrivateMsg");
        foreach (string room in push.RoomId)
            TellScripts("OnNewPrivateMsg", room);
    }

    private void Hear(ContentMsg message)
    {
        if (message.userId != NGlobal.MGame.UserID && message.msgType != (int)JqChatType.JqChatType_WORLD)
            _unread.Add(message.roomId);
        KeepPartner(message);
        TellScripts("OnReceiveChatMsg", message);
    }

    /// <summary>The player hears others than before, also in what was said already.</summary>
    internal void TellHeard() => Changed?.Invoke();

    private void RecallUnread() => _unread.UnionWith(KeptUnread.Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>On another server the player may have the same number, and what was left unread there can't be read here.</summary>
    private void ForgetGoneTalks()
    {
        var talks = privateChatList.ConvertAll(partner => GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, GetUserId(), partner.Key));
        if (_unread.RemoveWhere(room => GetChatTypeByRoomId(room) == (int)JqChatType.JqChatType_Single && !talks.Contains(room)) > 0)
            TellUnread();
    }

    private void TellUnread()
    {
        KeptUnread = string.Join(' ', _unread.Where(static room => GetChatTypeByRoomId(room) == (int)JqChatType.JqChatType_Single));
        Changed?.Invoke();
    }
}
