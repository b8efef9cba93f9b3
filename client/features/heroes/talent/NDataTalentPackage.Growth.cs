namespace Client.Features;

/// <summary>What talents can do now: points up to the most of their quality, then the next quality.</summary>
public sealed partial class NDataTalentPackage
{
    private const int m_iMaxQuality = 43;
    private const int AttackMaterial = 880071, DefenceMaterial = 880072;

    private bool m_bDirtyToGuideInterface;

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>The last answer to whether some talent can grow.</summary>
    public bool IsDirtyToGuideInterface() => m_bDirtyToGuideInterface;

    /// <summary>Looks anew whether a talent of the chosen trees can grow.</summary>
    public bool IsDirtyToLobbyMenu(bool bDirtyAttack, bool bDirtyDefence)
    {
        ToGuideInterface(bDirtyAttack, bDirtyDefence);
        return m_bDirtyToGuideInterface;
    }

    public bool IsDirtyToLevelUp(int iSysTalentID) => Find(iSysTalentID) is { } talent && CanTalentLevelUp(talent);

    public bool IsDirtyToQualityUp(int iSysTalentID) => Find(iSysTalentID) is { } talent && CanTalentQualityUp(talent);

    public bool CanTalentUnlock(NSysTalentInfo pSysTalentInfo) => Game.playerInfo.Level >= pSysTalentInfo.TeamLevel;

    /// <summary>What points for a tree are paid with besides gold.</summary>
    public static int MaterialOf(ETalentSubType tree) => tree switch
    {
        ETalentSubType.TALENT_ATTACK => AttackMaterial,
        ETalentSubType.TALENT_DEFEND => DefenceMaterial,
        _ => 0,
    };

    /// <summary>Those before it have the quality that the next point needs.</summary>
    internal bool IsOpen(int iSysTalentID) => Find(iSysTalentID) is { } talent && CanTalentUnlock(talent.Row)
        && Before(talent.Row).All(row => HasQuality(row, talent.Costs.PreTalentAddPointQualityDict));

    /// <summary>It has all points of its quality.</summary>
    internal bool IsFull(int iSysTalentID) => Find(iSysTalentID) is { } talent && talent.Record.Rank >= talent.Costs.Level;

    internal bool IsHighest(int iSysTalentID) => Find(iSysTalentID) is { } talent && (talent.Record.Quality >= m_iMaxQuality || talent.Costs.QualityUpDict is null);

    /// <summary>How many points the player could pay for at once.</summary>
    public int PointsInReach(int iSysTalentID) => Find(iSysTalentID) is { Costs.LevelUpDict: { } price } talent
        ? price.Aggregate(talent.Costs.Level - talent.Record.Rank, static (points, part) => Math.Min(points, Owned(part.Key) / Math.Max(1, part.Value)))
        : 0;

    /// <summary>The talents that one follows.</summary>
    internal static IEnumerable<NSysTalentInfo> Before(NSysTalentInfo talent) =>
        talent.PreTalentIndexes.Where(place => place >= 0).Select(place => NGlobal.SysTalentInfoList.Tree(talent.Type)[place]);

    private void ToGuideInterface(bool bDirtyAttack, bool bDirtyDefence) => m_bDirtyToGuideInterface = m_pPlayerTalentInfoDict.Values.Any(record =>
        (ETalentSubType)record.SubType switch { ETalentSubType.TALENT_ATTACK => bDirtyAttack, ETalentSubType.TALENT_DEFEND => bDirtyDefence, _ => true }
        && Find(record.SysTalentId) is { } talent && CanTalentUnlock(talent.Row) && (CanTalentLevelUp(talent) || CanTalentQualityUp(talent)));

    private bool CanTalentLevelUp(Talent talent) => talent.Record.Rank < talent.Costs.Level
        && Before(talent.Row).All(row => HasQuality(row, talent.Costs.PreTalentAddPointQualityDict)) && CanPay(talent.Costs.LevelUpDict);

    private bool CanTalentQualityUp(Talent talent) => talent.Record.Quality != m_iMaxQuality && talent.Record.Rank >= talent.Costs.Level
        && Before(talent.Row).All(row => HasQuality(row, talent.Costs.PreTalentAdvancedQualityDict)) && CanPay(talent.Costs.QualityUpDict);

    private bool HasQuality(NSysTalentInfo talent, Dictionary<int, int>? needed) =>
        m_pPlayerTalentInfoDict.GetValueOrDefault(talent.SysTalentID)?.Quality >= (needed?.GetValueOrDefault(talent.SysTalentID) ?? 0);

    /// <summary>A price that isn't there can't be paid.</summary>
    private static bool CanPay(Dictionary<int, int>? price) => price?.All(static part => Owned(part.Key) >= part.Value) == true;

    /// <param name="thing">An item of a price, or 0 for gold.</param>
    private static int Owned(int thing) => thing == 0 ? Game.playerInfo.Gold : Game.StuffInfoPackage.ItemCount(thing);

    private Talent? Find(int id) => m_pPlayerTalentInfoDict.GetValueOrDefault(id) is { } record && NGlobal.SysTalentInfoList[id] is { } row
        && GetSysTalentAttrBySysTalentIdAndQuality(id, record.Quality) is { } costs ? new(record, row, costs) : null;

    private sealed record Talent(PlayerTalentInfo0 Record, NSysTalentInfo Row, NSysTalentAttrInfo Costs);
}
