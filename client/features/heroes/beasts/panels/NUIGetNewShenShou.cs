/*
 * Fills the view that reveals a new beast with its stars, element, rage and two skills, all looked
 * up by the id in the intent, and then lets the base class present it. The helpers at the end turn
 * elements and rage types into texts and sprite names; UILuaShenShouPanel uses them too, so a
 * change to them shows on both panels.
 */
namespace Client.Features;

/// <summary>Presents a guardian beast that the player has just got.</summary>
public sealed class NUIGetNewShenShou : RevealView
{
    /// <summary>
    /// A default qualification above this makes the last argument of Present true.
    /// </summary>
    private const int Common = 2;

    /// <summary>The texts of the elements, from 1.</summary>
    private static readonly string[] Elements =
        ["", "Shenshou_BagCampHeaven", "Shenshou_BagCampEarthen", "Shenshou_BagCampDemon", "Shenshou_BagCampLight", "Shenshou_BagCampDark"];

    [Authored] public Picture ShenShouAttribute { get; set; } = null!;
    [Authored] public Label ShenShouAttributeText { get; set; } = null!;

    /// <summary>What fills its skills.</summary>
    [Authored] public Sprite RangType { get; set; } = null!;
    [Authored] public Label RangText { get; set; } = null!;
    [Authored] public Picture skill1Texture { get; set; } = null!;
    [Authored] public Picture skill2Texture { get; set; } = null!;

    protected override EAnimState Pose => EAnimState.EAS_Skill07;

    /// <summary>
    /// Without an id in the intent the beast is 0; the lookups that find no row then fall back to
    /// no stars and an empty element name.
    /// </summary>
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int beast = data?.Value<int>("ActorId") ?? 0;
        starGroup.SetStarCount(NGlobal.SysShenShouList[beast]?.Default_Star ?? 0);
        m_isRealCard.Text = NManagerLanguage.TextByKeyAndValue("Shenshou_GetCardLab");
        int element = NGlobal.SysShenShouAttributeConfigList.GetShenShouAttributeByShenShouId(beast);
        NManagerGame.ShenShouAttributeNameByInt(element, picture => ShenShouAttribute.Texture = picture);
        ShenShouAttributeText.Text = ElementName(element);
        // Without an info row the rage and skill widgets keep what they showed before.
        if (NGlobal.ShenShouInfoList[beast] is { } info)
        {
            // The rage type ends the sprite's name: type 1 gives s1bg041.
            RangType.SpriteName = "s1bg04" + Rage(info);
            RangText.Text = NManagerLanguage.TextByKeyAndValue("Shenshou_GetCardAngerType", RageName(info));
            NManagerGame.LoadSkillIcon(info.AttackSkillICon, picture => skill1Texture.Texture = picture);
            NManagerGame.LoadSkillIcon(info.ASkill01ICon, picture => skill2Texture.Texture = picture);
        }

        Present(beast, NManagerGame.QualityNameText(1, beast), NGlobal.SysShenShouList[beast]?.Default_Qualification > Common);
    }

    /// <summary>
    /// Element 1 gives the first real key. 0 meets the empty entry and numbers outside the array
    /// find nothing, so both give an empty text.
    /// </summary>
    internal static string ElementName(int element) =>
        Elements.ElementAtOrDefault(element) is { Length: > 0 } key ? NManagerLanguage.TextByKeyAndValue(key) : "";

    internal static string RageName(NShenShouInfo info) =>
        NManagerLanguage.TextByKeyAndValue("Shenshou_SkillAccumulate0" + Rage(info));

    /// <summary>
    /// Only the first rage type counts; a beast without one gives "0".
    /// </summary>
    internal static string Rage(NShenShouInfo info) => (info.RageType?.FirstOrDefault() ?? 0).AsText();
}
