/*
 * Hands out the gifts of the lasting events, each of which is one row of the rules; rows with the
 * same TYPE form a kind. Shown chooses the rows a player sees, Progress is compared with Goal, and
 * the player's EventGifts remember what was taken. Progress isn't stored here but read from the
 * player's state each time.
 */
using static Protocol.ActivityErrorCode;
using static Protocol.PlayerEventType;

namespace Server;

/// <summary>The events that wait for each player, whenever he comes: gifts for first days, first purchases and the like.</summary>
internal static class LastingEventRequests
{
    /// <summary>The gift of a kind that asks for all others of it.</summary>
    private const int LastGift = 3;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetPlayerEvent, (call, _) => new GetPlayerEventResponse { PlayerEvent = { Shown(call).Select(row => State(call, row)) } });
        table.Add(Rpcs.GetPlayerEventReward, Reward);
    }

    public static bool IsOn(Call call, PlayerEventType kind) => Shown(call).Any(row => KindOf(row) == kind);

    private static GetPlayerEventRewardResponse Reward(Call call, GetPlayerEventRewardRequest request)
    {
        // A taken gift ends here too once its whole kind is gone; while others of the kind are
        // left, it gets the answer for completed ones below.
        if (Shown(call).FirstOrDefault(row => row.Id == request.Id) is not { } row)
            return new() { Result = NOT_HAVE_THIS_ACTIVITY };
        // Passes have no progress here and always count as 0, so a target of 0 would otherwise let
        // them through.
        if (KindOf(row) == Passes || Progress(call, row) < Goal(row))
            return new() { Result = NOT_COMPLETE_THIS_ACTIVITY };
        // Add both checks and marks the gift.
        if (!call.Player.EventGifts.Add(row.Id))
            return new() { Result = HAVE_COMPLETE_THIS_ACTIVITY, PlayerEvent = State(call, row) };

        call.Give(Awards.Of(row.Numbers("REWARD")));
        // State is built after the gift was marked, so IsVisible is already false if this was the
        // last of its kind.
        return new()
        {
            Result = NONE_ACITIVTY_ERROR,
            PlayerEvent = State(call, row),
            PlayerInfo = call.Profile(),
            StuffInfo = { call.Changed() },
            OwnedCardInfo = { call.NewCards() },
            ShowNewCard = { call.Player.NewHeroes },
        };
    }

    /// <summary>An event goes when all of its gifts were taken.</summary>
    private static IEnumerable<Row> Shown(Call call) =>
        from row in call.Rules.LastingEvents
        where call.Player.Level >= row.Number("RANK_LIMIT")
        group row by KindOf(row) into rows
        where rows.Any(row => !IsTaken(call, row))
        from row in rows
        select row;

    /// <summary>
    /// Despite its name, Target carries the progress, except for VipLevel, where it is the goal.
    /// </summary>
    private static PlayerEvent State(Call call, Row row) => new()
    {
        Id = row.Id,
        EventId = row.Id,
        Type = row.Number("TYPE"),
        SubType = row.Number("SUB_TYPE"),
        Target = KindOf(row) == VipLevel ? Goal(row) : Progress(call, row),
        IsAccept = IsTaken(call, row),
        IsVisible = Shown(call).Any(shown => shown.Id == row.Id),
        SortedLine = row.Number("SORT_LINE"),
    };

    private static bool IsTaken(Call call, Row row) => call.Player.EventGifts.Contains(row.Id);

    private static PlayerEventType KindOf(Row row) => (PlayerEventType)row.Number("TYPE");

    /// <summary>
    /// For OwnHero the TARGET is the kind of hero to own, not an amount, so progress is 0 or 1 and
    /// the goal is 1.
    /// </summary>
    private static int Goal(Row row) => KindOf(row) == OwnHero ? 1 : row.Number("TARGET");

    /// <summary>
    /// The guarded Heroes case must stay before the plain one. It counts the other gifts of the
    /// kind that were taken, so a TARGET of 4 asks for four of them.
    /// </summary>
    private static int Progress(Call call, Row row) => KindOf(row) switch
    {
        FirstDays => call.Player.DaysHere,
        FirstPurchase or Diamonds or MoreDiamonds => call.Player.Store.Diamonds,
        OwnHero => call.Player.Heroes.Exists(hero => hero.Kind == row.Number("TARGET")) ? 1 : 0,
        VipLevel => call.VipLevel(),
        Heroes when row.Number("SUB_TYPE") == LastGift => call.Rules.LastingEvents.Count(other => KindOf(other) == Heroes && other != row && IsTaken(call, other)),
        Heroes => call.Player.Heroes.Count,
        _ => 0,
    };
}
