namespace Client.Features;

/// <summary>Steps that follow one another. The player is on the first that isn't done, and only that one can show.</summary>
public sealed class SIntroList
{
    private readonly List<int> m_introList = [];
    private int m_completeIndex;

    /// <param name="introType">The type of the first step, to which all belong.</param>
    public SIntroList(int introId, EIntroType introType)
    {
        IntroType = introType;
        while (introId != 0)
        {
            if (m_introList.Contains(introId))
            {
                Log.Error($"Intro {introId} config has circle!!!!");
                break;
            }

            if (NGlobal.IntroInfo[introId] is not { } step)
            {
                Log.Error($"CreateIntro {introId} == null");
                break;
            }

            m_introList.Add(introId);
            introId = step.IntroNextId;
        }
    }

    public EIntroType IntroType { get; }
    public IReadOnlyList<int> AllIntro => m_introList;

    /// <summary>By the last step the server remembers that all were done.</summary>
    public int CompletePoint => m_introList[^1];

    public bool IsEmpty => m_completeIndex >= m_introList.Count;

    /// <summary>The step that the player is on; 0 after the last.</summary>
    public int TopIntroId => IsEmpty ? 0 : m_introList[m_completeIndex];

    /// <summary>Goes on behind a step; those before it count as passed.</summary>
    public void CompleteIntroId(int introId) => m_completeIndex = Math.Max(m_completeIndex, m_introList.IndexOf(introId) + 1);

    public void AgainIntro() => m_completeIndex = 0;
}
