namespace Client.Battle;

/// <summary>The families of game types: a type belongs to the one whose bit it has.</summary>
public enum EGameTypeCalc
{
    EGTC_PVE = 16,
    EGTC_PVP = 32,
}
