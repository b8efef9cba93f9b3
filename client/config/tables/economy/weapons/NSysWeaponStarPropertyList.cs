/*
 * Gives the properties of a weapon item at a star count, from a dictionary that Load replaces; a
 * pair without a row gives null silently.
 */
namespace Client.Config;

public sealed class NSysWeaponStarPropertyList : NData<NSysWeaponStarProperty>
{
    private Dictionary<(int, int), NSysWeaponStarProperty> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ItemId, row.Star), "Weapon star property has the same data!");
    }

    public NDataAllProperty? GetPropertyByItemIdAndStar(int itemId, int star) =>
        _rows.GetValueOrDefault((itemId, star))?.Propertys;
}
