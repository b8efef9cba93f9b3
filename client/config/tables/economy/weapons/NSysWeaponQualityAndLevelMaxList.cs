/*
 * Answers how far a weapon item of an actor can be levelled at a given quality, from a dictionary
 * on all three values that Load replaces.
 */
namespace Client.Config;

public sealed class NSysWeaponQualityAndLevelMaxList : NData<NSysWeaponQualityAndLevelMax>
{
    private Dictionary<(int, int, int), NSysWeaponQualityAndLevelMax> _rows = [];

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(row => (row.ActorID, row.ItemId, row.Quality), "the weapon quality and level has the same data!!");
    }

    /// <summary>
    /// 0 means that no row matches.
    /// </summary>
    public int GetMaxLevelByActorIdAndItemIdAndQuality(int actorId, int itemId, int quality) =>
        _rows.GetValueOrDefault((actorId, itemId, quality))?.MaxLevel ?? 0;
}
