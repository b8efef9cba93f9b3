/*
 * Writes an item's name, count, text and strengths into authored labels. Show branches on whether
 * the item is equipment: only that gets strength lines, and each case has its own description
 * label. The price is set apart through SetSoldGold, so Show leaves it as it was.
 */
namespace Client.Features;

/// <summary>An item in words: what it is, what it adds, what it is worth.</summary>
public sealed class NUILobbySingleStuffInfo : Component
{
    /// <summary>The texts that name the strengths, in the order of <see cref="Strengths"/>.</summary>
    private const int FirstName = 106;

    /// <summary>
    /// The order matters: the entry at index i is named by text FirstName + i, so Speed at index 14
    /// takes text 120. An entry put in between shifts the names of those behind it.
    /// </summary>
    private static readonly Func<NSysItemInfo, int>[] Strengths =
    [
        item => item.STR, item => item.DEX, item => item.INTEL, item => item.Blood, item => item.PhysicalAttack, item => item.MagicAttack,
        item => item.PhysicalDefence, item => item.MagicDefence, item => item.PhysicalCritical, item => item.MagicCritical,
        item => item.PhysicalPenetrate, item => item.MagicPenetrate, item => item.PhysicalStealLife, item => item.MagicStealLife,
        item => item.Speed, item => item.RecoverBlood, item => item.RecoverAnger,
    ];

    [Authored] public Label soldGold { get; set; } = null!;
    [Authored] public Label itemName { get; set; } = null!;
    [Authored] public Label haveNumLabel { get; set; } = null!;

    /// <summary>The text of what can be worn, above its strengths, and the text of anything else.</summary>
    [Authored] public Label descriptionLabel { get; set; } = null!;
    [Authored] public Label description2Label { get; set; } = null!;
    [Authored] public NPropertyLabelItem[] propertyLabelList { get; set; } = [];

    public void Show(NSysItemInfo item, int count)
    {
        bool worn = item.Type == (int)EItemType.EST_Equipment;
        itemName.Text = item.Name;
        haveNumLabel.Text = $"x {count}";
        descriptionLabel.Node.SetActive(worn);
        description2Label.Node.SetActive(!worn);
        (worn ? descriptionLabel : description2Label).Text = item.Introduce;

        // The name is taken from the index before zeros are dropped, which keeps names and values
        // together: with only STR and INTEL set, the lines use texts 106 and 108.
        var lines = worn ? Strengths.Select((strength, i) => (Name: FirstName + i, Value: strength(item))).Where(line => line.Value != 0).ToArray() : [];
        // Spare labels are hidden, and lines beyond the last label are not shown.
        for (int i = 0; i < propertyLabelList.Length; i++)
        {
            propertyLabelList[i].Node.SetActive(i < lines.Length);
            if (i >= lines.Length)
                continue;

            propertyLabelList[i].SetProperyName(NManagerLanguage.TextByKeyAndValue(lines[i].Name));
            propertyLabelList[i].SetAddValue(lines[i].Value);
        }
    }

    public void SetSoldGold(int gold) => soldGold.Text = gold.AsText();
}
