/*
 * Puts Null last, as 4, so a plain default of 0 would mean Tank.
 */
namespace Client.Config;

public enum EClassType
{
    Tank,
    Warrior,
    Shooter,
    Sorceress,
    Null,
}
