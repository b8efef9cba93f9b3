using System.Numerics;

namespace Client.Features;

/// <summary>A hero who does well in a trial; a tap tells of him.</summary>
public sealed class NEventTrialDropItem : Component
{
    private const int HeroTip = 2;
    private const int LowestQuality = 10;

    private int m_itemId;

    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public NEventShader m_shader { get; set; } = null!;

    /// <summary>How far the tip stands to the side.</summary>
    [Authored] public Vector3 m_offset { get; set; }

    public void SetHero(int hero, bool open)
    {
        m_itemId = hero;
        m_shader.IsGray = !open;
        int skin = NGlobal.MGame.CardInfoPackage.GetActorSkinIdByActorId(hero);
        if (NGlobal.HeroInfoList[skin != 0 ? skin : hero] is { } look)
            NManagerGame.LoadHeroIcon(look.UIIcon, picture => m_icon.Texture = picture);
    }

    internal void OnClick()
    {
        var tip = NIntent.Create();
        tip.Push("type", HeroTip);
        tip.Push("iconGO", Node);
        tip.Push("oriention", 1);
        tip.Push("id", m_itemId);
        tip.Push("quality", LowestQuality);
        tip.Push("orientionOffsetX", m_offset.X);
        NContainerLobby.Instance?.OpenCommonDescTips(tip);
    }
}
