namespace Client.Features;

/// <summary>Shows a hero or a guardian beast whose soul stones the player looks for, and where they can be had.</summary>
public sealed class UIGetHeroWay : NViewBase
{
    /// <summary>Stands for the stones that fit any hero.</summary>
    public const int AnyHero = 999;

    private int actorId;
    private bool isShenShou;

    [Authored(Optional = true)] public NEventHeroProperty? m_heroProperty { get; set; }

    /// <summary>Only for heroes: a closer look, a battle with him.</summary>
    [Authored] public Node lookHeroBtn { get; set; } = null!;
    [Authored] public Node testplayBtn { get; set; } = null!;

    /// <summary>Says in their place what stones for any hero are for.</summary>
    [Authored] public Node tip { get; set; } = null!;

    public override void OpenPanel(NIntent? panelData)
    {
        base.OpenPanel(panelData);
        (actorId, isShenShou) = (panelData?.Value<int>("ActorId") ?? 0, panelData?.Value<bool>("IsShenShou") ?? false);
        UpdataHeroWay();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        UpdataHeroWay();
        NGlobal.MGame.ComposeItemId = 0;
    }

    public void OpenHeroDemoScene() => NGlobal.MScene.LoginToHeroDemoScene(actorId);

    public void OpenUnGainHeroInfoPanel() => NContainerLobby.Instance?.CallScript("OpenRibbonPreviewPanel", actorId);

    public void UpdataHeroWay()
    {
        var items = NGlobal.SysItemInfoList;
        int stone = isShenShou ? items.GetShenShouStoneItemID(actorId) : items.GetActorStoneItemID(actorId);
        bool isHero = !isShenShou && actorId != AnyHero;
        lookHeroBtn.SetActive(isHero);
        testplayBtn.SetActive(isHero);
        tip.SetActive(actorId == AnyHero);
        m_heroProperty?.Node.SetActive(isHero);
        if (isHero)
            m_heroProperty?.Event(actorId);

        Push("_name", actorId == AnyHero ? items[stone]?.Name ?? "" : NManagerGame.QualityNameText(1, actorId));
        Push("_introduce", isHero ? NGlobal.HeroInfoList[actorId]?.Introduce ?? "" : items[stone]?.Introduce ?? "");
        Push("_itemId", stone);
        Push("_actorId", NIntent.With(("ActorId", actorId), ("IsShenShou", isShenShou)));
        Push("_openViewAnimation", 0.1f);
    }
}
