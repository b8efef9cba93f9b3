namespace Client.Battle;

/// <summary>Which of its effects a guardian beast has awakened with its stars.</summary>
public readonly record struct BeastAwakening(int Beast, int Star)
{
    private const int Add = 101;
    private const int Derate = 102;

    private static NSysShenShouAttributeConfigList Table => NGlobal.SysShenShouAttributeConfigList;

    public bool Has(EShenShouAttributeType effect) => Star >= Table.LockShenShouAwakeStarLvByAttributeType(Beast, effect);

    /// <summary>What the hero at a station gets, counted from one; the beast itself has none.</summary>
    public BeastBonus BonusFor(int station, EAttributeType attribute)
    {
        bool placed = Has(EShenShouAttributeType.ESSAT_Index) && Table.GetShenShouStationAddition(Beast, Star)?.Contains(station) == true;
        return new(
            Value(EShenShouAttributeType.ESSAT_Restrain, (int)attribute, Has(EShenShouAttributeType.ESSAT_Restrain)),
            Value(EShenShouAttributeType.ESSAT_Yoke, Add, Has(EShenShouAttributeType.ESSAT_Yoke)),
            Value(EShenShouAttributeType.ESSAT_Yoke, Derate, Has(EShenShouAttributeType.ESSAT_Yoke)),
            Value(EShenShouAttributeType.ESSAT_Index, Add, placed),
            Value(EShenShouAttributeType.ESSAT_Index, Derate, placed));
    }

    private FP Value(EShenShouAttributeType effect, int key, bool counts) =>
        counts ? Table.GetShenShouValueByhenShouIdAndTypeAndSubType(Beast, effect, key) : FP.Zero;
}
