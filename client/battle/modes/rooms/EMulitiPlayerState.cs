namespace Client.Battle;

/// <summary>What the marks over a player's heroes tell the others.</summary>
public enum EMulitiPlayerState
{
    E_Waiting,
    E_Idle,
    E_Countdown,
    E_Null,
}
