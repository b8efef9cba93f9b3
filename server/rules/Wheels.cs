namespace Server;

/// <summary>The wheels of content/server.json, which says what each of their numbers means.</summary>
internal sealed record Wheels(Wheel Gold, Wheel Diamond, Wheel Weapon, Wheel Treasure, VipWheel Vip);

/// <param name="Promised">Heroes who come first, as long as the player lacks them.</param>
/// <param name="Heroes">Their weights.</param>
/// <param name="Sure">What some turns always bring, if any of them do.</param>
/// <param name="FreePause">The seconds between two free turns of the brass globe. Of the others nobody has several a day.</param>
internal sealed record Wheel(
    int Single, int Ten, int FreeEachDay, int Ticket, Prize[] Prizes,
    int[]? Promised = null, Dictionary<int, int>? Heroes = null, int StonesForKnownHero = 0, SurePrize? Sure = null, int FreePause = 0);

internal sealed record VipWheel(int Single, int Ten, VipOdds Odds, int Stones, int Items, Prize[] Prizes);

/// <summary>The weights of the day's hero, of some of their stones, and of each of the day's items, before the other prizes'.</summary>
internal sealed record VipOdds(int Hero, int Stones, int Item);

/// <param name="Item">Or a hero, where one is drawn.</param>
internal sealed record Prize(int Item, int Count, int Weight);

internal sealed record SurePrize(int Item, int Count);
