namespace Client.Battle;

/// <summary>Stays where it is.</summary>
public sealed class NMoveStatic : NMove;
