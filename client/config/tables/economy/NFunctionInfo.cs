namespace Client.Config;

/// <summary>When a feature of the lobby opens.</summary>
[Keys("ID", "")]
public sealed partial class NFunctionInfo : NDataElement
{
    /// <summary>An <see cref="EFunctionType"/>, or a number without a name.</summary>
    [Column("FUNCTION_ID")] public int FunctionId { get; init; }

    /// <summary>The player level at which it opens.</summary>
    [Column("RANK_LIMIT")] public int RankLimit { get; init; }

    /// <summary>The campaign level that must be won first, 0 for none.</summary>
    [Column("LEVEL_LIMIT")] public int LevelLimit { get; init; }

    /// <summary>The player level from which it is shown.</summary>
    [Column("LEVEL_VISIBLE")] public int LevelVisible { get; init; }

    [Column("IS_SHOWTIP")] private int ShowTip { get; init; } = 1;

    /// <summary>The notice of a new level names it.</summary>
    public bool IsShowTip => ShowTip == 1;

    public string FunctionName => NManagerLanguage.TextByKeyAndValue($"function_name_{FunctionId}");
}
