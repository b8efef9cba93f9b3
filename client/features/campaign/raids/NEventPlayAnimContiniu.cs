namespace Client.Features;

/// <summary>Places that pop in one after the other, when their panel says so.</summary>
public sealed class NEventPlayAnimContiniu : Component
{
    [Authored] public ClipPlayer[] m_tenObj { get; set; } = [];

    public void reStart()
    {
        foreach (var place in m_tenObj)
            place.Node.SetActive(false);
    }

    public void SetGridsPlay(int i)
    {
        m_tenObj[i].Node.SetActive(true);
        m_tenObj[i].Play();
        NManagerSoundEffect.Instance?.PlaySound("getitem");
    }
}
