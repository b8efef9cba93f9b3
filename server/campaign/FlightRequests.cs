namespace Server;

/// <summary>The game of tapping that levels lead to every now and then.</summary>
internal static class FlightRequests
{
    /// <summary>A flight that began at the last moment still takes its time.</summary>
    private const int Grace = 300;

    public static void Add(RequestTable table) => table.Add(Rpcs.SmallGameRewardRequest, Reward);

    /// <summary>Counts levels of the campaign, and gives the flight that they have led to.</summary>
    public static Flight? LeadToFlight(this Call call, int levels)
    {
        var (player, rules) = (call.Player, call.Economy.Flights);
        if (player.Level < rules.FromLevel || call.OpenFlight() != null)
            return null;

        player.LevelsSinceFlight += levels;
        if (player.LevelsSinceFlight < rules.Levels)
            return null;

        player.LevelsSinceFlight = 0;
        return player.Flight = new(call.World.Dice.Next(1, int.MaxValue), call.Now + rules.Seconds, rules.Gold + rules.GoldPerLevel * player.Level, rules.Diamonds);
    }

    /// <summary>The one that the player hasn't taken yet.</summary>
    public static Flight? OpenFlight(this Call call) => call.Player.Flight is { } flight && flight.End > call.Now ? flight : null;

    private static SmallGameRewardResponse Reward(Call call, SmallGameRewardRequest request)
    {
        if (call.Player.Flight is not { } flight || flight.Value != request.RandomValue || call.Now > flight.End + Grace)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "there is no such flight");

        call.Player.Flight = null;
        call.Player.Gold += Collected(CommonAwardType.GOLD, flight.Gold);
        call.Player.Diamonds += Collected(CommonAwardType.RMB, flight.Diamonds);
        return new() { PlayerInfo = call.Profile() };

        int Collected(CommonAwardType money, int most) =>
            Math.Clamp(request.Items.FirstOrDefault(item => item.AwardType == money)?.StuffItemCount ?? 0, 0, most);
    }
}
