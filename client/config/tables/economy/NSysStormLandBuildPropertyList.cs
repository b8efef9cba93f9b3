/*
 * Finds build properties by type and level in a dictionary that Load replaces, so both lookups
 * come up empty until Load has run.
 */
namespace Client.Config;

public sealed class NSysStormLandBuildPropertyList : NData<NSysStormLandBuildProperty>
{
    private Dictionary<(int, int), NSysStormLandBuildProperty> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.Type, row.Level), "NDataBuildProperty has the same data! ! !");
    }

    public NDataAllProperty? GetPropertyByLevelAndType(int type, int level) => _rows.GetValueOrDefault((type, level))?.Propertys;

    /// <summary>
    /// Sorted by level because a dictionary promises no order; an unknown type gives an empty list.
    /// </summary>
    public List<NSysStormLandBuildProperty> GetAllPropertyListByType(int type) =>
        [.. _rows.Values.Where(row => row.Type == type).OrderBy(row => row.Level)];
}
