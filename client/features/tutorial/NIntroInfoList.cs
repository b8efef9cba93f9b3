/*
 * Indexes the tutorial's steps when the table is loaded, so that they can be found by what leads
 * to them and by the point they are about.
 */
namespace Client.Features;

public sealed class NIntroInfoList : NData<NIntroInfo>
{
    private readonly Dictionary<int, int> m_prevIntroMap = [];
    /// <summary>
    /// Empty until Load, so early queries find nothing instead of failing.
    /// </summary>
    private ILookup<int, int> m_introPointMap = Enumerable.Empty<int>().ToLookup(id => id);

    /// <summary>The step that leads to this one, or 0.</summary>
    public int IntroPrevIndex(int introId) => m_prevIntroMap.GetValueOrDefault(introId);

    public IEnumerable<int> IntroIdsByPoint(EIntroPoint introPoint) => GetIntroIdsByPoint((int)introPoint);

    /// <summary>The same for places without a name.</summary>
    public IEnumerable<int> GetIntroIdsByPoint(int introPoint) => m_introPointMap[introPoint];

    /// <summary>
    /// Evaluated lazily: each enumeration goes through ElementList again.
    /// </summary>
    public IEnumerable<int> IntroIdsByType(EIntroType type) => ElementList.Where(step => step.IntroType == type).Select(step => step.ID);

    /// <summary>No other step leads to it.</summary>
    public bool IntroIdIsFirst(int introId) => !m_prevIntroMap.ContainsKey(introId);

    public IEnumerable<int> IntroFirstIdsByType(EIntroType type) => IntroIdsByType(type).Where(IntroIdIsFirst);

    public override void Load(string text)
    {
        // Both indexes are built from ElementList, so this has to come first.
        base.Load(text);
        m_prevIntroMap.Clear();
        // If two steps name the same successor, the later one in the list wins.
        foreach (var step in ElementList.Where(step => step.IntroNextId != 0))
            m_prevIntroMap[step.IntroNextId] = step.ID;
        m_introPointMap = ElementList.ToLookup(step => step.IntroPoint, step => step.ID);
    }
}
