using System.Globalization;

namespace Client.Features;

public sealed partial class NDataManagerChatPackage
{
    private readonly PushSet _pushes = new();

    private const int RoomOpened = 1;
    private const int RoomClosed = 2;

    /// <summary>Seconds between two tries to reach a chat that doesn't answer: its server may only be starting again.</summary>
    private const float Pause = 3;

    private static NDataFriendsPackage Friends => NGlobal.MGame.FriendsPackage;

    /// <summary>Hears what the chat tells by itself.</summary>
    public void RegisterPush()
    {
        var net = NManagerNet.Instance;
        _pushes.Clear();
        _pushes.Add(
            net.RegisterPush(Pushes.Msg.Name, PushRoomChatInfo, ENetType.Chat),
            net.RegisterPush(Pushes.ChangeChatRoomPush, OnRoomChange),
            net.RegisterPush(Pushes.NewMsgPush, OnUnread),
            net.RegisterPush(Pushes.NewFriendPush, Friends.TakeNews),
            net.RegisterPush(Pushes.AgreeAddNewFriendPush, push => Friends.AddNewFriend(ChatBody.Read(push.Friend))),
            net.RegisterPush(Pushes.RemoveFriendPush, push => Friends.RemoveFriend(push.FriendId)),
            net.RegisterPush(Pushes.NewGiftFromFriendPush, _ => Friends.TakeGiftNews()),
            net.RegisterPush(NManagerNet.ClosePush, (_, _) => ReturnIfLost(), ENetType.Chat));
        net.RegisterPush(NManagerNet.ConnectFailedPush, (_, _) => TryAgain(), ENetType.Chat);
    }

    /// <summary>Hears nothing more but that the chat can't be reached.</summary>
    public void UnRegisterPush() => _pushes.Clear();

    public void PushRoomChatInfo(string name, NRpcParams? results) => PublicAddNewMsg(Wire.Decode<Msg>(results!.FirstOrDefault()), notify: true);

    /// <summary>Joins the chat again if its connection was lost. Where nobody talks that can wait: the lobby's start does it.</summary>
    public void ReturnIfLost()
    {
        var net = NManagerNet.Instance;
        bool isOpen = NContainerLobby.Instance != null || NContainerGuildFight.Instance != null;
        if (!isOpen || !IsAutoConnect || net.IsConnect(ENetType.Chat) || net.NetMessageList[(int)ENetType.Chat].Count > 0)
            return;

        NRequest.StartLoginChatRequest(GetUserId(), () => { });
        NManagerAnalytics.Instance.EventAppsFlyer("SocketClosedPush");
    }

    private async void TryAgain()
    {
        await Wait.Real(Pause);
        ReturnIfLost();
    }

    /// <summary>Somebody else has opened or closed a room for the player; a guild's tells that it has taken the player in or sent the player away.</summary>
    private void OnRoomChange(ChangeChatRoomPush push)
    {
        int type = GetChatTypeByRoomId(push.RoomId);
        bool isGuild = type == (int)JqChatType.JqChatType_GUILD;
        if (push.Type == RoomOpened)
        {
            if (isGuild)
            {
                Views.Tip("guild_join_ok");
                NGlobal.MBehavior.JoinGuild(1);
                NGlobal.MGame.SetGuildId(GetGuildIdFromRoomId(push.RoomId), "");
                NGlobal.MGame.GuildPackage.Arrive();
            }
            else
            {
                EnterSpecifiedRoom(type, type == (int)JqChatType.JqChatType_Single ? push.RoomId : "");
            }
        }
        else if (push.Type == RoomClosed && isGuild)
        {
            Views.Tip("chat_OutGuildChatRoom");
            TellScripts("OnChatLeaveGuild");
            ClearOneTypeChatRoom(type, "");
            NGlobal.MGame.GuildPackage.ForgetPackets();
            NGlobal.MGame.ClearGuildId();
            NGlobal.MGame.CardInfoPackage.Renew();
            Changed?.Invoke();
        }
    }

    /// <summary>The guild of a room such as "Guild:3/70".</summary>
    public static int GetGuildIdFromRoomId(string roomId) =>
        int.TryParse(roomId.AsSpan(roomId.LastIndexOfAny([':', '/']) + 1), CultureInfo.InvariantCulture, out int guild) ? guild : 0;
}
