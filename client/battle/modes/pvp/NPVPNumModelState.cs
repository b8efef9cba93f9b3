namespace Client.Battle;

/// <summary>A fight between teams for its numbers only.</summary>
public sealed class NPVPNumModelState : NBattleFieldState;
