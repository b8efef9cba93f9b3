namespace Client.Features;

/// <summary>The heroes who do well in a trial.</summary>
public sealed class NEventTrialAdvice : Component
{
    [Authored] public NEventTrialDropItem[] m_drops { get; set; } = [];
    [Authored] public Node labeltip { get; set; } = null!;

    /// <param name="names">Ids with ";" between them; an empty one leaves its place free.</param>
    public void AdviceHeroName(string names, bool isopen)
    {
        labeltip.SetActive(names.Length > 0);
        string[] heroes = names.Split(';');
        for (int i = 0; i < m_drops.Length; i++)
        {
            bool there = i < heroes.Length && heroes[i].Length > 0;
            m_drops[i].Node.SetActive(there);
            if (there)
                m_drops[i].SetHero(int.TryParse(heroes[i], out int hero) ? hero : 0, isopen);
        }
    }
}
