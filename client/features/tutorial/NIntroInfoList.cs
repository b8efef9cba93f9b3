namespace Client.Features;

public sealed class NIntroInfoList : NData<NIntroInfo>
{
    private readonly Dictionary<int, int> m_prevIntroMap = [];
    private ILookup<int, int> m_introPointMap = Enumerable.Empty<int>().ToLookup(id => id);

    /// <summary>The step that leads to this one, or 0.</summary>
    public int IntroPrevIndex(int introId) => m_prevIntroMap.GetValueOrDefault(introId);

    public IEnumerable<int> IntroIdsByPoint(int introPoint) => m_introPointMap[introPoint];

    /// <summary>The steps of a type that no other leads to.</summary>
    public IEnumerable<int> IntroFirstIdsByType(EIntroType type) =>
        ElementList.Where(step => step.IntroType == type && IntroPrevIndex(step.ID) == 0).Select(step => step.ID);

    public override void Load(string text)
    {
        base.Load(text);
        m_prevIntroMap.Clear();
        foreach (var step in ElementList.Where(step => step.IntroNextId != 0))
            m_prevIntroMap[step.IntroNextId] = step.ID;
        m_introPointMap = ElementList.ToLookup(step => step.IntroPoint, step => step.ID);
    }
}
