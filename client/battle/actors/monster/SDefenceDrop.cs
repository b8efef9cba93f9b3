namespace Client.Battle;

/// <summary>What one monster leaves: items and how many.</summary>
public sealed record SDefenceDrop(int ID, Dictionary<int, int> DropDict);
