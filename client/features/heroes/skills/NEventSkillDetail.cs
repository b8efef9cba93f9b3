/*
 * Fills two labels that stand side by side, names in one and numbers in the other. Both are joined
 * from the same list, so row n of one belongs to row n of the other. TreeData takes the card from
 * the panel's data, puts the lines of Growth before those of Values, and pushes "_autoPosition"
 * after the texts are set.
 */
using System.Globalization;

namespace Client.Features;

/// <summary>Lists what the hero that the panel was opened for can do, attribute by attribute.</summary>
public sealed class NEventSkillDetail : NTreeLeaf
{
    /// <summary>
    /// Text ids count up from here in the order of the array in Growth: 150, 151, 152. Names goes
    /// on at 153, so a reordered attribute gets another's name.
    /// </summary>
    private const int GrowthNames = 150;
    private const int Names = 153;

    [Authored(Optional = true)] public Label? m_skillDesc { get; set; }

    /// <summary>A line for each attribute in both.</summary>
    [Authored] public Label m_skillProperty { get; set; } = null!;
    [Authored] public Label m_skillValue { get; set; } = null!;
    [Authored(Optional = true)] public NEventHeroProperty? m_heroPerty { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (!Node.ActiveInHierarchy || ValueOfPanelData<OwnedCardInfo>("CardInfoData") is not { } card)
            return;

        m_skillDesc?.Text = NGlobal.HeroInfoList[card.ActorId]?.Introduce ?? "";
        var lines = Growth(card).Concat(Values(card)).ToList();
        m_skillProperty.Text = string.Join('\n', lines.Select(static line => NManagerLanguage.TextByKeyAndValue(line.Name)));
        m_skillValue.Text = string.Join('\n', lines.Select(static line => line.Value));
        m_heroPerty?.Event(card.ActorId);
        Push("_autoPosition");
    }

    private static IEnumerable<(int Name, string Value)> Growth(OwnedCardInfo card) =>
        NGlobal.SysActorList[card.ActorId] is { } hero
            ? ((FP[])[hero.StrGrowth, hero.DexGrowth, hero.IntelGrowth]).Select((growth, i) => (GrowthNames + i, NActorHero.GrowthString(card.ActorId, growth, card.Star)))
            : [];

    private static IEnumerable<(int Name, string Value)> Values(OwnedCardInfo card)
    {
        // The index counts skipped attributes too: the one at index 4 keeps text 157 even if those
        // before it are left out.
        foreach (var (i, attribute) in HeroAttributes.All.Index())
        {
            var (own, worn) = attribute.Parts(card);
            if (own + worn <= 0)
                continue;

            string format = attribute.IsWhole ? "0" : "0.0";
            string text = own.ToString(format, CultureInfo.InvariantCulture);
            // A whole attribute with own 120 and worn 30 reads "120 [87E87F]+30[FFFFFF]"; with
            // worn 0 it is just "120".
            yield return (Names + i, worn > 0 ? $"{text} [87E87F]+{worn.ToString(format, CultureInfo.InvariantCulture)}[FFFFFF]" : text);
        }
    }
}
