/*
 * Fills one foe's widget from a level and an actor record. InitActor and InitBossActor both end in
 * Show and differ in which of the level's rank, quality and star fields they pass. Show sets the
 * mark and the icon and registers the tap, which leads to OpenTips.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>A foe in the preview of a level; a tap tells of it.</summary>
public sealed class NEventActor : NTreeLeaf
{
    [Authored] public NActorIcon actor { get; set; } = null!;

    /// <summary>The mark of the foe's element.</summary>
    [Authored] public Picture m_attributeSprite { get; set; } = null!;

    /// <summary>How far the tip stands to the side.</summary>
    [Authored] public Vector3 tipOffset { get; set; }

    public void InitActor(NMapInfo levelInfo, NActorInfo actorInfo, int attribute) =>
        Show(actorInfo, attribute, levelInfo.monsterRank, levelInfo.monsterQuality, levelInfo.monsterStar);

    public void InitBossActor(NMapInfo levelInfo, NActorInfo actorInfo, int attribute) =>
        Show(actorInfo, attribute, levelInfo.bossRank, levelInfo.bossQuality, levelInfo.bossStar);

    public void NoActor() => Node.SetActive(false);

    /// <param name="attribute">0 for none.</param>
    public void SetAttribute(int attribute)
    {
        // With 0 the mark is hidden and no picture is asked for, so it keeps its old texture
        // unseen.
        m_attributeSprite.Node.SetActive(attribute != 0);
        if (attribute != 0)
            NManagerGame.ShenShouAttributeNameByInt(attribute, picture => m_attributeSprite.Texture = picture);
    }

    private void Show(NActorInfo actorInfo, int attribute, int rank, int quality, int star)
    {
        // The slot may have been switched off by NoActor for an earlier level.
        Node.SetActive(true);
        SetAttribute(attribute);
        actor.SetActorInfo(actorInfo.UIIcon, quality, star, 0, 0);
        // The delegate holds this call's id, rank and quality, so each Show must register a new
        // one.
        actor.SetClickDelegate(() => OpenTips(actorInfo.ID, rank, quality));
    }

    /// <summary>
    /// The rank travels under the key "level", and of tipOffset just X is used.
    /// </summary>
    private void OpenTips(int id, int rank, int quality) =>
        Views.Explain(NIntent.With(
            ("type", TipKind.Monster),
            ("iconGO", Node),
            ("oriention", 1),
            ("id", id),
            ("level", rank),
            ("quality", quality),
            ("orientionOffsetX", tipOffset.X)));
}
