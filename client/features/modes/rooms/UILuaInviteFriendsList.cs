/*
 * Lists the player's friends and sends invitations to them by chat. Show rebuilds the rows from
 * the friends list, the room's members and the keys in _asked, on opening, through the watch on
 * the friends package and after an invitation. Ask notes the key before it calls Show, which then
 * draws that row without an action.
 */
namespace Client.Features;

/// <summary>Asks friends into the room. Each finds a line that leads there in the private talk.</summary>
public sealed class UILuaInviteFriendsList : NViewBase
{
    private readonly HashSet<string> _asked = [];

    [Authored] public Label none { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _asked.Clear();
        Show();
    }

    protected override void OnEnable() => StartRoutine(NGlobal.MGame.FriendsPackage.Watch(Show));

    private static bool IsHere(ContentMsg friend) => NGlobal.MGame.MPVEPackage.HaveUser(friend.userId, friend.zoneId);

    private void Show()
    {
        var friends = NGlobal.MGame.FriendsPackage.GetFriends() ?? [];
        // Whoever has come and gone again can be asked once more.
        _asked.ExceptWith(friends.Where(IsHere).Select(static friend => friend.Key));
        none.Node.SetActive(friends.Count == 0);
        // Being in the room is tested before having been asked, so only a friend who is neither
        // gets a button that acts.
        Push("_players", friends.ConvertAll(friend => PlayerRow.Friend(friend) with
        {
            Second = IsHere(friend) ? new("room_joined", null) { Icon = "ui_check" }
                : _asked.Contains(friend.Key) ? new("room_invited", null)
                : new("room_invite", () => Ask(friend)) { Look = "btn_positive" },
        }));
    }

    private void Ask(ContentMsg friend)
    {
        // A friend below the level for online play is not noted as asked, so the button stays.
        if (friend.userLevel < NGlobal.FunctionList.FunctionLevelById((int)EFunctionType.OnLine))
        {
            Views.Say(NGlobal.FunctionList.WhyClosed(EFunctionType.OnLine, NDataManagerChatPackage.OnlineClosed));
            return;
        }

        _asked.Add(friend.Key);
        var (game, chat) = (NGlobal.MGame, NGlobal.MGame.ManagerChatPackage);
        string talk = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), friend.Key);
        chat.SendJoinBecomeInvite(talk, game.MPVEPackage.GetRoomPlayerCount(), game.SelectLevelID, game.RoomID, Math.Max(0, game.SelectBecomeID));
        Show();
    }
}
