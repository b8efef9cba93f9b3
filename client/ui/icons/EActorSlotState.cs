namespace Client.Ui;

/// <summary>What the team picker knows of a hero or of a place in the team.</summary>
[Flags]
public enum EActorSlotState
{
    DEAD = 1,
    FREEZE = 2,
    FORBIDDEN = 4,
    SELECTED = 256,
}
