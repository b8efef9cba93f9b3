namespace Server;

/// <summary>The wishing box: one wish a day, and the more players wish it along, the more lies in the box. That brings them hearts.</summary>
internal static class WishBoxRequests
{
    private const int LongestWords = 60;

    /// <summary>How many wishes of others bring something each day, and how many hearts.</summary>
    private const int PaidBlessings = 5, HeartsForBlessing = 2;

    /// <summary>Whoever walks by the box wishes along now and then, but not for ever.</summary>
    private const int PassersBy = 2, SecondsBetween = 1200;

    private const int Share = 1;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.WishInfo, (call, request) => new()
        {
            WishInfos = { request.UserId.Distinct().Take(Circles.Most).Select(call.World.Players.Find).OfType<Player>().Select(player => State(call, player)) },
        });
        table.Add(Rpcs.WishGuildInfo, (call, _) => new() { WishGuildInfo = { call.Player.Guild == 0 ? [] : OfGuild(call) } });
        table.Add(Rpcs.Wish, Wish);
        table.Add(Rpcs.SaveWishContent, (call, request) =>
        {
            Waiting(call).Words = request.WishContent.Within(LongestWords);
            return new() { Result = true };
        });
        table.Add(Rpcs.WishBless, Bless);
        table.Add(Rpcs.OpenWishBox, Open);
    }

    /// <summary>
    /// A granted wish makes room for another one on the next day, by the clock: a player's own day goes on when that is put back over midnight.
    /// If it was ahead by more, nobody waits until it has caught up. Neither does anybody for a box that isn't there any more.
    /// </summary>
    private static bool IsOver(Call call, BoxWish wish) =>
        wish.IsGranted && call.DayOf(wish.Made) - call.DayOf(call.Now) is < 0 or > 1 || !Box(call, wish.Kind).Any();

    private static WishInfo State(Call call, Player player)
    {
        var wish = player.Wish;
        return wish is null || IsOver(call, wish) ? new() { UserId = player.Id } : new()
        {
            UserId = player.Id,
            WishType = wish.Kind,
            WishContent = wish.Words,
            WishNum = Blessings(call, wish),
            OpenBoxTimes = wish.IsGranted ? 1 : 0,
            IsShareDay = player.Today.WishTold,
            AreadyWish = string.Join(',', wish.Blessers),
        };
    }

    private static IEnumerable<WishGuildInfo> OfGuild(Call call) =>
        from member in call.Guilds.Mine.Members
        where member.Id != call.Player.Id
        let wish = member.Villager != null ? OfVillager(call, member.Id) : call.World.Players.Find(member.Id) is { Wish.IsGranted: false } player ? State(call, player) : null
        where wish != null
        let face = call.FaceOf(member)
        select new WishGuildInfo
        {
            UserInfo = new() { UserId = member.Id, NickName = face.Name, UserRank = face.Level, Icon = face.Icon, IconBorder = face.Frame },
            WishInfo = wish,
        };

    /// <summary>Members whom the server plays wish for something else each day.</summary>
    private static WishInfo OfVillager(Call call, long id)
    {
        int[] kinds = [.. call.Rules.Wishes.Select(static row => row.Number("TYPE")).Distinct()];
        bool blessed = call.Player.Today.WishesBlessed.Contains(id);
        return new()
        {
            UserId = id,
            WishType = kinds[(int)((Math.Abs(id) + call.Today) % kinds.Length)],
            WishNum = (int)(Math.Abs(id) % PassersBy) + (blessed ? 1 : 0),
            AreadyWish = blessed ? $"{call.Player.Id}" : "",
        };
    }

    private static WishResponse Wish(Call call, WishRequest request)
    {
        if (request.WishOrShare == Share)
        {
            call.Player.Today.WishTold = true;
            return new() { WishType = Waiting(call).Kind };
        }

        call.Need(EFunctionType.WishingBox);
        bool free = call.Player.Wish is not { } before || IsOver(call, before);
        if (!free || !Box(call, request.WishType).Any())
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"a wish for {request.WishType}");

        call.Player.Wish = new() { Kind = request.WishType, Words = request.WishContent.Within(LongestWords), Made = call.Now };
        return new() { WishType = request.WishType };
    }

    private static WishBlessResponse Bless(Call call, WishBlessRequest request)
    {
        var response = new WishBlessResponse();
        var blessed = call.Player.Today.WishesBlessed;
        foreach (long id in request.UserId.Distinct().Take(Circles.Most))
        {
            if (id == call.Player.Id || blessed.Contains(id) || WishAlong(call, id) is not { } wishes)
                continue;

            blessed.Add(id);
            response.WishNum.Add(new WishNum { PlayerId = id, WishNum_ = wishes });
            if (blessed.Count <= PaidBlessings)
            {
                var hearts = new Award(CommonAwardType.POWER, 0, HeartsForBlessing);
                call.Give([hearts]);
                response.Rewards.Add(hearts.AsReward());
            }
        }

        response.SyncHeart = call.Hearts();
        return response;
    }

    /// <returns>How many wish it now, or null if there is nothing to wish along.</returns>
    private static int? WishAlong(Call call, long id)
    {
        if (call.Player.Guild != 0 && call.Guilds.Mine.Member(id)?.Villager != null)
            return OfVillager(call, id).WishNum + 1;
        if (call.World.Players.Find(id) is not { Wish: { IsGranted: false } wish } player || !wish.Blessers.Add(call.Player.Id))
            return null;

        call.World.Players.Save(player);
        return Blessings(call, wish);
    }

    private static OpenWishBoxResponse Open(Call call, OpenWishBoxRequest request)
    {
        var wish = Waiting(call);
        var box = Box(call, wish.Kind).ToArray();
        Award[] gains = [.. Awards.Of(box[Math.Min(Blessings(call, wish), box.Length - 1)].Numbers("AWARD"))];
        wish.IsGranted = true;
        call.Give(gains);
        return new() { BoxItems = { gains.Select(Awards.AsReward) }, CommonRewardRes = call.Gains() };
    }

    private static BoxWish Waiting(Call call) =>
        call.Player.Wish is { IsGranted: false } wish ? wish : throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "no wish waits");

    /// <summary>What the box holds with nobody's help, with that of one, and so on.</summary>
    private static IEnumerable<Row> Box(Call call, int kind) => call.Rules.Wishes.Where(row => row.Number("TYPE") == kind);

    private static int Blessings(Call call, BoxWish wish) => wish.Blessers.Count + (int)Math.Clamp((call.Now - wish.Made) / SecondsBetween, 0, PassersBy);
}
