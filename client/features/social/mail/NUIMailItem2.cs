namespace Client.Features;

/// <summary>The things in a letter: an item or a hero in each place.</summary>
public sealed class NUIMailItem2 : Component
{
    /// <summary>What guild battles give more of.</summary>
    private const int WarCoin = 880118;

    [Authored] public NUIWidgetStuff[] m_stuffItems { get; set; } = [];
    [Authored] public NActorIcon[] m_actorIcon { get; set; } = [];

    /// <summary>Tell how much was added.</summary>
    [Authored(Optional = true)] public Label[] m_AddFlags { get; set; } = [];

    public void reStart()
    {
        foreach (var item in m_stuffItems)
            item.SetActive(false);
        foreach (var hero in m_actorIcon)
            hero.Node.SetActive(false);
        foreach (var flag in m_AddFlags)
            flag.Node.SetActive(false);
    }

    /// <summary>What there is no place for isn't shown.</summary>
    public void GetAttachmentStuff(int i, int itemId, int count, int _type, int addFlag)
    {
        if (i >= m_stuffItems.Length)
            return;

        if (_type == (int)CommonAwardType.ACTOR)
        {
            m_actorIcon[i].Node.SetActive(true);
            m_actorIcon[i].SetHeroListActorInfo(itemId);
            return;
        }

        m_stuffItems[i].SetActive(true);
        m_stuffItems[i].SetItemId(itemId, count);
        if (i < m_AddFlags.Length)
        {
            m_AddFlags[i].Node.SetActive(addFlag > 0 && itemId == WarCoin);
            m_AddFlags[i].Text = NManagerLanguage.TextByKeyAndValue("activity_guildbattle_3", addFlag);
        }
    }
}
