namespace Client.Battle;

/// <summary>A battle that was started from a room.</summary>
public abstract class NRoomModeState : NMultiPlayerState;
