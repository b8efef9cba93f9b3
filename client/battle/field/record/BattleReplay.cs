namespace Client.Battle;

/// <summary>A recorded battle, and the players whose it was.</summary>
/// <param name="Fight">Which fight of three teams it is, from 0.</param>
public sealed record BattleReplay(string Data, bool AttackerWins = false, ReplayPlayer? Attacker = null, ReplayPlayer? Defender = null, int Fight = 0);

public sealed record ReplayPlayer(string Name, string Frame, string Icon, int Level);
