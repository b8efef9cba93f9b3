namespace Client.Features;

/// <summary>How the kinds of runes look, which count from 1.</summary>
public static class RuneLook
{
    private static readonly string[] Signs =
        ["rune_attack", "rune_crit", "rune_defence", "rune_magic_attack", "rune_magic_crit", "rune_magic_defence", "rune_blood"];

    /// <summary>The strengths that they add, by the numbers of the strengths.</summary>
    private static readonly int[] Strengths = [2, 6, 4, 3, 7, 5, 1];

    public static string Sign(int kind) => Signs.ElementAtOrDefault(kind - 1) ?? "";

    public static int Strength(int kind) => Strengths.ElementAtOrDefault(kind - 1);

    /// <summary>What a rune gives to whoever wears it first.</summary>
    public static string Gift(int item)
    {
        string strength = NManagerLanguage.TextByKeyAndValue("hero_attribute_" + Strength(NGlobal.SysItemInfoList[item]?.SubType ?? 0).AsText());
        return FormattableString.Invariant($"{strength} +{NGlobal.MGame.RunePackage.GetRuneEffectValue(item, 1).AsFloat():0.#}");
    }
}
