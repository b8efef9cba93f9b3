namespace Client.Battle;

/// <summary>How often the player may still play the levels of the day.</summary>
public sealed class NDataBecomePackage : NDataPackage
{
    public void InitData(IEnumerable<BecomeDailyCount> counts) => SetData(counts.ToList());
}
