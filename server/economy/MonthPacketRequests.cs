/*
 * Keeps two day numbers for each monthly pack: End, the first day it no longer covers, and Paid,
 * the last day it paid for. BeginMonth moves End on, and GiveToday pays for the present day and
 * sets Paid. LeftOfMonthPackets reckons what was missed and has to run while Player.Today still
 * holds the player's last day, since it finds nothing afterwards. If that day is 105 and paid, and
 * today is 110 with End 130, it counts 110 - 106 = 4 days, 106 to 109.
 */
namespace Server;

/// <summary>Packs that are bought for a month and pay something on each of its days. The events tell of them.</summary>
internal static class MonthPacketRequests
{
    private const int Days = 30;

    public static void Add(RequestTable table) => table.Add(Rpcs.GetMonthPacket, GiveToday);

    public static IEnumerable<SyncMonthPacketResponse> MonthPackets(this Call call) => call.Economy.Packs.Monthly
        .Where(offer => call.Player.Level >= offer.FromLevel).Select(offer =>
        {
            // A pack that was never bought is shown from an empty record, which isn't stored.
            var packet = call.Player.Store.MonthPackets.GetValueOrDefault(offer.Product) ?? new();
            return new SyncMonthPacketResponse
            {
                Type = offer.Type,
                ProductId = offer.Product,
                RemainDays = (int)Math.Max(0, packet.End - call.Today),
                DayLimit = Days,
                IsGainToday = packet.Paid == call.Today,
                Caption = offer.Text + "_tab",
                Title = offer.Text,
                Content = offer.Text + "_words",
                CaptionResource = offer.Icon,
                EachDayReward = { Gains(call, offer).Select(Awards.AsReward) },
                SortedLine = offer.Line,
            };
        });

    /// <summary>Another month follows the one that still runs.</summary>
    public static void BeginMonth(this Call call, string product)
    {
        // Other products pass without effect.
        if (!Array.Exists(call.Economy.Packs.Monthly, offer => offer.Product == product))
            return;

        var packets = call.Player.Store.MonthPackets;
        var packet = packets.TryGetValue(product, out var known) ? known : packets[product] = new();
        // Bought on day 100 with nothing running, End is 130 and days 100 to 129 are covered.
        // Bought again on day 110, it is 160, so no day is lost; a month that ran out earlier
        // counts from today.
        packet.End = Math.Max(packet.End, call.Today) + Days;
    }

    /// <summary>What the player's last day has still to give, and the days since then on which nobody came.</summary>
    public static IEnumerable<Award> LeftOfMonthPackets(this Call call) =>
        from offer in call.Economy.Packs.Monthly
        let packet = call.Player.Store.MonthPackets.GetValueOrDefault(offer.Product) ?? new()
        let days = Math.Min(packet.End, call.Today) - Math.Max(packet.Paid + 1, call.Player.Today.Day)
        where days > 0
        from gain in Gains(call, offer)
        select gain with { Count = gain.Count * (int)days };

    private static GetMonthPacketResponse GiveToday(Call call, GetMonthPacketRequest request)
    {
        var offer = Array.Find(call.Economy.Packs.Monthly, offer => offer.Type == request.Type);
        if (offer == null || !IsDue(call, offer))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.Type} has nothing to give");

        // IsDue has found the packet, so the index can't miss. The mark makes it refuse a second
        // request on the same day.
        call.Player.Store.MonthPackets[offer.Product].Paid = call.Today;
        call.Give(Gains(call, offer));
        return new() { CommonRes = call.Gains(), ShowRewards = Gains(call, offer).Shown(), SyncHeart = call.Hearts() };
    }

    /// <summary>
    /// End itself is not covered: with End 130, day 129 is due and day 130 isn't.
    /// </summary>
    private static bool IsDue(Call call, MonthOffer offer) =>
        call.Player.Store.MonthPackets.TryGetValue(offer.Product, out var packet) && packet.End > call.Player.Today.Day && packet.Paid != call.Player.Today.Day;

    /// <summary>
    /// What is shown, given and made up for later comes from this one place, so they agree.
    /// </summary>
    private static IEnumerable<Award> Gains(Call call, MonthOffer offer) =>
        Awards.Of(call.Rules.Product(offer.Product).Numbers("GAIN_REWARDS"));
}
