/*
 * Kinds of weapon, of which NSysItemInfoList finds experience items for HolyStone and HolyRing
 * only.
 */
namespace Client.Config;

public enum WeaponType
{
    None,
    SpecialWeapon,
    HolyStone,
    HolyRing,
    End,
}
