namespace Server;

internal sealed record Wheels(Wheel Gold, Wheel Diamond, Wheel Weapon, Wheel Treasure, VipWheel Vip);

internal sealed record Wheel(
    int Single, int Ten, int FreeEachDay, int Ticket, int[][] Prizes,
    int[]? Promised = null, Dictionary<int, int>? Heroes = null, int StonesForKnownHero = 0, int[]? Sure = null);

/// <param name="Odds">Of the day's hero, of some of their stones, and of each of the day's items, before the other prizes'.</param>
internal sealed record VipWheel(int Single, int Ten, int[] Odds, int Stones, int Items, int[][] Prizes);
