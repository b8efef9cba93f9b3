namespace Server;

/// <param name="Length">In marches of a moment, which differ from player to player.</param>
internal sealed record WarRoad(int From, int To, int Length);
