namespace Client.Ui;

/// <summary>Why a hero in the team picker is grey.</summary>
[Flags]
public enum EIconGrayState
{
    EIGS_DEAD = 1,
    EIGS_FREEZE = 2,
    EIGS_FORBIDDEN = 4,
}
