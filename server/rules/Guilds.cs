namespace Server;

internal sealed record Guilds(FoundedGuild[] Founded, double Diligence, int Offering, int SmallGuild, Dictionary<SystemLanguage, Sayings> Talk, Errands Errands);

internal sealed record FoundedGuild(Dictionary<SystemLanguage, string> Name, string Icon, string Frame, Dictionary<SystemLanguage, string> Note,
    GuildApplyType Entry, int FromLevel, int Level, int BuffLine, int Members);

/// <summary>What members whom the server plays say to newcomers, whose name is {0}, when they are spoken to, and beside a red packet.</summary>
/// <param name="ToArms">What is heard of whoever calls the guild to war, with the seconds until it begins.</param>
/// <param name="Help">The same of whoever asks for help at a fort, with its name.</param>
/// <param name="Elder">The same of the leader who makes somebody an elder, whose name is {0}.</param>
/// <param name="Leader">The same of the leader who makes way for {0}.</param>
internal sealed record Sayings(string[] Welcome, string[] Answers, string[] Packet, string ToArms, string Help, string Elder, string Leader);

/// <param name="Rings">How many there are a day.</param>
/// <param name="Renewals">Those that are free each day.</param>
/// <param name="Activity">What an errand, and a whole ring, counts in the guild.</param>
/// <param name="Experience">What the guild gets for a ring.</param>
internal sealed record Errands(int AtOnce, int Rings, int Renewals, int RenewalPrice, int Activity, int Experience, Award[] RingAwards, ErrandKind[] Kinds);

internal sealed record ErrandKind(ActivityType Type, int Times, int FromLevel, Award Award);
