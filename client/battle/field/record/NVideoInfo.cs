namespace Client.Battle;

/// <summary>One line of a battle's record: a launch, the state of the field, or the formations. Its name tells which.</summary>
public sealed partial class NVideoInfo : NDataElement
{
    [Column] public TSVector2 Dir { get; init; }
    [Column] public bool ASkill { get; init; }
    [Column] public string SyncActorData { get; init; } = "";
    [Column] public string SyncCommonData { get; init; } = "";
    [Column] public string SyncRandom { get; init; } = "";

    /// <summary>Numbers with a comma behind each.</summary>
    [Column] public string PlayerStance { get; init; } = "";
    [Column] public string EnemyStance { get; init; } = "";
}

public sealed class NVideoInfoList : NData<NVideoInfo>
{
    public NVideoInfoList() => SaveID = false;
}
