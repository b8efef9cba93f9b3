namespace Client.Battle;

/// <summary>The element that decides the damage between guardian beasts and units.</summary>
public enum EAttributeType
{
    EAT_Wu,
    EAT_Tian,
    EAT_Di,
    EAT_Mo,
}
