namespace Client.Config;

/// <summary>
/// How the computer aims a hero: named selectors with their numbers and a turn of the direction they find.
/// 0 to 3 serve battles against monsters, 10 and 11 those against other players.
/// </summary>
public sealed partial class NAIInfo : NDataElement
{
    /// <summary>Asked first when the active skill is ready; if it says no, the skill is used.</summary>
    [Column] public string Selector0 { get; init; } = "";
    [Column("Param0")] public FP[] Params0 { get; init; } = [];

    [Column] public string Selector1 { get; init; } = "";
    [Column("Param1")] public FP[] Params1 { get; init; } = [];
    [Column] public string Selector2 { get; init; } = "";
    [Column("Param2")] public FP[] Params2 { get; init; } = [];

    /// <summary>Asked before the aim, when nothing is urgent.</summary>
    [Column] public string Selector3 { get; init; } = "";
    [Column("Param3")] public FP[] Params3 { get; init; } = [];

    [Column] public string Selector10 { get; init; } = "";
    [Column("Param10")] public FP[] Params10 { get; init; } = [];

    /// <summary>Asked before <see cref="Selector10"/> when the active skill is ready.</summary>
    [Column] public string Selector11 { get; init; } = "";
    [Column("Param11")] public FP[] Params11 { get; init; } = [];

    [Column] public FP RotAngle1 { get; init; }
    [Column] public FP RotAngle2 { get; init; }
    [Column] public FP RotAngle3 { get; init; }
    [Column] public FP RotAngle10 { get; init; }
    [Column] public FP RotAngle11 { get; init; }
}

public sealed class NAIInfoList : NData<NAIInfo>;
