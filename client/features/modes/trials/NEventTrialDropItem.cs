using System.Numerics;

namespace Client.Features;

/// <summary>A hero who does well in a trial; a tap tells of him.</summary>
public sealed class NEventTrialDropItem : Component
{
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
        if (NGlobal.HeroInfoList[NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(hero)] is { } look)
            NManagerGame.LoadHeroIcon(look.UIIcon, picture => m_icon.Texture = picture);
    }

    internal void OnClick()
    {
        Views.Explain(NIntent.With(
            ("type", TipKind.Hero),
            ("iconGO", Node),
            ("oriention", 1),
            ("id", m_itemId),
            ("quality", LowestQuality),
            ("orientionOffsetX", m_offset.X)));
    }
}
