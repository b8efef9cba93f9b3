namespace Server;

/// <summary>People of other servers, whom this one plays. Each has a place among the strong, like the people of the town.</summary>
internal static class Foreigners
{
    private const int PlacesEach = 1000;

    /// <summary>Their talents go on where those of players end, so that the strongest players find their match for months.</summary>
    public const int MostPoints = 100;

    /// <summary>Their numbers lie below zero, so they are nobody here.</summary>
    public static long At(Call call, int place) => -(PlacesEach * call.Economy.Abroad.Servers[place % call.Economy.Abroad.Servers.Length] + place);

    public static int ServerOf(long id) => (int)(-id / PlacesEach);

    public static int PlaceOf(long id) => (int)(-id % PlacesEach);

    /// <summary>The place of the strongest whose team has no more than this power.</summary>
    public static int PlaceFor(Call call, double power)
    {
        int strongest = 1, weakest = call.Economy.Arena.Places - 1;
        while (strongest < weakest)
        {
            int middle = (strongest + weakest) / 2;
            if (call.PowerOf(call.Meet(At(call, middle))) > power)
                strongest = middle + 1;
            else
                weakest = middle;
        }

        return strongest;
    }

    public static CompetitorActor[] Team(Call call, Player player) =>
        [.. TeamRequests.Fighters(player, PlayerTeamIndex.PlayerTeam_Pvp_Defend).Select(hero => Arena.Outline(call.Card(player, hero)))];
}
