namespace Client.Game;

/// <summary>What a practice level makes stronger, or gives.</summary>
public enum MultiplyingPowerType
{
    MPT_NONE,
    MPT_Physic,
    MPT_Magic,
    MPT_Gold,
    MPT_Exp,
    MPT_PVE,
}
