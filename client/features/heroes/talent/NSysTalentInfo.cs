namespace Client.Features;

/// <summary>A talent of the player.</summary>
[Keys("ID", "NAME")]
public sealed partial class NSysTalentInfo : NDataElement
{
    /// <summary>Its place in its tree.</summary>
    [Column] public int Seq { get; init; }

    /// <summary>The places of the talents it follows.</summary>
    [Column("PRE_SYS_TALENT_IDS", Split = ";")] public int[] PreTalentIndexes { get; init; } = [];

    /// <summary>The player level that opens it.</summary>
    [Column("USER_RANK")] public int TeamLevel { get; init; } = 1;

    /// <summary>The tree.</summary>
    [Column("SUB_TYPE")] public ETalentSubType Type { get; init; }

    /// <summary>Names its rows in the table of attributes.</summary>
    [Column("ATTRIBUTE_TYPE")] public string AttributeType { get; init; } = "";
    [Column("ETalentAddType")] public ETalentAddType TalentAddType { get; init; }

    public int SysTalentID => ID;
}
