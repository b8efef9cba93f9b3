namespace Client.Battle;

/// <summary>A level that is fought for its numbers only.</summary>
public sealed class NPVENumModelState : NPVEState;
