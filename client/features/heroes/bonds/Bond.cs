namespace Client.Features;

/// <summary>A bond of a hero: who strengthens him, what that gives now, and what comes on top when all of them have all stars.</summary>
public sealed class Bond : Component
{
    /// <summary>The names and icons of the attributes, in the order of their types.</summary>
    private static readonly (string Name, string Icon)[] Attributes =
    [
        ("hero_attribute_17", "skill_shield"), ("hero_attribute_19", "skill_attack_up"), ("hero_attribute_18", "skill_cleanse"), ("hero_attribute_20", "skill_mark"),
    ];

    [Authored] public Sprite card { get; set; } = null!;
    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Label attribute { get; set; } = null!;
    [Authored] public Bar stars { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;
    [Authored] public Label value { get; set; } = null!;
    [Authored] public Label more { get; set; } = null!;
    [Authored] public BondHero[] heroes { get; set; } = [];

    private static string AttributeName(NSysInspire bond) => NManagerLanguage.TextByKeyAndValue(Attributes[bond.AttrType - 1].Name);

    /// <summary>Tells what a hero has of a bond now; null for nothing.</summary>
    public static string? Gain(int hero, int type) =>
        NGlobal.SysInspireList.GetAttrAdd(hero, type) is > 0 and var add && NGlobal.SysInspireList.GetInspire(hero, type) is { } bond
            ? NManagerLanguage.TextByKeyAndValue("inspire_key_7", NGlobal.HeroInfoList[hero]?.Name ?? "", AttributeName(bond), add / 10m) : null;

    public void Show(NSysInspire? bond)
    {
        Node.SetActive(bond != null);
        if (bond is null)
            return;

        int now = NSysInspireList.Stars(bond), most = NSysInspireList.MostStars * bond.InspireHeroIds.Count;
        bool full = now == most;
        card.SpriteName = full ? "card_gold" : "card";
        icon.SpriteName = Attributes[bond.AttrType - 1].Icon;
        attribute.Text = AttributeName(bond);
        stars.Value = (float)now / most;
        count.Text = $"{now}/{most}";
        value.Text = $"+{Percent(NGlobal.SysInspireList.GetAttrAdd(bond.HeroId, bond.InspireType))}";
        value.Color = full ? new(255, 213, 107) : Color.White;
        more.Text = NManagerLanguage.TextByKeyAndValue("bond_full", Percent(bond.MaxAdd));
        more.Color = full ? new(135, 232, 127) : new(185, 216, 211);
        for (int i = 0; i < heroes.Length; i++)
            heroes[i].Show(bond.InspireHeroIds.ElementAtOrDefault(i));
    }

    private static string Percent(int tenths) => FormattableString.Invariant($"{tenths * 0.1f:0.0}%");
}
