namespace Client.Battle;

/// <summary>The kind of a floating number.</summary>
public enum ENumType
{
    ENT_Normal,
    ENT_Crit,
    ENT_Weakness,
    ENT_AttributeAdd,
}
