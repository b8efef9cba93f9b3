namespace Client.Battle;

/// <summary>A repeated level without an opening.</summary>
public sealed class NPVEVideoTestState : NPVEVideoState;
