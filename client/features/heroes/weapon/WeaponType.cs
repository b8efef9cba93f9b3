/*
 * Numbers the kinds of weapon for config lookups and map keys, which leave one decimal digit for
 * them.
 */
namespace Client.Features;

public enum WeaponType
{
    None,
    SpecialWeapon,
    HolyStone,
    HolyRing,
    End,
}
