/*
 * Finds the stats gained by passing a quality, keyed by the quality left behind, or null without a
 * row.
 */
namespace Client.Features;

public sealed class NSysWeaponQualityPropertyList()
    : NKeyedData<NSysWeaponQualityProperty, (int, int)>(row => (row.ItemId, row.Quality), "Weapon quality property has the same data!")
{
    public NDataAllProperty? GetPropertyByItemIdAndQuality(int itemId, int quality) =>
        Find((itemId, quality))?.Propertys;
}
