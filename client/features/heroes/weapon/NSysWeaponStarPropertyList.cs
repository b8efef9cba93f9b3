/*
 * Finds what a star adds, keyed by the star before it: row 0 holds the first star's gain.
 */
namespace Client.Features;

public sealed class NSysWeaponStarPropertyList()
    : NKeyedData<NSysWeaponStarProperty, (int, int)>(row => (row.ItemId, row.Star), "Weapon star property has the same data!")
{
    public NDataAllProperty? GetPropertyByItemIdAndStar(int itemId, int star) =>
        Find((itemId, star))?.Propertys;
}
