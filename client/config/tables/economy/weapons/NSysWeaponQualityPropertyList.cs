/*
 * Gives the properties of a weapon item at a quality, from a dictionary on that pair that Load
 * replaces; a pair without a row gives null silently.
 */
namespace Client.Config;

public sealed class NSysWeaponQualityPropertyList : NData<NSysWeaponQualityProperty>
{
    private Dictionary<(int, int), NSysWeaponQualityProperty> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Quality), "Weapon quality property has the same data!");
    }

    public NDataAllProperty? GetPropertyByItemIdAndQuality(int itemId, int quality) =>
        _rows.GetValueOrDefault((itemId, quality))?.Propertys;
}
