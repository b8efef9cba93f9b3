/*
 * Sets the text and colour of one label from three values in the pushed data: the level an item
 * needs, the hero's level and the slot's type.
 */
namespace Client.Features;

/// <summary>Tells whether the hero's level is high enough for an item.</summary>
public sealed class NEventSetCanEquipLabel : NTreeLeafData
{
    private const int NeedsLevel = 2107;
    private const int CanWear = 2117;

    private static readonly Color Enough = new(101, 255, 108);
    private static readonly Color TooLow = new(255, 0, 0);

    [Authored] public Label m_label { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        int needed = data.Value<int>("EquipmentRankLimitData");
        bool enough = data.Value<int>("EquipmentCardLevel") >= needed;
        m_label.Color = enough ? Enough : TooLow;
        // The colour depends on the level alone, the text also on the type. For an item that needs
        // 30, a hero of level 35 gets CanWear, but once it is worn the label names the level 30
        // again.
        m_label.Text = enough && data.Value<EquipType>("EquipmentTypeData") != EquipType.EquipType_5
            ? NManagerLanguage.TextByKeyAndValue(CanWear)
            : NManagerLanguage.TextByKeyAndValue(NeedsLevel, needed);
    }
}
