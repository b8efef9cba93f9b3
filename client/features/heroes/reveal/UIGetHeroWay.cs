namespace Client.Features;

/// <summary>Shows a hero whose soul stones the player looks for, and where they can be had.</summary>
public sealed class UIGetHeroWay : NViewBase
{
    private int actorId;

    [Authored] public NEventHeroProperty m_heroProperty { get; set; } = null!;

    public override void OpenPanel(NIntent? panelData)
    {
        base.OpenPanel(panelData);
        actorId = panelData?.Value<int>("ActorId") ?? 0;
        UpdataHeroWay();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        UpdataHeroWay();
        NGlobal.MGame.ComposeItemId = 0;
    }

    public void TryOut() => NGlobal.MScene.LoginToHeroDemoScene(actorId);

    public void OpenUnGainHeroInfoPanel() => NContainerLobby.Instance?.CallScript("OpenRibbonPreviewPanel", actorId);

    public void UpdataHeroWay()
    {
        m_heroProperty.Event(actorId);
        Push("_name", NManagerGame.GetPlayerActorName(actorId));
        Push("_introduce", NGlobal.HeroInfoList[actorId]?.Introduce ?? "");
        Push("_itemId", NGlobal.SysItemInfoList.GetActorStoneItemID(actorId));
        Push("_actorId", NIntent.With(("ActorId", actorId)));
    }
}
