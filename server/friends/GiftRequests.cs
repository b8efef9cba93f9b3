/*
 * Lets friends send each other bought items and wish for them, all kept as Gift entries in the
 * receiver's Circle.Gifts. SendOrWish adds an entry to the friend's list, and closes the caller's
 * own wish if the request names one; Take closes a gift and then hands out its things. SendPack
 * adds a paid pack by the same way but without the limit. Ids count up from LastGift in each
 * circle, so an id means something only together with its owner. Closed entries stay until
 * MakeRoom clears them.
 */
namespace Server;

/// <summary>Things that friends buy for one another, and those that they wish for.</summary>
internal static class GiftRequests
{
    /// <summary>
    /// Numbers that the client sends and gets as the kind of a gift; those below are its status.
    /// Neither may be changed here alone.
    /// </summary>
    private const int Send = 1, Wish = 2;
    private const int Open = 1, Finished = 2;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GiftList, (call, request) =>
        {
            var circle = call.Player.Circle;
            // Listing also serves to change the setting, but only if the field was sent. A plain
            // listing leaves it as it is.
            if (request.HasIsForbidAskFor)
                circle.NoWishes = request.IsForbidAskFor;
            return new GiftListResponse { GiftMessage = { circle.Gifts.Select(gift => Message(call, gift)) }, IsForbidAskFor = circle.NoWishes };
        });
        table.Add(Rpcs.ReceiveGift, Take);
        table.Add(Rpcs.AskForOrSendGift, SendOrWish);
    }

    /// <summary>Hands a friend a pack that is paid for, however many gifts wait there.</summary>
    public static void SendPack(this Call call, Order order)
    {
        // The order must name a player who exists, as nothing here handles a missing one.
        var friend = call.World.Players.Find(order.Friend)!;
        MakeRoom(friend.Circle);
        // Item is 0 because the contents come from the order's product and gains. TakesGifts isn't
        // asked, so the list can grow beyond the limit by packs that are paid for.
        friend.Circle.Gifts.Add(new Gift(++friend.Circle.LastGift, call.Player.Id, 0, IsWish: false, call.Now, Done: false) { Product = order.Product, Pack = order.Gains });
        call.World.Players.Save(friend);
        call.Tell(Pushes.NewGiftFromFriendPush, new NewGiftFromFriendPush(), friend.Id);
    }

    private static AskForOrSendGiftResponse SendOrWish(Call call, AskForOrSendGiftRequest request)
    {
        var friend = call.World.Players.Find(request.ToUserId);
        if (friend == null || !call.Player.Circle.Friends.Contains(friend.Id))
            throw new RefusedException(ErrorCode.FRIEND_NOT_EXIST);

        var item = call.Rules.Items[request.PackageId];
        int price = item.Number("RMB_VALUE");
        if (item.ItemKind() != ItemType.Consumable || !item.IsForSale() || request.AskForOrSend is not (Send or Wish))
            throw new RefusedException(ErrorCode.GIFT_NOT_EXIST);

        var theirs = friend.Circle;
        bool isWish = request.AskForOrSend == Wish;
        // A player can have one open wish with each friend. Once it is done or cleared away, he
        // may wish again.
        if (isWish && (theirs.NoWishes || theirs.Gifts.Exists(gift => gift is { IsWish: true, Done: false } && gift.From == call.Player.Id)))
            return new AskForOrSendGiftResponse { Result = false };

        if (!theirs.TakesGifts())
            return new AskForOrSendGiftResponse { Result = false };

        // TakesGifts has made sure that fewer than 50 are open, so a list of 50 or more holds
        // closed ones. With 50 entries, 10 of them done, 40 stay and the new one is the 41st.
        MakeRoom(theirs);
        // Paid before the gift is added, so that an exception here leaves none behind. A wish
        // costs nothing.
        if (!isWish)
            call.Player.PayDiamonds(price);
        // Looks for the id among the caller's own wishes. The result is ignored, since a request
        // that answers no wish simply finds none.
        Finish(call.Player.Circle, request.GiftId, isWish: true);
        theirs.Gifts.Add(new Gift(++theirs.LastGift, call.Player.Id, item.Id, isWish, call.Now, Done: false));
        // The friend isn't the asking player, so his change is saved here explicitly.
        call.World.Players.Save(friend);
        if (isWish)
            call.Tell(Pushes.NewFriendPush, new NewFriendPush { IsHaveAskForGift = true }, friend.Id);
        else
            call.Tell(Pushes.NewGiftFromFriendPush, new NewGiftFromFriendPush(), friend.Id);
        return new AskForOrSendGiftResponse { Result = true, GiftId = theirs.LastGift };
    }

    private static ReceiveGiftResponse Take(Call call, ReceiveGiftRequest request)
    {
        // A wish can't be taken. A gift already taken is still found here, and refused below with
        // an error of its own, until MakeRoom has cleared it.
        var gift = call.Player.Circle.Gifts.Find(gift => gift.Id == request.GiftId && !gift.IsWish) ?? throw new RefusedException(ErrorCode.GIFT_NOT_EXIST);
        // Closed before anything is given, so a second request for the same gift ends here.
        if (!Finish(call.Player.Circle, gift.Id, isWish: false))
            throw new RefusedException(ErrorCode.GIFT_HAS_RECEIVE);

        call.Give(gift.Things());
        return new ReceiveGiftResponse { Result = true, CommonItem = { gift.Things().Select(Awards.AsItem) }, Res = call.Gains() };
    }

    /// <summary>There is an end to how many can wait.</summary>
    public static bool TakesGifts(this Circle circle) => circle.Gifts.Count(static gift => !gift.Done) < Circles.Most;

    /// <summary>Forgets gifts that are done with as soon as there are many.</summary>
    private static void MakeRoom(Circle circle)
    {
        // Below the limit closed gifts stay and can still be listed. Open ones are never removed,
        // so there may be no room gained.
        if (circle.Gifts.Count >= Circles.Most)
            circle.Gifts.RemoveAll(static gift => gift.Done);
    }

    private static bool Finish(Circle circle, int id, bool isWish)
    {
        // Id, kind and open state must all fit, so closing the same entry twice gives false the
        // second time.
        int place = circle.Gifts.FindIndex(gift => gift.Id == id && gift.IsWish == isWish && !gift.Done);
        if (place < 0)
            return false;

        // Puts a changed copy in its place. A Gift that a caller has already fetched, as in Take,
        // still says that it isn't done.
        circle.Gifts[place] = circle.Gifts[place] with { Done = true };
        return true;
    }

    private static GiftMessage Message(Call call, Gift gift)
    {
        // The sender may not be found any more; the gift is then shown with empty names and level
        // 1.
        var friend = call.World.Players.Find(gift.From);
        return new GiftMessage
        {
            GiftId = gift.Id,
            FromUserId = gift.From,
            NickName = friend?.Name ?? "",
            Icon = friend?.Icon ?? "",
            Iconkuang = friend?.Frame ?? "",
            Level = friend?.Level ?? 1,
            Type = gift.IsWish ? Wish : Send,
            GiftStatus = gift.Done ? Finished : Open,
            Date = gift.Time,
            PackageId = gift.Item,
            ProductId = gift.Product ?? "",
            CommonItem = { gift.Things().Select(Awards.AsItem) },
        };
    }
}
