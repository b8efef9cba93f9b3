namespace Client.BattleView;

/// <summary>Victory or defeat, right after the last blow.</summary>
public sealed class NUIResultPanel : NViewBase
{
    /// <summary>The body, which comes in with a clip.</summary>
    [Authored] public Node m_panel { get; set; } = null!;

    /// <summary>Only said of a victory.</summary>
    [Authored(Optional = true)] public Node? m_winlabel { get; set; }

    public override void OpenPanel(NIntent? data)
    {
        m_triggerIntro = false;
        base.OpenPanel(data);
        if (data?.Value<int>("win") > 0)
            m_winlabel?.SetActive(true);
        m_panel.SetActive(true);
        m_panel.Get<ClipPlayer>()?.Play();
        foreach (var system in Node.GetAllBelow<ParticleSystem>())
            system.Play();
    }
}
