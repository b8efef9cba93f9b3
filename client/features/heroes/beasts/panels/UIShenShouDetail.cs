/*
 * Fills one panel for the beast named by "_shenshouId" in the intent, in a single pass when the
 * panel opens. The player's star count comes from ShenShouPackage, and what each star brings comes
 * from the attribute configuration. OpenPanel walks the cards and marks those already reached,
 * while Words turns a configuration row into a sentence according to its type.
 */
namespace Client.Features;

/// <summary>Tells what a guardian beast awakens with each of its stars.</summary>
public sealed class UIShenShouDetail : NViewBase
{
    /// <summary>Nothing awakens with the first star.</summary>
    private const int FirstStar = 2;

    /// <summary>
    /// An index from zero into the beast's skill names and introductions, so both lists need at
    /// least three entries.
    /// </summary>
    private const int AwakenedSkill = 2;
    private const int Percent = 100;

    [Authored] public NShenShouIcon portrait { get; set; } = null!;

    /// <summary>A card for each star from the second on.</summary>
    [Authored] public Sprite[] cards { get; set; } = [];
    /// <summary>
    /// Runs parallel to cards, as awake does: the loop counts by cards, so both must be at least as
    /// long.
    /// </summary>
    [Authored] public Label[] effects { get; set; } = [];
    [Authored] public Node[] awake { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int beast = data?.Value<int>("_shenshouId") ?? 0, star = NGlobal.MGame.ShenShouPackage.GetShenShouStar(beast);
        portrait.Show(beast);
        Push("_name", NManagerGame.QualityNameText(1, beast));
        Push("_element", NUIGetNewShenShou.ElementName(NGlobal.SysShenShouAttributeConfigList.GetShenShouAttributeByShenShouId(beast)));
        for (int i = 0; i < cards.Length; i++)
        {
            // Card 0 stands for star 2. A beast with 3 stars lights cards 0 and 1, and card 2, for
            // star 4, stays off.
            bool isAwake = star >= i + FirstStar;
            cards[i].SpriteName = isAwake ? "card" : "card_off";
            awake[i].SetActive(isAwake);
            // The text is set for stars not yet reached too, so the player sees what is to come; a
            // star without a row gets an empty label.
            effects[i].Text = NGlobal.SysShenShouAttributeConfigList.GetShenShouStarByAttribute(beast, i + FirstStar) is { } effect ? Words(beast, effect) : "";
        }
    }

    private static string Words(int beast, NSysShenShouAttributeConfig effect)
    {
        // Takes the first number of the first row as a fraction and makes whole percent of it:
        // 0.15 becomes 15. A missing or empty list gives 0.
        var share = effect.Value_1 is [[var first, ..], ..] ? (int)Math.Round((first * Percent).AsDouble()) : 0;
        // A skill row whose beast has no entry in ShenShouInfoList fails its condition and falls
        // to the last arm, like types not named here.
        return (EShenShouAttributeType)effect.Type switch
        {
            EShenShouAttributeType.ESSAT_Restrain => NManagerLanguage.TextByKeyAndValue("beast_awakes_element", share),
            EShenShouAttributeType.ESSAT_Index => NManagerLanguage.TextByKeyAndValue("beast_awakes_places", string.Join(",", effect.Limit ?? []), share),
            EShenShouAttributeType.ESSAT_Skill when NGlobal.ShenShouInfoList[beast] is { } info =>
                NManagerLanguage.TextByKeyAndValue(
                    "name_colon",
                    NManagerLanguage.TextByKeyAndValue(info.SkillNameID[AwakenedSkill]),
                    NManagerLanguage.TextByKeyAndValue(info.SkillIntroduceID[AwakenedSkill])),
            _ => NManagerLanguage.TextByKeyAndValue("beast_awakes_all", share),
        };
    }
}
