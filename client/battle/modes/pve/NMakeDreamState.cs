namespace Client.Battle;

/// <summary>A level that a designer fights for its record. Nobody hears of its end, and the field stays to be looked at.</summary>
public sealed class NMakeDreamState : NPVEState
{
    private const string VideoName = "DreamVideoInfos";

    /// <summary>Where the records go.</summary>
    public static string Folder
    {
        get => field ?? NManagerPlatform.DataFolder;
        set;
    }

    public override TSVector2 AsTold(TSVector2 direction) => Video.AsRead(direction);

    public override void Attack(TSVector2 vDir, bool bRun)
    {
        base.Attack(vDir, bRun);
        if (bRun)
            Video.RecordDir(vDir, Phase.ActiveActor is NActorHero { CanASkill: true });
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Video.SaveRecord2File(Path.Combine(Folder, VideoName + ".bytes"));
}
