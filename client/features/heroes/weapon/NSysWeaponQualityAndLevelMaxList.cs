/*
 * Finds the highest rank of a hero's weapon at a quality; a missing row gives 0, which leaves no
 * room to rise.
 */
namespace Client.Features;

public sealed class NSysWeaponQualityAndLevelMaxList()
    : NKeyedData<NSysWeaponQualityAndLevelMax, (int, int, int)>(row => (row.ActorID, row.ItemId, row.Quality), "the weapon quality and level has the same data!!")
{
    public int GetMaxLevelByActorIdAndItemIdAndQuality(int actorId, int itemId, int quality) =>
        Find((actorId, itemId, quality))?.MaxLevel ?? 0;
}
