namespace Server;

/// <param name="Offers">Each is there once for every player.</param>
/// <param name="Heroes">One after the other, for some days each.</param>
/// <param name="HeroOffers">What is sold with each of them.</param>
/// <param name="Lent">Comes with a hero who was lent to the player.</param>
/// <param name="ForGear">Is offered to players who lack a thing to wear.</param>
internal sealed record PackRules(PackOffer[] Offers, int[] Heroes, int Days, HeroOffer[] HeroOffers, PackOffer Lent, GearOffer ForGear, MonthOffer[] Monthly);

/// <summary>What it holds is in the table of products.</summary>
/// <param name="Hours">How long the player can have it.</param>
/// <param name="Rest">The hours until it can be offered again.</param>
internal sealed record GearOffer(string Product, int FromLevel, int Hours, int Rest);

/// <param name="Worth">In percent of the price.</param>
internal sealed record PackOffer(string Product, int FromLevel, int Hours, int Worth, string Text, string Icon, Award[] Gains);

/// <param name="Times">How often each player can buy it while the hero is there.</param>
/// <param name="Stones">Of the hero.</param>
internal sealed record HeroOffer(string Product, int Times, int Worth, string Text, int Stones, Award[] Gains);

/// <summary>What it pays each day is in the table of products.</summary>
/// <param name="Line">Its place in the row of events.</param>
internal sealed record MonthOffer(string Product, MonthPacketType Type, int FromLevel, int Line, string Text, string Icon);
