/*
 * Gives the weapon rank properties for an item and a quality, from a dictionary that Load
 * replaces; a pair without a row gives null silently.
 */
namespace Client.Config;

public sealed class NSysWeaponRankPropertyList : NData<NSysWeaponRankProperty>
{
    private Dictionary<(int, int), NSysWeaponRankProperty> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Quality), "Weapon quality property has the same data!");
    }

    public NDataAllProperty? GetPropertyByItemIdAndQuality(int itemId, int quality) =>
        _rows.GetValueOrDefault((itemId, quality))?.Propertys;
}
