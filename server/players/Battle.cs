namespace Server;

/// <summary>A level that was entered, with what its monsters hold.</summary>
internal sealed record Battle(int Level, int Hearts, Dictionary<int, int> Loot);
