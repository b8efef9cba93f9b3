/*
 * Keeps the stats in one array whose order the column names fix. Both loads fill that array by
 * column name, and the named getters and the list of valid stats read it by index.
 */
namespace Client.Config;

/// <summary>The sixteen stats that growth adds to a unit. A stat is also known by its number, from 1.</summary>
public sealed class NDataAllProperty
{
    /// <summary>
    /// The order is binding: an entry's index is the one its getter uses, and its stat number is
    /// one more. SPEED stands at index 11, so it is stat 12; an entry put in the middle would shift
    /// those after it.
    /// </summary>
    private static readonly string[] Columns =
    [
        "BLOOD", "PHYSICAL_ATTACK", "MAGIC_ATTACK", "PHYSICAL_DEFENCE",
        "MAGIC_DEFENCE", "PHYSICAL_CRITICAL", "MAGIC_CRITICAL", "PHYSICAL_PENETRATE",
        "MAGIC_PENETRATE", "PHYSICAL_STEAL_LIFE", "MAGIC_STEAL_LIFE", "SPEED",
        "RECOVER_BLOOD", "RECOVER_ANGER", "PHYSICAL_OFF", "MAGIC_OFF",
    ];

    private readonly FP[] _values = new FP[Columns.Length];

    public FP Blood => _values[0];
    public FP PhysicalAttack => _values[1];
    public FP MagicAttack => _values[2];
    public FP PhysicalDefence => _values[3];
    public FP MagicDefence => _values[4];
    public FP PhysicalCritical => _values[5];
    public FP MagicCritical => _values[6];
    public FP PhysicalPenetrate => _values[7];
    public FP MagicPenetrate => _values[8];
    public FP PhysicalStealLife => _values[9];
    public FP MagicStealLife => _values[10];
    public FP Speed => _values[11];
    public FP RecverBlood => _values[12];
    public FP RecoverAnger => _values[13];
    public FP PhysicalOff => _values[14];
    public FP MagicOff => _values[15];

    public void LoadData(NCSVElement element) => Load(element, column => column);

    /// <summary>Reads the growth that a beast has from the start.</summary>
    public void LoadDefaultData(NCSVElement element) => Load(element, column => $"DEFAULT_{column}_GROWTH");

    /// <summary>The numbers and values of the stats that aren't zero.</summary>
    public void GetValidProperty(List<int> typeList, List<FP> valueList)
    {
        // The caller's lists are emptied first and then grow in step, so equal indexes in both
        // belong to one stat.
        typeList.Clear();
        valueList.Clear();

        for (var i = 0; i < _values.Length; i++)
        {
            // The absolute value lets negative stats through; only those within FP.Epsilon of zero
            // are left out.
            if (TSMath.Abs(_values[i]) > FP.Epsilon)
            {
                typeList.Add(i + 1);
                valueList.Add(_values[i]);
            }
        }
    }

    private void Load(NCSVElement element, Func<string, string> column)
    {
        // The function turns a stat's name into its column: for a beast's defaults, SPEED is read
        // from DEFAULT_SPEED_GROWTH.
        for (var i = 0; i < _values.Length; i++)
            _values[i] = element.Read(column(Columns[i]), _values[i], CellFormats.ReadFP);
    }
}
