/*
 * Item kinds, as the TYPE column of items numbers them.
 */
namespace Client.Config;

public enum EItemType
{
    EST_NoShowInBag,
    EST_Equipment,
    EST_Reel,
    EST_GhostStone,
    EST_Chip,
    EST_Consume,
    EST_NoCheckupRune,
    EST_CheckupedRune,
    /// <summary>
    /// Skips 8, so the next two are 10 and 11.
    /// </summary>
    EST_Treasure = 9,
    EST_ShenShouStone,
    EST_StormLand,
}
