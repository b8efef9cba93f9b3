/*
 * Follows friendships between chat clients: asking, agreeing, ending, blocking, and the hearts,
 * wishes and gifts that friends exchange. Requests go out through Ask, and what the other side is
 * told is read with Receive, which takes the next push in line. A push that a test does not care
 * about must therefore be read and dropped before the next one is checked. Befriend does this for
 * both sides, and Look or Change set up states that would take many players to reach.
 */
using System.Text.Json;

namespace Server.Tests;

public sealed class FriendTests : IDisposable
{
    private const int Potion = 230001;

    private readonly TestServer _server = new();
    private readonly TestClient _ann;
    private readonly TestClient _bo;

    public FriendTests()
    {
        _ann = _server.JoinChat("ann");
        _bo = _server.JoinChat("bo");
    }

    [Fact]
    public void Who_is_asked_decides_and_both_hear_of_it()
    {
        // Ann's own name, an unknown id and a name that is no id at all are passed over without
        // failing the request; Bo is the one who succeeds.
        Assert.Equal([Name(_bo)], _ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_bo), Name(_ann), "1_99999", "nonsense" } }).SucceedIds);
        Assert.True(Wire.Decode<NewFriendPush>(_bo.Receive()!.Value.Parts[0]).IsHaveApplication);
        Assert.Equal($"{_ann.Identity.UserId}", Read(Assert.Single(_bo.Ask(Rpcs.GetRequestFriend, new()).Friends))["userId"]);
        // Asking alone makes no friendship; it begins when Bo agrees.
        Assert.Empty(_ann.Ask(Rpcs.GetFriends, new()).Friends);

        _bo.Ask(Rpcs.AgreedFriendApplication, new() { Friends = { Name(_ann) } });
        Assert.Equal(Pushes.AgreeAddNewFriendPush.Name, _ann.Receive()!.Value.Header.Name);
        // The card gives "0" as the last logout while Bo is connected.
        Assert.Equal("0", Read(Assert.Single(_ann.Ask(Rpcs.GetFriends, new()).Friends))["lastLogoutTime"]);

        _ann.Ask(Rpcs.DeleteFriend, new() { FriendIds = { Name(_bo) } });
        Assert.Equal(Name(_ann), Wire.Decode<RemoveFriendPush>(_bo.Receive()!.Value.Parts[0]).FriendId);
        Assert.Empty(_bo.Ask(Rpcs.GetFriends, new()).Friends);
    }

    [Fact]
    public void Who_never_was_a_friend_hears_nothing_of_an_end()
    {
        Assert.False(_ann.Ask(Rpcs.DeleteFriend, new() { FriendIds = { Name(_bo) } }).Res);
        _ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_bo) } });
        // Bo's first push is the new request. Had the useless deletion above told him anything,
        // that would have come first.
        Assert.Equal(Pushes.NewFriendPush.Name, _bo.Receive()!.Value.Header.Name);
    }

    [Fact]
    public void Either_can_end_a_friendship_that_only_one_of_them_has_kept()
    {
        // Writes the friendship into Bo's circle and not into Ann's, so the deletion has to look
        // at both sides to succeed.
        _server.Change(_bo, bo => bo.Circle.Friends.Add(_ann.Identity.UserId));
        Assert.True(_ann.Ask(Rpcs.DeleteFriend, new() { FriendIds = { Name(_bo) } }).Res);
        Assert.Empty(_bo.Ask(Rpcs.GetFriends, new()).Friends);
    }

    [Fact]
    public void Two_who_ask_each_other_are_friends()
    {
        _ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_bo) } });
        _bo.Receive();
        // Bo's request meets Ann's waiting one and counts as agreement, so nobody has to accept.
        _bo.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_ann) } });
        Assert.Equal(Pushes.AgreeAddNewFriendPush.Name, _ann.Receive()!.Value.Header.Name);
        // The field is present and false, which tells Bo that no application is waiting any more.
        // Checking the value alone could not tell this from a field that was left out.
        Assert.True(Wire.Decode<NewFriendPush>(_bo.Receive()!.Value.Parts[0]) is { HasIsHaveApplication: true, IsHaveApplication: false });
        Assert.Equal(Pushes.AgreeAddNewFriendPush.Name, _bo.Receive()!.Value.Header.Name);
        Assert.All([_ann, _bo], static player => Assert.Single(player.Ask(Rpcs.GetFriends, new()).Friends));
    }

    [Fact]
    public void Who_has_enough_friends_keeps_nobody_else_waiting()
    {
        using var popular = _server.LogIn("popular");
        _server.Look(world =>
        {
            var (other, ann) = (world.Players.Find(popular.Identity.UserId)!, world.Players.Find(_ann.Identity.UserId)!);
            // Fills the other player's list to the limit with made-up ids, and lets both that
            // player and Bo wait for Ann's answer.
            other.Circle.Friends = [.. Enumerable.Range(5000, Circles.Most)];
            ann.Circle.Asking = [popular.Identity.UserId, _bo.Identity.UserId];
            world.Players.Save(other);
            world.Players.Save(ann);
        });
        // The full list is skipped and Bo is still accepted. Asked for alone, the same player
        // brings the error about too many friends.
        Assert.Equal([Name(_bo)], _ann.Ask(Rpcs.AgreedFriendApplication, new() { Friends = { Name(popular), Name(_bo) } }).SucceedIds);
        Assert.Equal(ErrorCode.FRIEND_MAX_NUM_FRIENDS, _ann.Refusal(Rpcs.AgreedFriendApplication, new() { Friends = { Name(popular) } }));
    }

    [Fact]
    public void A_heart_is_given_once_a_day_and_taken_once()
    {
        Befriend();
        Assert.True(_ann.Ask(Rpcs.GiftFriendHeart, new() { FriendIds = { Name(_bo) } }).Res);
        Assert.False(_ann.Ask(Rpcs.GiftFriendHeart, new() { FriendIds = { Name(_bo) } }).Res);
        // Drops the push about the heart.
        _bo.Receive();

        int hearts = _bo.Ask(Rpcs.UpdateHeart, new()).SyncHeart.Heart;
        Assert.True(_bo.Ask(Rpcs.ReceiveFriendHeart, new() { FriendIds = { Name(_ann) } }).Res);
        Assert.False(_bo.Ask(Rpcs.ReceiveFriendHeart, new() { FriendIds = { Name(_ann) } }).Res);
        // The 1000 sent by the client has no effect: the count rises by the one heart that was
        // taken.
        Assert.Equal(hearts + 1, _bo.Ask(Rpcs.UpdateHeart, new() { ReceiveCount = 1000 }).SyncHeart.Heart);
    }

    [Fact]
    public void Hearts_of_several_days_wait_until_they_are_taken()
    {
        Befriend();
        for (int day = 0; day < 2; day++)
        {
            _ann.Ask(Rpcs.GiftFriendHeart, new() { FriendIds = { Name(_bo) } });
            _server.Clock.Pass(TimeSpan.FromDays(1));
        }

        // The same name comes back twice, once for each day's heart, and both count as received.
        Assert.Equal([Name(_ann), Name(_ann)], _bo.Ask(Rpcs.ReceiveFriendHeart, new() { FriendIds = { Name(_ann) } }).SucceedIds);
        Assert.Equal(2, _bo.Ask(Rpcs.GetFriends, new()).HasReceivedHeart);
    }

    [Fact]
    public void A_wish_reaches_the_friend_and_a_gift_costs_who_gives_it()
    {
        Befriend();
        // AskForOrSend is 1 for giving, which costs diamonds that Ann does not have, and 2 for a
        // wish, which costs her nothing.
        Assert.Equal(ErrorCode.RMB_NOT_ENOUGH, _ann.Refusal(Rpcs.AskForOrSendGift, new() { ToUserId = _bo.Identity.UserId, PackageId = Potion, AskForOrSend = 1 }));

        var wish = new AskForOrSendGiftRequest { ToUserId = _bo.Identity.UserId, PackageId = Potion, AskForOrSend = 2 };
        Assert.True(_ann.Ask(Rpcs.AskForOrSendGift, wish).Result);
        Assert.False(_ann.Ask(Rpcs.AskForOrSendGift, wish).Result);
        Assert.True(Wire.Decode<NewFriendPush>(_bo.Receive()!.Value.Parts[0]).IsHaveAskForGift);
        // The pattern matches whatever the value is; it gives the single message a name, which the
        // lines below need for its id.
        Assert.Equal((2, 1, Potion), Assert.Single(_bo.Ask(Rpcs.GiftList, new()).GiftMessage) is var gift ? (gift.Type, gift.GiftStatus, gift.PackageId) : default);
        // A wish is listed among the gifts but cannot be taken like one.
        Assert.Equal(ErrorCode.GIFT_NOT_EXIST, _bo.Refusal(Rpcs.ReceiveGift, new() { GiftId = gift.GiftId }));
        Assert.True(_bo.Ask(Rpcs.CommonUserData, new()) is { IsHasAskForGift: true, IsHasGift: false });

        // Ending the friendship removes the open wish from Bo's list.
        _ann.Ask(Rpcs.DeleteFriend, new() { FriendIds = { Name(_bo) } });
        Assert.Empty(_bo.Ask(Rpcs.GiftList, new()).GiftMessage);
    }

    [Fact]
    public void A_pack_from_the_store_waits_for_the_friend_it_was_bought_for()
    {
        // Uses its own server, where players begin at level 12, in place of the shared one.
        using var server = new TestServer(startLevel: 12);
        using var ann = server.JoinChat("ann");
        using var bo = server.JoinChat("bo");
        var pack = ann.Ask(Rpcs.ShowPackagePush, new()).PackagePushItems[0];
        var order = new CreatePurchaseOrderRequest { OrderUuid = "gift", ProductId = pack.ProductId, ToUserId = bo.Identity.UserId };
        // The same order is refused for a stranger and accepted once the two are friends.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, ann.Refusal(Rpcs.CreatePurchaseOrder, order));

        Befriend(ann, bo);
        ann.Ask(Rpcs.CreatePurchaseOrder, order);
        ann.Ask(Rpcs.ProductReceipt, new() { ReceiptData = "gift", ProductId = pack.ProductId });
        var paid = ann.Ask(Rpcs.QueryProductResult, new() { OrderId = { "gift" } });
        // The buyer learns for whom the pack was and receives nothing; its contents wait in the
        // friend's list until they are taken, once.
        Assert.Equal((QueryType.Give, bo.Identity.UserId), (paid.BuyProductResult[0].QueryType, paid.BuyProductResult[0].ToUserId));
        Assert.Empty(paid.CommonRes.OwnedStuffInfo);

        Assert.True(bo.Ask(Rpcs.CommonUserData, new()).IsHasGift);
        var gift = Assert.Single(bo.Ask(Rpcs.GiftList, new()).GiftMessage);
        Assert.Equal(pack.ExtraItems, gift.CommonItem);
        Assert.NotEmpty(bo.Ask(Rpcs.ReceiveGift, new() { GiftId = gift.GiftId }).Res.OwnedStuffInfo);
        Assert.False(bo.Ask(Rpcs.CommonUserData, new()).IsHasGift);
        Assert.Equal(ErrorCode.GIFT_HAS_RECEIVE, bo.Refusal(Rpcs.ReceiveGift, new() { GiftId = gift.GiftId }));
    }

    [Fact]
    public void Strangers_cannot_keep_others_out_of_a_players_lists()
    {
        using var cy = _server.JoinChat("cy");
        long[] strangers = [.. Enumerable.Range(5000, Circles.Most)];
        _server.Look(world =>
        {
            var crowded = world.Players.Find(cy.Identity.UserId)!;
            // Fills the lists to the limit. Bo replaces the first stranger among the partners, so
            // that list is exactly full too, and he is the one friend in it.
            crowded.Circle = new() { Asking = [.. strangers], Partners = [_bo.Identity.UserId, .. strangers[1..]], Unheard = [.. strangers], Friends = [_bo.Identity.UserId] };
            world.Players.Save(crowded);
        });
        cy.Dispose();
        Assert.True(_ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(cy) } }).Res);
        _ann.Ask(Rpcs.SendMsg, new() { Msg = new() { RoomId = $"Single:{Name(_ann)}_{Name(cy)}", Content = """{"content":"hello"}""" } });
        _server.Look(world =>
        {
            var circle = world.Players.Find(cy.Identity.UserId)!.Circle;
            // Ann has come in at the end while the length is unchanged, so somebody else had to
            // go. Bo was the oldest partner and is still first, because a friend is kept.
            Assert.All([circle.Asking, circle.Partners], list => Assert.Equal((Circles.Most, _ann.Identity.UserId), (list.Count, list[^1])));
            Assert.Equal(_bo.Identity.UserId, circle.Partners[0]);
        });
    }

    [Fact]
    public void Who_is_blocked_speaks_to_nobody_and_asks_in_vain()
    {
        string room = $"Single:{Name(_ann)}_{Name(_bo)}";
        _bo.Ask(Rpcs.AddBlackList, new() { BlackListIds = { Name(_ann) } });
        Assert.False(_ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_bo) } }).Res);
        _ann.Ask(Rpcs.SendMsg, new() { Msg = new() { RoomId = room, Content = """{"content":"hello"}""" } });
        // Ann gets her own message back as usual, so she is not shown that she is blocked; Bo
        // finds nothing in the room.
        Assert.Equal(Pushes.Msg.Name, _ann.Receive()!.Value.Header.Name);
        Assert.Empty(_bo.Ask(Rpcs.EnterChatRoom, new() { RoomId = room }).OldMsgs);

        _bo.Ask(Rpcs.DeleteBlackList, new() { BlackListIds = { Name(_ann) } });
        Assert.True(_ann.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(_bo) } }).Res);
    }

    /// <summary>
    /// The clients are closed before the server they are connected to.
    /// </summary>
    public void Dispose()
    {
        _ann.Dispose();
        _bo.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Friends are named by "1_" and the user id, in lists and in the names of rooms alike.
    /// </summary>
    private static string Name(TestClient player) => $"1_{player.Identity.UserId}";

    /// <summary>
    /// Friends arrive as JSON text whose values are all strings, numbers included.
    /// </summary>
    private static Dictionary<string, string> Read(string card) => JsonSerializer.Deserialize<Dictionary<string, string>>(card)!;

    private void Befriend() => Befriend(_ann, _bo);

    /// <summary>
    /// Reads one push on each side, the request and the agreement, so that the next Receive of a
    /// test sees what the test itself caused.
    /// </summary>
    private static void Befriend(TestClient one, TestClient other)
    {
        one.Ask(Rpcs.AddFriends, new() { FriendIds = { Name(other) } });
        other.Receive();
        other.Ask(Rpcs.AgreedFriendApplication, new() { Friends = { Name(one) } });
        one.Receive();
    }
}
