using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class FriendTests
{
    [Fact]
    public void Nothing_waits_that_came_from_a_lost_friend_or_a_new_one()
    {
        const string ann = """{"userId":7,"zoneId":1,"userName":"Ann","isReceiveHeart":false,"userLevel":1,"vipLevel":0,"allFightingNum":9,"icon":"","iconKuang":""}""";
        using var line = new Line();
        var known = new GetFriendsResponse { MaxReceiveHeart = 10, Friends = { ann } };
        line.Peer.Answer = (request, _) =>
        {
            if (request.Name != Rpcs.DeleteFriend.Name)
                return Envelope.Reply(request, 0, known);

            known = new() { MaxReceiveHeart = 10 };
            return Envelope.Reply(request, 0, new DeleteFriendResponse { Res = true });
        };

        var friends = NGlobal.MGame.FriendsPackage;
        friends.GetFriendRequest(null);
        line.Live(() => friends.IsCanReceiveHeart);
        friends.DeleteOneFriendRequest("1_7", null);
        line.Live(() => !friends.IsCanReceiveHeart);

        friends.TakeNews(new() { IsHaveApplication = true });
        friends.AddNewFriend(null);
        line.Live(() => !friends.IsHaveFriendApplication);
    }
}
