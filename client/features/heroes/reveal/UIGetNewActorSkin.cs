namespace Client.Features;

/// <summary>Presents a new look for a hero, or what came in the place of one that the player had already.</summary>
public sealed class UIGetNewActorSkin : RevealView
{
    [Authored] public NCommonObject[] things { get; set; } = [];

    protected override EAnimState Pose => EAnimState.EAS_Win;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var skin = data?.Value<PlayerGetActorSkinInfo>("SkinIdData") ?? new();
        m_isRealCard.Text = NManagerLanguage.TextByKeyAndValue(skin.IsHavaSkin ? "skin_known" : "skin_new");
        Push("_skinHero", NManagerGame.HeroName(NManagerGame.BaseActorId(skin.SkinId)));
        NCommonObject.Show(things, [.. skin.StuffItems.Select(NRewardItemData.Of)]);
        Present(skin.SkinId, UIActorSkinPreviewPanel.LookName(skin.SkinId), !skin.IsHavaSkin);
    }
}
