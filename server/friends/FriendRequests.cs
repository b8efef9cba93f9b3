/*
 * Keeps the lists in each player's Circle: friends, those who ask to be, and the blocked. Requests
 * that concern others mostly go through Circles.Each, which calls Ask, Accept or Part for each
 * name, saves the other player when that gives true, and returns the names that succeeded. A
 * request lies in the Asking list of the one who was asked; accepting takes it out and enters the
 * friendship on both sides. The remaining handlers only read these lists, or change the caller's
 * own.
 */
namespace Server;

/// <summary>Friends, those who want to be, and those whom a player doesn't want to hear.</summary>
internal static class FriendRequests
{
    /// <summary>
    /// How many are left to suggest without a name, once the caller and his friends are taken out
    /// of the search.
    /// </summary>
    private const int MostSuggestions = 8;

    /// <summary>
    /// Sent to the client as plain numbers by RelationTo's callers, so the values must stay as they
    /// are.
    /// </summary>
    private enum Relation
    {
        None = 0,
        HasBeenAsked = 1,
        Friend = 2,
    }

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetFriends, (call, _) => Friends(call));
        table.Add(Rpcs.GetRequestFriend, (call, _) => new GetRequestFriendResponse { Friends = { call.Cards(call.Player.Circle.Asking) } });
        table.Add(Rpcs.AddFriends, (call, request) =>
        {
            // Res is false if nobody was asked anew and nobody refused. If there were only
            // refusals, Each throws the first one instead.
            var asked = call.Each(request.FriendIds, Ask);
            return new AddFriendsResponse { Res = asked.Count > 0, SucceedIds = { asked } };
        });
        table.Add(Rpcs.AgreedFriendApplication, (call, request) =>
        {
            var accepted = call.Each(request.Friends, Accept);
            return new AgreedFriendApplicationResponse { Res = accepted.Count > 0, SucceedIds = { accepted } };
        });
        table.Add(Rpcs.RefusedFriendApplication, (call, request) =>
        {
            // Compares by name, so names that match no request do nothing. The refused player
            // isn't told.
            call.Player.Circle.Asking.RemoveAll(id => request.Friends.Contains(ChatNames.Of(id)));
            return new RefusedFriendApplicationResponse();
        });
        table.Add(Rpcs.DeleteFriend, (call, request) =>
        {
            var left = call.Each(request.FriendIds, Part);
            return new DeleteFriendResponse { Res = left.Count > 0, SucceedIds = { left } };
        });
        // An unknown name still gets a line in the answer, with None.
        table.Add(Rpcs.GetPlayerRelationWithMe, (call, request) => new GetPlayerRelationWithMeResponse
        {
            Result = { request.UserIds.Take(Circles.Most).Select(name => new PlayerRealtionWithMe { UserId = name, Result = (int)RelationTo(call, call.Find(name)) }) },
        });
        table.Add(Rpcs.GetRecommendUserList, (call, request) => new GetRecommendUserListResponse { PlayerInfoList = { Suggestions(call, request.UserName) } });
        // Two errors are told apart if no player is found: a name that stands for one of the
        // Townsfolk gives NotInPrivate, any other FRIEND_NOT_EXIST.
        table.Add(Rpcs.ShowUserData, (call, request) => new ShowUserDataResponse
        {
            UserData = call.Find(request.UserId) is { } player
                ? call.CardOf(player, ("lastLogoutTime", call.LastSeen(player)), ("max_fight_actor", call.HeroesOf(player)), ("max_fight_shenshou", call.BeastOf(player)))
                : throw new RefusedException(ChatNames.PlayerOf(request.UserId) is > 0 and var id && Townsfolk.Has(id) ? OwnError.NotInPrivate : ErrorCode.FRIEND_NOT_EXIST),
        });
        table.Add(Rpcs.GetBlackList, (call, _) => new GetBlackListResponse { BlackListIds = { call.Cards(call.Player.Circle.Blocked) }, MaxBlackListCount = Circles.Most });
        table.Add(Rpcs.AddBlackList, Block);
        table.Add(Rpcs.DeleteBlackList, (call, request) =>
        {
            // ToArray fixes the names while they are still blocked. Read later, they would be
            // looked up in a list that has already been shortened. Intersect also drops duplicates
            // and names that weren't blocked, so the answer has only those really freed.
            var forgiven = request.BlackListIds.Intersect(call.Player.Circle.Blocked.Select(ChatNames.Of)).ToArray();
            call.Player.Circle.Blocked.RemoveAll(id => forgiven.Contains(ChatNames.Of(id)));
            return new() { Res = true, SucceedIds = { forgiven } };
        });
    }

    private static AddBlackListResponse Block(Call call, AddBlackListRequest request)
    {
        foreach (var name in request.BlackListIds.Take(Circles.Most))
        {
            // Checked before each name, so with 49 blocked and two new names the first is added
            // and the second is refused. A full list refuses even a name that is in it already.
            if (call.Player.Circle.Blocked.Count >= Circles.Most)
                throw new RefusedException(ErrorCode.MAX_NUM_BLACKLIST);
            // Unknown names and those already blocked are passed over, and Res is still true.
            // Blocking changes only this list; Ask looks into it when the blocked player wants to
            // be a friend.
            if (call.Find(name) is { } player)
                call.Player.Circle.Blocked.AddOnce(player.Id);
        }

        return new AddBlackListResponse { Res = true };
    }

    private static GetFriendsResponse Friends(Call call)
    {
        var circle = call.Player.Circle;
        // Friends whose player can't be found are left out. Note that isReceiveHeart is true when
        // no heart from that friend lies in Hearts, so a waiting heart gives false.
        return new GetFriendsResponse
        {
            Friends =
            {
                from id in circle.Friends
                let friend = call.World.Players.Find(id)
                where friend != null
                select call.CardOf(friend,
                    ("lastLogoutTime", call.LastSeen(friend)),
                    ("isGiftHeart", call.Player.Today.HeartsSent.Contains(id)),
                    ("isReceiveHeart", !circle.Hearts.Contains(id))),
            },
            MaxFriendCount = Circles.Most,
            MaxReceiveHeart = call.Economy.Friends.HeartsEachDay,
            HasReceivedHeart = call.Player.Today.HeartsTaken,
            ReceiveOnceHeart = call.Economy.Friends.Heart,
        };
    }

    private static bool Ask(Call call, Player other)
    {
        // If the other has asked already, this request is an acceptance and needs no entry in his
        // list. The limits are then checked by Accept.
        if (call.Player.Circle.Asking.Contains(other.Id))
            return AskBack(call, other);
        if (call.Player.Circle.Friends.Count >= Circles.Most)
            throw new RefusedException(ErrorCode.MAX_NUM_FRIENDS);

        var (me, asked) = (call.Player.Id, other.Circle);
        // The order matters, since Remember changes the list and must run only for somebody who is
        // neither friend nor blocked. It gives false if the request is there already, so asking
        // twice brings no second push. A blocked player gets the same result: his name is just
        // missing among those that succeeded.
        if (asked.Friends.Contains(me) || asked.Blocked.Contains(me) || !call.Remember(asked, asked.Asking, me))
            return false;

        call.Tell(Pushes.NewFriendPush, new NewFriendPush { IsHaveApplication = true }, other.Id);
        return true;
    }

    /// <summary>Two who ask each other agree. Whoever asks last hears of it by the same news as the other, since the answer only says that the request went well.</summary>
    private static bool AskBack(Call call, Player other)
    {
        // The result needn't be looked at: Ask has just seen the request, so Accept either
        // succeeds or throws, and the exception goes on to Each.
        Accept(call, other);
        // Accept has taken this request out by now, so the flag is true only if others still wait.
        call.Tell(Pushes.NewFriendPush, new NewFriendPush { IsHaveApplication = call.Player.Circle.Asking.Count > 0 }, call.Player.Id);
        call.Tell(Pushes.AgreeAddNewFriendPush, new AgreeAddNewFriendPush { Friend = call.CardOf(other) }, call.Player.Id);
        return true;
    }

    private static bool Accept(Call call, Player other)
    {
        var mine = call.Player.Circle;
        // With 49 friends and three names to accept, the first succeeds and the other two are
        // refused here. Each then still returns the first, and throws only if none went well.
        if (mine.Friends.Count >= Circles.Most)
            throw new RefusedException(ErrorCode.MAX_NUM_FRIENDS);
        if (!mine.Asking.Contains(other.Id))
            return false;
        // The last check before any change, so a refusal leaves the lists of both as they were and
        // the request can be accepted later.
        if (other.Circle.Friends.Count >= Circles.Most)
            throw new RefusedException(ErrorCode.FRIEND_MAX_NUM_FRIENDS);

        mine.Asking.Remove(other.Id);
        // Both sides must be entered, or only one would see the other as a friend. Both lists have
        // room here, so AddOnce changes nothing only if the id is there already.
        mine.Friends.AddOnce(other.Id);
        other.Circle.Friends.AddOnce(call.Player.Id);
        call.Tell(Pushes.AgreeAddNewFriendPush, new AgreeAddNewFriendPush { Friend = call.CardOf(call.Player) }, other.Id);
        return true;
    }

    /// <summary>
    /// The single | makes both Forget calls run. With ||, a success on the caller's side would
    /// leave him in the other's list.
    /// </summary>
    private static bool Part(Call call, Player other)
    {
        // Whoever never was a friend needn't hear that it is over. Only one of them may still know the other as one.
        bool wereFriends = call.Player.Circle.Forget(other.Id) | other.Circle.Forget(call.Player.Id);
        if (wereFriends)
            call.Tell(Pushes.RemoveFriendPush, new RemoveFriendPush { FriendId = ChatNames.Of(call.Player.Id) }, other.Id);
        return wereFriends;
    }

    /// <summary>
    /// Looks from the other's side: HasBeenAsked means that the caller's request lies with him. A
    /// request in the opposite direction shows as None.
    /// </summary>
    private static Relation RelationTo(Call call, Player? other) =>
        other == null ? Relation.None
        : other.Circle.Friends.Contains(call.Player.Id) ? Relation.Friend
        : other.Circle.Asking.Contains(call.Player.Id) ? Relation.HasBeenAsked
        : Relation.None;

    /// <summary>Those with the name, or some of the others.</summary>
    private static IEnumerable<PlayerInfoWithCard> Suggestions(Call call, string name) =>
        from player in call.World.Players.Search(name.Within(PlayerName.Longest).Trim(), MostSuggestions + call.Player.Circle.Friends.Count + 1)
        where player.Id != call.Player.Id && (name != "" || !call.Player.Circle.Friends.Contains(player.Id))
        select new PlayerInfoWithCard
        {
            // The search asks for enough to lose some: with 20 friends it wants 29, and without
            // the caller and his friends 8 are left. If a name was given, friends stay in the
            // result and only the caller is taken out.
            UserId = player.Id,
            ZoneId = ChatNames.Zone,
            NickName = player.Name,
            Icon = player.Icon,
            Iconkuang = player.Frame,
            Level = player.Level,
            FightingNum = call.PowerOf(player),
            FriendRelationWithMe = (int)RelationTo(call, player),
            LogoutTime = call.LastSeen(player),
        };
}
