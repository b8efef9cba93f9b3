using System.Globalization;

namespace Client.Features;

/// <summary>Lists what the hero that the panel was opened for can do, attribute by attribute.</summary>
public sealed class NEventSkillDetail : NTreeLeaf
{
    private const int GrowthNames = 150;
    private const int Names = 153;

    /// <summary>In the order of their names: what the hero has, what it wears adds, and whether fractions count.</summary>
    private static readonly Func<OwnedCardInfo, (float Own, float Worn, bool Whole)>[] Attributes =
    [
        static c => (c.Str, c.StrOffset, false),
        static c => (c.Dex, c.DexOffset, false),
        static c => (c.Int, c.IntOffset, false),
        static c => (c.Blood, c.BloodOffset, true),
        static c => (c.PhysicalAttack, c.PhysicalAttackOffset, false),
        static c => (c.MagicAttack, c.MagicAttackOffset, false),
        static c => (c.PhysicalDefence, c.PhysicalDefenceOffset, false),
        static c => (c.MagicDefence, c.MagicDefenceOffset, false),
        static c => (c.PhysicalCritical, c.PhysicalCriticalOffset, false),
        static c => (c.MagicCritical, c.MagicCriticaloffset, false),
        static c => (c.PhysicalPenetrate, c.PhysicalPenetrateoffset, false),
        static c => (c.MagicPenetrate, c.MagicPenetrateOffset, false),
        static c => (c.PhysicalStealLife, c.PhysicalStealLifeOffset, false),
        static c => (c.MagicStealLife, c.MagicStealLifeOffset, false),
        static c => (c.Speed, c.SpeedOffset, false),
        static c => (c.RecoverBlood, c.RecoverBloodOffset, true),
        static c => (c.RecoverAnger, c.RecoverAngerOffset, true),
    ];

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
        for (int i = 0; i < Attributes.Length; i++)
        {
            var (own, worn, whole) = Attributes[i](card);
            if (own + worn <= 0)
                continue;

            string format = whole ? "0" : "0.0";
            string text = own.ToString(format, CultureInfo.InvariantCulture);
            yield return (Names + i, worn > 0 ? $"{text} [87E87F]+{worn.ToString(format, CultureInfo.InvariantCulture)}[FFFFFF]" : text);
        }
    }
}
