namespace Server;

/// <summary>The wheels of content/server.json, which says what each of their numbers means.</summary>
internal sealed record Wheels(Wheel Gold, Wheel Diamond, Wheel Weapon, Wheel Treasure, VipWheel Vip);

/// <param name="Prizes">Each an item, its count and its weight.</param>
/// <param name="Promised">Heroes who come first, as long as the player lacks them.</param>
/// <param name="Heroes">Their weights.</param>
/// <param name="Sure">What every tenth turn brings: an item and its count.</param>
internal sealed record Wheel(
    int Single, int Ten, int FreeEachDay, int Ticket, int[][] Prizes,
    int[]? Promised = null, Dictionary<int, int>? Heroes = null, int StonesForKnownHero = 0, int[]? Sure = null);

/// <param name="Odds">Of the day's hero, of some of their stones, and of each of the day's items, before the other prizes'.</param>
internal sealed record VipWheel(int Single, int Ten, int[] Odds, int Stones, int Items, int[][] Prizes);
