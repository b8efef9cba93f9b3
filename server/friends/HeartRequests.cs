namespace Server;

/// <summary>Hearts that friends give each other, one a day.</summary>
internal static class HeartRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GiftFriendHeart, (call, request) =>
        {
            var done = call.Each(request.FriendIds, Give);
            return new GiftFriendHeartResponse { Res = done.Count > 0, SucceedIds = { done } };
        });
        table.Add(Rpcs.ReceiveFriendHeart, (call, request) =>
        {
            var taken = new List<string>();
            // Who gave several, one on each of some days, is named as often.
            foreach (string name in request.FriendIds)
            {
                while (Take(call, ChatNames.PlayerOf(name)))
                    taken.Add(name);
            }

            return new ReceiveFriendHeartResponse { Res = taken.Count > 0, SucceedIds = { taken } };
        });
        // The hearts were counted when they were taken; here the client only asks how many it has.
        table.Add(Rpcs.UpdateHeart, (call, _) => new UpdateHeartResponse { SyncHeart = call.Hearts() });
    }

    private static bool Give(Call call, Player friend)
    {
        if (!call.Player.Circle.Friends.Contains(friend.Id) || !call.Player.Today.HeartsSent.Add(friend.Id))
            return false;

        // Of one friend no more wait than can be taken in a day.
        if (friend.Circle.Hearts.Count(giver => giver == call.Player.Id) < call.Economy.Friends.HeartsEachDay)
            friend.Circle.Hearts.Add(call.Player.Id);
        call.Tell(Pushes.NewFriendPush, new NewFriendPush { IsHaveCanReceiveHeart = true }, friend.Id);
        return true;
    }

    private static bool Take(Call call, long friend)
    {
        var friends = call.Economy.Friends;
        if (call.Player.Today.HeartsTaken + friends.Heart > friends.HeartsEachDay || !call.Player.Circle.Hearts.Remove(friend))
            return false;

        call.Player.Today.HeartsTaken += friends.Heart;
        call.Player.Hearts.Points += friends.Heart;
        return true;
    }
}
