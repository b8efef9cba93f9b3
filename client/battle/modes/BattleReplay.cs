namespace Client.Battle;

/// <summary>A recorded battle, and the players whose it was.</summary>
public sealed record BattleReplay(string Data, bool AttackerWins = false, ReplayPlayer? Attacker = null, ReplayPlayer? Defender = null);

public sealed record ReplayPlayer(string Name, string Frame, string Icon, int Level);
