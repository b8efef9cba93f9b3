namespace Client.Battle;

/// <summary>The levels that are open for a time, and how often the player may still play them.</summary>
public sealed class NDataBecomePackage : NDataPackage
{
    /// <summary>Those of today.</summary>
    private readonly List<Become> m_becomeList = [];

    public void InitData(IEnumerable<BecomeDailyCount> counts) => SetData(counts.ToList());

    public List<Become> GetListBecomeBySubType(BecomeSubType type) => m_becomeList.FindAll(become => become.SubType == type);
}
