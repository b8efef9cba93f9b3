/*
 * Shows a won amount with its currency sprite and switches on one effect. TreeData first turns
 * every effect off, then either passes the award's type and price to SetAward or hides sprite and
 * number. SetAward itself turns no effect off.
 */
namespace Client.Ui;

/// <summary>Celebrates an amount of a currency that the player has got.</summary>
public sealed class NEventAwardItem : NTreeLeaf
{
    [Authored] public Sprite m_spriteType { get; set; } = null!;
    [Authored] public Label m_labelNum { get; set; } = null!;

    /// <summary>An effect for each currency.</summary>
    [Authored] public Node[] goldParticals { get; set; } = [];

    public void SetAward(int awardType, int count)
    {
        Show(true);
        m_labelNum.Text = count.AsText();
        m_spriteType.SpriteName = NManagerGame.SetAwardIcon(awardType);
        // An index outside the array gives null, so a currency without an effect still shows
        // sprite and amount.
        goldParticals.ElementAtOrDefault(EffectOf((CommonAwardType)awardType))?.SetActive(true);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        foreach (var effect in goldParticals)
            effect.SetActive(false);

        // A missing type counts as 0, which EffectOf turns into -1, so no effect starts.
        if (data is NIntent award)
            SetAward(award.Value("_shopAwardType").AsInt() ?? 0, award.Value<int>("_shopAwardPrice"));
        else
            Show(false);
    }

    /// <summary>
    /// Gives an index into goldParticals. Types not listed use their number less one, so type 1
    /// takes entry 0; five currencies share entry 7.
    /// </summary>
    private static int EffectOf(CommonAwardType type) => type switch
    {
        CommonAwardType.BECOME_CURRENCY => 4,
        CommonAwardType.DEMON_TOWER_CURRENCY => 5,
        CommonAwardType.APVP_CURRENCY => 6,
        CommonAwardType.GUILD_CURRENCY or CommonAwardType.GHOST_CURRENCY or CommonAwardType.TREASURE_CURRENCY
            or CommonAwardType.CSPVP_GOLD_CURRENCY or CommonAwardType.PRIMITIVE_CURRENCY => 7,
        _ => (int)type - 1,
    };

    private void Show(bool shown)
    {
        m_spriteType.Node.SetActive(shown);
        m_labelNum.Node.SetActive(shown);
    }
}
