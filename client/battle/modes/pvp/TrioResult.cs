using Protocol;

namespace Client.Battle;

/// <summary>What came of a battle of three teams against three.</summary>
public sealed record TrioResult(ReplayPlayer? Attacker, ReplayPlayer? Defender, IReadOnlyList<TrioRound> Rounds);

/// <param name="AttackerWins">Null if it was decided without this fight.</param>
public sealed record TrioRound(TrioSide Attackers, TrioSide Defenders, bool? AttackerWins);

/// <summary>Who stood on one side of a fight.</summary>
public sealed record TrioSide(IReadOnlyList<OwnedCardInfo> Heroes, OwnedShenShouInfo? Beast);
