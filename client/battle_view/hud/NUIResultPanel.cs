namespace Client.BattleView;

/// <summary>Victory or defeat, right after the last blow.</summary>
public sealed class NUIResultPanel : NViewBase
{
    /// <summary>The body, which comes in with a clip.</summary>
    [Authored] public Node m_panel { get; set; } = null!;

    /// <summary>Only said of a victory.</summary>
    [Authored(Optional = true)] public Node? m_winlabel { get; set; }

    /// <summary>Takes its place in the ancient depths, where two battles make a level.</summary>
    [Authored(Optional = true)] public Label? m_ancientWinLable { get; set; }

    public override void OpenPanel(NIntent? data)
    {
        m_triggerIntro = false;
        base.OpenPanel(data);
        if (data?.Value<int>("win") > 0)
            ShowVictory(NGlobal.MGame.SelectLevelType is LevelType.ELTypeAncientOrdinary or LevelType.ELTypeAncientElite or LevelType.ELTypeAncientNightmare);
        m_panel.SetActive(true);
        m_panel.Get<ClipPlayer>()?.Play();
        foreach (var system in Node.GetAllBelow<ParticleSystem>())
            system.Play();
    }

    private void ShowVictory(bool ancient)
    {
        m_winlabel?.SetActive(!ancient);
        m_ancientWinLable?.Node.SetActive(ancient);
        if (ancient)
            m_ancientWinLable?.Text = NManagerLanguage.TextByKeyAndValue("Ancient_Result_1", NGlobal.MGame.AncientPackage.times);
    }
}
