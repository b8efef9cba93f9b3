/*
 * Keys the rows by type and level together, in that order, so one lookup takes both; listing a
 * type scans the rows and sorts by level.
 */
namespace Client.Config;

public sealed class NSysStormLandBuildPropertyList()
    : NKeyedData<NSysStormLandBuildProperty, (int, int)>(row => (row.Type, row.Level), "NDataBuildProperty has the same data! ! !")
{
    public NDataAllProperty? GetPropertyByLevelAndType(int type, int level) => Find((type, level))?.Propertys;

    public List<NSysStormLandBuildProperty> GetAllPropertyListByType(int type) =>
        [.. Rows.Where(row => row.Type == type).OrderBy(row => row.Level)];
}
